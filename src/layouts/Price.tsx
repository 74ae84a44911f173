import type Big from 'big.js';
import { formatAmount } from '../common/amounts';
import { Text } from '../kit';

/** In dirhams; a text is shown as it is, with or without its currency. */
export type Amount = Big | number | string;

/** The number, then the currency, in both languages. */
export const Price = ({ of: amount, look = 'strong' }: { of: Amount; look?: string }) => (
  <Text look={look} text={`${typeof amount === 'string' ? amount.replace(/\s*AED$/, '') : formatAmount(amount)}\u00a0`}>
    <Text look="note" text="AED" />
  </Text>
);
