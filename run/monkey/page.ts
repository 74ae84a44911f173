// What runs in the page itself, and so must hold all that it needs.

/** What the page shows and what a finger can reach. */
export function readPage() {
  // checkVisibility doesn't look at inert, so that is asked apart, up through all ancestors. What
  // is fully transparent, or hidden by visibility, counts as not shown.
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true, opacityProperty: true, contentVisibilityAuto: true }) &&
    !element.closest('[inert]');
  const tappable =
    'button,a[href],input,select,textarea,iframe,summary,[role=button],[role=link],[role=tab],[role=checkbox],[role=radio],[role=switch],[role=combobox],[role=slider]';
  const reached = [...document.querySelectorAll<HTMLInputElement>(tappable)].filter(element => {
    if (!isShown(element) || element.disabled || element.ariaDisabled === 'true') return false;
    const { left, top, width, height } = element.getBoundingClientRect();
    // The point is measured within the window, and elementFromPoint gives null outside it, so a
    // control scrolled out of sight doesn't count as reached.
    const hit = width && height && document.elementFromPoint(left + width / 2, top + height / 2);
    // A hit inside the control counts, such as the icon in a button. So does one on something
    // around it, unless that is the root or stands half a window high or more: with a window of
    // 800, a row of 60 passes and a layer of 400 doesn't.
    return (
      hit &&
      (element.contains(hit) ||
        (hit.contains(element) && !hit.matches('#root, body, html') && hit.getBoundingClientRect().height < innerHeight / 2))
    );
  });

  const texts: string[] = [];
  const outside: string[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const node = walker.currentNode as Text;
    const text = node.data.trim();
    if (!text || ['SCRIPT', 'STYLE', 'NOSCRIPT'].includes(node.parentElement!.tagName) || !isShown(node.parentElement!)) continue;
    if (!node.parentElement!.closest('body [lang]')) texts.push(text); // words of the other language say which it is
    const range = document.createRange();
    range.selectNodeContents(node);
    const { left, right, width } = range.getBoundingClientRect();
    // One pixel to either side is let pass: in a window 390 wide, a text that ends at 391 is fine
    // and one that ends at 392 goes on to the next test.
    if (!width || (right <= innerWidth + 1 && left >= -1)) continue;
    // A text past the edge is no fault when something around it scrolls sideways, cuts it with an
    // ellipsis or has a transform, as a sliding part has.
    let isScrolled = false;
    for (let up: Element | null = node.parentElement; up; up = up.parentElement) {
      const { overflowX, textOverflow, transform } = getComputedStyle(up);
      isScrolled ||=
        (['auto', 'scroll'].includes(overflowX) && up.scrollWidth > up.clientWidth) || textOverflow === 'ellipsis' || transform !== 'none';
    }
    if (!isScrolled) outside.push(text.slice(0, 80));
  }
  return {
    canBeReached: reached.length > 0,
    texts,
    outside,
    isWide: [document.scrollingElement, document.getElementById('root')].some(part => part && part.scrollWidth > innerWidth + 1),
    language: document.documentElement.lang,
    isHacked: 'zzhacked' in window,
    heading: texts.slice(0, 3).join(' | ').slice(0, 60),
  };
}

/** Chooses a control at random, rather one that was seldom tapped, brings it into view and tells where it is. */
export function chooseControl({ chance, tapped, isBusy }: { chance: number; tapped: Record<string, number>; isBusy: boolean }) {
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true, opacityProperty: true, contentVisibilityAuto: true }) &&
    !element.closest('[inert]');
  // Unlike in readPage, disabled controls and those out of view stay in, and iframes are left out.
  const all = [
    ...document.querySelectorAll<HTMLInputElement>(
      'button,a[href],input,select,textarea,summary,[role=button],[role=link],[role=tab],[role=checkbox],[role=radio],[role=switch],[role=combobox],[role=slider]',
    ),
  ].filter(isShown);
  // The counts in tapped are looked up by this string, which is also given back as the name.
  // Controls with the same role and words therefore share one count.
  const nameOf = (element: HTMLInputElement) =>
    `${element.getAttribute('role') ?? element.tagName.toLowerCase()} ${(element.ariaLabel ?? element.labels?.[0]?.textContent ?? element.textContent ?? '').trim().slice(0, 50)}`;
  // A field tapped three times weighs 4 / (1 + 3) = 1, as much as a button not yet tapped. While
  // the page is busy, an untapped link in the navigation weighs 0.1.
  const weights = all.map(
    element =>
      (element.matches('input, textarea, select') ? 4 : isBusy && element.closest('[role=navigation], nav') ? 0.1 : 1) /
      (1 + (tapped[nameOf(element)] ?? 0)),
  );
  let at = chance * weights.reduce((sum, weight) => sum + weight, 0);
  // Takes weights away until nothing is left: with 4, 1, 1 and a chance of 0.7, 4.2 falls to 0.2
  // and then to -0.8, so the second is chosen. If rounding leaves a rest, the last one is taken;
  // without any controls there is none.
  const element = all[weights.findIndex(weight => (at -= weight) <= 0)] ?? all.at(-1);
  if (!element) return;
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  // Measured after the scrolling, which moves the control within the window.
  const { left, top, width, height } = element.getBoundingClientRect();
  const isField = element.matches('textarea, select, input:not([type=checkbox]):not([type=radio]):not([type=file]):not([type=range])');
  return { name: nameOf(element), x: left + width / 2, y: top + height / 2, isField, isDay: element.type === 'date' };
}
