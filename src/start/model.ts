import { domain, flag, text } from '../runtime/objects';

export class ForcePrivacy extends domain('CommonModule.ForcePrivacy') {
  forceprivacy = flag;
}
/** How far a person has come with the terms and the privacy policy. */
export class Visible extends domain('Main.Visible') {
  TermsAndCondition = flag;
  TC_read = flag;
  PrivacyPolicy = flag;
  PP_read = flag;
  CheckBox = flag;
}

export class TermsAndCondition_2 extends domain('Main.TermsAndCondition_2') {
  HeaderEN = text;
  BodyEN = text;
  HeaderAR = text;
  BodyAR = text;
}
export class PrivacyPolicy_2 extends domain('Main.PrivacyPolicy_2') {
  HeaderEN = text;
  BodyEN = text;
  HeaderAR = text;
  BodyAR = text;
}
