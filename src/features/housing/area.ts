import { parseAmount, squareMetres } from '../../common/amounts';
import { JS_ReplaceArabicText } from '../../common/texts';
import type { Pair } from '../../runtime';

/** The area of a plot, which the city writes with or without its unit. */
export function areaIn(written = ''): Pair {
  const size = parseAmount(JS_ReplaceArabicText(written));
  return size ? squareMetres(size.toNumber()) : [written, written];
}
