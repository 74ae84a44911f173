import type { States } from '../dashboard/requests/statuses';

/** Which instalment requests each state of the dashboard counts and lists, by their status. */
export const instalmentStates: States = {
  ShowAll: ['In Progress', 'Draft', 'Returned', 'Paid', 'Rejected', 'Deleted', 'Approved Awaiting Cheques', 'Waiting for Approval'],
  ShowInProgress: ['In Progress', 'Returned', 'Approved Awaiting Cheques', 'Waiting for Approval'],
  ShowCompleted: ['Paid'],
  showCancelled: ['Deleted', 'Cancelled', 'Rejected'],
};
