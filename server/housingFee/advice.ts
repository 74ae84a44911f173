import { ltr } from '../../src/runtime/language';
import type { Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
    money: [
      {
        name: ['Housing fee', 'رسوم السكن'],
        words: 'rent tenant monthly إيجار مستأجر',
        says: [
          'The housing fee is 4% of the yearly rent, in 12 monthly parts. For a rent of 90,000.00 AED that is 300.00 AED a month.',
          `رسوم السكن 4% من الإيجار السنوي، وتُدفع على 12 شهرًا. إذا كان الإيجار ${ltr('90,000.00 AED')}، تبلغ الرسوم ${ltr('300.00 AED')} شهريًا.`,
        ],
      },
    ],
  },
};
