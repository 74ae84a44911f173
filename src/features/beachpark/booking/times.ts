import { between, dayInWords, inHalfDays, onTheClock, timed, today } from '../../../common/days';
import { forms } from '../../../common/texts';
import { clock, counted, type Pair } from '../../../runtime';
import type { PersonInfoBookChalet } from './model';

type Form = PersonInfoBookChalet;

export const ACT_ChnageToAM = (form: Form) => void (form.IsInTimeAM = true);
export const ACT_ChnageToPM = (form: Form) => void (form.IsInTimeAM = false);
export const ACT_ChnageOutToAM = (form: Form) => void (form.IsOutTimeAM = true);
export const ACT_ChangeOutToPM = (form: Form) => void (form.IsOutTimeAM = false);

// The keys of an enumeration begin with a line: '_9', '_30'.
const read = (hour = '', minute = '', isAM: boolean) => onTheClock(hour.slice(1), minute.slice(1), isAM);
export const arrival = ({ InTimeHr, InTimeMinute, IsInTimeAM }: Form) => read(InTimeHr, InTimeMinute, IsInTimeAM);
export const departure = ({ OutTimeHr, OutTimeMinute, IsOutTimeAM }: Form) => read(OutTimeHr, OutTimeMinute, IsOutTimeAM);
export function arriveAt(form: Form, time: string) {
  const { hour, minute, isAM } = inHalfDays(time);
  Object.assign(form, { InTimeHr: `_${hour}`, InTimeMinute: `_${minute}` });
  (isAM ? ACT_ChnageToAM : ACT_ChnageToPM)(form);
}
export function leaveAt(form: Form, time: string) {
  const { hour, minute, isAM } = inHalfDays(time);
  Object.assign(form, { OutTimeHr: `_${hour}`, OutTimeMinute: `_${minute}` });
  (isAM ? ACT_ChnageOutToAM : ACT_ChangeOutToPM)(form);
}
/** What is wrong with the times of a stay, if anything is. */
export function wrongTimes(form: Form): Pair | undefined {
  if (departure(form) <= arrival(form)) return ['Please choose a departure after the arrival.', 'يرجى اختيار وقت مغادرة بعد وقت الوصول.'];
  if (`${form.Date} ${departure(form)}` <= `${today()} ${timed(clock.now())}`)
    return ['This time is over. Please choose a later one.', 'انتهى هذا الوقت. يرجى اختيار وقت لاحق.'];
  return undefined;
}

export const timesInWords = (form: Form) => between(arrival(form), departure(form));
/** What somebody is about to book: 'Chalet 04, Friday 25 December, 09:00 to 21:00' */
export function stayInWords(place: { PlaceDetailedName?: string; PlaceDetailedNameAr?: string } | undefined, form: Form): Pair {
  const [day, times] = [dayInWords(form.Date!), timesInWords(form)];
  return [`${place?.PlaceDetailedName}, ${day[0]}, ${times[0]}`, `${place?.PlaceDetailedNameAr}، ${day[1]}، ${times[1]}`];
}

/** 'Your stay: 30 minutes' */
export function lengthOfStay(form: Form): Pair | undefined {
  const [from, to] = [arrival(form), departure(form)].map(time => Number(time.slice(0, 2)) * 60 + Number(time.slice(3))) as [
    number,
    number,
  ];
  if (to <= from) return undefined;
  const [hours, minutes] = [Math.floor((to - from) / 60), (to - from) % 60];
  const english = [hours && (hours === 1 ? '1 hour' : `${hours} hours`), minutes && `${minutes} minutes`].filter(Boolean).join(' ');
  const arabic = [hours && counted(hours, forms.hour), minutes && counted(minutes, forms.minute)].filter(Boolean).join(' و');
  return [`Your stay: ${english}`, `مدة الإقامة: ${arabic}`];
}
