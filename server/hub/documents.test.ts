/*
 * Tries the codes 1000 to 1009 against one document from a second device, after a first device has
 * shown the right one. From then on even the right code gets an error, not the undefined that
 * means a false document.
 */
import { expect, test } from 'vitest';
import { HttpError } from '../serve';
import { beginSession } from '../sessions';
import { actions } from '.';

test('somebody who guesses the codes of a document doesn’t make it a false one for others', () => {
  const checkedBy = (phone: string, docVC: string) =>
    actions['Main.doc']!({ json: JSON.stringify({ docID: 'DOC-1001', docVC }) }, beginSession(phone));
  expect(checkedBy('an-honest-phone', '7391')).toBeTruthy();
  for (let code = 1000; code < 1010; code++) expect(checkedBy('a-guessing-phone', String(code))).toBeUndefined();
  expect(() => checkedBy('an-honest-phone', '7391')).toThrow(HttpError);
});
