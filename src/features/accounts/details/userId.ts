import type { Pair } from '../../../runtime';
import { isFine } from '../../../common/forms';
import { isUserId } from '../rules';
import { ACT_CheckUserAvailability_REST, type IdentityDetails } from './model';

export const tooShort: Pair = ['The minimum length for user id should be 6', 'يجب أن يكون الحد الأدنى لطول اسم المستخدم 6 احرف'];

/** Answers whether the person can have this id. It also runs while they type in the next field, and so covers nothing. */
export async function ACT_CheckUserAvailability(identity: IdentityDetails) {
  const { UserId: UserID = '' } = identity;
  if (!isFine(identity, 'UserId', whatIsWrongWith(UserID))) return false;
  const isFree = await ACT_CheckUserAvailability_REST({ UserID });
  return isFine(identity, 'UserId', isFree !== true && ['User ID is already Available', 'اسم المستخدم موجود مسبقًا']);
}
function whatIsWrongWith(id: string): Pair | undefined {
  if (!id) return ['This field is required.', 'ادخل اسم المستخدم'];
  if (id.length < 6) return tooShort;
  if (isUserId(id)) return undefined;
  return [
    'User ID should not contain spaces or special characters except . or _ .',
    'يجب ألا يحتوي اسم المستخدم على مسافات أو أحرف خاصة باستثناء . أو _',
  ];
}
