import dayjs from 'dayjs';

/** A day as people read it, '18/12/2026', out of '2026-12-18'. */
export const shown = (value: string) => value.split('-').reverse().join('/');

/** Digits that a person types, day first, with the signs that belong between them. */
export const written = (digits: string) => [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('/');

/** The value that whole digits stand for: nothing yet, or '' where there is no such day. */
export function valueOf(digits: string) {
  if (digits.length < 8) return undefined;
  const value = written(digits).split('/').reverse().join('-');
  return dayjs(value).format('YYYY-MM-DD') === value ? value : '';
}
