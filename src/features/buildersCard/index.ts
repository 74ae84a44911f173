import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'TrevikCard.Trevik_Login_NewEdit': () => import('../hub/Unavailable'),
  'TrevikCard.Trevik_Login_NewEdit_AR': () => import('../hub/Unavailable'),
  'TrevikCard.TrevikOfferCategory_Page': () => import('../hub/Unavailable'),
};

/** What it opens for the search, and how people look for it. */
export const doors: Doors = {
  TRV: {
    name: ['Builder’s card', 'بطاقة البناء'],
    words: 'discount build home citizen تخفيض خصم بيت مواطن',
    open: async () => (await import('../hub/cardHub')).openCard('Trevik'),
  },
};
