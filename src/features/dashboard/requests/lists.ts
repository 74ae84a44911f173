/*
 * Prepares what the request screen shows from a dashboard: the text for the pie chart, the service
 * requests in the chosen state and the bookings still to be paid. The lists read the children
 * already attached to the dashboard; only the payment limit is fetched. ACT_PayPending passes a
 * booking's voucher number on to the payment search.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import type { Language } from '../../../common/model';
import { search } from '../../payments/model';
import { ACT_SearchAndPay } from '../../payments/search/search';
import { children, clock, create, setting, withProgress } from '../../../runtime';
import { JsonObject_QZ247Req, PaymentTimeSetValue, PieChart_Data, VoucherData, type Dashboard } from '../model';
import { chosenStatuses, requestStates } from './statuses';

export function NF_Dashboard_PieChart_Load({ Name }: Language, dashboard: Dashboard) {
  const { InprogressRequest, ClosedCount, CanceledCount, Pie_InProgressColor, Pie_CompletedColor, Pie_CancelledColor } = dashboard;
  // A language name other than 'English' gets the Arabic labels.
  const [inProgress, completed, cancelled] =
    Name === 'English' ? ['In-Progress', 'Completed', 'Cancelled'] : ['قيد الاجراء', 'المكتملة', 'ألغيت'];
  const rows = [
    slice(inProgress, InprogressRequest, Pie_InProgressColor),
    slice(completed, ClosedCount, Pie_CompletedColor),
    slice(cancelled, CanceledCount, Pie_CancelledColor),
  ];
  return create(PieChart_Data, { dataString: `[${rows.join(', ')}]` });
}
/**
 * JSON.stringify quotes and escapes the texts, so a quotation mark in a label can't break the
 * chart's JSON.
 */
const slice = (desc = '', value: number, color = '') =>
  `{"desc": ${JSON.stringify(desc)},"value": ${value},"color": ${JSON.stringify(color)}}`;

/** The service requests in the chosen state, the latest news first. */
export function Get_Status_Varno247(dashboard: Dashboard) {
  SUB_SetScreenName_Firebase('Request_Status', 'Dashboard', 'Dashboard');
  // ShowPaymentPending isn't among the request states, so with it chosen this is empty and no
  // request is listed.
  const statuses = chosenStatuses(dashboard, requestStates);
  return children(dashboard, JsonObject_QZ247Req)
    .filter(({ RequestStatus = '' }) => statuses.includes(RequestStatus))
    .sort((a, b) => time(b.RequestStatusDate) - time(a.RequestStatusDate));
}
/**
 * A missing date counts as 0 and so sorts last.
 */
const time = (date?: Date) => date?.getTime() ?? 0;

/** The bookings that can still be paid, the newest first. */
export function GET_chaletVoucherPendingPayment(dashboard: Dashboard) {
  SUB_SetScreenName_Firebase('Payment_Pending', 'Dashboard', 'Dashboard');
  // Leaves before the server is asked for a limit that nobody needs.
  if (!dashboard.ShowPaymentPending) return [];
  return withProgress(async () => {
    const minutes = (await PaymentTimeSetValue()) ?? 0;
    // With a limit of 30 minutes at 09:00, a booking from 08:30 is still listed and one from 08:29
    // isn't.
    const earliest = time(clock.now()) - minutes * 60_000;
    return children(dashboard, VoucherData)
      .filter(({ Status, Date }) => Status === '_New' && Date && time(Date) >= earliest)
      .sort((a, b) => time(b.Date) - time(a.Date));
  });
}

export const ACT_PayPending = ({ EPayVoucherRefNo, NameEn, NameAr }: VoucherData) =>
  ACT_SearchAndPay(
    create(search, { value: EPayVoucherRefNo }),
    NameEn || setting('CommonModule.Adhocpayment'),
    NameAr || setting('CommonModule.Adhocpayment_AR'),
  );
