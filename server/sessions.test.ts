/*
 * Checks how long sessions and their remembered calls last. The tests share the module's state, so
 * sessions begun in one are still counted in the next. Beginning a session is also what sets off
 * the clearing of unused ones.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { PortalUser } from '../src/common/model';
import { create } from '../src/runtime/objects';
import { internals } from '../src/runtime/objects/types';
import { beginSession, rememberCall, sessionOf } from './sessions';

afterEach(() => void vi.useRealTimers());

test('a session lasts while its app is used now and then; what earlier openings have left behind ends', () => {
  vi.useFakeTimers();
  const days = (count: number) => vi.advanceTimersByTime(count * 24 * 60 * 60_000);
  const [earlier, last] = [beginSession('one'), beginSession('one')];
  // Looking counts as use: sessionOf renews usedAt, so at the second clearing the survivor is 59
  // days unused, not 61, and stays within its 60.
  const lives = () => [earlier, last].map(({ token }) => !!sessionOf(token));
  days(2);
  beginSession('another');
  expect(lives()).toEqual([false, true]);
  days(59);
  beginSession('another');
  expect(lives()).toEqual([false, true]);
  days(61);
  beginSession('another');
  expect(lives()).toEqual([false, false]);
});

test('many phones leave no more behind than one city can hold, and who has left least keeps it', () => {
  const [modest, ...greedy] = Array.from({ length: 20 }, (_, i) => beginSession(`phone ${i}`));
  const thing = create(PortalUser);
  for (const { peer } of greedy) peer.addShared([thing]);
  rememberCall(modest!, 'a request', 2000);
  // Each call fits its session's own 50,000,000, but 19 of them make 760,000,000, beyond the
  // shared budget of 500,000,000.
  for (const session of greedy) rememberCall(session, 'photos', 40_000_000);
  const sizes = greedy.flatMap(({ recentCalls }) => recentCalls.map(({ size }) => size));
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThanOrEqual(550_000_000);
  expect(modest!.recentCalls).toHaveLength(1);
  const named = { value: { $: thing[internals].id }, objects: [], no: 1 };
  for (const { recentCalls, peer } of greedy) expect(!!peer.unpack(named)).toBe(!!recentCalls.length); // ids take room too
});
