/*
 * Stores, finds and removes the place of a parked car under the ids of the device.
 * ACT_NF_navigateToParkingSpot is the way in and opens either the stored place or the page for
 * saving one. Both ways of saving end in ACT_SaveParkingSpot, which sends the coordinates and
 * tells the person; its caller then closes the pages.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { ShowConfirmationWithCustomTitle } from '../../common/dialogs';
import { create, log, message, open, say, withProgress, type Screen } from '../../runtime';
import { deviceInformation } from '../../runtime/device/information';
import { ACT_MF_getLocation, Create_LocationParking, Del_LocationParking, Location } from './model';
import { Navigate_To_LocationFromCurrent, positionNow } from './routes';

// The city remembers where a device's car stands.

export const ACT_NF_navigateToParkingSpot = () =>
  withProgress(async () => {
    const { DeviceId: deviceID, UniqueId: uniqueID } = await deviceInformation();
    SUB_SetScreenName_Firebase('Park_Spot', 'Lumeric_Park', 'Services');
    const spot = await ACT_MF_getLocation({ deviceID, uniqueID });
    if (!spot) return void open('LumericPark.PG_ParkingHome');
    log.debug('parking Found');
    open('LumericPark.PG_DisplayStoredParkingOptions', spot);
  });

/**
 * Takes plain coordinates, so both a positionNow result and a Location fit. It closes nothing
 * itself, because its two callers leave a different number of pages.
 */
async function ACT_SaveParkingSpot({ Lat, Lgn }: { Lat?: string; Lgn?: string }) {
  const { DeviceId, UniqueId } = await deviceInformation();
  await withProgress(() => Create_LocationParking({ deviceId: DeviceId, uniqueID: UniqueId, latitude: Lat, longitude: Lgn }));
  await message(['Parking location stored', 'تم تخزين موقع موقف السيارات']);
}

export async function ACT_NF_SaveParkingSpotCurrent(here: Screen) {
  SUB_SetScreenName_Firebase('Save_Parking', 'Lumeric_Park', 'Services');
  const position = await withProgress(positionNow);
  // positionNow has already offered the location settings by then, so the page just stays open for
  // another try.
  if (!position) return;
  await ACT_SaveParkingSpot(position);
  here.close();
}

export async function ACT_NavigateToMapForSelectingParkingSpot() {
  SUB_SetScreenName_Firebase('Use_Map', 'Lumeric_Park', 'Services');
  const position = await withProgress(positionNow);
  // This Location is a draft that gives the map its starting point; Create_LocationParking runs
  // later, on saving.
  if (position) open('LumericPark.PG_SelectParkingSpot', create(Location, position));
}

/** Keeps the point under the pin, and leaves both pages that led to it. */
export async function ACT_NF_SaveParkingSpotCustom(spot: Location, here: Screen) {
  await ACT_SaveParkingSpot(spot);
  // The two are the map and the ParkingHome page beneath it.
  here.close(2);
}

/**
 * The third argument becomes onFootTo in the route; the routes to the gates leave it out.
 */
export const Navigate_ToLocation = ({ Lat, Lgn }: Location) => Navigate_To_LocationFromCurrent(Lat, Lgn, say(['Your car', 'سيارتك']));

export async function ACT_RemoveParkingSpot(here: Screen) {
  // The pair holds functions, not calls: say picks one by language and just that one runs, whereas
  // calling both in the list would open two dialogs.
  const agreed = await say([
    () => ShowConfirmationWithCustomTitle('Are you sure. Do you want to delete your parking location?', 'NO', 'YES', 'Confirmation'),
    () => ShowConfirmationWithCustomTitle('هل تريد حذف موقع سيارتك؟', 'لا', 'نعم', 'التأكيد'),
  ])();
  if (!agreed) return;
  const { DeviceId, UniqueId } = await deviceInformation();
  await withProgress(() => Del_LocationParking({ deviceId: DeviceId, uniqueID: UniqueId }));
  here.close();
}
