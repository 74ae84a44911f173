/*
 * Moves a chalet booking between its first section and the personal details with one flag, going
 * forward only once a day is given and the times pass their check.
 */
import { isFine } from '../../../common/forms';
import { message } from '../../../runtime';
import type { PersonInfoBookChalet } from '../booking/model';
import { keepTimes, wrongTimes } from '../booking/times';

/** From the day and the times to whoever books. */
export function showPersonalDetails(form: PersonInfoBookChalet) {
  if (!isFine(form, 'Date', !form.Date && ['Please choose a day.', 'يرجى اختيار يوم الزيارة.'])) return;
  const wrong = wrongTimes(form);
  if (wrong) return message(wrong);
  // The times are kept only after both checks have passed.
  keepTimes(form);
  form.ShowFirstSection = false;
}
export function ACT_GoBack(form: PersonInfoBookChalet) {
  form.ShowFirstSection = true;
}
