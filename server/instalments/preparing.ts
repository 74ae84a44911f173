/*
 * Builds the instalment request that the app fills in, and prices it on the way. prepare puts
 * vouchers, ledgers, documents and acknowledgements into one request object, either for a new
 * request or, through SUB_ReopenRequest, for one already kept. SUB_PricePlan receives that object
 * back, looks up its marked vouchers afresh with ownVouchersIn and writes the amounts into it.
 * Nothing is stored here: a request is kept only when it is sent, and sending relies on
 * ownVouchersIn and paymentTypes too.
 */
import Big from 'big.js';
import dayjs from 'dayjs';
import * as existing from '../../src/features/instalments/existing/model';
import * as model from '../../src/features/instalments/model';
import * as months from '../../src/features/instalments/months/model';
import * as plan from '../../src/features/instalments/plan/model';
import { clock } from '../../src/runtime/clock';
import type { Pair } from '../../src/runtime/language';
import { children, create } from '../../src/runtime/objects';
import { voucherNumbered, vouchersOf, type Voucher } from '../payments/vouchers';
import { answers, HttpError, type Feature } from '../serve';
import { isGuest, ownerOf, type Session } from '../sessions';
import { addDocuments } from './documents';
import { isPeriod, mostFor, price, totalOf } from './pricing';
import { canChange, checkToken, isFree, requestFor, Statuses, tokenOf, type InstalmentRequest } from './requests';

/** The ledgers whose vouchers may be paid in instalments. */
const ledgers = { fees: 'REV-FEES', fines: 'REV-FINES' };
/**
 * For vouchers that must be paid in one go. It stands outside ledgers, so prepare makes no
 * JsonObject_7 for it.
 */
const atOnce = 'REV-AT-ONCE';

/**
 * Hangs a chain of three objects on the request: the voucher, its detail, and a line that carries
 * the ledger. AddFlag says whether the voucher starts as chosen; vouchersIn later picks by that
 * flag.
 */
function addVoucher(
  request: model.Installment_Request,
  { number, service, fine, price, fees, total, issuedOn, mayBeInstalments }: Voucher,
  AddFlag: boolean,
) {
  // Any fine above zero makes it a fine voucher, even with a price beside it.
  const isFine = fine.gt(0);
  const voucher = create(model.fetchVoucherDetails_1_3, {
    EpayVoucherRefNo: number,
    ServiceName: service[0],
    ServiceNameAR: service[1],
    VoucherStatus: 'APPROVED',
    VoucherType: isFine ? 'REVCLMS' : 'REVSRVC',
    VoucherDate: issuedOn,
    InstallmentEligibility: mayBeInstalments ? 'Y' : 'N',
    VoucherAmount: total.toFixed(2),
    AmountDecimal: total,
    Fine: fine,
    Servive: price,
    T_Fees: fees,
    AddFlag,
    fetchVoucherDetails_1_3_Installment_Request: request,
  });
  const detail = create(model.fetchVoucherDetails_1_4, { fetchVoucherDetails_1_4_fetchVoucherDetails_1_3: voucher });
  // Eligibility comes first: a voucher with a fine that may not be paid in instalments goes to
  // atOnce, not to the ledger for fines.
  const LedgerAlias = !mayBeInstalments ? atOnce : isFine ? ledgers.fines : ledgers.fees;
  create(model.fetchVoucherDetails_1_5, { LineType: 'General Line', LedgerAlias, fetchVoucherDetails_1_5_fetchVoucherDetails_1_4: detail });
}

/** What a person confirms with a request. */
const confirmed: readonly [text: Pair, more: Pair][] = [
  [
    ['I bring my cheques within 5 working days.', 'سأقدم الشيكات خلال 5 أيام عمل.'],
    ['To any service centre, once the request is approved.', 'في أي مركز خدمة، بعد الموافقة على الطلب.'],
  ],
  [
    ['Each cheque is covered on its date.', 'رصيدي يغطي كل شيك في تاريخه.'],
    ['If one is returned, the whole rest is due at once.', 'إذا أعاد البنك أحدها، يستحق المبلغ المتبقي كاملًا فورًا.'],
  ],
  [
    ['What I have stated and attached is right.', 'المعلومات والمستندات التي قدمتها صحيحة.'],
    ['The city may ask for the originals.', 'قد تطلب البلدية النسخ الأصلية.'],
  ],
];
function addAcknowledgements(request: model.Installment_Request) {
  const root = create(plan.Root_acknowledgement, { Root_acknowledgement_Installment_Request: request });
  const group = create(plan.acknowledgement, { acknowledgement_Root_acknowledgement: root });
  // No toggle is set here; isConfirmed in sending wants it on each of these items before it
  // accepts the request.
  confirmed.forEach(([[Contenten, Contentar], [subcontent_EN, subcontent_AR]], i) =>
    create(plan.json_acknowledgement, {
      Sno: i + 1,
      Contenten,
      Contentar,
      subcontent_EN,
      subcontent_AR,
      json_acknowledgement_acknowledgement: group,
    }),
  );
}

/** All that a person needs to prepare a request, or to change the one that they have made. */
function prepare(session: Session, before?: InstalmentRequest) {
  const { person } = session;
  // A new request has no status yet: the empty list leaves both texts undefined.
  const [tracking, trackingArabic] = before ? Statuses[before.status] : [];
  // modify makes SUB_PricePlan and sending look for a kept request under Req_No, and bearer is the
  // token that checkToken compares then. The fees stay zero until SUB_PricePlan sets them.
  const request = create(model.Installment_Request, {
    Req_No: before?.number,
    Req_Date: dayjs(before?.filedOn ?? clock.now()).format('DD-MM-YYYY'),
    trackingstatus: tracking,
    TrackingStatus_AR: trackingArabic,
    modify: !!before,
    Customer_Name: person?.name,
    Customer_Type: 'Individual',
    bearer: tokenOf(session),
    Tax: Big(0),
    KnowledgeFees: Big(0),
    InnovationFees: Big(0),
  });
  for (const voucher of vouchersOf(ownerOf(session))) {
    // isFree is given before as well, so vouchers that a returned request holds are listed even
    // when they are not open. Those already in the request start out chosen.
    if (!voucher.isBooking && isFree(voucher, before)) addVoucher(request, voucher, !!before?.vouchers.includes(voucher));
  }
  for (const Ledger of Object.values(ledgers)) create(model.JsonObject_7, { Ledger, JsonObject_7_Installment_Request: request });
  addDocuments(request, before?.files);
  addAcknowledgements(request);
  return request;
}

/** The vouchers that the person has put into a request, as the city knows them. */
const vouchersIn = (request: model.Installment_Request) =>
  children(request, model.fetchVoucherDetails_1_3)
    .filter(({ AddFlag }) => AddFlag)
    .map(({ EpayVoucherRefNo }) => voucherNumbered(EpayVoucherRefNo));
/**
 * Takes from the request only which vouchers are marked; their amounts come from the server's own
 * vouchers. Somebody else's voucher, one not fit for instalments or the same one twice ends in a
 * 400. An empty list passes, so callers must check the length.
 */
export function ownVouchersIn(request: model.Installment_Request, session: Session) {
  checkToken(request.bearer, session);
  const vouchers = vouchersIn(request);
  const isSound = vouchers.every(
    (voucher, i) => voucher?.owner === ownerOf(session) && voucher.mayBeInstalments && vouchers.indexOf(voucher) === i,
  );
  if (!isSound) throw new HttpError(400);
  return vouchers as Voucher[];
}

export const actions: Feature['actions'] = {
  ...answers(model, {
    SUB_Getuserdata: (_, session) => (isGuest(session) ? undefined : create(model.UserData, { Userid: session.person!.id })),
    SUB_UnsettledVouchers: (_, session) => (isGuest(session) ? undefined : prepare(session)),
  }),
  ...answers(existing, {
    SUB_ReopenRequest({ ReqID, Auth }, session) {
      const before = requestFor(ReqID, Auth, session);
      if (!before || !canChange(before)) return undefined;
      // No longer free, so prepare does not list them; their numbers go into LeftOut instead.
      const lost = before.vouchers.filter(voucher => !isFree(voucher, before));
      const request = prepare(session, before);
      const { period, payments, paymentType } = before;
      Object.assign(request, {
        LeftOut: lost.map(({ number }) => number).join(', '),
        Installment_Period: period,
        monthsInstallment: totalOf(before.vouchers),
        Selected_InstallmentNumber: payments,
      });
      const type = paymentTypes.find(([[english]]) => english === paymentType);
      if (type) [request.PaymentType, request.Payment_Type_AR] = type[0];
      return request;
    },
  }),
  ...answers(months, {
    SUB_getInstalmentNumber({ service = Big(0), fine = Big(0), Installment_Period, auth }, session) {
      checkToken(auth, session);
      if (!isPeriod(Installment_Period)) return undefined;
      // For a service amount of 450 without a fine, a monthly plan allows min(12, 4) = 4 payments;
      // for 3,000 it allows 12.
      return create(months.InstalmentNumber, { ValidNo: true, Original_InstalmentNumber: mostFor(service.plus(fine), Installment_Period) });
    },
    SUB_PricePlan({ Installment_Request: request }, session) {
      if (!request) throw new HttpError(400);
      const payments = request.Selected_InstallmentNumber;
      const vouchers = ownVouchersIn(request, session);
      if (!vouchers.length || !Number.isInteger(payments) || payments < 2) throw new HttpError(400);
      // A price of 1,250 without fees in 3 payments gives instalments of 400 and a down payment of
      // 1,250 - 800 = 450. Tax is 6.25, extra 26.25 and downTotal 476.25.
      const { total, down: asked, extra, tax, knowledge, innovation, downTotal, downDate, day } = price(vouchers, payments);
      const before = request.modify ? requestFor(request.Req_No, request.bearer, session) : undefined;
      // A down payment kept from before counts again only while the number of payments and the
      // total are unchanged. Otherwise, or if none was kept, the calculated one applies.
      const isAsBefore = before?.payments === payments && totalOf(before.vouchers).eq(total);
      const down = (isAsBefore && before.down) || asked;
      Object.assign(request, {
        DownPayment: down,
        Tax: tax,
        KnowledgeFees: knowledge,
        InnovationFees: innovation,
        KI_Fees: knowledge.plus(innovation),
        DownTotal: down.plus(extra),
        DownNote: downTotal,
        DownDate: downDate,
        day_of_Installment: day,
      });
      return true;
    },
  }),
  ...answers(plan, {
    SUB_PaymenttypeAPI({ auth }, session) {
      checkToken(auth, session);
      const answer = create(plan.PaymentType);
      // paymentTypes is declared further down; that works because this runs on a call, after the
      // module has loaded.
      for (const [[Payment_Type, Payment_Type_AR], most] of paymentTypes)
        create(plan.Payment_method, { Payment_Type, Payment_Type_AR, Maximum_amount: Big(most), Payment_method_PaymentType: answer });
      return answer;
    },
  }),
};

/** How the down payment can be paid, and up to which amount; 0 is any. */
export const paymentTypes: readonly [Pair, most: number][] = [
  [['Cheque', 'شيك'], 0],
  [['Bank transfer', 'تحويل بنكي'], 0],
  [['Credit card', 'بطاقة ائتمان'], 2000],
];
