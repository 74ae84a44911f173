import { expect, test } from 'vitest';
import { shown, valueOf, written } from './typedDate';

test('a day is typed and read day first', () => {
  expect(['1', '181', '18122', '18122026'].map(digits => written('date', digits))).toEqual(['1', '18/1', '18/12/2', '18/12/2026']);
  expect([valueOf('date', '1812'), valueOf('date', '18122026'), valueOf('date', '30022026')]).toEqual([undefined, '2026-12-18', '']);
  expect([valueOf('time', '1430'), valueOf('time', '2460')]).toEqual(['14:30', '']);
  expect([shown('2026-12-18'), shown('14:30')]).toEqual(['18/12/2026', '14:30']);
});
