import { decimal, domain, flag, number, one, secret, serverAction, text } from '../../runtime/objects';

/** The request that a person prepares, or under which the requests of old are listed. */
export class Installment_Request extends domain('Smart_Installments.Installment_Request') {
  Req_No = text;
  bearer = secret(text);
}

/** A voucher that its owner has not settled yet, and that may go into the request. */
export class fetchVoucherDetails_1_3 extends domain('Smart_Installments.fetchVoucherDetails_1_3') {
  EpayVoucherRefNo = text;
  ServiceName = text;
  ServiceNameAR = text;
  VoucherStatus = text;
  VoucherType = text;
  /** 'Y' when it may be paid in instalments. */
  InstallmentEligibility = text;
  VoucherAmount = text;
  AmountDecimal = decimal;
  Fine = decimal;
  Servive = decimal;
  T_Fees = decimal;
  AddFlag = flag;
  fetchVoucherDetails_1_3_Installment_Request = one(() => Installment_Request);
}
/** A new request for whoever asks, with all of their vouchers that may go into it; nothing for a guest. */
export const SUB_UnsettledVouchers = serverAction('Smart_Installments.SUB_UnsettledVouchers', {}, one(() => Installment_Request));

/** The list of a person's requests. */
export class Root_5 extends domain('Smart_Installments.Root_5') {
  Root_5_Installment_Request_2 = one(() => Installment_Request);
}
export class JsonObject_2 extends domain('Smart_Installments.JsonObject_2') {
  RequestId = text;
  RequestDate = text;
  ActionStatus = text;
  ActionStatusAR = text;
  Amount = decimal;
  sortreqid = number;
  JsonObject_2_Root_5 = one(() => Root_5);
}

/** What the instalment service knows of whoever asks. */
export class UserData extends domain('Smart_Installments.UserData') {
  Userid = text;
}
export const SUB_Getuserdata = serverAction('Smart_Installments.SUB_Getuserdata', {}, one(() => UserData));
