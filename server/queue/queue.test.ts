import { beforeEach, expect, test, vi } from 'vitest';
import { IssuedTicket } from '../../src/features/queue/model';
import { clock } from '../../src/runtime/clock';
import * as mobile from '../accounts/mobile';
import { personNamed } from '../people';
import type { Request } from '../serve';
import { beginSession, type Session } from '../sessions';
import { actions, pages } from '.';

const call = (name: string, given: object, session: Session) => actions[`ParvoloModule.${name}`]!(given, session) as any;
/**
 * A sound request for now, as it has no Time; each case changes just what it is about.
 */
const asked = {
  RequestID: 'first',
  ServiceId: '2201',
  BranchId: '1102',
  EmiratesID: '784-1990-1234567-1',
  FirstName: 'Sara',
  LastName: 'علي',
  PhoneNumber: '971510004567',
};
const take = (more: object, session: Session): IssuedTicket => call('IssueTicket', { ...asked, ...more }, session);

beforeEach(() => {
  // Months count from 0, so this is 22 December 2026 at 10:00. It is set before each test because
  // one of them moves the clock.
  clock.now = () => new Date(2026, 11, 22, 10);
  vi.spyOn(mobile, 'hasProved').mockImplementation((_, number) => number === asked.PhoneNumber);
});

test('a ticket is for a proved number, a centre that offers the service, and a time that is still to come', () => {
  const session = beginSession('a phone with a ticket');
  // Each of these throws before a number is drawn, which is why the first good ticket is still
  // C-201.
  for (const wrong of [
    { PhoneNumber: '971510004568' },
    { BranchId: '1103' },
    { ServiceId: '2106' },
    { EmiratesID: '784-1990-1234567' },
    { LastName: '' },
    { Time: '09:30' },
    { Time: '14:30' },
    { Time: '13:99' },
  ])
    expect(() => take(wrong, session)).toThrow();
  expect(take({ Time: '14:00' }, session)).toMatchObject({ TicketNumber: 'C-201', Day: '2026-12-22', Time: '14:00' });
  expect(take({ Time: '14:00' }, session).TicketNumber).toBe('C-201'); // asked again: the answer may have got lost
  expect(take({ Time: '13:30' }, session).Time).toBe('13:30'); // and another time was chosen since
  // C-202 went to the 13:30 ticket that replaced C-201, so this one gets C-203.
  expect(take({ RequestID: 'second' }, session)).toMatchObject({ TicketNumber: 'C-203', Time: '10:00' });
  expect(call('MyTickets', {}, session).map(({ Time }: IssuedTicket) => Time)).toEqual(['10:00', '13:30']);
});

test('no centre gives tickets for now once it has closed; one is open longer than the others', () => {
  const session = beginSession('a phone in the evening');
  const at = (BranchId?: string) => call('Get_BookingTime', { BranchId }, session).EndHour;
  expect([at('1102'), at('1103'), at()]).toEqual([15, 20, 20]);
  // Closing time itself counts as closed: '15:00' < '15:00' is false, though it is still before Al
  // Noor's '20:00'.
  clock.now = () => new Date(2026, 11, 22, 15);
  expect(take({}, session)).toBeUndefined();
  const open = { RequestID: 'second', ServiceId: '2104', BranchId: '1103' };
  expect(take(open, session)).toMatchObject({ Time: '15:00' });
});

test('only its owner sees a ticket and deletes it, and nobody holds more than ten', () => {
  const [owner, other] = [beginSession('a phone with many tickets'), beginSession('another phone')];
  // The RequestIDs have to differ, or each call would return the first ticket again.
  const tickets = Array.from({ length: 10 }, (_, i) => take({ RequestID: `${i}` }, owner));
  expect(take({ RequestID: 'one more' }, owner)).toBeUndefined();
  const { VisitId } = tickets[0]!;
  const remove = (session: Session) => call('Act_DeleteTicketAPICall', { VisitId }, session);
  // The calls run from left to right: the stranger's attempt must leave the ticket in place for
  // its owner, whose second attempt finds it among the deleted visits.
  expect([call('MyTickets', {}, other), remove(other), remove(owner), remove(owner)]).toEqual([[], 404, 200, 200]);
  expect(call('MyTickets', {}, owner)).toHaveLength(9);
  expect(call('MyTickets', {}, beginSession(owner.device, personNamed('grace.wanjiru')))).toHaveLength(9); // has signed in since
});

test('the queue’s own service wants the gateway’s token', () => {
  const ask = () => pages!['/gateway/queue/getLookupData']!({ headers: {}, query: new URLSearchParams() } as Request);
  expect(ask).toThrow();
});
