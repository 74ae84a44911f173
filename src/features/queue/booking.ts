/*
 * Leads from the choice of a centre to the form for the person's details, provided that tickets
 * are given out at this hour. Both ways of booking share one flow and differ in the IsLater flag,
 * which travels on with the new RequestTicket. The server supplies the days and hours; they are
 * compared with the city's clock, and a refusal is told to the person before anything opens.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { cityNow, formatTime } from '../../common/days';
import { children, clock, create, log, message, open, say, withProgress, type Pair, type Screen } from '../../runtime';
import { ACT_View_loggedUser } from './customer';
import { tellDown } from './directory';
import { laterHours } from './hours';
import { Branch, Get_BookingTime, Get_DayNumber, RequestTicket, type BookingTime, type BranchRoot } from './model';

/** Goes on from the chosen centre to the person's details. */
const request = (IsLater: boolean) => (root: BranchRoot, here: Screen) =>
  withProgress(async () => {
    const now = formatTime(clock.now());
    // This goes to the log only and stops nobody; givesTickets decides.
    if (!IsLater) log.info(now >= laterHours.from && now < laterHours.until ? 'valid time' : 'Time exceed');
    SUB_SetScreenName_Firebase(IsLater ? 'PZ_BookLater' : 'PZ_BookNow', 'Parvolo', 'Home');
    const centre = children(root, Branch).find(({ IsSelected }) => IsSelected);
    // Comes before the test for a missing centre, so somebody who has chosen none hears first that
    // it is closed, and is asked to choose only while tickets are given.
    if (!(await givesTickets(centre, IsLater))) return;
    log.info(`Branch id : ${centre?.Branchid ?? ''}`);
    if (!centre) return message(['Please select a service center to book a ticket', 'الرجاء تحديد مركز خدمة لحجز تذكرة']);
    const ticket = create(RequestTicket, { RequestTicket_Branch: centre, IsLater });
    // Awaited, so that this step is done with the ticket before the form shows it.
    await ACT_View_loggedUser(ticket);
    here.close();
    open(say(['ParvoloModule.Account_View_Eng', 'ParvoloModule.Account_View_Ar']), ticket);
  });
export const Nav_Request_IssueTicket = request(false);
export const Nav_Request_IssueTicket_Later = request(true);

/** Whether the centre, or while none is chosen any, gives tickets at this hour; if not, the person hears why. */
export async function givesTickets(centre: Branch | undefined, IsLater: boolean) {
  // Neither answer depends on the other, so both are asked for at once.
  const [time, day] = await Promise.all([Get_BookingTime({ BranchId: centre?.Branchid }), Get_DayNumber()]);
  const closed = time && whyClosed(time, day, IsLater);
  if (!time) await tellDown();
  else if (closed) await message(closed);
  return !!time && !closed;
}

/**
 * Gives the reason for a refusal, or undefined while tickets are given. The day is tested before
 * the hours, so on a day without tickets the server's own message is shown.
 */
function whyClosed(time: BookingTime, day = 0, IsLater: boolean): Pair | undefined {
  const days = [
    time.IsMondayTicketAvailable,
    time.IsTuesdayTicketAvailable,
    time.IsWednesdayTicketAvailable,
    time.IsThursdayTicketAvailable,
    time.IsFridayTicketAvailable,
    time.IsSaturdayTicketAvailable,
    time.IsSundayTicketAvailable,
  ];
  // The list starts with Monday, so day 1 reads index 0 and day 7, Sunday, reads index 6. A
  // missing day becomes 0, finds nothing at index -1 and counts as a day without tickets.
  if (!days[day - 1]) {
    log.info('Not a valid day');
    return [time.ValidationMessageEng ?? '', time.ValidationMessageAr ?? ''];
  }
  const now = cityNow();
  const at = (hour: number, minute: number) => now.startOf('day').add(hour, 'hour').add(minute, 'minute');
  // The start belongs to the opening hours, the end doesn't: with hours from 8:00 to 14:30, 8:00
  // and 14:29 are open and 14:30 is closed.
  const isOpen = !now.isBefore(at(time.StartHour, time.StartMinute)) && now.isBefore(at(time.EndHour, time.EndMinute));
  if (isOpen) return undefined;
  log.info(IsLater ? 'Not a valid time' : 'Closed time');
  return ['Center will be closed at booking time', 'سيتم إغلاق المركز في وقت الحجز'];
}
