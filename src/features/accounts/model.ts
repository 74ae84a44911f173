import { choice, domain, flag, one, secret, serverAction, text } from '../../runtime/objects';

export const LoginChannel = {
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
