/*
 * Takes an enquiry from the button on the activities screen to its sending. The way in is open to
 * verified people alone, and the form is then checked, escaped and sent with the map token and the
 * plot number.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { areAllFine, isBlank, isFine } from '../../../common/forms';
import { PlainString } from '../../../common/model';
import { JS_escapeJson } from '../../../common/texts';
import { create, message, open, withProgress, type Pair, type Screen } from '../../../runtime';
import { internals } from '../../../runtime/objects/types';
import { detailsOf } from '../../catalogue/details';
import { verifiedDetails } from '../identity';
import { getArcGisToken } from '../token';
import { ACT_MF_SubmitEnq, type LandActivity_root } from './model';

export const ACT_NAV_SubmitEnq = (LandActivity_root: LandActivity_root) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Zenmorida_SubmitEnquiry', 'Zenmorida', 'Zenmorida');
    // Nothing is needed for the other case, since verifiedDetails has already told the person why.
    if (await verifiedDetails()) open('Zenmorida.PG_SubmitEnquery', LandActivity_root);
  });

export const ACT_LandActivityServiceCardDetails = () => detailsOf('7002');

/** The form: `first` is its subject, `second` the message. */
export const GetDummyPlainStrig = () => create(PlainString);

const missing: Pair = ['Subject or Message can not be empty.', 'لا يمكن أن يكون الموضوع أو الرسالة فارغة.'];

/** Sends the enquiry; whoever is refused keeps what they have written. */
export async function ACT_SubmitEnquiry(form: PlainString, { PlotNumber }: LandActivity_root, here: Screen) {
  const { first, second } = form;
  // Both checks sit in an array, so the second runs even if the first fails. With a blank subject
  // and the message "Hi", the first gets the missing text and the second gets false.
  const isComplete = areAllFine([isFine(form, 'first', isBlank(first) && missing), isFine(form, 'second', isBlank(second) && missing)]);
  if (!isComplete) return;
  // The escaped texts go into a new PlainString; writing them back to the form would show people
  // the escapes after a refusal.
  const result = await withProgress(() =>
    ACT_MF_SubmitEnq({
      PlainString: create(PlainString, { first: JS_escapeJson(first), second: JS_escapeJson(second) }),
      token: getArcGisToken(),
      plotNumber: PlotNumber,
      Form: form[internals].id,
    }),
  );
  if (!result) throw new Error('Nobody says what has become of the enquiry');
  // The reason comes in Arabic alone, so both languages get the same text.
  const refused = `فشل الطلب ${result.Message_ar}`;
  if (result.Is_exception) return message([refused, refused]);
  // Awaited, so that the screen isn't closed before the message is done.
  await message(['Request Submitted', 'تم تقديم الطلب']);
  here.close();
}
