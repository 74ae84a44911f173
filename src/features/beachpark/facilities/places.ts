/*
 * Fetches the places of a facility type in the order of their ids, and opens the pages for a
 * category or a booking with the chosen object as their context.
 */
import { children, open, say, SessionEnded, withProgress } from '../../../runtime';
import type { FacilityCategory } from '../model';
import { GetPlaceDetails, PlaceDetails_JsonObject } from '../places/model';
import { tellUnavailable } from '../places/unavailable';

/** The places of a type, as the bookings number them; the page offers to ask again for those that didn't come. */
async function GetEventPlaceDetails(PlaceID?: string) {
  try {
    const answer = await GetPlaceDetails({ PlaceID });
    if (!answer) throw new Error('The park has named no places');
    return children(answer, PlaceDetails_JsonObject).sort((a, b) => a.PlaceDetailId! - b.PlaceDetailId!);
  } catch (error) {
    // An ended session brings no notice here. Both kinds of failure are thrown on, so a caller
    // never takes one for an empty list.
    if (!(error instanceof SessionEnded)) tellUnavailable();
    throw error;
  }
}
/**
 * Returns a function without arguments, so nothing is fetched until a page calls it.
 */
const placesOf = (type: string) => () => withProgress(() => GetEventPlaceDetails(type));
export const ACT_GetGrillAreasPlaceDetails = placesOf('2');
export const ACT_GetSportAreasPlaceDetails = placesOf('5');
export const ACT_GetEventAreasPlaceDetails = placesOf('3');
export const ACT_GetGrillAreasPlaceDetails_Generic = ({ categoryPlaceID }: FacilityCategory) =>
  withProgress(() => GetEventPlaceDetails(categoryPlaceID));

export function Go_To_FacilityCatgory(category: FacilityCategory) {
  // The name is already in one language here, so both halves of the title carry it.
  const name = say([category.facilityCategoryName, category.facilityCategoryNameAr]) ?? '';
  open('Al_Sorvel.FacilityCategoryDetaiks', category, [name, name]);
}
export const ACT_BookFacilityNow = (place: PlaceDetails_JsonObject) => void open('Al_Sorvel.BookFacilityPersonalInfo', place);
