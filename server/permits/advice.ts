import { aed, lines, type Advice } from '../advice/telling';
import { applicationFee } from './fee';

export const advice: Advice = {
  menus: {
    land: [
      {
        name: ['Building permit', 'ترخيص بناء'],
        words: 'application construction villa documents رخصة طلب فيلا مستندات',
        says: lines(
          [
            'You need the site plan, the drawings of your consultant and your identity card.',
            'المستندات المطلوبة: الخارطة الموقعية ومخططات الاستشاري وبطاقة الهوية.',
          ],
          [`The fee is ${aed(applicationFee)[0]}.`, `الرسوم: ${aed(applicationFee)[1]}.`],
        ),
      },
    ],
  },
};
