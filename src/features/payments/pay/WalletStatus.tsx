/*
 * Shows the result that goToWallet passes on once the wallet has paid. The vouchers come from the
 * ReceiptDetails_2 children, the amount and date from a single ReceiptDetails. Everything lands in
 * one card, since the total belongs to the whole payment.
 */
import { screen } from '../../../kit';
import { Card, Facts, Page, type KnownFact } from '../../../layouts';
import { child, children, say } from '../../../runtime';
import { Done, GoToDashboard } from './Confirmation';
import { ReceiptDetails, ReceiptDetails_2, type paymentStatusResponse_1 } from './model';

const RET_OrderDetails = (status: paymentStatusResponse_1) => children(status, ReceiptDetails_2);
const NF_GetReceiptDetailsFinal = (status: paymentStatusResponse_1) => child(status, ReceiptDetails);

/** What the phone's wallet has paid. */
export default screen(function WalletStatus(status: paymentStatusResponse_1) {
  // May be missing, hence the optional access below. Each voucher adds three facts and the payment
  // two more, so two vouchers make eight rows.
  const details = NF_GetReceiptDetailsFinal(status);
  return (
    <Page title={['Payment Status', 'حالة الدفع']} next={<GoToDashboard />}>
      <Done />
      <Card>
        <Facts
          of={[
            ...RET_OrderDetails(status).flatMap(({ VoucherNumber, ReceiptNumber, ServiceName, ServiceNameAR }): KnownFact[] => [
              [['Service Name:', 'اسم الخدمة'], say([ServiceName, ServiceNameAR])],
              [['Voucher No:', 'رقم سند الدفع'], VoucherNumber],
              [['Receipt Number:', 'رقم الوصل:'], ReceiptNumber],
            ]),
            [['Receipt Amount:', 'قيمة الوصل:'], details?.TotalAmount, 'amount'],
            [['Receipt Date:', 'تاريخ الوصل:'], details?.ReceiptDate],
          ]}
        />
      </Card>
    </Page>
  );
});
