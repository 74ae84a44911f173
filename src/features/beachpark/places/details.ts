import { child, SessionEnded, withProgress } from '../../../runtime';
import { stack } from '../../../runtime/screens/stack';
import { ACT_GetPlaceDetailsByPlaceD_id, PlaceByD_ID_PlaceDetail, PlaceByD_ID_Response } from './model';
import { tellUnavailable } from './unavailable';

interface Place {
  PlaceDetailId?: number;
}

/** More about a place; `null` when the park knows no more. The page offers to ask again for what didn't come. */
export async function placeDetails({ PlaceDetailId }: Place) {
  const here = stack.at(-1);
  const tell = () => here === stack.at(-1) && tellUnavailable(['close', 'إغلاق']); // who has gone on doesn't miss them
  try {
    const root = await ACT_GetPlaceDetailsByPlaceD_id({ PlaceDetailId: String(PlaceDetailId) });
    if (!root) throw new Error('The park has told nothing of the place');
    const details = root.IsSuccess ? child(child(root, PlaceByD_ID_Response), PlaceByD_ID_PlaceDetail) : undefined;
    if (!details) tell();
    return details ?? null;
  } catch (error) {
    if (!(error instanceof SessionEnded)) tell();
    throw error;
  }
}

/** For the places that can be booked. */
export const ACT_GetPlaceDetailsByPlaceDidByDetails = (place: Place) => withProgress(() => placeDetails(place));
