import { afterEach, expect, test, vi } from 'vitest';
import { beginSession, sessionOf } from './sessions';

afterEach(() => void vi.useRealTimers());

test('a session lasts while its app is used now and then; what earlier openings have left behind ends', () => {
  vi.useFakeTimers();
  const days = (count: number) => vi.advanceTimersByTime(count * 24 * 60 * 60_000);
  const [earlier, last] = [beginSession('one'), beginSession('one')];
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
