/*
 * Loads and lists the payments of a signed-in person through NF_GetPaymentHistory, one card for
 * each payment. Unlike the page for guests, it opens before anything has been fetched, so it needs
 * the source and a text for an empty list. Neither this page nor that function sorts: the cards
 * stand in the order in which the payments arrive.
 */
import { screen, useSource } from '../../../kit';
import { Card, Cards, EmptyState, Facts, Page } from '../../../layouts';
import { say } from '../../../runtime';
import { NF_GetPaymentHistory } from './history';
import type { SearchRoot } from './model';

/**
 * Needs nothing from the search, so it is made once, outside the component.
 */
const none = (
  <EmptyState
    picture="Nothing_here"
    title={['No Recent Payment History Available', 'لا توجد مدفوعات سابقة']}
    text={['What you pay in the app stands here.', 'تظهر هنا مدفوعاتك من خلال التطبيق.']}
  />
);

/** What a signed-in person has paid, the latest first. */
export default screen(function UserHistory(search: SearchRoot) {
  return (
    <Page title={['Payment', 'الدفع']} headline={['What you have paid', 'ما دفعته']}>
      <Cards of={useSource(NF_GetPaymentHistory, search)} empty={none}>
        {({ ServiceName, ServiceNameAR, EpayVoucherNumber, RcptNumber, RcptAmt }) => (
          <Card title={say([ServiceName, ServiceNameAR])}>
            <Facts
              of={[
                [['Voucher No:', 'رقم سند الدفع'], EpayVoucherNumber],
                [['Receipt Number:', 'رقم الإيصال'], RcptNumber],
                [['Receipt Amount:', 'قيمة الإيصال'], RcptAmt, 'amount'],
              ]}
            />
          </Card>
        )}
      </Cards>
    </Page>
  );
});
