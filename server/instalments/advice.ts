/*
 * Holds what the app tells about paying in instalments, as pairs of English and Arabic: a menu
 * entry under money, with words in both languages, and a question under paying. Both send the
 * reader to sign in, because the vouchers differ by person.
 */
import type { Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
    money: [
      {
        name: ['Pay in instalments', 'الدفع بالتقسيط'],
        words: 'monthly installments أقساط شهري قسط',
        says: [
          'Many vouchers can be divided into monthly payments. Sign in, and the app shows which of yours.',
          'يمكن تقسيط كثير من سندات الدفع على أشهر. يرجى تسجيل الدخول لمعرفة سنداتك القابلة للتقسيط.',
        ],
      },
    ],
  },
  questions: {
    paying: [
      [
        ['Can I pay in instalments?', 'هل يمكنني الدفع بالتقسيط؟'],
        [
          'Many vouchers can be divided into monthly payments. Sign in to see which of yours.',
          'يمكن تقسيط كثير من سندات الدفع على أشهر. يرجى تسجيل الدخول لمعرفة سنداتك القابلة للتقسيط.',
        ],
      ],
    ],
  },
};
