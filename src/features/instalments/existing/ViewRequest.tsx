import Big from 'big.js';
import { screen, useSource } from '../../../kit';
import { Card, Entries, Entry, Facts, NextStep, Page, Price } from '../../../layouts';
import { ltr, open, say } from '../../../runtime';
import type { JsonObject_2, JsonObject_3 } from './model';
import { GET_VouchersList } from './viewing';

/** A request that was sent before, with its vouchers. */
export default screen(function ViewRequest(request: JsonObject_2) {
  const { RequestId, RequestDate, ActionStatus, ActionStatusAR, Amount = 0 } = request;
  const vouchers = useSource(GET_VouchersList, request);
  const run = () =>
    open(say(['Smart_Installments.ViewInstallment_Details_pg4_EN', 'Smart_Installments.ViewInstallment_Details_pg4_AR']), request);
  const entry = ({ VoucherNo = '', ServiceName = '', ServiceNameAR = '', Amount = Big(0), T_fees = Big(0) }: JsonObject_3) => (
    <Entry title={say([ServiceName, ServiceNameAR])} line={[VoucherNo, ltr(VoucherNo)]} end={<Price of={Amount.plus(T_fees)} />} />
  );
  return (
    <Page
      title={['Request', 'طلبات']}
      next={
        <NextStep label={['Total Amount: ', 'المبلغ الإجمالي: ']} price={Amount} text={['Installment Details', 'تفاصيل القسط']} run={run} />
      }
    >
      <Card>
        <Facts
          of={[
            [['Request No ', 'رقم الطلب'], RequestId],
            [['Request Date ', 'تاريخ الطلب'], RequestDate],
            [['Request Status', 'حالة الطلب'], say([ActionStatus, ActionStatusAR])],
          ]}
        />
      </Card>
      <Card title={['Vouchers', 'سندات الدفع']}>
        <Entries of={vouchers} empty={['No vouchers', 'لا توجد سندات دفع']}>
          {entry}
        </Entries>
      </Card>
    </Page>
  );
});
