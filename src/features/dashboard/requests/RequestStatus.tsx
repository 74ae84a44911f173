/*
 * Shows a pie chart of the request counts and, below it, up to three groups of cards: bookings to
 * pay, service requests and instalment requests. All of them work from the one dashboard, whose
 * Show flags must be set before this screen opens, because the list functions filter by them. The
 * three lists load independently and a group appears once it has rows. The cards turn a status
 * into a standing for their badge, and lead on to paying, viewing or deleting.
 */
import '../look';
import type { ReactNode } from 'react';
import { formatDate } from '../../../common/days';
import { DSS_CreateLanguageContext } from '../../../common/language';
import { Button, part, screen, Text, useNew, useSource } from '../../../kit';
import { Buttons, Card, Cards, EmptyState, Facts, Page, Status } from '../../../layouts';
import { say, type Domain, type Pair } from '../../../runtime';
import { CustomPieChart } from '../../../widgets/CustomPieChart';
import { bind } from '../../../widgets/widget';
import type { JsonObject_2 } from '../../instalments/existing/model';
import { ACT_del_request, ACT_viewRequest, canChange, Get_Status_Varno247_2, GET_Installments } from '../../instalments/existing/requests';
import type { Installment_Request } from '../../instalments/model';
import { instalmentStates, statusOf } from '../../instalments/states';
import type { Dashboard, JsonObject_QZ247Req, VoucherData } from '../model';
import { ACT_PayPending, GET_chaletVoucherPendingPayment, Get_Status_Varno247, NF_Dashboard_PieChart_Load } from './lists';
import { requestStates, standing } from './statuses';

/** What the city is doing for the person, in the state that the dashboard has chosen. */
export default screen(function RequestStatus(dashboard: Dashboard) {
  const chart = useNew(() => NF_Dashboard_PieChart_Load(DSS_CreateLanguageContext(), dashboard));
  // A list is undefined until its source has answered, which is different from an answer without
  // rows.
  const requests = useSource(Get_Status_Varno247, dashboard);
  const vouchers = useSource(GET_chaletVoucherPendingPayment, dashboard);
  const instalments = useSource(Get_Status_Varno247_2, dashboard);
  // Without this request the instalment group gets undefined for its rows and draws nothing. That
  // is what makes the `!` in its row function hold.
  const installmentRequest = GET_Installments(dashboard);
  // `undefined?.length === 0` is false, so "No requests" waits for all three answers: [], [] and
  // undefined show nothing yet, while [], [] and [] show it.
  const isEmpty = [requests, vouchers, instalments].every(rows => rows?.length === 0);
  return (
    <Page title={['Notifications', 'إشعارات']}>
      <Card>
        <CustomPieChart inputJson={bind(chart, 'dataString')} />
      </Card>
      <Group title={['To pay', 'بانتظار الدفع']} of={vouchers}>
        {voucher => <Voucher of={voucher} />}
      </Group>
      <Group title={['Service requests', 'طلبات الخدمات']} of={requests}>
        {request => <Request of={request} />}
      </Group>
      <Group title={['Instalment requests', 'طلبات التقسيط']} of={installmentRequest && instalments}>
        {row => <Instalment of={installmentRequest!} row={row} />}
      </Group>
      {isEmpty && (
        <Card>
          <EmptyState
            picture="No_requests"
            title={['No requests', 'لا توجد طلبات']}
            text={['There is nothing here just now.', 'لا يوجد شيء هنا حاليًا.']}
          />
        </Card>
      )}
    </Page>
  );
});

/**
 * Item ties the rows to the function that draws them, so a list of vouchers accepts only a
 * function that takes a voucher. `of` is optional so that a list still loading can be passed as it
 * is.
 */
interface Grouped<Item> {
  title: Pair;
  of?: readonly Item[];
  children: (item: Item) => ReactNode;
}
/** Things of one kind, if there are any. */
const Group = part(<Item extends Domain>({ title, of, children }: Grouped<Item>) =>
  of?.length ? (
    <>
      <Text role="heading" look="headline" text={title} />
      <Cards of={of} empty={null}>
        {children}
      </Cards>
    </>
  ) : null,
) as <Item extends Domain>(props: Grouped<Item>) => ReactNode;

/**
 * `screen` hands over the object given as `of`, so the fields are taken from the request itself
 * and not from a props object.
 */
const Request = screen(function Request({
  RequestStatus,
  RequestStatusAR,
  RequestNumber,
  RequestStatusDate,
  ServiceEN,
  ServiceAR,
}: JsonObject_QZ247Req) {
  // The badge follows the status: 'Completed' is Done, 'Rejected' is Ended, 'Awaiting Documents'
  // is Waits and 'Submitted' is Runs.
  return (
    <Card
      title={say([ServiceEN, ServiceAR])}
      more={<Status is={standing(RequestStatus, requestStates)} text={say([RequestStatus, RequestStatusAR]) ?? ''} />}
    >
      <Facts
        of={[
          [['Request Number : ', 'رقم الطلب : '], RequestNumber],
          [['Request Status Date : ', 'تاريخ حالة الطلب : '], formatDate(RequestStatusDate)],
        ]}
      />
    </Card>
  );
});

const Voucher = screen(function Voucher(voucher: VoucherData) {
  // `Date` is the booking's date here and hides the global Date within this function.
  const { IsChaletbooking, IsSubscription, RefNo, EPayVoucherRefNo, Date, NameEn, NameAr } = voucher;
  // The badge can be fixed, because GET_chaletVoucherPendingPayment lets through only vouchers
  // with the status '_New'. The two receipt facts share RefNo, and each gets it only when its own
  // flag is set.
  return (
    <Card title={say([NameEn, NameAr]) || ['Booking', 'حجز']} more={<Status is="Waits" text={['To pay', 'بانتظار الدفع']} />}>
      <Facts
        of={[
          [['Chalet Booking Reciept : ', 'إيصال حجز الشاليه : '], IsChaletbooking && RefNo],
          [['Park Subscription Receipt : ', 'إيصال اشتراك الحديقة : '], IsSubscription && RefNo],
          [['EPay Voucher Reference No : ', 'رقم سند الدفع : '], EPayVoucherRefNo],
          [['Date of Booking : ', 'تاريخ الحجز : '], formatDate(Date)],
        ]}
      />
      <Button look="btnSecondary" text={['Pay Now', 'ادفع الآن']} run={() => ACT_PayPending(voucher)} />
    </Card>
  );
});

/**
 * An instalment request with one of these statuses is over, and its card offers no Delete.
 */
const ended = [...instalmentStates.ShowCompleted, ...instalmentStates.showCancelled];

/**
 * Takes the request beside the row, because deleting needs both, while viewing needs only the row.
 */
const Instalment = part(({ of, row }: { of: Installment_Request; row: JsonObject_2 }) => {
  // The default keeps ActionStatus a string for the lookup in `ended`; a row without a status can
  // therefore still be deleted.
  const { ActionStatus = '', RequestId, RequestDate, Amount } = row;
  // canChange decides only the wording of the first button: Edit and View both run
  // ACT_viewRequest.
  return (
    <Card title={['Instalment request', 'طلب تقسيط']} more={<Status is={standing(ActionStatus, instalmentStates)} text={statusOf(row)} />}>
      <Facts
        of={[
          [['Request Number : ', 'رقم الطلب : '], RequestId],
          [['Request Date : ', 'تاريخ الطلب : '], RequestDate],
          [['Total Amount: ', 'المبلغ الإجمالي: '], Amount, 'amount'],
        ]}
      />
      <Buttons>
        <Button look="btnSecondary" text={canChange(row) ? ['Edit', 'تعديل'] : ['View', 'عرض']} run={() => ACT_viewRequest(row)} />
        {!ended.includes(ActionStatus) && <Button look="btnText" text={['Delete', 'حذف']} run={() => ACT_del_request(of, row)} />}
      </Buttons>
    </Card>
  );
});
