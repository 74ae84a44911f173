/*
 * Serves the page with the steps after a reservation, and builds the address that the answers
 * about a reservation carry as WhatNext. The texts are put together once, when the module loads,
 * from the office, the fees and the number of days; a request merely picks the language.
 */
import { aed } from '../../src/common/amounts';
import { arabicPlurals } from '../../src/common/texts';
import { counted, type Pair } from '../../src/runtime/language';
import { serviceNumbered } from '../catalogue/services';
import { page, sayIn } from '../page';
import { applicationFee } from '../permits/fee';
import { queueServiceNumbered } from '../queue/centres';
import type { Feature } from '../serve';

/** The page that tells what happens after a reservation. */
export const nextSteps = (isArabic: boolean) => `/housing/next?lang=${isArabic ? 'ar' : 'en'}`;

const title: Pair = ['What happens next', 'الخطوات التالية'];
const days = 30;
/**
 * The first place that offers the service is the one named in the text. If the service were
 * unknown, loading the module would fail here, not the first request.
 */
const [office] = queueServiceNumbered('2103')!.at;
const sitePlan = serviceNumbered('7000')!;

/**
 * Pairs hold English first and Arabic second, and so do the amounts from aed: index 0 belongs in
 * the first text, index 1 in the second.
 */
const steps: readonly (readonly [what: Pair, how: Pair])[] = [
  [
    ['Sign the contract', 'توقيع العقد'],
    [
      `Come to ${office!.name[0]} within ${days} days, and bring your identity card.`,
      `يرجى زيارة ${office!.name[1]} خلال ${counted(days, arabicPlurals.day, true)} وإحضار بطاقة الهوية.`,
    ],
  ],
  [
    ['Ask for the site plan', 'طلب الخارطة الموقعية'],
    [
      `In the app, under “Land plots”. It costs ${aed(sitePlan.fee!)[0]}.`,
      `من خدمة «قطع الأراضي» في التطبيق. الرسوم: ${aed(sitePlan.fee!)[1]}.`,
    ],
  ],
  [
    ['Have your home planned', 'تصميم المسكن'],
    [
      `Your consultant applies for the building permit, which costs ${aed(applicationFee)[0]}.`,
      `يقدم الاستشاري طلب ترخيص البناء، ورسومه ${aed(applicationFee)[1]}.`,
    ],
  ],
];

export const pages: Feature['pages'] = {
  '/housing/next': ({ query }) => {
    const say = sayIn(query.get('lang'));
    return page(
      say,
      title,
      `<h1>${say(title)}</h1><ol style="padding-inline-start: 20px">${steps.map(([what, how]) => `<li><b>${say(what)}</b><p>${say(how)}</p></li>`).join('')}</ol>`,
    );
  },
};
