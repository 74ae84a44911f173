/*
 * Holds the fixed facts about the landmark, most of them as pairs of English and Arabic text.
 * entry is derived from tickets, so a price or an age range is changed in one place; weatherOn is
 * the only function and works from a table of months.
 */
import type { Pair } from '../../src/runtime/language';
import type { Position } from '../maps/ground/sheet';

// What a visit to the landmark needs to know.

export const name: Pair = ['Varno Frame', 'برواز فارنو'];
export const entrance: Position = { lat: 25.182686, lng: 55.276101 };
export const geoAddress = '3012345678';

export const hours = ['09:00', '21:00'] as const;

interface Ticket {
  kind: Pair;
  who: Pair;
  price: number;
}
export const tickets: readonly Ticket[] = [
  { kind: ['Adult', 'البالغ'], who: ['From 13 to 60 years', 'من 13 إلى 60 سنة'], price: 45 },
  { kind: ['Child', 'الطفل'], who: ['From 3 to 12 years', 'من 3 إلى 12 سنة'], price: 20 },
  { kind: ['Family', 'العائلة'], who: ['Two adults and two children', 'شخصان بالغان وطفلان'], price: 110 },
];
/** 'Child, from 3 to 12 years' */
export const entry = tickets.map(({ kind, who, price }): [who: Pair, price: number] => [
  [`${kind[0]}, ${who[0].toLowerCase()}`, `${kind[1]}، ${who[1]}`],
  price,
]);

/**
 * The advice joins these with semicolons into one sentence, so they have no full stop, unlike the
 * terms.
 */
export const free: readonly Pair[] = [
  ['Children under 3', 'الأطفال دون 3 سنوات'],
  ['Everybody over 60', 'من تجاوز 60 سنة'],
  ['People of determination, with one companion', 'أصحاب الهمم مع شخص مرافق واحد'],
];
export const terms: readonly Pair[] = [
  ['A ticket counts for the day and the hour that stand on it.', 'التذكرة صالحة لليوم والساعة المذكورين عليها.'],
  ['You can change the day until the evening before.', 'يمكن تغيير يوم الزيارة حتى مساء اليوم السابق.'],
  ['Children under 12 come with an adult.', 'يرافق شخص بالغ الأطفال دون 12 سنة.'],
  ['Large bags and food stay in the lockers at the entrance.', 'توضع الحقائب الكبيرة والأطعمة في خزائن المدخل.'],
];

/** How warm it gets in the afternoon, month by month. */
const afternoons = [24, 25, 28, 33, 38, 40, 41, 41, 39, 35, 30, 26];
/**
 * getMonth counts from 0, so the table needs twelve entries with January first. A day in January
 * gives 24 for the afternoon, 17 for the morning and 19 for the night, as text; the year and the
 * day make no difference.
 */
export function weatherOn(day: Date) {
  const afternoon = afternoons[day.getMonth()]!;
  return { morning: String(afternoon - 7), afternoon: String(afternoon), night: String(afternoon - 5) };
}
