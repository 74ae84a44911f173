/*
 * Lists the marked vouchers of an inquiry, one card each, with NF_SelectedVouchers filling in the
 * Arabic status and the decimals before they are shown.
 */
import { screen, useSource } from '../../../kit';
import { Card, Facts, Page } from '../../../layouts';
import { say } from '../../../runtime';
import type { VoucherInQuiryyDetails } from '../model';
import { NF_SelectedVouchers } from './choice';

/** The vouchers that are about to be paid together. */
export default screen(function SelectedVouchers(inquiry: VoucherInQuiryyDetails) {
  // Without a result from the source the list is empty, and the page shows its headline alone. The
  // voucher number serves as the key of a card.
  const lines = useSource(NF_SelectedVouchers, inquiry) ?? [];
  return (
    <Page title={['Payment', 'الدفع']} headline={['Selected vouchers', 'السندات المختارة']}>
      {lines.map(({ EpayVoucherNumber, ServiceName, ServiceNameAR, VoucherAmount, Pvstatus, PvstatusAR }) => (
        <Card key={EpayVoucherNumber} title={say([ServiceName, ServiceNameAR])}>
          <Facts
            of={[
              [['Voucher Amount:', 'مبلغ سند الدفع'], VoucherAmount, 'amount'],
              [['Voucher No:', 'رقم سند الدفع'], EpayVoucherNumber],
              [['Status:', 'الحالة'], say([Pvstatus, PvstatusAR])],
            ]}
          />
        </Card>
      ))}
    </Page>
  );
});
