/*
 * Gives the random visitors a direction: ways through each feature, and the buttons that send a
 * filled form. act() draws a way, taps Home and lets follow() take the steps in order, so a way
 * must start with something reachable from there. Two texts make a tap; a third makes the step a
 * field to fill. A tap whose control isn't found ends the way without an error, so a text that no
 * longer matches the app silently shortens the errand. For forms, the order of the buttons decides
 * which is pressed when several are shown.
 */
import type { Pair } from '../../src/runtime/language';

/**
 * Names that several ways share. English comes first and Arabic second, and both are tried at
 * once, so a way goes on working after the language has changed. Each must be the beginning of the
 * control's name as a screen reader would say it, in the same upper and lower case.
 */
const dashboard: Pair = ['Dashboard', 'لوحتي'];
const more: Pair = ['More', 'المزيد'];
/**
 * Some ways go on with 'Show more services' because their service isn't in the list before that;
 * such a step can't be left out without ending the way there.
 */
const services: Pair = ['Services', 'الخدمات'];
const parks: Pair = ['Parks', 'الحدائق'];
/**
 * Comes first on the ways to the pets and to product registration, so it has to be found on the
 * home screen itself.
 */
const list: Pair = ['Show as a list', 'عرض على شكل قائمة'];
const pets: Pair = ['Pet services', 'خدمات الحيوانات الأليفة'];
/**
 * Stands twice in a row where two pages have to be turned, as on the way to the frame. follow()
 * looks for the button anew at each step and waits at least half a second after a tap, so the
 * second press meets the next page.
 */
const next: Pair = ['Next', 'التالي'];
/**
 * Follows Parks directly, while the frame below is reached after two presses of Next. If the order
 * of the parks changes, the number of presses has to change with it.
 */
const beachPark: Pair = ['Al Sorvel Beach Park', 'حديقة شاطئ السورفيل'];
const frame: Pair = ['Varno Frame', 'برواز فارنو'];
/**
 * Tapped within the landmark's own screens, after the frame; the entry below starts ways from the
 * home screen.
 */
const media: Pair = ['Media centre', 'المركز الإعلامي'];
/**
 * As only the beginning is compared, 'Media' would fit 'Media centre' too. With both on the
 * screen, the last in the document would be tapped.
 */
const news: Pair = ['Media', 'الإعلام'];
/**
 * The name is the same in both languages, but a step needs both places filled: with a single text
 * it would not be a Pair.
 */
const dictionary: Pair = ['Quoravel', 'Quoravel'];

/** What is tapped, by its name in both languages; or a field, and what is typed there. */
export type Step = Pair | readonly [english: string, arabic: string, typed: string];

/** Where a random hand seldom gets: what each feature has people tap on the way there. */
export const errands: Record<string, Step[][]> = {
  accounts: [
    [dashboard, ['Register', 'إنشاء حساب']],
    [dashboard, ['Forgot password?', 'نسيت كلمة المرور؟']],
    [dashboard, ['Forgot user name?', 'نسيت اسم المستخدم؟']],
    [dashboard, ['My profile', 'ملفي الشخصي'], ['Change my details', 'تعديل بياناتي']],
    [more, ['App lock', 'قفل التطبيق']],
  ],
  addresses: [
    [['Find an address', 'ابحث عن عنوان']],
    [
      ['Find an address', 'ابحث عن عنوان'],
      ['Where am I?', 'أين أنا؟'],
      ['Search on the map', 'بحث على الخريطة'],
    ],
  ],
  beachpark: [
    [services, ['Show more services', 'عرض المزيد من الخدمات'], ['Chalet booking', 'حجز شاليه']],
    [parks, beachPark, ['Find a place', 'ابحث عن مكان']],
    [parks, beachPark, ['Events', 'الفعاليات']],
    [parks, beachPark, ['Information', 'معلومات']],
  ],
  buildersCard: [
    [
      ['Builder’s card', 'بطاقة البناء'],
      ['Apply', 'تقديم'],
    ],
    [
      ['Builder’s card', 'بطاقة البناء'],
      ['View New Offers', 'عرض احدث العروض'],
    ],
  ],
  catalogue: [
    [services, ['Show more services', 'عرض المزيد من الخدمات']],
    [more, ['Favourite services', 'الخدمات المفضلة']],
  ],
  chat: [[more, ['Chat with us', 'تحدث معنا']]],
  dashboard: [
    [dashboard, ['Total Request', 'المجموع الكلي']],
    [more, ['App walkthrough', 'استعراض التطبيق']],
  ],
  dictionary: [
    [news, dictionary, ['بشت', 'بشت']],
    [news, dictionary, ['Suggest', 'اقتراح كلمة']],
    [news, dictionary, ['Favourites', 'المفضلة']],
  ],
  food: [
    [
      ['Food product inquiry', 'الاستعلام عن منتج غذائي'],
      ['Scan the barcode', 'مسح الباركود'],
    ],
    [['Food establishments', 'المنشآت الغذائية']],
    [list, ['Product registration', 'تسجيل المنتجات']],
    [dashboard, ['My inspection reports', 'تقارير التفتيش']],
  ],
  help: [
    [
      ['Contact us', 'اتصل بنا'],
      ['Feedback', 'ملاحظات'],
    ],
  ],
  housing: [
    [['Housing plots', 'أراضي الإسكان'], ['Reference number', 'الرقم المرجعي', '<reference>'], next, next, ['Choose a plot', 'اختيار أرض']],
    [dashboard, ['My plots', 'قطع أراضيّ']],
  ],
  housingFee: [[services, ['Show more services', 'عرض المزيد من الخدمات'], ['Housing fee', 'رسوم السكن']]],
  hub: [[['Request status', 'حالة الطلب']]],
  instalments: [
    [
      dashboard,
      ['My vouchers', 'سندات الدفع'],
      ['Building permit for a workshop', 'ترخيص بناء ورشة'],
      ['Convert Installments', 'تحويل إلى اقساط'],
    ],
  ],
  landmark: [
    [parks, next, next, frame, ['Prices and the way there', 'الأسعار والطريق']],
    [parks, next, next, frame, ['Visitor services', 'خدمات الزوار'], ['Group visits', 'زيارات المجموعات']],
    [parks, next, next, frame, media, ['Photos', 'الصور']],
    [parks, next, next, frame, media, ['Events', 'الفعاليات'], ['Show events', 'عرض الفعاليات']],
  ],
  media: [
    [news, ['Authentic news', 'الخبر اليقين'], ['Others', 'أخرى']],
    [news, ['Authentic news', 'الخبر اليقين'], ['Report a rumour', 'الإبلاغ عن شائعة']],
  ],
  parks: [[parks, beachPark]],
  payments: [
    [['Pay instantly', 'ادفع فورًا']],
    [['Clear your fines', 'سدد غراماتك']],
    [dashboard, ['My vouchers', 'سندات الدفع'], ['Pet registration', 'تسجيل حيوان أليف'], ['Select and Pay', 'اختر وادفع']],
  ],
  permits: [
    [['Building project status', 'حالة مشروع البناء']],
    [
      ['Building project status', 'حالة مشروع البناء'],
      ['Building', 'مبنى'],
    ],
    [
      ['Building project status', 'حالة مشروع البناء'],
      ['Application', 'طلب'],
    ],
  ],
  pets: [
    [list, pets, ['Adopt a pet', 'تبني حيوان أليف']],
    [list, pets, ['Report a stray animal', 'الإبلاغ عن حيوان ضال']],
    [list, pets, ['Add your pet', 'إضافة حيوانك الأليف'], ['YES', 'نعم']],
    [list, pets, ['Paws on Wheels', 'مشوار الأليف']],
  ],
  plots: [
    [['Land plots', 'قطع الأراضي']],
    [
      ['Land plots', 'قطع الأراضي'],
      ['Plot number', 'رقم قطعة الأرض', '2101830'],
      ['Show on the map', 'عرض على الخريطة'],
      ['Confirm', 'تأكيد'],
      ['Ask for the site plan', 'طلب الخارطة الموقعية'],
    ],
  ],
  queue: [
    [
      dashboard,
      ['New ticket', 'تذكرة جديدة'],
      ['Notary', 'الكاتب العدل'],
      ['Al Khor Service Centre', 'مركز خدمة الخور'],
      ['Book now', 'احجز الآن'],
    ],
  ],
  requests: [
    [services, ['Full waste container', 'حاوية نفايات ممتلئة']],
    [services, ['Stray dogs', 'كلاب ضالة']],
  ],
  search: [[['What do you need today?', 'ما الذي تحتاجه اليوم؟']]],
  themedpark: [
    [parks, ['Lumeric Park', 'حديقة لوميريك'], ['Plan of the park', 'مخطط الحديقة']],
    [parks, ['Lumeric Park', 'حديقة لوميريك'], ['Where is my car?', 'أين سيارتي؟']],
  ],
};

/** What leads on from a filled form. */
export const onward: Pair[] = [
  ['Send me a code', 'أرسل لي رمزًا'],
  ['Confirm', 'تأكيد'],
  ['Next', 'التالي'],
  ['Save', 'حفظ'],
  ['Register', 'إنشاء حساب'],
  ['Send OTP', 'ارسال الرمز'],
  ['Verify', 'تحقق'],
  ['Submit', 'إرسال'],
  ['Send', 'إرسال'],
  ['Search', 'بحث'],
  ['Pay', 'ادفع'],
  ['Start chat', 'بدء المحادثة'],
  ['Show on the map', 'عرض على الخريطة'],
];
