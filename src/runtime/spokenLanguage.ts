import { runInAction } from 'mobx';
import { phoneLanguage } from './device/phoneLanguage';
import { storage } from './device/storage';
import { language } from './language';

// Which language the app speaks, by the locale codes of the server: the one that was chosen on this device, which whoever
// signs in here keeps; else the user's own; and as long as nobody is known, the phone's. It changes as a whole, when a session
// begins, and the server hears of it with each call.

const key = 'language';
export const chosenLanguage = () => storage.get(key);
export const keepChosenLanguage = (code: string) => storage.set(key, code);

export const firstLanguage = async () => (await chosenLanguage()) ?? phoneLanguage();

const spokenIn = (code: string) => (code === 'en_US' ? 'en' : 'ar');
export const isCurrentLanguage = (code?: string) => !code || spokenIn(code) === language.code;
/** A session without a user leaves the language as it was. */
export const setLanguage = (code?: string) => code && runInAction(() => void (language.code = spokenIn(code)));
