/*
 * Holds the form that password and user name recovery share, with the server actions they call.
 * The flags steer what the screens show.
 */
import { domain, flag, secret, serverAction, text } from '../../../runtime/objects';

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

/**
 * The parameter ForgotPassword is text: the caller puts the user ID in it, not the form.
 */
export const ACT_GetOTP_REST = serverAction('UserManagement.ACT_GetOTP_REST', { ForgotPassword: text }, flag);
export const ACT_ReSetPassword = serverAction('UserManagement.ACT_ReSetPassword', { ForgotPassword: text, UserOtp: text }, flag);
/**
 * No result is declared, so callers have no answer to act on.
 */
export const ACT_ForgotUserName = serverAction('UserManagement.ACT_ForgotUserName', { emailId: text, mobileNumber: text });
