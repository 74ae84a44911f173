import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'SmartCommunity.SmartCommunity_Page': () => import('../hub/Unavailable'),
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  NWS: {
    name: ['News and rumours', 'الأخبار والشائعات'],
    words: 'media articles dictionary true اعلام مقالات قاموس خبر شائعة',
    open: async () => (await import('../../runtime')).open('SmartCommunity.SmartCommunity_Page'),
  },
};
