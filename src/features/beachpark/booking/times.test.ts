import { expect, test, vi } from 'vitest';
import { clock, create } from '../../../runtime';
import { PersonInfoBookChalet } from './model';
import { arrival, arriveAt, wrongTimes } from './times';

vi.spyOn(clock, 'now').mockReturnValue(new Date('2027-03-01T12:10:00'));

const [yesterday, today, tomorrow] = ['2027-02-28', '2027-03-01', '2027-03-02'];
test.each([
  [today, '_12', 'PM', '_1', 'PM', undefined],
  [today, '_9', 'AM', '_12', 'PM', 'is over'],
  [yesterday, '_9', 'AM', '_9', 'PM', 'is over'],
  [tomorrow, '_9', 'AM', '_12', 'PM', undefined],
  [tomorrow, '_12', 'AM', '_9', 'AM', undefined],
  [tomorrow, '_9', 'AM', '_12', 'AM', 'after the arrival'],
  [tomorrow, '_9', 'AM', '_9', 'AM', 'after the arrival'],
] as const)('on %s from %s %s to %s %s', (Date, InTimeHr, arrives, OutTimeHr, leaves, wrong) => {
  const form = create(PersonInfoBookChalet, {
    Date,
    InTimeHr,
    InTimeMinute: '_00',
    IsInTimeAM: arrives === 'AM',
    OutTimeHr,
    OutTimeMinute: '_00',
    IsOutTimeAM: leaves === 'AM',
  });
  expect(wrongTimes(form)?.[0] ?? '').toContain(wrong ?? '');
  expect(!!wrongTimes(form)).toBe(!!wrong);
});

test.each([
  ['00:30', '_12', true],
  ['09:00', '_9', true],
  ['12:00', '_12', false],
  ['21:30', '_9', false],
])('an arrival at %s is kept by half days', (time, InTimeHr, IsInTimeAM) => {
  const form = create(PersonInfoBookChalet);
  arriveAt(form, time);
  expect(form).toMatchObject({ InTimeHr, IsInTimeAM });
  expect(arrival(form)).toBe(time);
});
