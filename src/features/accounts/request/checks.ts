import dayjs from 'dayjs';
import { clock, complain, type Domain, type Pair } from '../../../runtime';
import { settle } from '../../../runtime/screens/field';

/** Says under a field what is wrong with it, or takes back what it said before. */
export function isFine<Of extends Domain>(of: Of, at: keyof Of & string, wrong: Pair | undefined | false) {
  if (wrong) void complain(of, at, wrong);
  else settle(of, at);
  return !wrong;
}
/** Runs them all, so that every field that is wrong says so. */
export const areAllFine = (checks: boolean[]) => checks.every(Boolean);

export const isBlank = (text = '') => !text.trim();
export const today = () => dayjs(clock.now()).format('YYYY-MM-DD');
/** A day as accounts carry it, 'dd-MM-yyyy', or back. */
export const turned = (day: string) => day.split('-').reverse().join('-');
/** The day in an account's text; nothing where it holds none. */
export const dayIn = (text = '') => (/^\d\d-\d\d-\d{4}$/.test(text) && dayjs(turned(text)).isValid() ? turned(text) : undefined);
