import { randomInt } from 'node:crypto';
import { withLatinDigits } from '../../src/runtime/language';

interface Code {
  digits: string;
  until: number;
  triesLeft: number;
}
const codes = new Map<string, Code>();
const validFor = 5 * 60_000;

/** Makes a one-time code for one purpose of one person or device; an earlier one is void. */
export function newCode(purpose: string) {
  const digits = String(randomInt(1_000_000)).padStart(6, '0');
  codes.set(purpose, { digits, until: Date.now() + validFor, triesLeft: 5 });
  return digits;
}

/** A right code is good once; five wrong ones, or five minutes, end it. */
export function useCode(purpose: string, typed = '') {
  const code = codes.get(purpose);
  if (!code || code.until < Date.now()) return false;
  const isRight = code.digits === withLatinDigits(typed).replace(/\s/g, '');
  if (isRight || !--code.triesLeft) codes.delete(purpose);
  return isRight;
}
