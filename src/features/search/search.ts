/*
 * Runs the searches by typed, suggested, earlier and spoken words. Two requests, one for services
 * and one for hits in the app, are merged by find into a single root, and the root is what the
 * results page opens with. The callers differ in what they do with an empty result: the search
 * page stays where it is and sets IsnotValid, while earlier and spoken words open the results page
 * regardless. Words are kept for later only after a search that found something.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { DSS_CreateLanguageContext, getlanguagEenORar } from '../../common/language';
import { child, children, create, log, open, showFieldError, withProgress } from '../../runtime';
import { QZService_Root } from '../catalogue/model';
import {
  ACT_GetImageSearchRespons_REST,
  GlobalSearch,
  GlobalSearchFetch,
  ImageSearch_JsonObject,
  ImageSearch_Services,
  Search_Global,
  type GlobalSearch_NP,
  type ImageSearch_Root,
} from './model';
import { ACT_CreateFinalResultList, GET_GlobalResults, Map_GlobalSearch_ServiceRoot } from './results';
import { remember } from './words';

const logged = (name: string) => SUB_SetScreenName_Firebase(name, 'Home', 'Home');
export const DS_CreateSerachContex = () => logged('Text_Search');

/** The services in a search's answer. */
export const servicesIn = (answer: ImageSearch_Root) => children(child(answer, ImageSearch_Services), ImageSearch_JsonObject);

/** All that the city has for these words: services, and pages of the app. */
async function find(words: string) {
  const LanguageName = getlanguagEenORar();
  log.info(`Language is ${LanguageName}`);
  // Both requests run at the same time, and if either fails, find fails as a whole. An undefined
  // list of hits becomes an empty one.
  const [answer, hits = []] = await Promise.all([
    ACT_GetImageSearchRespons_REST({ Language: DSS_CreateLanguageContext(), mediaType: 'text', SearchKey: words }),
    GlobalSearchFetch({ SearchList: [], Key: words, LanguageName }),
  ]);
  const root = create(QZService_Root);
  // The services of this answer are hung before those of the hits. The first service that fits a
  // group decides BestGroup, so the hits can set it only if this answer hasn't.
  if (answer) await ACT_CreateFinalResultList(servicesIn(answer), root);
  await Map_GlobalSearch_ServiceRoot(hits, root);
  // Hits with a Service_ID were hung as services above. The others become Search_Global objects
  // linked to the root, which is how GET_GlobalResults finds them.
  for (const { Service_ID, APP_ID, Label_EN, Label_AR, App, Rank } of hits) {
    if (!Service_ID) create(Search_Global, { APP_ID, Label_EN, Label_AR, App, Rank, GlobalResult_QZService_Root: root });
  }
  // Has to follow the loop, since it counts the objects created there.
  root.IsOthers = GET_GlobalResults(root).length > 0;
  if (root.IsOthers) root.NoDataFound = false;
  // The top hit overrules the services. If it is a page of the app, the app's group goes first
  // even when BestGroup was already, say, IsWasteManagement.
  if (hits[0] && !hits[0].Service_ID) root.BestGroup = 'IsOthers';
  return root;
}
const show = (root: QZService_Root) => open('QZ_24_7_Main.Search_Category_Display_ImageSearch_Global', root);

/** The search page's own search: it stays there when nothing was found. */
export async function search_global_QZ_New(search: GlobalSearch) {
  const { keyword } = search;
  if (!keyword?.trim()) return showFieldError(search, 'keyword', ['Please enter what you are looking for.', 'يرجى إدخال ما تبحث عنه.']);
  logged('Text_Search');
  // Cleared before the request, so the notice about the last search doesn't stand during the new
  // one.
  search.IsnotValid = false;
  const root = await withProgress(() => find(keyword));
  search.IsnotValid = root.NoDataFound;
  if (root.NoDataFound) return;
  show(root);
  // Reached only when something was found. It may go unawaited because remember catches and logs
  // its own errors.
  void remember(keyword); // the next search doesn't wait for it
}
/**
 * Writes the words into the search first, so the field shows what is being searched and the usual
 * check for empty words applies.
 */
export function NF_mapKeyword({ keyword }: GlobalSearch_NP, search: GlobalSearch) {
  search.keyword = keyword;
  return search_global_QZ_New(search);
}

/** Words that were spoken or searched before lead to the results' page in any case: it says when there are none. */
async function showAll(words: string) {
  const root = await withProgress(() => find(words));
  // The words are put on the root only when nothing was found, for the notice that Results then
  // shows.
  if (root.NoDataFound) root.KeyWord = words;
  show(root);
  return !root.NoDataFound;
}
/**
 * The result of showAll isn't used to keep the words: they come from the kept ones.
 */
export const search_global_QZ_History = ({ keyword = '' }: GlobalSearch_NP) => showAll(keyword);

export async function search_global_QZ_Mike({ keyword }: GlobalSearch) {
  logged('Voice_Search');
  // Empty words start no search, and words that found nothing aren't kept.
  if (keyword && (await showAll(keyword))) void remember(keyword);
}

export async function ACT_Search_Covid_Service() {
  logged('Covid_Page');
  const root = create(QZService_Root);
  await withProgress(async () => {
    const answer = await ACT_GetImageSearchRespons_REST({ Language: DSS_CreateLanguageContext(), mediaType: 'text', SearchKey: 'covid' });
    if (answer) await ACT_CreateFinalResultList(servicesIn(answer), root);
  });
  // Opens in any case. Without an answer the page gets the root as it was created.
  open('Main.CovidPage', root);
}
