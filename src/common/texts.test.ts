/*
 * Checks entries of arabicPlurals through counted.
 */
import { expect, test } from 'vitest';
import { counted } from '../runtime/language';
import { arabicPlurals } from './texts';

test('Arabic counts in five forms, and in a sixth for two after a preposition', () => {
  // The last two digits decide: 103 counts like 3, while 100 takes the form other.
  const days = [1, 2, 3, 10, 11, 100, 103, 1.5].map(days => counted(days, arabicPlurals.day));
  expect(days).toEqual(['يوم واحد', 'يومان', '3 أيام', '10 أيام', '11 يومًا', '100 يوم', '103 أيام', '1.5 يوم']);
  // The third argument asks for the form after a preposition.
  expect([arabicPlurals.hour, arabicPlurals.workingDay].map(form => counted(2, form, true))).toEqual(['ساعتين', 'يومي عمل']);
});
