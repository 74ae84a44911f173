/*
 * Translates between the times of a stay as 'HH:mm' and the way the form holds them: an hour key,
 * a minute key and a morning flag for each end. Reading goes through stayOf, which answers with
 * the usual times until HasOwnTimes is set; writing goes through take, which sets it. The checks
 * and the length in words build on stayOf, so they judge the same times that the screens show.
 */
import { inHalfDays, onTheClock } from '../../../common/days';
import { arabicPlurals } from '../../../common/texts';
import { counted, type Pair } from '../../../runtime';
import type { PersonInfoBookChalet } from './model';
import { usualStay, wrongStay, type Stay } from './stay';

type Form = PersonInfoBookChalet;

export const ACT_ChnageToAM = (form: Form) => void (form.IsInTimeAM = true);
export const ACT_ChnageToPM = (form: Form) => void (form.IsInTimeAM = false);
export const ACT_ChnageOutToAM = (form: Form) => void (form.IsOutTimeAM = true);
export const ACT_ChangeOutToPM = (form: Form) => void (form.IsOutTimeAM = false);

// The keys of an enumeration begin with a line: '_9', '_30'.
const read = (hour = '', minute = '', isAM: boolean) => onTheClock(hour.slice(1), minute.slice(1), isAM);
/** As long as nobody has chosen other times, those that are usual on the day. */
export function stayOf(form: Form): Stay {
  const day = form.Date ?? '';
  // Until then the time fields are ignored, whatever they hold, and the answer may change with the
  // day and the clock.
  if (!form.HasOwnTimes) return { day, ...usualStay(day) };
  const { InTimeHr, InTimeMinute, IsInTimeAM, OutTimeHr, OutTimeMinute, IsOutTimeAM } = form;
  return { day, from: read(InTimeHr, InTimeMinute, IsInTimeAM), to: read(OutTimeHr, OutTimeMinute, IsOutTimeAM) };
}
/**
 * Writes both ends even if only one was changed, because HasOwnTimes counts for the whole stay:
 * the other end would otherwise be read from fields that nobody has filled.
 */
function take(form: Form, { from, to }: Stay) {
  const [arrival, departure] = [inHalfDays(from), inHalfDays(to)];
  Object.assign(form, { InTimeHr: `_${arrival.hour}`, InTimeMinute: `_${arrival.minute}` });
  Object.assign(form, { OutTimeHr: `_${departure.hour}`, OutTimeMinute: `_${departure.minute}` });
  (arrival.isAM ? ACT_ChnageToAM : ACT_ChnageToPM)(form);
  (departure.isAM ? ACT_ChnageOutToAM : ACT_ChangeOutToPM)(form);
  form.HasOwnTimes = true;
}
/**
 * The new time has to come after the spread, which would overwrite it with the old one.
 */
export const arriveAt = (form: Form, from: string) => take(form, { ...stayOf(form), from });
export const leaveAt = (form: Form, to: string) => take(form, { ...stayOf(form), to });
/** Whoever goes on books the times that they have seen, also a while later. */
export const keepTimes = (form: Form) => take(form, stayOf(form));
export const wrongTimes = (form: Form) => wrongStay(stayOf(form));

/** 'Your stay: 30 minutes' */
export function lengthOfStay(form: Form): Pair | undefined {
  const stay = stayOf(form);
  // Minutes since midnight: '09:30' gives 9 * 60 + 30 = 570. The slices count on two digits for
  // the hour.
  const [from, to] = [stay.from, stay.to].map(time => Number(time.slice(0, 2)) * 60 + Number(time.slice(3))) as [number, number];
  if (to <= from) return undefined;
  // From 09:00 to 11:30 is 690 - 540 = 150 minutes, so 2 and 30. A part that is 0 is filtered out
  // below: 60 minutes read '1 hour'.
  const [hours, minutes] = [Math.floor((to - from) / 60), (to - from) % 60];
  const english = [hours && (hours === 1 ? '1 hour' : `${hours} hours`), minutes && `${minutes} minutes`].filter(Boolean).join(' ');
  const arabic = [hours && counted(hours, arabicPlurals.hour), minutes && counted(minutes, arabicPlurals.minute)]
    .filter(Boolean)
    .join(' و');
  return [`Your stay: ${english}`, `مدة الإقامة: ${arabic}`];
}
