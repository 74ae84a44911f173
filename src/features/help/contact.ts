/*
 * Opens the contact page and provides its actions: calls, mail, web pages, a messenger greeting
 * and directions to the head office. Numbers and addresses are read from the settings when an
 * action runs, whereas the place of the head office is fixed here. Where an action has an English
 * and an Arabic variant, `inOwnLanguage` picks the one to run.
 */
import { create, open, say, setting } from '../../runtime';
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { dial, openAddress, writeTo } from '../../runtime/device/addresses';
import { showWay } from '../parks/navigation';
import { Help } from './model';

export function IVK_NewContactUS() {
  SUB_SetScreenName_Firebase('Contact_Us', 'Home', 'Home');
  open('Main.Contact_Us_New', create(Help, { isContactUs: true, UrlHolder: setting('CommonModule.CHATBOT_URL') }));
}

export const ACT_ContactUs_Call_Help = () => dial(setting('CommonModule.Contact_Us'));
export const ACT_ContactUs_Call_Telephone_Number = () => dial(setting('CommonModule.Telephone'));
export const ACT_ContactUs_Call_Fax_Number = () => dial(setting('CommonModule.Fax_Number'));
export const ACT_ContactUs_Complaints_Mail = () => writeTo(setting('CommonModule.To_InfoID'));
export const ACT_ContactUs_WebsiteQZ = () => openAddress(setting('Main.WEBSITE_URL'));
export const EsuggestionsLink = () => openAddress(setting('Main.ESUGGESTIONS_URL'));
export const Ecomplaints = () => openAddress(setting('Main.ECOMPLAINTS_URL'));

/**
 * The words are encoded because they become the end of an address, where Arabic letters or spaces
 * can't stand as they are. The setting has to end just where the text begins, as nothing is put
 * between the two.
 */
const greet = (words: string) => () => openAddress(`${setting('Main.MESSENGER_URL')}${encodeURIComponent(words)}`);
export const ACT_ContactUs_Whatsapp = greet('Hi');
export const ACT_ContactUs_WhatsappAr = greet('مرحبا');

export const headOffice = { latitude: '25.264511', longitude: '55.311829', name: ['Varno City Hall', 'بلدية فارنو'] } as const;

const wayToUs = (name: string) => () => showWay(headOffice.latitude, headOffice.longitude, name);
export const loc_qzcontact = wayToUs(headOffice.name[0]);
export const loc_qzcontact_ar = wayToUs(headOffice.name[1]);

/** What the contact page runs in the language of the app. */
export const inOwnLanguage = () => ({
  write: say([ACT_ContactUs_Whatsapp, ACT_ContactUs_WhatsappAr]),
  goThere: say([loc_qzcontact, loc_qzcontact_ar]),
});
