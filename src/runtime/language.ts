import { observable } from 'mobx';

/** A text for people. */
export type Pair = readonly [english: string, arabic: string];

/** The one language source of the whole app. */
export const language = observable({ code: 'en' as 'en' | 'ar' });

/** The half of a pair that belongs to the language of the app: texts, style classes and the names of twin screens. */
export const say = <const T>(pair: readonly [english: T, arabic: T]): T => pair[language.code === 'en' ? 0 : 1];

const arabicDigits = /[٠-٩۰-۹]/g;
/** Arabic digits that a person types count as 0 to 9. */
export const withLatinDigits = (text: string) => text.replace(arabicDigits, digit => String(digit.charCodeAt(0) & 0xf));

/** A value that keeps its order within an Arabic line, such as a request's number. */
export const ltr = (value: string) => `\u2066${value}\u2069`;

export interface PluralForms {
  one: string;
  two: string;
  few: string;
  many: string;
  other: string;
}
/** '3 أيام'. After a preposition (in, after, for, since, every) the form for two changes: say so. */
export function counted(n: number, { one, two, few, many, other }: PluralForms, afterPreposition = false) {
  if (n === 1) return one;
  if (n === 2) return afterPreposition ? two.replace(/ا(ن?)(?= |$)/, 'ي$1') : two;
  const rest = Number.isInteger(n) ? n % 100 : 0;
  return `${n} ${rest > 10 ? many : rest > 2 ? few : other}`;
}
