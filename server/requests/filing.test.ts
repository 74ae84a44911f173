import { expect, test } from 'vitest';
import { actions as accounts } from '../accounts';
import { affairsOf } from '../dashboard/affairs';
import { pages } from '../outbox';
import { personNamed, renamePerson } from '../people';
import { Refusal, type Request } from '../serve';
import { beginSession, type Session } from '../sessions';
import { actions } from './filing';
import { ticketNumbered } from './tickets';

const codeFor = async (mobile: string) => {
  const outbox = String(await pages!['/outbox']!({ isLocal: true } as Request));
  return /\d{6}(?= is your code)/.exec(outbox.split('<article>').find(sent => sent.includes(mobile))!)![0];
};
const call = (of: typeof actions, name: string, given: object, session: Session): any => of![`QZ_24_7_Main.${name}`]!(given, session);
const file = (session: Session, more: object) =>
  call(actions, 'ACT_CreateTicket', { RequestID: 'first', ServiceUniqueID: '168', ContactFullName: 'Omar Ali', ...more }, session)
    .ExternalTranasactionId;

test('a ticket takes the number that was proved and no other; the device is known from then on', async () => {
  const session = beginSession('a-phone-of-its-own');
  const [mine, other] = ['971510006201', '971510006202'];
  expect(() => file(session, { ContactMobileNumber: mine })).toThrow(Refusal);
  call(accounts, 'SendOTP', { MobileNumber: mine }, session);
  expect(call(accounts, 'VerifyOTP_Varno', { MobileNumber: other, EnteredOTP: await codeFor(mine) }, session)).toBe(false);
  expect(call(accounts, 'VerifyOTP_Varno', { MobileNumber: mine, EnteredOTP: await codeFor(mine) }, session)).toBe(true);
  expect(() => file(session, { ContactMobileNumber: other })).toThrow(Refusal);
  expect(() => file(session, { ContactMobileNumber: mine, Tolvar: '1000000000' })).toThrow(Refusal);

  const number = file(session, { ContactMobileNumber: mine });
  expect(file(session, { ContactMobileNumber: mine })).toBe(number); // the first answer got lost
  expect(file(session, { RequestID: 'second' })).not.toBe(number);
  expect(affairsOf(session).requests).toHaveLength(2);

  // Another form proves another number meanwhile.
  const later = '971510006203';
  call(accounts, 'SendOTP', { MobileNumber: later }, session);
  call(accounts, 'VerifyOTP_Varno', { MobileNumber: later, EnteredOTP: await codeFor(later) }, session);
  expect(ticketNumbered(file(session, { RequestID: 'third', ContactMobileNumber: mine }))!.about!.contact!.mobile).toBe(mine);
  expect(() => file(beginSession('a-phone-of-somebody-else'), { ContactMobileNumber: mine })).toThrow(Refusal);
});

test('nobody floods a number that they have written into their profile', async () => {
  const session = beginSession('a-phone-that-asks-on', personNamed('priya.nair'));
  const mine = '971510006204';
  call(accounts, 'SendOTP', { MobileNumber: mine }, session);
  call(accounts, 'VerifyOTP_Varno', { MobileNumber: mine, EnteredOTP: await codeFor(mine) }, session);
  for (let i = 0; i < 12; i++) file(session, { RequestID: `own ${i}`, ContactMobileNumber: mine });
  for (let i = 0; i < 12; i++) file(session, { RequestID: `other ${i}` });
  const outbox = String(await pages!['/outbox']!({ isLocal: true } as Request));
  expect([mine, session.person!.about.MobileNo!].map(to => outbox.split(`SMS to ${to}`).length - 1)).toEqual([13, 9]); // with the code
});

test('a user name that has changed hands leads to nothing of its former holder', () => {
  const [yousef, dana] = ['yousef.karam', 'dana.farouk'].map(name => personNamed(name)!);
  renamePerson(yousef!, 'moved.on');
  renamePerson(dana!, 'yousef.karam');
  expect([yousef, dana].map(person => affairsOf(beginSession('a-phone-with-two-accounts', person)).requests.length)).toEqual([3, 0]);
});
