/*
 * Registers the screens and models of the card hub, and the doors through which the catalogue and
 * the search open some of its cards. The imports stand inside functions, so a module is fetched
 * when its function is called. A door leads through openCard to 'Main.LandingCards_Inner', which
 * then loads the section of that card: DOC, for example, ends at the form for verifying a
 * document.
 */
import type { Doors } from '../catalogue/doors';
import type { CardName } from './cardHub';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Main.LandingCards_Inner': () => import('./LandingCards'),
  'Main.DocView': () => import('./documents/DocView'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model'), () => import('./documents/model')],
};

/**
 * Calling `card` loads nothing yet: it returns the function that does. CardName is imported as a
 * type, so it doesn't pull in cardHub at start, and a misspelt card fails to compile.
 */
const card = (name: CardName) => async () => (await import('./cardHub')).openCard(name);
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  HPG001: {
    name: ['Pay by number', 'الدفع بالرقم'],
    words: 'payment voucher bill fees invoice money owe سداد سند فاتورة رسوم فلوس',
    open: card('Pay'),
  },
  HPG002: {
    name: ['Clear your fines', 'سدد غراماتك'],
    words:
      'pay penalty violation violations ticket traffic police speeding parking littering vehicle plate company building دفع مخالفة مخالفات مرور مرورية شرطة سيارة لوحة موقف وقوف شركة مبنى',
    open: card('QZFines'),
  },
  HPG003: {
    name: ['Request status', 'حالة الطلب'],
    words: 'track follow check number progress report complaint happened answer تتبع متابعة رقم بلاغ طلبي طلباتي شكوى صار وصل رد',
    open: card('CheckStatus'),
  },
  CNT: {
    name: ['Nearest service centre', 'أقرب مركز خدمة'],
    words: 'office counter branch municipality city hall opening hours مكتب فرع بلدية دوام ساعات العمل',
    open: card('NearestCenter'),
  },
  DOC: {
    name: ['Document verification', 'التحقق من الوثائق'],
    words: 'genuine certificate paper real شهادة مستند وثيقة صحة',
    open: card('DocumentVerification'),
  },
  PRD: {
    name: ['Product registration', 'تسجيل المنتجات'],
    words: 'cosmetics soap cream barcode scan registered safe تجميل صابون كريم باركود مسح منتج مسجل',
    open: card('Belvori'),
  },
};
