import Big from 'big.js';
import { idOf } from '../accounts/residents';
import '../payments/samples';
import { isOpen, makeVoucher, voucherFor, voucherNumbered, type Voucher } from '../payments/vouchers';
import { courierFee } from './fees';

/** Where a courier brings the paper. */
export interface Delivery {
  name: string;
  mobile: string;
  address: string;
}
/** Somebody has asked for the site plan of a plot, on the day of the voucher. */
export interface SitePlanRequest {
  number: string;
  plot: number;
  /** A person's id. */
  applicant: string;
  voucher: Voucher;
  delivery?: Delivery;
}
const sample = (number: string, plot: number, voucher: string): SitePlanRequest => ({
  number,
  plot,
  applicant: idOf('sultan.almarri'),
  voucher: voucherNumbered(voucher)!,
});
const requests: SitePlanRequest[] = [sample('81001', 2101830, 'V-1021'), sample('81002', 4662365, 'V-1022')];

/** A site plan is issued as soon as its voucher is paid, wherever that happens. */
export const isIssued = ({ voucher }: SitePlanRequest) => voucher.state === 'Paid';
export const isWaiting = ({ voucher }: SitePlanRequest) => isOpen(voucher);

/** What a person has asked for, the newest first. */
export const sitePlansOf = (person: string | undefined) => requests.filter(({ applicant }) => applicant === person).reverse();
/** The newest site plan of a plot that a person has got. */
export const sitePlanOf = (plot: number, person: string | undefined) =>
  sitePlansOf(person).find(request => request.plot === plot && isIssued(request));

/** Makes its voucher, which takes the place of one that nobody has paid. */
function charge({ number, applicant, delivery }: Omit<SitePlanRequest, 'voucher'>, before?: Voucher) {
  if (before) before.state = 'Cancelled';
  const { price, ...costs } = voucherFor('7000');
  return makeVoucher({
    ...costs,
    price: Big(price)
      .plus(delivery ? courierFee : 0)
      .toFixed(2),
    owner: applicant,
    reference: number,
  });
}

let last = 81_100;
export function requestSitePlan(asked: Omit<SitePlanRequest, 'number' | 'voucher'>): SitePlanRequest {
  const about = { ...asked, number: String(++last) };
  const request = { ...about, voucher: charge(about) };
  requests.push(request);
  return request;
}
/** Somebody has thought again about the courier, before paying. */
export function changeDelivery(request: SitePlanRequest, delivery: Delivery | undefined) {
  const isPriceOther = !delivery !== !request.delivery;
  request.delivery = delivery;
  if (isPriceOther) request.voucher = charge(request, request.voucher);
}
