/*
 * Holds two texts, on finding a word of the dialect and on suggesting one, and gives both to a
 * topic and to a help question. A change to either text changes both answers.
 */
import type { Pair } from '../../src/runtime/language';
import { lines, type Advice } from '../advice/telling';

/**
 * English stands first and Arabic second.
 */
const lookUp: Pair = [
  'Open “Media” and then “Quoravel”, the dictionary of the dialect. Many words can be heard there.',
  'افتح «الإعلام» ثم قاموس اللهجة Quoravel. ويمكنك الاستماع إلى كثير من الكلمات.',
];
const suggest: Pair = ['Is a word missing? Suggest it there.', 'لم تجد الكلمة؟ يمكنك اقتراح إضافتها في القاموس نفسه.'];

export const advice: Advice = {
  topics: [
    {
      name: ['Words of the dialect', 'كلمات اللهجة'],
      words: 'quoravel dictionary meaning mean emirati قاموس اقتراح معنى كلمة لهجة',
      says: lines(lookUp, suggest),
    },
  ],
  questions: { services: [[['What does this word of the dialect mean?', 'ما معنى هذه الكلمة من اللهجة؟'], lines(lookUp, suggest)]] },
};
