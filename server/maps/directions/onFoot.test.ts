import { expect, test } from 'vitest';
import { gate } from '../../beachpark/facts';
import { placeNumbered } from '../../beachpark/places';
import { LUMERINC_PARK_MAP } from '../../../src/widgets/QzLumericParkNavigator/areas';
import { isWalk, walkBetween } from './onFoot';

test('the way from the gate of the beach park to a chalet goes on foot, along its paths', () => {
  const chalet = placeNumbered(104)!.position;
  expect(isWalk(gate, chalet)).toBe(true);
  expect(isWalk(gate, { lat: 25.2646, lng: 55.3116 })).toBe(false);
  const { steps, minutes, line } = walkBetween(gate, chalet)!;
  expect(steps.map(({ turn, street: [path] }) => `${turn} ${path}`)).toEqual(['start Gate Path', 'right Garden Path', 'left Palm Path']);
  expect(minutes).toBe(19);
  expect(line.length).toBeGreaterThan(5);
});

test('so do the ways through the themed park, from any gate to any place', () => {
  const [first, ...others] = LUMERINC_PARK_MAP.map(({ latitude: lat, longitude: lng }) => ({ lat, lng }));
  for (const other of others) expect(isWalk(first!, other) && walkBetween(first!, other)!.minutes).toBeLessThan(25);
});
