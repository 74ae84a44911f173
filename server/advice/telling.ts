import { forms } from '../../src/common/texts';
import { counted, ltr, type Pair } from '../../src/runtime/language';
import { serviceNumbered, type Service } from '../catalogue/services';
import type { PlaceKind } from '../maps/places';
import { everydayWords } from '../search/words';

/** Something that people ask the chat's assistant about. */
export interface Topic {
  name: Pair;
  /** Other words for it, in both languages. */
  words?: string;
  says?: Pair;
  leadsTo?: readonly Topic[];
  /** The answer depends on where somebody is: it is the nearest place of this kind. */
  nearest?: PlaceKind;
}
/** What people ask in the help centre, and what the city answers. */
export type Question = readonly [question: Pair, answer: Pair];

/** What the help and the assistant tell of a feature: it stands in the feature's own folder, and reads the records that its screens read. */
export interface Advice {
  /** In the assistant's menus, by the menu in which people look for it. */
  menus?: Partial<Record<'centres' | 'money' | 'waste' | 'parks' | 'pets' | 'land', readonly Topic[]>>;
  /** What only those find who ask the assistant in their own words. */
  topics?: readonly Topic[];
  /** In the help centre, by the group. */
  questions?: Partial<Record<'paying' | 'requests' | 'services', readonly Question[]>>;
}

export const aed = (amount: string): Pair => [`${amount} AED`, ltr(`${amount} AED`)];
/** One fact in each line. */
export const lines = (...facts: Pair[]): Pair => [facts.map(fact => fact[0]).join('\n'), facts.map(fact => fact[1]).join('\n')];
export const priced = ([en, ar]: Pair, amount: string): Pair => [`${en}: ${aed(amount)[0]}`, `${ar}: ${aed(amount)[1]}`];
export const openFrom = ([en, ar]: Pair, from: string, to: string): Pair => [`${en}: ${from} to ${to}`, `${ar}: من ${from} إلى ${to}`];

/** What the city charges for its services; all others are free. */
export const fees: Readonly<Record<string, string>> = { 7000: '200.00', 103: '100.00', 160: '250.50', 198: '350.50' };

const timeOf = ({ time }: Service): Pair => {
  if (time === 'Immediate') return ['It is done at once.', 'الخدمة فورية.'];
  if (!Number(time)) return ['It isn’t offered now.', 'الخدمة غير متوفرة حاليًا.'];
  return [
    `It takes ${time === '1' ? 'one working day' : `${time} working days`}.`,
    `مدة الإنجاز: ${counted(Number(time), forms.workingDay)}.`,
  ];
};
const feeOf = ({ number }: Service): Pair => {
  const fee = fees[number];
  return fee ? [`The fee is ${aed(fee)[0]}.`, `الرسوم: ${aed(fee)[1]}.`] : ['It is free.', 'الخدمة مجانية.'];
};
/** What the catalogue tells of a service, and perhaps more. */
export const service = (number: string, name?: Pair, ...more: Pair[]): Topic => {
  const about = serviceNumbered(number)!;
  return {
    name: name ?? about.name,
    words: `${about.name.join(' ')} ${everydayWords[number] ?? ''}`,
    says: lines(about.description, timeOf(about), feeOf(about), ...more),
  };
};
