import { create, language } from '../runtime';
import { beginIn } from '../runtime/server/sessionChange';
import { Language } from './model';

export const DSS_CreateLanguageContext = () => create(Language, { Name: language.code === 'en' ? 'English' : 'Arabic' });

/** As the server knows a user's language. */
export const localeOf = ({ Name }: Language) => (Name === 'English' ? 'en_US' : 'ar_AE');

/** Makes the language of a context the one of the whole app, on this device. */
export const setLangualeToGlobal = (context: Language) => beginIn(localeOf(context));

/** The short code that server actions, map links and web addresses take. */
export const getlanguagEenORar = () => language.code;
export const CurrentLanguage = getlanguagEenORar;
