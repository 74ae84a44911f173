/*
 * Follows analytics records from send() through the session logic to a fake server that notes the
 * path and authorization of each request. The server accepts only the token in valid, so changing
 * that variable makes it forget the session.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { confirmAfter } from '../server/sessionChange';
import { session } from '../server/session';
import { setRootScreens } from '../screens/stack';
import { analytics } from './telemetry';

afterEach(() => vi.unstubAllGlobals());

test('a record waits for the first session, and is sent again in the next one when the server has forgotten it', async () => {
  setRootScreens('Main.Home');
  session.settings = { 'CommonModule.ANALYTICS_URL': '/records' };
  const asked: [path: string, by?: string][] = [];
  let valid = '';
  vi.stubGlobal('fetch', async (address: string, { headers }: { headers: { authorization?: string } }) => {
    const path = new URL(address, location.origin).pathname;
    asked.push([path, headers.authorization]);
    if (path === '/records') return new Response(null, { status: headers.authorization === `Bearer ${valid}` ? 204 : 440 });
    // Numbered by the requests so far: the first session is 'session 1', and the renewal, being
    // the fourth request, gives 'session 4'.
    valid = `session ${asked.length}`;
    return Response.json({
      token: valid,
      roles: ['Anonymous'],
      settings: session.settings,
      secrets: {},
      packet: { value: null, objects: [] },
    });
  });
  let show = () => {};
  confirmAfter(new Promise<void>(shown => (show = shown)));
  const record = analytics.screen('Home');
  // Time for a request to slip out too early; none may, until show() settles the promise given to
  // confirmAfter().
  await new Promise(passed => setTimeout(passed, 50));
  expect(asked).toEqual([]);
  show();
  await record;
  valid = 'another';
  await analytics.screen('Services');
  expect(asked).toEqual([
    ['/session', undefined],
    ['/records', 'Bearer session 1'],
    ['/records', 'Bearer session 1'],
    ['/session', 'Bearer session 1'],
    ['/records', 'Bearer session 4'],
  ]);
});
