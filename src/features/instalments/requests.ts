/*
 * Lists the instalment requests held under the dashboard, and opens one of them either to be
 * viewed or to have its deletion confirmed. The list is worked out from the dashboard on each
 * call, and the two actions start from a row of it.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import type { Dashboard } from '../dashboard/model';
import { chosenStatuses } from '../dashboard/requests/statuses';
import { child, children, open, say } from '../../runtime';
import { JsonObject_2, Root_5, type Installment_Request } from './model';
import { instalmentStates } from './states';

export const GET_Installments = ({ Dashboard_Installment_Request }: Dashboard) => Dashboard_Installment_Request;

/** The instalment requests in the state that the dashboard has chosen, the latest first. */
export function Get_Status_Varno247_2(dashboard: Dashboard) {
  SUB_SetScreenName_Firebase('Notfn_Requests', 'Dashboard', 'Dashboard');
  const statuses = chosenStatuses(dashboard, instalmentStates);
  // A request without a status counts as '' and drops out unless that is among the chosen ones.
  // The larger sortreqid comes first and a missing one counts as 0, so 7, none and 12 come out as
  // 12, 7, none.
  return children(child(GET_Installments(dashboard), Root_5), JsonObject_2)
    .filter(({ ActionStatus = '' }) => statuses.includes(ActionStatus))
    .sort((a, b) => (b.sortreqid ?? 0) - (a.sortreqid ?? 0));
}

export const ACT_viewRequest = (row: JsonObject_2) =>
  open(say(['Smart_Installments.View_Add_Request_pg3_EN', 'Smart_Installments.View_Add_Request_pg3_AR']), row);

export function ACT_del_request(request: Installment_Request, { RequestId }: JsonObject_2) {
  request.Req_No = RequestId;
  // The old prefix is cut before the new one is added, so a second call for the same request
  // doesn't stack them: 'abc' becomes 'bearer abc' and then stays so.
  request.bearer = `bearer ${request.bearer?.replace(/^bearer /, '') ?? ''}`;
  open(say(['Smart_Installments.Deleteconfirm_EN', 'Smart_Installments.Deleteconfirm_AR']), request);
}
