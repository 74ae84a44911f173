import { randomUUID } from 'node:crypto';
import type { Person } from '../people';
import { belongings, type Session } from '../sessions';
import { ShortLived } from '../shortLived';

/** Whoever opens the map of a plot shows this. */
export const mapToken = randomUUID();

/** Those who come from the app to the land register's site, by the token that they bring. */
const visitors = new ShortLived<Person | undefined>(24 * 60 * 60_000);
const tokenOf = belongings(() => ({ token: '' }));

/** The newest token of a person takes the place of the one before. */
export function newToken(session: Session) {
  const own = tokenOf(session);
  visitors.delete(own.token);
  own.token = randomUUID();
  visitors.set(own.token, session.person);
  return own.token;
}
export const bearerOf = (token: string | null) => visitors.get(token ?? '');
