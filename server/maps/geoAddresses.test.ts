/*
 * Checks with fixed numbers that geo-addresses lead to the expected buildings, neighbours and side
 * of the border.
 */
import { expect, test } from 'vitest';
import { geoAddressesNear, geoAddressNumbered, isAbroad } from './geoAddresses';

// 1000000000 means 30 km and 40 km before the origin, where nothing is found; nine digits fail the
// pattern.
test.each([
  ['2229640810', 'Acacia Street - Building 33 - Al Marsa - Varno'],
  ['2229840812', 'Acacia Street - Building 33 - Al Marsa - Varno'], // another corner of the same plot
  ['3012345678', 'Varno Frame - Al Hadiqa - Varno'], // stands in a park
  ['1000000000', undefined],
  ['222964081', undefined],
])('%s is %s', (number, address) => expect(geoAddressNumbered(number)?.address[0]).toBe(address));

test('a building is the first of those near it; beyond the border lies another emirate', () => {
  const home = geoAddressNumbered('5149345285')!;
  const near = geoAddressesNear(home.position);
  expect([near[0]!.number, new Set(near.map(({ number }) => number)).size]).toEqual([home.number, 5]);
  // 68100 lies beyond the border of 65000, 51493 does not.
  expect([isAbroad('6810045000'), isAbroad(home.number)]).toEqual([true, false]);
});
