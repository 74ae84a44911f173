import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Pimzo.Pimzo_Home_Page': () => import('../hub/Unavailable'),
  'Pimzo.AddPet_Page': () => import('../hub/Unavailable'),
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  PMZ: {
    name: ['Pet services', 'خدمات الحيوانات الأليفة'],
    words: 'adopt adoption dog cat vet clinic shelter تبني كلب قطة عيادة بيطري مأوى حيوان',
    open: async () => (await import('./pets')).ShowPimzo(),
  },
};
