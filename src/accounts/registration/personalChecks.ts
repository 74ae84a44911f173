/*
 * Judges the personal step of a registration, handing each verdict to isFine under the name of its
 * field. Validate_PersonalDetails runs every check on the request's personal part, and
 * isContactFine can also be used alone for mobile number and e-mail. Only when everything passes
 * is the birth date turned and written to DateOfBirth.
 */
import type { Pair } from '../../runtime';
import { isEmail, isMobile } from '../rules';
import { areAllFine, isBlank, isFine, today, turned } from './checks';
import type { CreateUserRequest, PersonalDetails } from './model';
import { personOf } from './request';

const required: Pair = ['This field is required.', 'هذا الحقل مطلوب'];

export function Validate_PersonalDetails(request: CreateUserRequest) {
  const personal = personOf(request);
  const { FirstName, LastName, GenderType, DOB, Mobile_EmailVerified } = personal;
  // The array is built in full before areAllFine gets it, so one wrong field doesn't keep the
  // others from being checked. The code is asked for only once both contact fields are fine.
  const isValid = areAllFine([
    isFine(personal, 'FirstName', name(FirstName)),
    isFine(personal, 'LastName', name(LastName)),
    isFine(personal, 'GenderType', !GenderType && required),
    isFine(personal, 'DOB', birth(DOB)),
    isContactFine(personal) &&
      isFine(personal, 'EnteredOTP', !Mobile_EmailVerified && ['Please confirm your mobile number and e-mail with the code first.', 'يرجى تأكيد رقم الهاتف والبريد الإلكتروني بالرمز أولاً.']),
  ]);
  // birth has refused a missing day by now, so DOB is set here.
  if (isValid) personal.DateOfBirth = turned(DOB!);
  return isValid;
}

export const isContactFine = (personal: PersonalDetails) =>
  areAllFine([
    isFine(personal, 'MobileNo', !isMobile(personal.MobileNo) && ['Please enter 971 and nine digits.', 'يرجى إدخال 971 متبوعة بتسعة أرقام.']),
    isFine(personal, 'EmailId', !isEmail(personal.EmailId) && ['Please enter a valid e-mail address.', 'يرجى إدخال بريد إلكتروني صحيح.']),
  ]);

function name(text = ''): Pair | undefined {
  if (isBlank(text)) return required;
  return /[0-9]/.test(text) ? ['A name has no digits.', 'لا يحتوي الاسم على أرقام.'] : undefined;
}
function birth(day?: string): Pair | undefined {
  if (!day) return required;
  // The comparison is strict, so today itself is refused as well.
  return day < today() ? undefined : ['Date of birth cannot be future date.', 'لا يمكن أن يكون تاريخ الميلاد في المستقبل.'];
}
