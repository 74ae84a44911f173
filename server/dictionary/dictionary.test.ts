/*
 * Checks that the search puts the best match first despite other spellings, and that recordings
 * and pictures fit the words.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { drawnMeanings } from './pictures';
import { recordedWords, recordingOf } from './recordings';
import { entries, find } from './words';

test.each([
  ['عود', 'عود'],
  ['الدَّريشه', 'دريشة'],
  ['حين', 'الحين'],
  ['ابا', 'أبا'],
])('whoever looks for %s finds %s first', (typed, word) => expect(find(typed)[0]).toBe(word));

test('the word itself comes first, then those that begin so, then the rest, each once', () => {
  expect(find('هل')).toEqual(['هل', 'هلا', 'ياهل']);
  // A blank search lists each word once, even if several entries share it.
  expect(find(' ')).toHaveLength(new Set(entries.map(({ word }) => word)).size);
});

test('every recording and every picture belongs to a word', () => {
  const words = new Set(entries.map(({ word }) => word));
  const meanings = new Set(entries.map(({ meaning }) => meaning));
  // Collects the offenders, so a failure names them. The path counts from the project's root.
  expect(recordedWords.filter(word => !words.has(word) || !existsSync(`server${recordingOf(word)}`))).toEqual([]);
  expect(drawnMeanings.filter(meaning => !meanings.has(meaning))).toEqual([]);
});
