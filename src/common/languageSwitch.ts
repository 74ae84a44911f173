import { ACT_showNotificationErrorOccured, create, log, setting, signIn, withProgress } from '../runtime';
import { deviceInformation } from '../runtime/device/information';
import { SUB_SetScreenName_Firebase } from './analytics';
import { setLangualeToGlobal } from './language';
import { Act_LanguageChangeRequired_Anony, ChangeLanguage, Check_AnynmousRole, Language } from './model';
import { NF_ClearStorage_BeforeSignIn } from './synchronisation';


export const ACT_ChangeLanguage_ToEn = () => ACT_ChangeLanguage_2(create(Language, { Name: 'English' }));
export const ACT_ChangeLanguage_ToAr = () => ACT_ChangeLanguage_2(create(Language, { Name: 'Arabic' }));

/** Hands the choice to the server and signs the person in again; the app then begins anew in the chosen language. */
export function ACT_ChangeLanguage_2(chosen: Language) {
  const isToArabic = chosen.Name === 'Arabic';
  const inTheLanguageThatIsLeft = isToArabic ? 'Loading...' : 'جار التحميل...';
  return withProgress(
    async () => {
      SUB_SetScreenName_Firebase('Change_Language', 'More_Menu', 'More_Menu');
      log.info(`Language Selected  :${chosen.Name === 'English' ? 'English' : 'Arabic'}`);
      const device = await deviceInformation().catch(() => undefined);
      if (!device) return void ACT_showNotificationErrorOccured();

      await Act_LanguageChangeRequired_Anony({ DeviceId: device.DeviceId, UniqueID: device.UniqueId });
      const name = await ChangeLanguage({ Language: chosen, DeviceId: device.UniqueId });
      const isAnonymous = await Check_AnynmousRole();
      setLangualeToGlobal(chosen);
      await NF_ClearStorage_BeforeSignIn();
      await signIn(name, setting(isAnonymous ? 'NativeMobile.ANONYMOUS_PASSWORD' : 'NativeMobile.RE_SIGN_IN_PASSWORD'));
    },
    [inTheLanguageThatIsLeft, inTheLanguageThatIsLeft],
  );
}
