import { fullAddress } from '../server/connection';
import { isRefused } from './freshTap';
import type { Sound, Wishes } from './sound';

/** Plays at once: before that an iPhone loads nothing of a sound, and it lets one begin only right after a tap. */
export async function loadSound(address: string, { isLooping = false, ended }: Wishes = {}): Promise<Sound | undefined> {
  if (!address) throw new Error('There is no address');
  const audio = new Audio(fullAddress(address));
  audio.loop = isLooping;
  // Of a sound that breaks before it is heard, play() never says anything.
  const broken = new Promise<never>((_, failed) => (audio.onerror = () => failed(new Error(audio.error?.message))));
  try {
    await Promise.race([audio.play(), broken]);
  } catch (error) {
    if (isRefused(error)) return undefined;
    throw error;
  }
  audio.onended = () => ended?.();
  audio.onerror = () => ended?.(audio.error?.message ?? 'The sound broke off');
  return {
    play: () => void audio.play().catch(() => {}), // it was released meanwhile
    rest: () => audio.pause(),
    release() {
      audio.onended = audio.onerror = null;
      audio.removeAttribute('src');
      audio.load();
    },
  };
}
