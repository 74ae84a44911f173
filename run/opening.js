// Stands in the page itself. The app comes in several scripts, and begins when all are there. When one doesn't arrive,
// all are asked for again, which costs nothing for those that have arrived; then the person is told.
(() => {
  const patience = 30_000;
  const scripts = () => [...document.querySelectorAll('script[src]')];
  const tell = () => document.querySelector('.opening [hidden]')?.removeAttribute('hidden');
  const begin = () => __r(0);
  let isLost = false;
  addEventListener('error', ({ target }) => (isLost ||= target.src), true);

  function askAgain() {
    isLost = false;
    for (const { src } of scripts()) {
      const script = Object.assign(document.createElement('script'), { src, async: false });
      document.body.append(script);
    }
    scripts().at(-1).onload = () => (isLost ? tell() : begin());
    scripts().at(-1).onerror = tell;
  }
  addEventListener('DOMContentLoaded', () => (isLost ? setTimeout(askAgain, 1000) : begin()));
  setTimeout(tell, patience);
})();
try {
  // While the scripts are on their way the device's memory is opened, and who is new here gets what home needs of the city.
  if (!localStorage.getItem('session')) fetch('/settings').catch(() => {});
} catch {} // a person can have blocked it
