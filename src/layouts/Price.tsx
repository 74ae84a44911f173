import type Big from 'big.js';
import { grouped } from '../common/amounts';
import { Text } from '../kit';

/** In dirhams; a text is shown as it is. */
export type Amount = Big | number | string;

export const Price = ({ of: amount, look = 'strong' }: { of: Amount; look?: string }) => (
  <Text look={look}>
    {typeof amount === 'string' ? amount : grouped(amount)}
    {'\u00a0'}
    <Text look="note" text={['AED', 'AED']} />
  </Text>
);
