/*
 * Lists the requests in the states chosen on the dashboard, and takes a tapped row to the right
 * screen. A row that can be changed is reopened as an Installment_Request; any other is loaded in
 * full as a JsonObject_2, has its statuses and instalment numbers put in order, and is then shown.
 * Reopening falls back to viewing when the server returns nothing. Deletion only starts here: the
 * request gets its number and bearer, and the confirmation screen opens with it.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { child, children, message, open, say, withProgress } from '../../../runtime';
import type { Dashboard } from '../../dashboard/model';
import { chosenStatuses } from '../../dashboard/requests/statuses';
import { Periods, type Installment_Request } from '../model';
import { instalmentStates } from '../states';
import { mayPrepare } from '../vouchers/hold';
import { openRequest, tellLeftOut } from '../vouchers/request';
import { Installment_Detail, JsonObject_2, JsonObject_4, Root_5, SUB_ReopenRequest, SUB_RequestID } from './model';

export const GET_Installments = ({ Dashboard_Installment_Request }: Dashboard) => Dashboard_Installment_Request;

/** The instalment requests in the state that the dashboard has chosen, the latest first. */
export function Get_Status_Varno247_2(dashboard: Dashboard) {
  SUB_SetScreenName_Firebase('Notfn_Requests', 'Dashboard', 'Dashboard');
  const statuses = chosenStatuses(dashboard, instalmentStates);
  // The sort works in place, but on the new array that filter makes. Larger sortreqid values come
  // first and a missing one counts as 0, so 7, none, 12 becomes 12, 7, none.
  return children(child(GET_Installments(dashboard), Root_5), JsonObject_2)
    .filter(({ ActionStatus = '' }) => statuses.includes(ActionStatus))
    .sort((a, b) => (b.sortreqid ?? 0) - (a.sortreqid ?? 0));
}

/** A draft, and a request that the city has returned, are there to be changed. */
export const canChange = ({ ActionStatus }: JsonObject_2) => ActionStatus === 'Draft' || ActionStatus === 'Returned';

/** Opens a request: to be changed where it can be, else to be read. */
export const ACT_viewRequest = (row: JsonObject_2) => (canChange(row) ? reopen(row) : view(row));

const notThere = () => message(['This request could not be shown. Please try again.', 'تعذر عرض الطلب. يرجى المحاولة مرة أخرى.']);

async function view({ RequestId, Token }: JsonObject_2) {
  const request = await withProgress(() => SUB_RequestID({ ReqID: RequestId, Auth: Token }));
  if (!request) return notThere();
  // Has to come before the check for a missing TrackingStatus, which would otherwise turn a
  // deleted request into one in progress.
  if (request.ActionStatus === 'Deleted')
    Object.assign(request, { TrackingStatus: request.ActionStatus, TrackingStatusAR: request.ActionStatusAR });
  if (!request.TrackingStatus) request.ActionStatus = request.TrackingStatus = 'In Progress';
  // Here the tracking status wins: an ActionStatus of 'Submitted' with a TrackingStatus of
  // 'Returned' becomes 'Returned' in both languages.
  if (request.TrackingStatus === 'Returned')
    Object.assign(request, { ActionStatus: request.TrackingStatus, ActionStatusAR: request.TrackingStatusAR });
  for (const row of children(child(request, Installment_Detail), JsonObject_4)) {
    // '3' becomes 3, while the down payment or a row without a number gets undefined. This must be
    // done before the screen opens, as it sorts and filters by this field.
    row.InstallmentNumberInt = row.InstallmentNumber && row.InstallmentNumber !== 'Downpayment' ? Number(row.InstallmentNumber) : undefined;
  }
  open(say(['Smart_Installments.View_Add_Request_pg3_EN', 'Smart_Installments.View_Add_Request_pg3_AR']), request);
}
/** How often its instalments fall due, in words. */
export const periodOf = ({ InstallmentPeriod = '' }: JsonObject_2) => Periods[InstallmentPeriod as keyof typeof Periods];

async function reopen(row: JsonObject_2) {
  const request = await withProgress(() => SUB_ReopenRequest({ ReqID: row.RequestId, Auth: row.Token }));
  if (!request) return view(row); // it was sent from another phone meanwhile
  // When this answers no, nothing opens here and the person stays where they are.
  if (!(await mayPrepare(request))) return;
  openRequest(request);
  await tellLeftOut(request);
}
export function ACT_del_request(request: Installment_Request, { RequestId }: JsonObject_2) {
  request.Req_No = RequestId;
  // Takes off a prefix that is already there before adding one, so 'bearer abc' and 'abc' both end
  // as 'bearer abc', however often the deletion is started.
  request.bearer = `bearer ${request.bearer?.replace(/^bearer /, '') ?? ''}`;
  open(say(['Smart_Installments.Deleteconfirm_EN', 'Smart_Installments.Deleteconfirm_AR']), request);
}
