/*
 * Books a place in the park and answers with the number of the voucher to pay, then writes to the
 * booker's phone about it. ACT_AddBooking checks what was sent and whether a chalet is offered
 * that day, and leaves it to bookPlace to tell a new booking from a repeated or a refused one.
 * MF_FacilityBooking comes afterwards and takes its text from the voucher, not from the request.
 */
import { formatDate } from '../../src/common/days';
import { isEmail, isIdentityCard, isMobile, isName } from '../../src/common/patterns';
import { arabicPlurals } from '../../src/common/texts';
import * as model from '../../src/features/beachpark/booking/model';
import { AddBooking_Response } from '../../src/features/beachpark/booking/model';
import { wrongStay } from '../../src/features/beachpark/booking/stay';
import { counted, ltr } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { paymentWindow } from '../dashboard/records';
import { mayWriteTo, send } from '../outbox';
import { isOpen, voucherNumbered } from '../payments/vouchers';
import { answers, HttpError } from '../serve';
import { ownerOf } from '../sessions';
import { bookPlace, isBooked, isChalet } from './bookings';
import { freeChalets } from './chalets';
import { ledTo } from './orders';
import { parkName } from './facts';
import { placeNumbered } from './places';

/**
 * Half hours only: 09:00 and 23:30 pass, 9:00, 09:15 and 24:00 don't. The fixed width matters,
 * because bookings.ts compares times as text.
 */
const isTime = (text = '') => /^([01]\d|2[0-3]):[03]0$/.test(text);

export const actions = answers(model, {
  ACT_AddBooking(
    {
      PlaceDetailId,
      Date: day = '',
      From: from = '',
      To: to = '',
      UserType,
      FullName,
      EmiratesID,
      Email,
      Mobile,
      Gender,
      EPayVoucher,
      Form = '',
    },
    session,
  ) {
    const place = placeNumbered(PlaceDetailId);
    const isKnown =
      isName(FullName) && isEmail(Email) && isMobile(Mobile) && !!Gender && (UserType === 'Tourist' || isIdentityCard(EmiratesID));
    if (!place || !isKnown || !isTime(from) || !isTime(to) || wrongStay({ day, from, to })) throw new HttpError(400);
    // bookPlace takes a fare for granted when it orders, so a place without one must end here.
    if (!place.details.fare) return undefined;
    // An unbooked chalet that isn't offered, as on the full day, fails all three and is answered
    // as taken.
    const isOffered = !isChalet(place) || freeChalets(day).includes(place) || isBooked(place, day); // who has booked it may be the one who asks
    // The voucher that this form led to comes before the one the app names, which may be older if
    // an answer was lost.
    const booking = isOffered ? bookPlace({ place, day, from, to }, ledTo.get(Form) ?? EPayVoucher, session) : 'taken';
    if (typeof booking === 'string')
      return create(AddBooking_Response, { IsTaken: booking === 'taken', HasTooMany: booking === 'too many' });
    if (Form) ledTo.set(Form, booking.voucher.number);
    return create(AddBooking_Response, { EPayVoucher: booking.voucher.number, Date: formatDate(booking.voucher.issuedOn) });
  },
  /** Whoever has booked reads how long they have to pay. */
  MF_FacilityBooking({ EPayVoucher, mobileNum }, session) {
    const voucher = voucherNumbered(EPayVoucher);
    if (!voucher || voucher.owner !== ownerOf(session)) throw new HttpError(403);
    if (!isOpen(voucher) || told.get(voucher) === mobileNum || !isMobile(mobileNum) || !mayWriteTo([mobileNum!], session.device)) return;
    told.set(voucher, mobileNum!);
    // `service` is worked out on reading, so the message has the times as they stand now, even if
    // they were changed after booking.
    const {
      number,
      service: [english, arabic],
      total,
    } = voucher;
    const amount = `${total.toFixed(2)} AED`;
    send({
      by: 'SMS',
      to: mobileNum!,
      text: [
        `${parkName[0]}: ${english}. Please pay ${amount} within ${paymentWindow} minutes, with voucher ${number}.`,
        `${parkName[1]}: ${arabic}. يرجى دفع ${ltr(amount)} خلال ${counted(paymentWindow, arabicPlurals.minute, true)} بسند الدفع ${ltr(number)}.`,
      ],
    });
  },
});
/** The number that was written to last: who corrects theirs hears of it too. */
const told = new WeakMap<object, string>();
