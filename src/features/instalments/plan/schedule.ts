/*
 * Turns the agreed figures of a request into dated payments and shows them in pages of ten.
 * GET_distribution attaches the rows to the request, and hasPage later looks them up there, so
 * leafing on works only after the rows were built. The current page is not stored as a number but
 * read from the showlistview flags.
 */
import Big from 'big.js';
import { children, create } from '../../../runtime';
import type { Installment_Request } from '../model';
import { ACT_DateCalculation, monthsIn } from './dates';
import { InstalmentDistribution } from './model';

const rowsOf = (request: Installment_Request) => children(request, InstalmentDistribution);

/** All payments of the plan: the down payment, then the instalments. */
export function GET_distribution(request: Installment_Request) {
  const {
    Selected_InstallmentNumber: payments,
    Installment_Period,
    DownDate = '',
    DownPayment,
    Tax,
    KI_Fees,
    DownTotal,
    Due_Amount,
    LastDue,
    day_of_Installment: day = 1,
  } = request;
  // Detaches the rows of the last call; otherwise they would still count as children of the
  // request beside the new ones.
  for (const old of rowsOf(request)) old.InstalmentDistribution_Installment_Request = undefined;
  const none = Big(0);
  const add = (row: Partial<InstalmentDistribution>) =>
    create(InstalmentDistribution, { ...row, downpayment: none, InstalmentDistribution_Installment_Request: request });
  // This row has no InstalmentNoInt, which is how chequesOn tells it from the cheques.
  const rows = [add({ installment: 'Downpayment', Date: DownDate, Due: DownPayment, tax: Tax, ki_fees: KI_Fees, downtotal: DownTotal })];
  let date = DownDate;
  // The down payment counts as one of the payments, so 4 payments make cheques 1 to 3, and the
  // third takes LastDue.
  for (let number = 1; number < payments; number++) {
    // Each date builds on the one before, but the wanted day is passed anew, so a short month
    // doesn't shorten later ones: day 31, monthly from '5-02-2027', gives 31-03, 30-04, 31-05.
    date = ACT_DateCalculation(day, date, monthsIn(Installment_Period));
    const Due = number === payments - 1 ? LastDue : Due_Amount;
    rows.push(add({ installment: String(number), InstalmentNoInt: number, Date: date, Due, downtotal: Due, tax: none, ki_fees: none }));
  }
  return rows;
}

// Ten cheques are shown at a time.

type Page = 1 | 2 | 3 | 4 | 5 | 6;
const pages: Page[] = [1, 2, 3, 4, 5, 6];
const first = (page: number) => 10 * (page - 1) + 1;

/** Shows these ten, if there are any. */
const leafTo = (page: Page) => (request: Installment_Request) => {
  if (page > 1 && !hasPage(request, page)) return;
  // Page 3 sets flags 1 and 3; page 1 clears all six.
  for (const other of pages) request[`showlistview${other}`] = page > 1 && (other === 1 || other === page);
};
export const ACT_listview_pagination_1 = leafTo(1);
export const ACT_listview_pagination_2 = leafTo(2);
export const ACT_listview_pagination_3 = leafTo(3);
export const ACT_listview_pagination_4 = leafTo(4);
export const ACT_listview_pagination_5 = leafTo(5);
export const ACT_listview_pagination_6 = leafTo(6);
export const leafing = [
  ACT_listview_pagination_1,
  ACT_listview_pagination_2,
  ACT_listview_pagination_3,
  ACT_listview_pagination_4,
  ACT_listview_pagination_5,
  ACT_listview_pagination_6,
];

/**
 * Page 2 exists once there is a cheque "11".
 */
export const hasPage = (request: Installment_Request, page: number) =>
  rowsOf(request).some(({ installment }) => installment === String(first(page)));
/**
 * Flag 1 is skipped because it is set along with any later page; no later flag means page 1.
 */
export const pageOf = (request: Installment_Request) => pages.slice(1).find(page => request[`showlistview${page}`]) ?? 1;

/** What a page shows; more cheques than the pages hold are shown all at once. */
export function chequesOn(page: number, rows: readonly InstalmentDistribution[]) {
  const cheques = rows.filter(({ InstalmentNoInt }) => InstalmentNoInt);
  // Page 2 is slice(10, 20), cheques 11 to 20.
  return cheques.length > 10 * pages.length ? cheques : cheques.slice(first(page) - 1, first(page) + 9);
}
