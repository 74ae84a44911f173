/*
 * Checks cardDigits, formatCardNumber and isIdentityCard as one chain.
 */
import { expect, test } from 'vitest';
import { cardDigits, isIdentityCard } from './patterns';
import { formatCardNumber } from './person';

// The last case has twelve digits, but its year, 2990, is still to come.
test.each([
  ['199012345671', true],
  ['784-1990-1234567-1', true],
  [' \u202a784–1990–1234567–1\u202c ', true],
  ['19901234567', false],
  ['1990123456711', false],
  ['78419901234567', false],
  ['299012345671', false],
])('an identity card typed as %s', (typed, isRight) => {
  expect(isIdentityCard(formatCardNumber(cardDigits(typed)))).toBe(isRight);
});
