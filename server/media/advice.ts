/*
 * Makes the city's rumours available as advice: a topic with the answers themselves, and a
 * question that leads to where they stand in the app.
 */
import type { Pair } from '../../src/runtime/language';
import { lines, type Advice } from '../advice/telling';
import { rumours } from './rumours';

const lookUp: Pair = [
  'Open “Media” and then “Authentic news”: there we answer what people say.',
  'افتح «الإعلام» ثم «الخبر اليقين»، حيث نرد على ما يقوله الناس.',
];
const send: Pair = [
  'You don’t find it there? Choose “Report a rumour”, and our team checks it.',
  'لم تجد الخبر؟ اختر «الإبلاغ عن شائعة» ليتحقق منه فريقنا.',
];

/**
 * Each rumour gives two entries, title before answer, so five rumours make ten, with `send` after
 * them.
 */
export const advice: Advice = {
  topics: [
    {
      name: ['Rumours', 'الشائعات'],
      words: 'rumor true fake false news شائعة إشاعة خبر صحيح كاذب',
      says: lines(...rumours.flatMap(({ title, answer }) => [title, answer]), send),
    },
  ],
  questions: { services: [[['Is it true what I have heard?', 'هل الخبر الذي سمعته صحيح؟'], lines(lookUp, send)]] },
};
