import { useEffect, useRef, useState } from 'react';
import { useScreen } from '../../kit';
import { loadSound, type Sound } from '../../runtime/device/sound';

interface Wishes {
  isLooping?: boolean;
  /** There is no sound at the address. */
  missing(reason: unknown): void;
  /** The sound was there, but couldn't be played to its end. */
  brokeOff(reason: string): void;
}

/** One sound at a time. It rests while its screen is beneath another and stops when the screen closes. */
export function useSound({ isLooping, missing, brokeOff }: Wishes) {
  const { isTop } = useScreen();
  const [state, setState] = useState<'idle' | 'loading' | 'playing'>('idle');
  const sound = useRef<Sound>(undefined);
  /** Counts the starts and stops: what a start brings counts only until the next of them. */
  const turn = useRef(0);

  function stop() {
    turn.current++;
    sound.current?.release();
    sound.current = undefined;
    setState('idle');
  }
  async function start(address: string) {
    const mine = ++turn.current;
    const isOver = () => mine !== turn.current;
    setState('loading');
    try {
      const loaded = await loadSound(address, {
        isLooping,
        ended(failure) {
          if (isOver()) return;
          if (!failure) return stop();
          sound.current = undefined; // the control stays as it is until it is tapped
          brokeOff(failure);
        },
      });
      if (isOver()) return loaded?.release();
      if (!loaded) return stop(); // the next tap plays it
      sound.current = loaded;
      setState('playing');
    } catch (reason) {
      if (isOver()) return;
      stop();
      missing(reason);
    }
  }
  useEffect(() => {
    if (state !== 'playing') return;
    if (isTop) sound.current?.play();
    else sound.current?.rest();
  }, [state, isTop]);
  useEffect(() => stop, []);
  return { state, start, stop };
}
