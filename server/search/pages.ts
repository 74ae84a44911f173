import type { Searched } from './matching';

/** A page of the app that the search knows: the app opens it by its id. */
export interface PageHit extends Searched {
  id: string;
  /** The part of the app to which it belongs. */
  app: string;
}

const page = (id: string, app: string, en: string, ar: string, words: string): PageHit => ({ id, app, name: [en, ar], words });

export const pageHits: readonly PageHit[] = [
  page('HPG001', 'Home', 'Pay by number', 'الدفع بالرقم', 'pay payment voucher fine bill fees invoice money دفع سداد سند فاتورة رسوم غرامة'),
  page('HPG002', 'Home', 'Clear your fines', 'سدد غراماتك', 'fine fines penalty violation car vehicle company building pay غرامات غرامة مخالفة سيارة مركبة شركة مبنى دفع'),
  page('HPG003', 'Home', 'Request status', 'حالة الطلب', 'track follow ticket number progress report تتبع متابعة تذكرة رقم بلاغ طلبي'),
  page('HPG004', 'Home', 'Building project status', 'حالة مشروع البناء', 'permit application construction villa architect ترخيص معاملة فيلا بناء مهندس'),
  page('DOC001', 'Home', 'Document verification', 'التحقق من الوثائق', 'genuine certificate paper real شهادة مستند وثيقة صحة'),
  page('PMZ001', 'Pimzo', 'Pet services', 'خدمات الحيوانات الأليفة', 'adopt adoption dog cat vet clinic shelter تبني كلب قطة عيادة بيطري مأوى حيوان'),
  page('ZMR001', 'Zenmorida', 'Land plots', 'قطع الأراضي', 'plot site plan regulation map land قطعة ارض خارطة موقعية نظام خريطة'),
  page('DVR001', 'Dovrela', 'Housing plots', 'أراضي الإسكان', 'reserve home citizen grant house land حجز بيت مواطن منحة سكن ارض'),
  page('KWB002', 'Al_Sorvel', 'Book a chalet by the sea', 'احجز شاليه على البحر', 'beach park sorvel overnight شاطئ حديقة السورفيل حجز'),
  page('KWB003', 'Al_Sorvel', 'Subscribe to the beach park', 'اشترك في حديقة الشاطئ', 'subscription sorvel yearly pass family اشتراك السورفيل سنوي عائلة'),
  page('KWB004', 'Al_Sorvel', 'Book a place at the beach park', 'احجز مكانًا في حديقة الشاطئ', 'barbecue grill pitch stage sorvel facility شواء ملعب مسرح السورفيل مرافق حجز'),
  page('QZF002', 'QZ247', 'Your housing fee', 'رسوم سكنك', 'rent bill tenant ejari ايجار فاتورة مستأجر'),
  page('QZF003', 'QZ247', 'Book a playground', 'احجز ملعبًا', 'football pitch children play booking كرة اطفال لعب حجز'),
  page('QZF004', 'QZ247', 'Visit a park with your class', 'زيارة حديقة مع صفك', 'school students trip children reservation مدرسة طلاب رحلة اطفال حجز'),
  page('PRK001', 'Parks', 'Parks and beaches', 'الحدائق والشواطئ', 'park beach garden entry hours lake museum حديقة شاطئ بحيرة متحف دخول'),
  page('CNT001', 'Centres', 'Nearest service centre', 'أقرب مركز خدمة', 'office counter branch municipality مكتب فرع بلدية'),
  page('ADR001', 'Tolvar', 'Find an address', 'ابحث عن عنوان', 'geo-address map building number street location عنوان جغرافي خريطة مبنى شارع موقع'),
  page('PRD001', 'Belvori', 'Product registration', 'تسجيل المنتجات', 'cosmetics soap cream barcode safe تجميل صابون كريم باركود منتج'),
  page('TRV001', 'Trevik', 'Builder’s card', 'بطاقة البناء', 'discount build home citizen تخفيض خصم بيت مواطن'),
  page('NWS001', 'Media', 'News and rumours', 'الأخبار والشائعات', 'media articles dictionary true اعلام مقالات قاموس خبر شائعة'),
  page('MOM001', 'More', 'Happiness meter', 'مؤشر السعادة', 'vote happy rate satisfied تصويت رأي تقييم رضا'),
  page('MOM002', 'More', 'Feedback', 'ملاحظاتك', 'suggestion complaint idea opinion اقتراح شكوى فكرة رأي'),
  page('MOM003', 'More', 'Chat with us', 'تحدث معنا', 'agent talk help assistant موظف محادثة دردشة مساعدة'),
  page('MOM004', 'More', 'Questions and answers', 'الأسئلة الشائعة', 'faq help how سؤال مساعدة'),
  page('MOM005', 'More', 'Support', 'الدعم الفني', 'help problem app error bug مساعدة مشكلة خطأ تطبيق'),
  page('MOM006', 'More', 'Favourite services', 'الخدمات المفضلة', 'favorites favourites saved heart محفوظة قلب'),
  page('MOM007', 'More', 'Rate the app', 'قيّم التطبيق', 'stars store review نجوم متجر تقييم'),
  page('MOM008', 'More', 'App walkthrough', 'استعراض التطبيق', 'introduction tour new تعريف جولة جديد'),
  page('MOM009', 'More', 'About the app', 'حول التطبيق', 'version who information نسخة معلومات'),
  page('MOM010', 'More', 'Terms and conditions', 'الشروط والأحكام', 'rules legal قواعد قانون'),
  page('MOM011', 'More', 'Privacy policy', 'سياسة الخصوصية', 'data personal بيانات شخصية'),
  page('MOM012', 'More', 'Contact us', 'اتصل بنا', 'phone call telephone mail email number هاتف اتصال رقم بريد'),
];
