import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { create, open, setting } from '../../runtime';
import { Help } from './model';

type Section = 'IsFeedback' | 'IsFaq' | 'IsSupport';

/** Opens the help centre on one of its sections. */
const opening = (section: Section, name: string) => () => {
  SUB_SetScreenName_Firebase(name, 'More_Menu', 'More_Menu');
  open('Main.Help_Page_New_design', create(Help, { [section]: true, UrlHolder: setting('CommonModule.CHATBOT_URL') }));
};
export const DS_Chat_More_Menu = opening('IsFeedback', 'Feedback');
export const FAQ = opening('IsFaq', 'FAQ');
export const DS_Support_More_Menu = opening('IsSupport', 'Support');
