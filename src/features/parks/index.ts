/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Varno_Park_And_Beaches.ViewAll_En': () => import('./ViewAll'),
  'Varno_Park_And_Beaches.ViewAll_AR': () => import('./ViewAll'),
  'Varno_Park_And_Beaches.PYV_Detail': () => import('./Park'),
  'Varno_Park_And_Beaches.PYV_Detail_Ar': () => import('./Park'),
  'Varno_Park_And_Beaches.Navigate': () => import('./Directions'),
  'NearestCenter.NearestCenter_View': () => import('./centres/Centres'),
  'NearestCenter.NearestCenter_Navigation': () => import('./centres/Directions'),
  'Reserve_Public_Park.WebView_EN': () => import('./playground/Playground'),
  'Reserve_Public_Park.WebView_AR': () => import('./playground/Playground'),
  'Reserve_Public_Park.PP_Home_AR': () => import('./school/Reservation'),
};

/** Where the types of each module are declared. */
export const models = {
  Varno_Park_And_Beaches: [() => import('./model')],
  NearestCenter: [() => import('./centres/model')],
  Reserve_Public_Park: [() => import('./playground/model'), () => import('./school/model')],
};
