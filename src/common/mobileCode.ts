import { message, showFieldError, withProgress, type Domain, type Pair } from '../runtime';
import { ResponseError } from '../runtime/server/connection';
import { asMobile, isBlank } from './patterns';
import { SendOTP, VerifyOTP_Varno } from './model';

/** A form that proves a mobile number with a one-time code. */
interface ProvingForm extends Domain {
  EnteredOTP?: string;
  /** A code is on its way, and the form asks for it. */
  OTPSent: boolean;
  /** The number has been proved. */
  VerifyOTP: boolean;
}

/** Another number has to be proved anew; people may write it as they do elsewhere. */
export function changeMobile<At extends string>(form: ProvingForm & { [Key in At]?: string }, at: At) {
  Object.assign(form, { [at]: asMobile(form[at]), OTPSent: false, VerifyOTP: false, EnteredOTP: undefined });
}

/** Sends a form with its proved number. The city can have forgotten the proof, as after a restart: then the form asks for a new code. */
export async function sendProved<Answer>(form: ProvingForm, send: () => Promise<Answer>): Promise<{ answer: Answer } | undefined> {
  try {
    return { answer: await withProgress(send) };
  } catch (error) {
    if (!(error instanceof ResponseError && error.status === 403)) throw error;
  }
  Object.assign(form, { VerifyOTP: false, OTPSent: false });
  await tellToProve();
  return undefined;
}
export const tellToProve = () => message(['Please Validate your Mobile Number', 'يرجى تأكيد رقم الهاتف المحمول بالرمز.']);

/** Sends a code to the number; whether it went. Of a number that was changed meanwhile the form says nothing. */
export async function sendCode<At extends string>(form: ProvingForm & { [Key in At]?: string }, at: At) {
  const { [at]: MobileNumber = '' } = form;
  const isSent = await SendOTP({ MobileNumber }).catch(() => false);
  if (form[at] !== MobileNumber) return false;
  if (isSent) Object.assign(form, { OTPSent: true, EnteredOTP: undefined });
  else await tellNotSent();
  return !!isSent;
}

export const tellNotSent = () => message(['OTP sending failed.\nPlease try again later.', 'لم يتم ارسال رمز التفعيل']);

interface Verification {
  /** The service's own way to ask whether the code is right. */
  verify?: (MobileNumber: string, EnteredOTP?: string) => Promise<boolean | undefined>;
  wrong?: Pair;
}
/** Proves the number with the code that was typed; whether it is the right one. */
export async function verifyCode<At extends string>(
  form: ProvingForm & { [Key in At]?: string },
  at: At,
  {
    verify = (MobileNumber, EnteredOTP) => VerifyOTP_Varno({ MobileNumber, EnteredOTP }),
    wrong = ["'Invalid OTP Entered'", "'أدخلت رمز غير فعال'"],
  }: Verification = {},
) {
  const { EnteredOTP, [at]: MobileNumber = '' } = form;
  const isRight = !isBlank(EnteredOTP) && (await verify(MobileNumber, EnteredOTP));
  if (form[at] !== MobileNumber) return false; // another number has to be proved anew
  if (form.VerifyOTP) return true; // the code was sent twice, and is good once
  if (isRight) Object.assign(form, { VerifyOTP: true, OTPSent: false });
  else void showFieldError(form, 'EnteredOTP', wrong);
  return !!isRight;
}
