import type { Doors } from './doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'QZ_24_7_Main.QZServices_Home': () => import('./Catalogue'),
  'QZ_24_7_Main.More_Menu_FavApps': () => import('./FavouriteServices'),
  'QZ_24_7_Main.More_Menu_FavApps_AR': () => import('./FavouriteServices'),
  'QZ_24_7_Main.More_Menu_FavApps_Arabic': () => import('./FavouriteServices'),
};

/** Where the types of each module are declared. */
export const models = {
  QZ_24_7_Main: [() => import('./model')],
  FoodServices: [() => import('./model')],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  MOM006: {
    name: ['Favourite services', 'الخدمات المفضلة'],
    words: 'favorites favourites saved heart محفوظة قلب',
    open: async () => (await import('./favourites')).showFavourites(),
  },
  CAT: {
    name: ['All services', 'جميع الخدمات'],
    words: 'catalogue problem new request دليل مشكلة بلاغ جديد طلب',
    open: async () => (await import('../../runtime')).open('QZ_24_7_Main.QZServices_Home'),
  },
};
