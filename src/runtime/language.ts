import { observable } from 'mobx';

/** A text for people. */
export type Pair = readonly [english: string, arabic: string];

/** The one language source of the whole app. */
export const language = observable({ code: 'en' as 'en' | 'ar' });

/** The half of a pair that belongs to the language of the app: texts, style classes and the names of twin screens. */
export const say = <const T,>(pair: readonly [english: T, arabic: T]): T => pair[language.code === 'en' ? 0 : 1];

const arabicDigits = /[٠-٩۰-۹]/g;
/** Arabic digits that a person types count as 0 to 9. */
export const withLatinDigits = (text: string) => text.replace(arabicDigits, digit => String(digit.charCodeAt(0) & 0xf));
