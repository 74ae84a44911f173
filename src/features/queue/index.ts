import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'ParvoloModule.Parvolo_All': () => import('./Directory'),
  'ParvoloModule.Parvolo_Branch': () => import('./Centres'),
  'ParvoloModule.Parvolo_Branch_Ar': () => import('./Centres'),
  'ParvoloModule.Account_View_Eng': () => import('./CustomerDetails'),
  'ParvoloModule.Account_View_Ar': () => import('./CustomerDetails'),
  'ParvoloModule.MyTicket_View': () => import('./MyTicket'),
};

/** Where the types of each module are declared. */
export const models = {
  ParvoloModule: [() => import('./model')],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7014: { open: async () => (await import('./queue')).Nanoflow_Parvolo() },
};
