import { child, log, SessionEnded, withProgress } from '../../../runtime';
import { stack } from '../../../runtime/screens/stack';
import { ACT_GetPlaceDetailsByPlaceD_id, PlaceByD_ID_PlaceDetail, PlaceByD_ID_Response } from './model';
import { tellUnavailable } from './unavailable';

interface Place {
  PlaceDetailId?: number;
}

/** More about a place; nothing when the park can't tell. */
export async function placeDetails({ PlaceDetailId }: Place) {
  const here = stack.at(-1);
  const root = await ACT_GetPlaceDetailsByPlaceD_id({ PlaceDetailId: String(PlaceDetailId) }).catch(error => {
    if (error instanceof SessionEnded) throw error;
    log.error(error);
  });
  const details = root?.IsSuccess ? child(child(root, PlaceByD_ID_Response), PlaceByD_ID_PlaceDetail) : undefined;
  if (!details && here === stack.at(-1)) tellUnavailable(['close', 'إغلاق']); // who has gone on doesn't miss them
  return details ?? null;
}

/** For the places that can be booked. */
export const ACT_GetPlaceDetailsByPlaceDidByDetails = (place: Place) => withProgress(() => placeDetails(place));
