import type { Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
    centres: [
      {
        name: ['Opening hours', 'ساعات العمل'],
        words:
          'service centre centres open close work when time today weekend sunday saturday friday مركز مراكز الخدمة مفتوح تفتح يفتح تغلق يغلق متى دوام',
        says: [
          'Our service centres are open every day from 07:30 to 15:00. Al Noor Service Centre stays open until 20:00.',
          'مراكز الخدمة مفتوحة يوميًا من 07:30 إلى 15:00، ومركز خدمة النور حتى 20:00.',
        ],
      },
      { name: ['Nearest centre', 'أقرب مركز'], words: 'where service centre office near وين أين قريب', nearest: 'serviceCentre' },
      {
        name: ['Queue tickets', 'تذاكر الانتظار'],
        words: 'number wait appointment دور رقم موعد حجز',
        says: [
          'Take your number in the app before you leave home. It is free, and you can choose a time from 07:30 to 14:30.',
          'احجز دورك في التطبيق قبل أن تغادر المنزل. التذكرة مجانية، ويمكنك اختيار موعد من 07:30 إلى 14:30.',
        ],
      },
    ],
  },
};
