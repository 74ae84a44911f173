import type { Doors } from '../catalogue/doors';

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7010: { open: async () => (await import('./inquiries')).FoodProduct_InquiryCreate() },
  7011: { open: async () => (await import('./inquiries')).FoodEstablishment_InquiryCreate() },
};
