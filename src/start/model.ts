import { domain, flag } from '../runtime/objects';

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
