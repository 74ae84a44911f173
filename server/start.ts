/*
 * Supplies what the app needs while it starts: answers to its first actions, the passwords for
 * signing in, and the texts of the home screen's cards. The actions go through answers, which
 * files them under the names that the model declares. The card texts are kept as a compact table
 * and spread into flat settings once, when the module loads.
 */
import type { Pair } from '../src/runtime/language';
import * as model from '../src/start/model';
import { routes } from './accounts/routes';
import { guestOf } from './people';
import { answers } from './serve';
import { nameForSignIn } from './sessions';

export const actions = answers(model, {
  // The guest is looked up by device; nameForSignIn also notes it on this session and returns just
  // the name.
  SUB_CreateAnonUser: (_, session) => nameForSignIn(session, guestOf(session.device)),
  /** Handed out once: the next start stays on the home screen. */
  Router_Mobile(_, { device }) {
    // Routes are kept by device, so whichever of its sessions asks first takes the route. Without
    // one the answer is undefined.
    const route = routes.get(device);
    routes.delete(device);
    return route;
  },
  // The parameters still have to pass the model's check, so a call that doesn't fit gets a 400
  // instead of true.
  set_UserPolicyVerMF: () => true,
});

export const secrets = {
  // One password for all guests and one for all others: the server accepts them only for the user that it has just named.
  'NativeMobile.ANONYMOUS_PASSWORD': '1',
  'NativeMobile.RE_SIGN_IN_PASSWORD': 'City@2026',
};

/**
 * Empty only until the loop below has run.
 */
export const settings: Record<string, string> = {};

/** The titles and descriptions of the home screen's cards. */
// oxfmt-ignore
const cards: Record<string, [titles: Pair, descriptions: Pair]> = {
  'Main.SEARCH_PAY': [['Pay instantly', 'ادفع فورًا'], ['Pay a voucher or a fine by its number', 'سدد سند دفع أو غرامة بالرقم']],
  'Main.QZ_FINES': [['Clear your fines', 'سدد غراماتك'], ['Building, company and vehicle fines', 'غرامات المباني والشركات والمركبات']],
  'Main.CHECK_STATUS': [['Request status', 'حالة الطلب'], ['See how far your request has come', 'تابع سير طلبك']],
  'Main.GET_STATUS': [['Building project status', 'حالة مشروع البناء'], ['Projects, permits and applications', 'المشاريع والتراخيص والطلبات']],
  'Main.GET_VERIFIED_DOC': [['Document verification', 'التحقق من الوثائق'], ['Make sure that a document is genuine', 'تأكد من صحة وثيقة صادرة عن البلدية']],
  'FoodServices.FOOD': [['Food product inquiry', 'الاستعلام عن منتج غذائي'], ['Is this product registered and safe?', 'هل هذا المنتج مسجل وآمن؟']],
  'FoodServices.FOOD_ESTB': [['Food establishments', 'المنشآت الغذائية'], ['Inspection results near you', 'نتائج التفتيش بالقرب منك']],
  'Main.VARNO247': [['The city, 24/7', 'المدينة على مدار الساعة'], ['All services in one place', 'جميع الخدمات في مكان واحد']],
  'Main.BELVORI': [['Product registration', 'تسجيل المنتجات'], ['Look up consumer products', 'ابحث عن المنتجات الاستهلاكية']],
  'Main.PIMZO': [['Pet services', 'خدمات الحيوانات الأليفة'], ['Adopt a pet, or report a stray', 'تبني حيوان أليف أو الإبلاغ عن حيوان ضال']],
  'Main.PARVOLO': [['Queue tickets', 'تذاكر الانتظار'], ['Take your number before you leave home', 'احجز دورك قبل أن تغادر المنزل']],
  'Main.TOLVAR': [['Find an address', 'ابحث عن عنوان'], ['Every building has a number', 'لكل مبنى رقم']],
  'Main.NEAREST_CENTER': [['Nearest centre', 'أقرب مركز'], ['Service centres around you', 'مراكز الخدمة من حولك']],
  'Main.DOVRELA': [['Housing plots', 'أراضي الإسكان'], ['Choose and reserve your plot', 'اختر أرضك واحجزها']],
  'Main.ZENMORIDA': [['Land plots', 'قطع الأراضي'], ['Plots, site plans and regulations', 'القطع والخرائط الموقعية والأنظمة']],
  'Main.TREVIK': [['Builder’s card', 'بطاقة البناء'], ['Discounts for those who build a home', 'خصومات لمن يبني بيته']],
};
// Each card becomes four settings: 'Main.TOLVAR' gives Main.TOLVAR_TITLE_EN with 'Find an
// address', then _TITLE_AR, _DESC_EN and _DESC_AR. Position alone decides which text goes where:
// titles before descriptions, English before Arabic.
for (const [prefix, [[titleEn, titleAr], [descriptionEn, descriptionAr]]] of Object.entries(cards)) {
  Object.assign(settings, {
    [`${prefix}_TITLE_EN`]: titleEn,
    [`${prefix}_TITLE_AR`]: titleAr,
    [`${prefix}_DESC_EN`]: descriptionEn,
    [`${prefix}_DESC_AR`]: descriptionAr,
  });
}
