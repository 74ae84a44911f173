/*
 * Holds the state and the actions for looking up projects, buildings or applications by number.
 * One Visibility object carries three flags and three forms; the switches change the flags and
 * leave the forms alone. Each search reads its form, sets HasValidationError if no number is
 * there, and otherwise asks the server inside withProgress. What is found opens a screen, and a
 * message appears if nothing is.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { getlanguagEenORar } from '../../common/language';
import { create, log, ltr, message, open, withProgress, type Pair } from '../../runtime';
import { foundIn, noApplication } from './applications/applications';
import { GetSearchedApplicationREST } from './applications/model';
import { ACT_GetBuildingREST } from './buildings/model';
import { ApplicationStatus, BuildingStatus, ProjectStatus, Visibility } from './model';
import { ACT_GetProjectDetailsByProjectID, ACT_GetProjectsByParcel, type ProjectByIDRoot } from './projects/model';

/**
 * Starts with the project search on show. All three forms are made at once, so that each switch
 * finds its form ready.
 */
export const DS_CreteBPSVisibility = () =>
  create(Visibility, {
    ProjectVisibility: true,
    Visibility_ApplicationStatus: create(ApplicationStatus),
    Visibility_ProjectStatus: create(ProjectStatus),
    Visibility_BuildingStatus: create(BuildingStatus),
  });

/**
 * Makes the three switches below. The flags are first set to false, and [what] comes last because
 * a later key overwrites an earlier one: after show('BuildingVisibility') only the building flag
 * is true.
 */
const show = (what: 'ProjectVisibility' | 'BuildingVisibility' | 'ApplicationVisibility') => (card: Visibility) =>
  void Object.assign(card, { ProjectVisibility: false, BuildingVisibility: false, ApplicationVisibility: false, [what]: true });
export const ACT_ShowProject = show('ProjectVisibility');
export const ACT_ShowBuilding = show('BuildingVisibility');
export const ACT_ShowApplication = show('ApplicationVisibility');

/**
 * Like the three below, this empties one field; the other number and HasValidationError stay as
 * they were.
 */
export const ACT_ClearParcelNumber = (status: ProjectStatus) => void (status.ParcelId = '');
export const ACT_ClearProjectNumber = (status: ProjectStatus) => void (status.ProjectID = '');
export const ACT_ClearBuildingParcel = (status: BuildingStatus) => void (status.ParcelId = '');
export const ACT_ClearBuildingProject = (status: BuildingStatus) => void (status.ProjectNo = '');

/** By the number of a plot or else of a project. */
export const ACT_GetProjects = (status: ProjectStatus) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Project_Status', 'GETStatus', 'Home');
    const { ParcelId, ProjectID } = status;
    // The plot wins: when both numbers are filled in, the project number isn't used.
    if (ParcelId) {
      const found = await ACT_GetProjectsByParcel({ ParcelID: ParcelId, lang: getlanguagEenORar() });
      showProjects(found, [`No Data Available for Parcel Number ${ParcelId}`, `لا تتوفر بيانات عن رقم قطعة الأرض ${ltr(ParcelId)}`]);
    } else if (ProjectID) await ACT_GetProjectByProjectID(ProjectID);
    else status.HasValidationError = true;
  });

async function ACT_GetProjectByProjectID(ProjectID: string) {
  const found = await ACT_GetProjectDetailsByProjectID({ projectID: ProjectID, lang: getlanguagEenORar() });
  showProjects(found, [`No Data Available for Project Number ${ProjectID}`, `لا تتوفر بيانات عن رقم المشروع ${ltr(ProjectID)}`]);
}
/**
 * Only a missing root gives the message. A root without projects still opens the screen, which has
 * its own words for that.
 */
const showProjects = (found: ProjectByIDRoot | undefined, none: Pair) =>
  found ? open('Varno_BPS.ProjectsDetails', found) : void message(none);

/** How the server takes the number of a building's plot, and that of its project. */
const [ofPlot, ofProject] = [1, 2];
export const ACT_GetBuilding = (status: BuildingStatus) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Building_Status', 'GETStatus', 'Home');
    const { ParcelId, ProjectNo } = status;
    if (!ParcelId && !ProjectNo) return void (status.HasValidationError = true);
    if (ParcelId) log.info(`ID is ${ParcelId}`);
    // Both kinds of number travel in Building_ID, and searchParameter says which it is. Plot '345'
    // is sent with 1, even if a project number is filled in as well; project '77' alone is sent
    // with 2. The two choices have to prefer the same field, or a number would go out as the wrong
    // kind.
    const found = await ACT_GetBuildingREST({
      Building_ID: ParcelId || ProjectNo,
      searchParameter: ParcelId ? ofPlot : ofProject,
      lang: getlanguagEenORar(),
    });
    if (found) open('Varno_BPS.BuildingStatus_View', found);
    else void message(['No building Found.', 'لم يتم العثور على أي مبنى.']);
  });

export const DS_GetSearchedApplication = (status: ApplicationStatus) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Application_Status', 'GETStatus', 'Home');
    const { AppID } = status;
    if (!AppID) return void (status.HasValidationError = true);
    // An answer alone isn't enough: its result has to carry code 0, otherwise foundIn gives
    // undefined and the message follows.
    const found = foundIn(await GetSearchedApplicationREST({ AppId: AppID, lang: getlanguagEenORar() }));
    if (found) open('Varno_BPS.ApplicationDetails_View', found);
    else void message(noApplication);
  });
