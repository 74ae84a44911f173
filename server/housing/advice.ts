/*
 * Offers the advice on housing plots in the land menu, with the digits and the minutes taken from
 * the shared facts, so that both texts follow when those change; counted picks the Arabic form of
 * the word for minutes.
 */
import { arabicPlurals } from '../../src/common/texts';
import { counted } from '../../src/runtime/language';
import type { Advice } from '../advice/telling';
import { hold, referenceDigits } from './facts';

export const advice: Advice = {
  menus: {
    land: [
      {
        name: ['Housing plot', 'أرض سكنية'],
        words: 'citizen home reserve land dovrela مواطن بيت حجز منحة دوفريلا',
        says: [
          `Citizens choose their plot in the app, with the ${referenceDigits} digits of their reference number. A plot is held for ${hold.lasts} minutes while you decide.`,
          `يختار المواطنون أرضهم في التطبيق باستخدام الرقم المرجعي المكون من ${referenceDigits} أرقام. تبقى الأرض محجوزة لمدة ${counted(hold.lasts, arabicPlurals.minute, true)} لاتخاذ القرار.`,
        ],
      },
    ],
  },
};
