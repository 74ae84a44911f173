import { choice, day, domain, flag, moment, one, serverAction, text } from '../../../runtime/objects';
import { RequestStatuses } from '../../dashboard/requests/statuses';

/** A person asks how far a request has come. */
export class CheckStatus extends domain('CheckStatus.CheckStatus') {
  requestId = text;
  /** There is an answer to show. */
  HasStatus = flag;
  CheckStatus_CheckStatusResponse = one(() => CheckStatusResponse);
}

/** Anybody may ask for any number: it tells nothing of a person or a place. */
export class CheckStatusResponse extends domain('CheckStatus.CheckStatusResponse') {
  isSuccess = text;
  Number = text;
  ServiceEN = text;
  ServiceAR = text;
  Status = choice(RequestStatuses);
  FiledOn = moment;
  StatusDate = moment;
  /** When it will be done, as long as it isn't. */
  ExpectedOn = day;
}

/** `RequestBody` is a JSON text with the request's number as "requestId". */
export const MF_CheckStatus_CallREST = serverAction(
  'CheckStatus.MF_CheckStatus_CallREST',
  { RequestBody: text },
  one(() => CheckStatusResponse),
);
