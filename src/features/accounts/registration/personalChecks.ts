import type { Pair } from '../../../runtime';
import { areAllFine, isBlank, isFine, today, turned } from '../request/checks';
import { isContactFine } from '../request/contactChecks';
import type { CreateUserRequest } from '../request/model';
import { personOf } from '../request/newRequest';

const required: Pair = ['This field is required.', 'هذا الحقل مطلوب'];

export function Validate_PersonalDetails(request: CreateUserRequest) {
  const personal = personOf(request);
  const { FirstName, LastName, GenderType, DOB, Mobile_EmailVerified } = personal;
  const isValid = areAllFine([
    isFine(personal, 'FirstName', name(FirstName)),
    isFine(personal, 'LastName', name(LastName)),
    isFine(personal, 'GenderType', !GenderType && required),
    isFine(personal, 'DOB', birth(DOB)),
    isContactFine(personal) &&
      isFine(personal, 'EnteredOTP', !Mobile_EmailVerified && ['Please confirm your mobile number and e-mail with the code first.', 'يرجى تأكيد رقم الهاتف والبريد الإلكتروني بالرمز أولًا.']),
  ]);
  if (isValid) personal.DateOfBirth = turned(DOB!);
  return isValid;
}

function name(text = ''): Pair | undefined {
  if (isBlank(text)) return required;
  return /[0-9]/.test(text) ? ['A name has no digits.', 'يجب ألا يحتوي الاسم على أرقام.'] : undefined;
}
function birth(day?: string): Pair | undefined {
  if (!day) return required;
  return day < today() ? undefined : ['Date of birth cannot be future date.', 'لا يمكن أن يكون تاريخ الميلاد في المستقبل.'];
}
