import { domain, flag, moment, number, one, serverAction, text } from '../../../runtime/objects';

// All texts come in the language that was asked for.

export class App_Root extends domain('Varno_BPS.App_Root') {}
export class App_Result extends domain('Varno_BPS.App_Result') {
  /** 0 when something was found. */
  Code = number;
  APp_Result_App_Root = one(() => App_Root);
}
/** What a look-up has found: one application, or all of a project's phase. */
export class App_Application extends domain('Varno_BPS.App_Application') {
  phaseId = text;
  App_Application_App_Root = one(() => App_Root);
}
export class App_AllInfo extends domain('Varno_BPS.App_AllInfo') {
  /** Its number; the last sign is the city's own. */
  AppId = text;
  ApplicationId = number;
  AppType = text;
  AppStatus = text;
  /** It is the applicant who has to do something. */
  WaitsForApplicant = flag;
  ApprovalDate = moment;
  /** As people read it. */
  SubmissionDate = text;
  App_AllInfo_App_Application = one(() => App_Application);
}
export const GetSearchedApplicationREST = serverAction(
  'Varno_BPS.GetSearchedApplicationREST',
  { AppId: text, lang: text },
  one(() => App_Root),
);
export const ACT_GetAllApplication = serverAction(
  'Varno_BPS.ACT_GetAllApplication',
  { projectID: text, phaseID: text, lang: text },
  one(() => App_Root),
);

export class ProjectPhaseApplicationRoot extends domain('Varno_BPS.ProjectPhaseApplicationRoot') {}
export class ProjectPhaseApplicationApplication extends domain('Varno_BPS.ProjectPhaseApplicationApplication') {
  AppId = text;
  DeptId = number;
  ProjectPhaseApplicationApplication_ProjectPhaseApplicationRoot = one(() => ProjectPhaseApplicationRoot);
}
/** The latest application of a phase. */
export const ACT_MF_getApplication = serverAction(
  'Varno_BPS.ACT_MF_getApplication',
  { phaseId: number, projectID: number, lang: text },
  one(() => ProjectPhaseApplicationRoot),
);

// How an application went through the city: each time that it was submitted, groups of tasks.

export class Root extends domain('Varno_BPS.Root') {}
export class ApplicationTimeLine extends domain('Varno_BPS.ApplicationTimeLine') {
  totalSubmissions = number;
  /** The submission on show, from 1. */
  CurrentIndex = 1;
  ApplicationTimeLine_Root = one(() => Root);
}
export class Submittions extends domain('Varno_BPS.Submittions') {
  Submittions_ApplicationTimeLine = one(() => ApplicationTimeLine);
}
export class Submission_Info extends domain('Varno_BPS.Submission_Info') {
  SubmittionId = number;
  /** Its place in time, from 1. */
  index_no = number;
  ApplicationNo = text;
  Submission_Info_Submittions = one(() => Submittions);
}
export class GroupStatus extends domain('Varno_BPS.GroupStatus') {
  GroupStatus_Submission_Info = one(() => Submission_Info);
}
export class application_status_info extends domain('Varno_BPS.application_status_info') {
  Name = text;
  /** 1 when its tasks are unfolded. */
  show = number;
  application_status_info_GroupStatus = one(() => GroupStatus);
}
export class Tasks extends domain('Varno_BPS.Tasks') {
  Tasks_application_status_info = one(() => application_status_info);
}
export class application_task_info extends domain('Varno_BPS.application_task_info') {
  Name = text;
  Status = text;
  /** As people read it; a task that is still open has none. */
  Date = text;
  /** It ended with something for the applicant to put right. */
  IsReturned = flag;
  GroupId = number;
  application_task_info_Tasks = one(() => Tasks);
}
export const ACT_getAppTimeLine = serverAction(
  'Varno_BPS.ACT_getAppTimeLine',
  { appId: text, departmentId: text, lang: text },
  one(() => Root),
);
