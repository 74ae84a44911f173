/*
 * Checks that areaIn formats numbers, with or without unit, and keeps other text.
 */
import { expect, test } from 'vitest';
import { areaIn } from './area';

test.each([
  ['1188', '1,188 m²'],
  ['1188 متر مربع', '1,188 m²'],
  ['two plots', 'two plots'],
])('the area "%s" is shown as %s', (written, shown) => {
  expect(areaIn(written)[0]).toBe(shown);
});
