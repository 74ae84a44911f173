import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { isFine } from '../../../common/forms';
import { sharePdf } from '../../../common/sharing';
import { child, children, create, log, message, open, refresh, SessionEnded, setting, withProgress, type Screen } from '../../../runtime';
import { search } from '../../payments/model';
import { ACT_SearchAndPay } from '../../payments/search/search';
import { DSS_CurrentPortalUser, verifiedDetails } from '../identity';
import { DocContent, Maps, MF_GetMyMaps, MF_GETSitePlanPDF, Mymapresults, SearchSitePlans, SitePlanSearch, type MyMapsRoot } from './model';

/** What an answer holds. */
function resultsIn(root: MyMapsRoot | undefined) {
  const results = child(root, Mymapresults);
  if (!results) throw new Error('The site plans did not come');
  results.isFresh = true;
  return results;
}

/** Leads to the site plans that the person has asked for. */
export const NF_MyMaps = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('MyMaps', 'Zenmorida', 'Zenmorida');
    if (await verifiedDetails()) open('Zenmorida.PG_ShowMaps', resultsIn(await MF_GetMyMaps()));
  });

/** The requests of a list; whoever comes back to it learns how they stand now. */
export async function NF_getMapsfromResultsObj(Mymapresults: Mymapresults) {
  const { isFresh, search } = Mymapresults;
  Mymapresults.isFresh = false;
  if (isFresh) return children(Mymapresults, Maps);
  return children(resultsIn(await (search ? SearchSitePlans({ InBody: search }) : MF_GetMyMaps())), Maps);
}

/** Puts a new list in the place of the one that is open. */
export const Refresh_MAP = (here: Screen) =>
  withProgress(async () => {
    const results = resultsIn(await MF_GetMyMaps());
    here.close();
    open('Zenmorida.PG_ShowMaps', results);
  });

/** The paper of a request; nothing when the person was told why there is none. */
async function planFor({ Request_id }: Maps) {
  const answer = await MF_GETSitePlanPDF({ reqID: Request_id });
  if (answer?.Message_ar) {
    void message([`Error Occured :${answer.Message_en}`, `حدث خطأ :${answer.Message_ar}`]);
    return undefined;
  }
  const document = child(answer, DocContent);
  if (!document?.Doc) throw new Error('The site plan did not come');
  return document;
}
export const NF_retriveAndDisplayPDF = (Maps: Maps) =>
  withProgress(async () => {
    const document = await planFor(Maps);
    if (document) open('Zenmorida.PG_DocViewer', document);
    if (document && Maps.Payment_status === 'Pending') refresh(NF_getMapsfromResultsObj); // it was paid elsewhere
    return document;
  });
/** Hands the paper to whoever wants it: the bank, the architect. */
export async function sharePlan(Maps: Maps) {
  const document = await withProgress(() => planFor(Maps));
  if (document) await sharePdf(`site-plan-${Maps.Request_id}`, document.Doc!);
}

/** Leads to the payment of a voucher for a site plan. */
export const payVoucher = (value: string | undefined) =>
  ACT_SearchAndPay(
    create(search, { value }),
    setting('CommonModule.ZenmoridaSiteplanRequest_EN'),
    setting('CommonModule.ZenmoridaSiteplanRequest_AR'),
  );
export const ACT_PayMyMAPSitePlan = ({ Voucher_no }: Maps) => payVoucher(Voucher_no);

export const NF_getSearchObject = () => create(SitePlanSearch);

/** Shows the site plans that a person has asked for on one plot. */
export async function NF_SearchSitePlan(SitePlanSearch: SitePlanSearch, here: Screen) {
  if (DSS_CurrentPortalUser()?.loginChannel !== 'UAEPASS')
    return message(['You need to be logged in as UAE Pass user to access this.', 'يرجى تسجيل الدخول بالهوية الرقمية لاستخدام هذه الخدمة.']);
  const answer = await withProgress(() => SearchSitePlans({ InBody: SitePlanSearch })).catch(error => {
    if (error instanceof SessionEnded) throw error;
    log.error(error);
  });
  if (!answer)
    return message(['Service currently not Available Please Try after Sometime', 'الخدمة غير متوفرة حاليًا. يرجى المحاولة لاحقًا.']);
  if (answer.Message_en) return isFine(SitePlanSearch, 'PlotNumber', [answer.Message_en, answer.Message_ar ?? '']);
  const results = resultsIn(answer);
  results.search = SitePlanSearch;
  here.close();
  open('Zenmorida.PG_ShowMaps', results);
}
