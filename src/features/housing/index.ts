import type { Doors } from '../catalogue/doors';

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
