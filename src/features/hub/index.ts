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

const card = (name: CardName) => async () => (await import('./cardHub')).openCard(name);
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  HPG001: {
    name: ['Pay by number', 'الدفع بالرقم'],
    words: 'pay payment voucher fine bill fees invoice money دفع سداد سند فاتورة رسوم غرامة',
    open: card('Pay'),
  },
  HPG002: {
    name: ['Clear your fines', 'سدد غراماتك'],
    words: 'fine fines penalty violation car vehicle company building pay غرامات غرامة مخالفة سيارة مركبة شركة مبنى دفع',
    open: card('QZFines'),
  },
  HPG003: {
    name: ['Request status', 'حالة الطلب'],
    words: 'track follow ticket number progress report تتبع متابعة تذكرة رقم بلاغ طلبي',
    open: card('CheckStatus'),
  },
  CNT: {
    name: ['Nearest service centre', 'أقرب مركز خدمة'],
    words: 'office counter branch municipality مكتب فرع بلدية',
    open: card('NearestCenter'),
  },
  DOC: {
    name: ['Document verification', 'التحقق من الوثائق'],
    words: 'genuine certificate paper real شهادة مستند وثيقة صحة',
    open: card('DocumentVerification'),
  },
  PRD: {
    name: ['Product registration', 'تسجيل المنتجات'],
    words: 'cosmetics soap cream barcode safe تجميل صابون كريم باركود منتج',
    open: card('Belvori'),
  },
};
