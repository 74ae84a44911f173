/*
 * Draws one submission of an application at a time, and above it the task that the application
 * waits for, if there is one. The timeline object given to the screen holds the place in
 * CurrentIndex: the two arrow buttons change it through timeline.ts, and each drawing looks up the
 * submission, its groups and their tasks from it. The open task comes from the newest submission,
 * whichever one is on show, and is handed down so that a group can mark it.
 */
import { GroupBox, IconButton, part, screen } from '../../../kit';
import { Card, Entries, Page, Timeline } from '../../../layouts';
import { ltr } from '../../../runtime';
import { timeline as title } from '../titles';
import { ACT_GetDisplayAppID } from './applications';
import type { application_status_info, application_task_info, ApplicationTimeLine } from './model';
import {
  ACT_getCurrentSubmission,
  ACT_getGroupStatusListPerSubmission,
  ACT_getGroupTaskStatus,
  ACT_gotoNextSubmission,
  ACT_gotoPreviousSubmission,
  firstOpenTask,
  Show_HideTaskInfo,
} from './timeline';

/** What an application waits for, and what has been done about it each time that it was submitted. */
export default screen(function Submissions(timeline: ApplicationTimeLine) {
  const { CurrentIndex: at, totalSubmissions: all = 0 } = timeline;
  const submission = ACT_getCurrentSubmission(timeline);
  // The last sign is cut off, so 'BP-9A' is shown as BP-9. Without a submission the number is
  // undefined, and the cut gives an empty text.
  const number = ltr(ACT_GetDisplayAppID(submission?.ApplicationNo));
  const open = firstOpenTask(timeline);
  return (
    <Page title={title}>
      {open && (
        <Card title={['What it waits for', 'ما ينتظره الطلب']}>
          <Timeline of={[{ title: open.Name ?? '', line: open.Status, is: 'Now' }]} />
        </Card>
      )}
      <Card
        title={[`Submission ${at} of ${all}`, `التقديم ${at} من ${all}`]}
        note={[`Application ${number}`, `الطلب ${number}`]}
        more={
          <>
            <IconButton
              icon="chevron-left"
              directional
              label={['Previous submission', 'التقديم السابق']}
              disabled={at === 1}
              run={() => ACT_gotoPreviousSubmission(timeline)}
            />
            <IconButton
              icon="chevron-right"
              directional
              label={['Next submission', 'التقديم التالي']}
              disabled={at === all}
              run={() => ACT_gotoNextSubmission(timeline)}
            />
          </>
        }
      >
        <Entries of={submission && ACT_getGroupStatusListPerSubmission(submission)} empty={null}>
          {group => <Group of={group} next={open} />}
        </Entries>
      </Card>
    </Page>
  );
});

/**
 * The order of the tests matters. One task without a date gives the hourglass, even if another was
 * returned; a group without tasks gets the check, as every() is true for an empty list. In the
 * lines, IsReturned wins over a date, and 'Now' goes to the very object in next, so undated tasks
 * of older submissions read 'Later'.
 */
const Group = part(({ of: group, next }: { of: application_status_info; next?: application_task_info }) => {
  const tasks = ACT_getGroupTaskStatus(group);
  return (
    <GroupBox
      look="entryFold"
      icon={!tasks.every(({ Date }) => Date) ? 'hourglass' : tasks.some(({ IsReturned }) => IsReturned) ? 'circle-x' : 'circle-check'}
      title={group.Name ?? ''}
      open={!!group.show}
      fold={() => Show_HideTaskInfo(group)}
    >
      <Timeline
        of={tasks.map(task => ({
          title: task.Name ?? '',
          line: [task.Status, task.Date].filter(Boolean).join('\n'),
          is: task.IsReturned ? 'Wrong' : task.Date ? 'Done' : task === next ? 'Now' : 'Later',
        }))}
      />
    </GroupBox>
  );
});
