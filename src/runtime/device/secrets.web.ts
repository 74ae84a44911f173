import { storage } from './storage';

/** A browser has no safer place than its own storage, which no other site can read. */
const place = (key: string) => `secret.${key}`;
export const secrets = {
  get: (key: string) => storage.get(place(key)),
  read: (key: string) => storage.read(place(key)),
  set: (key: string, value: string) => storage.set(place(key), value),
  remove: (key: string) => storage.remove(place(key)),
};
