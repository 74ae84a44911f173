/** What can become of a service request. */
export const RequestStatuses = {
  Submitted: ['Submitted', 'تم التقديم'],
  'In Progress': ['In Progress', 'قيد الإجراء'],
  'Awaiting Documents': ['Awaiting Documents', 'بانتظار المستندات'],
  Completed: ['Completed', 'مكتمل'],
  Cancelled: ['Cancelled', 'ملغى'],
  Rejected: ['Rejected', 'مرفوض'],
} as const;
export type RequestStatus = keyof typeof RequestStatuses;

export type State = 'ShowAll' | 'ShowInProgress' | 'ShowCompleted' | 'showCancelled';
/** Which requests each state of the dashboard counts and lists, by their status. */
export type States = Record<State, readonly string[]>;

export const requestStates: States = {
  ShowAll: Object.keys(RequestStatuses),
  ShowInProgress: ['Submitted', 'In Progress', 'Awaiting Documents'],
  ShowCompleted: ['Completed'],
  showCancelled: ['Cancelled', 'Rejected'],
};

const waitsForPerson = ['Draft', 'Returned', 'Awaiting Documents', 'Approved Awaiting Cheques'];
/** How a request with this status stands. */
export const standing = (status = '', { ShowCompleted, showCancelled }: States) =>
  ShowCompleted.includes(status) ? 'Done' : showCancelled.includes(status) ? 'Ended' : waitsForPerson.includes(status) ? 'Waits' : 'Runs';

/** The statuses in the state that the dashboard has chosen. */
export function chosenStatuses(dashboard: Record<State, boolean>, states: States) {
  const chosen = (Object.keys(states) as State[]).find(state => dashboard[state]);
  return chosen ? states[chosen] : [];
}
