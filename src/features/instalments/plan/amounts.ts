import Big from 'big.js';

/** What falls due after the down payment: all instalments are the same, only the last one takes the rest. */
export function dueAfter(total: Big, down: Big, payments: number) {
  const rest = total.minus(down);
  const count = payments - 1;
  if (count < 1) return { each: Big(0), last: Big(0) };
  const each = rest.div(count).round(2, Big.roundDown);
  return { each, last: rest.minus(each.times(count - 1)) };
}
