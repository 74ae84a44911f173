import { isBlank, normalizeNumber } from '../../../common/patterns';
import type { Pair } from '../../../runtime';

export const isBarcode = (text = '') => /^[0-9]+$/.test(text);
/** The digits of a barcode, which may be typed with the blanks that are printed between them. */
export const asBarcode = (typed?: string) => (isBarcode(normalizeNumber(typed)) ? normalizeNumber(typed) : typed);

/** Letters of either alphabet, blanks and digits; it begins with none of 0 to 9. */
export const isProductName = (text = '') =>
  !isBlank(text) && /^[\u0621-\u064A\u0660-\u0669a-zA-Z\s][\u0621-\u064A\u0660-\u0669a-zA-Z\s0-9]+$/.test(text);
export const wrongProductName: Pair = ['Please use letters and digits, with a letter first.', 'يرجى استخدام الأحرف والأرقام فقط، بدءًا بحرف.'];
