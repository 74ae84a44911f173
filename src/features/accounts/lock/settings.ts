import { action, withProgress, type Screen } from '../../../runtime';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { ACT_GetCurrentPortalUser } from '../../../common/user';
import type { PortalUser } from '../model';
import type { Biometrics } from './model';

const MF_Change_User_Biometric = action<{ BiometricEnabled: boolean; BiometricInitialChecked: boolean }, PortalUser>('NativeMobile.MF_Change_User_Biometric');
const MF_SetInitialBiometricCheck = action<void, void>('NativeMobile.MF_SetInitialBiometricCheck');
const MF_User_Biometric_Status = action<void, boolean>('NativeMobile.MF_User_Biometric_Status');

export const NF_Enable_Biometric_App = (here: Screen) => withProgress(() => switchLock(true).then(() => here.close()));
export const NF_Disable_Biometric_App = (here: Screen) => withProgress(() => switchLock(false).then(() => here.close()));

export function switchLock(BiometricEnabled: boolean) {
  SUB_SetScreenName_Firebase(BiometricEnabled ? 'Enable_Biometric' : 'Disable_Biometric', 'Biometric', 'Home');
  return MF_Change_User_Biometric({ BiometricEnabled, BiometricInitialChecked: true });
}

/** Turns the first offer down; it isn't made again. */
export const NF_InitialBioCheck_ClosePage = (here: Screen) =>
  withProgress(async () => {
    if (!ACT_GetCurrentPortalUser()?.BiometricInitialChecked) await MF_SetInitialBiometricCheck();
    here.close();
  });

export const NF_User_Biometric_Status = (phone: Biometrics) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Biometric_Status', 'Biometric', 'Home');
    phone.isEnabled = (await MF_User_Biometric_Status()) === true;
    return phone;
  });
