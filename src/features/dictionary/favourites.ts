/*
 * Reads and changes which words a person keeps as favourites. Adding and removing both go through
 * mark, which sets isFev on the word before the server answers and settles it afterwards. Once a
 * change is kept, the sources that read favourites are refreshed.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { log, message, refresh, withProgress } from '../../runtime';
import { ACT_AddToFevs, ACT_IsWordFev, ACT_MF_GetFevoriteWords_Modified, ACT_RemoveFromFevs, type WordInDB_NP } from './model';

export async function ACT_GetAllFevWords() {
  SUB_SetScreenName_Firebase('GetAllFavWords', 'Media_Center', 'Quoravel');
  const words = await ACT_MF_GetFevoriteWords_Modified({ WordInDB_NPList: [] });
  // Somebody without favourites gets an empty list, which passes; only a missing answer is an
  // error.
  if (!words) throw new Error('The favourite words did not come');
  return words;
}

/** The word is there at once; whether it is a favourite follows, and is no matter if it doesn't. */
export async function ACT_IsFavorite(WordInDB: WordInDB_NP) {
  try {
    // An empty answer leaves the flag as it was, whereas false overwrites it.
    WordInDB.isFev = (await ACT_IsWordFev({ wordId: WordInDB.WordId })) ?? WordInDB.isFev;
  } catch (error) {
    log.warning('Whether this is a favourite remains open', error);
  }
  return WordInDB;
}

/** The star changes at once, and back when the city doesn't follow. */
async function mark(word: WordInDB_NP, isFev: boolean, keep: typeof ACT_AddToFevs) {
  word.isFev = isFev;
  let isKept: boolean | undefined;
  try {
    isKept = await withProgress(() => keep({ wordId: word.WordId }));
  } finally {
    // This runs after a refusal and after an exception alike. The exception still goes on to the
    // caller, so neither the log line nor the message of success follows.
    if (!isKept) word.isFev = !isFev;
  }
  if (isKept) refresh(ACT_IsFavorite, ACT_GetAllFevWords);
  return isKept;
}
export async function ACT_NF_AddToFavorite(WordInDB: WordInDB_NP) {
  if (!(await mark(WordInDB, true, ACT_AddToFevs))) return;
  log.info('Added to favorite');
  await message(['Added to Fevorite', 'تم الإضافة إلى المفضلة.']);
}
export async function ACT_NF_UnFavWord(WordInDB: WordInDB_NP) {
  SUB_SetScreenName_Firebase('UnFavWords', 'Media_Center', 'Quoravel');
  if (!(await mark(WordInDB, false, ACT_RemoveFromFevs))) return;
  log.info('Removed from favorite');
  await message(['Removed from fevorite.', 'تم الإزالة من المفضلة']);
}
