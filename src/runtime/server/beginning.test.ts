/*
 * Starts the app from a device whose kept session names omar while the kept objects still belong
 * to maryam, and checks that her note isn't restored.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { secrets } from '../device/secrets';
import { storage } from '../device/storage';
import { domain, registerTypes, stored, text } from '../objects';
import { setRootScreens } from '../screens/stack';
import { begin, restored } from './beginning';
import { findModelsIn } from './models';
import { session } from './session';

class User extends domain('Test.User') {}
class Note extends domain('Notes.Note') {
  Text = text;
}
registerTypes({ User });
afterEach(() => vi.unstubAllGlobals());

test('an app that was closed just after somebody had signed in gives them nothing of whoever was there before', async () => {
  setRootScreens('Main.Home');
  findModelsIn(async () => ({ Notes: [() => new Promise(come => setTimeout(() => come({ Note }), 300))] })); // later than the server's answer
  const packet = { value: { $: 'omar' }, objects: [['omar', 'Test.User', {}]] };
  vi.stubGlobal('fetch', async () => Response.json({ token: 'new', roles: ['User'], settings: {}, secrets: {}, packet }));
  await secrets.set('token', 'kept');
  await storage.set('session', JSON.stringify({ roles: ['User'], settings: {}, user: 'omar' }));
  // No object here has the id omar, so beginWith finds no user and passes on an empty list.
  // Without that, the note would come back: its model takes 300 ms, and by then the server has
  // made omar the session's user, which satisfies the check in bringBackLater.
  await storage.set(
    'objects',
    JSON.stringify([
      ['maryam', 'Test.User', {}],
      ['note', 'Notes.Note', { Text: 'her own' }],
    ]),
  );
  await begin();
  await vi.waitFor(() => expect(session.user).toBeDefined());
  await restored;
  expect(stored(Note)).toEqual([]);
});
