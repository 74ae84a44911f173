import { domain, number, one, serverAction, text } from '../../../runtime/objects';

// All texts come in the language that was asked for.

/** The projects that a search has found. */
export class ProjectByIDRoot extends domain('Varno_BPS.ProjectByIDRoot') {}
export class ProjectDetails extends domain('Varno_BPS.ProjectDetails') {
  /** As it stands on papers. */
  ProjectNo = number;
  ProjectDescription = text;
  ConsultantName = text;
  ProjectStatus = text;
  /** As the city's systems know it. */
  ProjectId = number;
  ProjectDetails_ProjectByIDRoot = one(() => ProjectByIDRoot);
}
export const ACT_GetProjectsByParcel = serverAction(
  'Varno_BPS.ACT_GetProjectsByParcel',
  { ParcelID: text, lang: text },
  one(() => ProjectByIDRoot),
);
export const ACT_GetProjectDetailsByProjectID = serverAction(
  'Varno_BPS.ACT_GetProjectDetailsByProjectID',
  { projectID: text, lang: text },
  one(() => ProjectByIDRoot),
);

export class Root_2 extends domain('Varno_BPS.Root_2') {}
export class ProjectTimeLine_2 extends domain('Varno_BPS.ProjectTimeLine_2') {
  /** As people read it. */
  ProjectStartDate = text;
  projectId = number;
  ProjectTimeLine_2_Root_2 = one(() => Root_2);
}
export class ProjectPhases extends domain('Varno_BPS.ProjectPhases') {
  ProjectPhases_ProjectTimeLine_2 = one(() => ProjectTimeLine_2);
}
export class projectPhaseInfo extends domain('Varno_BPS.projectPhaseInfo') {
  PhaseId = number;
  PhaseName = text;
  ApplicationsCount = number;
  projectPhaseInfo_ProjectPhases = one(() => ProjectPhases);
}
export const ACT_GetProjectTimeLine = serverAction(
  'Varno_BPS.ACT_GetProjectTimeLine',
  { ParcelProjectID: text, lang: text },
  one(() => Root_2),
);
