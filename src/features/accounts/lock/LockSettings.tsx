/*
 * Shows whether the app lock is on and lets the person change it. One Biometrics object carries
 * both answers: the phone fills isSupported, then the server fills isEnabled, and Setting chooses
 * its text and button from the two. Either button closes the screen once the server has taken the
 * change, so the text here needn't follow the switch.
 */
import { Button, screen, useSource } from '../../../kit';
import { FullPage } from '../../../layouts/FullPage';
import { CloseMark } from '../CloseMark';
import { NF_IsBiometricSupported } from './lock';
import { LockContent } from './LockContent';
import type { Biometrics } from './model';
import { NF_Disable_Biometric_App, NF_Enable_Biometric_App, NF_User_Biometric_Status } from './settings';

/** Whether the app lock is on, and the switch that changes it. */
export default screen(function LockSettings() {
  // The phone is asked first because NF_User_Biometric_Status writes isEnabled into the object
  // that NF_IsBiometricSupported returns. Until both have answered, the page shows just its close
  // mark.
  const phone = useSource(async () => NF_User_Biometric_Status(await NF_IsBiometricSupported()));
  return <FullPage top={<CloseMark run={here => here.close()} />}>{phone && <Setting of={phone} />}</FullPage>;
});

const Setting = screen(function Setting({ isSupported, isEnabled }: Biometrics) {
  // Tested before isSupported, so that a lock can still be switched off on a phone that no longer
  // supports the check.
  if (isEnabled) {
    return (
      <LockContent
        title={['The app lock is on', 'قفل التطبيق مفعّل']}
        text={['The app opens with your finger or your face.', 'يُفتح التطبيق ببصمة إصبعك أو وجهك.']}
      >
        <Button look="ActionButton lockButton" text={['Switch it off', 'إيقاف القفل']} run={NF_Disable_Biometric_App} />
      </LockContent>
    );
  }
  // Without support there is text but no button: switching on would lock the person out of the app
  // behind a check this phone can't make.
  return (
    <LockContent
      title={['The app lock is off', 'قفل التطبيق غير مفعّل']}
      text={
        isSupported
          ? [
              'Switch it on, and only you can open the app, with your finger or your face.',
              'فعّله كي لا يُفتح التطبيق إلا ببصمة إصبعك أو وجهك.',
            ]
          : [
              'This phone can’t check your finger or face. Set that up in its settings first.',
              'لا يستطيع هذا الهاتف التحقق من بصمتك أو وجهك. يرجى إعداد ذلك في إعدادات الهاتف أولًا.',
            ]
      }
    >
      {isSupported && <Button look="ActionButton lockButton" text={['Switch it on', 'تفعيل القفل']} run={NF_Enable_Biometric_App} />}
    </LockContent>
  );
});
