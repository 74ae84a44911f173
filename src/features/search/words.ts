import { log, refresh } from '../../runtime';
import { deviceInformation } from '../../runtime/device/information';
import { ACT_GETSuggestions, GET_GlobalSearchList, SaveSearchKeys_Global, type GlobalSearch } from './model';

/** What a person may be about to type. Where it can't be had, they type on undisturbed. */
export async function GET_Suggestions(search: GlobalSearch) {
  search.IsnotValid = false; // it was said of other words
  if (!search.keyword) return [];
  try {
    return (await ACT_GETSuggestions({ KeyWord: search.keyword, GlobalSearch_NPList: [] })) ?? [];
  } catch (error) {
    log.warning('Nothing was suggested', error);
    return [];
  }
}

/** What was searched on this device before. */
export async function history_search() {
  const { UniqueId } = await deviceInformation();
  return (await GET_GlobalSearchList({ UniqueID: UniqueId, GlobalSearch_NPList: [] })) ?? [];
}

/** Keeps the words for later searches on this device. The results don't depend on it. */
export async function remember(words: string) {
  try {
    const { UniqueId } = await deviceInformation();
    await SaveSearchKeys_Global({ UniqueID: UniqueId, GlobalSearch: words });
    refresh(history_search);
  } catch (error) {
    log.warning('A search was not kept', error);
  }
}
