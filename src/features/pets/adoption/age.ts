/*
 * Turns a birth date into whole months, and months into words in both languages. A text that isn't
 * a proper date gives undefined, which callers must tell apart from 0 months.
 */
import { cityNow } from '../../../common/days';
import { arabicPlurals } from '../../../common/texts';
import dayjs from 'dayjs';
import { counted, type Pair } from '../../../runtime/language';

/** A day in the shelter's book, 'yyyy-MM-dd'; it isn't always one. */
export function dayOfBirth(birthDate = '') {
  // The text must come back unchanged, since dayjs moves impossible days on: '2023-02-31' becomes
  // 2023-03-03 and is refused.
  const day = dayjs(birthDate);
  return day.format('YYYY-MM-DD') === birthDate ? day : undefined;
}
export const monthsSince = (birthDate?: string) => dayOfBirth(birthDate) && cityNow().diff(dayOfBirth(birthDate), 'month');

const plural = (count: number, one: string) => (count === 1 ? `1 ${one}` : `${count} ${one}s`);
/** '2 years 4 months': a puppy isn't 0. */
export function ageInWords(age: number): Pair {
  // 28 months give 2 and 4. A part that is 0 is dropped below, so 12 reads '1 year'.
  const [years, months] = [Math.floor(age / 12), age % 12];
  if (age < 1) return ['less than a month', 'أقل من شهر'];
  return [
    [years && plural(years, 'year'), months && plural(months, 'month')].filter(Boolean).join(' '),
    [years && counted(years, arabicPlurals.year), months && counted(months, arabicPlurals.month)].filter(Boolean).join(' و'),
  ];
}
