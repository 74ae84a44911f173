import { withProgress, type Screen } from '../../../runtime';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { ACT_GetCurrentPortalUser } from '../../../common/user';
import { MF_Change_User_Biometric, MF_SetInitialBiometricCheck, MF_User_Biometric_Status, type Biometrics } from './model';

export const NF_Enable_Biometric_App = (here: Screen) => withProgress(() => switchLock(true).then(() => here.close()));
export const NF_Disable_Biometric_App = (here: Screen) => withProgress(() => switchLock(false).then(() => here.close()));

export function switchLock(BiometricEnabled: boolean) {
  SUB_SetScreenName_Firebase(BiometricEnabled ? 'Enable_Biometric' : 'Disable_Biometric', 'Biometric', 'Home');
  return MF_Change_User_Biometric({ BiometricEnabled, BiometricInitialChecked: true });
}

/** Turns the first offer down; it isn't made again, unless the server can't be told. */
export const NF_InitialBioCheck_ClosePage = (here: Screen) =>
  withProgress(async () => {
    const user = ACT_GetCurrentPortalUser();
    if (!user?.BiometricInitialChecked) await MF_SetInitialBiometricCheck();
    if (user?.BiometricEnabled) await switchLock(false); // it was switched on before, but the answer got lost
  }).finally(() => here.close()); // the offer holds the whole app

export const NF_User_Biometric_Status = (phone: Biometrics) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Biometric_Status', 'Biometric', 'Home');
    phone.isEnabled = (await MF_User_Biometric_Status()) === true;
    return phone;
  });
