import { withProgress } from '../runtime';
import { reverseGeocode } from '../runtime/device/geocoding';
import { NavigateTo, OpenMap } from '../runtime/device/mapsApp';
import { findPosition } from './location';
import type { Geolocation } from './model';

/** A way is of use only where the phone can say where it is. */
const fromHere = (lead: (here: Geolocation) => Promise<unknown>) =>
  withProgress(async () => {
    const here = await findPosition(8000, 8000);
    if (here) await lead(here);
  });

const addressAt = (latitude?: string, longitude?: string) => reverseGeocode(Number(latitude), Number(longitude));

/** Leads to a place with the phone's own navigation. */
export const showDirections = (latitude?: string, longitude?: string) =>
  fromHere(async here => {
    const address = await addressAt(latitude, longitude);
    await NavigateTo(address, `${here.Latitude?.toFixed()},${here.Longitude?.toFixed()}`);
  });

/** Shows a place on the phone's own map, by its address or its position; nobody needs to be found for that. */
export const showOnMap = (place: string | undefined | readonly [latitude?: string, longitude?: string]) =>
  withProgress(async () => {
    const address = typeof place === 'object' ? await addressAt(...place) : place;
    await OpenMap(address);
  });
