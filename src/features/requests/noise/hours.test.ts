/*
 * Pins the edges of the reporting hours to the second: 20:00:00 and the closing hour itself count
 * as open, one second past closing doesn't, and Saturday and Sunday close at seven.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { isNoiseReportOpen } from './hours';

test.each([
  ['2026-12-22T19:59:59', false], // a Tuesday
  ['2026-12-22T20:00:00', true],
  ['2026-12-23T06:00:00', true],
  ['2026-12-23T06:00:01', false],
  ['2026-12-26T06:30:00', true], // a Saturday
  ['2026-12-27T07:00:00', true],
  ['2026-12-27T07:00:01', false],
  ['2026-12-26T19:00:00', false],
  ['2026-12-28T06:30:00', false],
])('noise at %s is reported: %s', (time, isOpen) => {
  expect(isNoiseReportOpen(dayjs(time))).toBe(isOpen);
});
