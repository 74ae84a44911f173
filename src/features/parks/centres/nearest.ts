/*
 * Carries one NearestCenter object through two steps. The first finds the person, gets an address
 * for that position and opens the map; the second takes a new position as the origin once a centre
 * is tapped, and opens the way there. Without a position, both stop at the settings alert and
 * leave the search as it was.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { getlanguagEenORar } from '../../../common/language';
import { GetCurrentLocation_QZ, locationSettingsAlert } from '../../../common/location';
import { NavParams } from '../../../common/model';
import { create, open, withProgress } from '../../../runtime';
import { MF_GOOGLE_API_KEY, NearestCenter } from './model';

export const DSS_NearestCenter_CreateContext = () => create(NearestCenter);

/**
 * Turns a failed request into undefined, so both callers need one check and no catch of their own.
 */
const positionNow = (maxAge: number) => GetCurrentLocation_QZ(10_000, false, maxAge).catch(() => undefined);

/** Shows the service centres around the person. */
export const ACT_NearestCenter_FindLocation = (search: NearestCenter) =>
  withProgress(async () => {
    const here = await positionNow(10_000);
    if (!here) return locationSettingsAlert();
    const { Latitude, Longitude } = here;
    SUB_SetScreenName_Firebase('Locate_Me', 'NearestCenter', 'Home');
    const address = await MF_GOOGLE_API_KEY({
      CurrentUserLocation_Latitude: Latitude,
      CurrentUserLocation_Longitude: Longitude,
      userLang_var: getlanguagEenORar(),
    });
    // Filled before open, because the map screen draws its widget only when all three are there.
    // toFixed without digits writes a Big in full and in plain notation: 25.2048 becomes
    // "25.2048".
    Object.assign(search, {
      URLForWidget: address,
      latitudeNearestCenter: Latitude?.toFixed(),
      longitudeNearestCenter: Longitude?.toFixed(),
    });
    open('NearestCenter.NearestCenter_View', search);
  });

/** Leads from where the person is by now to the centre that was tapped. */
export const Nanoflow_CurrentLocation = (search: NearestCenter) =>
  withProgress(async () => {
    const here = await positionNow(5000);
    if (!here) return locationSettingsAlert();
    Object.assign(search, { originLat: here.Latitude?.toFixed(), originLong: here.Longitude?.toFixed() });
    open('NearestCenter.NearestCenter_Navigation', search);
  });

export const getMapUrlFromNearestCenter = ({ originLat, originLong, destLat, destLong }: NearestCenter) =>
  create(NavParams, { origin_lat: originLat, origin_lng: originLong, dest_lat: destLat, dest_lng: destLong });
