// A browser clicks what lies under the pointer when it is both pressed and released: an overlay that comes up in
// between would swallow the click. A finger's press is heard after the finger was lifted, as that of a mouse; only then
// the field before is left.

const longest = 1000;
let press = Promise.resolve();

const pressed = () => {
  press = new Promise(done => {
    for (const end of ['mouseup', 'pointercancel']) addEventListener(end, () => setTimeout(done), { once: true, capture: true }); // after the click itself
    setTimeout(done, longest);
  });
};
/** Has to be called before the press that is waited for. */
export function watchPresses() {
  for (const begin of ['pointerdown', 'mousedown']) addEventListener(begin, pressed, true);
}

/** Settled when nothing is being pressed any more. */
export const released = () => press;
