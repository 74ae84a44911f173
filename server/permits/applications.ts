/*
 * Answers questions about building applications: a search by typed number, the list for one
 * project phase, the last application of a phase, and the timeline of a single one. A request is
 * first turned into records from samples.ts, by number here or through phaseOf, and these are then
 * copied into model objects. Each child is tied to its parent by a member that names both, so the
 * parent has to be created first. The records themselves are only read.
 */
import { formatDate, momentDaysAgo } from '../../src/common/days';
import { normalizeNumber } from '../../src/common/patterns';
import * as model from '../../src/features/permits/applications/model';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import { phaseOf } from './projects';
import { applications, type Application } from './samples';

/** The department that looks after building permits. */
const department = 31;
const all: readonly Application[] = Object.values(applications);
/** An application by its number, with or without the letters round it and the hyphen. */
function applicationCalled(typed?: string) {
  // Both parts of the pattern are optional, so the prefix is also put before bare digits: 410233
  // and BP410233 both become BP-410233.
  const sought = normalizeNumber(typed).replace(/^(BP)?\p{Pd}?/u, 'BP-');
  // The last letter may be left out: BP-410233 finds BP-410233K. The first match wins, so no two
  // applications may share their digits.
  return all.find(({ number }) => number === sought || number.slice(0, -1) === sought);
}

/**
 * An empty list still gives a root, with result code 1 and no application list; callers therefore
 * pass [] and not undefined.
 */
function shown(found: readonly Application[], lang?: string) {
  const half = lang === 'ar' ? 1 : 0;
  const answer = create(model.App_Root);
  create(model.App_Result, { Code: found.length ? 0 : 1, APp_Result_App_Root: answer });
  if (!found.length) return answer;
  const list = create(model.App_Application, { App_Application_App_Root: answer });
  // The numeric ApplicationId drops the first three characters and the last, so BP-410233K gives
  // 410233. The dates are compared with undefined because 0 is a valid day, today.
  for (const { number, for: what, is, waitsForApplicant, submitted, approved } of found)
    create(model.App_AllInfo, {
      AppId: number,
      ApplicationId: Number(number.slice(3, -1)),
      AppType: what[half],
      AppStatus: is[half],
      WaitsForApplicant: waitsForApplicant,
      ApprovalDate: approved === undefined ? undefined : momentDaysAgo(approved),
      SubmissionDate: submitted === undefined ? undefined : formatDate(momentDaysAgo(submitted)),
      App_AllInfo_App_Application: list,
    });
  return answer;
}

export const actions = answers(model, {
  GetSearchedApplicationREST({ AppId, lang }) {
    const found = applicationCalled(AppId);
    return shown(found ? [found] : [], lang);
  },
  // A missing or unreadable ID becomes NaN, which equals no project id, and ends as the empty
  // answer with code 1.
  ACT_GetAllApplication: ({ projectID, phaseID, lang }) => shown(phaseOf(Number(projectID), Number(phaseID))?.applications ?? [], lang),
  // The last application of a phase counts as its latest, so their order in projects.ts matters:
  // phase 3 of project 7133 gives BP-410102D. The defaults of 0 match no project, and the root
  // then comes back without a child.
  ACT_MF_getApplication({ projectID = 0, phaseId = 0 }) {
    const answer = create(model.ProjectPhaseApplicationRoot);
    const latest = phaseOf(projectID, phaseId)?.applications.at(-1);
    if (latest)
      create(model.ProjectPhaseApplicationApplication, {
        AppId: latest.number,
        DeptId: department,
        ProjectPhaseApplicationApplication_ProjectPhaseApplicationRoot: answer,
      });
    return answer;
  },

  ACT_getAppTimeLine({ appId, lang }) {
    const application = applicationCalled(appId);
    return application && shownTimeline(application, lang === 'ar' ? 1 : 0);
  },
});

/**
 * Nests submissions, groups and tasks below one timeline. A draft has no submissions and gets a
 * timeline with an empty list.
 */
function shownTimeline({ number, submissions }: Application, half: 0 | 1) {
  const answer = create(model.Root);
  const timeline = create(model.ApplicationTimeLine, { ApplicationTimeLine_Root: answer });
  const all = create(model.Submittions, { Submittions_ApplicationTimeLine: timeline });
  for (const [place, groups] of submissions.entries()) {
    const submission = create(model.Submission_Info, {
      SubmittionId: place + 1,
      ApplicationNo: number,
      Submission_Info_Submittions: all,
    });
    const holder = create(model.GroupStatus, { GroupStatus_Submission_Info: submission });
    for (const { name, tasks } of groups) {
      const group = create(model.application_status_info, { Name: name[half], application_status_info_GroupStatus: holder });
      const list = create(model.Tasks, { Tasks_application_status_info: group });
      // GroupId is the task's place in its group, counted from 0, whereas submissions count from
      // 1. A late task shows since when it is late in place of its own status.
      for (const [GroupId, { name, is, done, returned, late }] of tasks.entries())
        create(model.application_task_info, {
          Name: name[half],
          Status:
            late === undefined
              ? is?.[half]
              : [`Late since ${formatDate(momentDaysAgo(late))}`, `متأخرة منذ ${formatDate(momentDaysAgo(late))}`][half],
          Date: done === undefined ? undefined : formatDate(momentDaysAgo(done)),
          IsReturned: returned,
          GroupId,
          application_task_info_Tasks: list,
        });
    }
  }
  return answer;
}
