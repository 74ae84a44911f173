// A browser clicks what lies under the pointer when it is both pressed and released: an overlay that comes up in
// between would swallow the click. A finger's press is heard after the finger was lifted, as that of a mouse; only then
// the field before is left.

import { doubleTap } from './doubleTap';

const longest = 1000;
let press = Promise.resolve();
let last: MouseEvent | undefined;

const pressed = (begun: MouseEvent) => {
  last = begun;
  press = new Promise(done => {
    const isOver = new AbortController();
    const end = () => {
      isOver.abort();
      setTimeout(done); // after the click itself
    };
    for (const way of ['mouseup', 'pointercancel']) addEventListener(way, end, { signal: isOver.signal, capture: true });
    setTimeout(done, longest);
  });
};
/** Has to be called before the press that is waited for. */
export function watchPresses() {
  for (const begin of ['pointerdown', 'mousedown'] as const) addEventListener(begin, pressed, true);
}

/** Settled when nothing is being pressed any more. */
export const whenReleased = () => press;

const reach = 24;
let latest: HTMLElement | undefined;
/** The second half of a double tap must not press what the first half has brought up: for a moment nothing can be pressed there. */
export function guardLastPress() {
  const rest = last ? last.timeStamp + doubleTap - performance.now() : 0;
  if (rest <= 0) return;
  const { clientX, clientY } = last!;
  const guard = document.createElement('div');
  guard.style.cssText = `position: fixed; z-index: 9999; left: ${clientX - reach}px; top: ${clientY - reach}px; width: ${2 * reach}px; height: ${2 * reach}px`;
  guard.onmousedown = event => event.preventDefault(); // the field that the page has opened with keeps the focus
  guard.ontouchstart = () => void (guard.style.pointerEvents = 'none'); // a finger that moves scrolls the page
  guard.ontouchend = () => void (guard.style.pointerEvents = 'auto');
  latest?.remove(); // one press can close a message and open a page: a finger that moves would be held by a second guard
  latest = guard;
  document.body.append(guard);
  setTimeout(() => guard.remove(), rest);
}
