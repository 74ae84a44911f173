/*
 * Decides how the card hub's search is answered. A category opens its own page at once, without a
 * request from here, while words go to the server and their services are hung on a new root for
 * the results page. With neither, the keyword field shows an error.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { isFine } from '../../common/forms';
import { DSS_CreateLanguageContext } from '../../common/language';
import { create, log, message, open, showFieldError, withProgress } from '../../runtime';
import { QZService_Root } from '../catalogue/model';
import { ACT_GetImageSearchRespons_REST, Categories, type GlobalSearch } from './model';
import { ACT_CreateFinalResultList } from './results';
import { servicesIn } from './search';

// The card hub finds services by words or by a category: one of them empties the other.

export const Act_ResetCategories = (search: GlobalSearch) => void (search.Categories = undefined);
export function resetKeyWord(search: GlobalSearch) {
  search.keyword = '';
  isFine(search, 'keyword', false);
}

export async function findServices(search: GlobalSearch) {
  // The category is looked at first and wins if both are filled. A keyword of blanks only, such as
  // "  ", counts as empty, but other words are sent on untrimmed.
  if (search.Categories) return Act_GetCategories(search);
  if (search.keyword?.trim()) return ACT_GetTextSearchResponse(search);
  await showFieldError(search, 'keyword', ['Please enter a keyword or select a category', 'رجاء أدخل الكلمة الرئيسية أو تحديد الفئة']);
}

const logged = () => SUB_SetScreenName_Firebase('QZService_Search', 'QZService', 'Home');

/**
 * The field is renamed to chosen because Categories is also the class that is created here.
 */
function Act_GetCategories({ Categories: chosen }: GlobalSearch) {
  logged();
  open('QZ_24_7_Main.Search_Category_Display', create(Categories, { Categories: chosen }));
}

async function ACT_GetTextSearchResponse({ keyword }: GlobalSearch) {
  logged();
  const root = await withProgress(async () => {
    const answer = await ACT_GetImageSearchRespons_REST({ Language: DSS_CreateLanguageContext(), mediaType: 'text', SearchKey: keyword });
    // The words are put on the root at its creation, which lets a page of results name them.
    return answer && ACT_CreateFinalResultList(servicesIn(answer), create(QZService_Root, { KeyWord: keyword }));
  }).catch(error => log.error('The services were not searched', error));
  // There is a root as soon as the server has answered, even if none of the services fits a group.
  // The message is for a search without an answer.
  if (root) open('QZ_24_7_Main.Search_Category_Display_ImageSearch', root);
  else await message(['Service not available.\n', 'الخدمة غير متوفرة\n']);
}
