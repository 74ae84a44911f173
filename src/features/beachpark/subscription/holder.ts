/*
 * Starts a subscription and takes the holder's details up to the family step. The card number
 * lives in the form twice, as the digits typed and as the parts cut from them, and cutCard keeps
 * the two together. ACT_ShowFamily checks every field, asks the server for the year and turns the
 * flags only if the holder is old enough. From its first refusal on, checkAgain follows each
 * change.
 */
import { areAllFine, cardDigits, isBlank, isFine, isIdentityCard, required, wrongEmail, wrongMobile } from '../../../common/forms';
import { create, language, message, synchronised, withProgress, type Pair } from '../../../runtime';
import { digitsOf, formatCardNumber, knownPerson, partsOf, wrongCard } from '../../../common/person';
import { yearlyFee } from './fees';
import { ACT_GetCurrentYear, Context_SubscriptionDetails, EmiratesLogo, Nationality_Dropdown } from './model';

type Form = Context_SubscriptionDetails;

/** A new subscription, with what the city knows of whoever is signed in. */
export const DS_CreatePersonalInfoContext = () =>
  withProgress(async () => {
    const form = create(Context_SubscriptionDetails, {
      ShowPersonalSection: true,
      TotalFees: yearlyFee,
      EmiratesId1: '784',
      Context_SubscriptionDetails_EmiratesLogo: create(EmiratesLogo),
    });
    const person = await knownPerson();
    // With nobody known the form stays empty but for its starting values, and the holder types
    // everything.
    if (!person) return form;
    const { name, card, email, mobile, gender } = person;
    cutCard(form, digitsOf(card));
    return Object.assign(form, { FullName: name, EmiratesId: card, Email: email, MobileNumber: mobile, Gender: gender });
  }, ['loading', 'جار التحميل...']);

/**
 * Called without digits it cuts again what the form already holds, which brings the parts up to
 * date after typing.
 */
export function cutCard(form: Form, digits = form.EmiratesIDBlock2) {
  form.EmiratesIDBlock2 = digits;
  [form.EmiratesId2, form.EmiratesId3, form.EmiratesId4] = partsOf(digits);
}

export const nationalities = () => synchronised(Nationality_Dropdown);
/**
 * Sorts a copy, as sort would otherwise reorder the caller's list. A country without a name in the
 * current language counts as an empty text.
 */
export function inOrder(countries: readonly Nationality_Dropdown[] = []) {
  const name = ({ NameEn = '', NameAr = '' }: Nationality_Dropdown) => (language.code === 'en' ? NameEn : NameAr);
  return [...countries].sort((a, b) => name(a).localeCompare(name(b), language.code));
}

/** What is wrong with each field. */
const wrong = {
  FullName: ({ FullName }) => isBlank(FullName) && required,
  EmiratesIDBlock2: ({ EmiratesIDBlock2 }) =>
    !EmiratesIDBlock2 ? required : !isIdentityCard(formatCardNumber(EmiratesIDBlock2)) && wrongCard,
  MobileNumber: ({ MobileNumber }) => (!MobileNumber ? required : wrongMobile(MobileNumber)),
  // The e-mail address may be left out; one that is given has to be right.
  Email: ({ Email }) => !isBlank(Email) && wrongEmail(Email),
  Gender: ({ Gender }) => !Gender && required,
  Context_SubscriptionDetails_Nationality_Dropdown: form => !form.Context_SubscriptionDetails_Nationality_Dropdown && required,
} satisfies { [at in keyof Form & string]?: (form: Form) => Pair | false };
type Asked = keyof typeof wrong;

/** Once the form was refused, a field says at once whether it is right now. */
export function checkAgain(form: Form, at: Asked) {
  if (form.HasError) isFine(form, at, wrong[at](form));
}
export function changeCard(form: Form) {
  // The digits are tidied and stored first, so that the check sees the new value.
  cutCard(form, cardDigits(form.EmiratesIDBlock2));
  checkAgain(form, 'EmiratesIDBlock2');
}

/** Goes on from the holder to the family. */
export async function ACT_ShowFamily(form: Form) {
  cutCard(form);
  // The map asks isFine about every field before the answers are put together, so one wrong field
  // does not hide the others.
  form.HasError = !areAllFine((Object.keys(wrong) as Asked[]).map(at => isFine(form, at, wrong[at](form))));
  if (form.HasError) return;
  const Year = Number(await withProgress(() => ACT_GetCurrentYear()));
  // The year arrives as text. An empty or unreadable one becomes 0 or NaN, and both end here
  // instead of giving a false age.
  if (!Year) throw new Error('The server has named no year');
  // EmiratesId2 is the year of birth, and years alone are compared: in 2024 somebody born in 2006
  // counts as 18 whatever the month, and 2007 is refused. The form is still unchanged at this
  // point, so a refusal leaves the holder where they were.
  if (Year - Number(form.EmiratesId2) < 18) return message(['Your age is less than 18 years.', 'عمرك أقل من 18 سنة.']);
  // Year stays on the form, and the family's fees are counted by it.
  Object.assign(form, { Year, EmiratesId: formatCardNumber(form.EmiratesIDBlock2), ShowPersonalSection: false, ShowFamilySection: true });
}
export const ACT_ShowPersonalDetails = (form: Form) => void Object.assign(form, { ShowPersonalSection: true, ShowFamilySection: false });
