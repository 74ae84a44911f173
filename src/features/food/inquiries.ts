import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { findPosition } from '../../common/location';
import { detailsOf } from '../catalogue/details';
import { openCard } from '../hub/cardHub';

/** Whether a food product is registered. */
export function FoodProduct_InquiryCreate() {
  SUB_SetScreenName_Firebase('FoodProductInquiry', 'Services', 'Services');
  openCard('FoodEnquiry');
}
export const ACT_GetFoodProductServiceCard = () => detailsOf('7010');

/** How clean the restaurants nearby are: without the person's position there is nothing to show. */
export async function FoodEstablishment_InquiryCreate() {
  SUB_SetScreenName_Firebase('FoodEstInquiry', 'Services', 'Services');
  if (await findPosition()) openCard('FoodEstabishmentInquiry');
}
