// What the city takes as a user id, a password, a number. Each pattern covers the whole text.

const part = "[A-Za-z0-9!#$%&'*+/=?^_`{|}~-]+";
const label = '[A-Za-z0-9](?:[A-Za-z0-9-]*[A-Za-z0-9])?';
const email = new RegExp(`^${part}(?:\\.${part})*@(?:${label}\\.)+${label}$`);

export const isEmail = (text = '') => email.test(text);
export const isMobile = (text = '') => /^971[0-9]{9}$/.test(text);
/** A mobile number as people write it, '+971 50 123 4567' or '050-1234567', in the city's form; anything else as it is. */
export function asMobile(text = '') {
  const number = text.replace(/[\s()-]/g, '').replace(/^(\+971|00971|0(?=5))/, '971');
  return isMobile(number) ? number : text;
}
export const isIdentityCard = (text = '') => /^784-[0-9]{4}-[0-9]{7}-[0-9]$/.test(text);
export const isUserId = (text = '') => /^[A-Za-z0-9_.]{5,29}[A-Za-z0-9]$/.test(text);
/** 8 to 12 characters with a small and a capital letter, a digit, and $ or @. */
export const isPassword = (text = '') => /^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[$@])\S{8,12}$/.test(text);
