import { type Domain, type Pair, showFieldError } from '../runtime';
import { clearFieldError, required } from '../runtime/screens/field';
import { isBlank, isEmail, isMobile, isName } from './patterns';

export { today } from './days';
export * from './patterns';
export { required };

/** Says under a field what is wrong with it, or takes back what it said before. */
export function isFine<Of extends Domain>(of: Of, at: keyof Of & string, wrong: Pair | undefined | false) {
  if (wrong) void showFieldError(of, at, wrong);
  else clearFieldError(of, at);
  return !wrong;
}
/** Runs them all, so that every field that is wrong says so: `areAllFine([isFine(...), isFine(...)])`. */
export const areAllFine = (checks: boolean[]) => checks.every(Boolean);

// What most forms say. A form that has words of its own for it uses those.
export const wrongName = (text?: string): Pair | false =>
  isBlank(text) ? required : !isName(text) && ['Please enter the name in letters.', 'يرجى كتابة الاسم بالأحرف.'];
export const wrongMobile = (text?: string): Pair | false =>
  !isMobile(text) && ['Please enter 971 and nine digits.', 'يرجى إدخال الرقم 971 متبوعًا بتسعة أرقام.'];
export const wrongEmail = (text?: string): Pair | false =>
  !isEmail(text) && ['Please enter a valid e-mail address.', 'يرجى إدخال بريد إلكتروني صحيح.'];
export const wrongDigits = (text?: string): Pair | false =>
  isBlank(text) ? required : !/^[0-9]+$/.test(text!) && ['Please enter digits only.', 'يرجى إدخال أرقام فقط.'];
export const timeToCome: Pair = ['This time is still to come.', 'هذا الوقت لم يحن بعد.'];
export const chooseOne: Pair = ['Please choose one.', 'يرجى اختيار أحد الخيارات.'];
export const unreadablePhoto: Pair = [
  'This photo can’t be read. Please choose another one.',
  'تعذرت قراءة هذه الصورة. يرجى اختيار صورة أخرى.',
];
/** For `PersonCheck`. */
export const wrongSlide = (slid?: number, target?: number): Pair | false =>
  slid !== target && [`Please slide to ${target}.`, `يرجى تحريك المؤشر إلى ${target}.`];
