import type { Pair } from '../../src/runtime/language';
import { page, sayIn } from '../page';
import type { Feature, Page } from '../serve';

// Sites of others that the app leads to.

const site =
  (title: Pair, text: Pair): Page =>
  ({ path, query, headers }) => {
    const asked = /\/(en|ar)$/.exec(path)?.[1] ?? query.get('lang') ?? String(headers['accept-language'] ?? '').slice(0, 2);
    const say = sayIn(asked);
    return page(say, title, `<h1>${say(title)}</h1><p>${say(text)}</p>`);
  };

// oxfmt-ignore
export const pages: Feature['pages'] = {
  '/sites/city': site(['Varno Municipality', 'بلدية فارنو'], ['The city’s public web site.', 'الموقع الإلكتروني للبلدية.']),
  '/sites/suggestions': site(['Suggestions to the government', 'الاقتراحات الحكومية'], ['Here the government takes suggestions on all public services.', 'هنا تستقبل الحكومة الاقتراحات حول جميع الخدمات العامة.']),
  '/sites/complaints': site(['Complaints to the government', 'الشكاوى الحكومية'], ['Here the government takes complaints about all public services.', 'هنا تستقبل الحكومة الشكاوى حول جميع الخدمات العامة.']),
  '/sites/messenger*': site(['Message to the contact centre', 'رسالة إلى مركز الاتصال'], ['On a phone the messenger opens here, with the city’s number and your greeting.', 'على الهاتف يفتح هنا تطبيق المراسلة برقم البلدية ورسالة الترحيب.']),
  '/sites/platform/*': site(['Interactive platform', 'المنصة التفاعلية'], ['All authorities of the country in one place: ask, suggest, complain.', 'جميع جهات الدولة في مكان واحد: استفسارات واقتراحات وشكاوى.']),
  '/sites/privacy': site(['Your privacy', 'خصوصيتك'], ['What the city knows of you, and how you can have it changed or deleted.', 'ما تعرفه البلدية عنك، وكيف تطلب تعديله أو حذفه.']),
  '/sites/health': site(['City Health Authority', 'هيئة الصحة في المدينة'], ['Advice, clinics and vaccination against Covid-19.', 'إرشادات وعيادات وتطعيم ضد كوفيد-19.']),
  '/sites/world-health': site(['World health: the novel coronavirus', 'الصحة العالمية: فيروس كورونا المستجد'], ['What is known about the virus, and how to protect yourself.', 'ما نعرفه عن الفيروس وكيف تحمي نفسك منه.']),
};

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
