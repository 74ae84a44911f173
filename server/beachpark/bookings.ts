import { inDays } from '../../src/common/days';
import '../payments/samples';
import { stayInWords, type Stay as Hours } from '../../src/features/beachpark/booking/stay';
import { isOpen, voucherNumbered } from '../payments/vouchers';
import { guestOf } from '../people';
import { ownerOf, type Session } from '../sessions';
import { giveUp, isHeld, order, type Order } from './orders';
import { placeNumbered, type Place } from './places';

interface Stay extends Hours {
  readonly place: Place;
}
type Booking = Order & Stay;

/** Whoever reads of its voucher reads where it is for, and when. */
function named<Named extends Booking>(booking: Named): Named {
  Object.defineProperty(booking.voucher, 'service', { get: () => stayInWords(booking.place.name, booking) });
  return booking;
}
/** Samples don't go stale: this one is so many days from now, whenever one looks. */
const sample = (voucher: string, place: number, days: number, from: string, to: string): Booking =>
  named({
    voucher: voucherNumbered(voucher)!,
    place: placeNumbered(place)!,
    get day() {
      return inDays(days);
    },
    from,
    to,
  });
let bookings = [
  sample('V-4001', 104, 4, '09:00', '21:00'),
  sample('V-4003', 109, -3, '09:00', '21:00'),
  sample('V-4004', 121, -3, '17:00', '20:00'),
];

/** So many chalets may wait for payment that one person, or one device, has booked. */
const mostUnpaid = 3;

export const isChalet = ({ kind }: Place) => kind === 'chalet';
/** A chalet is taken for the whole day, anything else from one time to the other. */
const collide = (one: Stay, other: Stay) =>
  one.place === other.place && one.day === other.day && (isChalet(one.place) || (one.from < other.to && other.from < one.to));

/** Whoever hasn't paid yet can still take the same place again, or another one; also who booked as the device's guest and has signed in since. */
const isOpenTo = (session: Session | undefined, { voucher }: Booking) =>
  !!session && [ownerOf(session), guestOf(session.device).id].includes(voucher.owner!) && isOpen(voucher);

/** Whether somebody has the place on that day: anybody, or anybody but the one who asks. */
export const isBooked = (place: Place, day: string, session?: Session) =>
  bookings.some(booking => isHeld(booking) && !isOpenTo(session, booking) && collide(booking, { place, day, from: '00:00', to: '24:00' }));

export const chaletsBookedBy = (owner: string | undefined) =>
  bookings.filter(booking => owner && booking.voucher.owner === owner && isChalet(booking.place) && isHeld(booking));

/**
 * Books a place, or says why not. Whoever hasn't paid yet and books again, at other times or another place, has one
 * booking in the end: `before` is the voucher that they had for it.
 */
export function bookPlace(stay: Stay, before: string | undefined, session: Session): Booking | 'taken' | 'too many' {
  const owner = ownerOf(session);
  const { place, day, from, to } = stay;
  const isOwn = (booking: Booking) => isOpenTo(session, booking);
  bookings = bookings.filter(isHeld);
  const inTheWay = bookings.filter(booking => collide(booking, stay));
  const paid = inTheWay.find(
    ({ voucher, ...other }) => voucher.owner === owner && !isOpen(voucher) && (isChalet(place) || (other.from === from && other.to === to)),
  );
  if (paid) return paid; // they haven't heard of it
  if (!inTheWay.every(isOwn)) return 'taken';
  const old = [...inTheWay, ...bookings.filter(booking => isOwn(booking) && booking.voucher === voucherNumbered(before))];
  const same = old.find(booking => booking.voucher.owner === owner && booking.place === place && booking.day === day);
  const unpaid = bookings.filter(
    booking =>
      (booking.device === session.device || booking.voucher.owner === owner) &&
      isOpen(booking.voucher) &&
      isChalet(booking.place) &&
      !old.includes(booking),
  );
  if (isChalet(place) && !same && unpaid.length >= mostUnpaid) return 'too many';
  for (const booking of old) if (booking !== same) giveUp(booking);
  if (same) return Object.assign(same, { from, to });
  const kind = isChalet(place) ? 'CH' : 'FA';
  const booking = named({ ...stay, ...order({ kind, service: place.name, price: place.details.fare! }, session) });
  bookings.push(booking);
  return booking;
}
