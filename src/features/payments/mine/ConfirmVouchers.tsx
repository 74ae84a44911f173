/*
 * Shows how many vouchers are left on the inquiry and their sum, then hands the same inquiry to
 * PayWith for the channel, payee and terms, and to ACT_GoPay for payment.
 */
import { screen } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page, Sum } from '../../../layouts';
import type { VoucherInQuiryyDetails } from '../model';
import { ACT_GoPay } from '../pay/begin';
import { PayWith } from '../pay/PayWith';
import { GetListOfVouchers_User, NF_AllVouchers, NF_ApplePay } from './choice';

/** Several vouchers, paid at once. */
export default screen(function ConfirmVouchers(inquiry: VoucherInQuiryyDetails) {
  // Both values count every line on the inquiry, marked or not, which fits because
  // Go_ToPaySelectedVouchers detaches the unmarked ones before it opens this screen.
  const total = NF_ApplePay(inquiry);
  const { length } = GetListOfVouchers_User(inquiry);
  const pay = <NextStep label={['To pay', 'المبلغ المستحق']} price={total} text={['Pay', 'ادفع']} run={() => ACT_GoPay(inquiry)} />;
  return (
    <Page title={['Payment', 'الدفع']} headline={['Pay together', 'الدفع دفعة واحدة']} next={pay}>
      <Card>
        <Entries>
          <Entry
            icon="receipt-text"
            title={[`Selected vouchers: ${length}`, `السندات المختارة: ${length}`]}
            run={() => NF_AllVouchers(inquiry)}
          />
        </Entries>
        <Sum isTotal label={['Total', 'المبلغ الإجمالي']} of={total} />
      </Card>
      <PayWith of={inquiry} />
    </Page>
  );
});
