/*
 * Sends the same link twice to a handler that rejects, first with SessionEnded, then with an
 * ordinary error, and compares what the person and the log get.
 */
import { expect, test, vi } from 'vitest';
import { SessionEnded } from '../flow';
import { questions } from '../screens/messages';
import { receiveLink, registerLinks } from './links';

test('whoever comes back from a payment is told when that fails; a link of somebody who has left says nothing', async () => {
  const logged = vi.spyOn(console, 'error');
  let failure: Error = new SessionEnded();
  // Registering comes first, since receiveLink waits for the handler; this one reads failure at
  // each call, so the later assignment reaches it.
  await registerLinks(() => Promise.reject(failure));
  await receiveLink('cityservices://payment?voucher=1');
  expect([questions.length, logged.mock.calls]).toEqual([0, []]);

  failure = new Error('The line has dropped');
  await receiveLink('cityservices://payment?voucher=1');
  expect(questions.map(({ text }) => text[0])).toEqual(['Service unavailable.Please try again after some time.']);
  expect(logged.mock.calls).toEqual([['Failed handle deeplink call', failure]]);
});
