// For each pixel ratio: the factor in a narrow window, then for low, middle and tall ones.
const factors = new Map([
  [2, [0.95, 1, 1.15, 1.25]],
  [3, [1, 1.15, 1.2, 1.27]],
  [3.5, [1, 1.2, 1.25, 1.4]],
] as const);

/** How much larger texts are drawn on this screen; without a window only its density counts. */
export function textFactor(density: number, width = Infinity, height = Infinity) {
  const factor = factors.get(density as 2);
  if (!factor) return 1;
  const [narrow, low, middle, tall] = factor;
  if (width < 360 || (width === 360 && density !== 2)) return narrow;
  if (height < 667) return low;
  return height <= 735 ? middle : tall;
}
