/*
 * Tells the app what the help feature offers: its screens, the module with its types, and the
 * doors by which the catalogue and the search lead into it. The modules behind these tables are
 * imported inside functions, so reading the tables doesn't load the pages. The keys of `screens`
 * are names such as `Main.Terms_New` that `open` is called with, so renaming one means changing
 * those calls too. The `words` of a door hold English and Arabic in one string.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Main.HappinessMeter_English': () => import('./HappinessMeter'),
  'Main.HappinessMeter_Arabic': () => import('./HappinessMeter'),
  'Main.Contact_Us_New': () => import('./ContactUs'),
  'Main.CovidPage': () => import('./CovidPage'),
  'Main.Unified_interactive_platform': () => import('./InteractivePlatform'),
  'Main.Help_Page_New_design': () => import('./HelpCentre'),
  'Main.FAQ_Design_EN': () => import('./QuestionsOfGroup'),
  'Main.FAQ_Design_AR': () => import('./QuestionsOfGroup'),
  'Main.AboutUS_New': () => import('./About'),
  'Main.Terms_New': () => import('./Terms'),
  'Main.Policy_New': () => import('./Policy'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model')],
};

/**
 * Gives a function that loads `./pages` when the door is opened and then calls the export of that
 * name. The `typeof import` is a type alone and loads nothing; it makes the compiler refuse a name
 * that `pages.ts` doesn't export. The export is called without arguments, so one added there has
 * to work without them.
 */
const page = (name: keyof typeof import('./pages')) => async () => (await import('./pages'))[name]();
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  MOM001: { name: ['Happiness meter', 'مؤشر السعادة'], words: 'vote happy rate satisfied تصويت رأي تقييم رضا', open: page('happiness') },
  MOM002: {
    name: ['Feedback', 'ملاحظاتك'],
    words: 'suggestion complaint idea opinion employee driver rude service app اقتراح شكوى فكرة رأي خدمة تطبيق سائق وقح',
    open: page('feedback'),
  },
  MOM004: { name: ['Questions and answers', 'الأسئلة الشائعة'], words: 'faq help how سؤال مساعدة', open: page('questions') },
  MOM005: {
    name: ['Support', 'الدعم الفني'],
    words: 'help problem app error bug crash stuck slow code sms otp مساعدة مشكلة خطأ تطبيق يعلق بطيء',
    open: page('support'),
  },
  MOM009: { name: ['About the app', 'حول التطبيق'], words: 'version who information نسخة معلومات', open: page('about') },
  MOM010: { name: ['Terms and conditions', 'الشروط والأحكام'], words: 'rules legal refund قواعد قانون استرداد', open: page('terms') },
  MOM011: { name: ['Privacy policy', 'سياسة الخصوصية'], words: 'data personal بيانات شخصية', open: page('policy') },
  MOM012: {
    name: ['Contact us', 'اتصل بنا'],
    words:
      'phone call mail message whatsapp number municipality city emergency fire ambulance police jam هاتف اتصال رقم بريد رسالة واتساب بلدية طوارئ حريق نار إطفاء إسعاف شرطة زحمة ازدحام مرور',
    open: page('contact'),
  },
  UIP: {
    name: ['City platform', 'المنصة التفاعلية'],
    words: 'unified interactive government authorities موحدة حكومة جهات',
    open: page('platform'),
  },
  CVD: {
    name: ['Covid-19', 'كوفيد-19'],
    words: 'corona virus mask كورونا فيروس كمامة',
    // Goes straight to the search feature, since `page` reaches nothing but the exports of
    // `./pages`.
    open: async () => (await import('../search/search')).ACT_Search_Covid_Service(),
  },
};
