import { Fragment } from 'react';
import { screen } from '../../../kit';
import { Card, Fact, Page } from '../../../layouts';
import { child, children } from '../../../runtime';
import { Done, GoToDashboard } from './Confirmation';
import { ReceiptDetails, ReceiptDetails_2, type paymentStatusResponse_1 } from './model';

const RET_OrderDetails = (status: paymentStatusResponse_1) => children(status, ReceiptDetails_2);
const NF_GetReceiptDetailsFinal = (status: paymentStatusResponse_1) => child(status, ReceiptDetails);

/** What the phone's wallet has paid. */
export default screen(function WalletStatus(status: paymentStatusResponse_1) {
  const details = NF_GetReceiptDetailsFinal(status);
  return (
    <Page title={['Payment Status', 'حالة الدفع']} next={<GoToDashboard />}>
      <Done />
      <Card>
        {RET_OrderDetails(status).map(({ VoucherNumber, ReceiptNumber }) => (
          <Fragment key={VoucherNumber}>
            <Fact label={['Voucher No:', 'رقم سند الدفع']} value={VoucherNumber} />
            <Fact label={['Receipt Number:', 'رقم الوصل:']} value={ReceiptNumber} />
          </Fragment>
        ))}
        {details && (
          <>
            <Fact label={['Receipt Amount:', 'قيمة الوصل:']} value={`${details.TotalAmount} AED`} />
            <Fact label={['Receipt Date:', 'تاريخ الوصل:']} value={details.ReceiptDate} />
          </>
        )}
      </Card>
    </Page>
  );
});
