/*
 * Pins how typed digits gain slashes and become a date value.
 */
import { expect, test } from 'vitest';
import { shown, valueOf, written } from './typedDate';

test('a day is typed and read day first', () => {
  expect(['1', '181', '18122', '18122026'].map(written)).toEqual(['1', '18/1', '18/12/2', '18/12/2026']);
  // 30 February rolls over to 2 March, so the comparison fails and gives ''.
  expect([valueOf('1812'), valueOf('18122026'), valueOf('30022026')]).toEqual([undefined, '2026-12-18', '']);
  expect(shown('2026-12-18')).toBe('18/12/2026');
});
