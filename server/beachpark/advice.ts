/*
 * Builds the beach park's advice: two topics for the parks menu and a question about paying for a
 * booking. Fares, fees, the booking horizon and the time to pay come from the modules that define
 * them and are put into the texts on loading, so a change there needs no edit here. In each pair
 * English stands first, Arabic second.
 */
import { arabicPlurals } from '../../src/common/texts';
import { daysAhead } from '../../src/features/beachpark/booking/stay';
import { totalFee } from '../../src/features/beachpark/subscription/fees';
import { counted } from '../../src/runtime/language';
import { lines, priced, type Advice } from '../advice/telling';
import { paymentWindow } from '../dashboard/records';
import { chalets } from './places';

/**
 * For the Arabic texts only, where the noun's form depends on the number; the English ones insert
 * the bare number before “minutes”.
 */
const minutesToPay = counted(paymentWindow, arabicPlurals.minute);
/** One for each size. */
const chaletPrices = [...new Map(chalets.map(({ details }) => [details.people, details.fare!]))].map(([people, fare]) =>
  priced([`For ${people} people`, `لعدد ${counted(people, arabicPlurals.person)}`], Number(fare)),
);

/**
 * `chaletPrices` is keyed by the number of people: if two chalets for 8 had different fares, the
 * later one's would be told.
 */
export const advice: Advice = {
  menus: {
    parks: [
      {
        name: ['Chalets', 'الشاليهات'],
        words: 'chalet sea booking overnight how much price cost شاليه حجز بحر كم سعر تكلفة',
        says: lines(...chaletPrices, [
          `Book in the app, up to ${daysAhead} days ahead. You have ${paymentWindow} minutes to pay.`,
          `يمكنك الحجز في التطبيق حتى ${counted(daysAhead, arabicPlurals.day, true)} مقدمًا، ويبقى الحجز متاحًا للدفع ${minutesToPay}.`,
        ]),
      },
      {
        name: ['Park subscription', 'اشتراك الحديقة'],
        words: 'year family beach membership how much price سنة عائلة عضوية كم سعر',
        says: lines(
          ['A year at the beach park:', 'الاشتراك السنوي في حديقة الشاطئ:'],
          priced(['For you', 'لك'], totalFee([])),
          priced(['With your family', 'لك ولعائلتك'], totalFee([0])),
        ),
      },
    ],
  },
  questions: {
    paying: [
      [
        ['How long can I pay for a booking?', 'كم يبقى الحجز متاحًا للدفع؟'],
        [
          `For ${paymentWindow} minutes. Until then the place is yours; it waits on your dashboard.`,
          `${minutesToPay}. يبقى المكان محجوزًا لك خلالها، وتجد الحجز في «لوحتي».`,
        ],
      ],
    ],
  },
};
