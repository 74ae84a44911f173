import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Housing_Fee.HF_Home_EN': () => import('../hub/Unavailable'),
  'Housing_Fee.HF_Home_AR': () => import('../hub/Unavailable'),
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7012: { open: async (entry, page) => (await import('./entry')).HF_New(entry, page) },
  QZF002: {
    name: ['Your housing fee', 'رسوم سكنك'],
    words: 'rent bill tenant ejari ايجار فاتورة مستأجر',
    open: async () => (await import('./entry')).showHousingFee(),
  },
};
