import type { Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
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
