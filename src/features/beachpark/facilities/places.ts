import { explain } from '../../../common/dialogs';
import { children, log, open, say, SessionEnded, withProgress } from '../../../runtime';
import type { FacilityCategory } from '../model';
import { GetPlaceDetails, PlaceDetails_JsonObject } from '../places/model';

/** The places of a type, as the bookings number them. */
async function GetEventPlaceDetails(PlaceID?: string) {
  const answer = await GetPlaceDetails({ PlaceID }).catch(error => {
    if (error instanceof SessionEnded) throw error;
    log.error(error);
  });
  if (answer) return children(answer, PlaceDetails_JsonObject).sort((a, b) => a.PlaceDetailId! - b.PlaceDetailId!);
  await explain(['Service not available', 'الخدمة غير متوفرة']);
  return [];
}
const placesOf = (type: string) => () => withProgress(() => GetEventPlaceDetails(type));
export const ACT_GetGrillAreasPlaceDetails = placesOf('2');
export const ACT_GetSportAreasPlaceDetails = placesOf('5');
export const ACT_GetEventAreasPlaceDetails = placesOf('3');
export const ACT_GetGrillAreasPlaceDetails_Generic = ({ categoryPlaceID }: FacilityCategory) => withProgress(() => GetEventPlaceDetails(categoryPlaceID));

export function Go_To_FacilityCatgory(category: FacilityCategory) {
  const name = say([category.facilityCategoryName, category.facilityCategoryNameAr]) ?? '';
  open('Al_Sorvel.FacilityCategoryDetaiks', category, [name, name]);
}
export const ACT_BookFacilityNow = (place: PlaceDetails_JsonObject) => void open('Al_Sorvel.BookFacilityPersonalInfo', place);
