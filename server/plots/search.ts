/*
 * Finds plots by title deed or geo-address for the search form and supplies what the form needs
 * around that: tokens, the list of communities and the details of the person. Numbers go through
 * normalizeNumber before a lookup, and a lookup that fails gives undefined rather than an error.
 */
import * as model from '../../src/features/plots/model';
import { create } from '../../src/runtime/objects';
import { normalizeNumber } from '../../src/common/patterns';
import { officialName } from '../identityRegister';
import { verifiedIn } from '../accounts/identity';
import { geoAddressNumbered, plotWithGeoAddress } from '../maps/geoAddresses';
import { districts } from '../maps/ground/districts';
import { plotCalled } from '../maps/ground/plots';
import { answers } from '../serve';
import { speaksArabic } from '../sessions';
import { tokenFor } from '../visitors';
import { mapToken } from './tokens';

/** Communities with land that can be owned; two of one name stand together. */
const areas = districts.toSorted((one, other) => one.name[0].localeCompare(other.name[0]));

export const actions = answers(model, {
  ACT_getArcGisToken: (_, session) => tokenFor(session),
  GETZenmoridaconfig: () => mapToken,
  GET_ApplicationURL: () => '/plots',
  GetAreas: () =>
    areas.map(({ number, name }) => create(model.Areas_Zenmorida, { AREA_ID: number, AREA_NAME_EN: name[0], AREA_NAME_AR: name[1] })),

  /** A plot has one title deed: it names the community, and the rest of the plot's number. */
  SUB_GetParcel_TitleDeed({ Area_ID = '', LandNumber, SubNumber }) {
    const land = normalizeNumber(LandNumber);
    // The last part of a plot's number has four digits, so 162 in area 374 is looked up as
    // 3740162. A SubNumber other than 0 means a part of a plot and finds nothing.
    const plot = land && Number(normalizeNumber(SubNumber)) === 0 ? plotCalled(Area_ID + land.padStart(4, '0')) : undefined;
    return plot && String(plot.number);
  },
  SUB_GetParcelNumber({ TolvarNumber }) {
    const plot = plotWithGeoAddress(normalizeNumber(TolvarNumber));
    return plot && String(plot.number);
  },

  MF_getUserDetails(_, session) {
    const person = verifiedIn(session);
    if (!person) return undefined;
    const { EmiratesID: idn, EmailID: Email_id, MobileNo: Mobile } = person.about;
    const [Name_en, Name_ar] = officialName(person);
    const { TolvarNo, Building, Street, Area, City } = person.account?.address ?? {};
    const lives = geoAddressNumbered(TolvarNo)?.address[speaksArabic(session) ? 1 : 0];
    // The registered geo-address comes first, in the session's language; otherwise the person's
    // own entries are joined without the empty ones, so a missing street leaves no double dash.
    const Main_address = lives ?? [Building, Street, Area, City].filter(Boolean).join(' - ');
    return create(model.UserDetails, { idn, Email_id, Name_en, Name_ar, Main_address, Mobile });
  },
});
