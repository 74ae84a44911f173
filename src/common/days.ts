import dayjs from 'dayjs';
import { clock } from '../runtime/clock';
import type { Pair } from '../runtime/language';

// Days and times as people read them, in both languages the same: a phone's own way would differ from one to the next.

/** The city's time, to reckon with. */
export const cityNow = () => dayjs(clock.now());

/** The calendar day that it is now, 'yyyy-MM-dd'. */
export const today = () => inDays(0);
/** The calendar day of so many days later, 'yyyy-MM-dd'. */
export const inDays = (days: number) => cityNow().add(days, 'day').format('YYYY-MM-DD');

/** This moment, so many days before. */
export const momentDaysAgo = (days: number) => new Date(clock.now().getTime() - days * 24 * 60 * 60_000);

/** The calendar day of so many days before, 'yyyy-MM-dd'. */
export const daysAgo = (days: number) => dayjs(momentDaysAgo(days)).format('YYYY-MM-DD');

/** A calendar day or a moment, '18/12/2026'. */
export const formatDate = (day?: Date | string) => (day ? dayjs(day).format('DD/MM/YYYY') : '');
/** A day as accounts carry it, 'dd-MM-yyyy', or back. */
export const reverseDate = (day: string) => day.split('-').reverse().join('-');
/** The day in an account's text; nothing where it holds none. */
export function parseDate(text = '') {
  const day = reverseDate(text.replaceAll('/', '-'));
  return /^\d{4}-\d\d-\d\d$/.test(day) && dayjs(day).isValid() ? day : undefined;
}
/** The time of a moment, '14:30'. */
export const formatTime = (moment?: Date) => (moment ? dayjs(moment).format('HH:mm') : '');

/** '07:00 to 22:00', or the beginning alone where no end is known. */
export const timeRange = (from: string, to?: string): Pair => (to ? [`${from} to ${to}`, `من ${from} إلى ${to}`] : [from, from]);

/** An hour of the half day on the clock of the whole day: 9, 30 and not AM is '21:30'; 12 AM is midnight. */
export const onTheClock = (hour: string, minute: string, isAM: boolean) =>
  `${String((Number(hour) % 12) + (isAM ? 0 : 12)).padStart(2, '0')}:${minute}`;
/** And back. */
export function inHalfDays(time: string) {
  const [hours = '', minute = ''] = time.split(':');
  return { hour: String(Number(hours) % 12 || 12), minute, isAM: Number(hours) < 12 };
}

/** 'Friday 18 December' */
export function dayInWords(day: Date | string): Pair {
  const date = dayjs(day);
  const [weekday, month] = [weekdays[date.day()]!, months[date.month()]!];
  return [`${weekday[0]} ${date.date()} ${month[0]}`, `${weekday[1]} ${date.date()} ${month[1]}`];
}
/** From Sunday on. */
export const weekdays: Pair[] = [
  ['Sunday', 'الأحد'],
  ['Monday', 'الاثنين'],
  ['Tuesday', 'الثلاثاء'],
  ['Wednesday', 'الأربعاء'],
  ['Thursday', 'الخميس'],
  ['Friday', 'الجمعة'],
  ['Saturday', 'السبت'],
];
export const months: Pair[] = [
  ['January', 'يناير'],
  ['February', 'فبراير'],
  ['March', 'مارس'],
  ['April', 'أبريل'],
  ['May', 'مايو'],
  ['June', 'يونيو'],
  ['July', 'يوليو'],
  ['August', 'أغسطس'],
  ['September', 'سبتمبر'],
  ['October', 'أكتوبر'],
  ['November', 'نوفمبر'],
  ['December', 'ديسمبر'],
];
