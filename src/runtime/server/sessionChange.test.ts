/*
 * Runs calls, renewals and sign-out against a fetch replaced in memory, to check which session,
 * token and objects survive when they cross or the line drops. Each request leaves its path, body
 * and authorization behind for the tests to compare. Session, token and peer live in the modules
 * and carry over from test to test, so a test that needs a known person first sets user and
 * renews.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { create, domain, one, registerTypes, serverAction, text } from '../objects';
import { secrets } from '../device/secrets';
import { internals } from '../objects/types';
import { questions } from '../screens/messages';
import { setRootScreens } from '../screens/stack';
import './exchange';
import { tokenNow } from './connection';
import { confirmAfter, renewSession, signOut } from './sessionChange';
import { session, setting } from './session';

class User extends domain('Test.User') {}
class Request extends domain('Test.Request') {}
class Voucher extends domain('Test.Voucher') {
  Request = one(() => Request);
}
// Types known beforehand need no model, so loadModels returns at once when an answer brings them.
registerTypes({ User, Request, Voucher });

/** What the app asked, and the user whom the server has for its next session. */
const asked: string[] = [];
let user: string | undefined;
let opened = 0;
let by: string | undefined;
let sent = '';
const opening = () => ({
  token: `session ${++opened}`,
  roles: ['User'],
  settings: {},
  secrets: { key: 'for this start' },
  packet: user ? { value: { $: user }, objects: [[user, 'Test.User', {}]] } : { value: null, objects: [] },
});
const forgotten = () => Response.json({}, { status: 440 });
/**
 * While true, fetch throws after noting the path. That is no ResponseError, so post waits half a
 * second and asks once more.
 */
let isCutOff = false;
let answerCall: () => Promise<Response> | Response;

beforeEach(() => {
  setRootScreens('Main.Home');
  vi.stubGlobal('fetch', async (path: string, { headers, body }: { headers: { authorization?: string }; body: string }) => {
    asked.push(path);
    sent = body;
    by = headers.authorization;
    if (isCutOff) throw new TypeError('The line has dropped');
    return path.startsWith('/call/') ? answerCall() : Response.json(opening());
  });
});
afterEach(() => vi.unstubAllGlobals());
const happened = () => asked.splice(0);

test('a call that the session before no longer answers leaves the new one alone', async () => {
  let late = (_: Response) => {};
  answerCall = () => new Promise(answered => (late = answered));
  const call = serverAction('Main.Late')().catch(() => 'ended');
  await vi.waitFor(() => expect(happened()).toEqual(['/call/Main.Late']));
  user = 'other';
  const leaving = signOut();
  // The 440 makes replaceSession wait its turn behind sign-out. By then the token has changed, so
  // it asks for nothing, and the call ends because the peer is another.
  late(forgotten()); // before the new session has arrived
  await leaving;
  expect(await call).toBe('ended');
  expect([happened(), tokenNow()]).toEqual([['/sign-out'], `session ${opened}`]);
});

test('when the server has forgotten the session, the same person goes on; whoever is signed out is told', async () => {
  user = 'maryam';
  await renewSession();
  const { no } = session;
  happened();
  // The first save uses up two answers, a 440 and its repeat. The second uses one: the renewal
  // finds no user, the peer is replaced, and the call ends before it is sent again.
  const answers = [forgotten(), Response.json({ value: 'done', objects: [] }), forgotten()];
  answerCall = () => answers.shift()!;
  const call = serverAction('Main.Save', {}, text);
  expect([await call(), session.no]).toEqual(['done', no]);
  expect(happened()).toEqual(['/call/Main.Save', '/session', '/call/Main.Save']);

  user = undefined;
  expect(await call().catch(() => 'ended')).toBe('ended');
  // The number goes up by one because maryam gives way to nobody, which begins a new session; the
  // renewal above kept the same user and left it alone.
  expect([questions[0]?.text[0], session.no]).toEqual(['You have been signed out. Please sign in again.', no + 1]);
});

test('whoever has signed in in another tab is not asked for here, though the line drops just then', async () => {
  user = 'maryam';
  await renewSession();
  const mine = tokenNow();
  // Changes just what the device keeps; the token in memory stays mine.
  await secrets.set('token', 'another person’s');
  answerCall = () => {
    // The call itself still gets its 440, and the line is gone for the /session request that
    // follows.
    isCutOff = true;
    return forgotten();
  };
  const call = serverAction('Main.Save', {}, text);
  await expect(call()).rejects.toThrow('dropped');
  isCutOff = false;
  answerCall = () => Response.json({ value: 'done', objects: [] });
  await call();
  // The kept token was passed to that one request alone. As no answer came, it was not adopted,
  // and the next call shows mine again.
  expect(by).toBe(`Bearer ${mine}`);
});

test('an app that was opened without a connection gets its settings with the first call that has one', async () => {
  session.secrets = {};
  isCutOff = true;
  // This confirmation fails, which is noted without an error for the caller; the next call after
  // it starts another.
  confirmAfter(Promise.resolve());
  answerCall = () => Response.json({ value: 'done', objects: [] });
  const call = serverAction('Main.Save', {}, text);
  await expect(call()).rejects.toThrow('dropped');
  isCutOff = false;
  await call();
  expect(setting('key')).toBe('for this start');
});

test('a call that found no session after a lost start begins the only one', async () => {
  // Nothing is taken from the list while the line is down, so the 440 goes to the first request
  // that gets through.
  const answers = [forgotten(), Response.json({ value: null, objects: [] }), Response.json({ value: null, objects: [] })];
  answerCall = () => answers.shift()!;
  const call = serverAction('Main.Save');
  happened();
  isCutOff = true;
  confirmAfter(Promise.resolve());
  const early = call();
  // The call waits for the confirmation to fail, which takes half a second by itself. Once its
  // path shows up, another half second is left to restore the line before post repeats it.
  await vi.waitFor(() => expect(asked).toContain('/call/Main.Save'), { timeout: 5000 });
  isCutOff = false; // the app tries again by itself
  await early;
  happened();
  await call();
  // The session begun after the 440 also counts as the confirmation, so no /session comes before
  // this call.
  expect(happened()).toEqual(['/call/Main.Save']);
});

test('what the session before has still brought travels to the next one', async () => {
  user = 'maryam';
  await renewSession();
  const request = create(Request);
  const id = `${request[internals].id}`;
  let late = (_: Response) => {};
  answerCall = () => new Promise(answered => (late = answered));
  const call = serverAction('Main.Fill', { Request: one(() => Request) });
  happened();
  const filling = call({ Request: request });
  await vi.waitFor(() => expect(happened()).toEqual(['/call/Main.Fill']));
  // The same user gets a new token, so the peer stays and the waiting call is not ended.
  await renewSession();
  late(Response.json({ value: null, objects: [['voucher 7', 'Test.Voucher', { Request: [id] }]] }));
  await filling;
  answerCall = () => Response.json({ value: null, objects: [] });
  await call({ Request: request });
  // The voucher arrived under the old token, so the new session hasn't got it and the next call
  // has to send it along.
  expect(sent).toContain('voucher 7');
});
