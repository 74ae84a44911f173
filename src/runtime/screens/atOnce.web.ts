import { flushSync } from 'react-dom';

/** Draws what has changed before the browser shows a frame without it. */
export const atOnce = (change: () => void) => flushSync(change);
