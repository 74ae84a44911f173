import { reaction } from 'mobx';
import { back, stack } from './stack';

/** Keeps one entry of the browser's history for each open screen, so that its back button closes the top one. */
export function followBack() {
  let at: number = history.state?.at ?? 1; // a page that was loaded again still has the entries of its old screens
  let isMoving = false;

  const follow = () => {
    if (isMoving) return;
    for (; at < stack.length; at++) history.pushState({ at: at + 1 }, '');
    if (at > stack.length) {
      isMoving = true;
      history.go(stack.length - at); // answers with a popstate, later
    }
  };
  const popped = (event: PopStateEvent) => {
    const before = at;
    at = event.state?.at ?? 1;
    if (isMoving) isMoving = false;
    else if (at < before) back(before - at);
    follow(); // going back may have been refused, or it was the forward button
  };
  const typed = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.defaultPrevented) back();
  };

  history.replaceState({ at }, '');
  addEventListener('popstate', popped);
  addEventListener('keydown', typed);
  follow();
  const stop = reaction(
    () => stack.length,
    () => setTimeout(follow), // later: a screen closed and another opened is no move at all
  );
  return () => {
    stop();
    removeEventListener('popstate', popped);
    removeEventListener('keydown', typed);
  };
}
