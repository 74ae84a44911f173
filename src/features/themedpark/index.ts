import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'LumericPark.PG_LumericParkNav_Map': () => import('./Plan'),
  'LumericPark.LumericPark_Navigate': () => import('./WayToLumeric'),
  'LumericPark.PG_ParkingHome': () => import('./ParkingHome'),
  'LumericPark.PG_DisplayStoredParkingOptions': () => import('./ParkingSpot'),
  'LumericPark.PG_SelectParkingSpot': () => import('./ParkingMap'),
  'LumericPark.Attractions_LandingPage': () => import('./Attractions'),
  'LumericPark.AttractionDetail_English': () => import('./AttractionDetail'),
  'LumericPark.AttractionDetail_Arabic': () => import('./AttractionDetail'),
  'LumericPark.FacilitesVX_2': () => import('./Facilities'),
  'LumericPark.About_The_Park_VX_2': () => import('./AboutPark'),
  'LumericPark.Getting_to_the_park_VX': () => import('./GettingThere'),
  'LumericPark.ContactUsVX_2': () => import('./Contact'),
  'LumericPark.People_of_determination': () => import('./PeopleOfDetermination'),
};

/** Where the types of each module are declared. */
export const models = {
  LumericPark: [() => import('./model')],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  LMR: {
    name: ['Lumeric Park', 'حديقة لوميريك'],
    words: 'themed attractions fun glass house cave orchard plan opening hours ترفيه ترفيهية بيت زجاجي كهف بستان مخطط ساعات',
    open: async () => (await import('../parks/parks')).showParkAt('4'),
  },
  CAR: {
    name: ['Your car at Lumeric Park', 'سيارتك في حديقة لوميريك'],
    words: 'parked parking spot find سيارتي موقف مواقف',
    open: async () => (await import('./parking')).ACT_NF_navigateToParkingSpot(),
  },
};
