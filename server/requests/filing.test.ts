/*
 * Runs the actions for requests and places together with the sessions, accounts and outbox that
 * they work on, none of them mocked. A test that files a request first proves a mobile number,
 * with the code that it reads from the outbox page. What the modules keep outlasts a test, so the
 * tests bring devices and numbers of their own. The last one renames people whom earlier ones look
 * up by name, and has to stay behind them.
 */
import { expect, test } from 'vitest';
import { actions as accounts } from '../accounts';
import { affairsOf } from '../dashboard/affairs';
import { pages } from '../outbox';
import { personNamed, renamePerson } from '../people';
import { HttpError, type Request } from '../serve';
import { beginSession, endDeviceSessions, type Session } from '../sessions';
import { actions } from './filing';
import { actions as place } from './place';
import { ticketNumbered } from './tickets';

const codeFor = async (mobile: string) => {
  const outbox = String(await pages!['/outbox']!({ isLocal: true } as Request));
  // Takes the first message that contains the number, and from it the six digits right before “ is
  // your code”.
  return /\d{6}(?= is your code)/.exec(outbox.split('<article>').find(sent => sent.includes(mobile))!)![0];
};
const call = (of: typeof actions, name: string, given: object, session: Session): any => of![`QZ_24_7_Main.${name}`]!(given, session);
/**
 * What a test passes in wins over these defaults. Without a RequestID of its own, each call in a
 * session repeats the request 'first'.
 */
const file = (session: Session, more: object) =>
  call(actions, 'ACT_CreateTicket', { RequestID: 'first', ServiceUniqueID: '168', ContactFullName: 'Omar Ali', ...more }, session)
    .ExternalTranasactionId;

async function prove(session: Session, mobile: string) {
  call(accounts, 'SendOTP', { MobileNumber: mobile }, session);
  expect(call(accounts, 'VerifyOTP_Varno', { MobileNumber: mobile, EnteredOTP: await codeFor(mobile) }, session)).toBe(true);
}
const isKnown = (session: Session) => call(actions, 'PreCheck_DeviceRegistered_QZ247', {}, session);

test('a ticket takes a number that was proved and no other; whoever has asked is known from then on', async () => {
  const session = beginSession('a-phone-of-its-own');
  const [mine, other] = ['971510006201', '971510006202'];
  expect(() => file(session, { ContactMobileNumber: mine })).toThrow(HttpError);
  call(accounts, 'SendOTP', { MobileNumber: mine }, session);
  // A code proves only the number to which it was sent.
  expect(call(accounts, 'VerifyOTP_Varno', { MobileNumber: other, EnteredOTP: await codeFor(mine) }, session)).toBe(false);
  await prove(session, mine);
  expect(() => file(session, { ContactMobileNumber: other })).toThrow(HttpError);
  // The mobile number is proved by now, so it is the unknown Tolvar that gets this one refused.
  expect(() => file(session, { ContactMobileNumber: mine, Tolvar: '1000000000' })).toThrow(HttpError);

  const number = file(session, { ContactMobileNumber: mine });
  expect(file(session, { ContactMobileNumber: mine })).toBe(number); // the first answer got lost
  expect(isKnown(session)).toBe(true);

  // Another form proves another number meanwhile.
  await prove(session, other);
  // The first number stays proved after the second one is.
  expect(ticketNumbered(file(session, { RequestID: 'second', ContactMobileNumber: mine }))!.about!.contact!.mobile).toBe(mine);
  // Three calls have gone through, but the repeated 'first' made no ticket of its own.
  expect(affairsOf(session).requests).toHaveLength(2);
  expect(() => file(beginSession('a-phone-of-somebody-else'), { ContactMobileNumber: mine })).toThrow(HttpError);
});

test('nobody fills the city with requests', async () => {
  const [session, mine] = [beginSession('a-phone-that-asks-on-and-on'), '971510006207'];
  await prove(session, mine);
  const ask = (form: number) => file(session, { RequestID: `form ${form}`, ContactMobileNumber: mine });
  const first = ask(0);
  // The limit is 500 tickets within a day. Form 0 is there already and comes back as it is, forms
  // 1 to 499 fill the day, and form 500 throws.
  expect(() => Array.from({ length: 1000 }, (_, form) => ask(form))).toThrow(HttpError);
  expect(ask(0)).toBe(first); // its answer got lost
});

test('a saved address is read in the language of today', () => {
  // The saved sample holds no text of its own, so both texts come from looking up its number when
  // the label is read.
  const texts = ['en_US', 'ar_AE'].map(
    language =>
      call(place, 'Get_LabelValue', { Selected_Label: 'Office' }, beginSession('a-phone-of-dana', personNamed('dana.farouk'), language))
        .Location,
  );
  expect(texts[0]).toMatch(/^\w+ .* - Building \d+ - .* - Varno$/);
  expect(texts[1]).toMatch(/ - فارنو$/);
});

test('nobody asks in the name of whoever had the phone before', async () => {
  const [device, mine] = ['a-phone-in-two-hands', '971510006205'];
  // One phone, but two holders: a guest and somebody who has signed in.
  const before = [beginSession(device), beginSession(device, personNamed('priya.nair'))];
  // One after the other, because both prove the same number and codeFor takes the first message
  // that it finds for it.
  for (const session of before) {
    await prove(session, mine);
    file(session, { ContactMobileNumber: mine });
    call(place, 'ACT_SaveLabel', { Label: 'Home' }, session);
  }
  expect(before.map(isKnown)).toEqual([true, true]);
  endDeviceSessions(device); // somebody signs out
  const guest = beginSession(device);
  expect([isKnown(guest), call(place, 'getlabdd', {}, guest)]).toEqual([false, []]);
  // The sign-out has also ended the proof of the number, so the guest would have to prove it
  // again.
  expect(() => file(guest, { RequestID: 'third', ContactMobileNumber: mine })).toThrow(HttpError);
  // What belongs to a person follows them to another phone, whereas what the guest had is gone.
  expect(isKnown(beginSession('another-phone', personNamed('priya.nair')))).toBe(true);
});

test('a user name that has changed hands leads to nothing of its former holder', () => {
  // Both are looked up before the names change; afterwards the same names would lead to somebody
  // else or to nobody.
  const [yousef, dana] = ['yousef.karam', 'dana.farouk'].map(name => personNamed(name)!);
  renamePerson(yousef!, 'moved.on');
  renamePerson(dana!, 'yousef.karam');
  // The samples are kept by a person's id. The three tickets stay with the one who had the name
  // first, and the new holder gets none.
  expect([yousef, dana].map(person => affairsOf(beginSession('a-phone-with-two-accounts', person)).requests.length)).toEqual([3, 0]);
});
