import { hasTyped } from './field';
import { ask } from './messages';

/** A browser has the app open since before a newer build was installed: parts of it that haven't been shown yet are gone. */
export const isOutdated = (error: unknown) => error instanceof Error && error.name === 'Outdated';

let asked: Promise<void> | undefined;
/** Asks once, however many parts are missing. */
export const offerRenewal = () => (asked ??= renew().finally(() => (asked = undefined)));

async function renew() {
  const mayBegin = await ask(
    hasTyped()
      ? [
          'Open it again to go on. What you have typed and not sent yet will be lost.',
          'يرجى فتحه من جديد للمتابعة. ستفقد ما كتبته ولم ترسله بعد.',
        ]
      : ['Open it again to go on.', 'يرجى فتحه من جديد للمتابعة.'],
    ['Open again', 'فتح من جديد'],
    ['Later', 'لاحقًا'],
    ['The app has been updated', 'تم تحديث التطبيق'],
  );
  if (mayBegin) location.reload();
}
