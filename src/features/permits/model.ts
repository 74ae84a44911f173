import { domain, flag, one, text } from '../../runtime/objects';

// What people look for, by the numbers on their papers.

export class ProjectStatus extends domain('Varno_BPS.ProjectStatus') {
  ParcelId = text;
  ProjectID = text;
  /** Somebody has searched without a number. */
  HasValidationError = flag;
}
export class BuildingStatus extends domain('Varno_BPS.BuildingStatus') {
  ParcelId = text;
  ProjectNo = text;
  HasValidationError = flag;
}
export class ApplicationStatus extends domain('Varno_BPS.ApplicationStatus') {
  AppID = text;
  HasValidationError = flag;
}

/** Which of the three is looked for just now; what was typed for the others stays. */
export class Visibility extends domain('Varno_BPS.Visibility') {
  ProjectVisibility = flag;
  BuildingVisibility = flag;
  ApplicationVisibility = flag;
  Visibility_ProjectStatus = one(() => ProjectStatus);
  Visibility_BuildingStatus = one(() => BuildingStatus);
  Visibility_ApplicationStatus = one(() => ApplicationStatus);
}
