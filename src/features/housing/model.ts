import { domain, flag, moment, number, one, secret, serverAction, some, text } from '../../runtime/objects';

// Tokens, forms and holds stay off the device: nothing here is ever committed.

/** What the service says to everything: 'true' when it went well, else the reason why not, in Arabic. */
export class Answer extends domain('Dovrela_New.Answer') {
  Is_success = text;
  Message = text;
}
const answer = one(() => Answer);
/** The English text for such a reason. */
export const MF_StaticError_En_Msg = serverAction('Dovrela_New.MF_StaticError_En_Msg', { Msg_Ar: text }, text);

/** Whether the digital identity has let the person in. */
export const Sub_IsUAEPassUser = serverAction('Dovrela_New.Sub_IsUAEPassUser', {}, flag);

export class LoginParameters extends domain('Dovrela_New.LoginParameters', Answer) {
  Time_out_token = secret(text);
  UserName = text;
  RequestNumberMaxDigits = text;
}
export const SUB_GetLoginParameters = serverAction(
  'Dovrela_New.SUB_GetLoginParameters',
  {},
  one(() => LoginParameters),
);

/** The number by which the city knows a family's request for a plot, as it is typed. */
export class ReferenceNumber extends domain('Dovrela_New.ReferenceNumber') {
  RefNo = text;
  MaxAllowedLength = number;
  /** The sample letter is shown, in which the number stands. */
  ShowInfo = flag;
}

export class ValidateApplicantRoot extends domain('Dovrela_New.ValidateApplicantRoot', Answer) {}
export class ValidateApplicantParams extends domain('Dovrela_New.ValidateApplicantParams') {
  REFERENCE_NO = text;
  /** 'true' when another number has taken the place of this one. */
  IS_REJ_REV_REF_NO = text;
  REJ_REV_REF_NO_MSG = text;
  IS_REJECTED = text;
  REJECTED_MSG = text;
  NAME_E = text;
  NAME_A = text;
  MOBILE = text;
  EMAIL = text;
  /** The plot that is reserved for them. */
  PARCEL_ID = text;
  AccessToken = secret(text);
  UserName = text;
  ValidateApplicantParams_ValidateApplicantRoot = one(() => ValidateApplicantRoot);
  ValidateApplicantParams_LoginParameters = one(() => LoginParameters);
}
export const SUB_ValidateApplicant = serverAction(
  'Dovrela_New.SUB_ValidateApplicant',
  { ParameterAccessToken: secret(text), ReferenceNumber: text, UserName: text },
  one(() => ValidateApplicantRoot),
);

/** What goes with the number of an applicant in most questions. */
const applicant = { ReferenceNumber: text, Token: secret(text) };

export class ApplicantDetailsRoot extends domain('Dovrela_New.ApplicantDetailsRoot', Answer) {
  /** One in each line. */
  CONDITIONS_E = text;
  CONDITIONS_A = text;
  ApplicantDetailsRoot_ValidateApplicantParams = one(() => ValidateApplicantParams);
}
/** One in which the applicant may choose a plot. */
export class Community extends domain('Dovrela_New.Community') {
  COMMUNITY_NO = text;
  COMMUNITY_E = text;
  COMMUNITY_A = text;
  /** The page with the map of its plots. It knows the applicant by a token. */
  MapURL = secret(text);
  Community_ApplicantDetailsRoot = one(() => ApplicantDetailsRoot);
}
export const SUB_ApplicantDetails = serverAction(
  'Dovrela_New.SUB_ApplicantDetails',
  applicant,
  one(() => ApplicantDetailsRoot),
);

/** The map of one community. */
export class ParcelDetails extends domain('Dovrela_New.ParcelDetails') {
  Reference_No = text;
  AccessToken = secret(text);
  CommunityEN = text;
  MapURL = secret(text);
  ParcelDetails_Community = one(() => Community);
  ParcelDetails_LoginParameters = one(() => LoginParameters);
}

/** A plot on a map, which can be held for the applicant. */
export class Parcel extends domain('Dovrela_New.Parcel', Answer) {
  ParcelNumber = text;
  PARCEL_AREA = text;
  /** Its corners, the latitude of each first. */
  Shape = text;
  /** The one that is reserved for the applicant, or 'NA'. */
  ExistingParcelNumber = text;
  /** For so many milliseconds after its creation it is held, and with so many left it is high time. */
  BlockedTime = number;
  AlertTime = number;
  CreationDate = moment;
  /** The applicant went on with it: its time ends elsewhere. */
  IsMoved = flag;
  IsBlockedByMe = flag;
  Parcel_ParcelDetails = one(() => ParcelDetails);
}
/** The plot that is held for an applicant just now, with the time that is left. */
export const HeldParcel = serverAction(
  'Dovrela_New.HeldParcel',
  { ...applicant, ParcelNumber: text },
  one(() => Parcel),
);
export class Released extends domain('Dovrela_New.Released', Answer) {
  /** It was reserved before, and stays so. */
  IsReserved = flag;
}
export const SUB_UnblockParcel = serverAction(
  'Dovrela_New.SUB_UnblockParcel',
  { ...applicant, ParcelNumber: text },
  one(() => Released),
);

export class Item extends domain('Dovrela_New.Item') {
  Value = text;
}
/** Takes the value of a link apart. */
export const Act_SplitText = serverAction(
  'Dovrela_New.Act_SplitText',
  { Input: text },
  some(() => Item),
);

/** A reservation: one that is being made, or the one that the applicant has. */
export class DownloadDetails extends domain('Dovrela_New.DownloadDetails') {
  REFERENCE_NO = text;
  NAME_E = text;
  NAME_A = text;
  PARCEL_ID = text;
  PARCEL_AREA = text;
  COMMUNITY_E = text;
  COMMUNITY_A = text;
  /** The plot among its neighbours. */
  Picture = text;
  EMAIL = text;
  /** The page that tells what happens next. */
  WhatNext = text;
  /** The paper. Its address opens for whoever has it. */
  PDFURI = secret(text);
  AccessToken = secret(text);
  /** In milliseconds: how long the plot was still held when the page opened, and when it is high time. */
  BlockTime = number;
  AlertTime = number;
  /** It takes the place of another one. */
  IsChange = flag;
  ExistingParcel = text;
  /** It was confirmed: nothing is held any more. */
  IsMoved = flag;
  IsReserved = flag;
  /** What the one-time code is for: to cancel the reservation, or to change it. */
  IsCancel = flag;
  OTP = secret(text);
  DownloadDetails_Parcel = one(() => Parcel);
  DownloadDetails_DownloadRoot = one(() => DownloadRoot);
  DownloadDetails_GeneratePdfRoot = one(() => GeneratePdfRoot);
}
export class DownloadRoot extends domain('Dovrela_New.DownloadRoot', Answer) {}
export class GeneratePdfRoot extends domain('Dovrela_New.GeneratePdfRoot', Answer) {}
export const SUB_DownloadRequestDetail = serverAction(
  'Dovrela_New.SUB_DownloadRequestDetail',
  { ...applicant, ParcelNumber: text },
  one(() => DownloadRoot),
);
export const SUB_GeneratePdfForDevice = serverAction(
  'Dovrela_New.SUB_GeneratePdfForDevice',
  { ...applicant, ParcelNumber: text },
  one(() => GeneratePdfRoot),
);

export class Reserved extends domain('Dovrela_New.Reserved', Answer) {
  WhatNext = text;
}
const plot = { ...applicant, ParcelNumber: text, ParcelArea: text };
export const SUB_ConfirmReserveParcel = serverAction(
  'Dovrela_New.SUB_ConfirmReserveParcel',
  plot,
  one(() => Reserved),
);
export const SUB_ChangeReserveParcel = serverAction(
  'Dovrela_New.SUB_ChangeReserveParcel',
  { ...plot, ExistingParcel: text },
  one(() => Reserved),
);

/** Sends the plan of the reserved plot to the address in the path. */
export const SUB_Delivery = serverAction('Dovrela_New.SUB_Delivery', { URL: secret(text) }, answer);

export const SUB_SendOTP = serverAction('Dovrela_New.SUB_SendOTP', applicant, answer);
/** With the right code the reservation of this plot is cancelled at once, or may be changed. */
export const UseOTP = serverAction('Dovrela_New.UseOTP', { ...applicant, ParcelNumber: text, OTP: secret(text), IsCancel: flag }, answer);
