import { autorun } from 'mobx';
import { language, say } from '../language';

/** Tells the browser, and with it the screen reader, in which language the app speaks just now. */
export const tellPageLanguage = () =>
  autorun(() => {
    document.documentElement.lang = language.code;
    document.title = say(['City Services', 'خدمات المدينة']);
  });
