/*
 * Finds addresses near a position or by their number, and keeps those that people save under a
 * label. MF_GetNearestTolvarArrayFromXY returns nothing itself: it stores what it finds for the
 * device, and gettoldd lists that, so it has to be called first. Saved labels belong to their
 * holder instead of the device. Their text is looked up anew at each reading, and what was saved
 * shows only where the lookup finds nothing.
 */
import * as model from '../../src/features/requests/place/model';
import {
  LabelAddress,
  LabelAddress_DropDown,
  NewTolvarDropdown_copy,
  TolvarDetails,
  TolvarValidation,
} from '../../src/features/requests/place/model';
import { create } from '../../src/runtime/objects';
import { idOf } from '../accounts/residents';
import { addressAt } from '../maps/addresses';
import { geoAddressesNear, geoAddressNumbered, isAbroad, type GeoAddress } from '../maps/geoAddresses';
import { parsePosition } from '../maps/ground/sheet';
import { answers, HttpError } from '../serve';
import { belongings, holderOf, speaksArabic, type Session } from '../sessions';
import { areWithin } from '../writing';

const emirate = { Emirate_E: 'VARNO', Emirate_A: 'فارنو' };

/** "Acacia Street", "Building 33", in the language of whoever asks. */
const partsOf = ({ address }: GeoAddress, session: Session) => address[speaksArabic(session) ? 1 : 0].split(' - ');

/** Kept for a device from the last time it told where it is. */
const near = belongings(
  (): { addresses: GeoAddress[] } => ({ addresses: [] }),
  ({ device }) => device,
);

type Saved = Omit<typeof emptyLabel, 'AreaID'> & { AreaID: number };
/**
 * Lies under whatever is saved, so that a field left out of the call is an empty string.
 */
const emptyLabel = {
  Label: '',
  Building: '',
  Street: '',
  Location: '',
  Tolvar: '',
  AreaID: 0,
  Emirate_E: '',
  Emirate_A: '',
  coord_X: '',
  coord_Y: '',
};
const sample = (Label: string, number: string): Saved => {
  // The number has to be a known one, or making the sample throws.
  const { community, position } = geoAddressNumbered(number)!;
  return {
    ...emptyLabel,
    Label,
    Tolvar: number,
    AreaID: community,
    ...emirate,
    coord_X: String(position.lat),
    coord_Y: String(position.lng),
  };
};
/**
 * Functions, so that each list is made anew: ACT_SaveLabel changes the list that it gets.
 */
const samples: { [owner: string]: (() => Saved[]) | undefined } = {
  [idOf('dana.farouk')]: () => [sample('Office', '3975842937'), sample('Site', '5471644927')],
};
/**
 * Samples go by the person's id and not by their name, which can change hands. A guest has no id
 * and starts with an empty list.
 */
const savedOf = belongings(({ person }): Saved[] => samples[person?.id ?? '']?.() ?? [], holderOf);
const most = 50;

/** An address is read in the language of today, not in that of the day on which it was saved. */
function inLanguageOf(session: Session, { Tolvar, coord_X, coord_Y }: Saved) {
  const found = geoAddressNumbered(Tolvar);
  const position = parsePosition(`${coord_X},${coord_Y}`);
  // A known number comes before the coordinates, which count only without one.
  const address = found?.address ?? (position && addressAt(position));
  // Nothing to put over the saved fields, so they are shown as they are.
  if (!address) return {};
  const Location = address[speaksArabic(session) ? 1 : 0];
  const [Street, Building] = Location.split(' - ');
  // For a mere position only Location is replaced; Street and Building stay as they were saved.
  return found ? { Location, Street, Building } : { Location };
}

export const actions = answers(model, {
  MF_GetNearestTolvarArrayFromXY: ({ coordinateX, coordinateY }, session) => {
    const position = parsePosition(`${coordinateX},${coordinateY}`);
    if (!position) throw new HttpError(400);
    // Replaces what the device found before, even when nothing is near.
    near(session).addresses = geoAddressesNear(position);
  },
  gettoldd: (_, session) =>
    near(session).addresses.map(address => {
      const [street, Building] = partsOf(address, session);
      return create(NewTolvarDropdown_copy, { TolvarNo: address.number, Building, street, AreaID: String(address.community), ...emirate });
    }),
  GetTolvarDetails: ({ Tolvarnum }, session) => {
    const found = geoAddressNumbered(Tolvarnum);
    if (!found) return;
    const parts = partsOf(found, session);
    // The order of the parts matters: the street comes first, then the building, as in “Acacia
    // Street - Building 33”.
    const [Street, Buidling] = parts;
    const { lat, lng } = found.position;
    return create(TolvarDetails, {
      Tolvarnum,
      Buidling,
      Street,
      areaID: found.community,
      ...emirate,
      Location: parts.join(' - '),
      coord_X: String(lat),
      coord_Y: String(lng),
    });
  },
  MF_TolvarValidation: ({ TolvarNum = '' }) => {
    // Asked before the lookup: a number from abroad gets community '0' and another emirate,
    // without any address being found for it.
    if (isAbroad(TolvarNum)) return create(TolvarValidation, { COMMUNITY_NUM: '0', EMIRATE_E: 'MARJANA', EMIRATE_A: 'مرجانة' });
    const found = geoAddressNumbered(TolvarNum);
    return (
      found &&
      create(TolvarValidation, { COMMUNITY_NUM: String(found.community), EMIRATE_E: emirate.Emirate_E, EMIRATE_A: emirate.Emirate_A })
    );
  },

  getlabdd: (_, session) => savedOf(session).map(({ Label }) => create(LabelAddress_DropDown, { Label, UserID: session.person?.name })),
  Get_LabelValue: ({ Selected_Label }, session) => {
    const saved = savedOf(session).find(({ Label }) => Label === Selected_Label);
    // The fresh text has to come last to win over the saved one.
    return saved && create(LabelAddress, { ...saved, ...inLanguageOf(session, saved) });
  },
  /** The same name again is the same address, moved. */
  ACT_SaveLabel: ({ AreaId = 0, ...given }, session) => {
    const Label = given.Label?.trim();
    if (!Label || !areWithin(500, ...Object.values(given))) throw new HttpError(400);
    const labels = savedOf(session);
    // AreaId is stored under the spelling AreaID. Label stands behind the given fields so that the
    // trimmed name wins, by which the next line compares.
    const address = { ...emptyLabel, ...given, AreaID: AreaId, Label };
    const before = labels.findIndex(saved => saved.Label === Label);
    // Moving a label comes before the check for room, so it still works with 50 labels, while a
    // new name is then refused with 413.
    if (before >= 0) labels[before] = address;
    else if (labels.length < most) labels.push(address);
    else throw new HttpError(413);
  },
});
