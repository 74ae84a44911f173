import { cityNow } from '../../src/common/days';
import Big from 'big.js';
import type { Periods } from '../../src/features/instalments/model';
import type { Voucher } from '../payments/vouchers';

export type Period = keyof typeof Periods;
/** A plan runs for a year. */
const most: Record<Period, number> = { Every_1_Month: 12, Every_2_Months: 6, Every_3_Months: 4 };
export const isPeriod = (period = ''): period is Period => Object.hasOwn(most, period);
/** No instalment is smaller than this, and all but the last are whole multiples of it. */
const smallest = 100;

const sumOf = (amounts: readonly Big[]) => amounts.reduce((sum, amount) => sum.plus(amount), Big(0));
export const totalOf = (vouchers: readonly Voucher[]) => sumOf(vouchers.map(({ total }) => total));
const withoutFees = (vouchers: readonly Voucher[]) => sumOf(vouchers.map(({ price, fine }) => price.plus(fine)));

/** How many payments are allowed for prices and fines of so much, the down payment included. */
export const mostFor = (amount: Big, period: Period) => Math.min(most[period], Number(amount.div(smallest).round(0, Big.roundDown)));
export const mostOf = (vouchers: readonly Voucher[], period: Period) => mostFor(withoutFees(vouchers), period);

/** The knowledge fee and the innovation fee of a plan. */
const fee = Big(10);

/** What the city asks for first when these vouchers are paid in so many payments. */
export function price(vouchers: readonly Voucher[], payments: number, today = cityNow()) {
  const total = totalOf(vouchers);
  const each = total.div(payments).div(smallest).round(0, Big.roundDown).times(smallest);
  const down = total.minus(each.times(payments - 1));
  const tax = withoutFees(vouchers).times('0.005').round(2);
  const extra = tax.plus(fee).plus(fee);
  return {
    total,
    down,
    tax,
    extra,
    knowledge: fee,
    innovation: fee,
    downTotal: down.plus(extra),
    /** Due in the middle of the next month; the instalments on the last day of theirs. */
    downDate: today.add(1, 'month').date(15).format('DD-MM-YYYY'),
    day: 31,
  };
}
