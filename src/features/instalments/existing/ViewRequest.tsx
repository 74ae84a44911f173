/*
 * Shows one request on a single page: its state, down payment, cheques, vouchers and documents,
 * with a bar that closes it and leads to the dashboard. Three sources take their rows from the
 * same request object, and two of them also write on it: the vouchers give its total, the plan its
 * down payment. The page reads those fields back, so the sources and the screen must share that
 * object. The state decides which price and label the bar shows, and whether the down payment
 * appears.
 */
import Big from 'big.js';
import { GroupBox, IconButton, part, screen, useSource } from '../../../kit';
import { Card, Entries, Entry, Facts, NextStep, Page, Price, Status } from '../../../layouts';
import { ltr, say } from '../../../runtime';
import { standing } from '../../dashboard/requests/statuses';
import { readableDate } from '../plan/dates';
import { allPaid, allPayments, FirstPayment, sumOfPayments } from '../plan/FirstPayment';
import { instalmentStates, statusOf } from '../states';
import type { JsonObject_2, JsonObject_3, JsonObject_4, JsonObject_5 } from './model';
import { periodOf } from './requests';
import { ACT_close_viewRequest, ACT_ViewAttachments, ACT_ViewattachmentID, GET_ViewDistributionlist, GET_VouchersList } from './viewing';

/** A request that was sent before: what is paid, how, and with which documents. */
export default screen(function ViewRequest(request: JsonObject_2) {
  // Besides returning the rows, this sets Amount on the request and T_fees on each voucher, which
  // the entries below add to their price.
  const vouchers = useSource(GET_VouchersList, request);
  const documents = useSource(ACT_ViewAttachments, request);
  // Holds the down payment's row too. For 'Downpayment', 1 and 2 the number of instalments reads
  // 3, while the list shows two cheques, because a row without InstallmentNumberInt is filtered
  // out.
  const payments = useSource(GET_ViewDistributionlist, request);
  // Read after the sources, since they fill Amount, Tax and Ki; a request without an Amount counts
  // as zero.
  const { RequestId, RequestDate, ActionStatus, Amount = Big(0), Tax, Ki } = request;
  const state = standing(ActionStatus, instalmentStates);
  // Also picks the price in the bar: an ended request shows Amount alone, while the others pass
  // Amount, Tax and Ki through sumOfPayments.
  const isEnded = state === 'Ended'; // nothing was paid, and nothing is due
  const isPaid = state === 'Done';
  return (
    <Page
      title={['Request', 'طلبات']}
      next={
        <NextStep
          label={isEnded ? ['Total Amount: ', 'المبلغ الإجمالي: '] : isPaid ? allPaid : allPayments}
          price={isEnded ? Amount : sumOfPayments(Amount, Tax, Ki)}
          text={['Done', 'تم']}
          run={here => ACT_close_viewRequest(request, here)}
        />
      }
    >
      <Card title={['Instalment request', 'طلب تقسيط']} more={<Status is={state} text={statusOf(request)} />}>
        <Facts
          of={[
            [['Request No ', 'رقم الطلب'], RequestId],
            [['Request Date ', 'تاريخ الطلب'], RequestDate],
            [['Installment period', 'فترة التقسيط'], periodOf(request)],
            [['Number of instalments', 'عدد الأقساط'], payments && String(payments.length)],
          ]}
        />
      </Card>
      {!isEnded && (
        <FirstPayment isPaid={isPaid} date={request.Downdate} amount={request.downpayment} tax={Tax} fees={Ki} total={request.downTotal} />
      )}
      <GroupBox look="cardFold" title={['Installment Distribution', 'توزيعات القسط']}>
        <Entries of={payments?.filter(({ InstallmentNumberInt }) => InstallmentNumberInt)} empty={['No instalments', 'لا توجد أقساط']}>
          {cheque => <Cheque of={cheque} />}
        </Entries>
      </GroupBox>
      <Card title={['Vouchers', 'سندات الدفع']}>
        <Entries of={vouchers} empty={['No vouchers', 'لا توجد سندات دفع']}>
          {voucher => <Voucher of={voucher} />}
        </Entries>
      </Card>
      <Card title={['Attachments', 'المرفقات']}>
        <Entries of={documents} empty={['No documents', 'لا توجد مستندات']}>
          {document => <Document of={document} request={request} />}
        </Entries>
      </Card>
    </Page>
  );
});

const Cheque = part(({ of: { InstallmentNumberInt, DueDate, Amount = Big(0) } }: { of: JsonObject_4 }) => (
  <Entry
    title={[`Cheque ${InstallmentNumberInt}`, `شيك ${InstallmentNumberInt}`]}
    line={readableDate(DueDate)}
    end={<Price of={Amount} />}
  />
));

const Voucher = part(({ of }: { of: JsonObject_3 }) => {
  // T_fees is not worked out here but in GET_VouchersList. An Amount of 100 with T_fees of 25
  // shows 125, and these prices together make the request's Amount.
  const { VoucherNo = '', ServiceName, ServiceNameAR, Amount = Big(0), T_fees = Big(0) } = of;
  return (
    <Entry title={say([ServiceName, ServiceNameAR]) ?? ''} line={[VoucherNo, ltr(VoucherNo)]} end={<Price of={Amount.plus(T_fees)} />} />
  );
});

const Document = part(({ of, request }: { of: JsonObject_5; request: JsonObject_2 }) => {
  // Filename decides both the status and the button: without one the entry reads 'Not attached'
  // and has no eye to press. A mandatory document gets a star after its name, as in '2. Licence
  // *'.
  const { Sno, Name = '', FilenameAR = '', Filename, Mandatory } = of;
  return (
    <Entry
      title={`${Sno}. ${say([Name, FilenameAR])}${Mandatory ? ' *' : ''}`}
      status={Filename ? <Status is="Done" text={['Attached', 'مرفق']} /> : <Status is="Ended" text={['Not attached', 'غير مرفق']} />}
      end={
        Filename && <IconButton icon="eye" label={[`View: ${Name}`, `عرض: ${FilenameAR}`]} run={() => ACT_ViewattachmentID(of, request)} />
      }
    />
  );
});
