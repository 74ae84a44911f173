/*
 * Checks how a placement's style maps are laid over a widget's defaults; the cases share one
 * defaults object.
 */
import { expect, test } from 'vitest';
import { flattenStyles } from './widget';

const defaults = { container: {}, image: { width: 10, height: 10 } };

test.each([
  ['no classes', undefined, defaults],
  ['an absent entry', [undefined], defaults],
  [
    'unknown elements are dropped',
    [{ image: { width: 20 } }, { image: { height: 5 }, caption: { color: 'red' } }],
    { container: {}, image: { width: 20, height: 5 } },
  ],
  ['the later one wins', [{ image: { width: 1 } }, { image: { width: 2 } }], { container: {}, image: { width: 2, height: 10 } }],
])('style merge: %s', (_, style, merged) => {
  expect(flattenStyles(defaults, style)).toEqual(merged);
  // The merge has to build new objects: writing into the defaults would carry one case's width
  // into the next.
  expect(defaults.image).toEqual({ width: 10, height: 10 });
});
