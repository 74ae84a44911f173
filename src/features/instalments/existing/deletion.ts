import { message, open, withProgress } from '../../../runtime';
import { leaveRequest } from '../leaving';
import type { Installment_Request } from '../model';
import { SUB_DELRequest } from './model';

/** Deletes the request, and leads to a dashboard without it; when the city refuses, it stays as it is. */
export async function ACT_Del_Installment({ Req_No = '', bearer }: Installment_Request) {
  const isDeleted = await withProgress(() => SUB_DELRequest({ Parameter_1: Req_No, Parameter_2: bearer }));
  if (!isDeleted) return message(['The request could not be deleted. Please try again.', 'تعذر حذف الطلب. يرجى المحاولة مرة أخرى.']);
  leaveRequest();
  open('Main.DashBoardFooter');
  await message([`Request ID ${Req_No} is deleted.\n`, `تم حذف الطلب رقم ${Req_No}.`]);
}
