/*
 * Runs the timer widget in a real React root on a fake clock and checks its face and how often its
 * action runs. `show` renders it on the root screen, `pass` lets time go by inside React's `act`,
 * so effects and state are settled before the next check.
 */
import { act as settled } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ScreenContext } from '../../runtime/screens/source';
import { open, setRootScreens, stack } from '../../runtime/screens/stack';
import type { Attribute } from '../widget';
import { QzTimerWidget } from './index';

const page = document.body.appendChild(document.createElement('div'));
const execute = vi.fn(async () => {});
const given = (value: number) => ({ status: 'available', value: String(value) }) as Attribute;
const face = () => page.querySelector('[role=timer]')!.textContent;
const pass = (time: number) => settled(() => vi.advanceTimersByTimeAsync(time));

let root: Root;
async function show(duration: number) {
  // Fills the stack anew, so that `stack[0]` is there to be the widget's screen and is on top.
  setRootScreens('Home');
  await settled(() =>
    root.render(
      <ScreenContext value={stack[0]!}>
        <QzTimerWidget totalDuration={given(duration)} redAlert={given(1000)} timerCompleted={{ canExecute: true, execute }} />
      </ScreenContext>,
    ),
  );
}
beforeEach(() => {
  // Tells React that updates are wrapped in `act`; without it React warns about them.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  vi.useFakeTimers();
  execute.mockClear();
  root = createRoot(page);
});
afterEach(async () => {
  await settled(() => root.unmount());
  vi.useRealTimers();
});

// Parts of a second are cut off, not rounded: 1499 ms shows one second and 999 none. Hours may
// grow past two digits.
test.each([
  [3_725_000, '01:02:05'],
  [360_000_000, '100:00:00'],
  [1_499, '00:00:01'],
  [999, '00:00:00'],
])('%i milliseconds are shown as %s', async (duration, shown) => {
  await show(duration);
  expect(face()).toBe(shown);
});

test('the end time decides, though the phone slept meanwhile', async () => {
  await show(60_000);
  await pass(10_000);
  expect(face()).toBe('00:00:50');
  // Moves the clock without firing an interval. It now stands 59.6 s after the start, and the next
  // tick finds less than the last half second left, which counts as zero.
  vi.setSystemTime(Date.now() + 49_600); // no timer ran
  await pass(100);
  expect(face()).toBe('00:00:00');
  await pass(5_000);
  expect(execute).toHaveBeenCalledTimes(1);
});

// With 300 ms the face is at zero from the first tick, but the end is held back until 500 ms after
// the beginning: not yet at 400, done by 600.
test('a short countdown still takes half a second', async () => {
  await show(300);
  await pass(400);
  expect(execute).not.toHaveBeenCalled();
  await pass(200);
  expect(execute).toHaveBeenCalledTimes(1);
});

test('it ends in time beneath another screen, and only once', async () => {
  await show(5_000);
  // The widget now lies beneath and ticks once a second instead of ten times.
  await settled(() => (open as (name: string) => void)('Other'));
  await pass(4_000);
  expect(execute).not.toHaveBeenCalled();
  await pass(1_000);
  expect(execute).toHaveBeenCalledTimes(1);
  // Coming back on top changes the pace again, which must not start a finished countdown anew.
  await settled(() => stack.at(-1)!.close());
  await pass(5_000);
  expect(execute).toHaveBeenCalledTimes(1);
});
