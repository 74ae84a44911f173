/*
 * Looks up a voucher by the number typed into the request, and adds it on demand. Finding only
 * shows the date and the amount, while adding looks the number up afresh and also checks
 * eligibility, so neither has to come before the other. After a successful add this screen and the
 * one beneath it close; a refusal leaves both open.
 */
import { Button, screen, TextBox } from '../../../kit';
import { Card, Facts, NextStep, Page, Sum } from '../../../layouts';
import type { Installment_Request } from '../model';
import { ACT_FindVoucher_Addtolist, ACT_VoucherInquiry } from './inquiry';

/** Finds one voucher by its number, and adds it. */
export default screen(function VoucherInquiry(request: Installment_Request) {
  // Both are cleared when the screen is opened and when a search finds nothing, so the details
  // below never belong to an earlier number that was found.
  const { Voucher_Date, Voucher_Amount } = request;
  const find = () => ACT_VoucherInquiry(request);
  return (
    <Page
      title={['Payment Vouchers Inquiry', 'استعلام عن سندات الدفع']}
      next={<NextStep text={['Add to List', 'أضف إلى القائمة ']} run={here => ACT_FindVoucher_Addtolist(request, here)} />}
    >
      <Card>
        <TextBox of={request} at="voucherNO" keyboard="reference" max={200} label={['Payment Voucher No', 'رقم سند الدفع']} submit={find} />
        <Button look="btnSecondary" icon="search" text={['Find', ' بحث']} run={find} />
        {Voucher_Amount && (
          <>
            <Facts of={[[['Date', 'تاريخ'], Voucher_Date]]} />
            <Sum isTotal label={['Amount', 'قيمة']} of={Voucher_Amount} />
          </>
        )}
      </Card>
      <Button look="btnText" text={['Close', 'غلق']} run={here => here.close()} />
    </Page>
  );
});
