/*
 * Runs `openAddress` against a faked `window.open` that refuses a given number of times, and
 * answers each message the person then gets.
 */
import { expect, test, vi } from 'vitest';
import { questions } from '../screens/messages';
import { openAddress } from './addresses';

const page = 'https://city.example/';

test.each([
  ['at once', 0, []],
  ['after another tap', 1, [/^The page is ready/]],
  ['nowhere, and the person is told', 2, [/^The page is ready/, /^This browser opens no new window/]],
])('a page opens %s', async (_, refusals, said) => {
  const opened = { opener: window };
  const open = vi.spyOn(window, 'open').mockReturnValue(opened as Window);
  // These nulls are used up first; later calls get `opened`.
  for (let time = 0; time < refusals; time++) open.mockReturnValueOnce(null);
  const isOver = openAddress(page);
  for (const text of said) {
    await expect.poll(() => questions[0]?.text[0]).toMatch(text);
    questions[0]!.answer(0);
  }
  expect(await isOver).toBe(true);
  // With two refusals `opened` was never handed out, so its opener stays.
  expect(opened.opener).toBe(refusals < 2 ? null : window);
});
