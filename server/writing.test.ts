/*
 * Checks that beginningOf frees the long text it was cut from and never halves an emoji.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import { beginningOf } from './writing';

test('what is kept of a long text leaves the rest to be forgotten', () => {
  setFlagsFromString('--expose-gc');
  const used = () => {
    runInNewContext('gc')();
    return process.memoryUsage().heapUsed;
  };
  const before = used();
  // Twenty texts of two million letters: keeping them would far exceed the limit below.
  const names = Array.from({ length: 20 }, (_, i) => beginningOf(`${i}${'a'.repeat(2_000_000)}`, 200));
  expect(used() - before).toBeLessThan(10_000_000);
  expect(names.at(-1)).toHaveLength(200);
});

test('a text isn’t cut in the middle of an emoji', () => {
  // The palm fills places 6 and 7, so a cut at 6 drops it whole.
  expect([6, 7].map(most => beginningOf('نخيل 🌴', most))).toEqual(['نخيل ', 'نخيل 🌴']);
});
