import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'TrevikCard.Trevik_Login_NewEdit': () => import('./Application'),
  'TrevikCard.Trevik_Login_NewEdit_AR': () => import('./Application'),
  'TrevikCard.OTPSent_Page': () => import('./Code'),
  'TrevikCard.OTPSent_Page_AR': () => import('./Code'),
  'TrevikCard.Thank_Page': () => import('./Thanks'),
  'TrevikCard.TrevikOfferCategory_Page': () => import('./OfferCategories'),
  'TrevikCard.TrevikOfferList_Page': () => import('./OfferList'),
};

/** Where the types of each module are declared. */
export const models = {
  TrevikCard: [() => import('./model')],
};

/** What it opens for the search, and how people look for it. */
export const doors: Doors = {
  TRV: {
    name: ['Builder’s card', 'بطاقة البناء'],
    words: 'trevik offers discount discounts building materials build home citizen تريفيك خصم عروض مواد بيت مواطن',
    open: async () => (await import('../hub/cardHub')).openCard('Trevik'),
  },
};
