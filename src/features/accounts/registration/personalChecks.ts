/*
 * Checks the personal step and, if all is right, stores the day of birth in its reversed form. The
 * field checks all run, so several errors can show together, but the demand for a confirmed
 * contact waits until the contact itself is fine.
 */
import type { Pair } from '../../../runtime';
import { areAllFine, isFine, required, today, wrongName } from '../../../common/forms';
import { isContactFine } from '../details/contactChecks';
import { reverseDate } from '../../../common/days';
import type { CreateUserRequest } from '../details/model';
import { personOf } from '../details/newRequest';

export function Validate_PersonalDetails(request: CreateUserRequest) {
  const personal = personOf(request);
  const { FirstName, LastName, GenderType, DOB, Mobile_EmailVerified } = personal;
  const isValid = areAllFine([
    isFine(personal, 'FirstName', wrongName(FirstName)),
    isFine(personal, 'LastName', wrongName(LastName)),
    isFine(personal, 'GenderType', !GenderType && required),
    isFine(personal, 'DOB', birth(DOB)),
    isContactFine(personal) &&
      isFine(
        personal,
        'EnteredOTP',
        !Mobile_EmailVerified && [
          'Please confirm your mobile number and e-mail with the code first.',
          'يرجى تأكيد رقم الهاتف والبريد الإلكتروني بالرمز أولًا.',
        ],
      ),
  ]);
  // The DOB is surely there, because birth gives an error for a missing day. When a check fails,
  // DateOfBirth keeps its earlier value.
  if (isValid) personal.DateOfBirth = reverseDate(DOB!);
  return isValid;
}

/**
 * Today is refused too: only a day before it passes.
 */
function birth(day?: string): Pair | undefined {
  if (!day) return required;
  return day < today() ? undefined : ['Date of birth cannot be future date.', 'لا يمكن أن يكون تاريخ الميلاد في المستقبل.'];
}
