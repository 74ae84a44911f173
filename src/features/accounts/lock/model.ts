import { domain, flag } from '../../../runtime/objects';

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
