import { domain, flag, one, text } from '../runtime/objects';

/** A row of service cards. */
export class CardRoot extends domain('Main.CardRoot') {}

export class CardTile extends domain('Main.CardTile') {
  CardTitle = text;
  CardDescription = text;
  /** The service behind the card. */
  CardType = text;
  cardLanguage = text;
  Event_Name = text;
  Category_Name = text;
  CardTile_CardRoot = one(() => CardRoot);
}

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
