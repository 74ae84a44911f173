import { child, children } from '../../../runtime';
import type { Installment_Request } from '../model';
import { acknowledgement, json_acknowledgement, Root_acknowledgement } from './model';

/** What the person confirms before the request is sent. */
export const ACT_Acknowledgement_list = (request: Installment_Request) =>
  children(child(child(request, Root_acknowledgement), acknowledgement), json_acknowledgement).sort((a, b) => (a.Sno ?? 0) - (b.Sno ?? 0));

/** Something else was confirmed than what the request holds now. */
export function confirmAnew(request: Installment_Request) {
  for (const item of ACT_Acknowledgement_list(request)) item.toggle = false;
  request.ToggleSelectAll = false;
}

/** The request can be sent as long as all of it is confirmed. */
export function ACT_CheckSelectAll(request: Installment_Request) {
  request.ToggleSelectAll = ACT_Acknowledgement_list(request).every(({ toggle }) => toggle);
}
