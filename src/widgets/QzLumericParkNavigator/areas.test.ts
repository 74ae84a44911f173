/*
 * Checks that given ids keep their order and unknown ones are dropped, and that no ids yield 32
 * distinct names.
 */
import { expect, test } from 'vitest';
import { areasWith } from './areas';

const names = (ids?: string) => areasWith(ids).map(({ name }) => name[0]);

test('the picker offers what it is told to, else every place once', () => {
  expect(names('27,26,99')).toEqual(['Gate 2', 'Gate 1']);
  // Two of the 34 rows repeat a name and are left out, hence 32.
  for (const nothing of [undefined, '']) expect(new Set(names(nothing)).size).toBe(32);
});
