import type { Pair } from '../../src/runtime/language';
import { plain } from '../writing';

/** Something that people look for. */
export interface Searched {
  name: Pair;
  /** Other words by which people call it, in both languages. */
  words?: string;
}

/** Words that say nothing about what is meant. */
const empty = new Set(plain('a an and are at can do for from here how i in is it know me my near need of on please report some tell the there this to want we what with you your our في من على عن الى او يا هل كيف ما هذا هذه هناك هنا انا نحن مع عند اريد احتاج لدي عندي ابلاغ الابلاغ').split(' '));
const longest = 100;

/** The words of a text as they are compared: without the Arabic article and what is written together with it. */
const wordsOf = (text: string) => plain(text).replace(/['’]/g, '').split(/[^\p{L}\p{N}]+/u).filter(Boolean).map(word => word.replace(/^(?:[وب]?ال|لل)(?=..)/, ''));

enum Fit { None, Close, Beginning, Whole }
/** How many letters there must be before one may be wrong: in a whole word, and where a word is only begun. */
const leastForMistakes = { whole: 4, begun: 5 };
function fitOf(typed: string, word: string, least: number): Fit {
  if (word === typed) return Fit.Whole;
  if (typed.length >= least && word.startsWith(typed)) return Fit.Beginning;
  const isClose = (least: number, meant: string) => typed.length >= least && isOneLetterOff(typed, meant);
  return isClose(leastForMistakes.whole, word) || isClose(leastForMistakes.begun, word.slice(0, typed.length)) ? Fit.Close : Fit.None;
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
  const prepared = things.map(({ name, words = '' }) => ({ name: wordsOf(name.join(' ')), words: wordsOf(words) }));
  /** How well a word fits each of the things: the fewer it fits, the more it says. */
  function weigh(typed: string) {
    const fits = prepared.map(({ name, words }) => {
      const [inName, inWords] = [name, words].map(own => Math.max(0, ...own.map(word => fitOf(typed, word, least)))) as [Fit, Fit];
      return { best: Math.max(inName, inWords), weight: Math.max(2 * inName, inWords) };
    });
    const isRight = fits.some(({ best }) => best > Fit.Close); // else it is forgiven a mistake
    const weights = fits.map(({ best, weight }) => (isRight && best === Fit.Close ? 0 : weight));
    const rarity = Math.log(1 + things.length / weights.filter(Boolean).length);
    return weights.map(weight => weight && weight * rarity);
  }
  return (text: string): Thing[] => {
    const all = [...new Set(wordsOf(text.slice(0, longest)))];
    const meant = all.filter(word => !empty.has(word) && (word.length > 1 || all.length === 1));
    const weights = (meant.length || isAsked ? meant : all).map(weigh);
    const found = things
      .map((thing, i) => {
        const own = weights.map(fits => fits[i]!);
        return { thing, count: own.filter(Boolean).length, score: own.reduce((sum, weight) => sum + weight, 0) };
      })
      .filter(({ score }) => score)
      .sort((one, other) => other.score - one.score);
    // What fits all words, or else whatever comes near the best.
    const whole = found.filter(({ count }) => count === weights.length);
    return (whole.length ? whole : found.filter(({ score }) => score > found[0]!.score / 2)).map(({ thing }) => thing);
  };
}
