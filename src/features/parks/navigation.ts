import Big from 'big.js';
import { cityCentre, GetCurrentLocation_QZ, locationSettingsAlert } from '../../common/location';
import { NavParams } from '../../common/model';
import { create, open, withProgress } from '../../runtime';
import { askForPosition } from '../../runtime/device/position';
import { Composite_Loc } from './model';

/** Leads the way to a place, under its name. */
export async function NAV_LatLongPageHeader(lat: string, lgn: string, pageHeader: string) {
  const route = await getNavigationInfo(lat, lgn);
  route.PageHeader = pageHeader;
  open('Varno_Park_And_Beaches.Navigate', route);
}

/** A route from where the person is, or from the city's middle when the phone can't tell. */
async function getNavigationInfo(lat: string, lgn: string) {
  const { Latitude, Longitude } = await GetCurrentLocation_QZ(10_000, false, 10_000).catch(cityCentre);
  return create(Composite_Loc, { origin_lat: Latitude, origin_lng: Longitude, dest_lat: Big(lat), dest_lng: Big(lgn) });
}

/** The same, but only once the phone can say where it is; else it offers the settings. */
export const showWay = (lat: string, lgn: string, pageHeader: string) =>
  withProgress(async () => {
    await askForPosition();
    try {
      await GetCurrentLocation_QZ(8000, false, 8000);
    } catch {
      return locationSettingsAlert();
    }
    await NAV_LatLongPageHeader(lat, lgn, pageHeader);
  });

export const convertToGlobalLocObject = ({ origin_lat, origin_lng, dest_lat, dest_lng }: Composite_Loc) =>
  create(NavParams, {
    origin_lat: origin_lat?.toFixed(),
    origin_lng: origin_lng?.toFixed(),
    dest_lat: dest_lat?.toFixed(),
    dest_lng: dest_lng?.toFixed(),
  });
