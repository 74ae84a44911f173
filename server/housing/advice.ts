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
    land: [
      {
        name: ['Housing plot', 'أرض سكنية'],
        words: 'citizen home reserve land مواطن بيت حجز منحة',
        says: [
          'Citizens choose their plot in the app, with the 8 digits of their reference number. A plot is held for 10 minutes while you decide.',
          'يختار المواطنون أرضهم في التطبيق باستخدام الرقم المرجعي المكون من 8 أرقام. تبقى الأرض محجوزة 10 دقائق حتى تقرر.',
        ],
      },
    ],
  },
};
