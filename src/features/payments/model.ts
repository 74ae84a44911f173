import { decimal, domain, flag, moment, number, one, serverAction, text } from '../../runtime/objects';
import { Installment_Request } from '../instalments/model';

/** A voucher or reference number to look up and pay. */
export class search extends domain('Main.search') {
  value = text;
  /** The pay card offers instalments instead of paying at once. */
  PayInstantlyBool = flag;
  HasValidationError = flag;
}

/** How a voucher stands. Only an approved one can be paid. */
export const VoucherStates = {
  Approved: ['Approved', 'موافق عليه'],
  Paid: ['Paid', 'مدفوع'],
  'In Instalments': ['In instalments', 'قيد التقسيط'],
  Cancelled: ['Cancelled', 'ملغى'],
} as const;
export type VoucherState = keyof typeof VoucherStates;

// What the server answers about vouchers.

export class VoucherDetResponse extends domain('SearchAndPay.VoucherDetResponse') {}
export class VoucherDetails extends domain('SearchAndPay.VoucherDetails') {
  VoucherDetails_VoucherDetResponse = one(() => VoucherDetResponse);
}
export class DetailsInfo extends domain('SearchAndPay.DetailsInfo') {
  EpayVoucherNumber = text;
  VoucherAmount = text;
  Pvstatus = text;
  Pvdate = moment;
  ServiceName = text;
  ServiceNameAR = text;
  VoucherType = text;
  SsPvRefNumner = text;
  SsAppRefNumber = text;
  DetailsInfo_VoucherDetails = one(() => VoucherDetails);
}
export class PaymentChannelDtl extends domain('SearchAndPay.PaymentChannelDtl') {
  PaymentChannelDtl_VoucherDetResponse = one(() => VoucherDetResponse);
}
export class JsonObject_PaymentOp extends domain('SearchAndPay.JsonObject_PaymentOp') {
  PaymentGatewayCode = text;
  PaymentGatewayName = text;
  IsSelected = flag;
  JsonObject_PaymentOp_PaymentChannelDtl = one(() => PaymentChannelDtl);
}

/** What a person is about to pay, with what, and in whose name: all screens of a payment work on one. */
export class VoucherInQuiryyDetails extends domain('SearchAndPay.VoucherInQuiryyDetails') {
  PayeeName = text;
  PayeeEmail = text;
  PayeeMobile = text;
  ServiceNameEN = text;
  ServiceNameAR = text;
  PaymentChannelCount = number;
  /** The chosen channel, by its code. */
  PaymentCode = text;
  TermsAndCond = flag;
  TotalAmount = decimal;
  Installments = flag;
  IsPayment = flag;
  isAllVoucher = flag;
  IsChaletBooking = flag;
  IsSubscription = flag;
  VoucherInQuiryyDetails_Installment_Request = one(() => Installment_Request);
}
export class DetailsInquiryInfo extends domain('SearchAndPay.DetailsInquiryInfo') {
  EpayVoucherNumber = text;
  /** As the server sent it; `amount` is the same as a number. */
  VoucherAmount = text;
  amount = decimal;
  TotalAmnt = decimal;
  Pvstatus = text;
  PvstatusAR = text;
  Pvdate = moment;
  ServiceName = text;
  ServiceNameAR = text;
  VoucherType = text;
  SsPvRefNumner = text;
  SsAppRefNumber = text;
  Isselected = flag;
  Installments = flag;
  DetailsInquiryInfo_VoucherInQuiryyDetails = one(() => VoucherInQuiryyDetails);
}
export class PaymentOptions extends domain('SearchAndPay.PaymentOptions') {
  PaymentGatewayCode = text;
  PaymentGatewayName = text;
  IsSelected = flag;
  /** Which of the phone's wallets can pay. */
  IsSamsung = flag;
  IsApple = flag;
  PaymentOptions_VoucherInQuiryyDetails = one(() => VoucherInQuiryyDetails);
}

/** Anybody who has a voucher's number may pay it. */
export const CAL_SearchRequest = serverAction(
  'SearchAndPay.CAL_SearchRequest',
  { searchValue: text },
  one(() => VoucherDetResponse),
);
/** The open vouchers of whoever asks. */
export const Get_VoucherDetails_UserBased = serverAction(
  'SearchAndPay.Get_VoucherDetails_UserBased',
  { UserName: text },
  one(() => VoucherDetResponse),
);
