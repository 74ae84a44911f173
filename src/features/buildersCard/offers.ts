import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { personalDetails } from '../../common/user';
import { children, type Pair } from '../../runtime';
import { MF_TrevikOffer_CallAPI, OfferList_JsonObject, type Category_JsonObject } from './model';

/** Whom the offers welcome; a guest has no name. */
export function ACT_ShowUserDetails_PortalUsedetails() {
  SUB_SetScreenName_Firebase('ShowUserDetails', 'Dashboard', 'TrevikCard');
  return personalDetails();
}

/** The kinds of things for which there are offers. */
export async function ACT_OfferCategory_CallMicroflow() {
  SUB_SetScreenName_Firebase('GetOffers', 'Dashboard', 'TrevikCard');
  return ((await MF_TrevikOffer_CallAPI()) ?? []).filter(category => ACT_OfferList_CategoryWise(category).length);
}
export const ACT_OfferList_CategoryWise = (category: Category_JsonObject) => children(category, OfferList_JsonObject);

/** One kind comes without a name. */
export const nameOf = ({ Name = 'Elevator', NameAr = 'المصعد' }: Category_JsonObject): Pair => [Name, NameAr];
