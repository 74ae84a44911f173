import type { Pair } from '../language';
import { pose } from '../screens/messages';

/** The browser would have needed a tap just before. */
export const isRefused = (error: unknown) => (error as Error).name === 'NotAllowedError';

/** A browser opens windows, shares and copies only right after a tap: whoever has waited for an answer first is asked for another. */
export async function withFreshTap(act: () => unknown, text: Pair, button: Pair) {
  try {
    await act();
  } catch (error) {
    if (!isRefused(error)) throw error;
    await pose({ kind: 'information', text, buttons: [button] });
    await act();
  }
}
