/*
 * Builds what is told about service centres and queue tickets, in English and in Arabic. Opening
 * hours, late closing and places are worked out from the tables of centres once, when the module
 * loads, and set into the sentences, so these follow a change in the tables. The other sentences
 * are fixed text and have to be kept in step by hand with how tickets are issued.
 */
import { timeRange } from '../../src/common/days';
import { laterHours } from '../../src/features/queue/hours';
import { whenOpen, type Advice, type Topic } from '../advice/telling';
import { centres, hours, queueServices } from './centres';

const usual = timeRange(hours.from, hours.until);
const later = timeRange(laterHours.from, laterHours.until);
/**
 * Times are compared as text, which works because 'HH:mm' has a fixed width: '20:00' > '15:00'
 * keeps Al Noor alone. Each centre kept here adds its own words to the opening hours.
 */
const longer = centres.filter(({ closes }) => closes > hours.until);

/** What people do at the counters of other bodies than the city's own. */
const errands = queueServices
  .filter(({ body }) => body !== 'QZ')
  .map(({ name, at }): Topic => {
    // Half 0 is English and half 1 Arabic, with the centres in the same order: Notary gives "Varno
    // Courts, Al Khor Service Centre". The sentences below need at least one centre; Beekeeping
    // has none, but it belongs to QZ and is left out above.
    const names = ([0, 1] as const).map(half => at.map(centre => centre.name[half]));
    return {
      name,
      says: [
        `You can do this at: ${names[0]!.join(', ')}. Take your number in the app before you leave home.`,
        `تتوفر هذه الخدمة في: ${names[1]!.join('، ')}. احجز دورك في التطبيق قبل أن تغادر المنزل.`,
      ],
    };
  });

export const advice: Advice = {
  menus: {
    centres: [
      {
        name: ['Opening hours', 'ساعات العمل'],
        words: `service centre centres مركز مراكز الخدمة ${whenOpen}`,
        says: [
          `Our service centres are open every day from ${usual[0]}.${longer.map(({ name, closes }) => ` ${name[0]} stays open until ${closes}.`).join('')}`,
          `مراكز الخدمة مفتوحة يوميًا ${usual[1]}${longer.map(({ name, closes }) => `، و${name[1]} حتى ${closes}`).join('')}.`,
        ],
      },
      { name: ['Nearest centre', 'أقرب مركز'], words: 'where service centre office near وين أين قريب', nearest: 'serviceCentre' },
      {
        name: ['Queue tickets', 'تذاكر الانتظار'],
        words: 'number wait appointment parvolo دور رقم موعد حجز بارفولو',
        says: [
          `Take your number in the app before you leave home. It is free, and for the same day: now, while the centre is open, or at a time from ${later[0]}.`,
          `احجز دورك في التطبيق قبل أن تغادر المنزل. التذكرة مجانية ولليوم نفسه: الآن خلال ساعات العمل، أو في وقت تختاره ${later[1]}.`,
        ],
      },
    ],
  },
  topics: errands,
  questions: {
    services: [
      [
        ['How do I take a number for a service centre?', 'كيف أحجز دوري في مركز خدمة؟'],
        [
          'On the home screen choose “Queue tickets”, then the service and the centre. We send a code to your mobile number, and then your number is yours. Without an identity card, take it at the centre.',
          'اختر «تذاكر الانتظار» في الشاشة الرئيسية، ثم الخدمة والمركز. نرسل رمزًا إلى هاتفك المحمول، ثم تحصل على رقمك. وإذا لم تكن لديك بطاقة هوية، فاحصل على رقمك في المركز.',
        ],
      ],
      [
        ['I can’t come. What about my queue ticket?', 'لا أستطيع الحضور. ماذا أفعل بتذكرة الانتظار؟'],
        ['Open it on your dashboard and delete it: others wait less then.', 'افتحها في «لوحتي» واحذفها ليقل وقت انتظار الآخرين.'],
      ],
    ],
  },
};
