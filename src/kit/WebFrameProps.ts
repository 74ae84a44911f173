import type { ViewStyle } from 'react-native';
import type { Pair } from '../runtime/language';

export interface WebFrameProps {
  /** The page's address; a path alone is a page of the app's own server. */
  address?: string;
  /** Or its text from a server, shown without scripts. */
  html?: string;
  label: Pair;
  look?: string;
  style?: ViewStyle;
  /** Asked for every address that the page wants to go to; what it refuses isn't opened. */
  mayOpen?(address: string): boolean;
  loaded?(): void;
  /** Takes a link to another app, which is else opened. */
  toOtherApp?(address: string): void;
  /** Hears of a page that didn't load, or came with an error status. */
  failed?(reason: { status?: number; message?: string }): void;
}
