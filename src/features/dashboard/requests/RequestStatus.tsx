import '../look';
import dayjs from 'dayjs';
import { DSS_CreateLanguageContext } from '../../../common/language';
import type { Installment_Request, JsonObject_2 } from '../../instalments/model';
import { ACT_del_request, ACT_viewRequest, Get_Status_Varno247_2, GET_Installments } from '../../instalments/requests';
import { instalmentStates } from '../../instalments/states';
import { Button, Container, List, part, Row, screen, Text, useNew, useSource } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { say, type Pair } from '../../../runtime';
import { bind } from '../../../widgets/widget';
import { CustomPieChart } from '../../../widgets/CustomPieChart';
import type { Dashboard, JsonObject_QZ247Req, VoucherData } from '../model';
import { Nothing, Section } from '../Section';
import { counters } from './Counter';
import { ACT_PayPending, GET_chaletVoucherPendingPayment, Get_Status_Varno247, NF_Dashboard_PieChart_Load } from './status';

/** What the city is doing for the person, in the state that the dashboard has chosen. */
export default screen(function RequestStatus(dashboard: Dashboard) {
  const chart = useNew(() => NF_Dashboard_PieChart_Load(DSS_CreateLanguageContext(), dashboard));
  const requests = useSource(Get_Status_Varno247, dashboard);
  const vouchers = useSource(GET_chaletVoucherPendingPayment, dashboard);
  const instalments = useSource(Get_Status_Varno247_2, dashboard);
  const installmentRequest = GET_Installments(dashboard);
  const chosen = counters.find(({ state }) => dashboard[state]);
  const state = chosen && !dashboard.ShowAll && <Text look="entryNote" text={chosen.text} />;
  const isEmpty = [requests, vouchers, instalments].every(rows => rows?.length === 0);
  return (
    <HeaderLayout title={['Notifications', 'إشعارات']}>
      <Container look="personalPage">
        <Container look="innerCard">
          <CustomPieChart inputJson={bind(chart, 'dataString')} />
        </Container>
        {!!vouchers?.length && (
          <Section title={['To pay', 'بانتظار الدفع']}>
            <List of={vouchers}>{voucher => <Voucher of={voucher} />}</List>
          </Section>
        )}
        {!!requests?.length && (
          <Section title={['Service requests', 'طلبات الخدمات']} more={state}>
            <List of={requests}>{request => <Request of={request} />}</List>
          </Section>
        )}
        {!!instalments?.length && installmentRequest && (
          <Section title={['Instalment requests', 'طلبات التقسيط']} more={state}>
            <List of={instalments}>{row => <Instalment of={installmentRequest} row={row} />}</List>
          </Section>
        )}
        {isEmpty && <Nothing picture="No_requests" text={['There is nothing here just now.', 'لا يوجد شيء هنا حاليًا.']} />}
      </Container>
    </HeaderLayout>
  );
});

const dated = (date?: Date) => (date ? dayjs(date).format('DD/MM/YYYY') : '');

/** A label and its value. */
const Line = part(({ label, value = '' }: { label: Pair; value?: string }) => (
  <Row look="statusLine">
    <Text look="statusLabel" text={label} />
    <Text look="statusValue" text={value} />
  </Row>
));

const Request = screen(function Request({ RequestStatus, RequestStatusAR, RequestNumber, RequestStatusDate, ServiceEN, ServiceAR }: JsonObject_QZ247Req) {
  return (
    <Container look="statusCard">
      <Line label={['Request Status : ', 'حالة الطلب :']} value={say([RequestStatus, RequestStatusAR])} />
      <Line label={['Request Number : ', 'رقم الطلب :']} value={RequestNumber} />
      <Line label={['Request Status Date : ', 'تاريخ حالة الطلب :']} value={dated(RequestStatusDate)} />
      <Line label={['Service : ', 'خدمة :']} value={say([ServiceEN, ServiceAR])} />
    </Container>
  );
});

const Voucher = screen(function Voucher(voucher: VoucherData) {
  const { Status, IsChaletbooking, IsSubscription, RefNo, EPayVoucherRefNo, Date } = voucher;
  return (
    <Container look="statusCard">
      <Line label={['Status : ', 'الحالة : ']} value={Status} />
      {IsChaletbooking && <Line label={['Chalet Booking Reciept : ', 'إيصال حجز الشاليه : ']} value={RefNo} />}
      {IsSubscription && <Line label={['Park Subscription Receipt : ', 'إيصال اشتراك الحديقة : ']} value={RefNo} />}
      <Line label={['EPay Voucher Reference No : ', 'رقم سند الدفع : ']} value={EPayVoucherRefNo} />
      <Line label={['Date of Booking : ', 'تاريخ الحجز : ']} value={dated(Date)} />
      <Button text={['Pay Now', 'ادفع الآن']} run={() => ACT_PayPending(voucher)} />
    </Container>
  );
});

const ended = [...instalmentStates.ShowCompleted, ...instalmentStates.showCancelled];
const hasEnded = ({ ActionStatus = '' }: JsonObject_2) => ended.includes(ActionStatus);

const Instalment = part(({ of, row }: { of: Installment_Request; row: JsonObject_2 }) => (
  <Container look="statusCard">
    <Line label={['Request Status : ', 'حالة الطلب :']} value={say([row.ActionStatus, row.ActionStatusAR])} />
    <Line label={['Request Number : ', 'رقم الطلب :']} value={row.RequestId} />
    <Line label={['Request Date : ', 'تاريخ الطلب :']} value={row.RequestDate} />
    <Line label={['Total Amount: ', 'المبلغ الإجمالي: ']} value={`${row.Amount?.toFixed(2)} AED`} />
    <Row look="statusActions">
      <Button text={['View', 'عرض']} look="wayInHalf" run={() => ACT_viewRequest(row)} />
      {!hasEnded(row) && <Button text={['Delete', 'حذف']} look="wayInLink" run={() => ACT_del_request(of, row)} />}
    </Row>
  </Container>
));
