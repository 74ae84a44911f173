import { runInAction } from 'mobx';
import { deviceIdentity } from '../device/information';
import { storage } from '../device/storage';
import { SessionEnded } from '../flow';
import { log } from '../log';
import { allStored, forgetStored, refresh } from '../objects/commit';
import { Peer, type Packet } from '../objects/packet';
import { internals, type Domain } from '../objects/types';
import { isTyping } from '../screens/field';
import { message } from '../screens/messages';
import { chosenLanguage, isCurrentLanguage, keepChosenLanguage } from '../spokenLanguage';
import { keepToken, keptToken, post, ResponseError, tokenNow } from './connection';
import { loadModels } from './models';
import { beginAnew, session, show, type About } from './session';

// The app and its server, one session after another.

interface Answer extends About {
  token: string;
  secrets: Record<string, string>;
  /** The user, if the session has one. */
  packet: Packet;
}
const userOf = ({ packet }: Answer) => (packet.value as { $: string } | null)?.$;
const isSignedIn = () => !!session.user && !session.roles.includes('Anonymous');

let peer = new Peer();
export const otherSide = () => peer;

/** The session changes one step after another: of two answers that cross, the older would win. */
let change: Promise<unknown> = Promise.resolve();
function inTurn<T>(step: () => Promise<T>): Promise<T> {
  const turn = change.then(step);
  change = turn.catch(() => {});
  return turn;
}

/** Settled when the server has confirmed the session that the device had kept. */
let confirmed: Promise<unknown> = Promise.resolve();
let isUnconfirmed = false;
export function confirmAfter(moment: Promise<unknown>) {
  isUnconfirmed = false;
  const token = tokenNow();
  const confirm = async () => {
    if (token === tokenNow()) await renewSession(); // a call may have begun another meanwhile
  };
  confirmed = inTurn(() => moment.then(confirm)).catch(error => {
    isUnconfirmed = true; // the next call tries again: without it the app lacks the settings that come with each start
    log.warning('The session is not confirmed yet', error);
  });
}

/** Does something with the server within one session: an answer for a session that has ended reaches nobody. */
export async function withinSession<T>(ask: () => Promise<T>): Promise<T> {
  if (isUnconfirmed) confirmAfter(Promise.resolve());
  await confirmed;
  const { no } = session;
  const answer = await ask();
  if (no !== session.no) throw new SessionEnded();
  return answer;
}

/** A setting that comes with each start, once it has come. */
export const secretSetting = (name: string) => withinSession(async () => session.secrets[name] ?? '');

/** The app begins anew in another language, as long as nobody is known who would sign in again for it. */
export const beginIn = (languageCode: string) =>
  inTurn(async () => {
    await keepChosenLanguage(languageCode);
    runInAction(() => void (session.languageCode = languageCode));
    await keepSession();
    beginAnew();
  });

/** Asks the server who this device is now. Another user than the one shown begins a new session. */
export async function renewSession(by?: string) {
  const { id, key } = await deviceIdentity();
  const [user, wasSignedIn] = [session.user?.[internals].id, isSignedIn()];
  const answer: Answer = await post('/session', { id, key, user }, by);
  await adopt(answer, user !== userOf(answer));
  if (wasSignedIn && !isSignedIn())
    void message(['You have been signed out. Please sign in again.', 'تم تسجيل خروجك. يرجى تسجيل الدخول مرة أخرى.']);
}
/** The server doesn't know the session of a call any more: begins another, unless that has happened meanwhile. */
export const replaceSession = (token?: string) =>
  inTurn(async () => {
    if (token !== tokenNow()) return;
    await renewSession(await keptToken()); // in a browser, the app may have begun one in another tab
  });

/**
 * Signs in, and with a language makes it the one chosen on this device. The flow that called goes on to its end while the
 * new session opens. Answers a status: 200, or why not.
 */
export async function signIn(name: string | undefined, password: string | undefined, language?: string): Promise<number> {
  if (!name || !password) return 401;
  try {
    await inTurn(async () => {
      const answer = await post('/sign-in', { name, password, chosen: language ?? (await chosenLanguage()) });
      if (language) await keepChosenLanguage(language);
      await adopt(answer, true);
    });
    return 200;
  } catch (error) {
    if (error instanceof ResponseError) return error.status;
    throw error;
  }
}
export const signOut = () => inTurn(async () => adopt(await post('/sign-out', {}), true));

/** Whoever was nobody yet and is the device's guest now goes on where they are. */
const isJustNamed = ({ roles, languageCode }: Answer) => !session.user && roles.includes('Anonymous') && isCurrentLanguage(languageCode);

async function adopt(answer: Answer, isAnother: boolean) {
  const isNew = isAnother && !isJustNamed(answer);
  await loadModels(answer.packet.objects.map(([, type]) => type));
  if (answer.token !== tokenNow()) peer.beginAnew();
  await keepToken(answer.token);
  isUnconfirmed = false;
  if (isNew) {
    if (!session.user || userOf(answer) !== session.user[internals].id) forgetStored();
    peer = new Peer();
    peer.addShared(allStored());
  }
  const user = peer.unpack(answer.packet, { store: true, isTyping }) as Domain | undefined;
  show(user, answer);
  runInAction(() => void (session.secrets = answer.secrets));
  await keepSession();
  refresh(); // what the device keeps has changed
  if (isNew) beginAnew();
}
/** For the next start of the app. */
function keepSession() {
  const { roles, languageCode, settings, user } = session;
  return storage.set('session', JSON.stringify({ roles, languageCode, settings, user: user?.[internals].id }));
}
