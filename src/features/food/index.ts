import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'ScannerModule.PG_BelvoriHome': () => import('./products/ProductRegistration'),
  'ScannerModule.BarScannerView': () => import('./products/Scanner'),
  'ScannerModule.PG_ProductDetails': () => import('./products/ProductDetails'),
  'ScannerModule.PG_ScanDetails': () => import('./products/NotRegistered'),
  'ScannerModule.PG_ReportProduct': () => import('./reports/ReportProduct'),
  'FoodServices.Food_BarScannerView': () => import('./products/Scanner'),
  'FoodServices.PG_FoodProductDetails': () => import('./products/ProductDetails'),
  'FoodServices.PG_FoodScanDetails': () => import('./products/NotRegistered'),
  'FoodServices.PG_ReportFoodProduct': () => import('./reports/ReportProduct'),
  'FoodServices.Change_Location_EN_2_2': () => import('./reports/ChangeLocation'),
  'FoodServices.Change_Location_AR_2_2': () => import('./reports/ChangeLocation'),
  'FoodServices.Map_View_2': () => import('./establishments/Establishment'),
  'FoodServices.InspectionReports': () => import('./inspections/InspectionReports'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./products/model'), () => import('./establishments/model')],
  ScannerModule: [() => import('./products/model'), () => import('./reports/model')],
  FoodServices: [
    () => import('./products/model'),
    () => import('./reports/model'),
    () => import('./establishments/model'),
    () => import('./inspections/model'),
  ],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7010: { open: async () => (await import('./inquiries')).FoodProduct_InquiryCreate() },
  7011: { open: async () => (await import('./inquiries')).FoodEstablishment_InquiryCreate() },
};
