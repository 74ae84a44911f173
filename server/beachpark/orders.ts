import type { Pair } from '../../src/runtime/language';
import { paymentWindow } from '../dashboard/records';
import { isOpen, makeVoucher, type Voucher } from '../payments/vouchers';
import { ownerOf, type Session } from '../sessions';
import { ExpiringMap } from '../expiringMap';

/** What somebody has booked and paid, or may still pay for a while. */
export interface Order {
  readonly voucher: Voucher;
  /** On which it was booked. */
  readonly device?: string;
}
interface Ordered {
  kind: 'CH' | 'FA' | 'SB';
  service: Pair;
  price: string;
}
const numbers = { CH: 40_000, FA: 40_000, SB: 40_000 };

/** Makes the voucher for something, which waits on its owner's dashboard; what isn't paid in time is given up. */
export function order({ kind, service, price }: Ordered, session: Session): Order {
  const voucher = makeVoucher({ service, price, owner: ownerOf(session), isBooking: true, reference: `${kind}-${++numbers[kind]}` });
  endInTime(voucher);
  return { voucher, device: session.device };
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
export function giveUp({ voucher }: Order) {
  if (isOpen(voucher)) voucher.state = 'Cancelled';
}
/** The voucher that a form has led to last: an app that got no answer can't name it. */
export const ledTo = new ExpiringMap<string>(paymentWindow * 60_000);
export const isHeld = ({ voucher }: Order) => voucher.state !== 'Cancelled';
