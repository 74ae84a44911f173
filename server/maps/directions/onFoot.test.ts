/*
 * Checks walks inside the two parks, beside a parked car, from a gate and out of a park. The
 * expected paths, turns and minutes follow from the layout of the ground, so they change with it.
 */
import { expect, test } from 'vitest';
import { gate } from '../../beachpark/facts';
import { placeNumbered } from '../../beachpark/places';
import { LUMERINC_PARK_MAP } from '../../../src/widgets/QzLumericParkNavigator/areas';
import { isWalk, wayOnFoot } from './onFoot';

test('the way from the gate of the beach park to a chalet goes on foot, along its paths', () => {
  const chalet = placeNumbered(104)!.position;
  expect(isWalk(gate, chalet)).toBe(true);
  expect(isWalk(gate, { lat: 25.2646, lng: 55.3116 })).toBe(false);
  const { steps, minutes, line } = wayOnFoot(gate, chalet)!;
  expect(steps.map(({ turn, street: [path] }) => `${turn} ${path}`)).toEqual(['start Gate Path', 'right Garden Path', 'left Palm Path']);
  // At 75 metres a minute, 19 stands for roughly 1,390 to 1,460 metres.
  expect(minutes).toBe(19);
  expect(line.length).toBeGreaterThan(5);
});

test('so do the ways through the themed park, from any gate to any place', () => {
  const [first, ...others] = LUMERINC_PARK_MAP.map(({ latitude: lat, longitude: lng }) => ({ lat, lng }));
  // A false from isWalk fails the comparison too, so this checks both that it is a walk and how
  // long it takes.
  for (const other of others) expect(isWalk(first!, other) && wayOnFoot(first!, other)!.minutes).toBeLessThan(25);
});

test.each([
  ['in a park', { lat: 25.2375, lng: 55.4728 }],
  ['in town', { lat: 25.269, lng: 55.3304 }],
])('whoever stands near their car %s is led straight to it', (_, car) => {
  // 0.0001 degrees of latitude are about 11 metres, so a detour along a path or street would
  // exceed 15.
  expect(wayOnFoot({ ...car, lat: car.lat + 0.0001 }, car)!.metres).toBeLessThan(15);
});

test('whoever stands at a gate starts on the street, and doesn’t continue on it', () => {
  expect(wayOnFoot({ ...gate, lat: gate.lat + 0.0001 }, { lat: 25.31, lng: 55.36 })!.steps[0]).toMatchObject({
    turn: 'start',
    street: ['Corniche Road', expect.anything()],
  });
});

test.each([
  ['in the open', { lat: 25.225836, lng: 55.480293 }, ['start Glass House Path', 'on the open ground']],
  [
    'in a street',
    { lat: 25.245401, lng: 55.463487 },
    ['start Glass House Path', 'right Orchard Ring', 'on the open ground', 'on Ghaf Road', 'left Street 135', 'left Street 131'],
  ],
])('whoever has parked %s leaves the park by a gate', (_, car, way) => {
  // After the gate the way outside begins anew, but its first step reads "on", as only the very
  // first may read "start".
  const { steps, minutes } = wayOnFoot({ lat: 25.237633, lng: 55.47238 }, car)!;
  expect(steps.map(({ turn, street: [name] }) => `${turn} ${name}`)).toEqual(way);
  expect(minutes).toBeLessThan(25);
});
