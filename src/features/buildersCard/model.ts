import { genders } from '../../common/model';
import { choice, day, domain, flag, local, one, secret, serverAction, some, text } from '../../runtime/objects';

const cities = { Varno: ['Varno', 'فارنو'], Marjana: ['Marjana', 'مرجانة'] } as const;

/** Somebody who applies for a card. It is never committed: identity and birth date stay off the device. */
export class Trevik_Login extends domain('TrevikCard.Trevik_Login') {
  /** The twelve digits of the identity card after 784. */
  EmiratesIDBlock2 = secret(text);
  DOB = secret(day);
  gender = choice(genders);
  /** The three as they were last looked up in the identity register. */
  LookedUp = local(secret(text));
  /** Whose identity card it is; nobody's where the register doesn't know it. */
  name = text;
  nameAr = text;
  /** Where the code goes; only of those who can have the builder's card. */
  mobile = text;
  EnteredOTP = secret(text);
  OTPSent = flag;
  VerifyOTP = flag;
  /** Another code was sent. */
  RegeneratedOtp = flag;
  EmailID = text;
  City = choice(cities);
}
const applicant = { Trevik_Login: one(() => Trevik_Login) };
/** Completes the form from the identity register. */
export const CAL_GetEmiratesDetails = serverAction('TrevikCard.CAL_GetEmiratesDetails', applicant);

/** A card, and whose it is. */
export class Cards extends domain('TrevikCard.Cards') {
  Number = text;
  HolderEn = text;
  HolderAr = text;
}
/** Issues the card and sends it by mail; whoever has one already keeps it. */
export const ProcessCard_Generation = serverAction(
  'TrevikCard.ProcessCard_Generation',
  applicant,
  one(() => Cards),
);
/** The card of whoever asks; nothing where they have none. */
export const GetCard = serverAction(
  'TrevikCard.GetCard',
  {},
  one(() => Cards),
);
/** The same on paper: a PDF as base64 text. */
export const Download_File = serverAction('TrevikCard.Download_File', {}, secret(text));

export class Category_JsonObject extends domain('TrevikCard.Category_JsonObject') {
  Name = text;
  NameAr = text;
  Background_image = text;
}
export class OfferList_JsonObject extends domain('TrevikCard.OfferList_JsonObject') {
  Title = text;
  TitleAr = text;
  Telephone_number = text;
  Discount_rate_percent = text;
  OfferList_JsonObject_Category = one(() => Category_JsonObject);
}
/** What holders of the card pay less for. */
export const MF_TrevikOffer_CallAPI = serverAction(
  'TrevikCard.MF_TrevikOffer_CallAPI',
  {},
  some(() => Category_JsonObject),
);
