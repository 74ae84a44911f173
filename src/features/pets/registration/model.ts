import { domain, flag, number, one, secret, serverAction, text } from '../../../runtime/objects';

/** By which a person finds their registered pet. */
export class RegisteredPet_Entity extends domain('Pimzo.RegisteredPet_Entity') {
  Microchip_Number = text;
  Tag_Number = text;
  HasValidation = flag;
}

/** A registered pet that was found. */
export class AddPet_Root extends domain('Pimzo.AddPet_Root') {
  /** None where the pet is in somebody's account already. */
  _id = text;
  /** Of the owner, with most of it hidden. */
  Email = text;
  MicrochipNumber = text;
  TagNumber = text;
  Token = secret(text);
}
export class Contact_AddPet extends domain('Pimzo.Contact_AddPet') {
  Email = text;
  Contact_AddPet_AddPet_Root = one(() => AddPet_Root);
}
export const MF_CheckPet = serverAction(
  'Pimzo.MF_CheckPet',
  { RequestBody: text, Token: secret(text) },
  one(() => AddPet_Root),
);
/** 200 once the owner has agreed, 400 as long as they haven't. */
export const MF_PetAssociated = serverAction('Pimzo.MF_PetAssociated', { Tag: text, Parameter: secret(text), Microchip: text }, number);
