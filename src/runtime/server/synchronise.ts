import { allSchemas } from '../objects/objects';
import { exchange } from './action';

/** Brings the device's stored objects and the server's in step. */
export async function synchronise() {
  const mine = [...allSchemas()].flatMap(schema => [...schema.stored]);
  await exchange('/synchronise', mine, true);
}
