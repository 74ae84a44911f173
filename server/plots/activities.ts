/*
 * Finds the businesses and other uses that are permitted on a plot. Each row of the table lists
 * the kinds of district where it may be, and a search narrows this by code or by name. The results
 * keep the order of the table.
 */
import type { Pair } from '../../src/runtime/language';
import type { Kind } from '../maps/ground/districts';
import type { Plot } from '../maps/ground/plots';
import { normalizeText } from '../writing';

interface Activity {
  /**
   * Digits kept as text, since a search compares their beginning.
   */
  code: string;
  name: Pair;
}
// oxfmt-ignore
const allowed: [code: string, english: string, arabic: string, where: Kind[]][] = [
  ['410001', 'Dwelling of one family', 'سكن عائلة واحدة', ['villas', 'old']],
  ['410002', 'Flats for families', 'شقق سكنية للعائلات', ['flats', 'centre']],
  ['410009', 'Home office without visitors', 'مكتب منزلي دون زوار', ['villas', 'flats', 'old']],
  ['471101', 'Grocery', 'بقالة', ['flats', 'centre', 'old']],
  ['471904', 'Supermarket', 'سوبرماركت', ['flats', 'centre', 'beach']],
  ['472102', 'Bakery', 'مخبز', ['flats', 'centre', 'old']],
  ['475201', 'Sale of building materials', 'بيع مواد البناء', ['works', 'harbour']],
  ['477205', 'Pharmacy', 'صيدلية', ['flats', 'centre', 'old']],
  ['477311', 'Spices and perfumes', 'بهارات وعطور', ['centre', 'old']],
  ['561001', 'Restaurant', 'مطعم', ['flats', 'centre', 'old', 'harbour', 'beach']],
  ['563002', 'Café', 'مقهى', ['flats', 'centre', 'old', 'beach', 'campus']],
  ['551001', 'Hotel', 'فندق', ['centre', 'harbour', 'beach']],
  ['552003', 'Beach club', 'نادٍ شاطئي', ['beach']],
  ['682001', 'Offices', 'مكاتب', ['centre', 'works', 'harbour']],
  ['711001', 'Office of architects and engineers', 'مكتب هندسي', ['flats', 'centre']],
  ['851002', 'Nursery', 'حضانة أطفال', ['villas', 'flats', 'campus']],
  ['854101', 'School or college', 'مدرسة أو كلية', ['campus']],
  ['910101', 'Library', 'مكتبة عامة', ['campus', 'centre']],
  ['862002', 'Doctor’s practice', 'عيادة طبية', ['flats', 'centre']],
  ['960201', 'Barber or beauty salon', 'صالون حلاقة أو تجميل', ['flats', 'centre', 'old', 'beach']],
  ['960104', 'Laundry', 'مصبغة ملابس', ['flats', 'old', 'works']],
  ['161003', 'Cutting of wood', 'تقطيع الأخشاب', ['works']],
  ['310002', 'Carpentry', 'نجارة', ['works']],
  ['251101', 'Metal workshop', 'ورشة حدادة', ['works']],
  ['452001', 'Repair of vehicles', 'إصلاح المركبات', ['works']],
  ['521002', 'Storage of building materials', 'تخزين مواد البناء', ['works', 'harbour']],
  ['521004', 'Cold store for food', 'مخزن مبرد للأغذية', ['works', 'harbour']],
  ['301201', 'Building and repair of dhows', 'بناء المراكب وإصلاحها', ['harbour', 'works']],
  ['522204', 'Boat trips', 'رحلات بحرية', ['harbour', 'beach']],
];

/** What people may do on a plot, as far as the words fit: a part of the name in either language, or how the code begins. */
export function activitiesOn({ block }: Plot, words = ''): Activity[] {
  // Goes through the same function as the names below, so that both sides are compared in one
  // form.
  const sought = normalizeText(words);
  return allowed
    .filter(([code, english, arabic, where]) => {
      // Without words everything fits. A code has to match from its start, a name anywhere: 4719
      // finds 471904, but 1904 does not.
      const fits = !sought || code.startsWith(sought) || normalizeText(english).includes(sought) || normalizeText(arabic).includes(sought);
      // The district decides even when the words fit, and a block whose use is not 'plots' allows
      // nothing. On a campus four rows remain: 563002, 851002, 854101 and 910101.
      return block.use === 'plots' && where.includes(block.kind) && fits;
    })
    .map(([code, english, arabic]) => ({ code, name: [english, arabic] }));
}
