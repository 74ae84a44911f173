/*
 * Declares the objects that the help feature works with and the server actions that it calls.
 * `Help` stands for one visit, and the `feedback` and `Support` forms point to it, so that a form
 * can be found again from its visit. Questions, terms and policies come from the server as lists
 * whose records carry both languages side by side. Attributes are declared by kind, such as
 * `text`, `flag` or `choice`, with `secret` around the attachments and the key.
 */
import { choice, domain, flag, local, number, one, secret, serverAction, some, text } from '../../runtime/objects';

/** Which part of the help and contact screens is shown. */
export class Help extends domain('Main.Help') {
  /**
   * At most one of the five flags from here to `isContactUs` is meant to be up. `choose` in
   * `centre.ts` keeps to this by setting them together; raising one by itself would leave the
   * earlier one up, and two doors would be marked.
   */
  IsFeedback = flag;
  IsChat = flag;
  IsFaq = flag;
  IsSupport = flag;
  isContactUs = flag;
  widgetVisible = flag;
  /** The keyboard is up, and the screen spares its heading. */
  kbVisible = flag;
  UrlHolder = text;
}

/**
 * A key such as `Complaint` is the value that is kept; the pair beside it is the caption, English
 * first.
 */
const commentTypes = {
  Suggestion: ['Suggestion', 'اقتراح'],
  Compliment: ['Compliment', 'إشادة'],
  Complaint: ['Complaint', 'شكوى'],
  Inquiry: ['Inquiry', 'استفسار'],
} as const;

/** The areas of the app that feedback can be about. */
export const areas = {
  Search_and_Enquire: ['Search and inquiries', 'البحث والاستفسار'],
  Check_and_Pay: ['Fines and payments', 'الغرامات والدفع'],
  Start_your_day: ['Home screen', 'الشاشة الرئيسية'],
  Find_Your_Way: ['Maps and addresses', 'الخرائط والعناوين'],
  Happiness: ['Happiness meter', 'مؤشر السعادة'],
  Plan_your_Visit: ['Parks and sights', 'الحدائق والمعالم'],
  Services: ['Services', 'الخدمات'],
  Media: ['News and media', 'الأخبار والإعلام'],
  Personalization: ['My account', 'حسابي'],
  Others: ['Something else', 'موضوع آخر'],
} as const;

/** A person's comment on one area of the app. */
export class feedback extends domain('Main.feedback') {
  Name_user = text;
  Email = text;
  Mobile = text;
  CommentType = choice(commentTypes);
  /**
   * Decides which of the choices below counts. An area added to `areas` also needs its entry in
   * `subCategories`, or that record no longer compiles.
   */
  SelectApp = choice(areas);
  /**
   * The ten choices from here to `Others` belong to one area each. A pick left behind under
   * another area doesn't matter for sending, because checking and mailing read the attribute of
   * the chosen area.
   */
  SearchAndEnquire = choice({
    Results: ['Search results', 'نتائج البحث'],
    Voice_and_photo: ['Voice and photo search', 'البحث بالصوت والصورة'],
    Request_status: ['Request status', 'حالة الطلب'],
    Documents: ['Verification of documents', 'التحقق من الوثائق'],
  });
  CheckAndPay = choice({
    Fines: ['Fines', 'الغرامات'],
    Vouchers: ['Vouchers', 'سندات الدفع'],
    Instalments: ['Instalments', 'التقسيط'],
    Receipts: ['Receipts', 'الإيصالات'],
  });
  StartYourDay = choice({ Cards: ['Service cards', 'بطاقات الخدمات'], Speed: ['Speed', 'السرعة'], Look: ['Look', 'المظهر'] });
  FindYourWay = choice({
    Addresses: ['Geo-addresses', 'العناوين الجغرافية'],
    Plots: ['Plots of land', 'قطع الأراضي'],
    Directions: ['Directions', 'الاتجاهات'],
    Centres: ['Service centres', 'مراكز الخدمة'],
  });
  Happiness = choice({ Vote: ['Vote', 'التصويت'], Questions: ['Questions', 'الأسئلة'] });
  PlanYourVisit = choice({
    Opening_hours: ['Opening hours', 'ساعات العمل'],
    Bookings: ['Bookings', 'الحجوزات'],
    Events: ['Events', 'الفعاليات'],
    Park_maps: ['Park maps', 'خرائط الحدائق'],
  });
  Services = choice({
    New_request: ['New request', 'طلب جديد'],
    Photos: ['Photos and attachments', 'الصور والمرفقات'],
    Time_to_serve: ['Time to serve', 'مدة الإنجاز'],
  });
  Media = choice({ News: ['News', 'الأخبار'], Rumours: ['Rumours', 'الشائعات'], Dictionary: ['Dictionary', 'القاموس'] });
  Personalization = choice({
    Sign_in: ['Sign-in', 'تسجيل الدخول'],
    Favourites: ['Favourites', 'المفضلة'],
    Notifications: ['Notifications', 'الإشعارات'],
    Language: ['Language', 'اللغة'],
  });
  /**
   * Has a single option, which `DSS_Feedback` fills in ahead, so the sub-category check passes for
   * this area without a further pick.
   */
  Others = choice({ Others: ['Others', 'أخرى'] });
  Comment = text;
  /** Slid to by a person, not by a machine. */
  RandomNumber = number;
  /**
   * Checked against `RandomNumber` by `wrongSlide` before the form is sent.
   */
  SlideNum = number;
  /**
   * Set anew by `isFilled` on each try to send, so it goes down again once the fields are fine.
   */
  HasValidationError = flag;
  /**
   * Up while the mail is being sent, and left up when it went.
   */
  IsDisable = flag;
  /**
   * The attachment, its type and its file name come in two sets, the second for audio; the sender
   * copies the six values unchanged into the mail request.
   */
  EmailAttachment = secret(text);
  ContentType = text;
  FileName = text;
  AudioEmailAttachment = secret(text);
  AudioContentType = text;
  AudioFileName = text;
  /**
   * Set when the form is created; it ties the form to its visit, from which `child(help,
   * feedback)` looks it up.
   */
  feedback_Help = local(one(() => Help));
}

/** A technical problem that a person reports. */
export class Support extends domain('Main.Support') {
  /**
   * Spelled with a capital U, unlike `Name_user` in `feedback`, so `isSenderFine` has to be told
   * the attribute's name.
   */
  Name_User = text;
  Email = text;
  Mobile = text;
  Subject = text;
  Issue = text;
  HasValidationError = flag;
  IsDisable = flag;
  EmailAttachment = secret(text);
  ContentType = text;
  FileName = text;
  Support_Help = local(one(() => Help));
}

/** A group of questions; `AppHide` is up while it is unfolded. */
export class FAQMainNP extends domain('Main.FAQMainNP') {
  /**
   * The key by which the group's questions and their number are asked for.
   */
  AppId = text;
  AppType = text;
  AppTypeAr = text;
  AppHide = flag;
  /**
   * Filled in by `DS_FAQCount` after the groups have come; when that call fails, it keeps the
   * value it had.
   */
  Count = number;
}
/** A question; `Hide` is up while its answer shows. */
export class FAQCommonNP extends domain('Main.FAQCommonNP') {
  QuestionEN = text;
  AnswerEN = text;
  QuestionAR = text;
  AnswerAR = text;
  Hide = flag;
}
/**
 * Takes a list of groups as well as returning one; `DS_FAQMain` passes an empty list.
 */
export const Sub_FAQMain = serverAction(
  'Main.Sub_FAQMain',
  { FAQMainNPList: some(() => FAQMainNP) },
  some(() => FAQMainNP),
);
export const Sub_FAQCommon = serverAction(
  'Main.Sub_FAQCommon',
  { FAQCommonNPList: some(() => FAQCommonNP), AppId: text },
  some(() => FAQCommonNP),
);
export const Sub_FAQCount = serverAction('Main.Sub_FAQCount', { AppId: text }, number);

export class HappinessMeter extends domain('Main.HappinessMeter') {
  URL = text;
  secretKey = secret(text);
}

/** The government's interactive platform in one language. */
export class UIP extends domain('Main.UIP') {
  Language = text;
  url = text;
}
/**
 * The address comes without a language; `UIP` in `platform.ts` puts `en` or `ar` at its end.
 */
export const GET_UIPURL = serverAction('Main.GET_UIPURL', {}, text);

// What people agree to.
export class TermsAndCondition_2 extends domain('Main.TermsAndCondition_2') {
  HeaderEN = text;
  BodyEN = text;
  HeaderAR = text;
  BodyAR = text;
}
export class PrivacyPolicy_2 extends domain('Main.PrivacyPolicy_2') {
  HeaderEN = text;
  BodyEN = text;
  HeaderAR = text;
  BodyAR = text;
}
export const TC_RetM = serverAction(
  'Main.TC_RetM',
  {},
  some(() => TermsAndCondition_2),
);
export const PP_RetM = serverAction(
  'Main.PP_RetM',
  {},
  some(() => PrivacyPolicy_2),
);
