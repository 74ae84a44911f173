/*
 * Serves the dictionary: searching it, opening a word, keeping favourites and suggesting new
 * words. Searches give bare words, and an entry's meaning, sound and picture are added by
 * `described` once it is opened or listed as a favourite. Favourites are kept as ids for each
 * session's owner, and suggestions go to the editors by mail and change nothing in the dictionary.
 */
import * as model from '../../src/features/dictionary/model';
import { CreateWordResponse_CreateWord, Root_CreateWord, WordInDB_NP } from '../../src/features/dictionary/model';
import { EmailRequest } from '../../src/common/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { idOf } from '../accounts/residents';
import { gatewayToken, passGateway } from '../gateway';
import { dictionary as editors, sendTo } from '../mail';
import { answers, HttpError, type Feature } from '../serve';
import { belongings, isGuest } from '../sessions';
import * as pictures from './pictures';
import * as recordings from './recordings';
import { entries, find, type Entry } from './words';

const samples: Record<string, string[] | undefined> = { [idOf('maryam.alhashimi')]: ['دانة', 'محمل', 'نهام'] };
/** The ids of the words that somebody keeps, the newest first. Guests keep none. */
const favouritesOf = belongings(({ person }) => {
  const own = samples[person?.id ?? ''] ?? [];
  // A sample word that is missing from the entries throws here. The set keeps the order in which
  // ids were added.
  return new Set(own.map(word => entries.find(entry => entry.word === word)!.id));
});

const entryWith = (id?: string) => entries.find(entry => entry.id === id);
const described = ({ id, word, meaning }: Entry) => ({
  WordId: id,
  Word: word,
  Meaning: meaning,
  Audio_Link: recordings.recordingOf(word),
  Image_Link: pictures.pictureOf(meaning),
});

const received: Pair = ['We look into each word before it comes into the dictionary.', 'نراجع كل كلمة قبل إضافتها إلى القاموس.'];
const incomplete: Pair = ['Please enter the word and its meaning.', 'يرجى إدخال الكلمة ومعناها.'];

export const actions = answers(model, {
  /** The list shows the words alone; all else comes with the word that somebody opens. */
  GET_Words: ({ Root_ListStatus: root }) =>
    find(root?.SearchKey).map(Word => create(WordInDB_NP, { Word, WordInDB_NP_Root_ListStatus: root })),
  // Entries with the same spelling each give an object, so one word can show several meanings.
  GET_WordMeaning({ JsonObject_ListStatus: request }) {
    for (const entry of entries)
      if (entry.word === request?.Word) create(WordInDB_NP, { ...described(entry), WordInDB_NP_JsonObject_ListStatus: request });
  },

  // The set runs from oldest to newest, so a copy is turned round. Each id in it came from an
  // entry, which is why `entryWith` finds it.
  ACT_MF_GetFevoriteWords_Modified: (_, session) =>
    [...favouritesOf(session)].reverse().map(id => create(WordInDB_NP, { ...described(entryWith(id)!), isFev: true })),
  ACT_IsWordFev: ({ wordId = '' }, session) => favouritesOf(session).has(wordId),
  ACT_AddToFevs({ wordId = '' }, session) {
    // Guests and unknown ids get false, and nothing is kept. Adding a word twice succeeds but
    // leaves it in its old place.
    if (isGuest(session) || !entryWith(wordId)) return false;
    favouritesOf(session).add(wordId);
    return true;
  },
  /** What isn't there any more has been removed, too: its answer may have got lost. */
  ACT_RemoveFromFevs({ wordId = '' }, session) {
    favouritesOf(session).delete(wordId);
    return true;
  },

  // `void` keeps the emptied form from being returned as the answer.
  SUB_ResetInput: ({ RequestAddWord: form }) =>
    void (form && Object.assign(form, { word: undefined, meaning: undefined, HasValidation: false })),
  SUB_CallCreateWordService({ RequestAddWord: { word = '', meaning = '' } = {}, headers }, session) {
    // Comes first, so that a call without the right token sends no mail.
    passGateway(headers, 'Authorization', gatewayToken);
    // Spaces alone count as empty. An incomplete form gets an answer with `Success` false and the
    // reason, not an error.
    const Success = !!word.trim() && !!meaning.trim();
    const mail = { EmailRequest: create(EmailRequest, { subject: word.trim(), message: meaning.trim() }) };
    // Mail is tried only for a complete form; if it isn't taken, the call ends in a 429 and no
    // thanks are given.
    if (Success && !sendTo(editors, mail, session)) throw new HttpError(429);
    const [MessageEN, MessageAR] = Success ? received : incomplete;
    const root = create(Root_CreateWord);
    // The app gets the root, and the response hangs on it by its link.
    create(CreateWordResponse_CreateWord, { Success, MessageEN, MessageAR, CreateWordResponse_CreateWord_Root_CreateWord: root });
    return root;
  },
});
export const pages: Feature['pages'] = { ...recordings.pages, ...pictures.pages };
