import type { Pair } from '../runtime/language';

export interface WebPageProps {
  /** The page's address, nothing while it is on its way; a path alone is a page of the app's own server. */
  address?: string;
  /** It is good for one time. */
  isOnce?: boolean;
  /** Or its text from a server, shown without scripts. */
  html?: string;
  label: Pair;
  /** Asked for every address that the page wants to go to; what it refuses isn't opened. */
  mayOpen?(address: string): boolean;
  /** Takes a link to another app, which is else opened. */
  toOtherApp?(address: string): void;
  onLoad(): void;
  /** Hears of a page that didn't load, or came with an error status. */
  onError(reason: { status?: number; message?: string }): void;
}
