import { aed } from '../../src/common/amounts';
import { arabicPlurals } from '../../src/common/texts';
import { counted, type Pair } from '../../src/runtime/language';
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
/** What people ask in the help centre, and what the city answers; and other words with which they ask the assistant. */
export type Question = readonly [question: Pair, answer: Pair, words?: string];

/** What the help and the assistant tell of a feature: it stands in the feature's own folder, and reads the records that its screens read. */
export interface Advice {
  /** In the assistant's menus, by the menu in which people look for it. */
  menus?: Partial<Record<'centres' | 'money' | 'waste' | 'parks' | 'pets' | 'land', readonly Topic[]>>;
  /** What only those find who ask the assistant in their own words. */
  topics?: readonly Topic[];
  /** In the help centre, by the group. The assistant knows those of `services` only as they stand there: what people ask in their own words stands in `menus` or `topics`. */
  questions?: Partial<Record<'paying' | 'requests' | 'services', readonly Question[]>>;
}

export { aed };
/** With these words people ask when something is open. All that tells its hours has all of them: a place that lacks one leaves the answer to another. */
export const whenOpen =
  'open close work time hours today weekend sunday saturday friday مفتوح تفتح يفتح تغلق يغلق ساعات عمل دوام وقت أوقات مواعيد';
/** One fact in each line. */
export const lines = (...facts: Pair[]): Pair => [facts.map(fact => fact[0]).join('\n'), facts.map(fact => fact[1]).join('\n')];
/** All names in one line. */
export const namesOf = (things: readonly { name: Pair }[]): Pair => [
  things.map(({ name }) => name[0]).join(', '),
  things.map(({ name }) => name[1]).join('، '),
];
/** 'Name: fact' */
export const about = (name: Pair, fact: Pair): Pair => [`${name[0]}: ${fact[0]}`, `${name[1]}: ${fact[1]}`];
export const priced = (name: Pair, amount: Parameters<typeof aed>[0]) => about(name, aed(amount));

const timeOf = ({ time }: Service): Pair => {
  if (time === 'Immediate') return ['It is done at once.', 'الخدمة فورية.'];
  if (!Number(time)) return ['It isn’t offered now.', 'الخدمة غير متوفرة حاليًا.'];
  return [
    `It takes ${time === '1' ? 'one working day' : `${time} working days`}.`,
    `مدة الإنجاز: ${counted(Number(time), arabicPlurals.workingDay)}.`,
  ];
};
const feeOf = ({ fee }: Service): Pair =>
  fee ? [`The fee is ${aed(fee)[0]}.`, `الرسوم: ${aed(fee)[1]}.`] : ['It is free.', 'الخدمة مجانية.'];
/** What the catalogue tells of a service, and perhaps more. */
export const service = (number: string, name?: Pair, ...more: Pair[]): Topic => {
  const about = serviceNumbered(number)!;
  return {
    name: name ?? about.name,
    words: `${about.name.join(' ')} ${everydayWords[number] ?? ''}`,
    says: lines(about.description, timeOf(about), feeOf(about), ...more),
  };
};
