/*
 * Declares the answer of the pet transport service as a tree of three types. The reference lies on
 * the lower type and points up to its parent, while readers go down from PetTransport_Root with
 * child and children.
 */
import { domain, one, serverAction, text } from '../../../runtime/objects';

export class PetTransport_Root extends domain('Pimzo.PetTransport_Root') {}
export class Organizations_2 extends domain('Pimzo.Organizations_2') {
  Organizations_2_PetTransport_Root = one(() => PetTransport_Root);
}
/** Somebody who drives pets to where they need to go. */
export class JsonObject_PetTransport extends domain('Pimzo.JsonObject_PetTransport') {
  EnglishName = text;
  ArabicName = text;
  City = text;
  PhoneNumber = text;
  Email = text;
  /** Latitude. */
  Xcoordinate = text;
  /** Longitude. */
  Ycoordinate = text;
  JsonObject_PetTransport_Organizations_2 = one(() => Organizations_2);
}
export const MF_PetTransport_APICall = serverAction(
  'Pimzo.MF_PetTransport_APICall',
  {},
  one(() => PetTransport_Root),
);
