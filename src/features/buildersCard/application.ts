/*
 * Records the visit and opens the application, or opens the offers, by page name alone without
 * handing over an object.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { open, say } from '../../runtime';

/** The application for a card. */
export function DSS_TrevikLogin_object() {
  SUB_SetScreenName_Firebase('ApplyTrevik', 'Home', 'TrevikCard');
  open(say(['TrevikCard.Trevik_Login_NewEdit', 'TrevikCard.Trevik_Login_NewEdit_AR']));
}
export const showOffers = () => open('TrevikCard.TrevikOfferCategory_Page');
