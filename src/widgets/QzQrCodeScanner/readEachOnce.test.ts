/*
 * Plays short films of codes to `readEachOnce` on a fake clock and compares which codes were dealt
 * with, and in what order. One character is what the camera sees for 200 ms, a space is nothing.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { readEachOnce } from './readEachOnce';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** What the camera sees in each fifth of a second; dealing with a code takes the given time. */
async function dealt(film: string, takes = 0) {
  const codes: string[] = [];
  const read = readEachOnce(async code => {
    codes.push(code);
    await new Promise(done => setTimeout(done, takes));
  });
  for (const code of film) {
    // Not awaited, as a camera doesn't wait either: the next code comes while one is still being
    // dealt with.
    if (code !== ' ') void read(code);
    await vi.advanceTimersByTimeAsync(200);
  }
  return codes.join('');
}

// In the fourth film A is last seen at 200 ms and again at 2000 ms. These 1800 ms exceed the
// period of 1500, so it counts twice.
test.each([
  ['a code that stays counts once', 'AAAAAAAAAAAAAAAAAAAA', 0, 'A'],
  ['also when dealing with it takes long', 'AAAAAAAAAAAAAAAAAAAA', 3000, 'A'],
  ['one that shakes a little has stayed', 'AA A  A   AAAA    AA', 0, 'A'],
  ['one that comes again counts again', 'AA        AA', 0, 'AA'],
  ['another waits until the first is dealt with', 'ABBBBBBBBBBBBBBB', 2000, 'AB'],
  ['and is dropped when it is gone by then', 'ABBB            ', 2000, 'A'],
  ['two side by side count once each', 'ABABABABABABABABABABABAB', 0, 'AB'],
])('%s', async (_, film, takes, codes) => {
  expect(await dealt(film, takes)).toBe(codes);
});
