import { decimal, domain, flag, number, one, secret, serverAction, text } from '../../../runtime/objects';
import { Installment_Request, itself } from '../model';

/** The ways in which the down payment can be paid. */
export class PaymentType extends domain('Smart_Installments.PaymentType') {
  PaymentType_Installment_Request_2 = one(() => Installment_Request);
}
export class Payment_method extends domain('Smart_Installments.Payment_method') {
  Payment_Type = text;
  Payment_Type_AR = text;
  /** The largest down payment that can be paid so; 0 is any. */
  Maximum_amount = decimal;
  Payment_method_PaymentType = one(() => PaymentType);
}
export const SUB_PaymenttypeAPI = serverAction(
  'Smart_Installments.SUB_PaymenttypeAPI',
  { auth: secret(text) },
  one(() => PaymentType),
);

/** One payment of the plan. */
export class InstalmentDistribution extends domain('Smart_Installments.InstalmentDistribution') {
  /** "Downpayment", or its number. */
  installment = text;
  InstalmentNoInt = number;
  Date = text;
  Due = decimal;
  tax = decimal;
  ki_fees = decimal;
  downpayment = decimal;
  downtotal = decimal;
  InstalmentDistribution_Installment_Request = one(() => Installment_Request);
}

/** What a person confirms before the request is sent. */
export class Root_acknowledgement extends domain('Smart_Installments.Root_acknowledgement') {
  Root_acknowledgement_Installment_Request = one(() => Installment_Request);
}
export class acknowledgement extends domain('Smart_Installments.acknowledgement') {
  acknowledgement_Root_acknowledgement = one(() => Root_acknowledgement);
}
export class json_acknowledgement extends domain('Smart_Installments.json_acknowledgement') {
  Sno = number;
  toggle = flag;
  Contenten = text;
  Contentar = text;
  subcontent_EN = text;
  subcontent_AR = text;
  json_acknowledgement_acknowledgement = one(() => acknowledgement);
}

// Each of them answers the request's number.
const request = { ...itself, lang: text };
export const SUB_DraftRequest = serverAction('Smart_Installments.SUB_DraftRequest', request, text);
export const SUB_SubmitRequest = serverAction('Smart_Installments.SUB_SubmitRequest', request, text);
/** Submits a request that was returned, or saved as a draft. */
export const SUB_ModifyRequest = serverAction('Smart_Installments.SUB_ModifyRequest', request, text);
