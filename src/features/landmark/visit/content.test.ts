/*
 * Checks the two clock rules of a visit: the shift from Greenwich to the city, and the bounds of
 * the opening hours.
 */
import { expect, test } from 'vitest';
import { create } from '../../../runtime';
import { isOpen, timeInCity } from './content';
import { PlanVisit } from './model';

// 21 becomes (21 + 3) % 24 + 1 = 1, and 20 becomes 24. Fractions are cut off.
test.each([
  ['09:00:00', '13:00:00'],
  ['21:30:05.120Z', '01:30:05'],
  ['20:15:00', '24:15:00'], // the hour after midnight is the 24th
  ['9:00', undefined],
  ['soon, perhaps', undefined],
  [undefined, undefined],
])('%s at Greenwich is %s in the city', (greenwich, inCity) => expect(timeInCity(greenwich)).toBe(inCity));

// Four hours ahead, 04:59 is 08:59 and 17:00 is 21:00, the first closed minute.
test.each([
  ['04:59', false],
  ['05:00', true],
  ['16:59', true],
  ['17:00', false],
  ['21:00', false],
])('at %s at Greenwich the landmark is open: %s', (time, open) =>
  expect(isOpen(create(PlanVisit, { Opens: '09:00', Closes: '21:00' }), new Date(`2026-12-23T${time}:00Z`))).toBe(open),
);
