/*
 * Lets a person type a request number and shows how far that request has come. The page and the
 * look-up share one record: the field writes the number into it, ACT_CheckStatus_GetStatus puts
 * the answer there, and HasStatus decides whether the card appears. The card turns the answer into
 * a coloured status and a timeline.
 */
import { formatDate } from '../../../common/days';
import { Button, part, screen, TextBox, useNew } from '../../../kit';
import { Card, Fact, NextStep, Page, Status, Timeline } from '../../../layouts';
import { say, type Pair } from '../../../runtime';
import { RequestStatuses, type RequestStatus } from '../../dashboard/requests/statuses';
import { IVK_NewContactUS } from '../../help/contact';
import type { CheckStatusResponse } from './model';
import { ACT_CheckStatus_GetStatus, DSS_CheckStstus_CreateContext } from './status';

/** How far a request has come, for whoever has its number. */
export default part(({ title }: { title: Pair }) => {
  const lookup = useNew(DSS_CheckStstus_CreateContext);
  // Used by the button and by the field's own submit, so both ask in the same way.
  const ask = () => ACT_CheckStatus_GetStatus(lookup);
  return (
    <Page title={title} next={<NextStep text={['Show the status', 'عرض الحالة']} run={ask} />}>
      <Card title={['Which request?', 'أي طلب تريد متابعته؟']} note={['You got its number when you sent it.', 'حصلت على رقمه عند إرساله.']}>
        <TextBox
          of={lookup}
          at="requestId"
          keyboard="reference"
          max={30}
          label={['Request number', 'رقم الطلب']}
          placeholder={['24-118204', '24-118204']}
          submit={ask}
        />
      </Card>
      {lookup.HasStatus && <Answer of={lookup.CheckStatus_CheckStatusResponse!} />}
      <Button look="btnSecondary" text={['Contact us', 'اتصل بنا']} run={IVK_NewContactUS} />
    </Page>
  );
});

/**
 * The type demands a look for each status, so a new one in RequestStatuses doesn't compile until
 * it has its entry here.
 */
const looks: Record<RequestStatus, 'Done' | 'Runs' | 'Waits' | 'Ended' | 'Wrong'> = {
  Submitted: 'Runs',
  'In Progress': 'Runs',
  'Awaiting Documents': 'Waits',
  Completed: 'Done',
  Cancelled: 'Ended',
  Rejected: 'Wrong',
};
/** Other news is what happens now. */
const ends: { readonly [status in RequestStatus]?: 'Done' | 'Wrong' } = { Completed: 'Done', Cancelled: 'Wrong', Rejected: 'Wrong' };

/**
 * A status that is undefined counts as Submitted, which gives the look-ups below a key.
 */
const Answer = screen(function Answer({
  Number,
  ServiceEN = '',
  ServiceAR = '',
  Status: status = 'Submitted',
  FiledOn,
  StatusDate,
  ExpectedOn,
}: CheckStatusResponse) {
  const text: Pair = RequestStatuses[status];
  // Depends on ExpectedOn alone, not on the status: a finished request has no such entry as long
  // as its answer brings no expected day.
  const later = ExpectedOn
    ? [
        {
          is: 'Later' as const,
          title: RequestStatuses.Completed,
          line: [`Expected by ${formatDate(ExpectedOn)}`, `الموعد المتوقع: ${formatDate(ExpectedOn)}`] as Pair,
        },
      ]
    : [];
  // Submitted adds nothing, since Received already says it. In Progress has no entry in ends and
  // becomes Now, so with an expected day the timeline reads Received, In Progress, Completed.
  const news = status === 'Submitted' ? [] : [{ is: ends[status] ?? ('Now' as const), title: text, line: formatDate(StatusDate) }];
  return (
    <Card title={say([ServiceEN, ServiceAR])} more={<Status is={looks[status]} text={text} />}>
      <Fact label={['Request number', 'رقم الطلب']} value={Number} />
      <Timeline of={[{ is: 'Done', title: ['Received', 'تم الاستلام'], line: formatDate(FiledOn) }, ...news, ...later]} />
    </Card>
  );
});
