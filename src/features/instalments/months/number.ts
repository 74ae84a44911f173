import Big from 'big.js';
import { ACT_showNotificationErrorOccured, create, message, open, say, withProgress } from '../../../runtime';
import type { Installment_Request } from '../model';
import { confirmAnew } from '../plan/acknowledgements';
import { dueAfter } from '../plan/amounts';
import { No_Of_Installments, SUB_getInstalmentNumber, SUB_PricePlan } from './model';

/** A period is chosen: the city says how many instalments it allows. */
export async function Select_NoofInstallments_2(request: Installment_Request) {
  if (!request.Installment_Period) return message(['Select Installment Period\n', 'حدد فترة التقسيط']);
  request.periodchange = true;
  await withProgress(() => SUB_OriginalInstalmentNumber(request));
}

/** Whether a number was chosen for this period and this total. */
const hasNumber = ({ periodchange, Selected_InstallmentNumber, monthsInstallment, ATKI = Big(0) }: Installment_Request) =>
  !periodchange && Selected_InstallmentNumber > 0 && !!monthsInstallment?.eq(ATKI);

/** Asks for the largest number that is allowed, and says whether an answer came. It is chosen too, unless the person's own choice still holds. */
export async function SUB_OriginalInstalmentNumber(request: Installment_Request) {
  const { T_Service: service, T_fine: fine, Installment_Period, Customer_Type: customertype, bearer: auth, ATKI } = request;
  const answer = await SUB_getInstalmentNumber({ service, Installment_Period, customertype, fine, auth });
  if (!answer?.ValidNo) return false;
  const { Original_InstalmentNumber: most = 0 } = answer;
  const isNew = !hasNumber(request) || request.Selected_InstallmentNumber > most; // other vouchers of the same total allow fewer
  request.NoOfInstallments = most;
  request.Show_DropDown_NoIns = false;
  if (isNew) request.Selected_InstallmentNumber = most;
  request.periodchange = false;
  request.monthsInstallment = ATKI;
  if (isNew || !request.DownTotal) await pricePlan(request);
  return true;
}

export function ACT_DropDown_NoIns(request: Installment_Request) {
  request.Show_DropDown_NoIns = !request.Show_DropDown_NoIns;
}

/** The numbers to choose from, 2 and more. */
export function GET_NoOfInstallmentsList({ NoOfInstallments: most = 0 }: Installment_Request) {
  const numbers: No_Of_Installments[] = [];
  for (let number = 2; number <= most; number++) numbers.push(create(No_Of_Installments, { NoOfInstallments_Value: number }));
  return numbers;
}

export async function ACT_Select_NoofInstallment({ NoOfInstallments_Value }: No_Of_Installments, request: Installment_Request) {
  ACT_DropDown_NoIns(request);
  request.Selected_InstallmentNumber = NoOfInstallments_Value;
  await withProgress(() => pricePlan(request));
}

/** Has the down payment worked out for the chosen number, and shares the rest out. */
async function pricePlan(request: Installment_Request) {
  request.DownTotal = undefined; // whatever held for another number
  if (request.Selected_InstallmentNumber < 2) return;
  await SUB_PricePlan({ Installment_Request: request });
  shareOut(request);
}
/** Whether there is a price for the period and the number that are chosen now. */
export const hasPlan = (request: Installment_Request) => !!request.DownTotal && hasNumber(request);

/** Shares out what is left after the down payment. Who has confirmed another plan confirms this one anew. */
export function shareOut(request: Installment_Request) {
  confirmAnew(request);
  const { ATKI, DownPayment, Selected_InstallmentNumber } = request;
  if (!ATKI || !DownPayment) return;
  const { each, last } = dueAfter(ATKI, DownPayment, Selected_InstallmentNumber);
  request.Due_Amount = each;
  request.LastDue = last;
}

/** Leads on to the documents once the person has seen the plan that they apply for. */
export async function goOnToDocuments(request: Installment_Request) {
  if (!request.Installment_Period) return Select_NoofInstallments_2(request);
  const isSeen = hasPlan(request);
  if (!isSeen && !(await withProgress(() => SUB_OriginalInstalmentNumber(request)))) return ACT_showNotificationErrorOccured();
  if (request.Selected_InstallmentNumber < 2) return message(tooSmall);
  if (!isSeen) return; // it shows now
  const names = request.modify
    ? (['Smart_Installments.modify_Attachment_pg5_EN', 'Smart_Installments.modify_Attachment_pg5_AR'] as const)
    : (['Smart_Installments.Installment_Attachment_pg5_EN', 'Smart_Installments.Installment_Attachment_AR'] as const);
  open(say(names), request);
}
export const tooSmall = [
  'This total is too small for instalments. Add another voucher, or pay it at once.',
  'المبلغ الإجمالي لا يكفي للتقسيط. يمكنك إضافة سند دفع آخر أو الدفع دفعة واحدة.',
] as const;
