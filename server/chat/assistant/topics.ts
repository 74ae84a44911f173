import { ltr, type Pair } from '../../../src/runtime/language';
import { otherTopics, topicsIn } from '../../advice';
import { aed, fees, lines, openFrom, priced, service, type Topic } from '../../advice/telling';
import { serviceNumbered, services } from '../../catalogue/services';
import { groups } from '../../help/questions';

const buildingFee = '450.00';
const nameOf = (number: string) => serviceNumbered(number)!.name;
const allFees = [
  ...Object.entries(fees).map(([number, fee]) => priced(nameOf(number), fee)),
  priced(['Building application', 'طلب ترخيص بناء'], buildingFee),
];

export const agent: Topic = { name: ['Agent', 'موظف'], words: 'person human somebody talk speak شخص إنسان التحدث' };

const centres: Topic = {
  name: ['Service centres', 'مراكز الخدمة'],
  leadsTo: [
    {
      name: ['Opening hours', 'ساعات العمل'],
      words:
        'service centre centres open close work when time today weekend sunday saturday friday مركز مراكز الخدمة مفتوح تفتح يفتح تغلق يغلق متى دوام',
      says: [
        'Our service centres are open every day from 07:30 to 15:00. Al Noor Service Centre stays open until 20:00.',
        'مراكز الخدمة مفتوحة يوميًا من 07:30 إلى 15:00، ومركز خدمة النور حتى 20:00.',
      ],
    },
    { name: ['Nearest centre', 'أقرب مركز'], words: 'where service centre office near وين أين قريب', nearest: 'serviceCentre' },
    {
      name: ['Queue tickets', 'تذاكر الانتظار'],
      words: 'number wait appointment دور رقم موعد حجز',
      says: [
        'Take your number in the app before you leave home. It is free, and you can choose a time from 07:30 to 14:30.',
        'احجز دورك في التطبيق قبل أن تغادر المنزل. التذكرة مجانية، ويمكنك اختيار موعد من 07:30 إلى 14:30.',
      ],
    },
    {
      name: ['Call or write to us', 'اتصل بنا'],
      words:
        'phone telephone contact number e-mail email address website emergency fire ambulance police accident هاتف رقم بريد إلكتروني موقع تواصل طوارئ حريق إسعاف شرطة حادث',
      says: [
        'The contact centre answers day and night: <a href="tel:+97140002470">Contact centre</a>\nE-mail: <a href="mailto:info@city.example">Write to us</a>\nOnline: <a href="{site}/sites/city" target="_blank">Varno Municipality</a>',
        'مركز الاتصال في خدمتك ليلًا ونهارًا: <a href="tel:+97140002470">مركز الاتصال</a>\nالبريد الإلكتروني: <a href="mailto:info@city.example">راسلنا</a>\nالموقع الإلكتروني: <a href="{site}/sites/city" target="_blank">بلدية فارنو</a>',
      ],
    },
    ...topicsIn('centres'),
  ],
};

// oxfmt-ignore
const money: Topic = {
  name: ['Fees and payments', 'الرسوم والدفع'],
  leadsTo: [
    { name: ['Fees of our services', 'رسوم الخدمات'], words: 'cost price how much list سعر كم تكلفة قائمة', says: lines(...allFees, ['Reports, requests and queue tickets are free.', 'البلاغات والطلبات وتذاكر الانتظار مجانية.']) },
    { name: ['Pay a fine', 'دفع غرامة'], words: 'fines pay voucher violation مخالفة سند سداد تسديد', says: ['On the home screen choose “Pay”, type the number of the voucher and pay by card. Without the number you find a fine by the plate, the trade licence or the plot.', 'اختر «الدفع» في الشاشة الرئيسية، وأدخل رقم سند الدفع، ثم ادفع بالبطاقة. وإذا لم يكن الرقم لديك، ابحث عن الغرامة برقم اللوحة أو الرخصة التجارية أو قطعة الأرض.'] },
    { name: ['Pay in instalments', 'الدفع بالتقسيط'], words: 'monthly installments أقساط شهري قسط', says: ['Many vouchers can be divided into monthly payments. Sign in, and the app shows which of yours.', 'يمكن تقسيط كثير من سندات الدفع على أشهر. يرجى تسجيل الدخول لمعرفة سنداتك القابلة للتقسيط.'] },
    { name: ['Housing fee', 'رسوم السكن'], words: 'rent tenant monthly إيجار مستأجر', says: [`The housing fee is 4% of the yearly rent, in 12 monthly parts. For a rent of 90,000.00 AED that is 300.00 AED a month.`, `رسوم السكن 4% من الإيجار السنوي، وتُدفع على 12 شهرًا. إذا كان الإيجار ${ltr('90,000.00 AED')}، تبلغ الرسوم ${ltr('300.00 AED')} شهريًا.`] },
    ...topicsIn('money'),
  ],
};

const waste: Topic = {
  name: ['Waste and cleaning', 'النفايات والنظافة'],
  leadsTo: [
    service('115', ['Bulky waste', 'النفايات الضخمة']),
    service('168', ['Full container', 'حاوية ممتلئة']),
    service('198', ['Hire a container', 'استئجار حاوية']),
    {
      name: ['Fines for waste', 'غرامات النفايات'],
      words: 'litter dumping رمي مخالفة',
      says: lines(
        priced(['Waste beside the container', 'نفايات بجانب الحاوية'], '180.00'),
        priced(['Waste thrown from a vehicle', 'رمي نفايات من مركبة'], '500.00'),
      ),
    },
    ...topicsIn('waste'),
  ],
};

const beachPark: Pair = ['Al Sorvel Beach Park', 'حديقة شاطئ السورفيل'];
// oxfmt-ignore
const parks: Topic = {
  name: ['Parks and beach', 'الحدائق والشاطئ'],
  leadsTo: [
    {
      name: ['Park hours', 'مواعيد الحدائق'],
      words: 'open close when hours garden مفتوحة تفتح تغلق متى ساعات حديقة',
      says: lines(openFrom(beachPark, '07:00', '22:00'), openFrom(['Lumeric Park', 'حديقة لوميريك'], '08:00', '22:00'), openFrom(['Al Hadiqa Park', 'الحديقة الكبرى'], '08:00', '22:00'), openFrom(['Heron Lake Reserve', 'محمية بحيرة البلشون'], '07:00', '18:00')),
    },
    {
      name: ['Entry prices', 'أسعار الدخول'],
      words: 'ticket cost price park beach garden fee children how much تذكرة كم سعر رسوم أطفال',
      says: lines(priced(beachPark, '5.00'), priced(['Al Hadiqa Park and Al Rawda Park', 'الحديقة الكبرى وحديقة الروضة'], '3.00'), ['Lumeric Park: free', 'حديقة لوميريك: مجانًا'], ['Children under 6 pay nothing at the beach park.', 'دخول حديقة الشاطئ مجاني للأطفال دون 6 سنوات.']),
    },
    { name: ['Chalets', 'الشاليهات'], words: 'chalet sea booking overnight how much price cost شاليه حجز بحر كم سعر تكلفة', says: lines(priced(['For 8 people', 'لعدد 8 أشخاص'], '1,500.00'), priced(['For 14 people', 'لعدد 14 شخصًا'], '950.00'), ['Book in the app, up to 90 days ahead. You have 60 minutes to pay.', 'احجز في التطبيق قبل الموعد بما لا يزيد على 90 يومًا، ويبقى الحجز متاحًا للدفع 60 دقيقة.']) },
    {
      name: ['Varno Frame', 'برواز فارنو'],
      words: 'ticket how much price deck museum open close time hours تذكرة كم سعر منصة متحف مفتوح يغلق',
      says: lines(['Open every day from 09:00 to 21:00.', 'مفتوح يوميًا من 09:00 إلى 21:00.'], priced(['Adults', 'الكبار'], '45.00'), priced(['Children from 3 to 12', 'الأطفال من 3 إلى 12 سنة'], '20.00'), priced(['Families, two adults and two children', 'العائلة (شخصان وطفلان)'], '110.00'), ['Free for people of determination and one companion, under 3 and over 60.', 'الدخول مجاني لأصحاب الهمم مع شخص مرافق، ولمن هم دون 3 سنوات أو فوق 60 سنة.']),
    },
    { name: ['Park subscription', 'اشتراك الحديقة'], words: 'year family beach membership how much price سنة عائلة عضوية كم سعر', says: lines(['A year at the beach park:', 'الاشتراك السنوي في حديقة الشاطئ:'], priced(['For you', 'لك'], '320.00'), priced(['With your family', 'لك ولعائلتك'], '640.00')) },
    ...topicsIn('parks'),
  ],
};

const pets: Topic = {
  name: ['Pets', 'الحيوانات الأليفة'],
  leadsTo: [
    service(
      '103',
      ['Register a pet', 'تسجيل حيوان أليف'],
      [
        'You need its vaccination card, its microchip number and your identity card.',
        'المستندات المطلوبة: بطاقة التطعيم ورقم الشريحة الإلكترونية وبطاقة الهوية.',
      ],
    ),
    service('104', ['Vaccination', 'التطعيم']),
    service('156', ['Lost pet', 'حيوان أليف مفقود']),
    { name: ['Nearest vet clinic', 'أقرب عيادة بيطرية'], words: 'doctor animal hospital طبيب حيوان قريب', nearest: 'clinic' },
    ...topicsIn('pets'),
  ],
};

// oxfmt-ignore
const land: Topic = {
  name: ['Land and building', 'الأراضي والبناء'],
  leadsTo: [
    service('7000', ['Site plan', 'الخارطة الموقعية'], ['By courier it costs 30.00 AED more. You need the number of the plot and your identity card.', `يضاف ${ltr('30.00 AED')} للتوصيل. المطلوب: رقم قطعة الأرض وبطاقة الهوية.`]),
    { name: ['Building permit', 'ترخيص بناء'], words: 'application construction villa documents رخصة طلب فيلا مستندات', says: lines(['You need the site plan, the drawings of your consultant and your identity card.', 'المستندات المطلوبة: الخارطة الموقعية ومخططات الاستشاري وبطاقة الهوية.'], [`The fee is ${aed(buildingFee)[0]}.`, `الرسوم: ${aed(buildingFee)[1]}.`]) },
    { name: ['What may I build?', 'ما المسموح ببنائه؟'], words: 'floors height villa rules regulation طوابق ارتفاع فيلا نظام', says: lines(['Villas: ground floor and one more, on up to 60% of the plot, 3 m from its edges.', 'الفلل: طابق أرضي وطابق آخر، على 60% من الأرض كحد أقصى، وعلى بعد 3 م من حدودها.'], ['Flats: ground floor and five more, on up to 70%.', 'المباني السكنية: طابق أرضي و5 طوابق، على 70% كحد أقصى.']) },
    { name: ['Housing plot', 'أرض سكنية'], words: 'citizen home reserve land مواطن بيت حجز منحة', says: ['Citizens choose their plot in the app, with the 8 digits of their reference number. A plot is held for 10 minutes while you decide.', 'يختار المواطنون أرضهم في التطبيق باستخدام الرقم المرجعي المكون من 8 أرقام. تبقى الأرض محجوزة 10 دقائق حتى تقرر.'] },
    ...topicsIn('land'),
  ],
};

export const mainMenu: Topic = {
  name: ['Main Menu', 'قائمة'],
  words: 'menu start help القائمة الرئيسية مساعدة',
  says: ['What can I help you with?', 'كيف يمكنني مساعدتك؟'],
  leadsTo: [centres, money, waste, parks, pets, land, agent],
};

const withinMenus = (topic: Topic): Topic[] => [topic, ...(topic.leadsTo ?? []).flatMap(withinMenus)];
export const inMenus = withinMenus(mainMenu);
/** What only those find who ask in their own words. */
const others: Topic[] = [
  ...otherTopics,
  {
    name: ['Sign in', 'تسجيل الدخول'],
    words: 'login log account user name password forgot forgotten lost حساب دخول كلمة المرور اسم المستخدم نسيت فقدت',
    says: [
      'Open the dashboard and choose “Sign in”. Below it you get a new password, or your user name, when you have forgotten it.',
      'افتح «لوحتي» واختر «تسجيل الدخول». وإذا نسيت كلمة المرور أو اسم المستخدم، فاختر ذلك أسفل الزر.',
    ],
  },
  {
    name: ['New account', 'حساب جديد'],
    words: 'register registration sign up create open account تسجيل إنشاء فتح',
    says: [
      'Open the dashboard and choose “Register”. Requests need no account.',
      'افتح «لوحتي» واختر «إنشاء حساب». الطلبات لا تحتاج إلى حساب.',
    ],
  },
  ...groups
    .filter(({ id }) => ['paying', 'requests'].includes(id))
    .flatMap(({ questions }) => questions.map(([name, says]) => ({ name, says }))),
  ...services.filter(({ number }) => Number(number) < 1000).map(({ number }) => service(number)),
];
export const topics = [...inMenus, ...others];
