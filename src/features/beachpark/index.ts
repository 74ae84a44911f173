/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Al_Sorvel.BookChalet_OverView': () => import('./BookingPage'),
  'Al_Sorvel.AvailableChaletsToBook': () => import('./chalets/AvailableChalets'),
  'Al_Sorvel.BookChaletPersonalInfo_New': () => import('./chalets/ChaletForm'),
  'Al_Sorvel.FacilityCategoryDetaiks': () => import('./facilities/CategoryPlaces'),
  'Al_Sorvel.BookFacilityPersonalInfo': () => import('./facilities/FacilityForm'),
  'Al_Sorvel.BookChalet_Only': () => import('./web/ChaletPage'),
  'Al_Sorvel.BookFacilityMap_En': () => import('./web/FacilityMap'),
  'Al_Sorvel.BookFacilityMap_Ar': () => import('./web/FacilityMap'),
  'Al_Sorvel.ShowNavigationDetails_EN': () => import('./places/Route'),
  'Al_Sorvel.ShowNavigationDetails_AR': () => import('./places/Route'),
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
  Main: [() => import('./guide/model'), () => import('./web/model')],
  Al_Sorvel: [() => import('./model'), () => import('./chalets/model'), () => import('./places/model'), () => import('./guide/model')],
  Booking_Subscription: [() => import('./chalets/model'), () => import('./booking/model'), () => import('./subscription/model')],
};
