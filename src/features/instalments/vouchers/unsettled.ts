import { parseAmount } from '../../../common/amounts';
import { normalizeNumber } from '../../../common/patterns';
import { child, children, message, open, say, withProgress, type Screen } from '../../../runtime';
import {
  fetchVoucherDetails_1_4,
  fetchVoucherDetails_1_5,
  JsonObject_7,
  type fetchVoucherDetails_1_3,
  type Installment_Request,
} from '../model';
import { ACT_Add_finestolist, ACT_RemoveVoucher, vouchersOf } from './added';
import { SUB_BounceCheque } from './hold';
import { openRequest } from './request';

/** Leads to the unsettled vouchers; whoever is held by a bounced cheque reads it there. */
export async function ACT_FeesFines(request: Installment_Request) {
  const hold = await withProgress(() => SUB_BounceCheque(request));
  if (!hold) return message(['API gateway encountered error!', 'تعذر الاتصال بالخدمة. يرجى المحاولة مرة أخرى.']);
  Object.assign(request, {
    HoldRelease_Bouncecheque: hold.HoldRelease,
    BounceMessage_EN: hold.ErrorMessage,
    BounceMessage_AR: hold.ErrorMessagear,
    voucherNO: undefined,
  });
  open(say(['Smart_Installments.Unsettled_FeesFines_EN', 'Smart_Installments.Unsettled_FeesFines_AR']), request);
}

/** Whether the ledger of a voucher is one of those that allow instalments. */
function isInLedger(voucher: fetchVoucherDetails_1_3, request: Installment_Request) {
  const line = children(child(voucher, fetchVoucherDetails_1_4), fetchVoucherDetails_1_5).find(
    ({ LineType }) => LineType === 'General Line',
  );
  return !!line && children(request, JsonObject_7).some(({ Ledger }) => Ledger === line.LedgerAlias);
}

/** The vouchers that may go into the request. */
export function GET_UnsetttledFines(request: Installment_Request) {
  const candidates = vouchersOf(request).filter(
    ({ VoucherStatus, InstallmentEligibility }) => VoucherStatus === 'APPROVED' && InstallmentEligibility === 'Y',
  );
  for (const voucher of candidates) voucher.AmountDecimal = parseAmount(voucher.VoucherAmount) ?? voucher.AmountDecimal;
  if (candidates[0]) candidates[0].head = true;
  return candidates.filter(voucher => voucher.block || isInLedger(voucher, request));
}

/** The voucher with the number that the person has typed, if it can be added; else says why not. */
export async function findVoucher(request: Installment_Request) {
  const number = normalizeNumber(request.voucherNO);
  const voucher = vouchersOf(request).find(({ EpayVoucherRefNo }) => EpayVoucherRefNo === number);
  if (!voucher) return void (number && (await message(['Voucher not found!', 'سند الدفع غير موجود'])));
  const { InstallmentEligibility = '', AddFlag, block } = voucher;
  const notEligible = () => message(['This voucher is not eligible for installment!', 'سند الدفع غير مؤهل للتقسيط']);
  if (InstallmentEligibility.toUpperCase() !== 'Y') return void (await notEligible());
  if (AddFlag) return void (await message(['Voucher Added Already!', 'تمت إضافة سند الدفع إلى القائمة سابقا']));
  if (!block && !isInLedger(voucher, request)) return void (await notEligible());
  return voucher;
}

export const ACT_Search_Vouchers = async (request: Installment_Request) => void (await findVoucher(request));

/** Ticks a voucher into the request or out of it. */
export function tick(voucher: fetchVoucherDetails_1_3, request: Installment_Request) {
  if (voucher.AddFlag) ACT_RemoveVoucher(request, voucher);
  else ACT_Add_finestolist(voucher, request);
}

export function GET_AddedVoucherList_2(request: Installment_Request, here: Screen) {
  here.close();
  openRequest(request);
}
