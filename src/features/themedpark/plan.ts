import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { create, log, open, say, stored } from '../../runtime';
import { Map_items, type Attraction, type Facility } from './model';

/** Opens the park's plan on a place; one that the plan doesn't know leads to the administration office. */
export function NavToMapItemVX(place?: Map_items) {
  if (place?.Mapid?.trim()) return open('LumericPark.PG_LumericParkNav_Map', place);
  log.warning('Error occured : Passed map item was not valid going to Admin office\nas fallback.');
  return NAV_ToMapWithOutConText();
}

/** Opens the plan on the administration office. */
export function NAV_ToMapWithOutConText() {
  SUB_SetScreenName_Firebase('Park_Map', 'Lumeric_Park', 'Services');
  const [office] = stored(Map_items, ({ Mapid }) => Mapid === '31');
  const { Mapid, Title, Title_ar, Name, Name_arabic } = office ?? {};
  return open('LumericPark.PG_LumericParkNav_Map', create(Map_items, { Mapid, Title, Title_ar, Name, Name_arabic, GroupIds: '', GroupName: '', GroupName_ar: '' }));
}

/** What the park calls a place is what the plan calls it, in each language. */
const showOnPlan = ({ Title }: Attraction | Facility) => NavToMapItemVX(stored(Map_items, place => say([place.Title, place.Title_ar]) === Title)[0]);
export const ACT_NAV_to_mapAttractions = showOnPlan;
export const ACT_NAV_to_map_Ficilities = showOnPlan;
