import { domain, flag, one, serverAction, text } from '../../../runtime/objects';

/** The app's one sign-in context. Its addresses come from the server; the app writes the rest for each attempt and commits nothing. */
export class GluuConfiguration extends domain('GluuAuth.GluuConfiguration') {
  SSOUrl = text;
  RemoteURL = text;
  CallbackUrl = text;
  language = text;
  /** The kind of user that signs in. */
  Locale = text;
  /** The sign-in screen shows the single sign-on; else the digital identity. */
  isQZLogin = flag;
  ClientID = text;
  EndSessionEndpoint = text;
  LogoutUrl = text;
}

export class LogoutHelper extends domain('GluuAuth.LogoutHelper') {
  LogoutUrl = text;
  /** Empty for the digital identity. */
  ClientId = text;
}

/** One attempt to sign in with the digital identity. */
export class RedirectAppURL extends domain('UserManagement.RedirectAppURL') {
  /** The identity service's page. */
  URL = text;
  /** What opens the identity's own app, once its page has told. */
  RedirectURL = text;
  Environment = text;
}
const redirect = { RedirectAppURL: one(() => RedirectAppURL) };
export const GET_UAEPASSSettings = serverAction('Main.GET_UAEPASSSettings', redirect);
export const ACT_GetUAEPassSettings_Web = serverAction('UserManagement.ACT_GetUAEPassSettings_Web', redirect);

/** What stands between the app and the sign-on server's addresses. */
export const getdoRouteUrl = serverAction('NativeMobile.getdoRouteUrl', {}, text);
/** Answers the name of the user whom the code stands for. */
export const MF_SignInByCode = serverAction('GluuAuth.MF_SignInByCode', { Code: text }, text);

export const CHK_IsUAEPAssUser = serverAction('UserManagement.CHK_IsUAEPAssUser', {}, flag);
export const GET_Logout_URI = serverAction('UserManagement.GET_Logout_URI', {}, text);
export const GETSessionID = serverAction('GluuAuth.GETSessionID', {}, text);
export const GluLogout = serverAction('GluuAuth.GluLogout');
export const SUB_RemoveDeviceStatus = serverAction('Pimzo.SUB_RemoveDeviceStatus', { UniqueID: text });
