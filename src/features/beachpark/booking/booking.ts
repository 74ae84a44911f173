/*
 * Sends a filled form as a booking and leads on to its payment. Both exported actions first check
 * the fields and the times, then call book, which answers true only if the place is taken. In that
 * case the chalet action goes back to a fresh list and the facility action to its first section.
 */
import { JA_HideProgress, JS_ShowProgress } from '../../../common/dialogs';
import { isBlank } from '../../../common/forms';
import { message, refresh, type Pair, type Screen } from '../../../runtime';
import { deviceInformation } from '../../../runtime/device/information';
import { internals } from '../../../runtime/objects/types';
import { stack } from '../../../runtime/screens/stack';
import { ACT_GetChaletByAvailableDate } from '../chalets/available';
import type { PlaceDetails_JsonObject } from '../places/model';
import { formatCardNumber } from '../../../common/person';
import { isComplete, needsCard } from './form';
import { ACT_AddBooking, type PersonInfoBookChalet } from './model';
import { payVoucher, serviceIsDown } from './payment';
import { stayOf, wrongTimes } from './times';

const tooMany: Pair = [
  'Three chalets that were booked in your name or on this phone aren’t paid yet. Please pay for one of them first: yours wait on your dashboard.',
  'هناك ثلاثة حجوزات لشاليهات باسمك أو من هذا الهاتف لم تُدفع بعد. يرجى دفع أحدها أولًا، وتجد حجوزاتك في لوحتك.',
];

/** Books the place, and goes on to the payment. Answers whether somebody else has it. */
async function book(PlaceDetailId: number | undefined, form: PersonInfoBookChalet, IsChalet: boolean) {
  const { day: Date, from: From, to: To } = stayOf(form);
  const { UserType, FullName, Email, Mobile, Gender, EmiratesIDBlock2 } = form;
  const Code = JS_ShowProgress();
  try {
    const device = await deviceInformation();
    // A tourist's form may still hold a card number from before the type was changed; it isn't
    // sent.
    const EmiratesID = needsCard(form) ? formatCardNumber(EmiratesIDBlock2) : undefined;
    // The voucher of an earlier attempt and the id of the form go along, so that a repeated
    // booking replaces the first instead of adding another.
    const answer = await ACT_AddBooking({
      PlaceDetailId,
      Date,
      From,
      To,
      UserType,
      FullName,
      EmiratesID,
      Email,
      Mobile,
      Gender,
      EPayVoucher: form.EPayVoucher,
      Form: form[internals].id,
    });
    if (answer?.IsTaken) return true;
    // The overlay goes before the message, which would otherwise wait for an answer beneath it.
    // The void makes the result undefined, so callers don't take this for a taken place.
    if (isBlank(answer?.EPayVoucher)) {
      JA_HideProgress(Code);
      return void (await message(answer?.HasTooMany ? tooMany : serviceIsDown));
    }
    // The voucher is kept before the payment starts: if that fails, the next attempt still sends
    // it.
    form.EPayVoucher = answer!.EPayVoucher;
    await payVoucher(
      { EPayVoucher: form.EPayVoucher!, Date: answer!.Date },
      { IsChalet, IsSunscription: false, name: FullName, mobile: Mobile, email: Email },
      Code,
      device,
    );
  } finally {
    JA_HideProgress(Code);
  }
}

/** Books the chosen chalet; one that is taken meanwhile leads back to those that are free. */
export async function ACT_CallAddBooking_New(PersonaInfo: PersonInfoBookChalet, here: Screen) {
  if (!isComplete(PersonaInfo)) return;
  const wrong = wrongTimes(PersonaInfo); // whoever took long to fill the form
  if (wrong) {
    await message(wrong);
    // Closes as many screens as lie above the overview: with this one at index 4 and the overview
    // at 2, that is 2.
    return here.close(stack.indexOf(here) - stack.findIndex(({ name }) => name === 'Al_Sorvel.BookChalet_OverView'));
  }
  const isTaken = await book(PersonaInfo.PersonInfoBookChalet_2_ChaletAvailability_JsonObject?.PlaceDetailId, PersonaInfo, true);
  if (!isTaken) return;
  await message([
    'Somebody has just booked this chalet. Please choose another one.',
    'تم حجز هذا الشاليه قبل قليل. يرجى اختيار شاليه آخر.',
  ]);
  // The list of free chalets is loaded anew, as it may still offer the one just lost.
  refresh(ACT_GetChaletByAvailableDate);
  here.close();
}

/** Books a facility; one that is taken at that time leads back to the day and the times. */
export async function ACT_CallAddBookingFacility({ PlaceDetailId }: PlaceDetails_JsonObject, PersonaInfo: PersonInfoBookChalet) {
  if (!isComplete(PersonaInfo)) return;
  const wrong = wrongTimes(PersonaInfo);
  // Wrong times skip the booking altogether. Past this line either the times are wrong or the
  // place is taken, and the message below tells which.
  if (!wrong && !(await book(PlaceDetailId, PersonaInfo, false))) return;
  await message(
    wrong ?? ['This place is taken at that time. Please choose another time.', 'هذا المكان محجوز في هذا الوقت. يرجى اختيار وقت آخر.'],
  );
  PersonaInfo.ShowFirstSection = true;
}
