/*
 * Keeps the selection of vouchers on the inquiry itself. While the list is open, Isselected on
 * each line says what is chosen, and the price covers the marked lines. Go_ToPaySelectedVouchers
 * then detaches the rest, so the later screens and the payment can take all remaining lines.
 */
import Big from 'big.js';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { children, message, open, setting, withProgress } from '../../../runtime';
import { DetailsInquiryInfo, type VoucherInQuiryyDetails } from '../model';
import { statusInArabic } from '../pay/line';
import { offerChannels } from '../pay/wallet';
import { tellUnpayable } from '../search/search';

export const GetListOfVouchers_User = (inquiry: VoucherInQuiryyDetails) => children(inquiry, DetailsInquiryInfo);
const marked = (inquiry: VoucherInQuiryyDetails) => GetListOfVouchers_User(inquiry).filter(({ Isselected }) => Isselected);

/**
 * Adds with Big, so 0.1 and 0.2 make exactly 0.3. A line without an amount counts as 0.
 */
const sumOf = (lines: DetailsInquiryInfo[]) => lines.reduce((sum, { amount = 0 }) => sum.plus(amount), Big(0));
/** What the vouchers cost that are marked so far. */
export const priceOfMarked = (inquiry: VoucherInQuiryyDetails) => sumOf(marked(inquiry));

/** Marks a voucher or takes the mark off; only vouchers that may all be paid in instalments go into a request. */
export function SelectVoucher(line: DetailsInquiryInfo, inquiry: VoucherInQuiryyDetails) {
  if (!line.EpayVoucherNumber) return void tellUnpayable();
  line.Isselected = !line.Isselected;
  const chosen = marked(inquiry);
  // The length check is needed because every() is true for an empty list, which would offer
  // instalments with nothing marked.
  inquiry.Installments = chosen.length > 0 && chosen.every(({ Installments }) => Installments);
}

/** Goes on with the marked vouchers alone: they are paid together. */
export async function Go_ToPaySelectedVouchers(inquiry: VoucherInQuiryyDetails) {
  SUB_SetScreenName_Firebase('PaySelectVoucher', 'Dashboard', 'Dashboard');
  const chosen = marked(inquiry);
  // The total starts from zero on each call, so going on a second time doesn't add to the earlier
  // sum.
  Object.assign(inquiry, { TotalAmount: Big(0), IsPayment: true, isAllVoucher: false });
  if (!chosen.length) return message(["'Please Select the Vouchers To Pay'", "'يرجى تحديد سندات الدفع للدفع'"]);
  // TotalAmnt holds the running total, not the line's own price: amounts of 100 and 50 give 100
  // and 150, and the inquiry ends with 150.
  for (const line of chosen) {
    if (!line.amount) continue;
    line.TotalAmnt = inquiry.TotalAmount = inquiry.TotalAmount!.plus(line.amount);
    inquiry.ServiceNameEN = setting('CommonModule.Adhocpayment');
    inquiry.ServiceNameAR = setting('CommonModule.Adhocpayment_AR');
  }
  // Clearing the association takes a line off the inquiry. It has to happen before the next screen
  // opens, since NF_ApplePay sums whatever is left.
  for (const line of GetListOfVouchers_User(inquiry)) if (!line.Isselected) line.DetailsInquiryInfo_VoucherInQuiryyDetails = undefined;
  await withProgress(() => offerChannels(inquiry));
  open('SearchAndPay.VoucherInQuiryyDetails_ConfirmationDetails', inquiry, ['Voucher Details Confirmation', 'تأكيد تفاصيل الدفع']);
}

/** What the chosen vouchers cost together. */
export const NF_ApplePay = (inquiry: VoucherInQuiryyDetails) => sumOf(GetListOfVouchers_User(inquiry));

export const NF_AllVouchers = (inquiry: VoucherInQuiryyDetails) =>
  open('SearchAndPay.VoucherInQuiryyDetails_ConfirmationDetails_3', inquiry);

export function NF_SelectedVouchers(inquiry: VoucherInQuiryyDetails) {
  for (const line of GetListOfVouchers_User(inquiry)) {
    const { VoucherAmount } = line;
    line.PvstatusAR = statusInArabic(line.Pvstatus);
    // Whole amounts get decimals, so '120' becomes '120.00' while '120.5' stays. A second run
    // finds the point and changes nothing.
    if (VoucherAmount && !VoucherAmount.includes('.')) line.VoucherAmount = `${VoucherAmount}.00`;
  }
  return marked(inquiry);
}
