import { randomUUID } from 'node:crypto';
import { Refusal } from '../serve';
import type { Session } from '../sessions';
import { ShortLived } from '../shortLived';

/** Whoever asks the address service shows a token that was made for them just before. */
const tokens = new ShortLived<string>(5 * 60_000);
export function tokenFor({ token }: Session) {
  const made = randomUUID();
  tokens.set(made, token);
  return made;
}

/** What a request to the address service asks for. */
export function inputOf(request: string | undefined, session: Session): Record<string, unknown> {
  let given;
  try {
    given = JSON.parse(request ?? '');
  } catch {
    throw new Refusal(400);
  }
  if (tokens.get(String(given?.Token)) !== session.token) throw new Refusal(403);
  return given.InputJson ?? {};
}
