import '../payments/samples';
import dayjs from 'dayjs';
import { idOf } from '../accounts/residents';
import { isOpen, voucherNumbered } from '../payments/vouchers';
import { guestOf } from '../people';
import { ownerOf, type Session } from '../sessions';
import { giveUp, isHeld, order, type Order } from './orders';
import { placeNumbered, type Place } from './places';

interface Stay {
  readonly place: Place;
  /** 'yyyy-MM-dd' */
  readonly day: string;
  /** 'HH:mm' */
  from: string;
  to: string;
}
type Booking = Order & Stay;

let bookings: Booking[] = [
  {
    owner: idOf('maryam.alhashimi'),
    voucher: voucherNumbered('V-4001')!,
    place: placeNumbered(104)!,
    from: '09:00',
    to: '21:00',
    /** Samples don't go stale. */
    get day() {
      return dayjs().add(4, 'day').format('YYYY-MM-DD');
    },
  },
];

/** So many chalets somebody may hold without having paid. */
const mostUnpaid = 3;

export const isChalet = ({ kind }: Place) => kind === 'chalet';
/** A chalet is taken for the whole day, anything else from one time to the other. */
const collide = (one: Stay, other: Stay) =>
  one.place === other.place && one.day === other.day && (isChalet(one.place) || (one.from < other.to && other.from < one.to));

/** Whoever hasn't paid yet can still take the same place again, or another one; also who booked as the device's guest and has signed in since. */
const isOpenTo = (session: Session | undefined, { owner, voucher }: Booking) =>
  !!session && (owner === ownerOf(session) || owner === guestOf(session.device).id) && isOpen(voucher);

/** Whether somebody has the place on that day: anybody, or anybody but the one who asks. */
export const isBooked = (place: Place, day: string, session?: Session) =>
  bookings.some(booking => isHeld(booking) && !isOpenTo(session, booking) && collide(booking, { place, day, from: '00:00', to: '24:00' }));

export const chaletsBookedBy = (owner: string | undefined) =>
  bookings.filter(booking => owner && booking.owner === owner && isChalet(booking.place) && isHeld(booking));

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
    booking => booking.owner === owner && !isOpen(booking.voucher) && (isChalet(place) || (booking.from === from && booking.to === to)),
  );
  if (paid) return paid; // they haven't heard of it
  if (!inTheWay.every(isOwn)) return 'taken';
  const old = [...inTheWay, ...bookings.filter(booking => isOwn(booking) && booking.voucher === voucherNumbered(before))];
  const same = old.find(booking => booking.owner === owner && booking.place === place && booking.day === day);
  const unpaid = bookings.filter(booking => isOwn(booking) && isChalet(booking.place) && !old.includes(booking));
  if (isChalet(place) && !same && unpaid.length >= mostUnpaid) return 'too many';
  for (const booking of old) if (booking !== same) giveUp(booking);
  if (same) return Object.assign(same, { from, to });
  const booking = { ...stay, ...order({ kind: isChalet(place) ? 'CH' : 'FA', service: place.name, price: place.details.fare! }, session) };
  bookings.push(booking);
  return booking;
}
