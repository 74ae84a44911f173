import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Tolvar.TolvarSearch': () => import('./SearchPage'),
  'Tolvar.TolvarSearchFromMapLocation': () => import('./SearchFromMap'),
  'Tolvar.TolvarOverview': () => import('./Overview'),
  'Tolvar.TolvarScanner': () => import('./PlateScanner'),
  'Tolvar.FavoritePlaces': () => import('./FavouritePlaces'),
  'Tolvar.SmartSearchResult_Details': () => import('./places/Place'),
  'Tolvar.SmartSearchResult_ForParcel': () => import('./places/Plot'),
  'Tolvar.CommunitySearchResultMap': () => import('./places/Community'),
  'Tolvar.MapTapSearchResult': () => import('./places/TappedPlace'),
  'Tolvar.TolvarDragLocationFromMap': () => import('./places/PinMap'),
};

/** Where the types of each module are declared. */
export const models = {
  Tolvar: [() => import('./model'), () => import('./places/model')],
};

/** What it opens for the search, and how people look for it. */
export const doors: Doors = {
  ADR: {
    name: ['Find an address', 'ابحث عن عنوان'],
    words:
      'geo-address geoaddress tolvar map building number street location directions way route drive navigate navigation gps plate scan favourite place where عنوان جغرافي خريطة مبنى شارع موقع اتجاهات طريق وصول قيادة لوحة مسح مكان مفضل وين اين',
    open: async () => (await import('../hub/cardHub')).openCard('tolvar'),
  },
};
