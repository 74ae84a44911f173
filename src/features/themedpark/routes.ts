import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { GetCurrentLocation_QZ, locationSettingsAlert } from '../../common/location';
import { NavParams } from '../../common/model';
import { create, open, withProgress } from '../../runtime';

/** Where the person stands now; when the phone can't tell, or may not, it offers the settings. */
export async function positionNow() {
  const here = await GetCurrentLocation_QZ(10_000, false, 10_000).catch(() => undefined);
  if (!here) return void (await locationSettingsAlert());
  return { Lat: here.Latitude?.toFixed(), Lgn: here.Longitude?.toFixed() };
}

/** Leads from where the person is to a place, or on foot to one that is called so. */
export const Navigate_To_LocationFromCurrent = (lat?: string, lng?: string, onFootTo?: string) =>
  withProgress(async () => {
    const here = await positionNow();
    if (!here) return;
    open(
      'LumericPark.LumericPark_Navigate',
      create(NavParams, {
        origin_lat: here.Lat,
        origin_lng: here.Lgn,
        dest_lat: lat,
        dest_lng: lng,
        onFootTo,
      }),
    );
  });

export function Navigate_To_Lumeric_Park() {
  SUB_SetScreenName_Firebase('Navigate_LumericPark', 'Lumeric_Park', 'Services');
  return Navigate_To_LocationFromCurrent('25.236500', '55.471500');
}
export const Navigate_To_VX_GATE1 = () => Navigate_To_LocationFromCurrent('25.236580', '55.472177');
export const Navigate_To_VX_GATE2 = () => Navigate_To_LocationFromCurrent('25.239107', '55.476675');
