/*
 * Carries the choice made in a voucher inquiry over to its instalment request, then opens that
 * request.
 */
import { children, type Screen } from '../../runtime';
import { DetailsInquiryInfo, type VoucherInQuiryyDetails } from '../payments/model';
import { ACT_Add_finestolist, vouchersOf } from './vouchers/added';
import { mayPrepare } from './vouchers/hold';
import { openRequest } from './vouchers/request';

/** Turns the chosen vouchers into an instalment request, unless a bounced cheque keeps the person from it. */
export async function GET_AddedVoucherList_2_2(inquiry: VoucherInQuiryyDetails, here: Screen) {
  const request = inquiry.VoucherInQuiryyDetails_Installment_Request!;
  // Stops before anything has changed, and the inquiry stays open.
  if (!(await mayPrepare(request))) return;
  const lines = children(inquiry, DetailsInquiryInfo);
  for (const voucher of vouchersOf(request)) {
    // Vouchers and lines are matched by number. A voucher without a line keeps its AddFlag; one
    // whose line isn't selected loses it and isn't added.
    const line = lines.find(({ EpayVoucherNumber }) => EpayVoucherNumber === voucher.EpayVoucherRefNo);
    if (!line) continue;
    voucher.AddFlag = line.Isselected;
    if (voucher.AddFlag) ACT_Add_finestolist(voucher, request);
  }
  here.close();
  openRequest(request);
}
