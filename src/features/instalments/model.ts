import { decimal, domain, number, one, secret, text } from '../../runtime/objects';

/** The request that a person prepares, or under which the requests of old are listed. */
export class Installment_Request extends domain('Smart_Installments.Installment_Request') {
  Req_No = text;
  bearer = secret(text);
}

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
