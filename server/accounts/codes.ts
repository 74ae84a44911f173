import { randomInt } from 'node:crypto';
import { arabicPlurals } from '../../src/common/texts';
import { counted, withLatinDigits, type Pair } from '../../src/runtime/language';
import { ExpiringMap } from '../expiringMap';
import { countWrong, mayTry, rememberOn, triedOn } from '../tries';

interface Code {
  digits: string;
  triesLeft: number;
}
const minutes = 5;
const codes = new ExpiringMap<Code>(minutes * 60_000);
/** What every message with a code ends with. */
export const validity: Pair = [`It is valid for ${minutes} minutes.`, `وهو صالح لمدة ${counted(minutes, arabicPlurals.minute, true)}.`];

/** Makes a one-time code for one purpose of one person or device; an earlier one is void. */
export function newCode(purpose: string) {
  const digits = String(randomInt(1_000_000)).padStart(6, '0');
  codes.set(purpose, { digits, triesLeft: 5 });
  return digits;
}

/**
 * A right code is good once, and shows that `theirs`, the numbers or accounts that it was sent for, belong to whoever has
 * this phone. A few wrong ones, or a few minutes, end it; over all codes, wrong ones count for the phone and for `theirs`.
 */
export function useCode(purpose: string, typed = '', phone: string, ...theirs: string[]) {
  const code = codes.get(purpose);
  const concerned = [purpose, phone, ...theirs.map(one => triedOn(phone, one))];
  if (!code || !mayTry(...concerned)) return false;
  const isRight = code.digits === withLatinDigits(typed).replace(/\s/g, '');
  if (isRight) rememberOn(phone, theirs);
  else countWrong(...concerned);
  if (isRight || !--code.triesLeft) codes.delete(purpose);
  return isRight;
}
