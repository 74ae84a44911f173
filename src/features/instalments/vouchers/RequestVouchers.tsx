/*
 * Shows what a request contains so far: its added vouchers, their total, and its number, date and
 * status. The request object is the shared state, for the source that lists the vouchers also
 * writes the totals into it. Adding and removing change the AddFlag of a voucher and refresh the
 * request, and the step onward checks the list again before it opens the instalment details.
 */
import Big from 'big.js';
import { Bin, Button, screen, useSource } from '../../../kit';
import { Card, Entries, Entry, Facts, NextStep, Page, Price, Steps } from '../../../layouts';
import { ltr, say } from '../../../runtime';
import type { fetchVoucherDetails_1_3, Installment_Request } from '../model';
import { readableDate } from '../plan/dates';
import { statusOf } from '../states';
import { ACT_RemoveVoucher, GET_AddedVoucherList } from './added';
import { ACT_AddPaymentVoucher, ACT_Amount_Validation } from './request';

/** The vouchers that a person wants to pay in instalments. */
export default screen(function RequestVouchers(request: Installment_Request) {
  // openRequest works out the total and copies the tracking status into actionstatus before it
  // opens this screen, so both are there at the first drawing.
  const { Req_No, Req_Date, actionstatus, ActionStatus_AR, ATKI = Big(0) } = request;
  // Besides returning the vouchers whose AddFlag is set, this writes the sums of their parts to
  // the request. Fines of 100, services of 20 and fees of 10 make an ATKI of 130.
  const vouchers = useSource(GET_AddedVoucherList, request);
  // The step is offered even with no vouchers; ACT_Amount_Validation then asks for one and stays
  // here.
  const next = (
    <NextStep
      label={['Total Amount: ', 'المبلغ الإجمالي: ']}
      price={ATKI}
      text={['Installment Details', 'تفاصيل القسط']}
      run={() => ACT_Amount_Validation(request)}
    />
  );
  // Removing a voucher doesn't delete it: its flag is cleared and its status and eligibility are
  // reset, so that it meets the conditions of the unsettled list again.
  const entry = (voucher: fetchVoucherDetails_1_3) => {
    const { EpayVoucherRefNo = '', ServiceName = '', ServiceNameAR = '', AmountDecimal = 0 } = voucher;
    return (
      <Entry
        title={say([ServiceName, ServiceNameAR])}
        line={[EpayVoucherRefNo, ltr(EpayVoucherRefNo)]}
        end={
          <>
            <Price of={AmountDecimal} />
            <Bin label={[`Remove ${ServiceName}`, `إزالة ${ServiceNameAR}`]} run={() => ACT_RemoveVoucher(request, voucher)} />
          </>
        }
      />
    );
  };
  return (
    <Page title={['Request', 'طلب']} next={next}>
      <Steps at={1} of={5} title={['What do you want to pay?', 'ماذا تريد أن تدفع؟']} />
      <Card title={['Vouchers', 'سندات الدفع']}>
        <Entries of={vouchers} empty={['No vouchers yet. Add the first one.', 'لا توجد سندات دفع. يمكنك إضافة أول سند.']}>
          {entry}
        </Entries>
        <Button look="btnSecondary" icon="plus" text={['Add Payment', 'إضافة سند دفع']} run={() => ACT_AddPaymentVoucher(request)} />
      </Card>
      <Card>
        <Facts
          of={[
            [['Request No', 'رقم الطلب'], Req_No],
            [['Request Date', 'تاريخ الطلب'], readableDate(Req_Date)],
            [['Action Status', 'حالة الطلب'], statusOf({ ActionStatus: actionstatus, ActionStatusAR: ActionStatus_AR })],
          ]}
        />
      </Card>
    </Page>
  );
});
