/*
 * Checks the rules for the times of a stay against a clock with a set time. The first table
 * settles which stays are refused and in which words, the second which times a form shows before
 * and after somebody chooses their own.
 */
import { expect, test, vi } from 'vitest';
import { clock, create } from '../../../runtime';
import { PersonInfoBookChalet } from './model';
import { arriveAt, leaveAt, stayOf, wrongTimes } from './times';

const now = vi.spyOn(clock, 'now').mockReturnValue(new Date('2027-03-01T12:10:00'));

const [yesterday, today, tomorrow] = ['2027-02-28', '2027-03-01', '2027-03-02'];
// The last two rows mark the edge of the 90 days: counting 1 March as the first, 29 May is the
// 90th (31 + 30 + 29) and 30 May is one too many.
test.each([
  [today, '12:00', '13:00', undefined],
  [today, '09:00', '12:00', 'is over'],
  [yesterday, '09:00', '21:00', 'is over'],
  [tomorrow, '07:00', '22:00', undefined],
  [tomorrow, '03:00', '09:00', 'The park is open from 07:00 to 22:00'],
  [tomorrow, '21:00', '22:30', 'The park is open'],
  [tomorrow, '09:00', '09:00', 'after the arrival'],
  ['2027-05-29', '09:00', '12:00', undefined],
  ['2027-05-30', '09:00', '12:00', 'next 90 days'],
] as const)('on %s from %s to %s: %s', (Date, from, to, wrong) => {
  const form = create(PersonInfoBookChalet, { Date });
  arriveAt(form, from);
  leaveAt(form, to);
  expect(stayOf(form)).toEqual({ day: Date, from, to });
  expect(wrongTimes(form)?.[0] ?? '').toContain(wrong ?? '');
  // An empty text is contained in every other, so the line above can't tell that a good stay goes
  // without a complaint; this one does.
  expect(!!wrongTimes(form)).toBe(!!wrong);
});

test.each([
  [tomorrow, '12:10', '09:00', '09:30'],
  [today, '12:10', '12:30', '13:00'],
  [today, '05:40', '07:00', '07:30'],
  [today, '21:29', '21:30', '22:00'],
])('whoever books for %s at %s comes at %s and leaves at %s, until they choose', (Date, time, from, to) => {
  // The parameter Date is a string that hides the built-in class, hence global.Date.
  now.mockReturnValue(new global.Date(`${today}T${time}`));
  const form = create(PersonInfoBookChalet, { Date });
  expect(stayOf(form)).toMatchObject({ from, to });
  // Choosing only the departure fixes the arrival too, so the new day below doesn't bring back its
  // usual times.
  leaveAt(form, '22:00');
  form.Date = '2027-03-05';
  expect(stayOf(form)).toMatchObject({ from, to: '22:00' });
});
