import { domain, flag, one, serverAction } from '../../../runtime/objects';
import { PortalUser } from '../../../common/model';

/** Whether the app is locked: the lock applies, and the phone hasn't recognised the person yet. */
export class BiometricParams extends domain('CommonModule.BiometricParams') {
  BiometricEnabled = flag;
  UserAuthenticated = flag;
}

export class Biometrics extends domain('NativeMobile.Biometrics') {
  /** The phone can check who holds it. */
  isSupported = flag;
  /** The person has switched the lock on. */
  isEnabled = flag;
}

export const MF_Change_User_Biometric = serverAction(
  'NativeMobile.MF_Change_User_Biometric',
  { BiometricEnabled: flag, BiometricInitialChecked: flag },
  one(() => PortalUser),
);
export const MF_SetInitialBiometricCheck = serverAction('NativeMobile.MF_SetInitialBiometricCheck');
export const MF_User_Biometric_Status = serverAction('NativeMobile.MF_User_Biometric_Status', {}, flag);
