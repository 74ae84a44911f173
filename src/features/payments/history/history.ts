import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { open, say } from '../../../runtime';

export function GET_UserBasedPaymentHistory() {
  SUB_SetScreenName_Firebase('Transaction_History', 'More_Menu', 'More_Menu');
  open(say(['SearchAndPay.SearchRoot_PaymentHistory', 'SearchAndPay.SearchRoot_PaymentHistory_AR']), undefined, ['Payment Transaction History', 'Payment Transaction History']);
}
