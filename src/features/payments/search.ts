/*
 * Opens the payment details page once a voucher number has been typed; without one it sets
 * HasValidationError and stays where it is.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { open, say } from '../../runtime';
import type { search } from './model';

/** Leads from a voucher's number to its payment. */
export function ACT_SearchAndPay(search: search, _ServiceNameEN: string, _ServiceNameAR: string) {
  // Reported before the check, so a search without a number is counted too.
  SUB_SetScreenName_Firebase('Search_Pay', 'Home', 'Home');
  search.HasValidationError = !search.value;
  if (search.HasValidationError) return;
  open(say(['SearchAndPay.VoucherDetResponse_NewEdit', 'SearchAndPay.VoucherDetResponse_NewEdit_AR']), undefined, ['Payment Details', 'Payment Details']);
}
