/*
 * Fetches the history of an application, numbers its submissions and answers what the timeline
 * screen asks about them. ACT_ShowApplicationTimelineEx has to run first, because it has index_no,
 * totalSubmissions and CurrentIndex written, and the look-ups and steps rely on these. From then
 * on the timeline object is the shared state: the steps move CurrentIndex, and Show_HideTaskInfo
 * folds a group.
 */
import { getlanguagEenORar } from '../../../common/language';
import { child, children, log, message, open, withProgress } from '../../../runtime';
import {
  ACT_getAppTimeLine,
  application_status_info,
  application_task_info,
  ApplicationTimeLine,
  GroupStatus,
  Submission_Info,
  Submittions,
  Tasks,
} from './model';

/** Shows how an application went through the city. */
export const ACT_ShowApplicationTimelineEx = (appId?: string, departmentId?: string) =>
  withProgress(async () => {
    const answer = await ACT_getAppTimeLine({ appId, departmentId, lang: getlanguagEenORar() });
    const timeline = child(answer, ApplicationTimeLine);
    // Has to come before the test below: it replaces the server's total with the number of
    // submissions that are really there, so a timeline with none ends in the message.
    if (timeline) ACT_GetApplicationTimeLineInfo(timeline);
    if (!timeline?.totalSubmissions) return void message(['No submissions Found.', 'لم يتم العثور على أي عمليات تقديم.'], 'warning');
    open('Varno_BPS.ApplicationTimeLine', timeline);
  });

const submissionsOf = (timeline: ApplicationTimeLine) => children(child(timeline, Submittions), Submission_Info);

/** Numbers the submissions in the order of time. */
function ACT_GetApplicationTimeLineInfo(timeline: ApplicationTimeLine) {
  log.info('ACT_GetApplicationTimeLineInfo   called');
  // Sorted by id, with a missing one as 0: the ids 12, 5 and 9 get the places 3, 1 and 2.
  const submissions = submissionsOf(timeline).sort((a, b) => (a.SubmittionId ?? 0) - (b.SubmittionId ?? 0));
  for (const [before, submission] of submissions.entries()) {
    submission.index_no = before + 1;
    log.info(`index is ${before + 2}\n\napp no is ${submission.ApplicationNo}`);
  }
  log.info(`total submission ${timeline.totalSubmissions}\n\n${submissions.length}`);
  // The screen starts at the oldest submission, while firstOpenTask looks at the one whose number
  // equals this total.
  Object.assign(timeline, { totalSubmissions: submissions.length, CurrentIndex: 1 });
}

export function ACT_getCurrentSubmission(timeline: ApplicationTimeLine) {
  log.info('current submission data being pullled................');
  const current = submissionsOf(timeline).find(({ index_no }) => index_no === timeline.CurrentIndex);
  log.info(`current submission ${current?.index_no}\n\n${current?.ApplicationNo}`);
  return current;
}

/**
 * Stays at 1 when it is there already; the next step stops at the total in the same way, so 3 of 3
 * remains 3.
 */
export const ACT_gotoPreviousSubmission = (timeline: ApplicationTimeLine) =>
  void (timeline.CurrentIndex = Math.max(timeline.CurrentIndex - 1, 1));
export const ACT_gotoNextSubmission = (timeline: ApplicationTimeLine) =>
  void (timeline.CurrentIndex = Math.min(timeline.CurrentIndex + 1, timeline.totalSubmissions ?? 1));

export const ACT_getGroupStatusListPerSubmission = (submission: Submission_Info) =>
  children(child(submission, GroupStatus), application_status_info);
/**
 * Tasks with the same GroupId keep the order they had, since the sort is stable.
 */
export const ACT_getGroupTaskStatus = (group: application_status_info) =>
  children(child(group, Tasks), application_task_info).sort((a, b) => (a.GroupId ?? 0) - (b.GroupId ?? 0));
export const Show_HideTaskInfo = (group: application_status_info) => void (group.show = group.show ? 0 : 1);

/** What the application waits for: of the tasks that are still open the first, in the newest submission. */
export function firstOpenTask(timeline: ApplicationTimeLine) {
  // The order of the groups counts before GroupId: an open task in the first group wins over one
  // in the second, even if its GroupId is higher.
  const newest = submissionsOf(timeline).find(({ index_no }) => index_no === timeline.totalSubmissions);
  return (
    newest &&
    ACT_getGroupStatusListPerSubmission(newest)
      .flatMap(ACT_getGroupTaskStatus)
      .find(({ Date }) => !Date)
  );
}
