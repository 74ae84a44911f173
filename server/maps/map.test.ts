import { expect, test } from 'vitest';
import { routeBetween } from './directions/route';
import { districtLayout } from './ground/blocks';
import { districtAt, districts } from './ground/districts';
import { lineRound } from './ground/houses';
import { plotNumbered, plotsIn } from './ground/plots';
import { metresBetween, positionOf, spotAt } from './ground/sheet';
import type { Request } from '../serve';
import { addressAt, locate } from './addresses';
import { pages } from './index';
import { search } from './search';
import { drawTile } from './tiles/tile';

const at = (lat: number, lng: number) => ({ lat, lng });

test.each([
  ['the middle of the city', at(25.264601, 55.311586), 'Al Baladiya'],
  ['the gate of the beach park', at(25.318255, 55.347574), 'Al Sorvel'],
  ['the first gate of the themed park', at(25.23658, 55.472177), 'Lumeric'],
  ['its furthest car park', at(25.240435, 55.477397), 'Lumeric'],
])('%s lies in its district', (_, position, district) => {
  expect(districtAt(spotAt(position))?.name[0]).toBe(district);
  const back = positionOf(spotAt(position));
  // toSpot only approaches the answer in steps and positionOf rounds to six decimals, so the way
  // back is close rather than exact.
  expect(metresBetween(back, position)).toBeLessThan(1);
});

test('every plot has a number of its own, and is found by it', () => {
  for (const district of districts) {
    const numbers = districtLayout(district)
      .quarters.flatMap(quarter => quarter.blocks)
      .flatMap(plotsIn)
      .map(plot => plot.number);
    expect(new Set(numbers).size).toBe(numbers.length);
    // The last number is in the last block, so finding it takes the right choice among all the
    // blocks before. A district without plots has none to look for.
    const last = numbers.at(-1);
    if (last) expect(plotNumbered(last)?.number).toBe(last);
  }
});

test('a house of two parts has one line round it', () => {
  // The parts overlap in a piece of 2 by 1, which must count once: 12 + 6 - 2 = 16.
  const parts = [
    { from: [0, 0], to: [4, 3] },
    { from: [2, 2], to: [4, 5] },
  ] as const;
  const line = lineRound([...parts]);
  expect(line.at(-1)).toEqual(line[0]);
  // The shoelace formula. slice(1) shifts the index, so line[i] is the spot before [x, y]. The sum
  // is positive only for the direction in which lineRound goes.
  const area = line.slice(1).reduce((sum, [x, y], i) => sum + (line[i]![0] * y - x * line[i]![1]) / 2, 0);
  expect(area).toBe(4 * 3 + 2 * 2);
});

test('an address leads back to its house, in both languages', () => {
  const home = at(25.2646, 55.3118);
  for (const address of addressAt(home)!) expect(metresBetween(locate(address)!, home)).toBeLessThan(60);
  expect(addressAt(at(25.5, 55.1))).toBeUndefined(); // the open sea
});

test('a search finds names by their beginning, and Arabic ones however they are spelled', () => {
  expect(search('lumeric')[0]?.name[0]).toBe('Lumeric Park');
  // The query has a plain alef and a final ya where the district names have other forms of these
  // letters.
  expect(search('الاولي').length).toBeGreaterThan(0);
  expect(search(' ')).toEqual([]);
});

test('a route leads from door to door', () => {
  const [from, to] = [at(25.2646, 55.3116), at(25.2365, 55.4715)];
  const { line, metres, steps } = routeBetween(from, to)!;
  expect(metresBetween(line[0]!, from)).toBeLessThan(200);
  expect(metresBetween(line.at(-1)!, to)).toBeLessThan(1500);
  // No route by road can be shorter than the straight line between its ends.
  expect(metres).toBeGreaterThan(metresBetween(from, to));
  expect(steps[0]?.turn).toBe('start');
});

test('a tile is drawn the same each time, with names in the language that was asked for', () => {
  const tile = { zoom: 14, x: 10_709, y: 7005 };
  expect(drawTile(tile, 'street', 'en')).toBe(drawTile(tile, 'street', 'en'));
  expect(drawTile(tile, 'street', 'en')).toMatch(/Road/);
  expect(drawTile(tile, 'above', 'ar')).toMatch(/طريق/);
});

// 16000 is still below the 16 384 tiles of zoom 14, 99999 isn't. A latitude of -90 is past the 85
// degrees that parsePosition accepts, while 0,0 is a valid position far from the city.
test.each([
  ['/map/tiles/street/en/14/99999/7005.svg', 404],
  ['/map/tiles/street/en/14/16000/16000.svg', 200],
  ['/maps/dir/25.2646,55.3116/-90,-180', 404],
  ['/maps/dir/25.2646,55.3116/0,0', 200],
])('%s takes no more than a moment', async (path, status) => {
  const begun = performance.now();
  const serve = Object.entries(pages!).find(([pattern]) => path.startsWith(pattern.replace('*', '')))![1];
  const reply = await serve({ path, query: new URLSearchParams(), headers: {} } as Request);
  // A page may answer with a bare string or leave out the status; both count as 200.
  expect(typeof reply === 'string' ? 200 : (reply.status ?? 200)).toBe(status);
  expect(performance.now() - begun).toBeLessThan(2000);
});
