import type { Doors } from '../catalogue/doors';

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7014: { open: async () => (await import('./queue')).Nanoflow_Parvolo() },
};
