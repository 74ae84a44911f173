/** What people agree to, as the app and the city's web site show it. */
interface Entry {
  /**
   * Heading and body each come in both languages. All four fields are required, so an entry that
   * lacks a translation doesn't pass the type check.
   */
  HeaderEN: string;
  HeaderAR: string;
  /**
   * One run of plain text: the entries below hold neither markup nor line breaks.
   */
  BodyEN: string;
  BodyAR: string;
}
/**
 * The sentence on deleting an account refers to the profile in the app, so it has to change if
 * that moves.
 */
export const terms: Entry[] = [
  {
    HeaderEN: 'Using the app',
    HeaderAR: 'استخدام التطبيق',
    BodyEN:
      'The app offers the services of the City Administration to residents and visitors. Please give correct details: a request with wrong details can’t be processed.',
    BodyAR: 'يقدم التطبيق خدمات البلدية للمقيمين والزوار. يرجى إدخال بيانات صحيحة، إذ لا يمكن إنجاز طلب ببيانات غير صحيحة.',
  },
  {
    HeaderEN: 'Fees and payments',
    HeaderAR: 'الرسوم والمدفوعات',
    BodyEN: 'Fees are shown before you pay. A payment counts when you have received its receipt. Refunds go back the way they came.',
    BodyAR: 'تظهر الرسوم قبل الدفع. يكتمل الدفع باستلام الإيصال، ويعاد المبلغ المسترد بالطريقة نفسها التي دُفع بها.',
  },
  {
    HeaderEN: 'Your account',
    HeaderAR: 'حسابك',
    BodyEN: 'Keep your password to yourself. You can delete your account in your profile at any time.',
    BodyAR: 'احتفظ بكلمة المرور لنفسك. يمكنك حذف حسابك من ملفك الشخصي في أي وقت.',
  },
];
/**
 * These are promises about what the server does with requests, positions and personal details.
 * Whoever changes what is kept or read has to change the words here too, and in both languages.
 */
export const policy: Entry[] = [
  {
    HeaderEN: 'What we keep',
    HeaderAR: 'ما نحتفظ به',
    BodyEN: 'We keep what you send with a request, and only for as long as the law asks for it.',
    BodyAR: 'نحتفظ بما ترسله مع طلبك، وللمدة التي يطلبها القانون فقط.',
  },
  {
    HeaderEN: 'Your location',
    HeaderAR: 'موقعك',
    BodyEN: 'Your position is read only when a service needs it, such as to find the nearest centre, and is never followed.',
    BodyAR: 'يُقرأ موقعك فقط عندما تحتاجه الخدمة، كإيجاد أقرب مركز، ولا يتم تتبعه أبدًا.',
  },
  {
    HeaderEN: 'Your rights',
    HeaderAR: 'حقوقك',
    BodyEN: 'You can ask what we know about you, correct it and have it deleted. Write to us through the help page.',
    BodyAR: 'يمكنك أن تسأل عما نعرفه عنك وأن تصححه وأن تطلب حذفه. راسلنا من صفحة المساعدة.',
  },
];
