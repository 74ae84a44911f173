import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { create, log, open, say, stored, synchronise, withProgress } from '../../runtime';
import { Map_items, type Attraction, type Facility } from './model';

/** The plan's places come with the synchronisation; where that has failed, it is asked for again. Without them the plan opens all the same. */
async function placeWith(isIt: (place: Map_items) => boolean): Promise<Map_items | undefined> {
  if (!stored(Map_items).length)
    await withProgress(() => synchronise().catch(error => log.warning('The places of the plan didn’t come', error)));
  return stored(Map_items, isIt)[0];
}

/** Opens the park's plan on a place; one that the plan doesn't know leads to the administration office. */
export function NavToMapItemVX(place?: Map_items) {
  if (place?.Mapid?.trim()) return open('LumericPark.PG_LumericParkNav_Map', place);
  log.warning('Error occured : Passed map item was not valid going to Admin office\nas fallback.');
  return NAV_ToMapWithOutConText();
}

/** Opens the plan on the administration office. */
export async function NAV_ToMapWithOutConText() {
  SUB_SetScreenName_Firebase('Park_Map', 'Lumeric_Park', 'Services');
  const { Mapid, Title, Title_ar, Name, Name_arabic } = (await placeWith(({ Mapid }) => Mapid === '31')) ?? {};
  return open(
    'LumericPark.PG_LumericParkNav_Map',
    create(Map_items, { Mapid, Title, Title_ar, Name, Name_arabic, GroupIds: '', GroupName: '', GroupName_ar: '' }),
  );
}

/** What the park calls a place is what the plan calls it, in each language. */
const showOnPlan = async ({ Title }: Attraction | Facility) =>
  NavToMapItemVX(await placeWith(place => say([place.Title, place.Title_ar]) === Title));
export const ACT_NAV_to_mapAttractions = showOnPlan;
export const ACT_NAV_to_map_Ficilities = showOnPlan;
