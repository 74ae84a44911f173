import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'SmartCommunity.SmartCommunity_Page': () => import('./MediaCentre'),
  'SmartCommunity.Rumors_inner': () => import('./RumourCategories'),
  'SmartCommunity.ShowCategory_Rumour': () => import('./Rumours'),
  'SmartCommunity.communityCards_View': () => import('./ReportRumour'),
};

/** Where the types of each module are declared. */
export const models = {
  SmartCommunity: [() => import('./model')],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  NWS002: {
    name: ['Rumours, and what is true', 'الشائعات وحقيقتها'],
    words: 'news rumour true truth false fake heard whatsapp authentic خبر صحيح حقيقة كذب كاذب واتساب يقين',
    open: async () => (await import('./centre')).openRumours(),
  },
  NWS: {
    name: ['News and rumours', 'الأخبار والشائعات'],
    words: 'media articles facebook twitter instagram linkedin youtube dictionary dialect meaning اعلام مقالات خبر حساب قاموس لهجة معنى',
    open: async () => (await import('../../runtime')).open('SmartCommunity.SmartCommunity_Page'),
  },
};
