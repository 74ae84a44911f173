/*
 * Changes the app's language by way of a new session: both entry points create a Language and run
 * the same flow, which hands the choice to the server and signs in again with the name that comes
 * back. Where no name comes back, the language is set without signing in. The device's details are
 * read first, as both server calls take identifiers from them.
 */
import { ACT_showNotificationErrorOccured, ask, create, log, setting, signIn, withProgress } from '../runtime';
import { deviceInformation } from '../runtime/device/information';
import { hasTyped } from '../runtime/screens/field';
import { SUB_SetScreenName_Firebase } from './analytics';
import { localeOf, setLangualeToGlobal } from './language';
import { Act_LanguageChangeRequired_Anony, ChangeLanguage, Check_AnynmousRole, Language } from './model';
import { NF_ClearStorage_BeforeSignIn } from './synchronisation';

export const ACT_ChangeLanguage_ToEn = () => ACT_ChangeLanguage_2(create(Language, { Name: 'English' }));
export const ACT_ChangeLanguage_ToAr = () => ACT_ChangeLanguage_2(create(Language, { Name: 'Arabic' }));

/** Hands the choice to the server and signs the person in again; the app then begins anew in the chosen language. */
export async function ACT_ChangeLanguage_2(chosen: Language) {
  // The question comes only when something was typed; a refusal ends here, before anything is sent
  // or removed.
  if (hasTyped() && !(await mayLoseTyped())) return;
  const isToArabic = chosen.Name === 'Arabic';
  // Both halves of the overlay's pair get this one text, so it reads the same whichever language
  // is current.
  const inTheLanguageThatIsLeft = isToArabic ? 'Loading...' : 'جار التحميل...';
  await withProgress(async () => {
    SUB_SetScreenName_Firebase('Change_Language', 'More_Menu', 'More_Menu');
    log.info(`Language Selected  :${chosen.Name === 'English' ? 'English' : 'Arabic'}`);
    const device = await deviceInformation().catch(() => undefined);
    if (!device) return void ACT_showNotificationErrorOccured();

    await Act_LanguageChangeRequired_Anony({ DeviceId: device.DeviceId, UniqueID: device.UniqueId });
    const name = await ChangeLanguage({ Language: chosen, DeviceId: device.UniqueId });
    if (!name) return setLangualeToGlobal(chosen); // nobody is known here yet
    // Asked before signIn, while the session that is being left can still answer.
    const isAnonymous = await Check_AnynmousRole();
    // NF_CreateCustomSync will then find no record and begin with LastSyncDate at 1 January 2000.
    await NF_ClearStorage_BeforeSignIn();
    const password = setting(isAnonymous ? 'NativeMobile.ANONYMOUS_PASSWORD' : 'NativeMobile.RE_SIGN_IN_PASSWORD');
    const status = await signIn(name, password, localeOf(chosen)); // the app changes its language with the session, or not at all
    // Any other status has to become a failure here, or the flow would end as if the language had
    // changed.
    if (status !== 200) throw new Error(`The language stays as it is: ${status}`);
  }, [inTheLanguageThatIsLeft, inTheLanguageThatIsLeft]);
}

const mayLoseTyped = () =>
  ask(
    [
      'The app will open again at home, and what you have typed will be lost.',
      'سيُفتح التطبيق من جديد على الصفحة الرئيسية، وستفقد ما كتبته.',
    ],
    ['Change', 'تغيير'],
    undefined,
    ['Do you want to change the language?', 'هل تريد تغيير اللغة؟'],
  );
