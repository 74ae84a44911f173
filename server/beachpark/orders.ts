import type { Pair } from '../../src/runtime/language';
import { affairsOf } from '../dashboard/affairs';
import { paymentWindow, type Booking as Listed } from '../dashboard/records';
import { isOpen, makeVoucher, type Voucher } from '../payments/vouchers';
import { ownerOf, type Session } from '../sessions';
import { ShortLived } from '../shortLived';

/** What somebody has booked and paid, or may still pay for a while. */
export interface Order {
  readonly owner?: string;
  readonly voucher: Voucher;
  /** Takes it off its owner's dashboard. */
  unlist?(): void;
}
interface Ordered {
  kind: 'CH' | 'FA' | 'SB';
  service: Pair;
  price: string;
}
const numbers = { CH: 40_000, FA: 40_000, SB: 40_000 };

/** Makes the voucher for something, and puts it on its owner's dashboard; what isn't paid in time is given up. */
export function order({ kind, service, price }: Ordered, session: Session): Order {
  const owner = ownerOf(session);
  const reference = `${kind}-${++numbers[kind]}`;
  const voucher = makeVoucher({ service, price, owner, isBooking: true, reference });
  const affairs = affairsOf(session);
  const listed: Listed = {
    Date: new Date(),
    EPayVoucherRefNo: voucher.number,
    RefNo: reference,
    IsChaletbooking: kind === 'CH',
    IsSubscription: kind === 'SB',
    NameEn: service[0],
    NameAr: service[1],
  };
  affairs.bookings.push(listed);
  endInTime(voucher);
  return { owner, voucher, unlist: () => void affairs.bookings.splice(affairs.bookings.indexOf(listed), 1) };
}
function endInTime(voucher: Voucher) {
  let { state } = voucher;
  const end = Date.now() + paymentWindow * 60_000;
  Object.defineProperty(voucher, 'state', {
    get: () => (state === 'Approved' && Date.now() >= end ? 'Cancelled' : state),
    set(next: typeof state) {
      state = next;
    },
  });
}
/** Its place is free again, and nobody can pay for it any more. */
export function giveUp({ voucher, unlist }: Order) {
  if (!isOpen(voucher)) return;
  voucher.state = 'Cancelled';
  unlist?.();
}
/** The voucher that a form has led to last: an app that got no answer can't name it. */
export const ledTo = new ShortLived<string>(paymentWindow * 60_000);
export const isHeld = ({ voucher }: Order) => voucher.state !== 'Cancelled';
