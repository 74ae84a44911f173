/*
 * Supplies the advice on pets: entries for the pets menu and two questions with answers under
 * services. Some entries carry their whole text, some are made by service from a number and a
 * name, and the vet clinic entry names a kind of place in nearest instead of a text. The number of
 * pets comes from the shelter's list, so the text agrees with what the adoption action sends.
 */
import { service, type Advice } from '../advice/telling';
import { pets } from './shelter';

/**
 * The texts are put together once, when the module loads, and the count of pets is fixed from then
 * on. Asking for a pet doesn't lower it, since adoption.ts leaves the list alone. Pairs have
 * English first and Arabic second, but words mixes both languages in one string. The menu names
 * quoted in the texts are plain words, so renaming a button in the app means changing both
 * languages here.
 */
export const advice: Advice = {
  menus: {
    pets: [
      {
        name: ['Adopt a pet', 'تبني حيوان أليف'],
        words: 'adoption shelter puppy kitten dog cat تبني مأوى جرو كلب قطة',
        says: [
          `${pets.length} pets look for a home now. On the home screen choose “Pet services”, then “Adopt a pet”. To ask for one you need an account.`,
          `عدد الحيوانات الأليفة التي تبحث عن منزل حاليًا: ${pets.length}. في الشاشة الرئيسية اختر «خدمات الحيوانات الأليفة»، ثم «تبني حيوان أليف». يتطلب طلب التبني حسابًا.`,
        ],
      },
      {
        name: ['I have found an animal', 'عثرت على حيوان'],
        words: 'found stray dog cat road injured وجدت ضال كلب قطة طريق مصاب',
        says: [
          'On the home screen choose “Pet services”, then “Report a stray animal”. Take a photo, and stay near it if you can: we look for it where you are. You need no account.',
          'في الشاشة الرئيسية اختر «خدمات الحيوانات الأليفة»، ثم «الإبلاغ عن حيوان ضال». التقط صورة له وابق بالقرب منه إن أمكن، لأننا نبحث عنه في موقعك. لا يتطلب البلاغ حسابًا.',
        ],
      },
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
    ],
  },
  questions: {
    services: [
      [
        ['How do I get a registered pet into the app?', 'كيف أضيف حيواني الأليف المسجل إلى التطبيق؟'],
        [
          'On the home screen choose “Pet services”, then “Add your pet”. You need the numbers of its microchip and its tag. The owner gets a mail with a link and opens it.',
          'في الشاشة الرئيسية اختر «خدمات الحيوانات الأليفة»، ثم «إضافة حيوانك الأليف». تحتاج إلى رقم الشريحة الإلكترونية ورقم بطاقة التعريف. تصل إلى المالك رسالة فيها رابط للموافقة.',
        ],
      ],
      [
        ['The app asks me to register for Pimzo. Where?', 'يطلب مني التطبيق التسجيل في خدمة Pimzo. كيف أسجل؟'],
        [
          'You needn’t do anything: your account there comes by itself, soon after your account of the city. If it doesn’t, please contact us.',
          'لا حاجة إلى أي إجراء، فحسابك في هذه الخدمة يُنشأ تلقائيًا بعد إنشاء حساب البلدية بوقت قصير. إذا تأخر ذلك، يرجى التواصل معنا.',
        ],
      ],
    ],
  },
};
