/*
 * Gives the advice about paying fines, about waste fines and about the fees added to a service.
 * The amounts are read from the vouchers and the waste fines when the module loads, so the texts
 * quote the same figures as those tables. Each text is an English and Arabic pair, and amounts are
 * pairs too, of which each sentence takes its own half.
 */
import type { Pair } from '../../src/runtime/language';
import { aed, lines, priced, type Advice } from '../advice/telling';
import { serviceFees } from './vouchers';
import { wasteFines } from './wasteFines';

const [knowledge, innovation] = [aed(serviceFees.knowledge), aed(serviceFees.innovation)];
/**
 * Added as numbers before being put into words, since aed gives texts that can't be summed.
 */
const both = aed(serviceFees.knowledge + serviceFees.innovation);

/**
 * Used twice: as the whole answer in the money menu, and as the first part of the answer to the
 * bare word “Violation”, where the way to report one follows.
 */
const payFine: Pair = [
  'On the home screen choose “Pay instantly”, type the number of the voucher and pay by card. Without the number you find a fine by the plate, the trade licence or the plot.',
  'اختر «ادفع فورًا» في الشاشة الرئيسية، وأدخل رقم سند الدفع، ثم ادفع بالبطاقة. وإذا لم يكن الرقم لديك، ابحث عن الغرامة برقم اللوحة أو الرخصة التجارية أو قطعة الأرض.',
];

/**
 * The waste menu makes one line for each entry of wasteFines, in the order of that table, so a
 * fine added there appears here by itself. In the questions, [0] of an amount belongs in the
 * English sentence and [1] in the Arabic one; some questions carry a third text after the answer.
 */
export const advice: Advice = {
  menus: {
    money: [
      {
        name: ['Pay a fine', 'دفع غرامة'],
        words: 'fines pay voucher violation parking speeding traffic credit card مخالفة مخالفات مرور موقف سند سداد تسديد بطاقة ائتمان',
        says: payFine,
      },
    ],
    waste: [
      {
        name: ['Fines for waste', 'غرامات النفايات'],
        words: 'litter dumping رمي مخالفة',
        says: lines(...Object.values(wasteFines).map(([offence, fine]) => priced(offence, fine))),
      },
    ],
  },
  // Whoever says no more than that has one to pay, or wants to report one.
  topics: [
    {
      name: ['Violation', 'مخالفة'],
      says: lines(payFine, [
        'To report a violation, search for it in a word, such as “noise”.',
        'للإبلاغ عن مخالفة، ابحث عنها بكلمة مثل «إزعاج».',
      ]),
    },
  ],
  questions: {
    // oxfmt-ignore
    paying: [
      [['How do I pay a fine?', 'كيف أسدد غرامة؟'], ['On the home screen choose “Pay instantly”, type the voucher number and pay by card. The receipt comes by e-mail.', 'اختر «ادفع فورًا» في الشاشة الرئيسية، وأدخل رقم سند الدفع، ثم ادفع بالبطاقة. يصلك الإيصال بالبريد الإلكتروني.']],
      [['I don’t know the number of my fine.', 'لا أعرف رقم غرامتي.'], ['Look for it by your plate number, your trade licence or the plot of the building.', 'يمكنك البحث عنها برقم اللوحة أو الرخصة التجارية أو قطعة أرض المبنى.'], 'مخالفة'],
      [['Can I pay for somebody else?', 'هل يمكنني الدفع عن شخص آخر؟'], ['Yes. Whoever knows the voucher number can pay it.', 'نعم. يمكن لأي شخص يعرف رقم سند الدفع أن يسدده.']],
      [[`Why are there ${both[0]} of fees?`, `لماذا تضاف رسوم بقيمة ${both[1]}؟`], [`A service that has a price also carries ${knowledge[0]} of knowledge fee and ${innovation[0]} of innovation fee.`, `تضاف إلى الخدمات ذات الرسوم رسوم المعرفة بقيمة ${knowledge[1]} ورسوم الابتكار بقيمة ${innovation[1]}.`]],
      [['Where are my old payments?', 'أين أجد مدفوعاتي السابقة؟'], ['In the payment history, under “More”.', 'في سجل المدفوعات، ضمن «المزيد».'], 'receipt history إيصال وصل'],
      [['I paid, but the voucher still shows.', 'دفعت، لكن سند الدفع ما زال ظاهرًا.'], ['Search for its number again: it says when it has been paid. A voucher can’t be paid twice.', 'ابحث عن رقمه مرة أخرى لمعرفة حالته. لا يمكن دفع السند مرتين.']],
      [['Can I pay with my phone’s wallet?', 'هل يمكنني الدفع بمحفظة الهاتف؟'], ['Yes, where your phone has one: it then stands among the ways to pay.', 'نعم، إذا كانت متوفرة في هاتفك، فتظهر ضمن طرق الدفع.']],
    ],
  },
};
