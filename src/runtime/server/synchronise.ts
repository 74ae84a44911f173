import { allStored } from '../objects/commit';
import { exchange } from './exchange';

/** Brings the device's stored objects and the server's in step. */
export async function synchronise() {
  await exchange('/synchronise', allStored(), true);
}
