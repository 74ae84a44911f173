import { isBrowser } from '../runtime/device/platform';
import { say, type Pair } from '../runtime/language';
import { pose } from '../runtime/screens/messages';
import { hideProgress, showProgress } from '../runtime/screens/progress';

/** A text that is the same whoever reads it: its caller has chosen the language. */
const same = (text: string) => [text, text] as const;

/** Returns the code that takes the overlay down again; withProgress does both. */
export const JS_ShowProgress = (progressText = '', modal = true) => showProgress(progressText ? same(progressText) : undefined, modal);
export const JA_HideProgress = (progressCode: number) => hideProgress(progressCode);

const dialog =
  (title: string) =>
  async (text: string, buttonCaption = '') => {
    if (!text) throw new Error("Input parameter 'message' is required");
    await pose({ kind: 'information', title: same(title), text: same(text), buttons: [same(buttonCaption || 'OK')] });
    return true;
  };
export const ShowDialog = dialog('Message');
export const ShowDialog_Ar = dialog('رسالة');

/** The dialog in the language of the app. */
export const explain = (text: Pair, button: Pair = ['OK', 'حسنا']) => say([ShowDialog, ShowDialog_Ar])(say(text), say(button));
/** A browser opens a new window only for a fresh tap: whoever has waited for it taps once more. */
export const beforeWindow = async (text: Pair) => void (isBrowser && (await explain(text, ['Open', 'فتح'])));

export async function ShowConfirmationWithCustomTitle(Question: string, cancelCaption = '', proceedCaption = '', titleCaption = '') {
  if (!Question) throw new Error("Input parameter 'Question' is required");
  const buttons = [same(cancelCaption || 'Cancel'), same(proceedCaption || 'OK')];
  return (await pose({ kind: 'question', title: same(titleCaption || 'Confirmation'), text: same(Question), buttons })) === 1;
}

export { ACT_showNotificationErrorOccured } from '../runtime';
