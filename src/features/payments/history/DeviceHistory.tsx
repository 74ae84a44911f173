/*
 * Lists the vouchers that already hang from the root it is given. They are read at once, with no
 * loading or empty state, because GET_UserBasedPaymentHistory opens this page only after the
 * server has reported that there are some. The voucher number serves as the React key, so it has
 * to differ from card to card.
 */
import { screen } from '../../../kit';
import { Card, Facts, Page } from '../../../layouts';
import { say } from '../../../runtime';
import { NF_DevicePaymentHistory } from './history';
import type { DevicePaymentRoot } from './model';

/** What a guest has paid from this phone. */
export default screen(function DeviceHistory(root: DevicePaymentRoot) {
  return (
    <Page title={['Payment', 'الدفع']} headline={['Paid on this phone', 'ما دفعته من هذا الهاتف']}>
      {NF_DevicePaymentHistory(root).map(({ EPayVoucherRefNo, ReceiptNumber, Status, StatusAr }) => (
        <Card key={EPayVoucherRefNo}>
          <Facts
            of={[
              [['Voucher No:', 'رقم سند الدفع'], EPayVoucherRefNo],
              [['Receipt Number', 'رقم الإيصال'], ReceiptNumber],
              [['Status', 'حالة'], say([Status, StatusAr])],
            ]}
          />
        </Card>
      ))}
    </Page>
  );
});
