import { cityNow, formatTime } from '../../common/days';
import { clock } from '../../runtime/clock';
import type { Pair } from '../../runtime/language';
import type { Branch } from './model';

/** A ticket for later is for a time of the same day. */
export const laterHours = { from: '07:30', until: '14:30' };
export const isForLater = (time = '') =>
  /^\d\d:[0-5]\d$/.test(time) && time > formatTime(clock.now()) && time >= laterHours.from && time < laterHours.until;

/** Whether a centre is open now. */
export function isOpen({ OpenTime = '', CloseTime = '' }: Branch) {
  const now = formatTime(clock.now());
  return now >= OpenTime && now < CloseTime;
}

const last = '14:00';
/** Whether one of the half hours among which people choose is left. */
export const isLaterOffered = () => isForLater(last);
export const onlyNow: Pair = ['Today only tickets for now are left.', 'بقيت اليوم التذاكر الفورية فقط.'];
export function offeredTimes() {
  const next = formatTime(cityNow().add(1, 'minute').toDate());
  return { min: next > laterHours.from ? next : laterHours.from, max: last };
}
