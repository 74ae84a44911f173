import dayjs from 'dayjs';

type Mode = 'date' | 'time';
/** A day as people read it, '18/12/2026', out of '2026-12-18'; a time stays '14:30'. */
export const shown = (value: string) => value.split('-').reverse().join('/');

/** Digits that a person types, day first, with the signs that belong between them. */
export const written = (mode: Mode, digits: string) =>
  [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join(mode === 'date' ? '/' : ':');

/** The value that whole digits stand for: nothing yet, or '' where there is no such day or time. */
export function valueOf(mode: Mode, digits: string) {
  if (digits.length < (mode === 'date' ? 8 : 4)) return undefined;
  const value = written(mode, digits).split('/').reverse().join('-');
  const isThere = mode === 'date' ? dayjs(value).format('YYYY-MM-DD') === value : /^([01]\d|2[0-3]):[0-5]\d$/.test(value);
  return isThere ? value : '';
}
