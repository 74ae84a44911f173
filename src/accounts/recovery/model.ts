import { domain, flag, secret, text } from '../../runtime/objects';

/** What a person gives to get back a password or a user name. */
export class ForgotPassword extends domain('UserManagement.ForgotPassword') {
  UserID = text;
  OTP = secret(text);
  ShowUserID = flag;
  ShowOTP = flag;
  HasError = flag;
  OTPNotCorrect = flag;
  EmailID = text;
  MobileNumber = text;
}
