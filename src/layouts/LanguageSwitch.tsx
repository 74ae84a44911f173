import { ACT_ChangeLanguage_ToAr, ACT_ChangeLanguage_ToEn } from '../common/languageSwitch';
import { part, Tap, Text } from '../kit/home';
import { say } from '../runtime';

/** Offers the language that the app isn't in, in that language. */
export const LanguageSwitch = part(({ look = '' }: { look?: string }) => (
  <Tap look={`topBarLanguage ${look}`} run={() => say([ACT_ChangeLanguage_ToAr, ACT_ChangeLanguage_ToEn])()}>
    <Text language={say(['ar', 'en'])} look="topBarLanguage" text={['العربية', 'English']} />
  </Tap>
));
