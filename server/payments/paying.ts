/*
 * Takes payment for vouchers in two ways that both end in finish. For the gateway, CAL_Payment
 * keeps a payment under a random id and answers with the address of a page, whose form is posted
 * back to pay or cancel. For the phone's wallet, RET_PaymentRequest has to come first: it
 * remembers the payment for the session, and CAL_WalletPayment then pays that one. Open payments
 * live in memory, while the vouchers' own state decides whether they can still be paid.
 */
import { randomUUID } from 'node:crypto';
import Big from 'big.js';
import { formatDate, today } from '../../src/common/days';
import { isEmail } from '../../src/common/patterns';
import type { DetailsInquiryInfo } from '../../src/features/payments/model';
import { VoucherStates } from '../../src/features/payments/model';
import * as model from '../../src/features/payments/pay/model';
import { ltr } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { backToApp, page, sayIn, wrong, type Say } from '../page';
import { send } from '../outbox';
import { answers, escaped, HttpError, type Feature, type Reply, type Request } from '../serve';
import { localeOf, ownerOf, type Session } from '../sessions';
import { isOpen, pay, voucherNumbered, type Voucher } from './vouchers';

/** One try to pay some vouchers together. */
interface Payment {
  vouchers: Voucher[];
  payer: string;
  device: string;
  /** Where the receipt goes. */
  email?: string;
  /**
   * Set by finish, so that a repeated call neither pays again nor sends a second mail.
   */
  isPaid?: boolean;
  /** Whoever has cancelled was told that nothing is charged: what comes late changes nothing. */
  isCancelled?: boolean;
}
/** Payments at the gateway, each with the moment when it began. */
const payments = new Map<string, Payment & { begun: number }>();
const day = 24 * 60 * 60_000;
/**
 * Runs when a new payment begins, not on a timer, so an old one can stay until then. Deleting from
 * a Map while looping over it is allowed.
 */
function forgetOld() {
  for (const [id, { begun }] of payments) if (Date.now() - begun > day) payments.delete(id);
}

/** What each session's wallet was last asked to pay: it gives leave for nothing else. */
const asked = new WeakMap<Session, Payment>();
/** The city has no account with a wallet's maker, and no phone offers its wallet without one. */
export const merchant: { id?: string } = {};
/** A wallet that pays gives a token for the money; without a merchant no wallet has paid. */
function givesLeave(answer = '') {
  // Text that isn't JSON makes JSON.parse throw, which counts as a refusal. The ?. is for the
  // answer 'null', which parses to null and has no token to read.
  try {
    return !!merchant.id && !!JSON.parse(answer)?.token;
  } catch {
    return false;
  }
}

/**
 * Adds as Big, without binary rounding: 0.10 and 0.20 give '0.30'.
 */
const sumOf = (vouchers: readonly Voucher[]) => vouchers.reduce((sum, { total }) => sum.plus(total), Big(0)).toFixed(2);

/** The vouchers that the app names; it learns how each stands. */
function named(lines: readonly DetailsInquiryInfo[] = []) {
  // The Set drops repeats and the filter drops unknown numbers, so the length check below notices
  // either: two lines with the same number leave one voucher, and the request gets a 400.
  const vouchers = [...new Set(lines.map(({ EpayVoucherNumber }) => voucherNumbered(EpayVoucherNumber)))].filter(
    voucher => voucher !== undefined,
  );
  if (!lines.length || vouchers.length !== lines.length) throw new HttpError(400);
  // Writes into the app's own objects, so a line sent with an old state shows the current one
  // after the call.
  for (const line of lines) {
    line.Pvstatus = voucherNumbered(line.EpayVoucherNumber)!.state;
    line.PvstatusAR = VoucherStates[line.Pvstatus as keyof typeof VoucherStates][1];
  }
  return vouchers;
}
/** What the app wants to pay, at the city's own prices; nothing when it can't all be paid. */
function begin(lines: readonly DetailsInquiryInfo[], session: Session): Payment | undefined {
  const vouchers = named(lines);
  const email = lines[0]!.DetailsInquiryInfo_VoucherInQuiryyDetails?.PayeeEmail;
  // One voucher that is paid or in instalments stops the whole payment, since pay takes all or
  // none. An address that isn't an email is dropped without stopping the payment.
  return vouchers.every(isOpen)
    ? { vouchers, payer: ownerOf(session), device: session.device, email: isEmail(email) ? email : undefined }
    : undefined;
}

/**
 * Both ways of paying come through here. The vouchers may have changed since the payment began, so
 * pay checks them again; when it refuses, isPaid stays false and no mail goes out.
 */
function finish(payment: Payment) {
  if (payment.isPaid) return true;
  const { vouchers, payer, device, email } = payment;
  payment.isPaid = pay(vouchers, payer, device);
  if (payment.isPaid && email) {
    // Safe to read receipt! here, as pay has just given each voucher one. Each entry is a pair,
    // English then Arabic, which the text below splits into two mails' worth of lines.
    const lines = vouchers.map(({ receipt, service, total }) => [
      `Receipt ${receipt!.number}: ${service[0]}, ${total.toFixed(2)} AED`,
      `الإيصال ${ltr(receipt!.number)}: ${service[1]}، ${ltr(`${total.toFixed(2)} AED`)}`,
    ]);
    send({
      by: 'mail',
      to: email,
      subject: ['Your payment', 'إيصال الدفع'],
      text: [lines.map(([line]) => line).join('\n'), lines.map(([, line]) => line).join('\n')],
    });
  }
  return payment.isPaid;
}

export const actions = answers(model, {
  CAL_Payment({ Vouchers }, session) {
    const payment = begin(Vouchers, session);
    if (!payment) return undefined;
    const id = randomUUID();
    forgetOld();
    // The map holds a copy with its starting time, and it is this copy that later gets isPaid or
    // isCancelled.
    payments.set(id, { ...payment, begun: Date.now() });
    return create(model.PaymentOvikResponse, {
      Pgredirecturl: `/gateway/${id}?locale=${localeOf(session)}`,
    });
  },
  // Takes numbers parted by commas. Repeats and unknown numbers fall away, and a receipt is shown
  // only to the device or the person that paid: a voucher named twice by its payer gives one
  // receipt.
  Call_AdvanceEnquiryDetails: ({ VoucherStrring = '' }, session) =>
    [...new Set(VoucherStrring.split(',').map(voucherNumbered))]
      .filter(voucher => voucher?.receipt && (voucher.receipt.device === session.device || voucher.receipt.payer === ownerOf(session)))
      .map(voucher =>
        create(model.ReceiptType, {
          ReceiptNo: voucher!.receipt!.number,
          ReceiptAmount: voucher!.total.toFixed(2),
          ReceiptDate: formatDate(voucher!.receipt!.on),
          ServiceName: voucher!.service[0],
          ServiceNameAR: voucher!.service[1],
        }),
      ),

  RET_ServiceID: () => 'city-services',
  RET_MerchantID: () => merchant.id,
  /** Only a real merchant gets a session from the wallet's maker. */
  RET_MerchantSession: () => JSON.stringify({ merchantSessionIdentifier: randomUUID() }),
  // A later request that can be paid replaces the earlier one, so the wallet pays what it was last
  // shown. When the vouchers can't all be paid, the answer is undefined.
  RET_PaymentRequest({ Vouchers }, session) {
    const payment = begin(Vouchers, session);
    if (payment) asked.set(session, payment);
    const item = (label: string, value: string) => ({ label, amount: { currency: 'AED', value } });
    return (
      payment &&
      JSON.stringify({
        total: item('Varno Municipality', sumOf(payment.vouchers)),
        displayItems: payment.vouchers.map(({ number, total }) => item(number, total.toFixed(2))),
      })
    );
  },
  CAL_WalletPayment({ Vouchers, Answer }, session) {
    // What gets paid is the remembered payment, not the Vouchers sent now; these serve only to
    // report states.
    const payment = asked.get(session);
    if (!payment || !givesLeave(Answer)) throw new HttpError(400);
    const isPaid = finish(payment);
    // Has to follow finish: named copies each voucher's state into the app's lines, and before the
    // payment they would still read 'Approved'.
    named(Vouchers);
    if (!isPaid) return undefined;
    const status = create(model.paymentStatusResponse_1);
    create(model.ReceiptDetails, {
      TotalAmount: sumOf(payment.vouchers),
      ReceiptDate: formatDate(today()),
      ReceiptDetails_paymentStatusResponse_1: status,
    });
    for (const { number, receipt, service } of payment.vouchers)
      create(model.ReceiptDetails_2, {
        VoucherNumber: number,
        ReceiptNumber: receipt!.number,
        ServiceName: service[0],
        ServiceNameAR: service[1],
        ReceiptDetails_2_paymentStatusResponse_1: status,
      });
    return status;
  },
});

/** The gateway's page for one payment. */
function gateway({ path, query, form, method }: Request): Reply {
  const say = sayIn(query.get('locale'));
  const payment = payments.get(path.slice('/gateway/'.length));
  if (!payment) return page(say, title, `<h1>${say(['This payment is not known', 'عملية الدفع هذه غير معروفة'])}</h1>`, 404);
  // Sends the person back to the app with the voucher numbers joined and encoded: V-5001 and
  // V-5002 become V-5001%2CV-5002.
  const back = (result = '') =>
    backToApp(say, `cityservices://payment?voucher=${encodeURIComponent(payment.vouchers.map(({ number }) => number).join(','))}${result}`);
  // Comes before the cancel check, so somebody who has already paid these vouchers isn't told that
  // they cancelled.
  if (payment.vouchers.every(({ receipt }) => receipt?.payer === payment.payer)) return back(); // perhaps paid in another tab
  // Any posted answer but 'pay' cancels, a missing one too. The mark stays, so a later 'pay' ends
  // at the next line.
  if (method === 'POST' && form.get('answer') !== 'pay') payment.isCancelled = true;
  if (payment.isCancelled) return back('&result=cancelled');
  // Loading or reloading the page only shows it; nothing is paid without a POST.
  if (method !== 'POST') return ask(say, payment);
  return finish(payment) ? back() : ask(say, payment);
}
const title = ['Payment', 'الدفع'] as const;

/**
 * Draws the page from the vouchers as they stand now: once one of them is no longer open, the
 * message appears and the Pay button goes, while Cancel stays.
 */
const ask = (say: Say, { vouchers }: Payment) =>
  page(
    say,
    title,
    `<h1>${say(['Varno eGovernment', 'حكومة فارنو الإلكترونية'])}</h1>
    <ul>${vouchers.map(({ number, service, total }) => `<li>${escaped(say(service))}${say([',', '،'])} <code>${number}</code>: <bdi>${total.toFixed(2)} AED</bdi></li>`).join('')}</ul>
    <p><strong>${say(['Total', 'المبلغ الإجمالي'])}: <bdi>${sumOf(vouchers)} AED</bdi></strong></p>
    ${wrong(vouchers.every(isOpen) ? undefined : say(['This can’t be paid any more. You are not charged.', 'لم يعد بالإمكان الدفع، ولن يُخصم منك أي مبلغ.']))}
    <form method="post">
      ${vouchers.every(isOpen) ? `<button name="answer" value="pay">${say(['Pay', 'ادفع'])}</button>` : ''}
      <button class="quiet" name="answer" value="cancel">${say(['Cancel', 'إلغاء'])}</button>
    </form>
    <p>${say(['This page stands for the city’s payment gateway: no money moves.', 'هذه الصفحة بديلة عن بوابة الدفع، ولا يُخصم أي مبلغ فعلي.'])}</p>`,
  );

export const pages: Feature['pages'] = { '/gateway/*': gateway };
