import { randomInt } from 'node:crypto';
import { withLatinDigits } from '../../src/runtime/language';
import { ShortLived } from '../shortLived';
import { countWrong, mayTry } from '../tries';

interface Code {
  digits: string;
  triesLeft: number;
}
const codes = new ShortLived<Code>(5 * 60_000);

/** Makes a one-time code for one purpose of one person or device; an earlier one is void. */
export function newCode(purpose: string) {
  const digits = String(randomInt(1_000_000)).padStart(6, '0');
  codes.set(purpose, { digits, triesLeft: 5 });
  return digits;
}

/** A right code is good once; five wrong ones, or five minutes, end it. Over all codes, wrong ones count for each account and device concerned. */
export function useCode(purpose: string, typed = '', ...concerned: string[]) {
  const code = codes.get(purpose);
  if (!code || !mayTry(purpose, ...concerned)) return false;
  const isRight = code.digits === withLatinDigits(typed).replace(/\s/g, '');
  if (!isRight) countWrong(purpose, ...concerned);
  if (isRight || !--code.triesLeft) codes.delete(purpose);
  return isRight;
}
