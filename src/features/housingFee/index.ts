import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Housing_Fee.HF_Home_EN': () => import('./AccountPage'),
  'Housing_Fee.HF_Home_AR': () => import('./AccountPage'),
  'Housing_Fee.HF_Next_EN': () => import('./HomePage'),
  'Housing_Fee.HF_Next_AR': () => import('./HomePage'),
  'Housing_Fee.HF_AccountDetails_Form': () => import('./CustomerDetails'),
  'Housing_Fee.Response_Body_NewEdit': () => import('./Sent'),
};

/** Where the types of each module are declared. */
export const models = {
  Housing_Fee: [() => import('./model')],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7012: { open: async (entry, page) => (await import('./entry')).HF_New(entry!, page) },
  QZF002: {
    name: ['Your housing fee', 'رسوم سكنك'],
    words: 'rent bill tenant tenancy contract ejari ايجار فاتورة مستأجر عقد',
    open: async () => (await import('./entry')).HousingFee(),
  },
};
