import { createHash, randomUUID, timingSafeEqual } from 'node:crypto';
import { PortalUser } from '../src/common/model';
import { createWithId, schemaOf } from '../src/runtime/objects/objects';
import { Peer } from '../src/runtime/objects/packet';
import { guestOf, personBehind, type Person } from './people';
import { MemoryBudget, sumOf } from './memoryBudget';

/** One phone's conversation with the city: known by its token alone. */
export interface Session {
  readonly token: string;
  /** The device's unique id: it keys what a guest owns. */
  readonly device: string;
  readonly person?: Person;
  /** What its app speaks: it tells so with every call. */
  languageCode: string;
  /** The person as this session's app sees them; what the app writes there changes nobody's record. */
  readonly user?: PortalUser;
  readonly peer: Peer;
  /** What the last calls were about: the app names it by its id alone, and brings whole whatever is older. */
  readonly recentCalls: { what: unknown; size: number }[];
  usedAt: number;
  /** Whom the server has just named to this session as the one to sign in. */
  named?: Person;
}

/** Whatever one session's app may read and write belongs to it alone. */
const owners = new WeakMap<object, Peer>();
const sessions = new Map<string, Session>();
const deviceKeys = new Map<string, string>();

export function sessionOf(authorization = '') {
  const session = sessions.get(authorization.replace(/^Bearer /, ''));
  if (session) session.usedAt = Date.now();
  return session;
}

const hour = 60 * 60_000;
/** Whoever hasn't used the app for this long signs in again; what an earlier opening of the app has left behind ends sooner. */
const lasts = { last: 60 * 24 * hour, earlier: 24 * hour };
let lookedAt = 0;
function endUnused() {
  if (Date.now() - lookedAt < hour / 60) return; // many begin at once
  lookedAt = Date.now();
  const last = new Map([...sessions.values()].map(session => [session.device, session]));
  for (const session of sessions.values()) {
    const unused = Date.now() - session.usedAt;
    if (unused > hour) forgetCalls(session);
    if (unused > (last.get(session.device) === session ? lasts.last : lasts.earlier)) sessions.delete(session.token);
  }
}

const isName = (text: unknown): text is string => typeof text === 'string' && text.length >= 16 && text.length <= 100;
/** A device belongs to whoever showed its key first. */
export function isOwnDevice(id: unknown, key: unknown): id is string {
  if (!isName(id) || !isName(key)) return false;
  const known = deviceKeys.get(id);
  if (!known) deviceKeys.set(id, key);
  return !known || (known.length === key.length && timingSafeEqual(Buffer.from(known), Buffer.from(key)));
}

/** The part of a sign-in page's address that tells on which device it is open. */
export const pageKey = (device: string) => createHash('sha256').update(device).digest('hex').slice(0, 32);

export function beginSession(device: string, person?: Person, languageCode = person?.languageCode ?? 'en_US'): Session {
  const user = person && (createWithId(schemaOf(PortalUser), person.id, personBehind(person)) as PortalUser);
  endUnused();
  const session: Session = {
    token: randomUUID(),
    device,
    person,
    languageCode,
    user,
    peer: new Peer(owners),
    recentCalls: [],
    usedAt: Date.now(),
  };
  sessions.set(session.token, session);
  return session;
}
const most = { calls: 50, size: 50_000_000 };
const budget = new MemoryBudget(500_000_000, () =>
  Array.from(sessions.values(), session => ({ size: sumOf(session.recentCalls), forget: () => forgetCalls(session) })),
);
function forgetCalls({ recentCalls, peer, user }: Session) {
  recentCalls.length = 0;
  peer.releaseIds();
  if (user) peer.addShared([user]);
}
export function rememberCall({ recentCalls }: Session, what: unknown, size: number) {
  recentCalls.unshift({ what, size });
  let sum = 0;
  recentCalls.length = recentCalls.slice(0, most.calls).filter(call => (sum += call.size) <= most.size).length;
  budget.add(size);
}

/** How often somebody has signed in or out on a device. */
const changes = new Map<string, number>();
/** Whoever signs in or out does so on the whole device, however often the app is open there. */
export function endDeviceSessions(device: string) {
  changes.set(device, (changes.get(device) ?? 0) + 1);
  for (const session of sessions.values()) if (session.device === device) sessions.delete(session.token);
}

export const speaksArabic = ({ languageCode }: Session) => languageCode === 'ar_AE';
/** For the addresses of pages that open within the app. */
export const localeOf = (session: Session) => (speaksArabic(session) ? 'ar' : 'en');

/** A session without a person may do no more than a guest. */
export const isGuest = ({ person }: Session) => !person || !!person.about.IsAnonymous;

/** With a new password, nobody goes on who has signed in with the old one. */
export function endPersonSessions(person: Person) {
  for (const session of sessions.values()) if (session.person === person) sessions.delete(session.token);
}

/** Names a person to sign in with: good once, for this session alone. */
export function nameForSignIn(session: Session, person: Person) {
  session.named = person;
  return person.name;
}

/** To whom belongs what is done in a session: to the person, or to the device's guest, who may not be named yet. */
export const ownerOf = ({ person, device }: Session) => (person ?? guestOf(device)).id;

/** The same, but after somebody has signed in or out the device's guest is another one: what belongs to nobody but the person themselves. */
export const holderOf = (session: Session) =>
  isGuest(session) ? `${ownerOf(session)} ${changes.get(session.device) ?? 0}` : ownerOf(session);

/** What the city keeps for each owner: made when it is first asked for. */
export function belongings<Kept>(begin: (session: Session) => Kept, whose = ownerOf): (session: Session) => Kept {
  const kept = new Map<string, Kept>();
  return session => {
    const owner = whose(session);
    if (!kept.has(owner)) kept.set(owner, begin(session));
    return kept.get(owner)!;
  };
}
