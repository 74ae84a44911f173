import { choice, domain, flag, local, number, one, secret, serverAction, text } from '../../../runtime/objects';

/** Their keys are what the pet services call them. */
export const species = {
  Dog: ['Dog', 'كلب'],
  Cat: ['Cat', 'قطة'],
  Rabbit: ['Rabbit', 'أرنب'],
  Bird: ['Bird', 'طائر'],
} as const;
export const genders = { Female: ['Female', 'أنثى'], Male: ['Male', 'ذكر'] } as const;

/** One visit to the pet services: what the person looks for. */
export class PetAdoptionMain extends domain('Pimzo.PetAdoptionMain') {
  StartAge = 0;
  EndAge = 100;
  Species = choice(species);
  Gender = choice(genders);
  Breed = text;
  /** The filter is unfolded. */
  HideShow = flag;
}

export class PetAdoption_Entity extends domain('Pimzo.PetAdoption_Entity') {}
export class Pets_Main extends domain('Pimzo.Pets_Main') {
  Pets_Main_PetAdoption_Entity = one(() => PetAdoption_Entity);
}
/** A pet that looks for a home. */
export class Pets_Entity extends domain('Pimzo.Pets_Entity') {
  _id = text;
  altId = text;
  name = text;
  breed = text;
  color = text;
  species = text;
  gender = text;
  spayed = text;
  birthDate = text;
  /** Its picture, as the content of a small page. */
  URL = text;
  IsImageAvailable = flag;
  Pets_Entity_Pets_Main = one(() => Pets_Main);
  Pets_Entity_PetAdoptionMain = local(one(() => PetAdoptionMain));

  // What Arabic readers see: the texts above stay as they came, since the filter compares them.
  nameAr = local(text);
  breedAr = local(text);
  colorAr = local(text);
  speciesAr = local(text);
  genderAr = local(text);
  spayedAr = local(text);
}
export const Call_Pets = serverAction(
  'Pimzo.Call_Pets',
  {},
  one(() => PetAdoption_Entity),
);

export class Age_Entity extends domain('Pimzo.Age_Entity') {
  /** Whole months. */
  Age = number;
}
export const MF_AgeCalculation = serverAction('Pimzo.MF_AgeCalculation', { Pets_Entity: one(() => Pets_Entity) }, number);

/** An adoption request that was filed from this device. */
export class RequestInfo extends domain('Pimzo.RequestInfo') {
  RequestId = text;
  UserName = text;
  PetId = text;
}
export class ReqAdoption_Root extends domain('Pimzo.ReqAdoption_Root') {
  PzId = text;
}
export const MF_ReqAdoption_CallAPI = serverAction(
  'Pimzo.MF_ReqAdoption_CallAPI',
  { PetID: text, Pet_AltID: text, LoginToken: secret(text) },
  one(() => ReqAdoption_Root),
);
