/** Where keyboard and screen reader belong in the browser, though something may lie over it just now. */
let place: HTMLElement | null = null;
const go = () => place?.focus({ preventScroll: true });

/** The focus goes to what has just opened, unless a field inside has taken it. */
export function focusOn(element: HTMLElement) {
  const { activeElement } = document;
  place = element.contains(activeElement) ? (activeElement as HTMLElement) : element;
  go();
}

/** Takes a part of the page out of reach, until the returned function is called. */
export function putOutOfReach(element: HTMLElement) {
  const { activeElement } = document;
  if (element.contains(activeElement)) place = activeElement as HTMLElement;
  element.inert = true;
  return () => {
    element.inert = false;
    if (document.activeElement === document.body) go();
  };
}
