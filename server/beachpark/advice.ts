import { lines, priced, type Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
    parks: [
      {
        name: ['Chalets', 'الشاليهات'],
        words: 'chalet sea booking overnight how much price cost شاليه حجز بحر كم سعر تكلفة',
        says: lines(priced(['For 8 people', 'لعدد 8 أشخاص'], '1,500.00'), priced(['For 14 people', 'لعدد 14 شخصًا'], '950.00'), [
          'Book in the app, up to 90 days ahead. You have 60 minutes to pay.',
          'احجز في التطبيق قبل الموعد بما لا يزيد على 90 يومًا، ويبقى الحجز متاحًا للدفع 60 دقيقة.',
        ]),
      },
      {
        name: ['Park subscription', 'اشتراك الحديقة'],
        words: 'year family beach membership how much price سنة عائلة عضوية كم سعر',
        says: lines(
          ['A year at the beach park:', 'الاشتراك السنوي في حديقة الشاطئ:'],
          priced(['For you', 'لك'], '320.00'),
          priced(['With your family', 'لك ولعائلتك'], '640.00'),
        ),
      },
    ],
  },
  questions: {
    paying: [
      [
        ['How long can I pay for a booking?', 'كم يبقى الحجز متاحًا للدفع؟'],
        [
          'For 60 minutes. Until then the place is yours; it waits on your dashboard.',
          '60 دقيقة. يبقى المكان محجوزًا لك خلالها، وتجد الحجز في لوحة البيانات.',
        ],
      ],
    ],
  },
};
