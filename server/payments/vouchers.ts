import { clock } from '../../src/runtime/clock';
import Big from 'big.js';
import { normalizeNumber } from '../../src/common/patterns';
import type { VoucherState } from '../../src/features/payments/model';
import type { Pair } from '../../src/runtime/language';
import { serviceNumbered } from '../catalogue/services';

// The city's vouchers. A feature makes one for what somebody orders or owes, and hears when it is paid:
//
//   const voucher = makeVoucher({ service: ['Chalet 04', 'شاليه 04'], price: '1500.00', owner: ownerOf(session), isBooking: true, paid: () => keep(booking) });

interface About {
  /** What it is for. */
  service: Pair;
  /** Exact amounts in dirhams, such as '330.50'. */
  price?: string;
  fine?: string;
  fees?: string;
  /** Whose it is; anybody who has its number may pay it. */
  owner?: string;
  /** A booking waits on its owner's dashboard instead of among their vouchers. */
  isBooking?: boolean;
  mayBeInstalments?: boolean;
  /** The request, the booking or the fine behind it. */
  reference?: string;
  /** Hears of the payment once, as soon as it is made. */
  paid?(receipt: Receipt): void;
}
export interface Voucher extends Omit<About, 'price' | 'fine' | 'fees'> {
  readonly number: string;
  readonly price: Big;
  readonly fine: Big;
  readonly fees: Big;
  readonly total: Big;
  readonly issuedOn: Date;
  /** Only an approved one can be paid. Whoever takes it into instalments or gives up what it is for changes that. */
  state: VoucherState;
  receipt?: Receipt;
}
interface Receipt {
  readonly number: string;
  readonly on: Date;
  /** Who has paid: a person, and the device that they held. */
  readonly payer?: string;
  readonly device?: string;
}

/** What each service that has a price carries beside it, in dirhams. */
export const serviceFees = { knowledge: 10, innovation: 10 };
/** What the voucher of a service of the catalogue says. */
export function voucherFor(service: string) {
  const { name, fee = 0 } = serviceNumbered(service)!;
  const fees = serviceFees.knowledge + serviceFees.innovation;
  return { service: name, price: String(fee - fees), fees: String(fees) } satisfies Partial<About>;
}

const vouchers = new Map<string, Voucher>();
export const voucherNumbered = (number?: string) => vouchers.get(normalizeNumber(number));
/** What somebody may pay who has this number: a voucher's own, or that of the fine, the booking or the request behind it. */
export function vouchersFor(number?: string) {
  const voucher = voucherNumbered(number);
  if (voucher) return [voucher];
  return [...vouchers.values()]
    .filter(({ reference }) => reference && reference === normalizeNumber(number))
    .sort((a, b) => Number(isOpen(b)) - Number(isOpen(a)));
}
export const vouchersOf = (owner: string | undefined) => [...vouchers.values()].filter(voucher => owner && voucher.owner === owner);
export const receiptsOf = (payer: string | undefined) =>
  [...vouchers.values()].filter(({ receipt }) => payer && receipt?.payer === payer).sort((a, b) => +b.receipt!.on - +a.receipt!.on);
export const isOpen = ({ state }: Voucher) => state === 'Approved';

export function keepVoucher(number: string, { price = '0', fine = '0', fees = '0', ...about }: About): Voucher {
  const parts = { price: Big(price), fine: Big(fine), fees: Big(fees) };
  const total = parts.price.plus(parts.fine).plus(parts.fees);
  const voucher: Voucher = { ...about, ...parts, number, total, issuedOn: clock.now(), state: 'Approved' };
  vouchers.set(number, voucher);
  return voucher;
}
let lastOrder = 5000;
let lastFine = 7000;
/** V- for something ordered, PV- for a fine that is owed. */
export const makeVoucher = (about: About) => keepVoucher(about.fine ? `PV-${++lastFine}` : `V-${++lastOrder}`, about);

let lastReceipt = 710_000;
/** Pays all of them or, when one can't be paid any more, none. */
export function pay(chosen: readonly Voucher[], payer: string | undefined, device: string) {
  if (!chosen.length || !chosen.every(isOpen)) return false;
  for (const voucher of chosen) {
    voucher.state = 'Paid';
    voucher.receipt = { number: `R-${++lastReceipt}`, on: clock.now(), payer, device };
    voucher.paid?.(voucher.receipt);
  }
  return true;
}
