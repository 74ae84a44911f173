// A browser clicks what lies under the pointer when it is both pressed and released: an overlay that comes up in
// between would swallow the click.

const longest = 1000;
let press = Promise.resolve();

addEventListener(
  'pointerdown',
  () => {
    press = new Promise(done => {
      const end = () => setTimeout(done); // after the click itself
      addEventListener('pointerup', end, { once: true });
      addEventListener('pointercancel', end, { once: true });
      setTimeout(done, longest);
    });
  },
  true,
);

/** Settled when the pointer isn't pressing any more. */
export const released = () => press;
