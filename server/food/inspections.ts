/*
 * Lists for the owner of a session the inspection reports on their establishment, and serves each
 * report as a PDF. The action hands out the address of each document, and the page finds the
 * report again by that address. Both read the same reports, built once on loading, while the PDF
 * is drawn anew at each request.
 */
import { randomUUID } from 'node:crypto';
import { daysAgo, formatDate } from '../../src/common/days';
import { gradeInWords, type Grade } from '../../src/features/food/grades';
import * as model from '../../src/features/food/inspections/model';
import {
  InspectionReportsJsonObject,
  InspectionReportsResults,
  PortalDashboardInspectionReport,
} from '../../src/features/food/inspections/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { idOf } from '../accounts/residents';
import { createPdf } from '../documents/pdf';
import { answers, type Feature } from '../serve';
import { ownerOf } from '../sessions';

interface Report {
  number: number;
  of: Pair;
  owner: string;
  grade: Grade;
  /**
   * Days before today, so the dates move with the calendar: 14 stays two weeks ago.
   */
  inspected: number;
  /** Where its document lies: nobody finds it who hasn't been told. */
  address: string;
}
const folder = '/food/inspections/';
/**
 * The random address is made here once for each report, so it holds until the server starts again.
 */
const saffronTable = (number: number, grade: Grade, inspected: number): Report => ({
  number,
  of: ['Saffron Table', 'مائدة الزعفران'],
  owner: idOf('bassam.haddad'),
  grade,
  inspected,
  address: `${folder}${randomUUID()}.pdf`,
});
const reports = [saffronTable(9, 'C', 760), saffronTable(10, 'D', 540), saffronTable(112, 'C', 200), saffronTable(118, 'B', 14)];

export const actions = answers(model, {
  MF_GetInspectionReports(_, session) {
    const own = reports.filter(({ owner }) => owner === ownerOf(session));
    // Someone without reports gets nothing at all, not an answer with an empty list.
    if (!own.length) return undefined;
    const answer = create(PortalDashboardInspectionReport);
    // The tree is tied from below: each entry names `results`, and `results` names `answer`. A
    // parent must therefore exist before its children are made.
    const results = create(InspectionReportsResults, { InspectionReportsResults_PortalDashboardInspectionReport: answer });
    for (const { number, of, grade, inspected, address } of own)
      create(InspectionReportsJsonObject, {
        LastInspectionId: number,
        BusinessName: of[0],
        BusinessName_Ar: of[1],
        Grade: grade,
        InspectionDate: daysAgo(inspected),
        LastReport: address,
        InspectionReportsJsonObject_InspectionReportsResults: results,
      });
    return answer;
  },
});

const document = ({ number, of, grade, inspected }: Report) =>
  createPdf({
    title: ['Inspection report', 'تقرير تفتيش'],
    number: String(number),
    rows: [
      [['Establishment', 'المنشأة'], of],
      [['Inspected on', 'تاريخ التفتيش'], formatDate(daysAgo(inspected))],
      [['Hygiene', 'النظافة'], gradeInWords(grade)],
    ],
  });
export const pages: Feature['pages'] = {
  [`${folder}*`]: ({ path }) => {
    // The whole path is compared, with the folder and the ending, as `address` holds both.
    const report = reports.find(({ address }) => address === path);
    if (!report) return { status: 404, body: '' };
    // createPdf gives base64 text, which is turned into bytes here. The header keeps a personal
    // document out of caches.
    return { type: 'application/pdf', body: Buffer.from(document(report), 'base64'), headers: { 'cache-control': 'no-store' } };
  },
};
