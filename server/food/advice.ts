/*
 * Builds what the adviser can say about food: topics found by a name, and ready-made questions
 * with their answers. Both share the same pairs of English and Arabic text. The topics are
 * computed once on loading from the establishments and the two registers, so a row added there is
 * spoken of without a change here.
 */
import { gradeInWords, grades, type Grade } from '../../src/features/food/grades';
import type { Pair } from '../../src/runtime/language';
import { about, lines, service, type Advice } from '../advice/telling';
import { establishments } from './establishments';
import { foods, products } from './products';

const lookUp: Pair = [
  'Scan the barcode in the app, or type its number or the name of the product.',
  'امسح الباركود في التطبيق، أو أدخل رقمه أو اسم المنتج.',
];
const otherProducts: Pair = [
  'For cosmetics, soap and vitamins choose “Product registration”.',
  'لمستحضرات التجميل والصابون والفيتامينات اختر «تسجيل المنتجات».',
];
/**
 * Keeps the order in which `grades` lists its keys, and both explanations follow it. The cast is
 * needed because Object.keys returns plain strings.
 */
const letters = Object.keys(grades) as Grade[];

export const advice: Advice = {
  topics: [
    service('7010', undefined, lookUp, otherProducts),
    service('7011', undefined, ...letters.map(gradeInWords)),
    ...establishments.map(({ name, grade }) => ({ name, says: about(name, gradeInWords(grade)) })),
    ...[...foods, ...products].map(([, name]) => ({ name, says: about(name, ['this product is registered.', 'هذا المنتج مسجل.']) })),
  ],
  questions: {
    services: [
      [['Is this product registered?', 'هل هذا المنتج مسجل؟'], lines(lookUp, otherProducts)],
      [
        ['What does the grade of a restaurant mean?', 'ماذا تعني درجة المطعم؟'],
        lines(['It says how clean the last inspection has found it.', 'توضح مستوى النظافة في آخر تفتيش.'], ...letters.map(gradeInWords)),
      ],
    ],
  },
};
