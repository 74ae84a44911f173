/*
 * Draws one card of settings entries. The language choice and the Wi-Fi line are there for
 * everyone, the app lock only for a person who is signed in, and four ways to the phone's settings
 * only where hasSettings is true. Those four hand over to the functions in deviceSettings, while
 * the app lock opens a screen of the app. The Wi-Fi line loads its own state, so the other entries
 * are drawn without waiting for it.
 */
import { ACT_ChangeLanguage_ToAr, ACT_ChangeLanguage_ToEn } from '../../../common/languageSwitch';
import { part, Row, Tap, Text, useSource } from '../../../kit';
import { Card, Entries, Entry } from '../../../layouts';
import { language, open } from '../../../runtime';
import { hasSettings } from '../../../runtime/device/settings';
import {
  ACT_ReadDarkMode,
  ACT_ReadFontSize,
  ACT_ReadSettings,
  DS_ToggleButton_Setting,
  Nanoflow_location,
  Nanoflow_wifi,
} from './deviceSettings';

/** The app's language and lock, and the ways to the phone's own settings where it can open them. */
export const Settings = part(({ isSignedIn }: { isSignedIn: boolean }) => (
  <Card title={['Settings', 'الإعدادات']}>
    <Entries>
      <Entry icon="languages" title={['Language', 'اللغة']}>
        <LanguageChoice />
      </Entry>
      {isSignedIn && (
        <Entry icon="fingerprint-pattern" title={['App lock', 'قفل التطبيق']} run={() => open('NativeMobile.PG_Biometric_Settings')} />
      )}
      {hasSettings && (
        <>
          <Entry icon="moon" title={['Dark mode', 'الوضع الداكن']} run={ACT_ReadDarkMode} />
          <Entry icon="a-large-small" title={['Font size', 'حجم الخط']} run={ACT_ReadFontSize} />
          <Entry icon="accessibility" title={['Accessibility', 'إمكانية الوصول']} run={ACT_ReadSettings} />
          <Entry icon="map-pin" title={['Location', 'الموقع']} run={Nanoflow_location} />
        </>
      )}
      <Wifi />
    </Entries>
  </Card>
));

/**
 * `code` has to equal a value of language.code, or that choice is never marked as chosen.
 */
const languages = [
  { code: 'en', name: 'English', choose: ACT_ChangeLanguage_ToEn },
  { code: 'ar', name: 'العربية', choose: ACT_ChangeLanguage_ToAr },
] as const;
const LanguageChoice = part(() => (
  <Row look="languageChoices">
    {languages.map(({ code, name, choose }) => {
      // The chosen language ignores a tap: with 'en' active, English stops at `isChosen ||`, while
      // the other choice calls ACT_ChangeLanguage_ToAr.
      const isChosen = language.code === code;
      const worn = isChosen ? 'languageChoice languageChosen' : 'languageChoice';
      return (
        <Tap key={code} look={worn} pressed={isChosen} run={() => isChosen || choose()}>
          <Text language={code} look={worn} text={name} />
        </Tap>
      );
    })}
  </Row>
));

/** On Wi-Fi there is nothing to explain. */
const Wifi = part(() => {
  const settings = useSource(DS_ToggleButton_Setting);
  // Until the check has answered nothing is drawn, rather than a "Not connected" that may be
  // wrong.
  if (!settings) return null;
  if (settings.IsOnWifi) return <Entry icon="wifi" title={['Wi-Fi', 'واي فاي']} line={['Connected', 'متصل']} />;
  return <Entry icon="wifi-off" title={['Wi-Fi', 'واي فاي']} line={['Not connected', 'غير متصل']} run={Nanoflow_wifi} />;
});
