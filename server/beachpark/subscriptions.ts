/*
 * Takes subscriptions to the park and supplies what their form needs. A request is checked as a
 * whole, then recognised by its fingerprint among its owner's orders; a new one is priced here and
 * becomes an order with a voucher to pay. The orders live in this module's memory, and ledTo
 * remembers which voucher each form led to. Both are needed to tell a repeated request from a
 * changed one.
 */
import { clock } from '../../src/runtime/clock';
import { createHash } from 'node:crypto';
import dayjs from 'dayjs';
import { isBlank, isIdentityCard, isMobile } from '../../src/common/patterns';
import { extraFee, totalFee } from '../../src/features/beachpark/subscription/fees';
import * as model from '../../src/features/beachpark/subscription/model';
import {
  Nationality_Dropdown,
  SetSubscription_JsonObject,
  SetSubscription_Response,
  SetSubscription_ResponseCreateVouchers,
  SetSubscription_Root,
} from '../../src/features/beachpark/subscription/model';
import { create, remove } from '../../src/runtime/objects';
import { createWithId, schemaOf } from '../../src/runtime/objects/objects';
import { allCountries } from '../accounts/nationalities';
import { isOpen, voucherNumbered } from '../payments/vouchers';
import { answers, HttpError, type Feature } from '../serve';
import { ownerOf } from '../sessions';
import { giveUp, isHeld, ledTo, order, type Order } from './orders';

/**
 * The id is built from the country's number, so a nationality keeps the same id each time the list
 * is made.
 */
export const synchronised: Feature['synchronised'] = () =>
  allCountries.map(({ number, name }) =>
    createWithId(schemaOf(Nationality_Dropdown), `park-nationality-${number}`, { NameEn: name[0], NameAr: name[1], NationalityId: number }),
  );

/**
 * The shape is only asserted after parsing, so the fields of User stay unknown until subscribersIn
 * has checked them.
 */
interface Subscriber {
  Relation: number;
  User: { UserName?: unknown; VisitorId?: unknown; UserMobile?: unknown };
}
/**
 * The holder's 0 is missing on purpose: only the first subscriber may have it, and family members
 * must have a number from this table.
 */
const relations: { [number: number]: Parameters<typeof extraFee>[0] | undefined } = {
  3: 'Spouse',
  4: 'Son',
  5: 'Daughter',
  6: 'Companion',
};

/** Who subscribes, holder first; a request that makes no sense is refused. */
function subscribersIn(request: string): Subscriber[] {
  // Also catches JSON of the wrong shape, such as a missing list or a subscriber without User,
  // which throws while being read.
  try {
    const subscribers = JSON.parse(request).Subscription_User as Subscriber[];
    // The first one, at place 0, must be the holder, with a mobile number and an age of at least
    // 18. A card that yields no year gives NaN, which fails that comparison. Name and card are
    // checked for everybody.
    const areSound = subscribers.every(
      ({ Relation, User }, place) =>
        (place ? Object.hasOwn(relations, Relation) : Relation === 0 && isMobile(String(User.UserMobile)) && ageOf(User.VisitorId) >= 18) &&
        typeof User.UserName === 'string' &&
        !isBlank(User.UserName) &&
        isIdentityCard(String(User.VisitorId)),
    );
    // An empty list passes every check, so its length is asked for as well.
    if (subscribers.length && areSound) return subscribers;
  } catch {
    // It is no request at all.
  }
  throw new HttpError(400);
}
const ageOf = (card: unknown) => clock.now().getFullYear() - Number(String(card).slice(4, 8));

/** In dirhams, whatever the app has counted. */
const feeFor = ([, ...family]: readonly Subscriber[]) =>
  totalFee(family.map(({ Relation, User }) => extraFee(relations[Relation]!, ageOf(User.VisitorId))));

/** What was sent is told again by its fingerprint alone. */
let subscriptions: (Order & { print: string })[] = [];
/** As many as may wait for payment: after that, the oldest gives way. */
const mostUnpaid = 10;
/**
 * Taken from the exact text: the same data with other spacing or order counts as a changed
 * request.
 */
const printOf = (text: string) => createHash('sha256').update(text).digest('hex');

export const actions = answers(model, {
  ACT_GetCurrentYear: () => String(clock.now().getFullYear()),
  ACT_AddMember({ SubscriptionMember, SubscriptionMember_Root }) {
    if (SubscriptionMember) SubscriptionMember.Context_SubscriptionMember_SubscriptionMember_Root = SubscriptionMember_Root;
  },
  ACT_DeleteMember({ SubscriptionMember }) {
    if (SubscriptionMember) remove(SubscriptionMember);
  },
  /** Sent again unchanged, a subscription is the same one; a changed one replaces what isn't paid yet. */
  ACT_SetSubscription_REST({ Request = '', EPayVoucher, Form = '' }, session) {
    // Comes first, so a refused request changes nothing.
    const subscribers = subscribersIn(Request);
    const print = printOf(Request);
    // Vouchers turn to Cancelled by themselves once their time is up. Dropping them here means
    // that the same request sent later makes a new order instead of returning a dead one.
    subscriptions = subscriptions.filter(isHeld);
    // Two people who send the same text must not share a subscription.
    const own = subscriptions.filter(subscription => subscription.voucher.owner === ownerOf(session));
    let subscription = own.find(other => other.print === print);
    if (!subscription) {
      // The voucher remembered for the form goes before the one the app names, which may be
      // outdated if an answer got lost. It must be the owner's and still open, so a paid one is
      // never replaced.
      const before = own.find(({ voucher }) => isOpen(voucher) && voucher === voucherNumbered(ledTo.get(Form) ?? EPayVoucher));
      const unpaid = own.filter(({ voucher }) => isOpen(voucher));
      // Orders are appended, so the first unpaid one is the oldest. With ten waiting and none to
      // replace, it goes, and the new one makes ten again.
      const old = before ?? (unpaid.length >= mostUnpaid ? unpaid[0] : undefined);
      if (old) giveUp(old);
      subscription = {
        print,
        ...order({ kind: 'SB', service: ['Park subscription', 'اشتراك الحديقة'], price: String(feeFor(subscribers)) }, session),
      };
      subscriptions.push(subscription);
    }
    const { number, issuedOn } = subscription.voucher;
    // Done for a repeated request too, so the form points to the voucher of its latest answer.
    if (Form) ledTo.set(Form, number);
    const root = create(SetSubscription_Root, { IsSuccess: true });
    const response = create(SetSubscription_Response, { SetSubscription_Response_SetSubscription_Root: root });
    const vouchers = create(SetSubscription_ResponseCreateVouchers, {
      SetSubscription_ResponseCreateVouchers_SetSubscription_Response: response,
    });
    create(SetSubscription_JsonObject, {
      EPayVoucher: number,
      Date: dayjs(issuedOn).format('DD/MM/YYYY'),
      SetSubscription_JsonObject_SetSubscription_ResponseCreateVouchers: vouchers,
    });
    return root;
  },
});
