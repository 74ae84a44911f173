import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'FoodServices.InspectionReports': () => import('../hub/Unavailable'),
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7010: { open: async () => (await import('./inquiries')).FoodProduct_InquiryCreate() },
  7011: { open: async () => (await import('./inquiries')).FoodEstablishment_InquiryCreate() },
};
