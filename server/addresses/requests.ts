import { randomUUID } from 'node:crypto';
import { HttpError } from '../serve';
import type { Session } from '../sessions';
import { ExpiringMap } from '../expiringMap';

/** Whoever asks the address service shows a token that was made for them just before. */
const tokens = new ExpiringMap<string>(5 * 60_000);
export function addressToken({ token }: Session) {
  const made = randomUUID();
  tokens.set(made, token);
  return made;
}

/** The app's own are shorter: a text of some megabytes would keep the search busy for everybody. */
const longest = 2000;

/** What a request to the address service asks for: texts alone. */
export function inputOf(request = '', session: Session): Record<string, string | undefined> {
  if (request.length > longest) throw new HttpError(413);
  let given;
  try {
    given = JSON.parse(request);
  } catch {
    throw new HttpError(400);
  }
  if (tokens.get(String(given?.Token)) !== session.token) throw new HttpError(403);
  return Object.fromEntries(Object.entries<string>(given.InputJson ?? {}).filter(([, value]) => typeof value === 'string'));
}
