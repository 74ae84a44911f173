import { screen } from '../../../kit';
import { Card, Fact, Page } from '../../../layouts';
import { say } from '../../../runtime';
import { NF_DevicePaymentHistory } from './history';
import type { DevicePaymentRoot } from './model';

/** What a guest has paid from this phone. */
export default screen(function DeviceHistory(root: DevicePaymentRoot) {
  return (
    <Page title={['Payment', 'الدفع']}>
      {NF_DevicePaymentHistory(root).map(({ EPayVoucherRefNo, ReceiptNumber, Status, StatusAr }) => (
        <Card key={EPayVoucherRefNo}>
          <Fact label={['Voucher No:', 'رقم سند الدفع']} value={EPayVoucherRefNo} />
          <Fact label={['Receipt Number', 'رقم الإيصال']} value={ReceiptNumber} />
          <Fact label={['Status', 'حالة']} value={say([Status, StatusAr])} />
        </Card>
      ))}
    </Page>
  );
});
