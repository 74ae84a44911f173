/*
 * Describes the four request counters and wraps the content of one in something that can be
 * tapped, or in a plain container. A Kind ties a count on the dashboard to its label, its picture
 * and the function that shows the requests behind it. Counter reads the count through `at` and
 * hands the same dashboard to `show`.
 */
import type { ReactNode } from 'react';
import { Container, part, Tap } from '../../../kit';
import { session, type Pair, type Role } from '../../../runtime';
import type { PictureName } from '../../../theme/pictures';
import type { Dashboard } from '../model';
import { NF_ShowAllRequest, NF_ShowCancelled, NF_showCompleted, NF_ShowInProgress } from './choosing';

interface Kind {
  /**
   * Limited to the dashboard's numeric fields, since Counter compares the value with 0.
   */
  at: 'TotalRequests' | 'InprogressRequest' | 'ClosedCount' | 'CanceledCount';
  text: Pair;
  picture: PictureName;
  show: (dashboard: Dashboard) => void;
}
export const counters: Kind[] = [
  { at: 'TotalRequests', text: ['Total Request', 'المجموع الكلي'], picture: 'Requests_all', show: NF_ShowAllRequest },
  {
    at: 'InprogressRequest',
    text: ['In Progress', 'قيد المراجعة'],
    picture: 'Requests_in_progress',
    show: NF_ShowInProgress,
  },
  { at: 'ClosedCount', text: ['Completed', 'المكتملة'], picture: 'Requests_completed', show: NF_showCompleted },
  { at: 'CanceledCount', text: ['Cancelled', 'ألغيت'], picture: 'Requests_cancelled', show: NF_ShowCancelled },
];

interface Props {
  of: Dashboard;
  kind: Kind;
  /** For whom it leads on, when not for everyone. */
  roles?: Role[];
  look: string;
  /** What it also wears while it leads somewhere. */
  openLook?: string;
  children: ReactNode;
}

/** Leads to the requests that it counts; a counter of 0 is only a figure. */
export const Counter = part(({ of, kind: { at, show }, roles, look, openLook = '', children }: Props) => {
  // Without `roles` the count alone decides. With roles ['User'], a count of 3 leads on only if
  // the session holds User, and a count of 0 leads nowhere for anyone.
  const leadsOn = of[at] > 0 && (!roles || roles.some(role => session.roles.includes(role)));
  if (!leadsOn) return <Container look={look}>{children}</Container>;
  return (
    <Tap look={`${look} ${openLook}`} run={() => show(of)}>
      {children}
    </Tap>
  );
});
