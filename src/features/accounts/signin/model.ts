import { domain, flag, text } from '../../../runtime/objects';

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
