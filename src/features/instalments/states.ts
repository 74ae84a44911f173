import type { Pair } from '../../runtime/language';
import type { States } from '../dashboard/requests/statuses';

const underWay = ['Draft', 'In Progress', 'Returned', 'Approved Awaiting Cheques', 'Waiting for Approval'];
const paid = ['Paid'];
const ended = ['Deleted', 'Cancelled', 'Rejected'];
/** Which instalment requests each state of the dashboard counts and lists, by their status. */
export const instalmentStates: States = {
  ShowAll: [...underWay, ...paid, ...ended],
  ShowInProgress: underWay,
  ShowCompleted: paid,
  showCancelled: ended,
};

/** The status in words: the city has returned a request to the person. */
export const statusOf = ({ ActionStatus = '', ActionStatusAR = '' }: { ActionStatus?: string; ActionStatusAR?: string }): Pair => [
  ActionStatus === 'Returned' ? 'Returned to you' : ActionStatus,
  ActionStatusAR,
];
