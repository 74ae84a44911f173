/*
 * Tests instalments from the sums and dates of a plan up to whole requests that are sent, changed,
 * drafted, reopened and deleted through the actions. The vouchers live in one store for all tests,
 * so their order counts: PV-2004 has to be free again after each test that takes it, and the
 * refused requests need PV-2001 before a later test sends it.
 */
import Big from 'big.js';
import dayjs from 'dayjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import '../accounts/residents';
import { Attchments_2 } from '../../src/features/instalments/documents/model';
import { Installment_Detail, JsonObject_4 } from '../../src/features/instalments/existing/model';
import { fetchVoucherDetails_1_3, type Installment_Request } from '../../src/features/instalments/model';
import { dueAfter } from '../../src/features/instalments/plan/amounts';
import { ACT_DateCalculation, readableDate } from '../../src/features/instalments/plan/dates';
import { acknowledgement, json_acknowledgement, Root_acknowledgement } from '../../src/features/instalments/plan/model';
import { child, children } from '../../src/runtime/objects';
import { keepVoucher, makeVoucher, pay, voucherNumbered, type Voucher } from '../payments/vouchers';
import { personNamed } from '../people';
import { beginSession } from '../sessions';
import { actions } from '.';
import { mostOf, price } from './pricing';

const permit = keepVoucher('PV-1', { service: ['Permit', 'ترخيص'], price: '7000', fees: '300' });
const fine = keepVoucher('PV-2', { service: ['Goods', 'بضائع'], fine: '5000' });
const small = keepVoucher('PV-3', { service: ['Pet', 'حيوان'], price: '80', fees: '20' });

test('twelve payments of 12,300: the first one takes what doesn’t divide, with tax and fees', () => {
  // The vouchers come to 7,000 + 300 + 5,000 = 12,300. Eleven payments of 1,000 leave 1,300 for
  // the first, and 80 extra on top make it 1,380. The date is fifteen days after the given one.
  const { down, downTotal, total, extra, downDate } = price([permit, fine], 12, dayjs('2026-12-31'));
  expect([downTotal, total].map(String)).toEqual(['1380', '12300']);
  expect(downDate).toBe('15-01-2027');
  expect(Object.values(dueAfter(total, down, 12)).map(String)).toEqual(['1000', '1000']);
  // Whoever pays 2,480 at first pays 2,400 of the total, as 80 is extra. The other 9,900 make
  // eleven payments of 900.
  expect(Object.values(dueAfter(total, Big(2480).minus(extra), 12)).map(String)).toEqual(['900', '900']);
  // Four payments with nothing down leave three to share 1,000, and the last one takes the odd
  // 0.01.
  expect(Object.values(dueAfter(Big(1000), Big(0), 4)).map(String)).toEqual(['333.33', '333.34']);
});

test('a period allows as many payments as a year holds, and none that is too small', () => {
  // 7,300 can be divided twelve or four times, by the length of the period; 100 can't be divided
  // at all, which is 0 and not 1.
  expect([mostOf([permit], 'Every_1_Month'), mostOf([permit], 'Every_3_Months'), mostOf([small], 'Every_1_Month')]).toEqual([12, 4, 0]);
});

// Rows one and two belong together: day 31 shrinks to the 28th in February and comes back in
// March. The third meets a leap year, the fourth crosses into a new year and shows that a
// one-digit day gets no zero while the month does.
test.each([
  [31, '15-01-2027', 1, '28-02-2027'],
  [31, '28-02-2027', 1, '31-03-2027'],
  [30, '05-12-2027', 2, '29-02-2028'],
  [5, '5-11-2026', 3, '5-02-2027'],
])('day %i after %s, %i months on, is %s', (day, date, months, next) => {
  expect(ACT_DateCalculation(day, date, months)).toBe(next);
});

test('a date of the plan reads like all others, and one that is missing like nothing', () => {
  // Dates within a plan have hyphens and perhaps a one-digit day; shown to people they have
  // slashes and two digits.
  expect(['5-02-2027', '15-11-2027', undefined].map(date => readableDate(date))).toEqual(['05/02/2027', '15/11/2027', '']);
});

const sessionOf = (name: string) => beginSession(`device of ${name}`, personNamed(name));
const session = sessionOf('yousef.karam');
/**
 * Being async, it turns an error thrown at once by an action into a rejected promise, which the
 * tests below wait for with rejects.
 */
const call = async (name: string, given: object, by = session) => actions![`Smart_Installments.${name}`]!(given, by) as any;

/** A request that is ready to be sent. */
async function prepared(...numbers: string[]) {
  // Goes the way of the app: fetch the vouchers, tick some, choose the terms, have them priced,
  // upload, confirm. The ticks and terms are set before pricing, which works from them.
  const request: Installment_Request = await call('SUB_UnsettledVouchers', {});
  for (const voucher of children(request, fetchVoucherDetails_1_3)) voucher.AddFlag = numbers.includes(voucher.EpayVoucherRefNo!);
  Object.assign(request, { Installment_Period: 'Every_1_Month', Selected_InstallmentNumber: 5, PaymentType: 'Cheque' });
  await call('SUB_PricePlan', { Installment_Request: request });
  // Its 25 characters are within the 16 to 100 that an upload's key may have. All documents share
  // this one upload, so they all get the same content.
  const uniqueID = 'a key that nobody guesses';
  await call('SaveAttachmentDB', { Base64: 'JVBERi0x', Random: uniqueID });
  for (const document of documentsOf(request)) Object.assign(document, { filename: 'scan.pdf', uniqueID });
  for (const item of confirmedIn(request)) item.toggle = true;
  return request;
}
const voucherIn = (request: Installment_Request, number: string) =>
  children(request, fetchVoucherDetails_1_3).find(({ EpayVoucherRefNo }) => EpayVoucherRefNo === number)!;
const documentsOf = (request: Installment_Request) => children(request, Attchments_2);
const confirmedIn = (request: Installment_Request) =>
  children(child(child(request, Root_acknowledgement), acknowledgement), json_acknowledgement);

test('a request is kept once, however often it comes; its vouchers are free again when it is deleted', async () => {
  const Installment_Request = await prepared('PV-2004');
  const { bearer } = Installment_Request;
  const number = await call('SUB_SubmitRequest', { Installment_Request });
  // The same object is sent twice, as when an answer got lost, and has to give the same number.
  expect(await call('SUB_SubmitRequest', { Installment_Request })).toBe(number);
  expect(voucherNumbered('PV-2004')!.state).toBe('In Instalments');

  const maryam = sessionOf('maryam.alhashimi');
  // The token is the right one, but it comes from somebody else's session.
  await expect(call('SUB_RequestID', { ReqID: number, Auth: bearer }, maryam)).rejects.toThrow();
  const document = async () => (await call('SUB_attachmentID', { Attchmentnumber: '1', ReqID: number, Auth: bearer })).Base64;
  expect(await document()).toBe('JVBERi0x');
  // Here the token comes with 'bearer ' in front, above without it; both forms have to work.
  await call('SUB_DELRequest', { Parameter_1: number, Parameter_2: `bearer ${bearer}` });
  expect(voucherNumbered('PV-2004')!.state).toBe('Approved');
  expect(await document()).toBeUndefined(); // it would stay in memory
});

test('whoever never heard that a request arrived can change it, or keep it as a draft', async () => {
  const Installment_Request = await prepared('PV-2004');
  const ReqID = await call('SUB_SubmitRequest', { Installment_Request });
  Installment_Request.Selected_InstallmentNumber = 4;
  await call('SUB_PricePlan', { Installment_Request });
  expect(await call('SUB_SubmitRequest', { Installment_Request })).toBe(ReqID);
  const kept = await call('SUB_RequestID', { ReqID, Auth: Installment_Request.bearer });
  // Four rows are the down payment and three more, so the kept request has the new number of
  // payments and not the earlier five.
  expect(children(child(kept, Installment_Detail), JsonObject_4)).toHaveLength(4);

  expect(await call('SUB_DraftRequest', { Installment_Request })).toBe(ReqID);
  // Turning a sent request back into a draft lets go of its voucher.
  expect(voucherNumbered('PV-2004')!.state).toBe('Approved');
});

// Each row spoils a request that is otherwise ready, so a refusal comes from that change. The last
// one renames PV-2003 to PV-2001, so that one voucher stands in the request twice, and raises the
// down payment to 5,000.
test.each<[string, (request: Installment_Request) => void]>([
  ['another person’s token', request => (request.bearer = 'stolen')],
  ['more payments than are allowed', request => (request.Selected_InstallmentNumber = 13)],
  ['a smaller down payment', request => (request.DownTotal = request.DownNote!.minus(1))],
  ['a fraction of a fils', request => (request.DownTotal = Big('2480.555'))],
  ['a card for a large amount', request => Object.assign(request, { DownTotal: Big(5000), PaymentType: 'Credit card' })],
  ['a document that was never sent', request => (documentsOf(request)[0]!.uniqueID = 'another')],
  ['something not confirmed', request => (confirmedIn(request)[0]!.toggle = false)],
  ['a voucher that can’t be divided', request => (voucherIn(request, 'PV-2003').AddFlag = true)],
  [
    'a voucher that counts twice',
    request =>
      Object.assign(voucherIn(request, 'PV-2003'), { EpayVoucherRefNo: 'PV-2001', AddFlag: true }) && (request.DownTotal = Big(5000)),
  ],
])('the city refuses a request with %s', async (_, change) => {
  const Installment_Request = await prepared('PV-2001');
  change(Installment_Request);
  await expect(call('SUB_SubmitRequest', { Installment_Request })).rejects.toThrow();
  // A refusal must not leave the voucher taken, and the next row needs it too.
  expect(voucherNumbered('PV-2001')!.state).toBe('Approved');
});

test('a draft that is sent months later is paid from then on', async () => {
  const draft = await prepared('PV-2001');
  const number = await call('SUB_DraftRequest', { Installment_Request: draft });
  // Only Date is faked; real timers keep running, so nothing that waits for one gets stuck.
  vi.useFakeTimers({ now: dayjs().add(3, 'months').toDate(), toFake: ['Date'] });
  // Registered as a clean-up, so the real clock comes back even when an expectation fails.
  onTestFinished(() => void vi.useRealTimers());

  const Installment_Request: Installment_Request = await call('SUB_ReopenRequest', { ReqID: number, Auth: draft.bearer });
  await call('SUB_PricePlan', { Installment_Request });
  for (const item of confirmedIn(Installment_Request)) item.toggle = true;
  await call('SUB_ModifyRequest', { Installment_Request });
  const sent = await call('SUB_RequestID', { ReqID: number, Auth: draft.bearer });
  // The dates are worked out from the kept day of planning. If that stayed the draft's day, the
  // down payment would be due months before the request was sent.
  expect(children(child(sent, Installment_Detail), JsonObject_4)[0]!.DueDate).toBe(Installment_Request.DownDate);
});

test('a voucher that is paid meanwhile falls out of a draft with the down payment that was raised for it', async () => {
  const [lost, left] = ['8000', '5000'].map(price =>
    makeVoucher({ service: ['Permit', 'ترخيص'], price, owner: personNamed('yousef.karam')!.id, mayBeInstalments: true }),
  ) as [Voucher, Voucher];
  const draft = await prepared(lost.number, left.number);
  // More than the 5,000 of the voucher that will be left, so this amount can't stay once the other
  // one is paid.
  draft.DownTotal = Big(9000);
  const number = await call('SUB_DraftRequest', { Installment_Request: draft });
  pay([lost], undefined, 'somebody’s phone');
  const reopen = async (): Promise<Installment_Request> => call('SUB_ReopenRequest', { ReqID: number, Auth: draft.bearer });
  // Opening the draft must not use up the news: the second answer still has to name the voucher
  // that fell out.
  await reopen(); // its answer gets lost
  const Installment_Request = await reopen();
  expect(Installment_Request.LeftOut).toBe(lost.number);
  await call('SUB_PricePlan', { Installment_Request });
  // The remaining 5,000 in five payments, with nothing left of the 9,000.
  expect(String(Installment_Request.DownPayment)).toBe('1000');
});

test('a voucher that is paid meanwhile falls out of a draft, and can’t be sent', async () => {
  const Installment_Request = await prepared('PV-2002', 'PV-2004');
  const number = await call('SUB_DraftRequest', { Installment_Request });
  pay([voucherNumbered('PV-2004')!], undefined, 'somebody’s phone');
  // This ends without a number but also without an error: the request that was passed in now says
  // which voucher was left out.
  expect(await call('SUB_SubmitRequest', { Installment_Request })).toBeUndefined();
  expect(Installment_Request.LeftOut).toBe('PV-2004');

  const again: Installment_Request = await call('SUB_ReopenRequest', { ReqID: number, Auth: Installment_Request.bearer });
  // The voucher that was paid is named but no longer ticked; the other one stays chosen.
  expect([
    again.LeftOut,
    children(again, fetchVoucherDetails_1_3)
      .filter(({ AddFlag }) => AddFlag)
      .map(({ EpayVoucherRefNo }) => EpayVoucherRefNo),
  ]).toEqual(['PV-2004', ['PV-2002']]);
});

test('whoever has as many drafts as the city keeps can still send a request', async () => {
  const { number } = makeVoucher({
    service: ['Permit', 'ترخيص'],
    price: '8000',
    owner: personNamed('yousef.karam')!.id,
    mayBeInstalments: true,
  });
  const keepDrafts = async () => {
    // Each round prepares a new request, so up to 51 separate drafts are asked for. They can share
    // one voucher, because a draft doesn't take it.
    for (let i = 0; i <= 50; i++) await call('SUB_DraftRequest', { Installment_Request: await prepared(number) });
  };
  await expect(keepDrafts()).rejects.toThrow();
  // The limit on drafts must not stop a request that is sent at once.
  expect(await call('SUB_SubmitRequest', { Installment_Request: await prepared(number) })).toBeTruthy();
});
