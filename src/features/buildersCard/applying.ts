import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { areAllFine, asEmail, cardDigits, isBlank, isEmail, isFine } from '../../common/forms';
import { askedOf, wrongInCard } from '../../common/identityCard';
import { sendCode, sendProved, verifyCode } from '../../common/mobileCode';
import { digitsOf, knownPerson } from '../../common/person';
import { create, open, refresh, say, withProgress, type Pair, type Screen } from '../../runtime';
import { ACT_GETCard } from './card';
import { CAL_GetEmiratesDetails, ProcessCard_Generation, Trevik_Login } from './model';

type Form = Trevik_Login;

/** Begins an application for a card; whoever has signed in needn't tell who they are. */
export const DSS_TrevikLogin_object = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('ApplyTrevik', 'Home', 'TrevikCard');
    const { card, born, gender, email } = (await knownPerson()) ?? {};
    const form = create(Trevik_Login, { EmiratesIDBlock2: digitsOf(card), DOB: born, gender, EmailID: email });
    open(say(['TrevikCard.Trevik_Login_NewEdit', 'TrevikCard.Trevik_Login_NewEdit_AR']), form);
  });

/** Finds out whether the person can have a card, as soon as the identity register can tell. */
export async function OCH_EmiratesID(form: Form) {
  const asked = askedOf(form);
  if (asked === form.LookedUp) return; // one tap can end two fields
  Object.assign(form, {
    LookedUp: undefined,
    name: undefined,
    nameAr: undefined,
    mobile: undefined,
    VerifyOTP: false,
    RegeneratedOtp: false,
  });
  if (asked) await lookUp(form);
}
export function changeCard(form: Form) {
  form.EmiratesIDBlock2 = cardDigits(form.EmiratesIDBlock2);
  return OCH_EmiratesID(form);
}
/** Whether the person can have a card; who can't is told why. */
async function lookUp(form: Form) {
  if (!form.LookedUp) {
    const asked = askedOf(form);
    await withProgress(() => CAL_GetEmiratesDetails({ Trevik_Login: form }));
    form.LookedUp = asked;
  }
  const { name, mobile } = form;
  const refusal: Pair = name
    ? ['Sorry , You are not eligible for trevik card.', 'عذرًا، لا يمكنك الحصول على بطاقة البناء.']
    : ['Please enter the valid Emirates ID', 'الرجاء إدخال هوية إماراتية صالحة'];
  return isFine(form, 'EmiratesIDBlock2', !mobile && refusal);
}

/** Goes on to the code, once one is on its way. */
export async function ACT_DSS_CommitTrevikLogin_OTP_Object(form: Form) {
  const fields = Object.keys(wrongInCard) as (keyof typeof wrongInCard)[];
  if (!areAllFine(fields.map(at => isFine(form, at, wrongInCard[at](form)))) || !(await lookUp(form))) return;
  if (form.VerifyOTP || (await withProgress(() => sendCode(form, 'mobile'))))
    open(say(['TrevikCard.OTPSent_Page', 'TrevikCard.OTPSent_Page_AR']), form);
}
export async function ACT_RegenerateOTP(form: Form) {
  form.RegeneratedOtp = false;
  form.RegeneratedOtp = await sendCode(form, 'mobile');
}

const mandatory: Pair = ['This field is mandatory.', 'هذا الحقل مطلوب.'];
/** A code that was right once stays so, whatever else is wrong. */
async function NF_ValidationSteps(form: Form) {
  form.EmailID = asEmail(form.EmailID);
  const { EmailID, EnteredOTP, VerifyOTP } = form;
  const hasMail = isFine(
    form,
    'EmailID',
    isBlank(EmailID) ? mandatory : !isEmail(EmailID) && ['Please enter a valid email', 'الرجاء ادخال بريد الكتروني صحيح'],
  );
  if (VerifyOTP) return hasMail;
  const hasCode = isFine(form, 'EnteredOTP', isBlank(EnteredOTP) && mandatory) && (await verifyCode(form, 'mobile', { wrong: wrongCode }));
  return hasMail && hasCode;
}
const wrongCode: Pair = ['Invalid OTP . Please enter the Valid OTP', 'الرمز الذي ادخلته غير فعال'];

/** Has the card issued. It stands in the form's place, so that nobody comes back to apply again. */
export async function ACT_CommitOTP_Show_ThankPage(form: Form, here: Screen) {
  if (!(await withProgress(() => NF_ValidationSteps(form)))) return;
  const sent = await sendProved(form, () => ProcessCard_Generation({ Trevik_Login: form }));
  if (!sent) return;
  if (!sent.answer) throw new Error('No card was issued');
  refresh(ACT_GETCard);
  here.close(2);
  open('TrevikCard.Thank_Page', sent.answer);
}
