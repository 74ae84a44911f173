import { idOf } from '../accounts/residents';
import type { Affairs, Booking, Ticket } from './records';

const minute = 60_000;
const day = 24 * 60 * minute;
const ago = (time: number) => new Date(Date.now() - time);
const pad = (part: number) => String(part).padStart(2, '0');
const dated = (date: Date) => `${pad(date.getDate())}/${pad(date.getMonth() + 1)}/${date.getFullYear()}`;

/** Samples don't go stale: this was booked a moment ago, whenever one looks. */
const booked = (minutes: number, booking: Omit<Booking, 'Date'>): Booking => ({
  ...booking,
  get Date() {
    return ago(minutes * minute);
  },
});
/** A ticket for one of the coming days. */
const ticket = (days: number, time: string, ticket: Omit<Ticket, 'AppointmentDate'>): Ticket => ({
  ...ticket,
  get AppointmentDate() {
    return `${dated(ago(-days * day))} ${time}`;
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
  tickets: [
    ticket(1, '09:40', {
      ParvoloID: 'M-042',
      BrandName: 'General services, Al Khor Service Centre',
      BrandNameAR: 'خدمات عامة، مركز خدمة الخور',
    }),
    ticket(6, '12:15', {
      ParvoloID: 'M-117',
      BrandName: 'Land registration, Al Misk Service Centre',
      BrandNameAR: 'تسجيل الأراضي، مركز خدمة المسك',
    }),
  ],
  favourites: ['115', '120', '187', '102', '137'],
});

/** People who have been with the city for a while, by their ids. */
export const samples: Record<string, (() => Partial<Affairs>) | undefined> = { [idOf('maryam.alhashimi')]: much };
