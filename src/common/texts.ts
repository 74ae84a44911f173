/** A text as a JSON string literal, quotes included. */
export const JS_escapeJson = (text?: string) => (text === undefined ? undefined : JSON.stringify(text));

const blanksAndArabicLetters = /[ \u0621-\u064A]/g;
export const JS_ReplaceArabicText = (text: string) => text.replace(blanksAndArabicLetters, '');

export const JavaScript_StrTrim = (text: string) => text.replace(/\s/g, '');

/** The first two fields of a list with commas. */
export const JS_SplitStringCsv = (text: string) => text.split(',').slice(0, 2).join(',');
