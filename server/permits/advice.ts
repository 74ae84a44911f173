/*
 * Supplies two bilingual entries on building permits for the land menu: what to bring and pay, and
 * how to follow an application. The fee sentence is built from applicationFee, so a new amount
 * needs no edit here.
 */
import { aed, lines, type Advice } from '../advice/telling';
import { applicationFee } from './fee';

/**
 * Pairs hold English first and Arabic second, and the result of aed is read in the same order.
 */
export const advice: Advice = {
  menus: {
    land: [
      {
        name: ['Building permit', 'ترخيص بناء'],
        words: 'application construction villa documents رخصة طلب فيلا مستندات',
        says: lines(
          [
            'You need the site plan, the drawings of your consultant and your identity card.',
            'المستندات المطلوبة: الخارطة الموقعية ومخططات الاستشاري وبطاقة الهوية.',
          ],
          [`The fee is ${aed(applicationFee)[0]}.`, `الرسوم: ${aed(applicationFee)[1]}.`],
        ),
      },
      {
        name: ['Status of a permit', 'حالة الترخيص'],
        words: 'building project application how far progress approved late waits track follow مشروع بناء طلب مرحلة متأخر موافقة متابعة',
        says: [
          'Choose “Building project status” on the home screen and enter the number of the application, the project or the plot. You see what is done and what your permit waits for.',
          'اختر «حالة مشروع البناء» في الشاشة الرئيسية وأدخل رقم الطلب أو المشروع أو قطعة الأرض. ستظهر لك الخطوات المكتملة وما ينتظره ترخيصك.',
        ],
      },
    ],
  },
};
