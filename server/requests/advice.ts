import { forms } from '../../src/common/texts';
import { counted, type Pair } from '../../src/runtime/language';
import type { Advice, Question } from '../advice/telling';
import type { Service } from '../catalogue/services';

export const advice: Advice = {
  questions: {
    // oxfmt-ignore
    paying: [
      [['Do requests cost anything?', 'هل الطلبات مدفوعة؟'], ['No. Reports and requests to the city are free, and so are queue tickets.', 'لا. البلاغات والطلبات وتذاكر الانتظار مجانية.']],
    ],
    // oxfmt-ignore
    requests: [
      [['How do I report a problem?', 'كيف أبلغ عن مشكلة؟'], ['Search for it in a word, such as “waste”, choose the service and say where it is.', 'ابحث عنها بكلمة مثل «نفايات»، ثم اختر الخدمة وحدد الموقع.']],
      [['Do I need an account?', 'هل أحتاج إلى حساب؟'], ['No. We send a code to your mobile number the first time, that is all.', 'لا. نرسل رمزًا إلى هاتفك المحمول في المرة الأولى فقط.']],
      [['Where is my request?', 'أين وصل طلبي؟'], ['On your dashboard, or under “Request status” with its number.', 'تجده في لوحة البيانات، أو ضمن «حالة الطلب» باستخدام رقمه.']],
      [['Can I add photos?', 'هل يمكنني إضافة صور؟'], ['Up to ten. A photo often says more than a description.', 'نعم، حتى عشر صور. الصورة توضح أكثر من الوصف في كثير من الأحيان.']],
      [['Can I stay anonymous?', 'هل يمكنني إخفاء هويتي؟'], ['Yes. Choose it on the form: whoever works on the request doesn’t see your name.', 'نعم. اختر ذلك في نموذج الطلب، فلا يظهر اسمك لمن يتابعه.']],
      [['The app takes my location wrongly.', 'التطبيق يحدد موقعي بشكل خاطئ.'], ['Move the map until the mark stands where the problem is.', 'حرك الخريطة حتى تصبح العلامة على مكان المشكلة.']],
      [['Can I speak instead of typing?', 'هل يمكنني التحدث بدل الكتابة؟'], ['Yes. Tap the microphone beside a field and speak.', 'نعم. اضغط على الميكروفون بجانب الحقل وتحدث.']],
      [['What if my problem isn’t in the list?', 'ماذا لو لم أجد مشكلتي في القائمة؟'], ['Write to us in the chat, or call the contact centre at any hour.', 'راسلنا في المحادثة، أو اتصل بمركز الاتصال في أي وقت.']],
      [['Which days count?', 'ما الأيام التي تُحسب؟'], ['Monday to Friday. Saturday and Sunday aren’t working days.', 'من الاثنين إلى الجمعة. لا يُحسب السبت والأحد.']],
      [['Can I keep a service for later?', 'هل يمكنني حفظ خدمة لوقت لاحق؟'], ['Yes. Tap the heart on its form; you find it again under favourites.', 'نعم. اضغط على القلب في نموذج الخدمة، وتجدها في المفضلة.']],
    ],
  },
};

const timeOf = ({ time }: Service): Pair =>
  time === '1'
    ? ['One working day.', `${counted(1, forms.workingDay)}.`]
    : [`${time} working days.`, `${counted(Number(time), forms.workingDay)}.`];

/** What is asked about any service for which the city takes requests. */
// oxfmt-ignore
const abouts: ((service: Service) => Question)[] = [
  ({ name: [en, ar], description }) => [[`${en}: what is it for?`, `${ar}: ما هذه الخدمة؟`], description],
  service => [[`${service.name[0]}: how long does it take?`, `${service.name[1]}: ما مدة الإنجاز؟`], timeOf(service)],
  ({ name: [en, ar], department: [who, whoArabic] }) => [[`${en}: who looks after it?`, `${ar}: ما الجهة المسؤولة؟`], [`${who}, a department of the city.`, `إدارة ${whoArabic} في البلدية.`]],
  ({ name: [en, ar] }) => [[`${en}: what does it cost?`, `${ar}: كم تبلغ الرسوم؟`], ['Nothing: requests are free.', 'الطلب مجاني.']],
  ({ name: [en, ar] }) => [[`${en}: how do I find it?`, `${ar}: كيف أجد هذه الخدمة؟`], [`Type “${en}” into the search, or look through the services.`, `اكتب «${ar}» في البحث، أو تصفح الخدمات.`]],
  ({ name: [en, ar] }) => [[`${en}: do I need an account?`, `${ar}: هل أحتاج إلى حساب؟`], ['No. A mobile number is enough.', 'لا. يكفي رقم هاتف محمول.']],
  ({ name: [en, ar] }) => [[`${en}: may I send photos?`, `${ar}: هل يمكنني إرسال صور؟`], ['Yes, up to ten.', 'نعم، حتى عشر صور.']],
  ({ name: [en, ar] }) => [[`${en}: can I ask at night?`, `${ar}: هل يمكنني تقديم الطلب ليلًا؟`], ['Yes, at any hour. Work begins on the next working day.', 'نعم، في أي وقت. يبدأ العمل في يوم العمل التالي.']],
  ({ name: [en, ar] }) => [[`${en}: how do I say where it is?`, `${ar}: كيف أحدد الموقع؟`], ['With a geo-address, on the map, or with an address that you have saved.', 'بالعنوان الجغرافي، أو على الخريطة، أو بعنوان محفوظ لديك.']],
  ({ name: [en, ar] }) => [[`${en}: how do I follow my request?`, `${ar}: كيف أتابع طلبي؟`], ['With its number under “Request status”, or on your dashboard.', 'برقم الطلب ضمن «حالة الطلب»، أو في لوحة البيانات.']],
  ({ name: [en, ar] }) => [[`${en}: will others see my name?`, `${ar}: هل يظهر اسمي للآخرين؟`], ['Not if you choose to stay anonymous on the form.', 'لا، إذا اخترت إبقاء معلوماتك سرية في النموذج.']],
  ({ name: [en, ar] }) => [[`${en}: can I save it for later?`, `${ar}: هل يمكنني حفظها لوقت لاحق؟`], ['Yes. Tap the heart on the form.', 'نعم. اضغط على القلب في النموذج.']],
  ({ name: [en, ar] }) => [[`${en}: it isn’t done in time.`, `${ar}: لم ينجز الطلب في موعده.`], ['Call the contact centre and give the number of your request.', 'اتصل بمركز الاتصال واذكر رقم طلبك.']],
  ({ name: [en, ar] }) => [[`${en}: can I change my request?`, `${ar}: هل يمكنني تعديل طلبي؟`], ['Tell us in the chat or by telephone, with the number of the request.', 'أخبرنا في المحادثة أو بالهاتف، مع ذكر رقم الطلب.']],
  ({ name: [en, ar], number }) => [[`${en}: what is its number?`, `${ar}: ما رقم هذه الخدمة؟`], [`${number}. The search finds it by its number too.`, `${number}. يمكنك أيضًا البحث عنها برقمها.`]],
  ({ name: [en, ar] }) => [[`${en}: why do I get a code?`, `${ar}: لماذا يصلني رمز؟`], ['To make sure that the mobile number is yours.', 'للتأكد من أن رقم الهاتف المحمول لك.']],
  ({ name: [en, ar] }) => [[`${en}: can I speak instead of typing?`, `${ar}: هل يمكنني التحدث بدل الكتابة؟`], ['Yes. Tap the microphone beside a field and speak.', 'نعم. اضغط على الميكروفون بجانب الحقل وتحدث.']],
  ({ name: [en, ar] }) => [[`${en}: I am somewhere else now.`, `${ar}: أنا الآن في مكان آخر.`], ['Move the map on the form to the place that you mean.', 'حرك الخريطة في النموذج إلى المكان المقصود.']],
  ({ name: [en, ar] }) => [[`${en}: does the weekend count?`, `${ar}: هل تُحسب عطلة نهاية الأسبوع؟`], ['No. Saturday and Sunday aren’t working days.', 'لا. السبت والأحد ليسا من أيام العمل.']],
  ({ name: [en, ar] }) => [[`${en}: whom can I ask?`, `${ar}: من يمكنني أن أسأل؟`], ['The contact centre, at any hour, or us in the chat.', 'مركز الاتصال في أي وقت، أو راسلنا في المحادثة.']],
  ({ name: [en, ar] }) => [[`${en}: can I write in Arabic?`, `${ar}: هل يمكنني الكتابة بالإنجليزية؟`], ['Yes, in English or in Arabic.', 'نعم، بالعربية أو بالإنجليزية.']],
  ({ name: [en, ar] }) => [[`${en}: where do I complain about it?`, `${ar}: أين أقدم شكوى عن الخدمة؟`], ['Call the contact centre, or write to us by e-mail. Both stand under “Contact us”.', 'اتصل بمركز الاتصال أو راسلنا بالبريد الإلكتروني. تجدهما ضمن «اتصل بنا».']],
];
export const questionsAbout = (service: Service): Question[] => abouts.map(ask => ask(service));
