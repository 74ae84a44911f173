import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Dovrela_New.Dovrela_Home': () => import('../hub/Unavailable'),
  'Dovrela_New.Dovrela_SpecificParcelDetails_BlockPage': () => import('../hub/Unavailable'),
};

const plots = async () => (await import('./housing')).Nav_Dovrela_Home();
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7003: { open: plots },
  DVL001: { open: plots },
  DVR: { name: ['Housing plots', 'أراضي الإسكان'], words: 'reserve home citizen grant house land حجز بيت مواطن منحة سكن ارض', open: plots },
};
