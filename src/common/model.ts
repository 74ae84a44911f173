import { choice, decimal, domain, flag, moment, number, one, secret, serverAction, text } from '../runtime/objects';

export const genders = { Male: ['Male', 'ذكر'], Female: ['Female', 'أنثى'] } as const;

const LoginChannel = {
  SLDAP: ['City account', 'حساب البلدية'],
  AD: ['Staff account', 'حساب الموظفين'],
  UAEPASS: ['Digital identity', 'الهوية الرقمية'],
} as const;

/** The person behind the session; the server alone writes it. */
export class PortalUser extends domain('UserManagement.PortalUser') {
  Name = text;
  IsAnonymous = flag;
  loginChannel = choice(LoginChannel);
  UAEPassUserID = text;
  PotalUserName = text;
  FullName = text;
  Email = text;
  EmailID = text;
  MobileNo = text;
  EmiratesID = secret(text);
  DOB = secret(text);
  Gender = text;
  IsLocalUser = flag;
  BiometricEnabled = flag;
  BiometricInitialChecked = flag;
}

/** A snapshot of the signed-in user that the server fills on request. */
export class PortalUser_LoginUser extends domain('UserManagement.PortalUser_LoginUser') {
  UniqueID = text;
  EmailID = text;
  MobileNo = text;
  Gender = text;
  PotalUserName = text;
}
export const GET_LoggedIn_User = serverAction('UserManagement.GET_LoggedIn_User', {
  PortalUser_LoginUser: one(() => PortalUser_LoginUser),
});

/** The language context of a screen or flow. */
export class Language extends domain('Language.Language') {
  Name = text;
  /** The home screen shows its service cards as cards, or as a list. */
  isCard = true;
}
export const Act_LanguageChangeRequired_Anony = serverAction(
  'Main.Act_LanguageChangeRequired_Anony',
  { DeviceId: text, UniqueID: text },
  flag,
);
/** Answers the name to sign in with again. */
export const ChangeLanguage = serverAction('Language.ChangeLanguage', { Language: one(() => Language), DeviceId: text }, text);

/** How far the synchronisation of this start has come, and how the last one ended. */
export class AppSyncStatus extends domain('CommonModule.AppSyncStatus') {
  MinimumValue = 0;
  CurrentValue = 2;
  MaximumValue = 10;
  currentSyncDate = moment;
  LastSyncDate = moment;
  LastSyncStatus = flag;
}
export const MF_SyncEntities = serverAction('CommonModule.MF_SyncEntities', { AppSyncStatus: one(() => AppSyncStatus) }, flag);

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
export const ACT_getBuildDetails = serverAction(
  'Main.ACT_getBuildDetails',
  {},
  one(() => BuildDetails),
);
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
  /** What one walks to, rather than drives, as long as it isn't far. */
  onFootTo = text;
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

/** Whether the session is a guest's. */
export const Check_AnynmousRole = serverAction('Main.Check_AnynmousRole', {}, flag);
export const Act_IsAnonymus = serverAction('Pimzo.Act_IsAnonymus', {}, flag);
/** Keeps where a guest was heading when a service sent them to sign in. */
export const SUB_SaveDeviceStatus = serverAction('Pimzo.SUB_SaveDeviceStatus', { UniqueID: text, Enum_CurrentStatus: text });

/** Who uses the app, as telemetry is told. */
export class AnalyticsUser extends domain('CommonModule.AnalyticsUser') {
  IsAnonymous = flag;
  beaconUrl = text;
  applicationId = text;
  Name = text;
}
export const Check_UserAnynmousRole_Analytics = serverAction(
  'CommonModule.Check_UserAnynmousRole_Analytics',
  {},
  one(() => AnalyticsUser),
);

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
const mail = { EmailRequest: one(() => EmailRequest) };
export const MF_CallRestAPI_Email = serverAction('Email.MF_CallRestAPI_Email', { ...mail, isPimzo: flag, isFeedback: flag }, flag);
export const MF_CallRestAPI_Email_Pimzo = serverAction('Email.MF_CallRestAPI_Email_Pimzo', mail, flag);
export const MF_CallRestAPI_Email_Attachment_Support_Feedback_Photo = serverAction(
  'Email.MF_CallRestAPI_Email_Attachment_Support_Feedback_Photo',
  { ...mail, isFeedback: flag },
  flag,
);
export const MF_CallRestAPI_Email_Attachment_Feedback = serverAction('Email.MF_CallRestAPI_Email_Attachment_Feedback', mail, flag);
export const MF_CallRestAPI_Email_Attachment_Feedback_Audio = serverAction(
  'Email.MF_CallRestAPI_Email_Attachment_Feedback_Audio',
  mail,
  flag,
);
/** Its text is HTML; it goes to the city's own staff. */
export const MF_SendEmail_Belvori = serverAction('Email.MF_SendEmail_Belvori', mail, flag);

/** Sends a one-time code to a mobile number, and proves the number with it. */
export const SendOTP = serverAction('QZ_24_7_Main.SendOTP', { MobileNumber: text }, flag);
export const VerifyOTP_Varno = serverAction('QZ_24_7_Main.VerifyOTP_Varno', { MobileNumber: text, EnteredOTP: text }, flag);

/** The address of a service behind the gateway, for the path that a setting names. */
export const MF_API_GATEWAY_URL = serverAction('CommonModule.MF_API_GATEWAY_URL', { Input_Token: text }, text);
/** What the services behind the gateway know the app by. */
export const MF_API_ENCODED_TOKEN = serverAction('CommonModule.MF_API_ENCODED_TOKEN', {}, text);

/** Receives what a camera has read. */
export class inputScanner extends domain('ScannerModule.inputScanner') {
  input = text;
}
/** A code that was looked up. */
export class ScanResult extends domain('ScannerModule.ScanResult') {
  value = text;
}
