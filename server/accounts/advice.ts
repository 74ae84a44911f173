import type { Advice } from '../advice/telling';

export const advice: Advice = {
  topics: [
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
  ],
};
