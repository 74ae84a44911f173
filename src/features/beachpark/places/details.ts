import { explain } from '../../../common/dialogs';
import { child, log, withProgress } from '../../../runtime';
import { ACT_GetPlaceDetailsByPlaceD_id, PlaceByD_ID_PlaceDetail, PlaceByD_ID_Response } from './model';

interface Place {
  PlaceDetailId?: number;
}

/** More about a place; nothing when the park can't tell, which is said once for all places that fail together. */
export async function detailsOf({ PlaceDetailId }: Place) {
  const root = await ACT_GetPlaceDetailsByPlaceD_id({ PlaceDetailId: String(PlaceDetailId) }).catch(error => void log.error(error));
  const details = root?.IsSuccess ? child(child(root, PlaceByD_ID_Response), PlaceByD_ID_PlaceDetail) : undefined;
  if (!details) void tellUnavailable();
  return details ?? null;
}
let told: Promise<unknown> | undefined;
const tellUnavailable = () => (told ??= explain(['Service not available', 'الخدمة غير متوفرة'], ['close', 'إغلاق']).finally(() => (told = undefined)));

/** For the places that can be booked. */
export const ACT_GetPlaceDetailsByPlaceDidByDetails = (place: Place) => withProgress(() => detailsOf(place));
