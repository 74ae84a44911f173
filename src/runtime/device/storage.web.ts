import { lasting } from './lasting';

/** The browser's own storage. A person can have blocked it: then its very name fails. */
export const storage = lasting({
  read: async key => localStorage.getItem(key),
  write: async (key, value) => localStorage.setItem(key, value),
  remove: async key => localStorage.removeItem(key),
});
