import { domain, text } from '../../../runtime/objects';

/** The directory's addresses, and the clinic or shop that was chosen from it last. */
export class AddressDetail extends domain('Pimzo.AddressDetail') {
  AllURL = text;
  PetURL = text;
  ClinicURL = text;

  AddressId = text;
  Title = text;
  TitleAr = text;
  Email = text;
  StartTime = text;
  EndTime = text;
  PhoneNumber = text;
  SecondaryNumber = text;
  Address1 = text;
  Address2 = text;
  Latitude = text;
  Longitude = text;
}
