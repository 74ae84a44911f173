/*
 * Checks whose talk it is when users change, and that a message outlives a session that ends while
 * it is being saved. Both tests put their own user into the session and call ownTalk before
 * anything else.
 */
import { runInAction } from 'mobx';
import { expect, test, vi } from 'vitest';
import { create, session, SessionEnded } from '../../runtime';
import { setTransport } from '../../runtime/objects/actions';
import { PortalUser } from '../../common/model';
import { isOwnTalk, ownTalk } from './chat';
import { ChatbotForm, ChatHistory, ChatMessage } from './model';
import { keep } from './talk/history';

test('a guest who comes after somebody else finds no talk of the guest before', () => {
  const comes = (user: PortalUser) => runInAction(() => void (session.user = user));
  const guest = create(PortalUser, { IsAnonymous: true });
  comes(guest);
  ownTalk();
  comes(guest); // in another language
  expect(isOwnTalk()).toBe(true);
  // The other user's id makes the reaction in chat.ts disown the talk. The guest then returns with
  // the same id as before, which must not be enough.
  comes(create(PortalUser));
  comes(guest);
  expect(isOwnTalk()).toBe(false);
});

test('what is said while the language changes is kept with the rest of the talk', async () => {
  runInAction(() => void (session.user = create(PortalUser)));
  ownTalk();
  const form = create(ChatbotForm);
  let isChanging = true;
  // The first call fails; later ones echo the history they were sent. The text can reach the form
  // only if the call is made again.
  setTransport(async (_, { NewJsonHistory: HistoryJson }: { NewJsonHistory?: string }) => {
    if (!isChanging) return create(ChatHistory, { HistoryJson });
    isChanging = false;
    throw new SessionEnded();
  });
  keep(form, [create(ChatMessage, { text: 'Thank you' })]);
  await vi.waitFor(() => expect(form.ChatBotHistoryFull).toContain('Thank you'));
});
