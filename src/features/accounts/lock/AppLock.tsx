/*
 * Lays a full-page modal over the app while the lock applies and the phone hasn't recognised its
 * holder. ACT_Authenticate_HomePage delivers the lock object; until that is there, the flags of
 * the current user decide, so the app isn't left open to view while the check runs. Both buttons
 * act through ./lock, and a passed check sets UserAuthenticated on the same object that isLocked
 * reads.
 */
import { Button, Modal, part, SafeArea, screen, useSource } from '../../../kit/home';
import { ACT_GetCurrentPortalUser } from '../../../common/user';
import { ACT_Authenticate_App_Call, ACT_Authenticate_HomePage, NF_Disable_Biometrics_SignOut, NF_IsBiometricSupported } from './lock';
import { LockContent } from './LockContent';
import type { BiometricParams } from './model';

/** Covers the whole app until the phone has recognised the person who locked it. */
export const AppLock = part(() => {
  const lock = useSource(ACT_Authenticate_HomePage);
  const user = ACT_GetCurrentPortalUser();
  // The lock object, once there, has the last word. Before that both flags of the user must be
  // set: BiometricEnabled true with BiometricInitialChecked false doesn't lock, which agrees with
  // NF_App_Onload_Biometric, where such a person gets the offer instead.
  const isLocked = lock ? lock.BiometricEnabled && !lock.UserAuthenticated : !!user?.BiometricEnabled && user.BiometricInitialChecked;
  if (!isLocked) return null;
  return (
    <Modal label={['The app is locked', 'التطبيق مقفل']} look="lockPage">
      <SafeArea look="flexMain lockAlone" bottom>
        {lock ? <Locked of={lock} /> : <LockContent title={title} />}
      </SafeArea>
    </Modal>
  );
});
const title = ['The app is locked', 'التطبيق مقفل'] as const;

const Locked = screen(function Locked(lock: BiometricParams) {
  // Compared with false below, so the ordinary text also stands while the answer is awaited.
  const phone = useSource(NF_IsBiometricSupported);
  return (
    <LockContent
      title={title}
      text={
        phone?.isSupported === false
          ? [
              'This phone can’t check your finger or your face just now. Set that up in its settings, or sign out.',
              'لا يستطيع هذا الهاتف التحقق من بصمتك أو وجهك حاليًا. يرجى إعداد ذلك في إعداداته، أو تسجيل الخروج.',
            ]
          : ['Unlock it with your finger or your face.', 'افتحه ببصمة إصبعك أو وجهك.']
      }
    >
      <Button look="ActionButton lockButton" text={['Unlock', 'فتح القفل']} run={() => ACT_Authenticate_App_Call(lock)} />
      <Button look="btnText lockButton" text={['Sign out instead', 'تسجيل الخروج بدلًا من ذلك']} run={NF_Disable_Biometrics_SignOut} />
    </LockContent>
  );
});
