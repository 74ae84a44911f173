import { create, message, open, setting, withProgress, type Screen } from '../../runtime';
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { Help } from './model';

type Section = 'IsFeedback' | 'IsChat' | 'IsFaq' | 'IsSupport' | 'isContactUs';
const sections: Section[] = ['IsFeedback', 'IsChat', 'IsFaq', 'IsSupport', 'isContactUs'];

/** Opens the help centre on one of its sections. */
function openCentre(section: Section, name: string) {
  SUB_SetScreenName_Firebase(name, 'More_Menu', 'More_Menu');
  open('Main.Help_Page_New_design', create(Help, { [section]: true, UrlHolder: setting('CommonModule.CHATBOT_URL') }));
}
export const DS_Chat_More_Menu = () => withProgress(() => openCentre('IsFeedback', 'Feedback'));
export const FAQ = () => openCentre('IsFaq', 'FAQ');
export const DS_Support_More_Menu = () => openCentre('IsSupport', 'Support');

function choose(help: Help, section: Section) {
  for (const other of sections) help[other] = other === section;
}

/** Shows another section of the help centre. */
const showing = (section: Section) => (help: Help) => {
  if (!help[section]) choose(help, section);
};
export const ACT_Feedback_Help = showing('IsFeedback');
export const ACT_FAQ_Help = showing('IsFaq');
export const ACT_Support_Help = showing('IsSupport');

// The help centre and the contact page take each other's place, so that going back leads to where the person was stuck.

const leadingTo = (section: Section) => (help: Help, here: Screen) => {
  if (help[section]) return;
  choose(help, section);
  open('Main.Help_Page_New_design', help);
  here.close();
};
export const ACT_Feedback_Help_Chat = leadingTo('IsFeedback');
export const ACT_FAQ_Help_Chat = leadingTo('IsFaq');
export const ACT_Support_Help_Chat = leadingTo('IsSupport');

export function IVK_ContactUs_New(help: Help, here: Screen) {
  choose(help, 'isContactUs');
  open('Main.Contact_Us_New', help);
  here.close();
}

export const ACT_ChatBotErrorHandling = () => message(['An error occured.Please try again!', 'حدث خطأ. يرجى المحاولة مرة أخرى.']);
