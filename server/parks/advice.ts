/*
 * Builds the advice about parks from the shared list of parks, so that hours and prices follow it.
 * Hours, prices and the free parks are worked out once, when the module loads, and then put into
 * menus and topics as English and Arabic pairs.
 */
import { about, lines, namesOf, service, whenOpen, type Advice } from '../advice/telling';
import { feeInWords, parks, priceInWords } from './parks';
import { price } from './playground';

/**
 * A Map keeps one entry for each English text of hours, so parks that open alike share a line.
 */
const hours = [...new Map(parks.map(({ open }) => [open[0], open])).values()].map(hours =>
  about(namesOf(parks.filter(({ open }) => open[0] === hours[0])), hours),
);
/** What an ordinary visitor pays, then all others. */
const prices = parks.flatMap(({ name, fees: [usual, ...others] }) => {
  // Parks without fees are left out here and named together under “Free”.
  if (!usual) return [];
  const all = [priceInWords(usual[1]), ...others.map(feeInWords)];
  return [about(name, [all.map(([fee]) => fee).join('; '), all.map(([, fee]) => fee).join('؛ ')])];
});
const free = parks.filter(({ fees }) => !fees.length);

export const advice: Advice = {
  menus: {
    parks: [
      {
        name: ['Park hours', 'مواعيد الحدائق'],
        words: `beach garden حديقة شاطئ ${whenOpen}`,
        says: lines(...hours),
      },
      {
        name: ['Entry prices', 'أسعار الدخول'],
        words: 'ticket cost price park beach garden fee children how much تذكرة كم سعر رسوم أطفال',
        says: lines(...prices, about(['Free', 'الدخول مجاني'], namesOf(free))),
      },
    ],
  },
  topics: [
    { ...service('4208'), says: about(['An hour on a playground or a pitch', 'ساعة في ملعب'], price) },
    {
      name: ['Nearest park', 'أقرب حديقة'],
      words: 'beach garden شاطئ',
      says: ['On the home screen choose “Parks”: there you find them all.', 'اختر «الحدائق» في الشاشة الرئيسية لعرض جميع الحدائق.'],
    },
  ],
};
