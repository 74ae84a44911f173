/*
 * Supplies the advice about the housing fee, with an example reckoned by the same monthlyFee as
 * the real accounts, so text and bills agree.
 */
import { aed } from '../../src/common/amounts';
import type { Advice } from '../advice/telling';
import { monthlyFee, share } from './facts';

const rent = 90_000;
/**
 * For 90,000 a year the example says 300 a month; both amounts are pairs, English first.
 */
const [yearly, monthly] = [aed(rent), aed(monthlyFee(rent))];

export const advice: Advice = {
  menus: {
    money: [
      {
        name: ['Housing fee', 'رسوم السكن'],
        words: 'rent tenant tenancy contract monthly إيجار مستأجر عقد',
        says: [
          `The housing fee is ${share.percent}% of the yearly rent, in ${share.parts} monthly parts. For a rent of ${yearly[0]} that is ${monthly[0]} a month. In the app you see whose account it is, and ask us to correct it.`,
          `رسوم السكن ${share.percent}% من الإيجار السنوي، وتُدفع على ${share.parts} شهرًا. إذا كان الإيجار ${yearly[1]}، تبلغ الرسوم ${monthly[1]} شهريًا. يمكنك في التطبيق معرفة صاحب الحساب وطلب تصحيح بياناته.`,
        ],
      },
    ],
  },
};
