import { randomUUID } from 'node:crypto';
import type { Person } from '../people';
import { pageKey } from '../sessions';
import { ExpiringMap } from '../expiringMap';
import { rememberOn } from '../tries';

// A sign-in page belongs to the device that it was handed to: the code that it ends with is worth nothing elsewhere.

const answers = new ExpiringMap<{ person: Person; key: string }>(2 * 60_000);

/** The link that ends a sign-in page: the code in it is good once, the state tells the app whether it has asked for it. */
export function linkFor(person: Person, key: string, state: string | null) {
  const code = randomUUID();
  answers.set(code, { person, key });
  return `cityservices://signin?${new URLSearchParams({ code, state: state ?? '' })}`;
}
export function personFor(code: string, device: string): Person | undefined {
  const answer = answers.get(code);
  if (answer?.key !== pageKey(device)) return undefined;
  answers.delete(code);
  const { id, proved } = answer.person;
  rememberOn(device, [id]);
  rememberOn(device, [...proved], id);
  return answer.person;
}
