import { lines, priced, type Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
    parks: [
      {
        name: ['Varno Frame', 'برواز فارنو'],
        words: 'ticket how much price deck museum open close time hours تذكرة كم سعر منصة متحف مفتوح يغلق',
        says: lines(
          ['Open every day from 09:00 to 21:00.', 'مفتوح يوميًا من 09:00 إلى 21:00.'],
          priced(['Adults', 'الكبار'], '45.00'),
          priced(['Children from 3 to 12', 'الأطفال من 3 إلى 12 سنة'], '20.00'),
          priced(['Families, two adults and two children', 'العائلة (شخصان وطفلان)'], '110.00'),
          [
            'Free for people of determination and one companion, under 3 and over 60.',
            'الدخول مجاني لأصحاب الهمم مع شخص مرافق، ولمن هم دون 3 سنوات أو فوق 60 سنة.',
          ],
        ),
      },
    ],
  },
};
