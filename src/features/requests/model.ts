import { domain, flag, local, one, secret, serverAction, text } from '../../runtime/objects';

/** A service request: filled in from the choice of a service to the ticket that comes for it. */
export class Root extends domain('QZ_24_7_Main.Root') {
  // The service, as the catalogue knows it.
  ServiceUniqueID = text;
  /** "18" is the service whose photos the city looks at. */
  ServiceId = text;
  ServiceCategoryId = text;
  Service_Name_En = text;
  Service_Name_Ar = text;
  Service_Header_En = text;
  Service_Header_Ar = text;
  MainService_En = text;
  MainService_Ar = text;
  MainServiceRegisterID = text;
  Number_Working_Days = text;

  // The place: its latitude and longitude as decimal texts, and its address.
  Location_X = text;
  Location_Y = text;
  Location = text;
  /** The phone has found the place, or the person has chosen it; else it is the middle of the city. */
  IsPlaceKnown = flag;
  /** The geo-address, and what belongs to it. */
  Tolvar = text;
  /** The number of its community; 0 as long as there is none. */
  AreaId = 0;
  Building = text;
  Street = text;
  Emirate_E = text;
  Emirate_A = text;
  /** The person types the geo-address. */
  IsOther = flag;
  /** The saved address that was chosen. */
  ShowLabelValue = text;
  /** The address is to be saved under this name. */
  saveAddress = flag;
  Label = text;

  // The problem.
  Description = text;
  PetTypeId = text;
  InsectTypeId = text;
  /** What was just picked, on its way to the attachments. */
  base64 = secret(text);
  base64_type = text;
  ImageName = text;
  ShowAttachments = true;

  // The person.
  /** Whether the service can be asked for anonymously, and whether it is. */
  isAnonymousType = flag;
  isAnonymous = flag;
  CheckedTerms = flag;
  /** The person has asked before: the form shows in whose name it goes out, and nothing more has to be said. */
  isRegistered = flag;
  ContactFullName = text;
  ContactMobileNumber = text;
  EnteredOTP = secret(text);
  OTPSent = flag;
  /** The number has been proved. */
  VerifyOTP = flag;

  likeButton = flag;
  favouriteButton = flag;
  /** Of the maps and places service. */
  GApiKey = secret(text);
}

/** A photo or a recording that goes with a request. */
export class Multiple_Attachments extends domain('QZ_24_7_Main.Multiple_Attachments') {
  base64 = secret(text);
  base64_type = text;
  ImageName = text;
  Image_Accepted = text;
  Garbage_List = text;
  NonGarbage_List = text;
  Multiple_Attachments_Root = local(one(() => Root));
}

export class ServiceData extends domain('QZ_24_7_Main.ServiceData') {
  isAnonymous = flag;
  /** In whose name the person has asked last. */
  ContactFullName = text;
  ContactMobileNumber = text;
}
export const ACT_GetServiceData = serverAction(
  'QZ_24_7_Main.ACT_GetServiceData',
  { serviceTitle: text },
  one(() => ServiceData),
);
export const PreCheck_DeviceRegistered_QZ247 = serverAction('QZ_24_7_Main.PreCheck_DeviceRegistered_QZ247', { UniqueID: text }, flag);
export const GApiCall = serverAction('QZ_24_7_Main.GApiCall', {}, text);
