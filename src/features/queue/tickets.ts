/*
 * Takes, shows and deletes queue tickets. Taking and deleting both run through one wrapper that
 * refreshes the dashboard once the call has ended, whether it succeeded or failed. A new ticket
 * passes the form check, then sendProved, then the reading of the answer, and each of these can
 * end the attempt with the form still open. The form or ticket page closes only after its call has
 * succeeded.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { sendProved } from '../../common/mobileCode';
import { formatCardNumber } from '../../common/person';
import { ask, message, open, refresh, withProgress, type Pair, type Screen } from '../../runtime';
import { internals } from '../../runtime/objects/types';
import { ACT_LoadDashBoard_Modified } from '../dashboard/home/loading';
import { givesTickets } from './booking';
import { isComplete } from './customer';
import { tellDown } from './directory';
import { Act_DeleteTicketAPICall, IssueTicket, MyTickets, type IssuedTicket, type RequestTicket } from './model';

const show = (ticket: IssuedTicket) => open('ParvoloModule.MyTicket_View', ticket);

/** The dashboard shows the tickets too: it asks for them again whatever became of the call, since its answer can have got lost. */
const changing = <Answer>(call: Promise<Answer>) => call.finally(() => refresh(ACT_LoadDashBoard_Modified));

/** Takes the number; the ticket stands in the form's place, so that nobody comes back to take a second one. */
export async function ACT_IssueTicket(request: RequestTicket, here: Screen) {
  // This also marks the form as checked, so after a refusal its fields go on showing what is wrong
  // as they change.
  if (!isComplete(request)) return;
  const { IsLater, FutureTime, EmiratesIDBlock2, FirstName, LastName, PhoneNumber, RequestTicket_Branch: centre } = request;
  SUB_SetScreenName_Firebase(IsLater ? 'PZ_FutureBookConfirm' : 'PZ_BookConfirm', 'Parvolo', 'Home');
  // RequestID is the id of the form object itself, so sending the same form again repeats the id
  // and can't take a second ticket. Time goes along only when IsLater is set: a FutureTime left
  // over from an earlier choice is not sent.
  const sent = await sendProved(request, () =>
    changing(
      IssueTicket({
        RequestID: request[internals].id,
        ServiceId: centre?.Serviceid,
        BranchId: centre?.Branchid,
        Time: IsLater ? FutureTime : undefined,
        EmiratesID: formatCardNumber(EmiratesIDBlock2),
        FirstName,
        LastName,
        PhoneNumber,
      }),
    ),
  );
  if (!sent) return;
  const ticket = sent.answer;
  // An empty answer has two possible reasons. The centre is asked about first, and the message
  // about the limit follows only if it still gives tickets.
  if (!ticket) {
    if (!(await withProgress(() => givesTickets(centre, IsLater)))) return; // it has closed while the form was filled
    return message([
      'You have as many tickets as one person can have. Delete one to take another.',
      'بلغت الحد الأقصى من التذاكر. يرجى حذف تذكرة للحصول على أخرى.',
    ]);
  }
  here.close();
  show(ticket);
}

/** Opens a ticket that was taken before. */
export async function showTicket(visit?: string) {
  const tickets = await MyTickets();
  if (!tickets) return tellDown();
  const ticket = tickets.find(({ VisitId }) => VisitId === visit);
  if (ticket) return void show(ticket);
  // The ticket was opened from a list that still had it, so the dashboard is loaded again before
  // the person is told.
  refresh(ACT_LoadDashBoard_Modified);
  await message(['This ticket has been deleted.', 'تم حذف هذه التذكرة.']);
}

const deleted = 200;
export async function ACT_DeleteTicket(ticket: IssuedTicket, here: Screen) {
  const question: Pair = ['Are you sure you want to delete this ticket?', 'هل أنت متأكد أنك تريد حذف هذه التذكرة؟'];
  if (!(await ask(question, ['OK', 'تأكيد']))) return;
  // The number falls back to an empty string, so that neither message below can read "undefined".
  const { VisitId, BranchId, ServiceId, TicketNumber: number = '' } = ticket;
  const RequestJsonInput = JSON.stringify({ visitId: VisitId, branchId: BranchId, serviceId: ServiceId }, undefined, 1);
  const status = await withProgress(() => changing(Act_DeleteTicketAPICall({ RequestJsonInput, VisitId })));
  // Anything but 200 counts as not deleted, a missing status included, and the page stays open for
  // another try.
  if (status !== deleted)
    return message([`${number} not able delete due to technical issue\n`, `تعذر حذف التذكرة ${number} بسبب مشكلة فنية`]);
  here.close();
  await message([`${number} is deleted.`, `تم حذف ${number}`]);
}
