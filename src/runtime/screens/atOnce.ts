/** Draws what has changed; a phone does it in its next frame anyway. */
export const atOnce = (change: () => void) => change();
