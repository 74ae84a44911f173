/*
 * Runs password recovery over a single ForgotPassword object. The form opens at the user ID stage,
 * ACT_GetOTP asks for a code and moves it to the code stage, and ACT_VerifyOTP has the code
 * checked, closes the screen and tells of the reset link. Between the two stages, the actions
 * steer the page only through flags on the form.
 */
import { create, message, open, withProgress, type Screen } from '../../../runtime';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { DSS_CreateLanguageContext } from '../../../common/language';
import { tellNotSent } from '../../../common/mobileCode';
import { ACT_GetOTP_REST, ACT_ReSetPassword, ForgotPassword } from './model';

export const NF_ForgotPassword = () =>
  withProgress(() => {
    SUB_SetScreenName_Firebase('ForgotPassword', 'Dashboard', 'ForgotPassword');
    const form = create(ForgotPassword, { ShowUserID: true });
    const isEnglish = DSS_CreateLanguageContext().Name === 'English';
    open(isEnglish ? 'UserManagement.ForgotPassword' : 'UserManagement.ForgotPassword_AR', form, ['Forgot Password', 'Forgot Password']);
  });

export async function ACT_GetOTP(form: ForgotPassword) {
  SUB_SetScreenName_Firebase('GetOTP', 'Dashboard', 'ForgotPassword');
  if (!form.UserID) return void (form.HasError = true);
  const isSent = await withProgress(() => ACT_GetOTP_REST({ ForgotPassword: form.UserID }).catch(() => undefined));
  // This test must come before the next one. Undefined means that the call failed, false that the
  // server turned the ID down, and !isSent would treat both alike.
  if (isSent === undefined) return void tellNotSent();
  if (!isSent) return void message(['Please Enter Valid User ID', 'الرجاء إدخال معرف مستخدم صالح']);
  form.ShowOTP = true; // not before the progress is down: a field beneath it can't take the focus
  // A resend sets the same two values again, so the page stays at the code stage.
  form.ShowUserID = false;
}

export async function ACT_VerifyOTP(form: ForgotPassword, here: Screen) {
  SUB_SetScreenName_Firebase('VerifyOTP', 'Dashboard', 'ForgotPassword');
  const { UserID, OTP } = form;
  if (!OTP) return void (form.HasError = true);
  await withProgress(async () => {
    const isRight = await ACT_ReSetPassword({ ForgotPassword: UserID, UserOtp: OTP });
    // The screen stays open for another try. Both flags are needed, since the Arabic message shows
    // only when both are set.
    if (!isRight) return void (form.HasError = form.OTPNotCorrect = true);
    here.close();
    void message([
      'Password reset link has been sent to your registered email.',
      'تم إرسال رابط إعادة تعيين كلمة المرور إلى بريدك الإلكتروني المسجل.',
    ]);
  });
}
