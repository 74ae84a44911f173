import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import * as outbox from '../outbox';
import { addAccount, type Person } from '../people';
import type { Reply, Request } from '../serve';
import { beginSession, pageKey } from '../sessions';
import { actions, pages } from '.';
import { newCode, useCode } from './codes';
import { linkFor, personFor } from './signInLinks';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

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
  expect(useCode('b', code, 'a phone')).toBe(false);
  expect(useCode('a', code, 'a phone')).toBe(true);
  expect(useCode('a', code, 'a phone')).toBe(false);
});

test('five wrong tries, five minutes or a newer code end it', () => {
  const tried = newCode('a');
  for (let i = 0; i < 5; i++) useCode('a', 'wrong', 'a phone');
  expect(useCode('a', tried, 'a phone')).toBe(false);

  const first = newCode('a');
  const second = newCode('a');
  if (first !== second) expect(useCode('a', first, 'a phone')).toBe(false);

  vi.advanceTimersByTime(5 * 60_000 + 1);
  expect(useCode('a', second, 'a phone')).toBe(false);
});

test('whoever guesses over and over has to wait, with any code', () => {
  for (let i = 0; i < 10; i++) {
    newCode(`c${i}`);
    useCode(`c${i}`, 'wrong', 'somebody');
  }
  expect(useCode('c', newCode('c'), 'somebody')).toBe(false);
  expect(useCode('c', newCode('c'), 'somebody else')).toBe(true);
  vi.advanceTimersByTime(15 * 60_000 + 1);
  expect(useCode('c', newCode('c'), 'somebody')).toBe(true);
});

test('nobody floods a number or an address, whichever way they ask for messages', async () => {
  const [MobileNo, EmailId] = ['971510006301', 'much.asked@mail.example'];
  addAccount({ identity: { UserId: 'much.asked', isUAEPass: true }, personal: { MobileNo, EmailId }, address: {} }, 'Much@1988');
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
  for (let i = 0; i < 11; i++) await Promise.allSettled(ways.map(ask => ask()));
  expect([MobileNo, EmailId].map(to => sent.mock.calls.filter(([message]) => message.to === to).length)).toEqual([10, 10]);
});

test('nor does who reads their codes in a mailbox of their own, on phone after phone', () => {
  const MobileNumber = '971510006303';
  const sent = vi.spyOn(outbox, 'send').mockReturnValue(undefined);
  const phones = [1, 2, 3, 4, 5].map(i => {
    const session = beginSession(`phone ${i} with a mailbox`);
    actions!['UserManagement.SendOtP_Verify']!({ MobileNumber, Email: `stranger+${i}@mail.example` }, session);
    const [EnteredOTP] = /\d{6}/.exec(sent.mock.calls.at(-1)![0].text[0]!)!;
    expect(actions!['UserManagement.VerifyOTP_User']!({ MobileNumber, EnteredOTP }, session)).toBe(true);
    return session;
  });
  for (let i = 0; i < 50; i++) actions!['QZ_24_7_Main.SendOTP']!({ MobileNumber }, phones[i % 5]!);
  expect(sent.mock.calls.filter(([message]) => message.to === MobileNumber)).toHaveLength(10);
});

test('nor do accounts with somebody else’s number in them, on phone after phone; its owner still gets codes', () => {
  const MobileNo = '971510006302';
  const [owner, ...strangers] = ['the.owner', 'a.stranger', 'another.name', 'a.third.one'].map(UserId =>
    addAccount({ identity: { UserId }, personal: { MobileNo, EmailId: `${UserId}@mail.example` }, address: {} }),
  ) as [Person, ...Person[]];
  const askAs = (person: Person, phone: string) => {
    const [, code] = /code=([\w-]+)/.exec(linkFor(person, pageKey(phone), null))!;
    personFor(code!, phone);
    return actions!['QZ_24_7_Main.SendOTP']!({ MobileNumber: MobileNo }, beginSession(phone));
  };
  expect(Array.from({ length: 50 }, (_, i) => askAs(strangers[i % 3]!, `phone ${i} of a stranger`)).filter(Boolean)).toHaveLength(10);
  expect(askAs(owner, 'the owner’s phone')).toBe(true);
});

test('no phone has the city write to one stranger after another', () => {
  const session = beginSession('a-phone-that-asks-on');
  const answers = Array.from({ length: 11 }, (_, i) => actions!['QZ_24_7_Main.SendOTP']!({ MobileNumber: `9715100070${i + 10}` }, session));
  expect(answers).toEqual([...Array(10).fill(true), false]);
});

test('the digital identity tells nobody who has registered', async () => {
  const ask = async (holder: string, more = {}) =>
    (await askIdentity(holder, { holder, ...more })).replaceAll(holder, '').replace(/[\da-f-]{36}/, '');
  const [known, unknown] = ['971510005521', '971510005522'];
  expect(await ask(known)).toBe(await ask(unknown));
  expect(await ask(known, { code: 'wrong' })).toBe(await ask(unknown, { code: 'wrong' }));
});
