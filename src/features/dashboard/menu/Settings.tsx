import { ACT_ChangeLanguage_ToAr, ACT_ChangeLanguage_ToEn } from '../../../common/languageSwitch';
import { part, Row, Tap, Text, useSource } from '../../../kit';
import { language, open } from '../../../runtime';
import { hasSettings } from '../../../runtime/device/settings';
import { Entry, EntryIcon } from '../Entry';
import { Section } from '../Section';
import { ACT_ReadDarkMode, ACT_ReadFontSize, ACT_ReadSettings, DS_ToggleButton_Setting, Nanoflow_location, Nanoflow_wifi } from './deviceSettings';

/** The app's language and lock, and the ways to the phone's own settings where it can open them. */
export const Settings = part(({ isSignedIn }: { isSignedIn: boolean }) => (
  <Section title={['Settings', 'الإعدادات']}>
    <LanguageChoice />
    {isSignedIn && <Entry icon="fingerprint-pattern" text={['App lock', 'قفل التطبيق']} run={() => open('NativeMobile.PG_Biometric_Settings')} />}
    {hasSettings && (
      <>
        <Entry icon="moon" text={['Dark mode', 'الوضع الداكن']} run={ACT_ReadDarkMode} />
        <Entry icon="a-large-small" text={['Font size', 'حجم الخط']} run={ACT_ReadFontSize} />
        <Entry icon="accessibility" text={['Accessibility', 'إمكانية الوصول']} run={ACT_ReadSettings} />
        <Entry icon="map-pin" text={['Location', 'الموقع']} run={Nanoflow_location} />
      </>
    )}
    <Wifi />
  </Section>
));

const languages = [
  { code: 'en', name: 'English', choose: ACT_ChangeLanguage_ToEn },
  { code: 'ar', name: 'العربية', choose: ACT_ChangeLanguage_ToAr },
] as const;
const LanguageChoice = part(() => (
  <Row look="entryLine entryWithChoice">
    <EntryIcon name="languages" />
    <Text look="entryText" text={['Language', 'اللغة']} />
    <Row look="languageChoices">
      {languages.map(({ code, name, choose }) => {
        const isChosen = language.code === code;
        const worn = isChosen ? 'languageChoice languageChosen' : 'languageChoice';
        return (
          <Tap key={code} look={worn} pressed={isChosen} run={() => isChosen || choose()}>
            <Text look={worn} text={name} />
          </Tap>
        );
      })}
    </Row>
  </Row>
));

/** On Wi-Fi there is nothing to explain. */
const Wifi = part(() => {
  const settings = useSource(DS_ToggleButton_Setting);
  if (!settings) return null;
  if (settings.IsOnWifi) return <Entry icon="wifi" text={['Wi-Fi', 'واي فاي']} note={['Connected', 'متصل']} />;
  return <Entry icon="wifi-off" text={['Wi-Fi', 'واي فاي']} note={['Not connected', 'غير متصل']} run={Nanoflow_wifi} />;
});
