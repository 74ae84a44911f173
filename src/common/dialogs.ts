import { say, type Pair } from '../runtime/language';
import { pose } from '../runtime/screens/messages';
import { hideProgress, showProgress } from '../runtime/screens/progress';

/** A text that is the same whoever reads it: its caller has chosen the language. */
const same = (text: string) => [text, text] as const;

/** Returns the code that takes the overlay down again; withProgress does both. */
export const JS_ShowProgress = (progressText = '', modal = true) => showProgress(progressText ? same(progressText) : undefined, modal);
export const JA_HideProgress = (progressCode: number) => hideProgress(progressCode);

/** Its text says it all: no title "Message" stands above it. */
export async function ShowDialog(text: string, buttonCaption = '') {
  if (!text) throw new Error("Input parameter 'message' is required");
  await pose({ kind: 'information', text: same(text), buttons: [same(buttonCaption || 'OK')] });
  return true;
}
export const ShowDialog_Ar = ShowDialog;

/** The dialog in the language of the app. */
export const explain = (text: Pair, button: Pair = ['OK', 'حسنا']) => ShowDialog(say(text), say(button));

/** Above a question these words say nothing. */
const emptyTitles = ['', 'Confirmation', 'التأكيد'];

export async function ShowConfirmationWithCustomTitle(Question: string, cancelCaption = '', proceedCaption = '', titleCaption = '') {
  if (!Question) throw new Error("Input parameter 'Question' is required");
  const title = emptyTitles.includes(titleCaption) ? undefined : same(titleCaption);
  const buttons = [same(cancelCaption || 'Cancel'), same(proceedCaption || 'OK')];
  return (await pose({ kind: 'question', title, text: same(Question), buttons })) === 1;
}

export { ACT_showNotificationErrorOccured } from '../runtime';
