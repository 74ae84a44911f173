import Big from 'big.js';

/** Tenants pay so many percent of their yearly rent, in so many monthly parts. */
export const share = { percent: 4, parts: 12 };
export const monthlyFee = (yearlyRent: number) => Big(yearlyRent).times(share.percent).div(100).div(share.parts).round(2);
