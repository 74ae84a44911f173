/*
 * Registers the housing screens, the modules that declare their types, and the entries by which
 * the catalogue and search reach them. Screen names are the strings that open() is called with, so
 * renaming a key means changing those calls too. Names for the two languages lead to the same
 * component, which holds both texts itself.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Dovrela_New.Dovrela_Home': () => import('./applicant/Home'),
  'Dovrela_New.Dovrela_UserDetails': () => import('./applicant/Details'),
  'Dovrela_New.Dovrela_ConditionScreen': () => import('./applicant/Conditions'),
  'Dovrela_New.Dovrela_ParcelDetails': () => import('./choosing/PlotMap'),
  'Dovrela_New.Dovrela_ParcelDetails_En': () => import('./choosing/PlotMap'),
  'Dovrela_New.Dovrela_SpecificParcelDetails': () => import('./choosing/HeldPlot'),
  'Dovrela_New.Dovrela_SpecificParcelDetails_En': () => import('./choosing/HeldPlot'),
  'Dovrela_New.Dovrela_SpecificParcelDetails_BlockPage': () => import('./choosing/HeldPlot'),
  'Dovrela_New.Dovrela_SpecificParcelDetails_BlockPage_En': () => import('./choosing/HeldPlot'),
  'Dovrela_New.Dovrela_ReserveParcelScreen': () => import('./reservation/Confirm'),
  'Dovrela_New.Dovrela_DeliveryScreen': () => import('./reservation/Delivery'),
  'Dovrela_New.ReserveParcelScreen_ExistingParcel': () => import('./reservation/Reservation'),
  'Dovrela_New.Dovrela_Validate_OTP': () => import('./reservation/Code'),
  'TrevikCard.RoDadiduv_NewEdit_EN': () => import('./mine/MyPlots'),
  'TrevikCard.RoDadiduv_NewEdit_AR': () => import('./mine/MyPlots'),
};

/** Where the types of each module are declared. */
export const models = { Dovrela_New: [() => import('./model')], Main: [() => import('./mine/model')] };

/**
 * Imports the housing code when a door is used, not when this list is read. All three doors share
 * it, so 7003, DVL001 and DVR end up at the same start page; DVR alone carries a name and search
 * words here.
 */
const plots = async () => (await import('./housing')).Nav_Dovrela_Home();
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7003: { open: plots },
  DVL001: { open: plots },
  DVR: {
    name: ['Housing plots', 'أراضي الإسكان'],
    words: 'dovrela reserve choose change build home citizen grant house land دوفريلا حجز بيت مواطن منحة سكن ارض اختيار',
    open: plots,
  },
};
