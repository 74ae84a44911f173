import { child, children, type Pair } from '../../../runtime';
import { App_AllInfo, App_Application, App_Result, type App_Root } from './model';
import { ACT_ShowApplicationTimelineEx } from './timeline';

export const noApplication: Pair = ['No Application Found.', 'لم يتم العثور على أي طلب.'];
/** What a look-up has found, or nothing. */
export const foundIn = (answer: App_Root | undefined) =>
  child(answer, App_Result)?.Code === 0 ? child(answer, App_Application) : undefined;

/** Those that aren't approved yet come first, then the newest approvals. */
export const GetSearchedApplication = (found: App_Application) =>
  children(found, App_AllInfo).sort(
    (a, b) => approved(b) - approved(a) || inOrder(b.AppId ?? '', a.AppId ?? '') || (b.ApplicationId ?? 0) - (a.ApplicationId ?? 0),
  );
const approved = ({ ApprovalDate }: App_AllInfo) => ApprovalDate?.getTime() ?? Number.MAX_SAFE_INTEGER;
const inOrder = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

/** An application's number as people know it: its last sign is the city's own. */
export const ACT_GetDisplayAppID = (AppId = '') => AppId.slice(0, -1);

export const ACT_ShowApplicationTimelineWrapper = ({ AppId }: App_AllInfo, { phaseId }: App_Application) =>
  ACT_ShowApplicationTimelineEx(AppId, phaseId);
