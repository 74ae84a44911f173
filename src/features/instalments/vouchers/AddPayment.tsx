/*
 * Offers two ways to pick a voucher, both working on the same request. The list asks first whether
 * a bounced cheque holds the person, and doesn't open if that can't be found out; the inquiry
 * clears the last number and result and opens at once.
 */
import { screen } from '../../../kit';
import { Card, Entries, Entry, Page } from '../../../layouts';
import type { Installment_Request } from '../model';
import { ACT_Voucher_inquiry } from './inquiry';
import { ACT_FeesFines } from './unsettled';

/** Two ways to another voucher: the list of all, or its number. */
export default screen(function AddPayment(request: Installment_Request) {
  return (
    <Page title={['Add Payment', 'إضافة سند دفع']}>
      <Card>
        <Entries>
          <Entry icon="list" title={['Unsettled Fees/Fines', 'قائمة الرسوم / الغرامات الغير مسددة']} run={() => ACT_FeesFines(request)} />
          <Entry icon="search" title={['Payment Voucher Inquiry', 'إستعلام عن سندات الدفع']} run={() => ACT_Voucher_inquiry(request)} />
        </Entries>
      </Card>
    </Page>
  );
});
