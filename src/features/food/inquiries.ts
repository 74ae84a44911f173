import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { GetCurrentLocation_QZ, locationSettingsAlert } from '../../common/location';
import { withProgress } from '../../runtime';
import { openCard } from '../hub/cardHub';

/** Whether a food product is registered. */
export function FoodProduct_InquiryCreate() {
  SUB_SetScreenName_Firebase('FoodProductInquiry', 'Services', 'Services');
  openCard('FoodEnquiry');
}

/** How clean the restaurants nearby are: without the person's position there is nothing to show. */
export async function FoodEstablishment_InquiryCreate() {
  SUB_SetScreenName_Firebase('FoodEstInquiry', 'Services', 'Services');
  const isFound = await withProgress(() => GetCurrentLocation_QZ().catch(() => undefined));
  if (!isFound) return locationSettingsAlert();
  openCard('FoodEstabishmentInquiry');
}
