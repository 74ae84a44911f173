/*
 * Searches by a picture instead of words. The photo's Base64 text goes to the same server action
 * as typed words, with "photo" as its media type, and the services in the answer are hung on a new
 * root that the results page opens with.
 */
import { DSS_CreateLanguageContext } from '../../common/language';
import { create, message, open, withProgress } from '../../runtime';
import { QZService_Root } from '../catalogue/model';
import { ACT_GetImageSearchRespons_REST, SearchByImage } from './model';
import { ACT_CreateFinalResultList } from './results';
import { servicesIn } from './search';

export const DS_CreateImageContext = () => create(SearchByImage);

/** Finds the services that fit a photo. */
export async function ACT_GetImageSearchRespons(photo: SearchByImage) {
  // Without a picture no request is made; the flag on the photo object tells the view.
  if (!photo.Base64String) return void (photo.ValidationError = true);
  const root = await withProgress(async () => {
    const answer = await ACT_GetImageSearchRespons_REST({
      Language: DSS_CreateLanguageContext(),
      mediaType: 'photo',
      SearchKey: photo.Base64String,
    });
    return answer && ACT_CreateFinalResultList(servicesIn(answer), create(QZService_Root));
  }, ['Searching...', 'جاري البحث']);
  // An answer that names no services still gives a root, so the page opens and the message stays
  // away.
  if (root) open('QZ_24_7_Main.Search_Category_Display_ImageSearch', root);
  else await message(['Service not available.\n', 'الخدمة غير متوفرة\n']);
}
