import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { fullAddress } from '../server/connection';

export interface Sound {
  play(): void;
  /** Goes on with play(). */
  rest(): void;
  /** Stops the sound and frees what it holds. */
  release(): void;
}
export interface Wishes {
  isLooping?: boolean;
  /** Played while the microphone is on, which the end of the sound must not switch off. */
  besideMicrophone?: boolean;
  /** The end of the sound, or why it broke off; not called after release(). */
  ended?(failure?: string): void;
}

/** Gives the sound at an address once it can play; fails when there is none. In a browser it plays by then, and nothing comes where that wants a new tap. */
export async function loadSound(
  address: string,
  { isLooping = false, besideMicrophone = false, ended }: Wishes = {},
): Promise<Sound | undefined> {
  if (!address) throw new Error('There is no address');
  // Heard beside the sounds of other apps, and on a silenced phone too: the person asked for it.
  if (!besideMicrophone) await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' });
  return new Promise((loaded, failed) => {
    const player = createAudioPlayer({ uri: fullAddress(address) }, { keepAudioSessionActive: besideMicrophone });
    player.loop = isLooping;
    let isLoaded = false;
    let isReleased = false;
    const release = () => {
      if (isReleased) return;
      isReleased = true;
      following.remove();
      player.remove();
    };
    const following = player.addListener('playbackStatusUpdate', status => {
      if (status.error) {
        release();
        if (isLoaded) ended?.(status.error);
        else failed(new Error(status.error));
      } else if (status.didJustFinish && !isLooping) {
        release();
        ended?.();
      } else if (status.isLoaded && !isLoaded) {
        isLoaded = true;
        loaded({ play: () => player.play(), rest: () => player.pause(), release });
      }
    });
  });
}
