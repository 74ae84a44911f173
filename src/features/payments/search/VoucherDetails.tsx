/*
 * Shows the first voucher of an inquiry with its facts and, while it is open, the ways to pay it.
 * GET_VoucherDetails picks the line and fills in its TotalAmnt, which both the card and the pay
 * button read. The status then decides the rest: an open voucher gets the button and the channels,
 * a closed one gets the reason why.
 */
import { formatDate } from '../../../common/days';
import { Button, screen, Text, useSource } from '../../../kit';
import { Card, Facts, NextStep, Page, Sum } from '../../../layouts';
import { say } from '../../../runtime';
import { GET_UserBasedPaymentHistory } from '../history/history';
import type { DetailsInquiryInfo, VoucherInQuiryyDetails } from '../model';
import { ACT_GoPay } from '../pay/begin';
import { GET_VoucherDetails, isOpen, whyClosed } from '../pay/line';
import { PayWith } from '../pay/PayWith';
import { VoucherStatus } from '../pay/VoucherStatus';

/** A voucher that was found, and how to pay it. */
export default screen(function VoucherDetails(inquiry: VoucherInQuiryyDetails) {
  const line = useSource(GET_VoucherDetails, inquiry);
  // An inquiry without vouchers still gets a page with its title, but no content and no button.
  if (!line) return <Page title={['Payment', 'الدفع']}>{null}</Page>;
  // False for a closed voucher, and that one value removes both the button and the channels below.
  // A voucher without an amount keeps its button, only without label and price.
  const pay = isOpen(line) && (
    <NextStep
      label={line.TotalAmnt && ['To pay', 'المبلغ المستحق']}
      price={line.TotalAmnt}
      text={['Pay', 'ادفع']}
      run={() => ACT_GoPay(inquiry)}
    />
  );
  return (
    <Page title={['Payment', 'الدفع']} next={pay}>
      <Voucher of={line} />
      {pay && <PayWith of={inquiry} />}
    </Page>
  );
});

const Voucher = screen(function Voucher(line: DetailsInquiryInfo) {
  const { ServiceName, ServiceNameAR, EpayVoucherNumber, Pvdate, Pvstatus, TotalAmnt } = line;
  // Set for the statuses that line.ts lists as closed. 'Cancelled' shows its reason alone, while
  // 'Paid' also gets the button to the payment history.
  const why = whyClosed(line);
  return (
    <Card title={say([ServiceName, ServiceNameAR])} more={<VoucherStatus of={line} />}>
      <Facts
        of={[
          [['Voucher No:', 'رقم سند الدفع'], EpayVoucherNumber],
          [['Issued on', 'تاريخ الإصدار'], formatDate(Pvdate)],
        ]}
      />
      {TotalAmnt && <Sum isTotal label={['Total', 'المبلغ الإجمالي']} of={TotalAmnt} />}
      {why && <Text look="body" text={why} />}
      {Pvstatus === 'Paid' && <Button look="btnSecondary" text={['Payment history', 'سجل المدفوعات']} run={GET_UserBasedPaymentHistory} />}
    </Card>
  );
});
