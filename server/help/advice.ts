import type { Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
    centres: [
      {
        name: ['Call or write to us', 'اتصل بنا'],
        words:
          'phone telephone contact number e-mail email address website emergency fire ambulance police accident هاتف رقم بريد إلكتروني موقع تواصل طوارئ حريق إسعاف شرطة حادث',
        says: [
          'The contact centre answers day and night: <a href="tel:+97140002470">Contact centre</a>\nE-mail: <a href="mailto:info@city.example">Write to us</a>\nOnline: <a href="{site}/sites/city" target="_blank">Varno Municipality</a>',
          'مركز الاتصال في خدمتك ليلًا ونهارًا: <a href="tel:+97140002470">مركز الاتصال</a>\nالبريد الإلكتروني: <a href="mailto:info@city.example">راسلنا</a>\nالموقع الإلكتروني: <a href="{site}/sites/city" target="_blank">بلدية فارنو</a>',
        ],
      },
    ],
  },
};
