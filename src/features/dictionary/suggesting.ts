/*
 * Checks, clears and sends the form for a suggested word. ACT_Validation is the way in: it either
 * sends the form and opens the screen with the answer, or marks the form so that its boxes show
 * their errors.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { headersWithToken } from '../../common/webRequests';
import { child, open, withProgress } from '../../runtime';
import {
  CreateWordResponse_CreateWord,
  SUB_CallCreateWordService,
  SUB_ResetInput,
  type RequestAddWord,
  type Root_CreateWord,
} from './model';

/** Arabic letters, the digits that go with them, and blanks. */
export const isInArabic = (text = '') => /^[\u0621-\u064A\u0660-\u0669 ]+$/.test(text);

export const ACT_ClearInputs = (RequestAddWord: RequestAddWord) => withProgress(() => SUB_ResetInput({ RequestAddWord }));

export async function ACT_Validation(form: RequestAddWord) {
  // Both texts must pass. An empty one fails, because the pattern needs at least one character.
  if (isInArabic(form.meaning) && isInArabic(form.word)) await ACT_GetCreateWordDetails(form);
  else form.HasValidation = true;
}
const ACT_GetCreateWordDetails = (RequestAddWord: RequestAddWord) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('SubmitAddWord', 'Media_Center', 'Quoravel');
    // The headers are awaited first, so if they fail the suggestion isn't sent.
    const answer = await SUB_CallCreateWordService({ RequestAddWord, headers: await headersWithToken() });
    if (!answer) throw new Error('What becomes of the word remains open');
    open('Quoravel.Response_WordSubmission', answer);
  });
export const DS_CreateWord = (root: Root_CreateWord) => child(root, CreateWordResponse_CreateWord);
