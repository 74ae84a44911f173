import type { Pair } from '../../src/runtime/language';
import { normalizeText } from '../writing';
import { alike, empty, minor } from './meanings';

/** Something that people look for. */
export interface Searched {
  name: Pair;
  /** Other words by which people call it, in both languages. */
  words?: string;
}

const longest = 100;

interface Word {
  /** As it is typed. */
  letters: string;
  /** Without the endings of its plural and of whose it is; or all words that mean the same. */
  one: string;
  /** Without the long vowels too, which change inside an Arabic plural, and without an English verb's endings. */
  root: string;
  /** Who looks for their permit doesn’t mean what is built without one. */
  isMissing?: boolean;
}
/** Without “and”, “in” or “for” before it too. */
const withoutArticle = (letters: string) => letters.replace(/^(?:[وبفك]?ال|و?لل)(?=..)/, '');
const withoutEndings = (letters: string) =>
  letters
    .replace(/(?<=..)ies$/, 'y')
    .replace(/(?<=...)(?:(?<=[cs]h|[ox])es|(?<!s|^new)s|ت?(?:ي|ك|نا|كم|ها|هم))$/, '')
    .replace(/(?<=...)(?:ات|[اوي]ن|ه)+$/, '');
const rootOf = (one: string) => {
  const root = one.replace(/[اوي]/g, '').replace(/(?<=....)(?:ing|ed)$/, '');
  return root.length > 2 ? root : one;
};
const meanings = new Map(
  alike.flatMap(words => words.split(' ').map(word => [withoutEndings(withoutArticle(normalizeText(word))), words])),
);
function asWord(letters: string): Word {
  const one = withoutEndings(letters);
  return { letters, one: meanings.get(one) ?? one, root: rootOf(one) };
}
const all = (words: string) => new Set(normalizeText(words).split(' '));
const [emptyWords, without] = [all(empty), all('without بدون دون')];
/** The words of a text, without the Arabic article. */
function wordsOf(text: string) {
  let isMissing = false;
  return normalizeText(text)
    .replace(/['’]/g, '')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map((typed): Word => {
      const word = { ...asWord(withoutArticle(typed)), isMissing };
      isMissing = without.has(typed) || (isMissing && emptyWords.has(typed));
      return word;
    });
}
const minorWords = new Set(wordsOf(minor).map(({ one }) => one));
const isMeant = ({ letters }: Word) => !emptyWords.has(letters);

/** The better, the more a word says for a thing; only those of the best kind count. */
enum Fit {
  None,
  Close,
  Beginning,
  Root,
  Whole,
  /** “Violations” are rather those that somebody has to pay for than the violation of a rule. */
  Exact = 4.2,
}
/** How many letters there must be before one may be wrong: in a whole word, and where a word is only begun. */
const leastForMistakes = { whole: 4, begun: 5 };
function fitOf({ letters: typed, one, root, isMissing }: Word, word: Word, least: number): Fit {
  if (word.letters === typed && word.isMissing === isMissing) return Fit.Exact;
  if (word.one === one) return Fit.Whole;
  if (word.root === root) return Fit.Root;
  if (typed.length >= least && word.letters.startsWith(typed)) return Fit.Beginning;
  const isClose = (least: number, meant: string) =>
    typed.length >= least && typed[0] === meant[0] && !/\d/.test(typed) && isOneLetterOff(typed, meant);
  return isClose(leastForMistakes.whole, word.letters) || isClose(leastForMistakes.begun, word.letters.slice(0, typed.length))
    ? Fit.Close
    : Fit.None;
}
/** One letter is wrong, missing or too many, or two have changed places. */
function isOneLetterOff(one: string, other: string) {
  let at = 0;
  while (at < one.length && one[at] === other[at]) at++;
  const [rest, otherRest] = [one.slice(at), other.slice(at)];
  const hasSwapped = rest[0] === otherRest[1] && rest[1] === otherRest[0] && rest.slice(2) === otherRest.slice(2);
  return hasSwapped || rest.slice(1) === otherRest.slice(1) || rest === otherRest.slice(1) || rest.slice(1) === otherRest;
}

/** Looks things up by what people type, the best first. While they type, a letter may stand for a longer word; in a question that is asked it doesn’t. */
export function lookUpIn<Thing extends Searched>(things: readonly Thing[], isAsked = false) {
  const least = isAsked ? 4 : 1;
  const prepared = things.map(({ name, words = '' }) => ({
    name: wordsOf(name.join(' ')).filter(isMeant),
    words: wordsOf(`${name.join(' ')} ${words}`),
  }));
  /** What a word says for each of the things: only for those that it fits best, and the more, the fewer they are; and little when it is a minor one. */
  function weigh(typed: Word) {
    const fits = prepared.map(({ words }) => Math.max(...words.map(word => fitOf(typed, word, least))));
    const best = Math.floor(Math.max(...fits));
    const rarity = Math.log(1 + things.length / fits.filter(fit => fit >= best).length) * (minorWords.has(typed.one) ? 0.4 : 1);
    return fits.map(fit => (fit >= best ? fit * rarity : 0));
  }
  return (text: string): Thing[] => {
    const all = [...new Map(wordsOf(text.slice(0, longest)).map(word => [word.one, word])).values()];
    const meant = all.filter(word => isMeant(word) && (word.letters.length > 1 || all.length === 1));
    const typed = meant.length || isAsked ? meant : all;
    const weights = typed.map(weigh);
    const found = things
      .map((thing, i) => {
        const own = weights.map(fits => fits[i]!);
        const { name } = prepared[i]!;
        return {
          thing,
          fitsAll: own.every(Boolean),
          score: own.reduce((sum, weight) => sum + weight, 0),
          /** How much of its name is said: that decides between equals. */
          said:
            name.filter(word => typed.some(({ one, letters }) => word.one === one || word.letters.startsWith(letters))).length /
            (name.length || 1),
        };
      })
      .filter(({ score }) => score)
      .sort((one, other) => other.score - one.score || other.said - one.said);
    // What fits all words, or else whatever comes near the best.
    const whole = found.filter(({ fitsAll }) => fitsAll);
    return (whole.length ? whole : found.filter(({ score }) => score > found[0]!.score / 2)).map(({ thing }) => thing);
  };
}
