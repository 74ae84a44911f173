import { domain, flag, one, serverAction, some, text } from '../../runtime/objects';

/** What the list of words is asked for; all words hang on it for as long as the list is open. */
export class Root_ListStatus extends domain('Quoravel.Root_ListStatus') {
  SearchKey = text;
}
/** The word whose meanings are asked for. */
export class JsonObject_ListStatus extends domain('Quoravel.JsonObject_ListStatus') {
  Word = text;
}

/** A word with one of its meanings. */
export class WordInDB_NP extends domain('Quoravel.WordInDB_NP') {
  WordId = text;
  Word = text;
  Meaning = text;
  Audio_Link = text;
  Image_Link = text;
  /** The person keeps it as a favourite. */
  isFev = flag;
  WordInDB_NP_Root_ListStatus = one(() => Root_ListStatus);
  WordInDB_NP_JsonObject_ListStatus = one(() => JsonObject_ListStatus);
}
/** The words that match; they hang on what was asked for, too. */
export const GET_Words = serverAction(
  'Quoravel.GET_Words',
  { Root_ListStatus: one(() => Root_ListStatus), WordInDB_NPList: some(() => WordInDB_NP) },
  some(() => WordInDB_NP),
);
/** The meanings come hanging on what was asked for. */
export const GET_WordMeaning = serverAction('Quoravel.GET_WordMeaning', { JsonObject_ListStatus: one(() => JsonObject_ListStatus) });

// The favourites belong to whoever asks. A change answers whether it was made.
export const ACT_MF_GetFevoriteWords_Modified = serverAction(
  'Quoravel.ACT_MF_GetFevoriteWords_Modified',
  { WordInDB_NPList: some(() => WordInDB_NP) },
  some(() => WordInDB_NP),
);
export const ACT_IsWordFev = serverAction('Quoravel.ACT_IsWordFev', { wordId: text }, flag);
export const ACT_AddToFevs = serverAction('Quoravel.ACT_AddToFevs', { wordId: text }, flag);
export const ACT_RemoveFromFevs = serverAction('Quoravel.ACT_RemoveFromFevs', { wordId: text }, flag);

/** A word that somebody suggests. */
export class RequestAddWord extends domain('Quoravel.RequestAddWord') {
  word = text;
  meaning = text;
  HasValidation = flag;
}
export class Root_CreateWord extends domain('Quoravel.Root_CreateWord') {}
/** What becomes of the suggestion. */
export class CreateWordResponse_CreateWord extends domain('Quoravel.CreateWordResponse_CreateWord') {
  Success = flag;
  MessageEN = text;
  MessageAR = text;
  CreateWordResponse_CreateWord_Root_CreateWord = one(() => Root_CreateWord);
}
export const SUB_ResetInput = serverAction('Quoravel.SUB_ResetInput', { RequestAddWord: one(() => RequestAddWord) });
export const SUB_CallCreateWordService = serverAction(
  'Quoravel.SUB_CallCreateWordService',
  { RequestAddWord: one(() => RequestAddWord), headers: text },
  one(() => Root_CreateWord),
);

/** Which part of the dictionary a screen stands for; a word's own page for none. */
export class Visibility extends domain('Quoravel.Visibility') {
  DictionaryVisibility = flag;
  AddWordVisibility = flag;
  FavoriteVisibility = flag;
}
