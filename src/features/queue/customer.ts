import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { areAllFine, cardDigits, isBlank, isFine, required, wrongMobile, wrongName } from '../../common/forms';
import { askedOf, wrongInCard } from '../../common/identityCard';
import { getlanguagEenORar } from '../../common/language';
import { changeMobile, sendCode, verifyCode } from '../../common/mobileCode';
import { digitsOf, formatCardNumber, knownPerson } from '../../common/person';
import { log, message, reportError, withProgress, type Pair } from '../../runtime';
import { isForLater, isLaterOffered, onlyNow } from './hours';
import { MF_validateEmirates, VerifyOTP_Parvo, type RequestTicket } from './model';

type Form = RequestTicket;

/** Whoever has signed in needn't tell who they are. An account has one name for all: the identity register knows the last one. */
export async function ACT_View_loggedUser(form: Form) {
  const person = await knownPerson().catch(error => log.warning('Who this is remains open', error));
  if (!person) return;
  const { name, card, mobile, gender, born } = person;
  Object.assign(form, { FirstName: name, PhoneNumber: mobile, EmiratesIDBlock2: digitsOf(card), DOB: born, gender });
  const found = askedOf(form) && (await holderOf(form).catch(reportError));
  if (found) Object.assign(form, { FirstName: found.FirstName, LastName: found.LastName });
}

/** Whom the identity register has under what was typed. */
async function holderOf(form: Form) {
  const { EmiratesIDBlock2, DOB: dob, gender } = form;
  form.LookedUp = askedOf(form);
  return MF_validateEmirates({
    eidaNo: `784${EmiratesIDBlock2}`,
    dob,
    lang: getlanguagEenORar(),
    gender: gender === 'Male' ? '1' : '2',
  });
}

/** With the card, the birth date and the gender the names and the number come by themselves. */
export async function OCH_validateEmirates(form: Form) {
  const asked = askedOf(form);
  if (!asked || asked === form.LookedUp) return; // one tap can end two fields, also when the answer to the first fails
  const holder = await withProgress(() => holderOf(form));
  const { FirstName, LastName, PhoneNumber } = holder ?? {};
  const isSameNumber = PhoneNumber === form.PhoneNumber;
  Object.assign(form, { FirstName, LastName, PhoneNumber });
  checkAgain(form, 'FirstName');
  checkAgain(form, 'LastName');
  if (!isSameNumber) changeNumber(form);
  if (!holder)
    await message([
      'Sorry , Your details are not found with Emirates ID.',
      'معذرة ، لم يتم العثور على التفاصيل الخاصة بك مع هوية الإمارات.',
    ]);
}
export function changeCard(form: Form) {
  form.EmiratesIDBlock2 = cardDigits(form.EmiratesIDBlock2);
  checkAgain(form, 'EmiratesIDBlock2');
  return OCH_validateEmirates(form);
}

/** What is wrong with each field. */
const wrong = {
  FutureTime: ({ IsLater, FutureTime }) =>
    IsLater && !isForLater(FutureTime) && (isLaterOffered() ? ['Future time is required', 'الرجاء اختيار وقت الحجز'] : onlyNow),
  ...wrongInCard,
  FirstName: ({ FirstName }) => wrongName(FirstName),
  LastName: ({ LastName }) => wrongName(LastName),
  PhoneNumber: ({ PhoneNumber }) => (isBlank(PhoneNumber) ? required : wrongMobile(PhoneNumber)),
} satisfies { [at in keyof Form & string]?: (form: Form) => Pair | false };
type Asked = keyof typeof wrong;
const check = (form: Form, at: Asked) => isFine(form, at, wrong[at](form));

export function isComplete(form: Form) {
  form.hasValidation_BookTicket = true;
  return areAllFine((Object.keys(wrong) as Asked[]).map(at => check(form, at)));
}
/** Once the form was refused, each field says at once whether it is right now. */
export function checkAgain(form: Form, at: Asked) {
  if (form.hasValidation_BookTicket) check(form, at);
}

/** A ticket needs the code for this very number. */
export function changeNumber(form: Form) {
  changeMobile(form, 'PhoneNumber');
  checkAgain(form, 'PhoneNumber');
}
export async function Send_OTP(form: Form) {
  const { length } = formatCardNumber(form.EmiratesIDBlock2);
  if (length !== 18) log.info(`error in id string \n\n${length}\n`);
  if (isComplete(form)) await sendCode(form, 'PhoneNumber');
}
export async function ActvalidateOtp(form: Form) {
  SUB_SetScreenName_Firebase('PZ_ValidateOTP', 'Parvolo', 'Home');
  await verifyCode(form, 'PhoneNumber', {
    verify: (PhoneNumber, EnteredOTP) => VerifyOTP_Parvo({ PhoneNumber, EnteredOTP }),
    wrong: ['Invalid OTP', 'الرمز غير صحيح'],
  });
}
