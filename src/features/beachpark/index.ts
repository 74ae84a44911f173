/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Al_Sorvel.ShowNavigationDetails_EN': () => import('./places/Directions'),
  'Al_Sorvel.ShowNavigationDetails_AR': () => import('./places/Directions'),
  'Al_Sorvel.ByLocation': () => import('./guide/FindPlaces'),
  'Al_Sorvel.Mobility': () => import('./guide/Mobility'),
  'Al_Sorvel.Information': () => import('./guide/Information'),
  'Al_Sorvel.TourPage': () => import('./guide/Tour'),
  'Al_Sorvel.EventCalendar': () => import('./guide/Events'),
  'Al_Sorvel.ReportLost': () => import('./guide/ReportItem'),
  'Al_Sorvel.ReportLost_AR': () => import('./guide/ReportItem'),
  'Al_Sorvel.ReportFound': () => import('./guide/ReportItem'),
  'Al_Sorvel.ReportFound_AR': () => import('./guide/ReportItem'),
  'Al_Sorvel.LostFoundList': () => import('./guide/LostFoundList'),
};

/** Where the types of each module are declared. */
export const models = {
  Al_Sorvel: [() => import('./places/model'), () => import('./guide/model')],
  Main: [() => import('./guide/model')],
};
