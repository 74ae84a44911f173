import { randomInt } from 'node:crypto';
import { arabicPlurals } from '../../src/common/texts';
import { counted, withLatinDigits, type Pair } from '../../src/runtime/language';
import { ExpiringMap } from '../expiringMap';
import { countWrong, mayTry, rememberOn, triedOn } from '../tries';

interface Code {
  /** Any of them will do. */
  digits: string[];
  triesLeft: number;
}
const minutes = 5;
const codes = new ExpiringMap<Code>(minutes * 60_000);
/** What every message with a code ends with. */
export const validity: Pair = [`It is valid for ${minutes} minutes.`, `وهو صالح لمدة ${counted(minutes, arabicPlurals.minute, true)}.`];

/** Makes a one-time code for one purpose of one person or device; an earlier one is void. */
export const newCode = (purpose: string) => newCodes(purpose, 1)[0]!;
/** One for each place that a message goes to: which of them is typed shows where it was read. */
export function newCodes(purpose: string, count: number) {
  const digits = Array.from({ length: count }, () => String(randomInt(1_000_000)).padStart(6, '0'));
  codes.set(purpose, { digits, triesLeft: 5 });
  return digits;
}

/**
 * A right code is good once, and shows that the number, address or account that it was sent for, one of `theirs`, belongs to
 * whoever has this phone. A few wrong ones, or a few minutes, end it; over all codes, wrong ones count for the phone and `theirs`.
 */
export function useCode(purpose: string, typed = '', phone: string, ...theirs: string[]) {
  const code = codes.get(purpose);
  const concerned = [purpose, phone, ...theirs.map(one => triedOn(phone, one))];
  if (!code || !mayTry(...concerned)) return false;
  const which = code.digits.indexOf(withLatinDigits(typed).replace(/\s/g, ''));
  const isRight = which >= 0;
  if (isRight) rememberOn(phone, theirs.slice(which, which + 1));
  else countWrong(...concerned);
  if (isRight || !--code.triesLeft) codes.delete(purpose);
  return isRight;
}
