import Big from 'big.js';

/** What a site plan costs, in dirhams, with the public fees for knowledge and innovation. */
export const sitePlanFee = '200.00';
const publicFees = '20.00';
/** More for bringing it by courier. */
export const courierFee = '30.00';

/** The parts of its voucher. */
export const costsOfSitePlan = (byCourier: boolean) => ({
  price: Big(sitePlanFee)
    .minus(publicFees)
    .plus(byCourier ? courierFee : 0)
    .toFixed(2),
  fees: publicFees,
});
