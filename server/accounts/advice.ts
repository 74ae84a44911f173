/*
 * Holds what is advised about accounts: signing in, registering, the profile and signing out. In
 * names and answers English comes first and Arabic second, while the words of both languages share
 * one string, parted by spaces. The answers quote what is to be chosen on the screen, such as
 * “More” and «المزيد», so they have to change along with those labels.
 */
import type { Advice } from '../advice/telling';

/**
 * Topics may share words: “log” stands under both Sign in and Sign out, “account” under three of
 * them.
 */
export const advice: Advice = {
  topics: [
    {
      name: ['Sign in', 'تسجيل الدخول'],
      words:
        'login log account user name username password digital electronic identity forgot forgotten lost حساب دخول كلمة المرور السر اسم المستخدم هوية رقمية نسيت فقدت',
      says: [
        'Open the dashboard and choose “Sign in”. Below it you get a new password, or your user name, when you have forgotten it.',
        'افتح «لوحتي» واختر «تسجيل الدخول». وإذا نسيت كلمة المرور أو اسم المستخدم، فاختر ذلك أسفل الزر.',
      ],
    },
    {
      name: ['Register', 'إنشاء حساب'],
      words: 'new registration sign up create open account تسجيل جديد فتح',
      says: [
        'Open the dashboard and choose “Register”. Requests need no account.',
        'افتح «لوحتي» واختر «إنشاء حساب». الطلبات لا تحتاج إلى حساب.',
      ],
    },
    {
      name: ['My profile', 'ملفي الشخصي'],
      words: 'change details name address phone number email delete close account تغيير بياناتي اسم عنوان رقم هاتف بريد حذف أغلق حساب',
      says: [
        'Sign in, open “More” and choose “My profile”. There you change your details, or ask us to delete your account.',
        'سجل الدخول، ثم افتح «المزيد» واختر «ملفي الشخصي». يمكنك هناك تعديل بياناتك أو طلب حذف حسابك.',
      ],
    },
    {
      name: ['Sign out', 'تسجيل الخروج'],
      words: 'log logout',
      says: ['Open “More”. “Sign out” stands at the end of the page.', 'افتح «المزيد». ستجد «تسجيل الخروج» في آخر الصفحة.'],
    },
  ],
};
