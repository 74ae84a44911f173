/*
 * Checks how texts of coordinates become points: one reader groups them by outline and drops what
 * it can't read, the other keeps an entry for each part.
 */
import { expect, test } from 'vitest';
import { outlinesIn, pointsIn } from './outlines';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

// In the row with words, "north" and "25.5m" each spoil their pair, so one of three pairs remains.
test.each([
  [
    'two outlines',
    '25.1,55.2,25.3,55.4;25.5,55.6,25.7,55.8',
    false,
    [
      [at(25.1, 55.2), at(25.3, 55.4)],
      [at(25.5, 55.6), at(25.7, 55.8)],
    ],
  ],
  ['a value without a partner', '25.1,55.2,25.3,55.4,25.5', false, [[at(25.1, 55.2), at(25.3, 55.4)]]],
  ['longitude first', '55.2,25.1', true, [[at(25.1, 55.2)]]],
  ['blanks around values, words among them', ' 25.1 , 55.2,north,55.4,25.5m,55.6', false, [[at(25.1, 55.2)]]],
  ['empty parts', ';25.1,55.2;;', false, [[at(25.1, 55.2)]]],
  ['nothing', '', false, []],
])('outlines: %s', (_, text, isReversed, outlines) => {
  expect(outlinesIn(text, isReversed)).toEqual(outlines);
});

test('a point that can’t be read keeps its place, so that the titles still fit', () => {
  // The 9 is ignored, as a part gives its first two values alone.
  expect(pointsIn('25.1,55.2,9;here;25.3,55.4', false)).toEqual([at(25.1, 55.2), undefined, at(25.3, 55.4)]);
});
