import { runInAction } from 'mobx';
import { create, language } from '../runtime';
import { Language } from './model';

export const DSS_CreateLanguageContext = () => create(Language, { Name: language.code === 'en' ? 'English' : 'Arabic' });

/** Makes the language of a context the one of the whole app. */
export function setLangualeToGlobal({ Name }: Language) {
  runInAction(() => {
    language.code = Name === 'English' ? 'en' : 'ar';
  });
}

/** The short code that server actions, map links and web addresses take. */
export const getlanguagEenORar = () => language.code;
export const CurrentLanguage = getlanguagEenORar;
