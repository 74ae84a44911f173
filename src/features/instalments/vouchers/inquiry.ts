import { formatDate } from '../../../common/days';
import { normalizeNumber } from '../../../common/patterns';
import { message, open, say, type Screen } from '../../../runtime';
import type { Installment_Request } from '../model';
import { ACT_Add_finestolist, vouchersOf } from './added';
import { findVoucher } from './unsettled';

const nothingFound = { Voucher_Amount: undefined, Voucher_Date: undefined };

export function ACT_Voucher_inquiry(request: Installment_Request) {
  Object.assign(request, { ...nothingFound, voucherNO: undefined });
  open(say(['Smart_Installments.PaymentVoucher_Inquiry_EN', 'Smart_Installments.PaymentVoucher_Inquiry_AR']), request);
}

/** Shows the date and the amount of the voucher with the typed number. */
export async function ACT_VoucherInquiry(request: Installment_Request) {
  const number = normalizeNumber(request.voucherNO);
  const voucher = vouchersOf(request).find(({ EpayVoucherRefNo }) => EpayVoucherRefNo === number);
  Object.assign(request, voucher ? { Voucher_Amount: voucher.AmountDecimal, Voucher_Date: formatDate(voucher.VoucherDate) } : nothingFound);
  if (!voucher) await message(number ? ['Voucher not found!', 'سند الدفع غير موجود'] : noNumber);
}
const noNumber = ['Please enter the voucher number.', 'يرجى إدخال رقم سند الدفع.'] as const;

/** Adds it, and leads back to the request. */
export async function ACT_FindVoucher_Addtolist(request: Installment_Request, here: Screen) {
  if (!normalizeNumber(request.voucherNO)) return message(noNumber);
  const voucher = await findVoucher(request);
  if (!voucher) return;
  ACT_Add_finestolist(voucher, request);
  here.close(2); // the choice of how to add a voucher lies beneath
}
