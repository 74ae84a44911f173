/*
 * Answers questions about visiting the landmark with its hours, prices and free entry. All of
 * these come from the facts, so a change there reaches the advice without an edit here.
 */
import { timeRange } from '../../src/common/days';
import { lines, priced, whenOpen, type Advice } from '../advice/telling';
import { entry, free, hours, name } from './facts';

const open = timeRange(...hours);

export const advice: Advice = {
  menus: {
    parks: [
      {
        name,
        words: `ticket how much price deck museum تذكرة كم سعر منصة متحف إطار ${whenOpen}`,
        says: lines([`Open every day from ${open[0]}.`, `مفتوح يوميًا ${open[1]}.`], ...entry.map(([who, price]) => priced(who, price)), [
          `Free: ${free.map(([who]) => who).join('; ')}`,
          `الدخول مجاني: ${free.map(([, who]) => who).join('؛ ')}`,
        ]),
      },
    ],
  },
};
