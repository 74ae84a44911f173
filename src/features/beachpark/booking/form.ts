/*
 * Creates the booking form and checks what people type about themselves. The table wrong holds one
 * rule for each field, giving a text to show or false. isComplete runs all the rules on sending;
 * the change functions tidy a value first and then run its rule again through checkAgain.
 * HasValidationError links the two: it stays off until a form has been refused.
 */
import {
  areAllFine,
  asEmail,
  asMobile,
  cardDigits,
  isBlank,
  isEmail,
  isFine,
  isIdentityCard,
  required,
  wrongEmail,
  wrongMobile,
  wrongName,
} from '../../../common/forms';
import { create, withProgress, type Pair } from '../../../runtime';
import { digitsOf, formatCardNumber, knownPerson, partsOf, wrongCard } from '../../../common/person';
import { PersonInfoBookChalet } from './model';

type Form = PersonInfoBookChalet;

/** A new booking, with what the city knows of whoever is signed in. */
export const DS_CreateBookChaletContext = () =>
  withProgress(async () => {
    // The preset times read 9:00 to 9:30 in the morning. The form starts as a resident's, so a
    // card is asked for.
    const form = create(PersonInfoBookChalet, {
      ShowFirstSection: true,
      ShowAvailable: true,
      ShowList1: true,
      Chalet_Available: true,
      UserType: 'Resident',
      EmiratesID1: '784',
      InTimeHr: '_9',
      InTimeMinute: '_00',
      IsInTimeAM: true,
      OutTimeHr: '_9',
      OutTimeMinute: '_30',
      IsOutTimeAM: true,
    });
    // For somebody unknown the form stays as it is, to be filled by hand.
    const person = await knownPerson();
    if (!person) return form;
    const { name, card, email, mobile, gender } = person;
    const EmiratesIDBlock2 = digitsOf(card);
    const [EmiratesID2, EmiratesID3, EmiratesID4] = partsOf(EmiratesIDBlock2);
    return Object.assign(form, {
      FullName: name,
      EmiratesID: card,
      EmiratesID1: card?.slice(0, 3),
      EmiratesID2,
      EmiratesID3,
      EmiratesID4,
      EmiratesIDBlock2,
      Email: email,
      Mobile: mobile,
      Gender: gender,
    });
  }, ['loading', 'جار التحميل...']);

/**
 * A type that isn't set counts as a resident, so the card is asked for.
 */
export const needsCard = ({ UserType }: Form) => UserType !== 'Tourist';

/** What is wrong with each thing that people say of themselves. */
const wrong = {
  // A tourist gets false whatever the field holds. For others a blank field is required, and a
  // filled one is formatted before it is tested as a card.
  EmiratesIDBlock2: form =>
    needsCard(form) && (isBlank(form.EmiratesIDBlock2) ? required : !isIdentityCard(formatCardNumber(form.EmiratesIDBlock2)) && wrongCard),
  FullName: ({ FullName }) => wrongName(FullName),
  Email: ({ Email }) => (isBlank(Email) ? required : !isEmail(Email) && wrongEmail(Email)),
  Mobile: ({ Mobile }) => (isBlank(Mobile) ? required : wrongMobile(Mobile)),
  Gender: ({ Gender }) => !Gender && required,
} satisfies { [at in keyof Form & string]?: (form: Form) => Pair | false };

type Asked = keyof typeof wrong;
const check = (form: Form, at: Asked) => isFine(form, at, wrong[at](form));
export function isComplete(form: Form) {
  // The map checks every field before the results are combined, so all mistakes show at once and
  // not just the first.
  form.HasValidationError = !areAllFine((Object.keys(wrong) as Asked[]).map(at => check(form, at)));
  return !form.HasValidationError;
}
/** Once a form was refused, each field says at once whether it is right now. */
export function checkAgain(form: Form, at: Asked) {
  // HasValidationError isn't updated here: one corrected field doesn't make the form complete, and
  // the next isComplete decides that.
  if (form.HasValidationError) check(form, at);
}
export function changeCard(form: Form) {
  // The digits are tidied first, because the three parts and the check are both taken from the
  // stored value.
  form.EmiratesIDBlock2 = cardDigits(form.EmiratesIDBlock2);
  [form.EmiratesID2, form.EmiratesID3, form.EmiratesID4] = partsOf(form.EmiratesIDBlock2);
  checkAgain(form, 'EmiratesIDBlock2');
}
export function changeMobile(form: Form) {
  form.Mobile = asMobile(form.Mobile);
  checkAgain(form, 'Mobile');
}
export function changeEmail(form: Form) {
  form.Email = asEmail(form.Email);
  checkAgain(form, 'Email');
}
