import { allStored, stored } from '../objects/commit';
import type { Domain, Type } from '../objects/types';
import { exchange } from './exchange';

/** Brings the device's stored objects and the server's in step. */
export async function synchronise() {
  await exchange('/synchronise', allStored(), true);
}

/** Objects that come with the first synchronisation; where that has failed, it is asked for again. */
export async function synchronised<T extends Domain>(type: Type<T>): Promise<T[]> {
  if (!stored(type).length) await synchronise();
  return stored(type);
}
