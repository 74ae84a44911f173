import type { Pair } from '../src/runtime/language';
import { pageKey } from './sessions';
import { ExpiringMap } from './expiringMap';

// Codes and passwords are short enough to be guessed, unless whoever guesses has to wait.

const wrong = new ExpiringMap<{ tries: number }>(15 * 60_000);
const most = 10;

/** Whether somebody may still try; `concerned` names the accounts and the devices whose tries count. */
export const mayTry = (...concerned: string[]) => concerned.every(one => (wrong.get(one)?.tries ?? 0) < most);
export function countWrong(...concerned: string[]) {
  for (const one of concerned) (wrong.get(one) ?? wrong.set(one, { tries: 0 })).tries++;
}
/** A password takes a while to check: its try counts before, or many could be tried meanwhile, and is given back when it was right. */
export function giveBack(...concerned: string[]) {
  for (const one of concerned) {
    const counted = wrong.get(one);
    if (counted) counted.tries--;
  }
}
/** Numbers and accounts that people have shown to be theirs on a phone, with what their tries count for there. */
const shown = new ExpiringMap<string>(60 * 24 * 60 * 60_000);
/** An account may have somebody else's number in it: that counts for the account, or it would flood the number from endless phones. */
export function rememberOn(phone: string, theirs: string[], whose = phone) {
  for (const one of theirs) for (const name of [phone, pageKey(phone)]) shown.set(`${one} on ${name}`, `${one} of ${whose}`); // a sign-in page knows its key alone
}
export const isShownOn = (phone: string, one: string) => !!shown.get(`${one} on ${phone}`);
/** What a number's or an account's tries count for: on a phone where it was shown to be theirs, strangers keep nobody out. */
export const triedOn = (phone: string, one: string) => shown.get(`${one} on ${phone}`) ?? one;

/** What a page says to whoever has to wait. */
export const tooOften: Pair = ['That was tried too often. Please wait a quarter of an hour.', 'جرت محاولات كثيرة. يرجى الانتظار ربع ساعة.'];
