import { create, log, open, say, session, withProgress } from '../../../runtime';
import { biometrics } from '../../../runtime/device/biometrics';
import { storage } from '../../../runtime/device/storage';
import { internals } from '../../../runtime/objects/types';
import { ACT_GetCurrentPortalUser } from '../../../common/user';
import type { PortalUser } from '../../../common/model';
import { BiometricParams, Biometrics } from './model';
import { switchLock } from './settings';

// Who leaves the locked app by signing out, and who has left it. The app stays locked until the session has really ended;
// the lock goes off when the same person has signed in again.
const leaving = 'leavingLockedApp';
const left = 'leftLockedApp';

/** The lock state of the home screen: asks the phone who holds it when the person wants that. */
export async function ACT_Authenticate_HomePage() {
  const lock = await NF_App_Onload_Biometric(create(BiometricParams));
  if (lock.BiometricEnabled) await ACT_Authenticate_App_Call(lock);
  return lock;
}

/** Marks the lock of a person who has switched it on, and offers it once to everyone else who has signed in. */
export async function NF_App_Onload_Biometric(lock: BiometricParams) {
  const user = ACT_GetCurrentPortalUser();
  if (!user || user.IsAnonymous) await noteWhoLeft();
  else if (user.BiometricInitialChecked) lock.BiometricEnabled = user.BiometricEnabled && !(await hasComeBack(user));
  else if ((await NF_IsBiometricSupported()).isSupported) open('NativeMobile.PG_Authentication_Enable', user);
  return lock;
}

async function noteWhoLeft() {
  const who = await storage.get(leaving);
  if (!who || !session.roles.includes('Anonymous')) return;
  await storage.set(left, who);
  await storage.remove(leaving);
}
async function hasComeBack(user: PortalUser) {
  if ((await storage.get(left)) !== user[internals].id) return false;
  await switchLock(false).then(
    () => storage.remove(left),
    error => log.warning('The lock goes off at the next start', error),
  );
  return true;
}

/** Whatever goes wrong with the phone's check counts as refused. */
export async function NF_Authenticate_App() {
  try {
    return (await biometrics.isSupported()) && (await biometrics.authenticate(say(['Unlock City Services', 'فتح خدمات المدينة'])));
  } catch {
    return false;
  }
}

export async function ACT_Authenticate_App_Call(lock: BiometricParams) {
  const isAuthenticated = await NF_Authenticate_App();
  if (isAuthenticated) await storage.remove(leaving);
  lock.UserAuthenticated = isAuthenticated;
}

/** The way out without the phone's check. */
export const NF_Disable_Biometrics_SignOut = () =>
  withProgress(async () => {
    const user = ACT_GetCurrentPortalUser();
    if (user) await storage.set(leaving, user[internals].id);
    await (await import('../signin/signOut')).ACT_SignoutGluu();
  });

export async function NF_IsBiometricSupported() {
  try {
    const isSupported = await biometrics.isSupported();
    log.info(String(isSupported));
    return create(Biometrics, { isSupported });
  } catch (error) {
    log.info(String(error));
    return create(Biometrics);
  }
}
