/*
 * Declares what a request that is listed or viewed consists of, and the server actions that load,
 * reopen and delete one. The links point upwards: a voucher, instalment or document row names its
 * list object, and that object names the request. Readers go the other way, with child for the
 * list object and children for its rows. Several fields are set or replaced after loading, by the
 * code that prepares the request for its screen.
 */
import { decimal, domain, flag, number, one, secret, serverAction, text } from '../../../runtime/objects';
import { Installment_Request } from '../model';

/** The list of a person's requests. */
export class Root_5 extends domain('Smart_Installments.Root_5') {
  Root_5_Installment_Request_2 = one(() => Installment_Request);
}
export class JsonObject_2 extends domain('Smart_Installments.JsonObject_2') {
  RequestId = text;
  Token = secret(text);
  RequestDate = text;
  ActionStatus = text;
  ActionStatusAR = text;
  TrackingStatus = text;
  TrackingStatusAR = text;
  InstallmentPeriod = text;
  /**
   * GET_VouchersList replaces this with the vouchers' amounts plus their fees.
   */
  Amount = decimal;
  sortreqid = number;
  JsonObject_2_Root_5 = one(() => Root_5);

  // Worked out of its vouchers and its plan.
  amtneeded = decimal;
  /**
   * This and the next four are copied from the plan's 'Downpayment' row, and stay as they were
   * when there is none.
   */
  Downdate = text;
  downpayment = decimal;
  Tax = decimal;
  Ki = decimal;
  downTotal = decimal;
}

// What a single request brings along.

export class PaymentVoucherList extends domain('Smart_Installments.PaymentVoucherList') {
  PaymentVoucherList_JsonObject_2 = one(() => JsonObject_2);
}
export class JsonObject_3 extends domain('Smart_Installments.JsonObject_3') {
  VoucherNo = text;
  ServiceName = text;
  ServiceNameAR = text;
  Amount = decimal;
  Tax = decimal;
  KnowledgeFees = decimal;
  InnovationFees = decimal;
  T_fees = decimal;
  JsonObject_3_PaymentVoucherList = one(() => PaymentVoucherList);
}

export class Installment_Detail extends domain('Smart_Installments.Installment_Detail') {
  Installment_Detail_JsonObject_2 = one(() => JsonObject_2);
}
export class JsonObject_4 extends domain('Smart_Installments.JsonObject_4') {
  /** "Downpayment", or its number. */
  InstallmentNumber = text;
  /**
   * Worked out before the request is shown: '3' becomes 3, and the down payment has none.
   */
  InstallmentNumberInt = number;
  DueDate = text;
  Amount = decimal;
  Tax = decimal;
  KiFees = decimal;
  Total = decimal;
  JsonObject_4_Installment_Detail = one(() => Installment_Detail);
}

export class Attachment_2 extends domain('Smart_Installments.Attachment_2') {
  Attachment_2_JsonObject_2 = one(() => JsonObject_2);
}
export class JsonObject_5 extends domain('Smart_Installments.JsonObject_5') {
  /**
   * Sets the order on the screen and, turned into text, tells the server which attachment to
   * fetch.
   */
  Sno = number;
  Name = text;
  FilenameAR = text;
  Filename = text;
  Mandatory = flag;
  JsonObject_5_Attachment_2 = one(() => Attachment_2);
}

const request = { ReqID: text, Auth: secret(text) };
/** One request with all that belongs to it. */
export const SUB_RequestID = serverAction(
  'Smart_Installments.SUB_RequestID',
  request,
  one(() => JsonObject_2),
);
/** A request that can still be changed, as it was prepared. */
export const SUB_ReopenRequest = serverAction(
  'Smart_Installments.SUB_ReopenRequest',
  request,
  one(() => Installment_Request),
);
/**
 * Takes the request's number, then its bearer; a falsy answer means that it was not deleted.
 */
export const SUB_DELRequest = serverAction('Smart_Installments.SUB_DELRequest', { Parameter_1: text, Parameter_2: secret(text) }, flag);
