/*
 * Takes an applicant through holding, reserving, downloading, mailing, changing and giving back a
 * housing plot. The actions find the applicant through behind and return undefined if there is
 * none; what can be explained comes back as a refusal with a reason. Steps before the confirmation
 * ask holdOf for the plot on hold, those after it compare with applicant.plot. Giving back or
 * changing takes two calls, SUB_SendOTP for a code and UseOTP to spend it.
 */
import { isEmail } from '../../src/common/patterns';
import * as model from '../../src/features/housing/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { newCode, useCode, validity } from '../accounts/codes';
import { verifiedIn } from '../accounts/identity';
import { officialName } from '../identityRegister';
import { corners, plotNumbered, sizeOf, type Plot } from '../maps/ground/plots';
import { positionOf } from '../maps/ground/sheet';
import { pictureOf } from '../maps/plotPicture';
import { mayWriteTo, send } from '../outbox';
import type { Person } from '../people';
import { answers, HttpError } from '../serve';
import { speaksArabic, type Session } from '../sessions';
import { ExpiringMap } from '../expiringMap';
import { tooOften } from '../tries';
import { tokenFor } from '../visitors';
import { applicantWith, type Applicant } from './applicants';
import { hold } from './facts';
import { allowChange, giveBack, holdOf, mayChange, release, reserve, timeIsOver, timeLeft } from './land';
import { nextSteps } from './nextSteps';
import { paperUrl } from './papers';
import { accepted, answerTo, refuse } from './refusals';

/** What every delivery carries. */
export const remark = 'city-services-app';

const minute = 60_000;
const tooOld: Pair = [
  'This page is too old. Please enter your reference number again.',
  'هذه الصفحة قديمة. يرجى إدخال رقمك المرجعي من جديد.',
];
const notReserved: Pair = ['This plot isn’t reserved for you.', 'قطعة الأرض هذه ليست محجوزة لك.'];

/** Whose request it is: the number alone counts for nothing. */
function behind(reference: string | undefined, session: Session) {
  // Both must be there: a verified person, and an applicant found with the reference and that
  // person. Otherwise the result is undefined, which callers turn into an empty object before
  // taking it apart.
  const person = verifiedIn(session);
  const applicant = applicantWith(reference, person);
  return person && applicant && { person, applicant };
}

/** All round a plot and back to the first corner. */
const outlineOf = (plot: Plot) =>
  [...corners(plot), plot.from]
    .map(positionOf)
    .map(({ lat, lng }) => `${lat},${lng}`)
    .join(',');

/** A plot as it stands in a reservation. */
function reservation(plot: Plot, { reference }: Applicant, person: Person, session: Session) {
  // Official names and district names are pairs with English first, hence the order of _E and _A.
  const [NAME_E, NAME_A] = officialName(person);
  const [COMMUNITY_E, COMMUNITY_A] = plot.block.district.name;
  const isArabic = speaksArabic(session);
  // Callers spread this into a DownloadDetails and add the link to its root, and the address of
  // the paper where there is one.
  return {
    REFERENCE_NO: reference,
    NAME_E,
    NAME_A,
    PARCEL_ID: String(plot.number),
    PARCEL_AREA: String(sizeOf(plot)),
    COMMUNITY_E,
    COMMUNITY_A,
    Picture: pictureOf(plot.number, isArabic),
    EMAIL: person.about.EmailID,
    WhatNext: nextSteps(isArabic),
  };
}

/** What has just been sent: whoever asks again, because the answer got lost, gets no second mail. */
const delivered = new ExpiringMap<true>(10 * 60_000);

/**
 * Newly made and entered codes are matched by this text, so SUB_SendOTP and UseOTP must build it
 * the same way. It doesn't say what the code is for, so one code serves for giving back as well as
 * for changing.
 */
const purpose = ({ reference }: Applicant) => `housing plot ${reference}`;

export const actions = answers(model, {
  HeldParcel({ ReferenceNumber, ParcelNumber }, session) {
    const { applicant } = behind(ReferenceNumber, session) ?? {};
    if (!applicant) return undefined;
    const held = holdOf(applicant);
    // The number arrives as text. A missing or garbled one becomes NaN, which equals no plot, and
    // is refused like a hold that has run out.
    if (held?.plot !== Number(ParcelNumber)) return refuse(model.Parcel, timeIsOver);
    const plot = plotNumbered(held.plot)!;
    // AlertTime is in milliseconds: if hold.little were 2, it would be 120,000. An applicant
    // without a reserved plot gets “NA” instead of a number.
    return create(model.Parcel, {
      ...accepted,
      ParcelNumber,
      PARCEL_AREA: String(sizeOf(plot)),
      Shape: outlineOf(plot),
      ExistingParcelNumber: applicant.plot ? String(applicant.plot) : 'NA',
      BlockedTime: timeLeft(held),
      AlertTime: hold.little * minute,
    });
  },
  SUB_UnblockParcel({ ReferenceNumber, ParcelNumber }, session) {
    const { applicant } = behind(ReferenceNumber, session) ?? {};
    if (!applicant) return undefined;
    release(Number(ParcelNumber), applicant);
    // Tells whether the number let go is also the plot reserved for the applicant: letting go of
    // plot 5 while plot 7 is reserved gives false.
    return create(model.Released, { ...accepted, IsReserved: applicant.plot === Number(ParcelNumber) });
  },

  SUB_GeneratePdfForDevice({ ReferenceNumber, ParcelNumber }, session) {
    const { person, applicant } = behind(ReferenceNumber, session) ?? {};
    if (!person || !applicant) return undefined;
    // The hold is asked for again, because it may have run out since HeldParcel answered.
    if (holdOf(applicant)?.plot !== Number(ParcelNumber)) return refuse(model.GeneratePdfRoot, timeIsOver);
    const DownloadDetails_GeneratePdfRoot = create(model.GeneratePdfRoot, accepted);
    const plot = plotNumbered(Number(ParcelNumber))!;
    // The new object isn't kept in a variable; its reference to the root is what ties it to the
    // answer.
    create(model.DownloadDetails, { ...reservation(plot, applicant, person, session), DownloadDetails_GeneratePdfRoot });
    return DownloadDetails_GeneratePdfRoot;
  },
  SUB_ConfirmReserveParcel: confirm,
  SUB_ChangeReserveParcel: confirm,

  SUB_DownloadRequestDetail({ ReferenceNumber, ParcelNumber }, session) {
    const { person, applicant } = behind(ReferenceNumber, session) ?? {};
    if (!person || !applicant) return undefined;
    // Here the plot must be reserved already; a mere hold isn't enough.
    if (!applicant.plot || applicant.plot !== Number(ParcelNumber)) return refuse(model.DownloadRoot, notReserved);
    const DownloadDetails_DownloadRoot = create(model.DownloadRoot, accepted);
    create(model.DownloadDetails, {
      ...reservation(plotNumbered(applicant.plot)!, applicant, person, session),
      PDFURI: paperUrl(applicant.reference, person),
      DownloadDetails_DownloadRoot,
    });
    return DownloadDetails_DownloadRoot;
  },

  SUB_Delivery({ URL = '' }, session) {
    // The order of the parts is fixed by the path. Reference and plot come first, the token last.
    const [reference, plot, paper, copies, email = '', remarked, token] = deliveryIn(URL);
    const { person, applicant } = behind(reference, session) ?? {};
    if (!person || !applicant) return undefined;
    // These parts have one accepted value each, so another value is a malformed request and not
    // something to explain to the applicant.
    if (paper !== '1' || copies !== '1' || remarked !== remark) throw new HttpError(400);
    if (token !== tokenFor(session)) return answerTo(tooOld); // the page has stood open since yesterday
    // Compared as text, so a plot number with a leading zero doesn't pass.
    if (!applicant.plot || String(applicant.plot) !== plot) return answerTo(notReserved);
    if (!isEmail(email)) return answerTo(['Please enter a valid e-mail address.', 'يرجى إدخال بريد إلكتروني صحيح.']);
    const delivery = `${reference} ${plot} ${email}`;
    // Asked before the limit on messages, so that a repeated request is told of success even when
    // the limit has been reached. Another e-mail address makes another delivery.
    if (delivered.get(delivery)) return answerTo(undefined);
    if (!mayWriteTo([email], session.device)) return answerTo(tooOften);
    delivered.set(delivery, true);
    // The link works without a session. Its key is kept for a day, which is what “until tomorrow”
    // in the mail rests on.
    const address = paperUrl(reference!, person);
    send({
      by: 'mail',
      to: email,
      subject: [`Site map of plot ${plot}`, `الخارطة الموقعية لقطعة الأرض ${plot}`],
      text: [
        `The site map of your plot opens here until tomorrow:\n${address}`,
        `يمكنك فتح الخارطة الموقعية لقطعة أرضك حتى الغد:\n${address}`,
      ],
    });
    return answerTo(undefined);
  },

  SUB_SendOTP({ ReferenceNumber }, session) {
    const { person, applicant } = behind(ReferenceNumber, session) ?? {};
    if (!person || !applicant) return undefined;
    // The number comes from the person's own record, never from the request, so a caller can't
    // direct the code to another phone.
    const mobile = person.about.MobileNo!;
    if (!mayWriteTo([mobile], session.device)) return answerTo(tooOften);
    const code = newCode(purpose(applicant));
    send({
      by: 'SMS',
      to: mobile,
      text: [`${code} is the code for your housing plot. ${validity[0]}`, `رمز التحقق لخدمة «أراضي الإسكان» هو ${code}. ${validity[1]}`],
    });
    return answerTo(undefined);
  },
  UseOTP({ ReferenceNumber, ParcelNumber, OTP, IsCancel }, session) {
    const { applicant } = behind(ReferenceNumber, session) ?? {};
    if (!applicant) return undefined;
    // The answer may have got lost, or the applicant has taken another plot on another phone: that one stays.
    const isDone = IsCancel ? applicant.plot !== Number(ParcelNumber) : mayChange(applicant);
    // Comes before the code is looked at: a repeated request may bring a code that is already
    // spent, and should still hear that all went well.
    if (isDone) return answerTo(undefined);
    if (!useCode(purpose(applicant), OTP, session.device))
      return answerTo(['This code is not right, or too old.', 'الرمز غير صحيح أو انتهت صلاحيته.']);
    // No plot number is needed: when cancelling, the check above has let through just the case
    // where ParcelNumber is the applicant's plot.
    if (IsCancel) giveBack(applicant);
    else allowChange(applicant);
    return answerTo(undefined);
  },
});

/** The city knows itself whether there is another plot to give back. */
function confirm({ ReferenceNumber, ParcelNumber }: { ReferenceNumber?: string; ParcelNumber?: string }, session: Session) {
  const { applicant } = behind(ReferenceNumber, session) ?? {};
  if (!applicant) return undefined;
  // A reason means that the plot was not reserved; nothing returned means success. Both the first
  // reservation and a change come through here.
  const reason = reserve(Number(ParcelNumber), applicant);
  return reason ? refuse(model.Reserved, reason) : create(model.Reserved, { ...accepted, WhatNext: nextSteps(speaksArabic(session)) });
}

/** The seven parts of the one path that the delivery service knows. */
function deliveryIn(path: string) {
  // Seven parts must follow, even if some are empty, and neither a query nor a fragment may.
  // Without slice(1) the leading slash would yield an empty first part. Splitting comes before
  // decoding, so an encoded slash stays inside its part.
  const parts = /^Dovrela\/1\.0\/deliveryoptions((?:\/[^/?#]*){7})$/.exec(path)?.[1]?.slice(1).split('/');
  try {
    if (parts) return parts.map(decodeURIComponent);
  } catch {
    // no path
  }
  // Reached by a path of another shape and by one whose percent signs can't be decoded.
  throw new HttpError(400);
}
