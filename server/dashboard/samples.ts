import { idOf } from '../accounts/residents';
import type { Affairs, Booking } from './records';

const minute = 60_000;

/** Samples don't go stale: this was booked a moment ago, whenever one looks. */
const booked = (minutes: number, booking: Omit<Booking, 'Date'>): Booking => ({
  ...booking,
  get Date() {
    return new Date(Date.now() - minutes * minute);
  },
});

const much = (): Partial<Affairs> => ({
  bookings: [
    booked(14, { EPayVoucherRefNo: 'V-4001', RefNo: 'CH-30418', IsChaletbooking: true, NameEn: 'Chalet booking', NameAr: 'حجز شاليه' }),
    booked(38, {
      EPayVoucherRefNo: 'V-4002',
      RefNo: 'SB-20977',
      IsSubscription: true,
      NameEn: 'Park subscription',
      NameAr: 'اشتراك الحديقة',
    }),
  ],
  favourites: ['115', '120', '187', '102', '137'],
});

/** People who have been with the city for a while, by their ids. */
export const samples: Record<string, (() => Partial<Affairs>) | undefined> = { [idOf('maryam.alhashimi')]: much };
