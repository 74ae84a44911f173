import { choice, day, domain, number, one, serverAction, text } from '../../../runtime/objects';
import { grades } from '../grades';

export class PortalDashboardInspectionReport extends domain('FoodServices.PortalDashboardInspectionReport') {}
export class InspectionReportsResults extends domain('FoodServices.InspectionReportsResults') {
  InspectionReportsResults_PortalDashboardInspectionReport = one(() => PortalDashboardInspectionReport);
}
/** What an inspection has found. */
export class InspectionReportsJsonObject extends domain('FoodServices.InspectionReportsJsonObject') {
  LastInspectionId = number;
  BusinessName = text;
  BusinessName_Ar = text;
  Grade = choice(grades);
  InspectionDate = day;
  /** The address of the report itself. */
  LastReport = text;
  InspectionReportsJsonObject_InspectionReportsResults = one(() => InspectionReportsResults);
}

/** Those of the person's own establishments; nothing for whoever has none. */
export const MF_GetInspectionReports = serverAction(
  'FoodServices.MF_GetInspectionReports',
  {},
  one(() => PortalDashboardInspectionReport),
);
