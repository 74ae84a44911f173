/*
 * Sends the finished subscription to the park and leads on to paying for it. The form and its
 * members become one JSON text, the server answers with a voucher, and payVoucher takes over from
 * there. The voucher number is kept on the form, so a later attempt replaces the earlier voucher.
 * One progress display, known by Code, spans all of this.
 */
import { JA_HideProgress, JS_ShowProgress } from '../../../common/dialogs';
import { formatDate } from '../../../common/days';
import { child, children, clock, message, stored } from '../../../runtime';
import { deviceInformation } from '../../../runtime/device/information';
import { internals } from '../../../runtime/objects/types';
import { payVoucher, serviceIsDown } from '../booking/payment';
import { GetMenderList } from './family';
import {
  ACT_SetSubscription_REST,
  Nationality_Dropdown,
  SetSubscription_JsonObject,
  SetSubscription_Response,
  SetSubscription_ResponseCreateVouchers,
  type Context_SubscriptionDetails,
  type Context_SubscriptionMember,
  type SubscriptionMember_Root,
} from './model';

/**
 * The numbers by which the request names a relationship; the holder goes in as 0.
 */
const relations = { Spouse: 3, Son: 4, Daughter: 5, Companion: 6 };

const ACT_CreateRequestMembers = (members: readonly Context_SubscriptionMember[]) =>
  members.map(({ Relationship, fullName, EmiratesID }) => ({
    UserId: 0,
    Relation: relations[Relationship!],
    IdentityImg: {},
    IsActive: true,
    IsDeleted: false,
    User: { UserName: fullName, VisitorId: EmiratesID },
  }));

/** The subscription as the park takes it, holder first. */
export function ACT_CreateSubscriptionRequest(form: Context_SubscriptionDetails, root: SubscriptionMember_Root) {
  // The country is found again by its English name among the stored ones, to get its
  // NationalityId. Without a match the value is undefined, and JSON.stringify leaves the field
  // out.
  const chosen = form.Context_SubscriptionDetails_Nationality_Dropdown?.NameEn;
  const holder = {
    VisitorId: form.EmiratesId,
    UserName: form.FullName,
    UserGender: form.Gender === 'Male' ? 'M' : 'F',
    UserEmail: form.Email ?? '',
    UserMobile: form.MobileNumber,
    NationalityId: stored(Nationality_Dropdown, ({ NameEn }) => NameEn === chosen)[0]?.NationalityId,
    UserPassword: '',
  };
  // Amount is the total that ACT_ShowFinal stored. The members' own extra fees are not listed in
  // the request.
  return JSON.stringify({
    SubscribeDate: formatDate(clock.now()),
    Amount: form.TotalFees,
    VoucherSystem: '',
    VoucherOvik: '',
    IsComplete: false,
    Subscription_User: [
      { User: holder, UserId: '', Relation: 0, IdentityImg: form.emiratesIdImage ?? '', IsActive: true, IsDeleted: false },
      ...ACT_CreateRequestMembers(GetMenderList(root)),
    ],
    SubscriptionType: 1,
  });
}

/** Sends the subscription, and goes on to its payment. */
export async function ACT_SetSubscription(form: Context_SubscriptionDetails, root: SubscriptionMember_Root) {
  const Code = JS_ShowProgress();
  try {
    const device = await deviceInformation();
    const Request = ACT_CreateSubscriptionRequest(form, root);
    // On a first attempt the form has no voucher yet; afterwards it names the one to be replaced.
    const answer = await ACT_SetSubscription_REST({ Request, EPayVoucher: form.EPayVoucher, Form: form[internals].id });
    // In the model each of these objects refers to the one above it, so the way from the answer
    // down to the voucher goes through child and children. Without success there is nothing to
    // start from, and no voucher is found.
    const made = answer?.IsSuccess ? child(child(answer, SetSubscription_Response), SetSubscription_ResponseCreateVouchers) : undefined;
    const [voucher] = children(made, SetSubscription_JsonObject);
    if (!voucher?.EPayVoucher) {
      // Hidden before the message, because the finally below has to wait until the message is
      // done.
      JA_HideProgress(Code);
      return void (await message(serviceIsDown));
    }
    // Stored before the payment starts, so it is there even if the payment fails and the
    // subscription is sent again.
    form.EPayVoucher = voucher.EPayVoucher;
    const { FullName: name, MobileNumber: mobile, Email: email } = form;
    await payVoucher(
      { EPayVoucher: voucher.EPayVoucher, Date: voucher.Date },
      { IsChalet: false, IsSunscription: true, name, mobile, email },
      Code,
      device,
    );
    // Callers get the request text after the payment step, and undefined when there was no
    // voucher.
    return Request;
  } finally {
    // Reached on errors too, so the progress display does not outlast a failed request.
    JA_HideProgress(Code);
  }
}
