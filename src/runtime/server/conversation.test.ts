/*
 * Checks what becomes of a server call when the session changes under it, with fetch replaced by a
 * small server in memory. Paths under /call/ get whatever answerCall gives at that moment; other
 * paths open a session for the person in user. The tests share this state and the app's session,
 * so each sets user and answerCall before it relies on them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { domain, know, serverAction, text } from '../objects';
import { questions } from '../screens/messages';
import { settle } from '../screens/stack';
import './action';
import { tokenNow } from './connection';
import { renew, signOut } from './conversation';
import { session } from './session';

class User extends domain('Test.User') {}
know({ User });

/** What the app asked, and the user whom the server has for its next session. */
const asked: string[] = [];
let user: string | undefined;
/**
 * Makes each token differ from the one before, and lets a test work out the newest from the count.
 */
let opened = 0;
const opening = () => ({
  token: `session ${++opened}`,
  roles: ['User'],
  settings: {},
  packet: user ? { value: { $: user }, objects: [[user, 'Test.User', {}]] } : { value: null, objects: [] },
});
const forgotten = () => Response.json({}, { status: 440 });
let answerCall: () => Promise<Response> | Response;

beforeEach(() => {
  settle('Main.Home');
  vi.stubGlobal('fetch', async (path: string) => {
    asked.push(path);
    return path.startsWith('/call/') ? answerCall() : Response.json(opening());
  });
});
afterEach(() => vi.unstubAllGlobals());
/**
 * Empties the list as it reads it, so a check sees just the paths asked since the last one.
 */
const happened = () => asked.splice(0);

test('a call that the session before no longer answers leaves the new one alone', async () => {
  let late = (_: Response) => {};
  answerCall = () => new Promise(answered => (late = answered));
  const call = serverAction('Main.Late')().catch(() => 'ended');
  await vi.waitFor(() => expect(happened()).toEqual(['/call/Main.Late']));
  user = 'other';
  const leaving = signOut();
  late(forgotten()); // before the new session has arrived
  await leaving;
  expect(await call).toBe('ended');
  // A /session here would mean that the late 440 had opened a second session over the one from
  // sign-out.
  expect([happened(), tokenNow()]).toEqual([['/sign-out'], `session ${opened}`]);
});

test('when the server has forgotten the session, the same person goes on; whoever is signed out is told', async () => {
  user = 'maryam';
  await renew();
  const { no } = session;
  happened();
  // Taken in order: the first save is refused, its repeat succeeds, and the second save is
  // refused.
  const answers = [forgotten(), Response.json({ value: 'done', objects: [] }), forgotten()];
  answerCall = () => answers.shift()!;
  const call = serverAction('Main.Save', {}, text);
  expect([await call(), session.no]).toEqual(['done', no]);
  expect(happened()).toEqual(['/call/Main.Save', '/session', '/call/Main.Save']);

  user = undefined;
  expect(await call().catch(() => 'ended')).toBe('ended');
  expect([questions[0]?.text[0], session.no]).toEqual(['You have been signed out. Please sign in again.', no + 1]);
});
