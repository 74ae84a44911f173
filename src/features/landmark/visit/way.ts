import { beforeWindow, explain } from '../../../common/dialogs';
import { GetCurrentLocation_QZ, locationSettingsAlert } from '../../../common/location';
import type { Geolocation } from '../../../common/model';
import { child, withProgress } from '../../../runtime';
import { addressOf } from '../../../runtime/device/geocoding';
import { NavigateTo, OpenMap } from '../../../runtime/device/mapsApp';
import { askForPosition } from '../../../runtime/device/position';
import { Frame_location, type JsonObject_Visit_List2, type Locaion_map } from './model';

/** What the map shows; nothing for whoever doesn't let the phone tell where it is. */
export async function ACT_Retrieve_MapLocation(location: Locaion_map) {
  if (await askForPosition()) return child(location, Frame_location);
  await explain(['Need Location Permission', 'يلزم السماح بالوصول إلى الموقع']);
}

/** The maps are of use only where the phone can say where it is; else it offers the settings. */
const fromHere = (lead: (here: Geolocation) => Promise<unknown>) =>
  withProgress(async () => {
    const here = await GetCurrentLocation_QZ(8000, false, 8000).catch(() => undefined);
    await (here ? lead(here) : locationSettingsAlert());
  });

export const ACT_VarnoFrame_ShowDirection = ({ Latitude, Longitude }: JsonObject_Visit_List2) =>
  fromHere(async here => {
    const address = await addressOf(Number(Latitude), Number(Longitude));
    await beforeWindow(['The directions are ready.', 'الاتجاهات جاهزة.']);
    await NavigateTo(address, `${here.Latitude?.toFixed()},${here.Longitude?.toFixed()}`);
  });
export const ACT_VarnoFrame_ShowMap = ({ Address }: JsonObject_Visit_List2) =>
  fromHere(async () => {
    await beforeWindow(['The map is ready.', 'الخريطة جاهزة.']);
    await OpenMap(Address);
  });
