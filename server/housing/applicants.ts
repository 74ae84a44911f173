import { momentDaysAgo } from '../../src/common/days';
import type { Pair } from '../../src/runtime/language';
import { idOf } from '../accounts/residents';
import { send } from '../outbox';
import { everyone, type Person } from '../people';

/** Somebody who has asked for a plot to build a home on. */
export interface Applicant {
  reference: string;
  /** A person's id. */
  person: string;
  /** The plot that is reserved for them, and since when. */
  plot?: number;
  since?: Date;
  /** Another reference number has taken the place of this one. */
  isReplaced?: boolean;
  /** Why they get no plot. */
  rejected?: Pair;
}

const applicants: Applicant[] = [
  { reference: '70012077', person: idOf('hamad.alnakhli'), plot: 8622071, since: momentDaysAgo(9) },
  {
    reference: '70013350',
    person: idOf('sultan.almarri'),
    rejected: ['You own a home already, so the city can’t give you a housing plot.', 'لديك مسكن، لذلك لا يمكن منحك أرضًا سكنية.'],
  },
  { reference: '70009921', person: idOf('noura.albahri'), isReplaced: true },
  { reference: '70014418', person: idOf('noura.albahri') },
];

/** Nobody learns anything of a number that belongs to somebody else. */
export const applicantWith = (reference: string | undefined, person: Person | undefined) =>
  applicants.find(applicant => applicant.reference === reference && applicant.person === person?.id);
/** The one who may choose a plot. */
export const chooserBehind = (person: Person | undefined) =>
  applicants.find(applicant => applicant.person === person?.id && !applicant.isReplaced && !applicant.rejected);
export const holderOfPlot = (plot: number) => applicants.find(applicant => applicant.plot === plot);

// The letter that tells people their number has long been written.
for (const { reference, person, isReplaced, rejected } of applicants) {
  const to = [...everyone()].find(({ id }) => id === person)?.about.EmailID;
  if (isReplaced || rejected || !to) continue;
  send({
    by: 'mail',
    to,
    subject: ['Your housing plot', 'أرضك السكنية'],
    text: [
      `Reference number: ${reference}\nYour request for a housing plot has been approved. Choose your plot in the app, under “Housing plots”.`,
      `الرقم المرجعي: ${reference}\nتمت الموافقة على طلبك للحصول على أرض سكنية. اختر أرضك في التطبيق من خدمة «أراضي الإسكان».`,
    ],
  });
}
