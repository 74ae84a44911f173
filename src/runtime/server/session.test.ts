/*
 * Holds back the answer to a call until sign-out is under way, then refuses it with 440. The call
 * has to end without asking for a further session, and the token from sign-out has to stay.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { settle } from '../screens/stack';
import { action } from './action';
import { tokenNow } from './connection';
import { signOut } from './session';

afterEach(() => vi.unstubAllGlobals());

const session = (token: string) => ({ token, roles: [], settings: {}, packet: { value: null, objects: [] } });

test('a call that the session before no longer answers leaves the new one alone', async () => {
  settle('Main.Home');
  const asked: string[] = [];
  let answerCall = () => {};
  vi.stubGlobal('fetch', async (path: string) => {
    asked.push(path);
    if (path === '/sign-out') return Response.json(session('new'));
    // Has a token of its own, so an unwanted renewal would show in the last check.
    if (path === '/session') return Response.json(session('another'));
    await new Promise<void>(answered => (answerCall = answered));
    return Response.json({}, { status: 440 });
  });
  const call = action<void, void>('Main.Late')().catch(() => 'ended');
  // Until fetch has been reached, answerCall does nothing and the call would hang.
  await vi.waitFor(() => expect(asked).toEqual(['/call/Main.Late']));
  const leaving = signOut();
  answerCall(); // before the new session has arrived
  await leaving;
  expect(await call).toBe('ended');
  expect(asked).toEqual(['/call/Main.Late', '/sign-out']);
  expect(tokenNow()).toBe('new');
});
