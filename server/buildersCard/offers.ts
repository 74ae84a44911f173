/*
 * Defines an age limit and a fixed table of offers by category, with titles in English and Arabic.
 * The table is written as short rows, and `of` turns them into full objects once, when the module
 * loads, so that readers find finished titles and telephone numbers in the order written here.
 */
import type { Pair } from '../../src/runtime/language';

/** Citizens can have the card from this age on. */
export const adultAt = 18;

interface Offer {
  title: Pair;
  percent: number;
  telephone: string;
}
interface Category {
  /** The newest kind has none yet. */
  name?: Pair;
  picture: string;
  /**
   * May be empty, as for the gardens.
   */
  offers: Offer[];
}
/**
 * Only the last digits of the telephone number; being a number, it would lose a leading zero.
 */
type Offered = [en: string, ar: string, percent: number, telephone: number];
/**
 * Takes any number of rows, even none. The row with 12 and 3201 becomes an offer of 12 percent,
 * whose telephone is the fixed prefix with 3201 joined on as text.
 */
const of = (picture: string, name: Pair | undefined, ...offered: Offered[]): Category => ({
  name,
  picture,
  offers: offered.map(([en, ar, percent, telephone]) => ({ title: [en, ar], percent, telephone: `+9714000${telephone}` })),
});

// oxfmt-ignore
export const categories: readonly Category[] = [
  of('bricks', ['Building materials', 'مواد البناء'],
    ['Cement and blocks', 'الإسمنت والطابوق', 12, 3201], ['Sand and gravel, delivered', 'الرمل والحصى مع التوصيل', 10, 3202], ['Steel bars', 'حديد التسليح', 7, 3203]),
  of('paints', ['Paints', 'الأصباغ'],
    ['Paint for inside and outside', 'أصباغ داخلية وخارجية', 25, 3204], ['A painter for your whole home', 'صباغة المنزل بالكامل', 15, 3205]),
  of('tiles', ['Floors and tiles', 'الأرضيات والبلاط'],
    ['Marble and granite', 'الرخام والغرانيت', 20, 3206], ['Bathroom tiles', 'بلاط الحمامات', 18, 3207]),
  of('kitchen', ['Kitchens', 'المطابخ'],
    ['Fitted kitchens', 'مطابخ تفصيل', 20, 3208], ['Ovens and fridges', 'أفران وثلاجات', 15, 3209]),
  of('lamps', ['Lighting', 'الإنارة'],
    ['Lamps for garden and gate', 'مصابيح للحديقة والبوابة', 30, 3210]),
  of('sofa', ['Furniture', 'الأثاث'],
    ['Sofas and majlis seats', 'كنب ومجالس', 25, 3211], ['Beds and wardrobes', 'أسرّة وخزائن', 20, 3212]),
  of('cooling', ['Air conditioning', 'التكييف'],
    ['Cooling for a villa, installed', 'تكييف الفلل مع التركيب', 14, 3213], ['A yearly service', 'صيانة سنوية', 35, 3214]),
  of('lift', undefined,
    ['Home lifts for up to four floors', 'مصاعد منزلية حتى أربعة طوابق', 10, 3215]),
  of('garden', ['Gardens', 'الحدائق']), // opens in spring
];
