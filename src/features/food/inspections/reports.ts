/*
 * Fetches the person's inspection reports and decides between a page and a message; the helpers
 * below serve the rows of that page. Sorting goes by LastInspectionId rather than by date, and a
 * missing id counts as 0: ids 7, none and 12 come out as 12, 7, none.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { child, children, message, open, withProgress } from '../../../runtime';
import { isWebPage, openAddress } from '../../../runtime/device/addresses';
import { InspectionReportsJsonObject, InspectionReportsResults, MF_GetInspectionReports } from './model';

/** Shows what inspections have found in the person's own establishments. */
export const NF_ShowInspectionReports = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('MyInspectionReports', 'Dashboard', 'Dashboard');
    // The action gives a dashboard object; the results are its child, and the reports are children
    // of the results.
    const results = child(await MF_GetInspectionReports(), InspectionReportsResults);
    if (results) open('FoodServices.InspectionReports', results);
    else await message(['No inspection report found for your license.', 'لايوجد تقرير تفتيش لشركتكم']);
  });

/** The newest first. */
export const NF_RetrieveReportsList = (results: InspectionReportsResults) =>
  children(results, InspectionReportsJsonObject).sort((a, b) => (b.LastInspectionId ?? 0) - (a.LastInspectionId ?? 0));

/**
 * A missing or empty address is settled first, so isWebPage only ever gets a filled text.
 */
export const hasDocument = ({ LastReport }: InspectionReportsJsonObject) => !!LastReport && isWebPage(LastReport);
export const NF_OpenInspection_Url = ({ LastReport }: InspectionReportsJsonObject) => openAddress(LastReport);
