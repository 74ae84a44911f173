/*
 * Pins the fees on both sides of each age limit, 5 and 6, 16 and 17, and the second yearly fee
 * that even a free member brings.
 */
import { expect, test } from 'vitest';
import { extraFee, totalFee } from './fees';

test.each([
  ['Spouse', 40, 0],
  ['Companion', 3, 100],
  ['Son', 5, 0],
  ['Son', 6, 60],
  ['Daughter', 16, 60],
  ['Daughter', 17, 80],
] as const)('%s of %i pays %i AED more', (relationship, age, fee) => expect(extraFee(relationship, age)).toBe(fee));

test('a family of any size pays once more what the holder pays', () => {
  expect([[], [0], [0, 100]].map(totalFee)).toEqual([320, 640, 740]);
});
