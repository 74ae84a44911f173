import { clock } from '../runtime/clock';

// What counts as a mail address, a number, a name: app and server ask the same questions. Each looks at the whole text.

const part = "[A-Za-z0-9!#$%&'*+/=?^_`{|}~-]+";
const label = '[A-Za-z0-9](?:[A-Za-z0-9-]*[A-Za-z0-9])?';
const country = '[A-Za-z][A-Za-z0-9-]*[A-Za-z0-9]';
const longestEmail = 254;
const email = new RegExp(`^${part}(?:\\.${part})*@(?:${label}\\.)+${country}$`); // one way to read any text, so it never takes long

/** A number that was copied may bring blanks along, and signs that nobody sees, such as those that keep it in order within an Arabic line. */
export const normalizeNumber = (copied = '') => copied.replace(/[\s\p{Cf}]/gu, '').toUpperCase();
export const isBlank = (text = '') => !text.trim();
export const isEmail = (text = '') => text.length <= longestEmail && email.test(text);
export const isMobile = (text = '') => /^971[0-9]{9}$/.test(text);
/** A mobile number as people write it, '+971 50 123 4567' or '050-1234567', in the city's form; anything else as it is. */
export function asMobile(text = '') {
  const number = normalizeNumber(text)
    .replace(/[()-]/g, '')
    .replace(/^(\+971|00971|0(?=5))/, '971');
  return isMobile(number) ? number : text;
}
/** A keyboard may have added a blank to a mail address, and a copied one brings signs that nobody sees. */
export const asEmail = (text?: string) => text?.replace(/\p{Cf}/gu, '').trim();
/** The digits after 784 of an identity card; whoever types or pastes all of it needn't take the beginning away. */
export function cardDigits(typed?: string) {
  const digits = typed && normalizeNumber(typed).replace(/\p{Pd}/gu, '');
  return digits && /^784\d{12}$/.test(digits) ? digits.slice(3) : digits;
}
/** Its second part is the year of birth. */
export const isIdentityCard = (text = '') =>
  /^784-[0-9]{4}-[0-9]{7}-[0-9]$/.test(text) && Number(text.slice(4, 8)) <= clock.now().getFullYear();
/** In any alphabet, with whatever stands between the parts of a name; no digits, and nothing that only a computer writes. */
export const isName = (text = '') => !isBlank(text) && !/[0-9٠-٩@#$%^*_=+<>{}[\]|\\/~"!?;:]/.test(text);
