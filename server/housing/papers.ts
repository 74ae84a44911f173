/*
 * Finds the paper with a given number for a person, and opens it to whoever holds the link.
 * paperUrl and keyTo remember a key with its owner under the paper's number; the page compares
 * that key with the token and then has paperOf draw the paper for the remembered owner, as the
 * request itself is not tied to a session.
 */
import { randomUUID } from 'node:crypto';
import { formatDate } from '../../src/common/days';
import type { Pair } from '../../src/runtime/language';
import { officialName } from '../identityRegister';
import { page, sayIn } from '../page';
import type { Person } from '../people';
import { drawnPlan, planPaper } from '../plots/drawnPlan';
import { isIssued, sitePlansOf } from '../plots/sitePlans';
import type { Feature } from '../serve';
import { ExpiringMap } from '../expiringMap';
import { chooserBehind } from './applicants';

/** The papers about their plots that people have, by their numbers, as base64 text. */
export function paperOf(person: Person | undefined, number = ''): string | undefined {
  // A request that isn't issued yet counts as not found, and the search goes on with the
  // reservation.
  const plan = sitePlansOf(person?.id).find(request => request.number === number && isIssued(request));
  if (plan) return drawnPlan(plan);
  const applicant = chooserBehind(person);
  if (!person || !applicant?.plot || applicant.reference !== number) return undefined;
  return planPaper(applicant.plot, {
    title: ['Reserved housing plot', 'أرض سكنية محجوزة'],
    number,
    rows: [
      [['Reserved for', 'محجوزة باسم'], officialName(person)],
      [['Reserved on', 'تاريخ الحجز'], formatDate(applicant.since)],
    ],
  });
}

/** A paper opens for whoever its owner has handed its address to, for a day. */
const keys = new ExpiringMap<{ key: string; owner: Person }>(24 * 60 * 60_000);
/**
 * A key that still lives is used again, so a link sent earlier goes on working when a second one
 * is made for the same number.
 */
export const keyTo = (number: string, owner: Person) => keys.set(number, { key: keys.get(number)?.key ?? randomUUID(), owner }).key;

/** The document's number and its key follow. */
export const address = '/housing/paper?number=';
export const paperUrl = (number: string, owner: Person) => `${address}${number}&token=${keyTo(number, owner)}`;

const tooOld: Pair = ['This link is too old', 'انتهت صلاحية هذا الرابط'];
export const pages: Feature['pages'] = {
  '/housing/paper': ({ query, headers }) => {
    const number = query.get('number') ?? '';
    const { key, owner } = keys.get(number) ?? {};
    // The paper is looked up anew at each opening: a valid key opens nothing once paperOf no
    // longer finds the number for its owner.
    const paper = key && key === query.get('token') ? paperOf(owner, number) : undefined;
    if (paper) return { type: 'application/pdf', body: Buffer.from(paper, 'base64'), headers: { 'cache-control': 'no-store' } };
    // The browser's first language decides: “ar-AE,en” becomes “ar”.
    const say = sayIn(String(headers['accept-language'] ?? '').slice(0, 2));
    return page(
      say,
      tooOld,
      `<h1>${say(tooOld)}</h1><p>${say(['Please open the document in the app again.', 'يرجى فتح المستند من التطبيق مرة أخرى.'])}</p>`,
      404,
    );
  },
};
