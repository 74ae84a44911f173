/*
 * Tries both rules on texts at their limits and just beyond, such as user ids of 30 and 31
 * characters.
 */
import { expect, test } from 'vitest';
import { isPassword, isUserId } from './rules';

test.each([
  [isUserId, ['noor.s', 'N_1.23', 'a'.repeat(30)], ['noor', 'noor saleh', 'noor.saleh_', 'noor-saleh', 'a'.repeat(31)]],
  [
    isPassword,
    ['Noor@2026', 'aB3$5678', 'aB3$56789012', 'aB3$#6789'],
    ['aB3$567', 'aB3$567890123', 'ab3$5678', 'AB3$5678', 'aBc$defg', 'aB3#5678', 'aB3$ 5678'],
  ],
])('%o takes the whole text or nothing', (isFine, right, wrong) => {
  // Comparing lists makes a failure name the misjudged texts.
  expect(right.filter(text => !isFine(text))).toEqual([]);
  expect(wrong.filter(isFine)).toEqual([]);
});
