import { storage } from '../device/storage';
import { log } from '../log';
import { listeners } from '../objects/commit';
import { forDevice, restore } from '../objects/kept';
import type { PackedObject } from '../objects/packet';
import { internals, isKnown } from '../objects/types';
import { firstLanguage, setLanguage } from '../spokenLanguage';
import { citySettings, forgetToken, readToken, tokenNow } from './connection';
import { confirmAfter, otherSide } from './sessionChange';
import { loadModels } from './models';
import { session, show, type About } from './session';

interface Kept extends About {
  user?: string;
}

/** Begins with what the device has kept, or asks the server when there is nothing to begin with. */
export async function begin() {
  const isNew = (await storage.read('session').catch(() => 'not readable now')) === undefined;
  if (isNew) await forgetToken(); // a phone can keep it when the app is deleted
  const [kept, objects = []] = await Promise.all([read<Kept>('session'), read<PackedObject[]>('objects'), readToken()]);
  if (!kept?.settings || !tokenNow()) return beginFirst();
  try {
    beginWith(kept, objects);
  } catch (error) {
    log.warning('What was kept can not be read any more', error); // another version of the app may have written it
    await beginFirst();
  }
}
/** Nobody is known yet: the app speaks as the phone does, and so will the guest. Home needs no more than the city's settings. */
async function beginFirst() {
  const [languageCode, settings] = await Promise.all([firstLanguage(), citySettings()]);
  beginWith({ roles: ['Anonymous'], languageCode, settings }, []);
}
async function read<T>(key: string): Promise<T | undefined> {
  try {
    return JSON.parse((await storage.get(key)) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** Settled when the objects that the device has kept are there again. */
export let restored: Promise<void> = Promise.resolve();

function beginWith(kept: Kept, objects: PackedObject[]) {
  const [user] = bringBack(objects.filter(([id]) => id === kept.user));
  show(user, kept);
  setLanguage(kept.languageCode);
  const shown = nextFrame();
  const areTheirs = !kept.user || user; // what lacks the user was written before they signed in
  restored = shown.then(() => bringBackLater(kept.user, areTheirs ? objects.filter(([id]) => id !== kept.user) : []));
  // What is kept comes back before the server tells what is new. Who is here for the first time has nothing to wait for.
  confirmAfter(kept.user ? shown : Promise.resolve());
}
const nextFrame = () => new Promise(shown => requestAnimationFrame(() => setTimeout(shown)));

function bringBack(objects: PackedObject[]) {
  const found = restore(objects.filter(([, type]) => isKnown(type)));
  otherSide().addShared(found);
  return found;
}
/** The first screen doesn't wait for the models of other features; another user gets nothing of this one's. */
async function bringBackLater(user: string | undefined, objects: PackedObject[]) {
  try {
    await loadModels(objects.map(([, type]) => type)).catch(error => log.warning('A model is missing', error));
    if (user === session.user?.[internals].id) bringBack(objects);
  } catch (error) {
    log.warning('Objects can not be read any more', error);
  }
}

// Committed objects survive a restart of the app.

let timer: ReturnType<typeof setTimeout> | undefined;
listeners.add(() => {
  timer ??= setTimeout(async () => {
    timer = undefined;
    await restored;
    await storage.set('objects', JSON.stringify(forDevice()));
  }, 200);
});
