/*
 * Sends a request as a draft or for good and leads on to the thanks, or back to the vouchers if
 * one was left out. One function makes the three senders, which differ in their server action and
 * the thanks they open. A failed call is logged and leaves number unset, and the checks after it
 * decide what the person sees.
 */
import { DSS_CreateLanguageContext } from '../../../common/language';
import { log, message, open, refresh, rollback, say, SessionEnded, withProgress, type Screen } from '../../../runtime';
import { stack } from '../../../runtime/screens/stack';
import { ResponseError } from '../../../runtime/server/connection';
import { leaveRequest } from '../leaving';
import type { Installment_Request } from '../model';
import { mayPrepare } from '../vouchers/hold';
import { tellLeftOut } from '../vouchers/request';
import { SUB_DraftRequest, SUB_ModifyRequest, SUB_SubmitRequest } from './model';

const drafted = ['Smart_Installments.Response_Body_Draft_En', 'Smart_Installments.Response_Body_Draft_AR'] as const;
const submitted = ['Smart_Installments.Response_Body_Submit_EN', 'Smart_Installments.Response_Body_Submit_AR'] as const;

/** Sends the request and thanks for it; whatever goes wrong, the person can send it again. */
const sending =
  (send: typeof SUB_DraftRequest, thanks: typeof drafted | typeof submitted) =>
  async (Installment_Request: Installment_Request, here: Screen) => {
    let number: string | undefined;
    let isHeld = false;
    try {
      number = await withProgress(() => send({ Installment_Request, lang: DSS_CreateLanguageContext().Name }));
    } catch (error) {
      // An ended session is passed on to the caller instead of being reported as a failed request.
      if (error instanceof SessionEnded) throw error;
      log.error(error);
      // A 403 gets a closer look by mayPrepare; other errors go straight on to the checks below.
      isHeld = error instanceof ResponseError && error.status === 403;
    }
    if (isHeld && !(await mayPrepare(Installment_Request))) return; // a cheque has bounced meanwhile
    // Tested before the number, so that a left-out voucher leads back to the vouchers and not to
    // the general message of failure.
    if (Installment_Request.LeftOut) return backToVouchers(Installment_Request, here);
    if (!number) return message(['Failed', 'تعذر إرسال الطلب. يرجى المحاولة مرة أخرى.'], 'error');
    // The thanks read Req_No, so it is set before they open.
    Installment_Request.Req_No = number;
    leaveRequest();
    open(say(thanks), Installment_Request);
  };
export const ACT_Draft_Request = sending(SUB_DraftRequest, drafted);
export const ACT_ModifyDraftRequest = ACT_Draft_Request;
export const ACT_SubmitRequest = sending(SUB_SubmitRequest, submitted);
export const ACT_modifySubmitRequest = sending(SUB_ModifyRequest, submitted);

/** Without one of its vouchers the request has another total, and needs another plan. */
async function backToVouchers(request: Installment_Request, here: Screen) {
  // The same object must match as well as the name, as the stack may hold screens of other
  // objects.
  const vouchers = stack.find(({ object, name }) => object === request && name.includes('.Add_Request_'));
  // From index 6 back to vouchers at index 2 this passes 4, the screens 3 to 6. If the vouchers
  // aren't on the stack, nothing is closed.
  if (vouchers) here.close(stack.indexOf(here) - stack.indexOf(vouchers));
  refresh(request);
  await tellLeftOut(request);
}

/** Leaves the thanks for the dashboard. */
export function ACT_close_ResponseBody(request: Installment_Request, here: Screen) {
  here.close();
  rollback(request);
  open('Main.DashBoardFooter');
}
