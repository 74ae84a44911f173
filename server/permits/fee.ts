/** What a building application costs, in dirhams. */
export const applicationFee = 450;
