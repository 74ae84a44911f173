import Big from 'big.js';
import { ltr, type Pair } from '../runtime/language';

/** '1,250.50' */
export const formatAmount = (amount: Big | number) => amount.toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ',');

/** '1,250.50 AED', which also stays in order within an Arabic sentence; a text is taken as it is. */
export function aed(amount: Big | number | string): Pair {
  const text = `${typeof amount === 'string' ? amount : formatAmount(amount)}\u00a0AED`;
  return [text, ltr(text)];
}

/** An amount as people type or copy it, also on an Arabic keyboard; nothing where it is none. */
export function parseAmount(text = '') {
  const digits = text.replace('٫', '.').replace(/[,٬\s\p{Cf}]/gu, '');
  return /^\d{1,12}(\.\d+)?$/.test(digits) ? Big(digits).round(2) : undefined;
}

const whole = (number: number) => number.toFixed().replace(/\B(?=(\d{3})+$)/g, ',');
/** '1,250 m' */
export const metres = (length: number): Pair => [`${whole(length)} m`, `${whole(length)} م`];
/** '1,250 m²' */
export const squareMetres = (size: number): Pair => [`${whole(size)} m²`, `${whole(size)} م²`];
