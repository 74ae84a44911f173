/*
 * Checks two rules of the playground bookings by sending many forms straight to the page, without
 * a server. One session has no person behind it and gets nothing; the other belongs to a resident
 * and stops at the limit.
 */
import { expect, test } from 'vitest';
import '../accounts/residents';
import { personNamed } from '../people';
import type { Reply, Request } from '../serve';
import { beginSession, type Session } from '../sessions';
import { actions, pages } from './playground';

const hours = ['08:00', '10:00', '16:00', '18:00'];
/** Asks for as many hours as there are in a few days; gives how many of them are booked then. */
async function bookAll(session: Session) {
  // The address ends in an encoded “&”, so the username added below lands inside url, next to the
  // token.
  const target = await actions['Reserve_Public_Park.setURL']!({}, session);
  const query = new URLSearchParams(`url=${target}username=grace.wanjiru&lang=en`);
  // Days 2 to 8 stay within the bookable range even if the UTC date is one day off.
  const day = (ahead: number) => new Date(Date.now() + ahead * 86_400_000).toISOString().slice(0, 10);
  const wanted = [2, 3, 4, 5, 6, 7, 8].flatMap(ahead => hours.map(hour => ({ place: '0', day: day(ahead), hour })));
  const answers = wanted.map(form =>
    pages!['/playgrounds/doRoute.html']!({ query, form: new URLSearchParams(form), method: 'POST' } as Request),
  );
  return (await Promise.all(answers)).filter(answer => String((answer as Reply).body).includes('It is yours')).length;
}

test('playgrounds are for whoever has signed in, whatever name an address carries, and nobody books them all', async () => {
  expect(await bookAll(beginSession('a phone'))).toBe(0);
  // Seven days of four hours make 28 wishes; 26 are granted and two refused.
  expect(await bookAll(beginSession('another', personNamed('grace.wanjiru')))).toBe(26);
});
