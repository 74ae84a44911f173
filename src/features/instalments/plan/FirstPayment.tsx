import Big from 'big.js';
import { part } from '../../../kit';
import { Card, Fact, Sum } from '../../../layouts';
import { readableDate } from './dates';

interface Props {
  date?: string;
  amount?: Big;
  tax?: Big;
  fees?: Big;
  total?: Big;
}

/** What is due first, with the tax and the fees of the whole plan. */
export const FirstPayment = part(({ date, amount = Big(0), tax = Big(0), fees = Big(0), total = Big(0) }: Props) => (
  <Card title={['First payment', 'الدفعة الأولى']}>
    <Fact label={['Due date', 'تاريخ الاستحقاق']} value={readableDate(date)} />
    <Sum label={['Down payment', 'قيمة الدفعة']} of={amount} />
    <Sum label={['Tax', 'الضريبة']} of={tax} />
    <Sum label={['Fees', 'الرسوم']} of={fees} />
    <Sum isTotal label={['To pay', 'المبلغ المستحق']} of={total} />
  </Card>
));
