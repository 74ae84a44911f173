/*
 * Leads from a project to its phases, and from a phase to its applications. The steps that ask the
 * server do so inside withProgress, then go on with what was found or show a message. The timeline
 * object links them: GetProjectTimeLineParcelID stores the projectId there, and both steps from a
 * phase read it.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { getlanguagEenORar } from '../../../common/language';
import { child, children, message, open, withProgress } from '../../../runtime';
import { foundIn, noApplication } from '../applications/applications';
import { ACT_GetAllApplication, ACT_MF_getApplication, ProjectPhaseApplicationApplication } from '../applications/model';
import { ACT_ShowApplicationTimelineEx } from '../applications/timeline';
import { ACT_GetProjectTimeLine, ProjectDetails, projectPhaseInfo, ProjectPhases, ProjectTimeLine_2, type ProjectByIDRoot } from './model';

export const DS_RetriveProjectList = (found: ProjectByIDRoot) => children(found, ProjectDetails);

/** Shows the phases of a project. */
export const GetProjectTimeLineParcelID = ({ ProjectId }: ProjectDetails) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Project_StatusDetails', 'GETStatus', 'Home');
    const answer = await ACT_GetProjectTimeLine({ ParcelProjectID: String(ProjectId), lang: getlanguagEenORar() });
    const timeline = child(answer, ProjectTimeLine_2);
    if (!timeline) return void message(['No Data Found For This Project.', 'لم يتم العثور على بيانات لهذا المشروع']);
    // Has to be set before the screen opens, so that what is asked from a phase names the project
    // that was tapped.
    timeline.projectId = ProjectId;
    open('Varno_BPS.Page_ShowProjectTimeLines', timeline);
  });

export function ProjectTimelineDetails(timeline: ProjectTimeLine_2) {
  SUB_SetScreenName_Firebase('Project_StatusMoreDetails', 'GETStatus', 'Home');
  // Phases stand by their id, and one without an id counts as 0.
  return children(child(timeline, ProjectPhases), projectPhaseInfo).sort((a, b) => (a.PhaseId ?? 0) - (b.PhaseId ?? 0));
}

export const ACT_ShowProjectAllApplications = ({ PhaseId }: projectPhaseInfo, { projectId }: ProjectTimeLine_2) =>
  withProgress(async () => {
    const phaseId = String(PhaseId);
    // foundIn lets an answer through only with code 0, so any other code ends in the message too.
    const found = foundIn(await ACT_GetAllApplication({ projectID: String(projectId), phaseID: phaseId, lang: getlanguagEenORar() }));
    if (!found) return void message(noApplication);
    // Kept for later: ACT_ShowApplicationTimelineWrapper passes it on as the department when a
    // timeline is asked for.
    found.phaseId = phaseId;
    open('Varno_BPS.ApplicationDetails_View', found);
  });

/**
 * Needs two requests: the first finds the latest application, the second its timeline. This first
 * action takes both ids as numbers, unlike the one for all applications, which takes texts.
 */
export const ACT_ShowLatestPhaseApplication = ({ PhaseId: phaseId }: projectPhaseInfo, { projectId: projectID }: ProjectTimeLine_2) =>
  withProgress(async () => {
    const answer = await ACT_MF_getApplication({ phaseId, projectID, lang: getlanguagEenORar() });
    const latest = child(answer, ProjectPhaseApplicationApplication);
    if (!latest) return void message(noApplication);
    await ACT_ShowApplicationTimelineEx(latest.AppId, latest.DeptId?.toFixed());
  });
