import { choice, domain, flag, number, one, secret, serverAction, text } from '../../../runtime/objects';
import { genders } from '../../../common/model';

/** A country, as the beach park numbers it. */
export class Nationality_Dropdown extends domain('Booking_Subscription.Nationality_Dropdown') {
  NameEn = text;
  NameAr = text;
  NationalityId = number;
}
/** The picture of the holder's identity card. */
export class EmiratesLogo extends domain('Booking_Subscription.EmiratesLogo') {
  Content = secret(text);
}

/** A subscription from its holder to its fees. */
export class Context_SubscriptionDetails extends domain('Booking_Subscription.Context_SubscriptionDetails') {
  FullName = secret(text);
  EmiratesId = secret(text);
  EmiratesId1 = text;
  EmiratesId2 = secret(text);
  EmiratesId3 = secret(text);
  EmiratesId4 = secret(text);
  /** The twelve digits after the first three, as people type them. */
  EmiratesIDBlock2 = secret(text);
  Email = secret(text);
  MobileNumber = secret(text);
  Gender = choice(genders);
  Context_SubscriptionDetails_Nationality_Dropdown = one(() => Nationality_Dropdown);
  emiratesIdImage = secret(text);
  Context_SubscriptionDetails_EmiratesLogo = one(() => EmiratesLogo);
  /** The year by which ages are told. */
  Year = number;
  TotalFees = number;
  MemberCount = number;

  ShowPersonalSection = flag;
  ShowFamilySection = flag;
  ShowFinal = flag;
  HasError = flag;
  MemberHasError = flag;

  /** The voucher that it has led to: sent again with changes, it replaces that one. */
  EPayVoucher = text;
}

export class SubscriptionMember_Root extends domain('Booking_Subscription.SubscriptionMember_Root') {}

export const relationships = {
  Spouse: ['Spouse', 'زوج أو زوجة'],
  Son: ['Son', 'ابن'],
  Daughter: ['Daughter', 'ابنة'],
  Companion: ['Companion', 'شخص مرافق'],
} as const;
export class Context_SubscriptionMember extends domain('Booking_Subscription.Context_SubscriptionMember') {
  fullName = secret(text);
  EmiratesID = secret(text);
  EmiratesId1 = text;
  EmiratesId2 = secret(text);
  EmiratesId3 = secret(text);
  EmiratesId4 = secret(text);
  EmiratedIDBlock2 = secret(text);
  Relationship = choice(relationships);
  ExtraFee = number;
  HasError = flag;
  Context_SubscriptionMember_SubscriptionMember_Root = one(() => SubscriptionMember_Root);
}
export const ACT_AddMember = serverAction('Booking_Subscription.ACT_AddMember', {
  SubscriptionMember: one(() => Context_SubscriptionMember),
  SubscriptionMember_Root: one(() => SubscriptionMember_Root),
});
export const ACT_DeleteMember = serverAction('Booking_Subscription.ACT_DeleteMember', {
  SubscriptionMember: one(() => Context_SubscriptionMember),
});

/** The city's calendar counts, not the phone's. */
export const ACT_GetCurrentYear = serverAction('Booking_Subscription.ACT_GetCurrentYear', {}, text);

// What becomes of a subscription that was sent.

export class SetSubscription_Root extends domain('Booking_Subscription.SetSubscription_Root') {
  IsSuccess = flag;
}
export class SetSubscription_Response extends domain('Booking_Subscription.SetSubscription_Response') {
  SetSubscription_Response_SetSubscription_Root = one(() => SetSubscription_Root);
}
export class SetSubscription_ResponseCreateVouchers extends domain('Booking_Subscription.SetSubscription_ResponseCreateVouchers') {
  SetSubscription_ResponseCreateVouchers_SetSubscription_Response = one(() => SetSubscription_Response);
}
export class SetSubscription_JsonObject extends domain('Booking_Subscription.SetSubscription_JsonObject') {
  EPayVoucher = text;
  Date = text;
  SetSubscription_JsonObject_SetSubscription_ResponseCreateVouchers = one(() => SetSubscription_ResponseCreateVouchers);
}
/** The request is a JSON text; the voucher is the one that this replaces. */
export const ACT_SetSubscription_REST = serverAction(
  'Booking_Subscription.ACT_SetSubscription_REST',
  { Request: secret(text), EPayVoucher: text, Form: text },
  one(() => SetSubscription_Root),
);
