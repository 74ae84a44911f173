import { put } from './objects';
import { internals, type Domain, type Values } from './types';

export interface Merging {
  /** When the other side was asked: what was written here since stays. */
  asked?: number;
  /** What a person is typing just now is left alone. */
  isTyping?: (object: Domain, key: string) => boolean;
}

/**
 * Takes over what the other side says of one object. Its attributes have up to three values:
 * the present one, which is shown and written here; the committed one, which rollback goes back to and queries find;
 * and theirs, which the other side has, so that later only the differences travel.
 * What came is theirs, and committed too. It is the present value as well, unless somebody has written here meanwhile.
 */
export function merge(object: Domain, incoming: Values, { asked = Infinity, isTyping }: Merging) {
  const state = object[internals];
  const committed = { ...(state.committed ?? state.values), ...incoming };
  for (const key in incoming) {
    const isWrittenSince = (state.writtenAt?.get(key) ?? -1) >= asked;
    if (!isWrittenSince && !isTyping?.(object, key)) put(state, key, incoming[key]);
  }
  const isCommitted = Object.keys(committed).every(key => committed[key] === state.values[key]);
  state.committed = isCommitted ? state.values : committed;
}
