import { clock } from '../../runtime';
import { storage } from '../../runtime/device/storage';

// A sign-in ends with a link from outside. Only an attempt that the person has begun here takes one, and a phone may
// have ended the app meanwhile: the attempt is kept on the device.

const key = 'signInAttempt';
const patience = 30 * 60_000;

interface Attempt {
  begun: number;
  /** Where the identity service's pages are, when it is the digital identity. */
  service?: string;
}
export const beginAttempt = (service?: string) => storage.set(key, JSON.stringify({ begun: clock.now().getTime(), service } satisfies Attempt));
export const endAttempt = () => storage.remove(key);

export async function attemptUnderWay(): Promise<Attempt | undefined> {
  const attempt: Attempt | undefined = JSON.parse((await storage.get(key)) ?? 'null') ?? undefined;
  return attempt && clock.now().getTime() - attempt.begun < patience ? attempt : undefined;
}
