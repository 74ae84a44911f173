import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { newCode, useCode } from './codes';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a one-time code is good once, for its own purpose', () => {
  const code = newCode('a');
  expect(useCode('b', code)).toBe(false);
  expect(useCode('a', code)).toBe(true);
  expect(useCode('a', code)).toBe(false);
});

test('five wrong tries, five minutes or a newer code end it', () => {
  const tried = newCode('a');
  for (let i = 0; i < 5; i++) useCode('a', 'wrong');
  expect(useCode('a', tried)).toBe(false);

  const first = newCode('a');
  const second = newCode('a');
  if (first !== second) expect(useCode('a', first)).toBe(false);

  vi.advanceTimersByTime(5 * 60_000 + 1);
  expect(useCode('a', second)).toBe(false);
});

test('whoever guesses over and over has to wait, with any code', () => {
  for (let i = 0; i < 10; i++) {
    newCode(`c${i}`);
    useCode(`c${i}`, 'wrong', 'somebody');
  }
  expect(useCode('c', newCode('c'), 'somebody')).toBe(false);
  expect(useCode('c', newCode('c'), 'somebody else')).toBe(true);
  vi.advanceTimersByTime(15 * 60_000 + 1);
  expect(useCode('c', newCode('c'), 'somebody')).toBe(true);
});
