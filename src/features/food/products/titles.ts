import type { Pair } from '../../../runtime';

// What heads the pages of each register.
export const belvori: Pair = ['Belvori', 'Belvori'];
export const foodInquiry: Pair = ['Food Product Inquiry', 'الاستعلام عن منتج غذائي'];
