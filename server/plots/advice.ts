/*
 * Gives the texts about land for the city's advice: a menu with the site plan and the building
 * rules, and a topic on title deeds. Fee and rules are taken from their own modules, so the
 * sentences follow when those numbers change. What is shown comes in pairs, English first and
 * Arabic second.
 */
import { arabicPlurals } from '../../src/common/texts';
import { counted, type Pair } from '../../src/runtime/language';
import { aed, lines, service, type Advice } from '../advice/telling';
import { courierFee } from './fees';
import { regulations, type Regulation } from './regulations';

/**
 * Floors are counted without the ground floor: 2, 60 and 3 would read as ground floor and 2 more,
 * up to 60% of the plot, 3 m from its edges. The Arabic side goes through counted(), because the
 * noun changes with the number.
 */
const rule = ([english, arabic]: Pair, { floors, share, setback }: Regulation): Pair => [
  `${english}: ground floor and ${floors} more, on up to ${share}% of the plot, ${setback} m from its edges.`,
  `${arabic}: طابق أرضي و${counted(floors, arabicPlurals.floor)}، على ${share}% من الأرض كحد أقصى، وعلى بعد ${setback} م من حدودها.`,
];

export const advice: Advice = {
  menus: {
    land: [
      service(
        '7000',
        ['Site plan', 'الخارطة الموقعية'],
        [
          `By courier it costs ${aed(courierFee)[0]} more. You need the number of the plot and your digital identity.`,
          `يضاف ${aed(courierFee)[1]} للتوصيل. المطلوب: رقم قطعة الأرض والهوية الرقمية.`,
        ],
      ),
      {
        name: ['What may I build?', 'ما المسموح ببنائه؟'],
        words: 'floors height villa rules regulation طوابق ارتفاع فيلا نظام',
        says: lines(rule(['Villas', 'الفلل'], regulations.villas), rule(['Flats', 'المباني السكنية'], regulations.flats), [
          'Under “Land plots” you see what holds for your own plot.',
          'تجد ما ينطبق على أرضك في «قطع الأراضي».',
        ]),
      },
    ],
  },
  topics: [
    {
      name: ['Title deed', 'سند الملكية'],
      words: 'land owner registration bought sold register مالك تسجيل أرض شراء بيع',
      says: [
        'Under “Land plots” you find a plot by its title deed. There you also register land that you have bought, with your digital identity.',
        'ابحث عن قطعة الأرض بسند الملكية في «قطع الأراضي». ومن هناك يمكنك أيضًا تسجيل الأرض التي اشتريتها، ويتطلب ذلك الهوية الرقمية.',
      ],
    },
  ],
};
