/*
 * Checks the identity step and fills in fields of the request on the way. The card number is split
 * first; then each check reports its error on a field through isFine, and areAllFine joins the
 * results. Residents are checked by card number, others by kind and number of document. Checks
 * that pass also write IdNumber, IdExpiryDate and IdType where they apply, so a call changes the
 * request and is more than a test.
 */
import type { Pair } from '../../../runtime';
import { areAllFine, cardDigits, isBlank, isFine, isIdentityCard, required, today } from '../../../common/forms';
import { isPassword } from '../rules';
import { reverseDate } from '../../../common/days';
import { formatCardNumber, partsOf } from '../../../common/person';
import type { CreateUserRequest, IdentityDetails } from '../details/model';
import { identityOf } from '../details/newRequest';
import { tooShort } from '../details/userId';

export function Validate_IdentityDetails(request: CreateUserRequest) {
  const identity = identityOf(request);
  // The split runs whatever Resident says and whether or not the number is valid.
  splitCard(identity);
  // The list is built before areAllFine sees it, so the checks all run and several fields can show
  // errors at once. Joining them with && would stop at the first.
  return areAllFine([
    isFine(identity, 'UserId', userId(identity)),
    isFine(identity, 'Password', password(identity)),
    isFine(identity, 'confirmPassword', confirmation(identity)) && !isBlank(identity.confirmPassword),
    identity.Resident ? hasCard(identity) : hasDocument(identity),
    isInTime(identity),
  ]);
}

/** Takes the digits after 784 apart. */
function splitCard(identity: IdentityDetails) {
  identity.EmiratesID1 = '784';
  [identity.EmiratesID2, identity.EmiratesID3, identity.EmiratesID4] = partsOf(cardDigits(identity.EmiratesIDBlock2));
}

/**
 * A missing ID counts as empty and gets its own message. Five characters are too short, six pass.
 */
function userId({ UserId = '' }: IdentityDetails): Pair | undefined {
  if (!UserId) return ['This field is required.', 'أدخل معرف مستخدم'];
  return UserId.length < 6 ? tooShort : undefined;
}

/**
 * Blank comes first, so that an untouched field gets one short line and not the whole list of
 * rules.
 */
function password({ Password }: IdentityDetails): Pair | undefined {
  if (isBlank(Password)) return ['Password Cannot be Empty', 'كلمة المرور لا يجب أن تكون فارغة '];
  if (isPassword(Password)) return undefined;
  return [
    `* must contains one lowercase characters.
* must contains one uppercase characters.
* must contains one digit from 0-9.
* must contains one special symbols in this list $ and @.
* length of password minimum 8 characters and a maximum of 12.`,
    `* يجب أن يحتوي على أحرف صغيرة واحدة.
* يجب أن يحتوي على أحرف كبيرة واحدة.
* يجب أن يحتوي على رقم واحد من 0-9.
* يجب أن يحتوي على رمز خاص واحد في هذه القائمة $ و @.
* طول كلمة المرور 8 أحرف بحد أدنى و 12 حرفًا كحد أقصى.
 `,
  ];
}

/**
 * Both values default to '', so two untouched fields match here. The extra isBlank test in
 * Validate_IdentityDetails turns that case down.
 */
const confirmation = ({ Password = '', confirmPassword = '' }: IdentityDetails): Pair | undefined =>
  Password === confirmPassword
    ? undefined
    : ["Password and Confirm Password doesn't match.", 'كلمة المرور وتأكيد كلمة المرور غير متطابقين.\n '];

/**
 * HasValidationError is written either way, so a corrected number clears it. IdNumber changes only
 * when the card is valid; a bad entry leaves the earlier value in place.
 */
function hasCard(identity: IdentityDetails) {
  const card = formatCardNumber(cardDigits(identity.EmiratesIDBlock2));
  identity.HasValidationError = !isIdentityCard(card);
  if (!identity.HasValidationError) identity.IdNumber = card;
  return isFine(
    identity,
    'EmiratesIDBlock2',
    identity.HasValidationError && ['Please enter the 12 digits after 784.', 'يرجى إدخال 12 رقمًا بعد 784.'],
  );
}
/**
 * The number is checked only once a kind of document is chosen, so these two errors come one after
 * the other.
 */
export const hasDocument = (identity: IdentityDetails) =>
  isFine(identity, 'IDType_Foriegn', !identity.IDType_Foriegn && ['Please Select the ID Type', 'الرجاء تحديد نوع الهوية']) &&
  isFine(identity, 'IdNumber', !identity.IdNumber && ['Please Enter the ID Number', 'يرجى إدخال رقم الهوية']);

function isInTime(identity: IdentityDetails) {
  const { ExpiryDate, Resident } = identity;
  if (!ExpiryDate) return isFine(identity, 'ExpiryDate', required);
  // Only a day before today is refused; today itself passes.
  if (ExpiryDate < today())
    return isFine(identity, 'ExpiryDate', ['Expiry date cannot be past date.', 'لا يمكن أن يكون تاريخ انتهاء الصلاحية في الماضي.']);
  // This is reached only with a date that passed. Residents get the IdType '1', and others keep
  // the one they have.
  identity.IdExpiryDate = reverseDate(ExpiryDate);
  if (Resident) identity.IdType = '1';
  return isFine(identity, 'ExpiryDate', undefined);
}
