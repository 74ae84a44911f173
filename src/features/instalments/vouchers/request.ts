import { ltr, message, open, say, withProgress } from '../../../runtime';
import type { Installment_Request } from '../model';
import { SUB_OriginalInstalmentNumber } from '../months/number';
import { GET_AddedVoucherList } from './added';

/** Shows the request with its vouchers, and how it stands. */
export function openRequest(request: Installment_Request) {
  if (!request.trackingstatus) Object.assign(request, { trackingstatus: 'In Progress', TrackingStatus_AR: 'قيد الإجراء' });
  request.actionstatus = request.trackingstatus;
  request.ActionStatus_AR = request.TrackingStatus_AR;
  GET_AddedVoucherList(request);
  open(say(['Smart_Installments.Add_Request_pg3_EN', 'Smart_Installments.Add_Request_AR']), request);
}

export const ACT_AddPaymentVoucher = (request: Installment_Request) =>
  open(say(['Smart_Installments.Add_Payment_Voucher_EN', 'Smart_Installments.Add_Payment_Voucher_AR']), request);

/** Leads on to the number of instalments; for another total, the city may allow another number. */
export async function ACT_Amount_Validation(request: Installment_Request) {
  if (!GET_AddedVoucherList(request).length) return message(['Please add a voucher first.', 'يرجى إضافة سند دفع أولًا.']);
  if (request.Installment_Period) await withProgress(() => SUB_OriginalInstalmentNumber(request));
  open(say(['Smart_Installments.Installment_Details_pg4_EN', 'Smart_Installments.Installment_Details_AR']), request);
}

/** Says which vouchers are in the request no longer, and why. */
export async function tellLeftOut(request: Installment_Request) {
  const { LeftOut } = request;
  request.LeftOut = undefined;
  if (LeftOut)
    await message([
      `Paid or put into another request meanwhile, and no longer part of this one: ${LeftOut}.`,
      `تم دفع ما يلي أو إضافته إلى طلب آخر، لذلك لم يعد ضمن هذا الطلب: ${LeftOut.split(', ').map(ltr).join('، ')}.`,
    ]);
}
