/*
 * Offers the ways to reach the city as one entry in a menu: a call, a mail and the website. The
 * three links are put together once on loading from the numbers and settings of other modules, so
 * a change there shows here in both languages.
 */
import type { Advice } from '../advice/telling';
import { settings as mailboxes } from '../mail';
import { numbers } from './numbers';
import { settings as sites } from './outside';

/** `{site}` is where the city's pages stand. */
const [call, write, look] = [
  `tel:${numbers.contactCentre}`,
  `mailto:${mailboxes['CommonModule.To_InfoID']}`,
  `{site}${sites['Main.WEBSITE_URL']}`,
];

/**
 * `{site}` is still in the text at this point: whoever shows it has to fill it in.
 */
export const advice: Advice = {
  menus: {
    centres: [
      {
        name: ['Call or write to us', 'اتصل بنا'],
        words:
          'phone telephone contact number municipality e-mail email address website emergency fire ambulance police accident jam هاتف رقم بلدية بريد إلكتروني موقع تواصل طوارئ حريق نار إطفاء إسعاف شرطة حادث مرور',
        says: [
          `The contact centre answers day and night: <a href="${call}">Contact centre</a>\nE-mail: <a href="${write}">Write to us</a>\nOnline: <a href="${look}" target="_blank">Varno Municipality</a>`,
          `مركز الاتصال في خدمتك ليلًا ونهارًا: <a href="${call}">مركز الاتصال</a>\nالبريد الإلكتروني: <a href="${write}">راسلنا</a>\nالموقع الإلكتروني: <a href="${look}" target="_blank">بلدية فارنو</a>`,
        ],
      },
    ],
  },
};
