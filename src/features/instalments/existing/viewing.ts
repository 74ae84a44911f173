/*
 * Supplies the viewing screen with its rows and does what its buttons ask. Two of the readers also
 * write totals and the down payment on the request, each time from the rows themselves, so running
 * them again gives the same result.
 */
import Big from 'big.js';
import { child, children, open, withProgress, type Screen } from '../../../runtime';
import { SUB_attachmentID } from '../documents/model';
import { showFile } from '../documents/documents';
import { Attachment_2, Installment_Detail, JsonObject_3, JsonObject_4, JsonObject_5, PaymentVoucherList, type JsonObject_2 } from './model';

/** The vouchers of a request; the request takes their total. */
export function GET_VouchersList(request: JsonObject_2) {
  const vouchers = children(child(request, PaymentVoucherList), JsonObject_3);
  const fees = ({ Tax = Big(0), InnovationFees = Big(0), KnowledgeFees = Big(0) }: JsonObject_3) =>
    Tax.plus(InnovationFees).plus(KnowledgeFees);
  // Must run before the total below, where a missing T_fees counts as 0.
  for (const voucher of vouchers) voucher.T_fees = fees(voucher);
  request.amtneeded = vouchers.reduce((sum, { Amount = 0 }) => sum.plus(Amount), Big(0));
  // Starts from the sum without fees: amounts of 100 and 50 with fees of 5 and 10 give an
  // amtneeded of 150 and an Amount of 165. A Big is immutable, so amtneeded keeps its value.
  request.Amount = vouchers.reduce((sum, { T_fees = 0 }) => sum.plus(T_fees), request.amtneeded);
  return vouchers;
}

const planOf = (request: JsonObject_2) => children(child(request, Installment_Detail), JsonObject_4);

/** Its documents in their order; the request takes the down payment of its plan. */
export function ACT_ViewAttachments(request: JsonObject_2) {
  const down = planOf(request).find(({ InstallmentNumber }) => InstallmentNumber === 'Downpayment');
  if (down)
    Object.assign(request, { Downdate: down.DueDate, downpayment: down.Amount, Tax: down.Tax, Ki: down.KiFees, downTotal: down.Total });
  return children(child(request, Attachment_2), JsonObject_5).sort((a, b) => (a.Sno ?? 0) - (b.Sno ?? 0));
}

export async function ACT_ViewattachmentID({ Filename, Sno }: JsonObject_5, { RequestId, Token }: JsonObject_2) {
  if (!Filename) return;
  await showFile(await withProgress(() => SUB_attachmentID({ Attchmentnumber: String(Sno), ReqID: RequestId, Auth: Token })), Filename);
}

/**
 * The down payment has no number and counts as 0, so it comes before instalment 1.
 */
export const GET_ViewDistributionlist = (request: JsonObject_2) =>
  planOf(request).sort((a, b) => (a.InstallmentNumberInt ?? 0) - (b.InstallmentNumberInt ?? 0));

export function ACT_close_viewRequest(_: JsonObject_2, here: Screen) {
  here.close();
  open('Main.DashBoardFooter');
}
