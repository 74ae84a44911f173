import { child, children, create, message, open, say, withProgress } from '../../../runtime';
import { missingIn } from '../documents/documents';
import type { Installment_Request } from '../model';
import { confirmAnew } from './acknowledgements';
import { Payment_method, PaymentType, SUB_PaymenttypeAPI } from './model';

/** Leads on from the documents, once all that are required are there. */
export async function ACT_Installment_request(request: Installment_Request) {
  const missing = missingIn(request);
  if (missing) return message(missing);
  await withProgress(() => GET_PaymentType_API(request));
  dropTooSmallType(request);
  Object.assign(request, { show_PT_DD: !request.PaymentType, show_PT_label: false, show_PT_Value: !!request.PaymentType });
  open(say(['Smart_Installments.Installment_Request_pg6_EN', 'Smart_Installments.Installment_Request_AR']), request);
}

/** Brings the ways to pay; without any, the next tap asks again. */
export async function GET_PaymentType_API(request: Installment_Request) {
  const answer = await SUB_PaymenttypeAPI({ auth: request.bearer });
  const types = children(answer, Payment_method);
  if (!types.length) return;
  for (const old of children(request, PaymentType)) old.PaymentType_Installment_Request_2 = undefined;
  const list = create(PaymentType, { PaymentType_Installment_Request_2: request });
  for (const { Payment_Type, Payment_Type_AR, Maximum_amount } of types)
    create(Payment_method, { Payment_Type, Payment_Type_AR, Maximum_amount, Payment_method_PaymentType: list });
}
export const RET_PaymentType = (request: Installment_Request) => children(child(request, PaymentType), Payment_method);

/** Whether the down payment is small enough to be paid so. */
export const isPossible = ({ Maximum_amount: most }: Payment_method, { DownTotal }: Installment_Request) =>
  !most || most.eq(0) || !DownTotal || DownTotal.lte(most);

/** A type that has become impossible is chosen no longer. */
export function dropTooSmallType(request: Installment_Request) {
  const chosen = RET_PaymentType(request).filter(({ Payment_Type }) => Payment_Type === request.PaymentType);
  if (!chosen.every(type => isPossible(type, request))) request.PaymentType = request.Payment_Type_AR = undefined;
}

/** Opens and closes the list of types. If none have come yet, it asks for them first. */
export async function ACT_showPT_DD(request: Installment_Request) {
  const isEmpty = !RET_PaymentType(request).length;
  if (isEmpty) await withProgress(() => GET_PaymentType_API(request));
  const isOpen = request.show_PT_DD && !isEmpty;
  Object.assign(request, { show_PT_DD: !isOpen, show_PT_label: isOpen, show_PT_Value: isOpen });
}

export function ACT_ChangePaymentType(request: Installment_Request, { Payment_Type, Payment_Type_AR }: Payment_method) {
  if (request.PaymentType !== Payment_Type) confirmAnew(request);
  Object.assign(request, { PaymentType: Payment_Type, Payment_Type_AR, show_PT_Value: true, show_PT_DD: false, show_PT_label: false });
}

/** Leads on to the plan. */
export async function goOnToPlan(request: Installment_Request) {
  if (!RET_PaymentType(request).length) await withProgress(() => GET_PaymentType_API(request));
  dropTooSmallType(request);
  if (!request.PaymentType) return message(['Please choose how to pay first.', 'يرجى اختيار طريقة الدفع أولًا.']);
  Object.assign(request, {
    showlistview1: false,
    showlistview2: false,
    showlistview3: false,
    showlistview4: false,
    showlistview5: false,
    showlistview6: false,
  });
  open(say(['Smart_Installments.Installment_Distribution_pg7_EN', 'Smart_Installments.Installment_Distribution_AR']), request);
}
