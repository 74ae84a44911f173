import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Housing_Fee.HF_Home_EN': () => import('../hub/Unavailable'),
  'Housing_Fee.HF_Home_AR': () => import('../hub/Unavailable'),
  'Dovrela_New.Dovrela_Home': () => import('../hub/Unavailable'),
  'Dovrela_New.Dovrela_SpecificParcelDetails_BlockPage': () => import('../hub/Unavailable'),
  'TrevikCard.Trevik_Login_NewEdit': () => import('../hub/Unavailable'),
  'TrevikCard.Trevik_Login_NewEdit_AR': () => import('../hub/Unavailable'),
  'TrevikCard.TrevikOfferCategory_Page': () => import('../hub/Unavailable'),
};

const plots = async () => (await import('./housing')).Nav_Dovrela_Home();
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7003: { open: plots },
  7012: { open: async (entry, page) => (await import('./fee')).HF_New(entry, page) },
  DVL001: { open: plots },
  DVR: { name: ['Housing plots', 'أراضي الإسكان'], words: 'reserve home citizen grant house land حجز بيت مواطن منحة سكن ارض', open: plots },
  QZF002: {
    name: ['Your housing fee', 'رسوم سكنك'],
    words: 'rent bill tenant ejari ايجار فاتورة مستأجر',
    open: async () => (await import('./fee')).showHousingFee(),
  },
};
