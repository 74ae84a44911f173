import { screen, useSource } from '../../../kit';
import { Card, Entries, Fact, Nothing, Page } from '../../../layouts';
import { say } from '../../../runtime';
import { NF_GetPaymentHistory } from './history';
import type { SearchRoot } from './model';

const none = (
  <Nothing
    picture="Nothing_here"
    title={['No Recent Payment History Available', 'لا توجد مدفوعات سابقة']}
    text={['What you pay in the app stands here.', 'تظهر هنا مدفوعاتك من خلال التطبيق.']}
  />
);

/** What a signed-in person has paid, the latest first. */
export default screen(function UserHistory(search: SearchRoot) {
  const payments = useSource(NF_GetPaymentHistory, search);
  return (
    <Page title={['Payment', 'الدفع']}>
      {!payments?.length && <Card><Entries of={payments} empty={none}>{() => null}</Entries></Card>}
      {payments?.map(({ ServiceName, ServiceNameAR, EpayVoucherNumber, RcptNumber, RcptAmt }) => (
        <Card key={RcptNumber}>
          <Fact label={['Service Name:', 'اسم الخدمة']} value={say([ServiceName, ServiceNameAR])} />
          <Fact label={['Voucher No:', 'رقم سند الدفع']} value={EpayVoucherNumber} />
          <Fact label={['Receipt Number:', 'رقم الإيصال']} value={RcptNumber} />
          {RcptAmt && <Fact label={['Receipt Amount:', 'قيمة الإيصال']} value={`${RcptAmt} AED`} />}
        </Card>
      ))}
    </Page>
  );
});
