const least = 120;
/** Asked at once, the sizes would have the page laid out before its first frame. */
const soon = 300;
let full = { width: 0, height: 0 };

/** A phone's browser lays its keyboard over the page; the app takes the room that is left. */
export function followKeyboard(onChange: (isUp: boolean) => void) {
  const {
    visualViewport: seen,
    document: { documentElement: page },
  } = window;
  if (!seen) return () => {};
  const follow = () => {
    const { width, height, scale } = seen;
    if (width !== full.width || height > full.height) full = { width, height };
    const isUp = scale < 1.01 && full.height - height > least && matchMedia('(pointer: coarse)').matches;
    page.style.height = isUp ? `${height}px` : '';
    onChange(isUp);
    if (!isUp) return;
    scrollTo(0, 0);
    document.activeElement?.scrollIntoView({ block: 'nearest' }); // the field can lie below the room that is left
  };
  const first = setTimeout(follow, soon);
  seen.addEventListener('resize', follow);
  return () => {
    clearTimeout(first);
    seen.removeEventListener('resize', follow);
  };
}
