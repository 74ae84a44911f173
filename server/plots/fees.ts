/** In dirhams, more for a site plan that comes by courier; the plan itself stands in the catalogue. */
export const courierFee = 30;
