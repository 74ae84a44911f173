/*
 * Serves a page in two languages for each outside site that the app leads to, and tells the app
 * through its settings where these pages are. Each site call takes a title and a text, English
 * first and Arabic second. The addresses in the settings have to agree with the keys of the pages,
 * so a path that changes in one place has to change in the other.
 */
import { site } from '../page';
import type { Feature } from '../serve';

// Sites of others that the app leads to.

// oxfmt-ignore
export const pages: Feature['pages'] = {
  '/sites/city': site(['Varno Municipality', 'بلدية فارنو'], ['The city’s public web site.', 'الموقع الإلكتروني للبلدية.']),
  '/sites/suggestions': site(['Suggestions to the government', 'الاقتراحات الحكومية'], ['Here the government takes suggestions on all public services.', 'هنا تستقبل الحكومة الاقتراحات حول جميع الخدمات العامة.']),
  '/sites/complaints': site(['Complaints to the government', 'الشكاوى الحكومية'], ['Here the government takes complaints about all public services.', 'هنا تستقبل الحكومة الشكاوى حول جميع الخدمات العامة.']),
  '/sites/messenger*': site(['Message to the city', 'رسالة إلى البلدية'], ['On a phone the messenger opens here, with the number of the team that answers.', 'على الهاتف يفتح هنا تطبيق المراسلة برقم الفريق الذي يرد عليك.']),
  '/sites/platform/*': site(['Interactive platform', 'المنصة التفاعلية'], ['All authorities of the country in one place: ask, suggest, complain.', 'جميع جهات الدولة في مكان واحد: استفسارات واقتراحات وشكاوى.']),
  '/sites/privacy': site(['Your privacy', 'خصوصيتك'], ['What the city knows of you, and how you can have it changed or deleted.', 'ما تعرفه البلدية عنك، وكيف تطلب تعديله أو حذفه.']),
  '/sites/health': site(['City Health Authority', 'هيئة الصحة في المدينة'], ['Advice, clinics and vaccination against Covid-19.', 'إرشادات وعيادات وتطعيم ضد كوفيد-19.']),
  '/sites/world-health': site(['World health: the novel coronavirus', 'الصحة العالمية: فيروس كورونا المستجد'], ['What is known about the virus, and how to protect yourself.', 'ما نعرفه عن الفيروس وكيف تحمي نفسك منه.']),
};

/**
 * Both messenger addresses end in an open parameter, to which a text or a phone number is added at
 * the end; nothing may follow it here. They differ in path too, and the one key with a star stands
 * for both.
 */
export const settings = {
  'Main.WEBSITE_URL': '/sites/city',
  'Main.ESUGGESTIONS_URL': '/sites/suggestions',
  'Main.ECOMPLAINTS_URL': '/sites/complaints',
  'Main.MESSENGER_URL': '/sites/messenger?phone=971510002470&text=',
  'Main.MESSENGER_SEND_URL': '/sites/messenger/send?phone=',
  'Main.PrivacyQZURL': '/sites/privacy',
  'Main.HEALTH_AUTHORITY_URL': '/sites/health',
  'Main.WORLD_HEALTH_URL': '/sites/world-health',
};
export const platform = '/sites/platform/';
