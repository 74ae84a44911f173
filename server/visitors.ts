import { randomUUID } from 'node:crypto';
import { guestOf, type Person } from './people';
import { belongings, type Session } from './sessions';
import { ShortLived } from './shortLived';

/** Those who come from the app to the city's other sites, by the token that they bring. */
const visitors = new ShortLived<Person>(24 * 60 * 60_000);
const tokenOf = belongings(() => ({ token: '' }));

/** Whoever comes back within a day has the same one: a page that is still open goes on. */
export function tokenFor(session: Session) {
  const own = tokenOf(session);
  if (!visitors.get(own.token)) own.token = randomUUID();
  visitors.set(own.token, session.person ?? guestOf(session.device));
  return own.token;
}
export const bearerOf = (token: string | null) => visitors.get(token ?? '');
