import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { formatDate } from '../../../common/days';
import { child, children, commit, message, open, withProgress, type Pair, type Screen } from '../../../runtime';
import type { PersonInfoBookChalet } from '../booking/model';
import { ACT_GetChaletByAvailableDate_REST, ChaletAvailability_JsonObject, ChaletAvailability_Response } from './model';

/** The chalets that are free on the chosen day, by their English names. */
export async function ACT_GetChaletByAvailableDate(form: PersonInfoBookChalet, here: Screen) {
  const root = await withProgress(() => {
    SUB_SetScreenName_Firebase('Book_Chalet', 'Services', 'Services');
    return ACT_GetChaletByAvailableDate_REST({ BookingDate: formatDate(form.Date) });
  });
  if (!root) throw new Error('The park tells of no chalets'); // which isn't to say that there are none
  if (root.IsSuccess) return children(child(root, ChaletAvailability_Response), ChaletAvailability_JsonObject).sort(byName);
  await displayerrorAndGoBack(
    [
      'Sorry! There are not any available chalets for booking at the chosen date.',
      ' نعتذر! لا توجد أي شاليهات متاحة للحجز في التاريخ المحدد',
    ],
    here,
  );
  return [];
}
const byName = (
  { PlaceDetailedName: a = '' }: ChaletAvailability_JsonObject,
  { PlaceDetailedName: b = '' }: ChaletAvailability_JsonObject,
) => (a < b ? -1 : Number(a > b));

/** Says why there is nothing to see, and leaves the screen. */
export async function displayerrorAndGoBack(errorMessage: Pair, here: Screen) {
  await message(errorMessage);
  here.close();
}

/** Takes a chalet, and goes on to whoever books it. */
export function ACT_ShowPersonalInfoSection(form: PersonInfoBookChalet, chalet: ChaletAvailability_JsonObject) {
  SUB_SetScreenName_Firebase('Book_Chalet', 'Services', 'Services');
  Object.assign(form, { ShowFirstSection: false, HasValidationError: false, PersonInfoBookChalet_2_ChaletAvailability_JsonObject: chalet });
  commit(form);
  open('Al_Sorvel.BookChaletPersonalInfo_New', form);
}
/** Shows the free chalets again, above the form. */
export const ACT_GoBack_2 = (form: PersonInfoBookChalet) => open('Al_Sorvel.AvailableChaletsToBook', form);
