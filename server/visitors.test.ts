/*
 * Checks that signing out on one phone ends that phone's visitor token and leaves the other
 * phone's working.
 */
import { expect, test } from 'vitest';
import { addAccount } from './people';
import { beginSession, endDeviceSessions } from './sessions';
import { bearerOf, tokenFor } from './visitors';

test('whoever signs out leaves no open page of other sites to the next person, and goes on on their other phone', () => {
  const person = addAccount({ identity: { UserId: 'noor' }, personal: {}, address: {} });
  const [here, there] = ['one phone', 'another'].map(phone => tokenFor(beginSession(phone, person))) as [string, string];
  // Both tokens must work first, or the undefined after signing out would prove nothing.
  expect([bearerOf(here), bearerOf(there)]).toEqual([person, person]);
  endDeviceSessions('one phone');
  expect([bearerOf(here), bearerOf(there)]).toEqual([undefined, person]);
});
