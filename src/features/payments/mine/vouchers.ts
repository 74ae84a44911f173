import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { open } from '../../../runtime';

/** The signed-in person's vouchers and fines that wait for payment. */
export function GetUserBased_VoucherDetails() {
  SUB_SetScreenName_Firebase('PayFines', 'Dashboard', 'Dashboard');
  open('SearchAndPay.VoucherInQuiryyDetails_NewEdit', undefined, ['Voucher Details', 'تفاصيل الدفع']);
}
