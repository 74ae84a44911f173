/*
 * Tests how long one-time codes last, how often somebody may guess or ask for messages, and that
 * answers don't give away who has registered. Some tests call newCode and useCode directly, others
 * go through the actions and pages that the server offers, with a spy in place of outbox.send to
 * count messages. Wrong tries and messages are counted outside the tests and nothing here clears
 * them, so a new test does best with phones, numbers and accounts of its own.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import * as outbox from '../outbox';
import { addAccount, personNamed, type Person } from '../people';
import type { Reply, Request } from '../serve';
import { beginSession, pageKey } from '../sessions';
import { actions, pages } from '.';
import { newCode, useCode } from './codes';
import { givenAccount } from './givenAccount';
import { linkFor, personFor } from './signInLinks';

// Time passes for the codes only as far as a test advances it.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Calls the page's handler without a server; the request holds just the four fields given here.
 */
const askIdentity = async (page: string, form: Record<string, string>) => {
  const answer = await pages!['/identity/web/*']!({
    path: `/identity/web/${page}`,
    method: 'POST',
    query: new URLSearchParams(),
    form: new URLSearchParams(form),
  } as Request);
  return String((answer as Reply).body);
};

test('a one-time code is good once, for its own purpose', () => {
  const code = newCode('a');
  // No code was made for b, so this fails before any try is counted and leaves the code of a
  // whole.
  expect(useCode('b', code, 'a phone')).toBe(false);
  expect(useCode('a', code, 'a phone')).toBe(true);
  expect(useCode('a', code, 'a phone')).toBe(false);
});

test('five wrong tries, five minutes or a newer code end it', () => {
  const tried = newCode('a');
  // Each wrong try takes one of the five away, and the fifth deletes the code, so even the right
  // digits then find nothing.
  for (let i = 0; i < 5; i++) useCode('a', 'wrong', 'a phone');
  expect(useCode('a', tried, 'a phone')).toBe(false);

  const first = newCode('a');
  const second = newCode('a');
  // Two random codes can be the same, and then the first would rightly be accepted.
  if (first !== second) expect(useCode('a', first, 'a phone')).toBe(false);

  // The second code still has tries left, so it is the time that ends it, one millisecond past the
  // five minutes.
  vi.advanceTimersByTime(5 * 60_000 + 1);
  expect(useCode('a', second, 'a phone')).toBe(false);
});

test('whoever guesses over and over has to wait, with any code', () => {
  // Each code gets a single wrong try and would allow four more; it is the phone that gathers ten.
  for (let i = 0; i < 10; i++) {
    newCode(`c${i}`);
    useCode(`c${i}`, 'wrong', 'somebody');
  }
  expect(useCode('c', newCode('c'), 'somebody')).toBe(false);
  // The same purpose works from another phone, which shows that the phone is held back and not the
  // purpose.
  expect(useCode('c', newCode('c'), 'somebody else')).toBe(true);
  vi.advanceTimersByTime(15 * 60_000 + 1);
  expect(useCode('c', newCode('c'), 'somebody')).toBe(true);
});

test('nobody floods a number or an address, whichever way they ask for messages', async () => {
  const [MobileNo, EmailId] = ['971510006301', 'much.asked@mail.example'];
  addAccount({ identity: { UserId: 'much.asked', isUAEPass: true }, personal: { MobileNo, EmailId }, address: {} }, 'Much@1988');
  // Gives each call a new phone, so that a limit by phone can't be what stops the messages.
  let asked = 0;
  const call = async (name: string, given: object) => actions![name]!(given, beginSession(`phone ${asked++}`));
  const sent = vi.spyOn(outbox, 'send').mockReturnValue(undefined);
  const ways = [
    () => call('QZ_24_7_Main.SendOTP', { MobileNumber: MobileNo }),
    () => call('UserManagement.SendOtP_Verify', { MobileNumber: MobileNo, Email: EmailId }),
    () => call('UserManagement.ACT_GetOTP_REST', { ForgotPassword: 'much.asked' }),
    () => call('UserManagement.ACT_ForgotUserName', { emailId: EmailId }),
    () => askIdentity(`${asked++}`, { holder: MobileNo }),
  ];
  // Eleven rounds name the number 33 times and the address 22 times, yet ten messages may go to
  // each. Refusals that reject don't end the test.
  for (let i = 0; i < 11; i++) await Promise.allSettled(ways.map(ask => ask()));
  expect([MobileNo, EmailId].map(to => sent.mock.calls.filter(([message]) => message.to === to).length)).toEqual([10, 10]);
});

test('nor do accounts with somebody else’s number in them, on phone after phone; its owner still gets codes', async () => {
  const MobileNo = '971510006302';
  const sent = vi.spyOn(outbox, 'send').mockReturnValue(undefined);
  // The code goes out by SMS and by mail, and reads tells which message is opened. Strangers open
  // only their mail, so they register without having shown that the number is theirs.
  const register = async (UserId: string, reads: 'SMS' | 'mail') => {
    const [session, EmailId] = [beginSession(`phone of ${UserId}`), `${UserId}@Mail.example`];
    actions!['UserManagement.SendOtP_Verify']!({ MobileNumber: MobileNo, Email: EmailId }, session);
    const [{ text }] = sent.mock.calls.findLast(([{ by }]) => by === reads)!;
    const [EnteredOTP] = /\d{6}/.exec(text[0]!)!;
    expect(actions!['UserManagement.VerifyOTP_User']!({ EnteredOTP, MobileNumber: MobileNo }, session)).toBe(true);
    const identity = { UserId, Password: 'Owner@2026', IdNumber: 'P1', IdType: '0', IdExpiryDate: '01-01-2040' };
    const root = givenAccount(identity, { MobileNo, EmailId, DateOfBirth: '05-05-1990' });
    expect(await actions!['UserManagement.Submit_PublicUserRequest']!({ CreateUserRoot: root }, session)).toBeDefined();
    return personNamed(UserId)!;
  };
  const strangers = [await register('a.stranger', 'mail'), await register('another.name', 'mail')];
  const owner = await register('the.owner', 'SMS');
  // Signs the person in on this phone by the code from a link, then asks for an SMS to the common
  // number.
  const askAs = (person: Person, phone: string) => {
    const [, code] = /code=([\w-]+)/.exec(linkFor(person, pageKey(phone), null))!;
    personFor(code!, phone);
    return actions!['QZ_24_7_Main.SendOTP']!({ MobileNumber: MobileNo }, beginSession(phone));
  };
  // The strangers take turns: 25 times on the phones they registered with, then 25 times on a new
  // phone each time.
  for (let i = 0; i < 50; i++) askAs(strangers[i % 2]!, i < 25 ? `phone of ${strangers[i % 2]!.name}` : `phone ${i} of a stranger`);
  expect(sent.mock.calls.filter(([{ to }]) => to === MobileNo)).toHaveLength(10);
  // The owner has read an SMS at that number, and so gets through on a new phone although the
  // strangers have used up their share.
  expect(askAs(owner, 'the owner’s new phone')).toBe(true);
});

test('no phone has the city write to one stranger after another', () => {
  const session = beginSession('a-phone-that-asks-on');
  // Eleven different numbers, from 971510007010 to 971510007020, so only the limit of the session
  // can refuse the last.
  const answers = Array.from({ length: 11 }, (_, i) => actions!['QZ_24_7_Main.SendOTP']!({ MobileNumber: `9715100070${i + 10}` }, session));
  expect(answers).toEqual([...Array(10).fill(true), false]);
});

test('the digital identity tells nobody who has registered', async () => {
  // The number asked for and an id of 36 characters differ between answers anyway; what is left
  // must be the same.
  const ask = async (holder: string, more = {}) =>
    (await askIdentity(holder, { holder, ...more })).replaceAll(holder, '').replace(/[\da-f-]{36}/, '');
  const [known, unknown] = ['971510005521', '971510005522'];
  expect(await ask(known)).toBe(await ask(unknown));
  expect(await ask(known, { code: 'wrong' })).toBe(await ask(unknown, { code: 'wrong' }));
});
