/*
 * Takes a person from the question whether they may have a site plan, through papers and payment,
 * to the finished document. whyNot holds the reasons for a refusal and serves both the early check
 * and the submission, so the two agree. `sent` ties each form to its request, which lets a form
 * come again with changes without a second request. Refusals a person can act on come back as
 * messages in both languages; a missing identity or malformed input throws an HttpError instead.
 */
import { formatDate, formatTime } from '../../src/common/days';
import { isBlank, isMobile, isName } from '../../src/common/patterns';
import { longest } from '../../src/features/plots/limits';
import * as model from '../../src/features/plots/sitePlan/model';
import type { SitePlanInputDTO } from '../../src/features/plots/sitePlan/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { internals } from '../../src/runtime/objects/types';
import { verifiedIn } from '../accounts/identity';
import { createPdf } from '../documents/pdf';
import { holderOfPlot } from '../housing/applicants';
import { plotCalled } from '../maps/ground/plots';
import { VoucherStates } from '../../src/features/payments/model';
import type { Person } from '../people';
import { answers, HttpError } from '../serve';
import type { Session } from '../sessions';
import { handIn, paperOf, papers, type PaperNumber } from './documents';
import { drawnPlan } from './drawnPlan';
import { noDataFor } from './land';
import { ownerOfPlot } from './owners';
import { changeDelivery, isIssued, isWaiting, requestSitePlan, sitePlansOf, type Delivery, type SitePlanRequest } from './sitePlans';

/** As many plans as a person may ask for without paying. */
const most = 10;

/**
 * Writes the messages into the given answer and returns that same object, so it can end an action
 * directly.
 */
const refusal = <Answer extends { Message_en?: string; Message_ar?: string }>(answer: Answer, [Message_en, Message_ar]: Pair) =>
  Object.assign(answer, { Message_en, Message_ar });

function verified(session: Session) {
  const person = verifiedIn(session);
  if (!person) throw new HttpError(403);
  return person;
}

/** Why somebody can't ask for the plan of a plot, if there is a reason; a request that comes again is none. */
function whyNot(number: string | undefined, person: Person, again?: SitePlanRequest): Pair | undefined {
  // The order decides which reason is told: unknown plot, plot reserved for this person, same plot
  // still unpaid, too many unpaid.
  const plot = plotCalled(number);
  if (!plot) return noDataFor(number);
  if (holderOfPlot(plot.number)?.person === person.id)
    return [
      `Plot ${plot.number} is reserved for you. Until the contract is signed, its site map stands in your dashboard, under “My plots”.`,
      `قطعة الأرض ${plot.number} محجوزة لك. إلى حين توقيع العقد، تجد خارطتها الموقعية في «لوحتي» ضمن «قطع أراضيّ».`,
    ];
  // A form that comes again must not be refused because of its own request. That one is recognised
  // as the same object, not by its number, so `sent` and sitePlansOf have to hand out identical
  // objects.
  const waiting = sitePlansOf(person.id).filter(request => isWaiting(request) && request !== again);
  const same = waiting.find(request => request.plot === plot.number);
  if (same)
    return [
      `You have asked for this site plan already. Please pay request ${same.number} under “My site plans”.`,
      `سبق أن طلبت هذه الخارطة الموقعية. يرجى دفع رسوم الطلب ${same.number} في «خرائطي الموقعية».`,
    ];
  // Counts waiting requests only: ten unpaid plans stop the next one, and paying any of them makes
  // room again.
  return waiting.length >= most
    ? [
        'You have many site plans that aren’t paid yet. Please pay one of them first.',
        'لديك خرائط موقعية كثيرة لم تُدفع رسومها. يرجى دفع رسوم إحداها أولًا.',
      ]
    : undefined;
}

/** Which papers a request needs, by who owns the plot and who asks. */
function papersFor({ isOwnedByPerson, isOwner }: { isOwnedByPerson: boolean; isOwner: boolean }): PaperNumber[] {
  // An owner asking for their own land needs 11 and 12, and somebody else asking for a person's
  // land 11 and 14. If no person owns the land, 13 is added to either.
  return [11, ...(isOwner ? [12 as const] : []), ...(isOwnedByPerson ? [] : [13 as const]), ...(isOwner ? [] : [14 as const])];
}
/** What holds for one plot alone is asked for each time. */
const isForOnce = (number: PaperNumber) => number === 14;
/** Some scanners write something of their own before the mark of a PDF. */
const isPdf = (content: string) =>
  content.length * 0.75 <= longest.document * 1_000_000 &&
  /^[\w+/]+={0,2}$/.test(content) &&
  Buffer.from(content.slice(0, 1400), 'base64').includes('%PDF-');

function deliveryIn({
  deliverByCourier,
  Delivery_name = '',
  Delivery_mobile = '',
  Delivery_address = '',
}: SitePlanInputDTO): Delivery | undefined {
  // Without a courier the other fields are ignored, whatever they hold; with one, an incomplete or
  // overlong field throws a 400.
  if (!deliverByCourier) return undefined;
  const isWhole = isName(Delivery_name) && isMobile(Delivery_mobile) && !isBlank(Delivery_address);
  if (!isWhole || Delivery_name.length > longest.name || Delivery_address.length > longest.address) throw new HttpError(400);
  return { name: Delivery_name, mobile: Delivery_mobile, address: Delivery_address };
}

/** What has become of each form, by its id: one that comes again is the same request. */
const sent = new Map<string, SitePlanRequest>();

export const actions = answers(model, {
  ACT_CheckAccessReqSitePlan({ plotNumber }, session) {
    const person = verifiedIn(session);
    const access = create(model.SitePlanAccess);
    const reason: Pair | undefined = person
      ? whyNot(plotNumber, person)
      : ['You need to be loggedIn as verified UAE Pass user to access this.', 'يرجى تسجيل الدخول بالهوية الرقمية لاستخدام هذه الخدمة.'];
    if (reason) return refusal(access, reason);
    // No reason means that whyNot has run and found the plot, so neither person nor plot can be
    // undefined here.
    access.Is_owner = ownerOfPlot(plotCalled(plotNumber)!.number) === person!.id;
    return access;
  },

  ACT_RretrieveProfileDocs({ is_owned_by_person: isOwnedByPerson, is_owner: isOwner }, session) {
    const person = verified(session);
    return papersFor({ isOwnedByPerson, isOwner }).map(number => {
      const Doc = isForOnce(number) ? undefined : paperOf(person, number);
      const [Name_en, Name_ar] = papers[number];
      // A Doc_id of 0 says that nothing is on file. Any other tells SubmitSitePlanRequest later
      // that the stored paper may be used. The certificate is never looked up, so it comes with 0
      // and a template instead.
      return create(model.AttachementDTO, {
        Doc_id: Doc ? number : 0,
        Doc_type: number,
        Name_en,
        Name_ar,
        Doc,
        Has_template: isForOnce(number),
      });
    });
  },
  MF_GetNoCTemplate: () =>
    createPdf({
      title: papers[14],
      number: 'NOC-1',
      rows: [
        [
          ['The owner agrees that', 'يوافق المالك على أن'],
          ['somebody else gets the site plan.', 'يحصل شخص آخر على الخارطة الموقعية.'],
        ],
        [['Plot number', 'رقم قطعة الأرض'], ' '],
        [['Applicant', 'مقدم الطلب'], ' '],
        [['Owner', 'المالك'], ' '],
        [['Date and signature', 'التاريخ والتوقيع'], ' '],
      ],
    }),

  SubmitSitePlanRequest({ SitePlanInput, Documents }, session) {
    const person = verified(session);
    if (!SitePlanInput) throw new HttpError(400);
    // The person's id is part of the key, so the same object id sent by somebody else can't reach
    // this person's request.
    const form = `${person.id} ${SitePlanInput[internals].id}`;
    const before = sent.get(form);
    const answer = create(model.VoucherResponse);
    const reason = whyNot(String(SitePlanInput.Parcel_id), person, before);
    if (reason) return refusal(answer, reason);

    // whyNot has refused unknown numbers already, so the plot exists here.
    const plot = plotCalled(String(SitePlanInput.Parcel_id))!.number;
    const { Is_owner: isOwner, ownerType, PaymentType, deliverByCourier: ByCourier } = SitePlanInput;
    if (isOwner && ownerOfPlot(plot) !== person.id)
      return refusal(answer, [`Plot ${plot} isn’t registered in your name.`, `قطعة الأرض ${plot} غير مسجلة باسمك.`]);
    for (const number of papersFor({ isOwnedByPerson: ownerType === 'Land_Owned_By_Person', isOwner })) {
      const given = [...Documents].find(({ Doc_type }) => Doc_type === number);
      // The claimed Doc_id isn't enough: the paper must really be on file. A certificate doesn't
      // pass this way and needs its content each time.
      if (given?.Doc_id && !isForOnce(number) && paperOf(person, number)) continue;
      const [english, arabic] = papers[number];
      if (!given?.Doc) return refusal(answer, [`Please attach: ${english}`, `يرجى إرفاق: ${arabic}`]);
      // isPdf estimates the size from the text, as four base64 characters hold three bytes. It
      // decodes only the first 1400 characters, whole groups of four that hold 1050 bytes, and the
      // mark must lie within these.
      if (!isPdf(given.Doc))
        return refusal(answer, [
          `This file can’t be read. Please choose another PDF file: ${english}`,
          `تعذرت قراءة هذا الملف. يرجى اختيار ملف PDF آخر: ${arabic}`,
        ]);
      // Papers are handed in one by one, so a refusal of a later paper doesn't take back the
      // earlier ones.
      if (!isForOnce(number)) handIn(person, number, given.Doc);
    }

    const delivery = deliveryIn(SitePlanInput);
    // Reached only when everything above has passed, so a refused form leaves no request and no
    // entry in `sent`.
    const request = before ?? requestSitePlan({ plot, applicant: person.id, delivery });
    sent.set(form, request);
    // Once a request no longer waits, its delivery stays as it was, and a form that comes again
    // just gets the existing numbers back.
    if (isWaiting(request)) changeDelivery(request, delivery);
    // Read after changeDelivery, because a changed delivery can give the request another voucher.
    const { number: Request_id, plot: Parcel_id, voucher } = request;
    return Object.assign(answer, {
      Request_id,
      Parcel_id,
      Voucher_no: voucher.number,
      Amount: voucher.total,
      PaymentType,
      ByCourier,
    });
  },

  MF_GetMyMaps: (_, session) => listed(sitePlansOf(verified(session).id)),
  SearchSitePlans({ InBody }, session) {
    const plot = plotCalled(InBody?.PlotNumber);
    // An unknown plot gives undefined here, which matches no request, so it ends in the same
    // refusal as a plot never asked for.
    const theirs = sitePlansOf(verified(session).id).filter(request => request.plot === plot?.number);
    return theirs.length
      ? listed(theirs)
      : refusal(create(model.MyMapsRoot), ['You have asked for no site plan of this plot.', 'لم تطلب خارطة موقعية لقطعة الأرض هذه.']);
  },
  MF_GETSitePlanPDF({ reqID }, session) {
    const answer = create(model.DocContentRoot);
    // Searches only the person's own requests, so a number that doesn't exist and one that belongs
    // to somebody else get the same message.
    const request = sitePlansOf(verified(session).id).find(({ number }) => number === reqID);
    if (!request) return refusal(answer, ['This request is not yours.', 'هذا الطلب ليس لك.']);
    if (!isIssued(request))
      return refusal(answer, ['The site plan is issued as soon as its voucher is paid.', 'تصدر الخارطة الموقعية فور سداد سند الدفع.']);
    // The document is drawn anew on every call; drawnPlan takes its issue date from the receipt of
    // the voucher.
    create(model.DocContent, { Doc: drawnPlan(request), DocContent_DocContentRoot: answer });
    return answer;
  },
});

function listed(requests: readonly SitePlanRequest[]) {
  const answer = create(model.MyMapsRoot);
  const results = create(model.Mymapresults, { Mymapresults_MyMapsRoot: answer });
  for (const request of requests) {
    const { number, plot, voucher } = request;
    // Issued is asked first, then waiting; what remains, such as a cancelled request, shows the
    // state of its voucher in both languages.
    const status: Pair = isIssued(request)
      ? ['Issued', 'تم الإصدار']
      : isWaiting(request)
        ? ['Awaiting payment', 'بانتظار الدفع']
        : VoucherStates[voucher.state];
    create(model.Maps, {
      Parcel_id: plot,
      Request_id: number,
      Request_status: status[0],
      Request_status_ar: status[1],
      Req_created_date: `${formatDate(voucher.issuedOn)} ${formatTime(voucher.issuedOn)}`,
      Payment_status: isWaiting(request) ? 'Pending' : voucher.state,
      Voucher_no: voucher.number,
      Maps_Mymapresults: results,
    });
  }
  return answer;
}
