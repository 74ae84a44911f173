/*
 * Holds the openers behind the help feature's doors. `page` in `index.ts` finds them by export
 * name and calls them without arguments, so a renamed export has to be renamed there too. The help
 * sections share `centreOn`, which starts a new `Help` with one flag up.
 */
import { DSS_CreateLanguageContext } from '../../common/language';
import { create, open, say, setting } from '../../runtime';
import { Help } from './model';
import { UIP } from './platform';

// What the search opens.

const centreOn = (section: 'IsFeedback' | 'IsFaq' | 'IsSupport') => () =>
  open('Main.Help_Page_New_design', create(Help, { [section]: true }));
export const feedback = centreOn('IsFeedback');
export const questions = centreOn('IsFaq');
export const support = centreOn('IsSupport');
/**
 * The two names lead to the same component in `index.ts`.
 */
export const happiness = () => open(say(['Main.HappinessMeter_English', 'Main.HappinessMeter_Arabic']));
export const about = () => open('Main.AboutUS_New');
export const platform = () => UIP(DSS_CreateLanguageContext());
export const terms = () => open('Main.Terms_New');
export const policy = () => open('Main.Policy_New');
export const contact = () =>
  open('Main.Contact_Us_New', create(Help, { isContactUs: true, UrlHolder: setting('CommonModule.CHATBOT_URL') }));
