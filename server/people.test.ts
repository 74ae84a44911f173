/*
 * Tests that a person's identity rests on their id and not on a name, which can change hands, and
 * that guests and accounts are kept apart.
 */
import { expect, test } from 'vitest';
import { addAccount, guestAgain, guestOf, hasPassword, personNamed, renamePerson } from './people';

const register = (UserId: string, password: string) => addAccount({ identity: { UserId }, personal: {}, address: {} }, password);

test('whoever registers a name that has become free is somebody else', async () => {
  const former = register('first.owner', 'Former@88');
  renamePerson(former, 'moved.on');
  const next = register('First.Owner', 'Next@1988');
  // Renaming frees the old name, and a new account draws its own random id.
  expect(next.id).not.toBe(former.id);
  expect([personNamed('first.owner'), personNamed('moved.on ')]).toEqual([next, former]);
  expect(await Promise.all([hasPassword(next, 'Former@88'), hasPassword(next, 'Next@1988'), hasPassword(undefined, '')])).toEqual([
    false,
    true,
    false,
  ]);
});

test('no name that somebody registers leads to a guest, or a guest to an account', () => {
  const device = 'abcdefgh12345678';
  const account = register(`guest_${device}`, 'Guest@1988');
  expect(guestOf(device)).not.toBe(account);
  expect(personNamed(`guest_${device}`)).toBe(account);
  // A guest's id is made from the device, so the random id of an account never matches it, even
  // when the names are alike.
  expect(guestAgain(device, account.id)).toBeUndefined();
  expect(guestAgain(device, guestOf(device).id)).toBe(guestOf(device));
});
