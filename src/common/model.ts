import { decimal, domain, flag, moment, number, secret, serverAction, text } from '../runtime/objects';

/** The language context of a screen or flow. */
export class Language extends domain('Language.Language') {
  Name = text;
  /** The home screen shows its service cards as cards, or as a list. */
  isCard = true;
}

/** How far the synchronisation of this start has come, and how the last one ended. */
export class AppSyncStatus extends domain('CommonModule.AppSyncStatus') {
  MinimumValue = 0;
  CurrentValue = 2;
  MaximumValue = 10;
  currentSyncDate = moment;
  LastSyncDate = moment;
  LastSyncStatus = flag;
}

/** What the server publishes for the phones' stores. */
export class BuildDetails extends domain('Main.BuildDetails') {
  AndroidShareURL = text;
  IOSShareURL = text;
  IsAndriodUpdate = flag;
  IOSUpdateFlag = flag;
  BuildVersionAndroid = text;
  BuildVersionIos = text;
  ReleaseDate = text;
}
export class forceUpdateData extends domain('CommonModule.forceUpdateData') {
  forceupdate = flag;
  storeUrl = text;
}

/** Three texts: the build's details, or a pair of map links. */
export class PlainString extends domain('CommonModule.PlainString') {
  first = text;
  second = text;
  third = text;
  ReleaseDate = text;
}
export class NavParams extends domain('CommonModule.NavParams') {
  origin_lat = text;
  origin_lng = text;
  dest_lat = text;
  dest_lng = text;
}

export class Geolocation extends domain('CommonModule.Geolocation') {
  Timestamp = moment;
  Latitude = decimal;
  Longitude = decimal;
  Accuracy = decimal;
  Altitude = decimal;
  AltitudeAccuracy = decimal;
  Heading = decimal;
}
export class Address extends domain('CommonModule.Address') {
  Street = text;
  Building = text;
}
export class RandomNumber extends domain('CommonModule.RandomNumber') {
  randomnumber = number;
}

/** Who uses the app, as telemetry is told. */
export class AnalyticsUser extends domain('CommonModule.AnalyticsUser') {
  IsAnonymous = flag;
  beaconUrl = text;
  applicationId = text;
  Name = text;
}

export class EmailRequest extends domain('Email.EmailRequest') {
  toEmail = text;
  fromEmail = text;
  subject = text;
  message = text;
  EmailAttachment = secret(text);
  ContentType = text;
  FileName = text;
  AudioEmailAttachment = secret(text);
  AudioContentType = text;
  AudioFileName = text;
}

/** Sends a one-time code to a mobile number, and proves the number with it. */
export const SendOTP = serverAction('QZ_24_7_Main.SendOTP', { MobileNumber: text }, flag);
export const VerifyOTP_Varno = serverAction('QZ_24_7_Main.VerifyOTP_Varno', { MobileNumber: text, EnteredOTP: text }, flag);
