/*
 * Checks which days and times let a report pass from its third step to the last. The clock is
 * fixed, a small transport stands in for the two server checks, and the page stack shows whether a
 * page was opened. Both are reset after each case.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '../../../runtime';
import { create } from '../../../runtime/objects';
import { setTransport } from '../../../runtime/objects/actions';
import { stack } from '../../../runtime/screens/stack';
import { StrayDemo_Entity } from './model';
import { ACT_ReportStray_Location } from './report';

afterEach(() => {
  vi.restoreAllMocks();
  stack.clear();
});

test.each([
  ['2026-12-24', '14:00', 'just now', 1],
  ['2026-12-24', '14:30', 'still to come', 0],
  ['2026-12-23', '23:30', 'late yesterday', 1],
  ['2026-11-01', '09:00', 'too long ago', 0],
  [undefined, '09:00', 'no day', 0],
])('an animal found on %s at %s, %s, leads on or not', async (Date, Time, _, opened) => {
  // The parameter Date hides the built-in class, hence globalThis.
  vi.spyOn(clock, 'now').mockReturnValue(new globalThis.Date('2026-12-24T14:07:00'));
  // ISO days compare as text in calendar order, so '2026-11-01' is refused and '2026-12-23'
  // passes.
  setTransport(async (name, given) => {
    const { Date } = given as { Date: string };
    return name === 'Pimzo.MF_Date_Validation' ? Date > '2026-11-24' : Date === '2026-12-24';
  });
  // TimeValidation starts at 1, as if an earlier try had failed, so the good cases also prove that
  // it is set back.
  const report = create(StrayDemo_Entity, { Date, Time, TimeValidation: 1 });
  await ACT_ReportStray_Location(report);
  expect([stack.length, report.LocationTime_Validation]).toEqual([opened, !opened]);
});
