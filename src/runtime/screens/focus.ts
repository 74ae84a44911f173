/** In the browser: a control, and all that it stands in. */
export type Place = readonly HTMLElement[];

export const controls = 'button:not([tabindex="-1"]), input, textarea, select, a[href], [tabindex="0"]';

/** Where keyboard and screen reader belong, though something may lie over it just now. */
let place: Place = [];
export const placeNow = () => place;

function around(element: HTMLElement): Place {
  const found = [];
  for (let at: HTMLElement | null = element; at; at = at.parentElement) found.push(at);
  return found;
}
const titleOf = (page: HTMLElement) => page.querySelector<HTMLElement>('[role=heading][aria-level="1"]');

/** If the control has gone meanwhile, what is left around it leads on from there: another control could be a field, or take something away. */
function find([control, ...outside]: Place) {
  if (!control || control.isConnected) return control;
  const box = outside.find(({ isConnected }) => isConnected);
  return box && (titleOf(box) ?? box);
}
export function goTo(to: Place) {
  place = to;
  const next = find(place);
  if (!next) return;
  if (next.tabIndex < 0) Object.assign(next, { tabIndex: -1 }).style.outline = 'none'; // a title can be read, not pressed
  next.focus({ preventScroll: true });
}

/** What has the focus, or has just gone away with it. */
let held: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => {
  held = target as HTMLElement;
  place = around(held);
});
// Who is on the way to another control stays on it, though this one may go away before they arrive.
document.addEventListener('focusout', ({ relatedTarget }) => void (relatedTarget && (held = undefined)), true);
document.addEventListener('focusout', ({ target, relatedTarget }) => {
  const left = target as HTMLElement;
  queueMicrotask(() => {
    if (held === left && left.isConnected) held = undefined;
  });
  if (relatedTarget || left !== place[0] || left.closest('[inert]')) return;
  // Who leaves a field with Enter goes on beside it: the field itself would bring up a phone's keyboard again.
  if (left.matches('input, textarea')) place = place.slice(1);
});
// Only some browsers say that the focus has gone with its control.
new MutationObserver(() => {
  if (!held || held.isConnected) return;
  held = undefined;
  goTo(place);
}).observe(document, { childList: true, subtree: true });

/** A page that opens is read from its title on, and one that comes back from where it was left; unless a field inside has taken the focus. */
export function focusOn(page: HTMLElement, left?: Place) {
  if (page.contains(document.activeElement)) return;
  const title = titleOf(page);
  goTo(left ?? around(title ?? page));
  if (left || title) return;
  // The title can come with the page's first answer.
  const watch = new MutationObserver(() => {
    const late = titleOf(page);
    const isWaiting = place[0] === page;
    if (late && isWaiting) goTo(around(late));
    if (late || !isWaiting) watch.disconnect();
  });
  watch.observe(page, { childList: true, subtree: true });
}

/** Takes a part of the page out of reach, until the returned function is called. */
export function putOutOfReach(element: HTMLElement) {
  element.inert = true;
  return () => {
    element.inert = false;
    if (document.activeElement === document.body) goTo(place);
  };
}
