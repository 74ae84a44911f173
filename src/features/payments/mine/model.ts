import { decimal, domain, moment, one, serverAction, text } from '../../../runtime/objects';

// The fines of a person, whom the city knows by their identity.

export class Results extends domain('SearchAndPay.Results') {}
export class JsonObject_QZFinesUser extends domain('SearchAndPay.JsonObject_QZFinesUser') {
  OVIKVoucherNo = text;
  FineAmount = decimal;
  FineStatus = text;
  FineIssueDate = moment;
  ServiceName = text;
  ServiceNameAR = text;
  JsonObject_QZFinesUser_Results = one(() => Results);
}
export const MF_QZFines_EmiratesID = serverAction(
  'SearchAndPay.MF_QZFines_EmiratesID',
  {},
  one(() => Results),
);
