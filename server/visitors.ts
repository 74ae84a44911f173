import { randomUUID } from 'node:crypto';
import { guestOf } from './people';
import { belongings, ownerOf, sessionOf, type Session } from './sessions';
import { ExpiringMap } from './expiringMap';

/** Those who come from the app to the city's other sites, by the token that they bring: who has signed out comes no more. */
const visitors = new ExpiringMap<Session['token']>(24 * 60 * 60_000);
const tokenOf = belongings(
  () => ({ token: '' }),
  session => `${ownerOf(session)} on ${session.device}`,
);

/** Whoever comes back within a day has the same one: a page that is still open goes on. */
export function tokenFor(session: Session) {
  const own = tokenOf(session);
  if (!visitors.get(own.token)) own.token = randomUUID();
  visitors.set(own.token, session.token);
  return own.token;
}
export function bearerOf(token: string | null) {
  const session = sessionOf(visitors.get(token ?? ''));
  return session && (session.person ?? guestOf(session.device));
}
