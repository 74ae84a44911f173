/*
 * Answers with the signed-in person's saved details and keeps the flags of the app lock. Both lock
 * actions go through setLock, which writes the same flags to the person and to the session's user.
 */
import * as lock from '../../src/features/accounts/lock/model';
import {
  ACT_GetUserDetailsByID,
  AddressDetails_Saved,
  IdentityDetails_Saved,
  PersonalDetails_Saved,
  UserSaved_Details,
} from '../../src/features/accounts/profile/model';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import type { Session } from '../sessions';

export const actions = answers(
  { ...lock, ACT_GetUserDetailsByID },
  {
    ACT_GetUserDetailsByID(_, { person }) {
      if (!person?.account) return create(UserSaved_Details, { IsSuccess: 'false' });
      const { identity, personal, address } = person.account;
      const saved = create(UserSaved_Details, { IsSuccess: 'true' });
      // Each part points to saved through its association, so returning saved alone is enough to
      // lead to them.
      create(IdentityDetails_Saved, { ...identity, IdentityDetails_Saved_UserSaved_Details: saved });
      create(PersonalDetails_Saved, { ...personal, PersonalDetails_Saved_UserSaved_Details: saved });
      create(AddressDetails_Saved, { ...address, AddressDetails_Saved_UserSaved_Details: saved });
      return saved;
    },

    // The app lock
    MF_User_Biometric_Status: (_, { person }) => !!person?.about.BiometricEnabled,
    MF_Change_User_Biometric: (flags, session) => setLock(session, flags),
    MF_SetInitialBiometricCheck: (_, session) => void setLock(session, { BiometricInitialChecked: true }),
  },
);

/** The person's own app hears of it too. */
function setLock(
  { person, user }: Session,
  { BiometricEnabled, BiometricInitialChecked }: { BiometricEnabled?: boolean; BiometricInitialChecked: boolean },
) {
  // Without a person and a user, or for an anonymous one, nothing is kept and the answer is
  // undefined.
  if (!person || !user || person.about.IsAnonymous) return undefined;
  // The initial check passes no BiometricEnabled, so the earlier choice stays: true remains true,
  // and a missing one becomes false.
  const flags = { BiometricEnabled: BiometricEnabled ?? !!person.about.BiometricEnabled, BiometricInitialChecked };
  Object.assign(person.about, flags);
  return Object.assign(user, flags);
}
