import type { Pair } from '../../src/runtime/language';

/** A service that the city offers. */
export interface Service {
  /** The number by which everybody names it. */
  number: string;
  category: keyof typeof departments;
  name: Pair;
  description: Pair;
  /** "Immediate", "NA" or a number: of working days, for a chalet (7015) of minutes. */
  time: string;
  department: Pair;
  isOffered: boolean;
  /** In dirhams, with everything that belongs to it; most services are free. */
  fee?: number;
}

const planning: Pair = ['Planning and Building', 'التخطيط والبناء'];
const safety: Pair = ['Health and Safety', 'الصحة والسلامة'];
const waste: Pair = ['Waste and Drainage', 'النفايات والصرف الصحي'];
const environment: Pair = ['Environment', 'البيئة'];
const veterinary: Pair = ['Veterinary Services', 'الخدمات البيطرية'];
const community: Pair = ['Parks and Community', 'الحدائق والمجتمع'];
const departments = {
  '1': environment,
  '2': veterinary,
  '3': waste,
  '4': waste,
  '5': safety,
  '6': environment,
  '7': planning,
  '8': safety,
  '11': community,
  '12': community,
  '99': community,
};

const now = 'Immediate';
// oxfmt-ignore
const offers: Record<keyof typeof departments, [number: number, time: number | string, en: string, ar: string, aboutEn: string, aboutAr: string, fee?: number][]> = {
  '7': [
    [110, 5, 'Damaged pavement', 'رصيف متضرر', 'Broken, sunken or missing paving on a public pavement.', 'بلاط مكسور أو هابط أو مفقود في رصيف عام.'],
    [112, 10, 'Dilapidated building', 'مبنى آيل للسقوط', 'A building with cracks or loose parts that may fall.', 'مبنى فيه تشققات أو أجزاء مهددة بالسقوط.'],
    [113, 10, 'Disfigured building front', 'تشويه واجهة مبنى', 'Writing, cables or laundry that spoil the front of a building.', 'كتابات أو أسلاك أو غسيل يشوه واجهة مبنى.'],
    [114, 5, 'Building without a permit', 'بناء دون ترخيص', 'Building work that has no permit or doesn’t follow it.', 'أعمال بناء دون ترخيص أو مخالفة للترخيص.'],
    [116, 10, 'Neglected plot of land', 'أرض مهملة', 'A plot full of rubbish or weeds, or without a fence.', 'أرض تتراكم فيها النفايات أو الأعشاب أو بلا سور.'],
    [130, 5, 'Damaged advertisement', 'لوحة إعلانية متضررة', 'An advertising board that is broken or hangs loose.', 'لوحة إعلانية مكسورة أو غير ثابتة.'],
    [7000, 10, 'Site plan', 'الخارطة الموقعية', 'The official plan of a plot with its borders and neighbours. It is in the app as soon as it is paid; on paper it takes longer.', 'المخطط الرسمي لقطعة أرض بحدودها وما يجاورها. تجده في التطبيق فور سداد الرسوم، وتستغرق النسخة الورقية وقتًا أطول.', 200],
    [7002, 3, 'Land activities', 'أنشطة الأرض', 'Which activities are allowed on a plot: the list is in the app, and we answer your questions about it.', 'الأنشطة المسموح بها على قطعة أرض: تجد القائمة في التطبيق، ونرد على أسئلتك عنها.'],
    [7003, now, 'Housing plot', 'أرض سكنية', 'Choose and reserve the plot for your own home.', 'اختيار أرض لبناء مسكنك وحجزها.'],
  ],
  '8': [
    [7010, now, 'Food product inquiry', 'الاستعلام عن منتج غذائي', 'See whether a food product is registered and safe.', 'التحقق من تسجيل منتج غذائي وسلامته.'],
    [7011, now, 'Food establishment inquiry', 'الاستعلام عن منشأة غذائية', 'Inspection results of restaurants, cafés and food shops.', 'نتائج تفتيش المطاعم والمقاهي ومتاجر الأغذية.'],
    [200, 3, 'Smells from a kitchen', 'انبعاث روائح من مطبخ', 'Smoke or smells from a restaurant that disturb the neighbours.', 'دخان أو روائح من مطعم تزعج الجيران.'],
    [201, 1, 'Food poisoning', 'تسمم غذائي', 'You or others fell ill after a meal.', 'أعراض تسمم ظهرت بعد تناول وجبة.'],
    [203, 2, 'Unsafe transport of food or water', 'نقل غير آمن للغذاء أو الماء', 'Food or drinking water carried uncooled, uncovered or in a dirty vehicle.', 'نقل غذاء أو ماء شرب دون تبريد أو غطاء أو في مركبة غير نظيفة.'],
  ],
  '5': [
    [109, 1, 'Beggars', 'التسول', 'People who beg in the street or at the door.', 'أشخاص يتسولون في الشارع أو عند الأبواب.'],
    [148, 5, 'Hygiene of a salon or gym', 'نظافة صالون أو نادٍ رياضي', 'Dirty rooms or tools in a salon, a barber’s shop or a gym.', 'غرف أو أدوات غير نظيفة في صالون أو محل حلاقة أو نادٍ رياضي.'],
    [149, 5, 'Hygiene of a building', 'نظافة مبنى', 'Dirty stairs, lifts or water tanks in a building.', 'سلالم أو مصاعد أو خزانات مياه غير نظيفة في مبنى.'],
  ],
  '4': [
    [101, 1, 'Removal of accident waste', 'إزالة مخلفات الحوادث', 'Glass, oil or parts left on the road after an accident.', 'زجاج أو زيت أو قطع متروكة على الطريق بعد حادث.'],
    [115, 3, 'Bulky waste removal', 'إزالة النفايات الضخمة', 'We collect furniture, appliances and other large items.', 'نجمع الأثاث والأجهزة والأغراض الكبيرة التي تستغني عنها.'],
    [120, 2, 'Cleaning of a main street', 'تنظيف شارع رئيسي', 'Sand, litter or leaves on a main street.', 'رمال أو نفايات أو أوراق شجر في شارع رئيسي.'],
    [168, 1, 'Full waste container', 'حاوية نفايات ممتلئة', 'A container in the street that is full, broken or smells.', 'حاوية في الشارع ممتلئة أو مكسورة أو تنبعث منها روائح.'],
    [171, 3, 'Garden waste removal', 'إزالة مخلفات الحدائق', 'We collect branches, leaves and cut grass.', 'نجمع الأغصان والأوراق والعشب المقصوص.'],
    [172, 15, 'Abandoned vehicle', 'مركبة مهملة', 'A car, boat or trailer that nobody has moved for weeks.', 'سيارة أو قارب أو مقطورة متروكة منذ أسابيع.'],
    [197, 2, 'Leaking waste pipe', 'تسرب من أنبوب الصرف الصحي', 'Waste water that runs out of a pipe or a manhole.', 'مياه صرف تتسرب من أنبوب أو فتحة تفتيش.'],
    [198, 2, 'Hire of a waste container', 'استئجار حاوية نفايات', 'A container for when you renovate or move, brought and collected.', 'حاوية لأعمال الترميم أو الانتقال، نوصلها ثم نستعيدها.', 350.5],
  ],
  '3': [
    [160, 15, 'Sewer connection', 'التوصيل بشبكة الصرف الصحي', 'Connects a building to the public sewer.', 'توصيل مبنى بشبكة الصرف الصحي العامة.', 250.5],
    [161, 1, 'Rainwater on the street', 'تجمع مياه الأمطار', 'Water that stands on a street after rain.', 'مياه متجمعة في شارع بعد المطر.'],
    [169, 1, 'Blocked street drain', 'انسداد فتحة تصريف في الشارع', 'A drain in the street that takes no more water.', 'فتحة تصريف في الشارع لا تصرف المياه.'],
  ],
  '6': [
    [102, 3, 'Air pollution', 'تلوث الهواء', 'Smoke, dust or gases from a factory, a workshop or a building site.', 'دخان أو غبار أو غازات من مصنع أو ورشة أو موقع بناء.'],
    [108, 1, 'Violation on a public beach', 'مخالفة على شاطئ عام', 'Fires, vehicles or waste on a beach where they aren’t allowed.', 'نار أو مركبات أو نفايات في أماكن غير مسموح بها على الشاطئ.'],
    [125, 1, 'Fallen or dangerous tree', 'شجرة ساقطة أو خطرة', 'A tree or branch that has fallen or may fall.', 'شجرة أو غصن سقط أو مهدد بالسقوط.'],
    [129, 3, 'Polluted water', 'تلوث المياه', 'Oil, foam or waste in the sea, the creek or a lake.', 'زيت أو رغوة أو نفايات في البحر أو الخور أو بحيرة.'],
    [132, 1, 'Dangerous chemicals', 'مواد كيميائية خطرة', 'Chemicals that are stored, spilled or thrown away unsafely.', 'مواد كيميائية مخزنة أو مسكوبة أو مرمية بطريقة خطرة.'],
  ],
  '1': [
    [131, 3, 'Treatment against insects', 'مكافحة الحشرات', 'Ants, cockroaches, bees or other insects, indoors or outdoors.', 'نمل أو صراصير أو نحل أو حشرات أخرى في المنزل أو خارجه.'],
    [133, 3, 'Treatment against mosquitoes', 'مكافحة البعوض', 'We treat standing water and other places where mosquitoes breed.', 'نعالج المياه الراكدة وأماكن تكاثر البعوض.'],
    [134, 3, 'Rats and mice', 'مكافحة القوارض', 'Rats or mice in a home, a garden or the street.', 'جرذان أو فئران في منزل أو حديقة أو شارع.'],
  ],
  '2': [
    [103, 2, 'Pet registration', 'تسجيل حيوان أليف', 'Register your cat or dog and get its tag.', 'تسجيل قطتك أو كلبك والحصول على بطاقة تعريف له.', 100],
    [104, 2, 'Pet vaccination', 'تطعيم حيوان أليف', 'The yearly vaccination of your cat or dog.', 'التطعيم السنوي لقطتك أو كلبك.'],
    [139, 5, 'Sale of animals without a licence', 'بيع حيوانات دون ترخيص', 'Animals sold online, in the street or in a shop without a licence.', 'حيوانات تباع على الإنترنت أو في الشارع أو في متجر دون ترخيص.'],
    [156, 1, 'Lost pet', 'حيوان أليف مفقود', 'Tell us what your pet looks like, and we help to find it.', 'صف لنا حيوانك الأليف لنساعدك في العثور عليه.'],
    [186, 3, 'Stray cats', 'قطط ضالة', 'Cats without an owner that need help or disturb people.', 'قطط بلا مالك تحتاج إلى مساعدة أو تسبب إزعاجًا.'],
    [187, 1, 'Stray dogs', 'كلاب ضالة', 'Dogs without an owner in your neighbourhood.', 'كلاب بلا مالك في الحي.'],
    [188, 2, 'Other stray animals', 'حيوانات ضالة أخرى', 'Goats, donkeys, snakes and other animals on the loose.', 'ماعز أو حمير أو أفاعٍ أو حيوانات أخرى طليقة.'],
  ],
  '11': [
    [135, 2, 'Broken street light', 'عطل في إنارة الشارع', 'A street light that is dark, flickers or hangs loose.', 'عمود إنارة مطفأ أو يومض أو غير ثابت.'],
    [136, 1, 'Electrical fault in a municipal home', 'عطل كهربائي في مسكن تابع للبلدية', 'No power or a dangerous cable in a home that belongs to the city.', 'انقطاع الكهرباء أو سلك خطر في مسكن تابع للبلدية.'],
    [137, 1, 'Electrical fault in a public building', 'عطل كهربائي في مبنى عام', 'A fault in a library, a park building or a service centre.', 'عطل في مكتبة أو مبنى حديقة أو مركز خدمة.'],
    [144, 1, 'Report Construction Noise', 'الإبلاغ عن ضوضاء البناء', 'Loud building work at night.', 'أعمال بناء مزعجة ليلًا.'],
    [150, 3, 'Hall for a wedding or a wake', 'قاعة للأفراح أو العزاء', 'Book one of the city’s halls for your family.', 'حجز إحدى قاعات البلدية لعائلتك.'],
    [7012, 5, 'Housing fee', 'رسوم السكن', 'Questions and corrections about your housing fee.', 'استفسارات وتصحيحات حول رسوم السكن.'],
    [7015, 30, 'Chalet booking', 'حجز شاليه', 'A chalet by the sea at Al Sorvel Beach Park.', 'شاليه على البحر في حديقة شاطئ السورفيل.'],
    [7016, now, 'Park subscription', 'اشتراك الحديقة', 'A year at the beach park for you and your family.', 'عام كامل في حديقة الشاطئ لك ولعائلتك.'],
    [7017, now, 'Facility booking', 'حجز المرافق', 'Grill areas, pitches, lawns and stages at the beach park.', 'مناطق الشواء والملاعب والساحات والمسارح في حديقة الشاطئ.'],
    [7014, now, 'Queue ticket', 'تذكرة انتظار', 'Take a number for today at a service centre before you leave home.', 'احجز دورك لهذا اليوم في مركز خدمة قبل أن تغادر المنزل.'],
    [151, 3, 'Lost property of the buses', 'مفقودات الحافلات', 'Something that you left on a bus or at a stop.', 'أغراض منسية في حافلة أو في موقف.'],
    [152, 'NA', 'Library on wheels', 'مكتبة متنقلة', 'A bus full of books that comes to your neighbourhood.', 'حافلة مليئة بالكتب تزور الحي.'],
  ],
  '12': [
    [220, 3, 'Volunteering for the city', 'التطوع لخدمة المدينة', 'Help at events, on beaches and in parks.', 'المساعدة في الفعاليات وعلى الشواطئ وفي الحدائق.'],
    [221, 5, 'Neighbourhood party', 'حفل في الحي', 'Close your street for a party with the neighbours.', 'إغلاق شارعك لإقامة حفل مع الجيران.'],
    [222, 'NA', 'Hire of folding chairs', 'استئجار كراسٍ قابلة للطي', 'Chairs for a party at home.', 'كراسٍ لحفل في المنزل.'],
  ],
  '99': [
    [7018, now, 'Varno Frame tickets', 'تذاكر برواز فارنو', 'Tickets to the sky deck and the museum.', 'تذاكر منصة المشاهدة والمتحف.'],
    [4208, now, 'Playground booking', 'حجز ملعب', 'A playground or pitch for an hour.', 'ملعب لمدة ساعة.'],
    [4210, 3, 'Permit to camp in the desert', 'تصريح التخييم في الصحراء', 'A place for your tents, from November to April.', 'مكان لخيامك من نوفمبر إلى أبريل.'],
    [4209, 5, 'Public park reservation', 'حجز حديقة عامة', 'A park for a visit with your school class.', 'زيارة حديقة عامة مع طلاب مدرستك.'],
  ],
};
const notOffered = [152, 222, 4210];

export const services: readonly Service[] = Object.entries(offers).flatMap(([category, offered]) =>
  offered.map(([number, time, en, ar, aboutEn, aboutAr, fee]) => ({
    number: String(number),
    category: category as Service['category'],
    name: [en, ar] as const,
    description: [aboutEn, aboutAr] as const,
    time: String(time),
    department: departments[category as Service['category']],
    isOffered: !notOffered.includes(number),
    fee,
  })),
);

const numbered = new Map(services.map(service => [service.number, service]));
/** The service with this number, if the city has one. */
export const serviceNumbered = (number = '') => numbered.get(number);
