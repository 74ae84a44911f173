import { domain, flag, text } from '../../runtime/objects';

/** A voucher or reference number to look up and pay. */
export class search extends domain('Main.search') {
  value = text;
  PayInstantlyBool = flag;
  HasValidationError = flag;
}
