import Big from 'big.js';
import { part } from '../../../kit';
import { Card, Facts, Sum } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { readableDate } from './dates';

interface Props {
  date?: string;
  amount?: Big;
  tax?: Big;
  fees?: Big;
  total?: Big;
  isPaid?: boolean;
}

/** The down payment with its tax and fees: another amount than the down payment alone, so another name. */
export const dueFirst: Pair = ['Due first', 'المستحق أولًا'];

/** The sum of all payments: the tax and the fees are due with the first one. */
export const allPayments: Pair = ['You pay altogether', 'مجموع ما ستدفعه'];
export const allPaid: Pair = ['You paid altogether', 'مجموع ما دفعته'];
export const sumOfPayments = (total = Big(0), tax = Big(0), fees = Big(0)) => total.plus(tax).plus(fees);

/** What is due first, with the tax and the fees of the whole plan. */
export const FirstPayment = part(({ date, amount = Big(0), tax = Big(0), fees = Big(0), total = Big(0), isPaid }: Props) => (
  <Card title={isPaid ? ['Paid first', 'المدفوع أولًا'] : dueFirst}>
    <Facts of={[[isPaid ? ['Date', 'التاريخ'] : ['Due date', 'تاريخ الاستحقاق'], readableDate(date)]]} />
    <Sum label={['Down payment', 'الدفعة الأولى']} of={amount} />
    <Sum label={['Tax', 'الضريبة']} of={tax} />
    <Sum label={['Fees', 'الرسوم']} of={fees} />
    <Sum isTotal label={isPaid ? ['Paid', 'المبلغ المدفوع'] : ['To pay', 'المبلغ المستحق']} of={total} />
  </Card>
));
