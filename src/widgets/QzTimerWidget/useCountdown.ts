import { useEffect, useRef, useState } from 'react';
import { useScreen } from '../../kit';

const now = () => Date.now();
const every = 100;
const everyBeneath = 1000;
/** The last half second counts as none. */
const atEnd = 500;
/** A countdown never ends sooner after it has come on screen. */
const soonest = 500;

/**
 * The milliseconds left of a duration that begins with its first value. The end time decides: nothing is lost while the
 * phone sleeps. It ends beneath another screen too, because something may be held for the person until then.
 */
export function useCountdown(duration: number | undefined, finished: () => void): number | undefined {
  const { isTop } = useScreen();
  const times = useRef<{ begin: number; end: number }>(undefined);
  const [left, setLeft] = useState(duration);
  const [isOver, setOver] = useState(false);

  const isCounting = (duration !== undefined || !!times.current) && !isOver;
  useEffect(() => {
    if (!isCounting) return;
    const { begin, end } = (times.current ??= { begin: now(), end: now() + duration! });
    const tick = () => {
      const rest = end - now();
      setLeft(rest <= atEnd ? 0 : rest);
      if (rest > atEnd || now() < begin + soonest) return;
      clearInterval(ticking);
      setOver(true);
      finished();
    };
    const ticking = setInterval(tick, isTop ? every : everyBeneath);
    tick();
    return () => clearInterval(ticking);
  }, [isCounting, isTop]);
  return left;
}

const twoDigits = (part: number) => String(Math.floor(part)).padStart(2, '0');
/** Hours, minutes and seconds; the hours take as many digits as they need. */
export const clockFace = (left: number) => [left / 3_600_000, (left / 60_000) % 60, (left / 1000) % 60].map(twoDigits).join(':');
