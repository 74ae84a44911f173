import { dayInWords, formatTime, inDays, timeRange, today } from '../../../common/days';
import { clock } from '../../../runtime/clock';
import type { Pair } from '../../../runtime/language';

// When places in the beach park can be booked: app and server ask the same questions.

/** The park is open from and to. */
export const parkHours = ['07:00', '22:00'] as const;
/** How many days can be booked, from today on. */
export const daysAhead = 90;

export interface Stay {
  /** 'yyyy-MM-dd' */
  readonly day: string;
  /** 'HH:mm' */
  readonly from: string;
  readonly to: string;
}

const halfHoursUntil = (time: string) => 2 * Number(time.slice(0, 2)) + Math.floor(Number(time.slice(3)) / 30);
const timeAfter = (halfHours: number) => `${String(halfHours >> 1).padStart(2, '0')}:${halfHours % 2 ? '30' : '00'}`;
const [first, last] = [halfHoursUntil(parkHours[0]), halfHoursUntil(parkHours[1]) - 1];

/** Half an hour from nine on; today the next half hour. */
export function usualStay(day: string | undefined): Omit<Stay, 'day'> {
  const next = halfHoursUntil(formatTime(clock.now())) + 1;
  const begins = day === today() ? Math.min(Math.max(next, first), last) : halfHoursUntil('09:00');
  return { from: timeAfter(begins), to: timeAfter(begins + 1) };
}

/** The first and the last day that are offered: today, as long as half an hour of it is left. */
export function daysOffered(): readonly [first: string, last: string] {
  const isOver = formatTime(clock.now()) >= timeAfter(last);
  return [inDays(isOver ? 1 : 0), inDays(daysAhead - 1)];
}

/** What is wrong with a stay, if anything is. */
export function wrongStay({ day, from, to }: Stay): Pair | undefined {
  const [opens, closes] = parkHours;
  const [soonest, latest] = daysOffered();
  if (to <= from) return ['Please choose a departure after the arrival.', 'يرجى اختيار وقت مغادرة بعد وقت الوصول.'];
  if (from < opens || to > closes) {
    const open = timeRange(opens, closes);
    return [
      `The park is open from ${open[0]}. Please choose times within these hours.`,
      `الحديقة مفتوحة ${open[1]}. يرجى اختيار وقت ضمن هذه الساعات.`,
    ];
  }
  if (day > latest) return [`Please choose one of the next ${daysAhead} days.`, `يرجى اختيار أحد الأيام الـ ${daysAhead} القادمة.`];
  if (day < soonest || `${day} ${to}` <= `${today()} ${formatTime(clock.now())}`)
    return ['This time is over. Please choose a later one.', 'انتهى هذا الوقت. يرجى اختيار وقت لاحق.'];
  return undefined;
}

/** 'Chalet 04, Friday 25 December, 09:00 to 21:00' */
export function stayInWords(place: Pair, { day, from, to }: Stay): Pair {
  const [date, times] = [dayInWords(day), timeRange(from, to)];
  return [`${place[0]}, ${date[0]}, ${times[0]}`, `${place[1]}، ${date[1]}، ${times[1]}`];
}
