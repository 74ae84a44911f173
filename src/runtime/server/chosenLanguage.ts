import { storage } from '../device/storage';

const key = 'language';

/** The locale code of the language that somebody has chosen on this device: whoever signs in here keeps it. */
export const chosenLanguage = () => storage.get(key);
export const keepChosenLanguage = (code: string) => storage.set(key, code);
