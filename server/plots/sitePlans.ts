import { idOf } from '../accounts/residents';
import '../payments/samples';
import { isOpen, makeVoucher, voucherNumbered, type Voucher } from '../payments/vouchers';
import { costsOfSitePlan } from './fees';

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

let last = 81_100;
export function requestSitePlan({ plot, applicant, delivery }: Omit<SitePlanRequest, 'number' | 'voucher'>): SitePlanRequest {
  const number = String(++last);
  const voucher = makeVoucher({
    service: ['Site plan', 'الخارطة الموقعية'],
    ...costsOfSitePlan(!!delivery),
    owner: applicant,
    reference: number,
  });
  const request = { number, plot, applicant, voucher, delivery };
  requests.push(request);
  return request;
}
