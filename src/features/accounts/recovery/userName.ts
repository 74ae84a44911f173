/*
 * Opens the user name form and submits it. The submission needs one valid contact, sends what both
 * fields hold, closes the screen and shows a fixed message. HasError is the only sign it leaves on
 * the form when neither contact is valid.
 */
import { create, message, open, withProgress, type Screen } from '../../../runtime';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { DSS_CreateLanguageContext } from '../../../common/language';
import { isEmail, isMobile } from '../../../common/patterns';
import { ACT_ForgotUserName, ForgotPassword } from './model';

export function NF_ForgotUsername() {
  SUB_SetScreenName_Firebase('ForgotPassword', 'Dashboard', 'ForgotPassword');
  const form = create(ForgotPassword, { ShowUserID: true });
  const isEnglish = DSS_CreateLanguageContext().Name === 'English';
  open(isEnglish ? 'UserManagement.ForgotUsername' : 'UserManagement.ForgotUsername_AR', form, ['Forgot Username', 'Forgot Username']);
}

/** Says the same whether or not an account has this number or address. */
export const ACT_ForgotUserAccountName = (form: ForgotPassword, here: Screen) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Submit', 'Dashboard', 'ForgotUsername');
    const { EmailID: emailId, MobileNumber: mobileNumber } = form;
    // One valid contact is enough, and the other isn't held back: a valid number passes beside an
    // address that isEmail rejects, and both are sent.
    if (!isMobile(mobileNumber) && !isEmail(emailId)) return void (form.HasError = true);
    await ACT_ForgotUserName({ emailId, mobileNumber });
    // The form closes after the call has ended, not before.
    here.close();
    void message([
      'Username will be sent to your registered email based on your information provided.',
      'سيتم إرسال اسم المستخدم إلى بريدك الإلكتروني المسجل بناءً على معلوماتك المقدمة.',
    ]);
  });
