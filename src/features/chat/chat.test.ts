import { runInAction } from 'mobx';
import { expect, test } from 'vitest';
import { create, session } from '../../runtime';
import { PortalUser } from '../../common/model';
import { isOwnTalk, ownTalk } from './chat';

test('a guest who comes after somebody else finds no talk of the guest before', () => {
  const comes = (user: PortalUser) => runInAction(() => void (session.user = user));
  const guest = create(PortalUser, { IsAnonymous: true });
  comes(guest);
  ownTalk();
  comes(guest); // in another language
  expect(isOwnTalk()).toBe(true);
  comes(create(PortalUser));
  comes(guest);
  expect(isOwnTalk()).toBe(false);
});
