import type { inputScanner } from '../../common/model';
import { ask, create, log, message, SessionEnded, withProgress, type Pair, type Screen } from '../../runtime';
import { ACT_GetTolvarFromURL, TolvarSearch } from './model';
import { ACT_SmartSearch, hitsIn, openHit } from './search';

/** The first code that is read closes the scanner: a plate stays before the camera for longer than that. */
export function ACT_NavigationFromScanner({ input }: inputScanner, here: Screen) {
  here.close();
  return lookUp(input);
}

/** Nobody has to go back to the door because an answer got lost. */
async function lookUp(scanned: string | undefined): Promise<void> {
  try {
    await withProgress(() => openPlate(scanned), ['Searching...', 'جار البحث...']);
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    log.error(error);
    const again = await ask(
      ['The address could not be shown. Please try again.', 'تعذر عرض العنوان. يرجى المحاولة مرة أخرى.'],
      ['Try again', 'حاول مرة أخرى'],
    );
    if (again) await lookUp(scanned);
  }
}

const unknown: Pair = ['Data not available for Tolvar Number', 'لا توجد بيانات لرقم Tolvar'];
async function openPlate(ScannedURL: string | undefined) {
  log.info(`Tolvar Number Is ${ScannedURL}`);
  const TolvarNo = await ACT_GetTolvarFromURL({ ScannedURL });
  const [hit] = TolvarNo ? hitsIn(await ACT_SmartSearch(create(TolvarSearch, { TolvarNo }))) : [];
  if (!hit) return message(unknown);
  await openHit(hit, { without: unknown });
}
