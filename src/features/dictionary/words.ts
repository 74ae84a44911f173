/*
 * Fetches words and meanings and opens the screens that show them. The server actions get a newly
 * created object to hang their results on, and the screens read these results back as its
 * children. That is why the fetch is awaited before a screen is opened.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { children, create, open, refresh, withProgress } from '../../runtime';
import { GET_WordMeaning, GET_Words, JsonObject_ListStatus, Root_ListStatus, WordInDB_NP } from './model';

/** Opens the dictionary with all its words. */
export const ACT_GetRetreiveWordDetailsAllWords = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('GetAllWords', 'Media_Center', 'Quoravel');
    const root = create(Root_ListStatus, { SearchKey: '' });
    await GET_Words({ Root_ListStatus: root, WordInDB_NPList: [] });
    open('Quoravel.Dictionary_Page', root);
    return root;
  });

/** All words are there since the dictionary was opened; what is searched comes apart from them, so that they stay whole. */
export async function DS_DictionaryList_FromDB(root: Root_ListStatus) {
  SUB_SetScreenName_Firebase('DictListDB', 'Media_Center', 'Quoravel');
  const { SearchKey } = root;
  // With a key, the words at hand are passed over and the server is asked. Without one, the
  // children of the root are enough; if there are none, the server is asked with the empty key.
  const all = SearchKey ? [] : children(root, WordInDB_NP);
  if (all.length) return all;
  const found = await withProgress(() => GET_Words({ Root_ListStatus: create(Root_ListStatus, { SearchKey }), WordInDB_NPList: [] }));
  // A search without a match gives an empty list, which is truthy and passes, so the screen can
  // say that there is no such word.
  if (!found) throw new Error('The words did not come');
  return found;
}
export const Act_Search_Dictionary = (Root_ListStatus: Root_ListStatus) => refresh(Root_ListStatus);

export const ACT_ShowWordMeaningAccordingToSearchWord = ({ Word }: WordInDB_NP) =>
  withProgress(async () => {
    const request = create(JsonObject_ListStatus, { Word });
    await GET_WordMeaning({ JsonObject_ListStatus: request });
    open('Quoravel.WordMeanings', request, ['Words', 'Words']);
  });
export const DS_DictionaryList_FromDB_2 = (request: JsonObject_ListStatus) => children(request, WordInDB_NP);
