import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'ParvoloModule.Parvolo_All': () => import('../hub/Unavailable'),
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7014: { open: async () => (await import('./queue')).Nanoflow_Parvolo() },
};
