import { newId } from '../../../runtime/device/hardware';
import { storage } from '../../../runtime/device/storage';
import { fullAddress } from '../../../runtime/server/connection';

// A sign-in ends with a link from outside. Its page is opened with a random state, and only a link that brings that
// state back belongs to this device: nobody is led into a stranger's account. A phone may have ended the app meanwhile,
// so the attempt is kept on the device.

const key = 'signInState';

interface Attempt {
  state: string;
  /** Whose page the person signs in on. */
  service?: string;
}
const underWay = async (): Promise<Attempt | null> => JSON.parse((await storage.get(key)) ?? 'null');

/** Begins an attempt, or goes on with the one under way: answers the page's address with its state. */
export async function beginAttempt(page: string) {
  const address = new URL(fullAddress(page));
  const { state } = (await underWay()) ?? { state: newId() };
  await storage.set(key, JSON.stringify({ state, service: address.origin } satisfies Attempt));
  address.searchParams.set('state', state);
  return address.href;
}
export const endAttempt = () => storage.remove(key);

/** The attempt to which the query of a link belongs. */
export async function attemptOf(query = '') {
  const attempt = await underWay();
  return attempt && new URLSearchParams(query).get('state') === attempt.state ? attempt : undefined;
}

export const originOf = (address = '') => (URL.canParse(fullAddress(address)) ? new URL(fullAddress(address)).origin : undefined);
