/*
 * Checks the text that `Price` renders for a `Big`, plain numbers and a string.
 */
import Big from 'big.js';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { Price, type Amount } from './Price';

/**
 * Stripping the tags joins the amount and the nested currency into one string.
 */
const read = (amount: Amount) => renderToStaticMarkup(<Price of={amount} />).replace(/<[^>]*>/g, '');

test('an amount is exact to the fils, in groups of three; a text stays as it came', () => {
  const amounts = [new Big('1234567.1'), 0, 999.5, '1500.00'].map(read);
  expect(amounts).toEqual(['1,234,567.10', '0.00', '999.50', '1500.00'].map(sum => `${sum}\u00a0AED`));
});
