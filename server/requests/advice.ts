/*
 * Puts together the answers about making requests, and offers a function that describes a single
 * service for the same purpose. The lists of services in the answers come from the catalogue and
 * from the rules of the forms, and are worked out once when the module loads, so a service that
 * changes there changes here after the next start. Everything is given as a pair, English first
 * and Arabic second.
 */
import { mostPhotos } from '../../src/features/requests/limits';
import { namesOf, service, type Advice, type Topic } from '../advice/telling';
import { services, type Service } from '../catalogue/services';
import { aboutForm, canBeAnonymous, hasForm } from './forms';

/**
 * The form's own rule picks these services, so the answer about anonymity names the same ones for
 * which canBeAnonymous holds.
 */
const unnamed = namesOf(services.filter(canBeAnonymous));
/**
 * A service needs both a form and a fee to be named: one with a fee but no form isn't requested
 * here, and a fee of 0 or none at all counts as free.
 */
const charged = namesOf(services.filter(service => hasForm(service) && service.fee));

/**
 * Each entry is a question, its answer and, for some, a string of further words in both languages.
 * The two halves of a pair needn't be literal translations: the English question about writing in
 * Arabic stands beside an Arabic one about writing in English. The limit for photos comes from the
 * constant in the app's own sources, so the number in both sentences changes with it. The names
 * set into the text are read by half, as in charged[0] for English and charged[1] for Arabic.
 */
export const advice: Advice = {
  questions: {
    // oxfmt-ignore
    paying: [
      [['Do requests cost anything?', 'هل توجد رسوم على الطلبات؟'], [`Reports and most requests are free. These have a fee: ${charged[0]}.`, `البلاغات ومعظم الطلبات مجانية، عدا: ${charged[1]}.`]],
    ],
    // oxfmt-ignore
    requests: [
      [['How do I report a problem?', 'كيف أبلغ عن مشكلة؟'], ['Search for it in a word, such as “waste”, choose the service and say where it is.', 'ابحث عنها بكلمة مثل «نفايات»، ثم اختر الخدمة وحدد الموقع.'], 'new request طلب بلاغ جديد'],
      [['Do I need an account?', 'هل أحتاج إلى حساب؟'], ['No. We send a code to your mobile number the first time, that is all.', 'لا. نرسل رمزًا إلى هاتفك المحمول في المرة الأولى فقط.']],
      [['Where is my request?', 'أين وصل طلبي؟'], ['On your dashboard, or under “Request status” with its number.', 'تجده في «لوحتي»، أو ضمن «حالة الطلب» باستخدام رقمه.'], 'status track follow find number complaint happened حالة متابعة رقم طلب طلباتي بلاغ شكوى صار'],
      [['Can I add photos?', 'هل يمكنني إضافة صور؟'], [`Up to ${mostPhotos}. A photo often says more than a description.`, `نعم، والحد الأقصى ${mostPhotos}. الصورة توضح أكثر من الوصف في كثير من الأحيان.`]],
      [['Can I stay anonymous?', 'هل يمكنني إخفاء هويتي؟'], [`Yes, in these services: ${unnamed[0]}. Choose it on the form, and whoever works on the request doesn’t see your name.`, `نعم، في هذه الخدمات: ${unnamed[1]}. اختر ذلك في النموذج، فلا يظهر اسمك لمن يتابع الطلب.`]],
      [['The app takes my location wrongly.', 'التطبيق يحدد موقعي بشكل خاطئ.'], ['Move the map until the mark stands where the problem is.', 'حرك الخريطة حتى تصبح العلامة على مكان المشكلة.']],
      [['Can I speak instead of typing?', 'هل يمكنني التحدث بدل الكتابة؟'], ['Yes, where a microphone stands beside the description: hold it and speak.', 'نعم، عند وجود ميكروفون بجانب الوصف: اضغط عليه مطولًا وتحدث.']],
      [['What if my problem isn’t in the list?', 'ماذا لو لم أجد مشكلتي في القائمة؟'], ['Write to us in the chat, or call the contact centre at any hour.', 'راسلنا في المحادثة، أو اتصل بمركز الاتصال في أي وقت.']],
      [['Which days count?', 'ما أيام العمل المحتسبة؟'], ['Monday to Friday. Saturday and Sunday aren’t working days.', 'من الاثنين إلى الجمعة. لا يُحسب السبت والأحد.']],
      [['How do I say where it is?', 'كيف أحدد الموقع؟'], ['With a geo-address, on the map, or with an address that you have saved.', 'بالعنوان الجغرافي، أو على الخريطة، أو بعنوان محفوظ لديك.']],
      [['My request isn’t done in time.', 'لم ينجز طلبي في موعده.'], ['Call the contact centre and give the number of your request.', 'اتصل بمركز الاتصال واذكر رقم طلبك.']],
      [['Can I change my request?', 'هل يمكنني تعديل طلبي؟'], ['Tell us in the chat or by telephone, with the number of the request.', 'أخبرنا في المحادثة أو بالهاتف، مع ذكر رقم الطلب.']],
      [['Can I write in Arabic?', 'هل يمكنني الكتابة بالإنجليزية؟'], ['Yes, in English or in Arabic.', 'نعم، بالعربية أو بالإنجليزية.']],
      [['Can I keep a service for later?', 'هل يمكنني حفظ خدمة لوقت لاحق؟'], ['Yes. Tap the heart on its form; you find it again under favourites.', 'نعم. اضغط على القلب في نموذج الخدمة، وتجدها في المفضلة.']],
    ],
  },
};

/** What is told of each service for which the city takes requests. */
export const aboutRequest = (about: Service): Topic =>
  service(about.number, undefined, [`Department: ${about.department[0]}`, `الإدارة: ${about.department[1]}`], ...aboutForm(about));
