/*
 * Supplies the advice on the builder's card in English and Arabic, with the words it goes by. The
 * age and the highest discount come from the offers, so the text follows when they change.
 */
import type { Advice } from '../advice/telling';
import { adultAt, categories } from './offers';

/**
 * Worked out once at load, over the offers of all categories together.
 */
const most = Math.max(...categories.flatMap(({ offers }) => offers.map(({ percent }) => percent)));

export const advice: Advice = {
  menus: {
    land: [
      {
        name: ['Builder’s card', 'بطاقة البناء'],
        words: 'trevik discount offers build furnish citizen خصم عروض بناء تأثيث مواطن',
        says: [
          `With the builder’s card citizens over ${adultAt} pay up to ${most}% less for building and furnishing their home. You get it in the app with your identity card and a code.`,
          `توفر بطاقة البناء للمواطنين الذين تزيد أعمارهم على ${adultAt} عامًا خصومات تصل إلى ${most}% على بناء المنزل وتأثيثه. يمكنك الحصول عليها في التطبيق باستخدام بطاقة الهوية ورمز التحقق.`,
        ],
      },
    ],
  },
};
