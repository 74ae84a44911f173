import { randomUUID } from 'node:crypto';
import { everyone, type Person } from '../people';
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
  const { id, account } = answer.person;
  const { MobileNo, EmailId } = account!.personal;
  rememberOn(device, [id]);
  const theirs = [MobileNo!, EmailId!.toLowerCase()].filter(one => firstWith(one)?.id === id);
  rememberOn(device, theirs, id);
  return answer.person;
}
/** Accounts cost a stranger nothing: of those with the same number or address in them, the oldest counts as its owner's. */
const firstWith = (one: string) =>
  [...everyone()].find(({ account }) => [account?.personal.MobileNo, account?.personal.EmailId?.toLowerCase()].includes(one));
