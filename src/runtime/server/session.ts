import { observable, runInAction } from 'mobx';
import { deviceIdentity } from '../device/information';
import { storage } from '../device/storage';
import { SessionEnded } from '../flow';
import { language } from '../language';
import { log } from '../log';
import { allStored, forgetStored, listeners } from '../objects/commit';
import { forDevice, restore } from '../objects/kept';
import { Peer, type PackedObject, type Packet } from '../objects/packet';
import { inside, isKnown, type Domain } from '../objects/types';
import { isTyping } from '../screens/field';
import { message } from '../screens/messages';
import { restart } from '../screens/stack';
import { keepToken, post, readToken, Refused, tokenNow } from './connection';
import { loadModels } from './models';

export type Role = 'Administrator' | 'User' | 'Anonymous' | 'QuoravelAdmin';

/** Who uses the app just now. Every sign-in and sign-out begins a new session on the home screen. */
export const session = observable(
  {
    no: 0,
    user: undefined as Domain | undefined,
    roles: [] as Role[],
    /** The locale code of the user's own language. */
    languageCode: undefined as string | undefined,
    settings: {} as Record<string, string>,
    /** Settings that are never kept on the device: they come with each start. */
    secrets: {} as Record<string, string>,
  },
  {},
  { deep: false },
);

/** A named setting of the server; a setting that it doesn't have is empty. */
export const setting = (name: string) => session.settings[name] ?? session.secrets[name] ?? '';

interface Answer {
  token: string;
  secrets: Record<string, string>;
  roles: Role[];
  languageCode?: string;
  settings: Record<string, string>;
  /** The user, if the session has one. */
  packet: Packet;
}
interface Kept extends Omit<Answer, 'token' | 'packet' | 'secrets'> {
  user?: string;
}

let peer = new Peer();
export const otherSide = () => peer;

/** Settled when the server has confirmed the session: whoever asks it something waits for that. */
let confirmed: Promise<unknown> = Promise.resolve();

/** Settled when the objects that the device has kept are there again. */
export let restored: Promise<void> = Promise.resolve();

/** Begins with what the device has kept, or asks the server when there is nothing to begin with. */
export async function begin() {
  const [kept, objects = []] = await Promise.all([read<Kept>('session'), read<PackedObject[]>('objects'), readToken()]);
  if (!kept?.settings || !tokenNow()) return renew();
  try {
    beginWith(kept, objects);
  } catch (error) {
    log.warning('What was kept can not be read any more', error); // another version of the app may have written it
    await renew();
  }
}
function beginWith(kept: Kept, objects: PackedObject[]) {
  const [user] = bringBack(objects.filter(([id, type]) => id === kept.user && isKnown(type)));
  show({ ...kept, user });
  speak();
  // The first screen is drawn before anything else is asked for.
  const shown = nextFrame();
  restored = shown.then(() => bringBackLater(kept.user, objects.filter(([id]) => id !== user?.[inside].id)));
  confirmed = inTurn(() => shown.then(renew)).catch(error => log.warning('The session is not confirmed yet', error));
}
function bringBack(objects: PackedObject[]) {
  const found = restore(objects);
  peer.meet(found);
  return found;
}
const nextFrame = () => new Promise(shown => requestAnimationFrame(() => setTimeout(shown)));

/** The first screen doesn't wait for the models of other features; another user gets nothing of this one's. */
async function bringBackLater(user: string | undefined, objects: PackedObject[]) {
  try {
    await loadModels(objects.map(([, type]) => type)).catch(error => log.warning('A model is missing', error));
    if (user === session.user?.[inside].id) bringBack(objects.filter(([, type]) => isKnown(type)));
  } catch (error) {
    log.warning('Objects can not be read any more', error);
  }
}
async function read<T>(key: string): Promise<T | undefined> {
  try {
    const text = await storage.get(key);
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The session changes one step after another: of two answers that cross, the older would win. */
let change: Promise<unknown> = Promise.resolve();
function inTurn<T>(step: () => Promise<T>): Promise<T> {
  const turn = change.then(step);
  change = turn.catch(() => {});
  return turn;
}
/** The server doesn't know the session of a call any more: begins another, unless that has happened meanwhile. */
export const replace = (token?: string) =>
  inTurn(async () => {
    if (token !== tokenNow()) return;
    await readToken(); // in a browser, the app may have begun one in another tab
    await renew();
  });

/** Asks the server who this device is now. Another user than the one shown begins a new session. */
export async function renew() {
  const { id, key } = await deviceIdentity();
  const [user, wasSignedIn] = [session.user?.[inside].id, isSignedIn()];
  const answer: Answer = await post('/session', { id, key, user, languageCode: session.languageCode });
  await adopt(answer, user !== userOf(answer));
  if (wasSignedIn && !isSignedIn()) void message(['You have been signed out. Please sign in again.', 'تم تسجيل خروجك. يرجى تسجيل الدخول مرة أخرى.']);
}
const userOf = ({ packet }: Answer) => (packet.value as { $: string } | null)?.$;
const isSignedIn = () => !!session.user && !session.roles.includes('Anonymous');

async function adopt(answer: Answer, isNew: boolean) {
  await loadModels(answer.packet.objects.map(([, type]) => type));
  if (answer.token !== tokenNow()) peer.forgetAll();
  await keepToken(answer.token);
  if (isNew) {
    if (!session.user || userOf(answer) !== session.user[inside].id) forgetStored();
    peer = new Peer();
    peer.meet(allStored());
  }
  const user = peer.unpack(answer.packet, { store: true, isTyping }) as Domain | undefined;
  show({ ...answer, user });
  runInAction(() => void (session.secrets = answer.secrets));
  const { roles, languageCode, settings } = answer;
  const kept: Kept = { roles, languageCode, settings, user: user?.[inside].id };
  await storage.set('session', JSON.stringify(kept));
  keepSoon();
  if (isNew) beginAnew();
}
const show = ({ user, roles, languageCode, settings }: Omit<Kept, 'user'> & { user?: Domain }) =>
  runInAction(() => void Object.assign(session, { user, roles, languageCode, settings }));

/** The language is settled when a session begins; one without a user leaves it as it was. */
function speak() {
  const { languageCode } = session;
  if (languageCode) runInAction(() => void (language.code = languageCode === 'en_US' ? 'en' : 'ar'));
}
const beginAnew = () =>
  runInAction(() => {
    session.no++;
    speak();
    restart();
  });

/** Signs in; the flow that called goes on to its end while the new session opens. Answers a status: 200, or why not. */
export async function signIn(name: string | undefined, password: string | undefined): Promise<number> {
  if (!name || !password) return 401;
  try {
    await inTurn(async () => adopt(await post('/sign-in', { name, password }), true));
    return 200;
  } catch (error) {
    if (error instanceof Refused) return error.status;
    throw error;
  }
}
export const signOut = () => inTurn(async () => adopt(await post('/sign-out', {}), true));

/** Does something with the server within one session: an answer for a session that has ended reaches nobody. */
export async function within<T>(ask: () => Promise<T>): Promise<T> {
  await confirmed;
  const { no } = session;
  const answer = await ask();
  if (no !== session.no) throw new SessionEnded();
  return answer;
}

// Committed objects survive a restart of the app.

let timer: ReturnType<typeof setTimeout> | undefined;
function keepSoon() {
  timer ??= setTimeout(async () => {
    timer = undefined;
    await restored;
    await storage.set('objects', JSON.stringify(forDevice()));
  }, 200);
}
listeners.add(keepSoon);
