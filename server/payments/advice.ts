import { lines, priced, type Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
    money: [
      {
        name: ['Pay a fine', 'دفع غرامة'],
        words: 'fines pay voucher violation مخالفة سند سداد تسديد',
        says: [
          'On the home screen choose “Pay”, type the number of the voucher and pay by card. Without the number you find a fine by the plate, the trade licence or the plot.',
          'اختر «الدفع» في الشاشة الرئيسية، وأدخل رقم سند الدفع، ثم ادفع بالبطاقة. وإذا لم يكن الرقم لديك، ابحث عن الغرامة برقم اللوحة أو الرخصة التجارية أو قطعة الأرض.',
        ],
      },
    ],
    waste: [
      {
        name: ['Fines for waste', 'غرامات النفايات'],
        words: 'litter dumping رمي مخالفة',
        says: lines(
          priced(['Waste beside the container', 'نفايات بجانب الحاوية'], '180.00'),
          priced(['Waste thrown from a vehicle', 'رمي نفايات من مركبة'], '500.00'),
        ),
      },
    ],
  },
  questions: {
    // oxfmt-ignore
    paying: [
      [['How do I pay a fine?', 'كيف أسدد غرامة؟'], ['On the home screen choose “Pay”, type the voucher number and pay by card. The receipt comes by e-mail.', 'اختر «الدفع» في الشاشة الرئيسية، وأدخل رقم سند الدفع، ثم ادفع بالبطاقة. يصلك الإيصال بالبريد الإلكتروني.']],
      [['I don’t know the number of my fine.', 'لا أعرف رقم غرامتي.'], ['Look for it by your plate number, your trade licence or the plot of the building.', 'يمكنك البحث عنها برقم اللوحة أو الرخصة التجارية أو قطعة أرض المبنى.']],
      [['Can I pay for somebody else?', 'هل يمكنني الدفع عن شخص آخر؟'], ['Yes. Whoever knows the voucher number can pay it.', 'نعم. يمكن لأي شخص يعرف رقم سند الدفع أن يسدده.']],
      [['Why are there 20.00 AED of fees?', 'لماذا تضاف رسوم بقيمة 20.00 AED؟'], ['A service that has a price also carries 10.00 AED of knowledge fee and 10.00 AED of innovation fee.', 'تضاف إلى الخدمات المدفوعة رسوم المعرفة بقيمة 10.00 AED ورسوم الابتكار بقيمة 10.00 AED.']],
      [['Where are my old payments?', 'أين أجد مدفوعاتي السابقة؟'], ['In the payment history, under “More”.', 'في سجل المدفوعات، ضمن «المزيد».']],
      [['I paid, but the voucher still shows.', 'دفعت، لكن سند الدفع ما زال ظاهرًا.'], ['Search for its number again: it says when it has been paid. A voucher can’t be paid twice.', 'ابحث عن رقمه مرة أخرى لمعرفة حالته. لا يمكن دفع السند مرتين.']],
      [['Can I pay with my phone’s wallet?', 'هل يمكنني الدفع بمحفظة الهاتف؟'], ['Yes, where your phone has one: it then stands among the ways to pay.', 'نعم، إذا كانت متوفرة في هاتفك، فتظهر ضمن طرق الدفع.']],
    ],
  },
};
