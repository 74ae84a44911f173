/*
 * Removes a blurred and a focused button in turn, to see where the focus goes.
 */
import { expect, test } from 'vitest';
import './focus';

test('whoever is at a control that goes away goes on at its page’s title; whoever has left it stays where they are', async () => {
  document.body.innerHTML = '<div><h1 role="heading" aria-level="1">Fines</h1><button>Search</button><button>Pay</button></div>';
  const [left, held] = document.querySelectorAll('button');
  left!.focus();
  left!.blur();
  // Lets focusout's microtask forget the button while it is still connected; removed sooner, it
  // would count as held.
  await Promise.resolve();
  left!.remove();
  await new Promise(done => setTimeout(done));
  expect(document.activeElement).toBe(document.body);

  held!.focus();
  held!.remove();
  await expect.poll(() => document.activeElement?.tagName).toBe('H1');
});
