import Big from 'big.js';

/** '1,250.50' */
export const grouped = (amount: Big | number) => amount.toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ',');

/** An amount as people type it; nothing where it is none. */
export function amountIn(text = '') {
  const digits = text.replace(/[,\s]/g, '');
  return /^\d{1,12}(\.\d+)?$/.test(digits) ? Big(digits).round(2) : undefined;
}
