import { ltr } from '../../src/runtime/language';
import { lines, service, type Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
    land: [
      service(
        '7000',
        ['Site plan', 'الخارطة الموقعية'],
        [
          'By courier it costs 30.00 AED more. You need the number of the plot and your identity card.',
          `يضاف ${ltr('30.00 AED')} للتوصيل. المطلوب: رقم قطعة الأرض وبطاقة الهوية.`,
        ],
      ),
      {
        name: ['What may I build?', 'ما المسموح ببنائه؟'],
        words: 'floors height villa rules regulation طوابق ارتفاع فيلا نظام',
        says: lines(
          [
            'Villas: ground floor and one more, on up to 60% of the plot, 3 m from its edges.',
            'الفلل: طابق أرضي وطابق آخر، على 60% من الأرض كحد أقصى، وعلى بعد 3 م من حدودها.',
          ],
          ['Flats: ground floor and five more, on up to 70%.', 'المباني السكنية: طابق أرضي و5 طوابق، على 70% كحد أقصى.'],
        ),
      },
    ],
  },
};
