import { Language, PlainString } from '../../../common/model';
import { domain, flag, one, secret, serverAction, text } from '../../../runtime/objects';
import { Plot } from '../model';

/** What people may do on a plot; or, where the city can't say, why. */
export class LandActivity_root extends domain('Zenmorida.LandActivity_root', Plot) {
  SearchText = text;
  Is_exception = flag;
  Message = text;
  Message_ar = text;
}
export class LandActivity_response extends domain('Zenmorida.LandActivity_response') {
  LandActivity_response_LandActivity_root = one(() => LandActivity_root);
}
export class Activities extends domain('Zenmorida.Activities') {
  Activities_LandActivity_response = one(() => LandActivity_response);
}
export class LandActivity extends domain('Zenmorida.LandActivity') {
  ACTIVITY_CODE = text;
  DESC_E = text;
  DESC_A = text;
  LandActivity_Activities = one(() => Activities);
}
export const ACT_MFGetLandActivity = serverAction(
  'Zenmorida.ACT_MFGetLandActivity',
  { plotNumber: text, SearchText: text, Lang: one(() => Language) },
  one(() => LandActivity_root),
);

/** What has become of an enquiry: a refusal has its reason in Arabic. */
export class EnquiryResult extends domain('Zenmorida.EnquiryResult') {
  Is_exception = flag;
  Message_ar = text;
}
/** `first` is the subject and `second` the message, each as a JSON string; `Form` names the form, which makes one enquiry, however often it is sent. */
export const ACT_MF_SubmitEnq = serverAction(
  'Zenmorida.ACT_MF_SubmitEnq',
  { PlainString: one(() => PlainString), token: secret(text), plotNumber: text, Form: text },
  one(() => EnquiryResult),
);
