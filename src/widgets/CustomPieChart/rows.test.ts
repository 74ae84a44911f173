/*
 * Checks the choice of ink on a colour and how rowsIn deals with broken input.
 */
import { expect, test } from 'vitest';
import { inkOn, rowsIn } from './rows';

// The last two greys are neighbours: between them the better contrast passes from white to black.
test.each([
  ['#ff0000', '#ffffff'],
  ['#00ff00', '#000000'],
  ['#808080', '#ffffff'],
  ['#acacac', '#ffffff'],
  ['#adadad', '#000000'],
])('a value on %s is written in %s', (color, ink) => expect(inkOn(color)).toBe(ink));

test('what is no list of rows draws none', () => {
  expect([undefined, '', '{"value":1}', '[{"value":', 'null'].map(rowsIn)).toEqual(Array(5).fill(undefined));
  expect(rowsIn('[{"value":"x","color":"red\\"/><script>","desc":null}]')).toEqual([{ value: 0, color: '#cccccc', desc: '' }]);
});
