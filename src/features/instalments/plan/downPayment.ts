/*
 * Opens the screen for another down payment and applies what was typed there. A refused amount
 * leaves the plan untouched and sets one flag for the screen to explain. An accepted one changes
 * the down payment first, then what depends on it.
 */
import { formatAmount, parseAmount } from '../../../common/amounts';
import { open, say, type Screen } from '../../../runtime';
import type { Installment_Request } from '../model';
import { shareOut } from '../months/number';
import { dropTooSmallType } from './payment';

const noMessage = { Downvalid: false, downmaxlimit: false, downempty: false };

export function ACT_Down_Payment(request: Installment_Request) {
  Object.assign(request, { ...noMessage, IncreaseDown: formatAmount(request.DownTotal ?? 0) });
  open(say(['Smart_Installments.Increase_Down_Payment_EN', 'Smart_Installments.Increase_Down_Payment_AR']), request);
}

/** Takes the new down payment if it lies within its bounds; the instalments change with it. */
export function ACT_Increase_DownPayment(request: Installment_Request, here: Screen) {
  const { DownNote, ATKI, Tax = 0, KI_Fees = 0, KnowledgeFees = 0, InnovationFees = 0 } = request;
  const amount = parseAmount(request.IncreaseDown);
  Object.assign(request, noMessage);
  // A Big is an object and so truthy even at zero; a parsed 0 goes on to the check against
  // DownNote.
  if (!amount) return void (request.downempty = true);
  if (amount.lt(DownNote ?? 0)) return void (request.Downvalid = true);
  if (amount.gte(ATKI ?? 0)) return void (request.downmaxlimit = true);
  // The typed amount includes tax and fees: 300 with a tax of 15 and KI_Fees of 20 leaves 265.
  request.DownPayment = amount.minus(Tax).minus(KI_Fees);
  request.DownTotal = request.DownPayment.plus(Tax).plus(KnowledgeFees).plus(InnovationFees);
  // Reads the new DownPayment, and the next call the new DownTotal, so both must be set before.
  shareOut(request);
  dropTooSmallType(request);
  here.close();
}
