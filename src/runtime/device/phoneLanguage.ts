import { getLocales } from 'expo-localization';

/** The language that the phone itself is in; a phone in neither of the app's languages is greeted in English. */
export const phoneLanguage = () => (getLocales()[0]?.languageCode === 'ar' ? 'ar_AE' : 'en_US');
