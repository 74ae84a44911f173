/*
 * Draws password recovery as two stages on one page, steered by ShowUserID and ShowOTP on the
 * form. The first stage takes the user ID and calls ACT_GetOTP, which swaps the flags once a code
 * is sent. The second takes the code and calls ACT_VerifyOTP, which closes the screen if the code
 * is right. The actions report mistakes as flags on the same form, and the fields turn these into
 * messages.
 */
import { Image, screen, Text, TextBox } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import { CodeCard } from '../../../layouts/CodeCard';
import { say } from '../../../runtime';
import type { ForgotPassword } from './model';
import { ACT_GetOTP, ACT_VerifyOTP } from './password';

export default screen(function ForgottenPassword(form: ForgotPassword) {
  // Verifying needs the screen, because success closes it; sending a code only changes the form.
  const next = form.ShowOTP ? (
    <NextStep text={['Verify', 'تحقق']} run={here => ACT_VerifyOTP(form, here)} />
  ) : (
    <NextStep text={['Send OTP', 'ارسال الرمز ']} run={() => ACT_GetOTP(form)} />
  );
  return (
    <Page title={['Forgot Password', 'نسيت كلمة المرور']} next={next}>
      {form.ShowUserID && <AskUserId of={form} />}
      {form.ShowOTP && <AskCode of={form} />}
    </Page>
  );
});

/**
 * The message needs both HasError and an empty UserID, so a filled-in ID shows none even while
 * HasError is still set.
 */
const AskUserId = screen(function AskUserId(form: ForgotPassword) {
  return (
    <Card>
      <Image name="Forgot_password" look="standsAlonePicture" />
      <Text
        text={[
          'We send a code to your e-mail address, then a link to choose a new password.',
          'سنرسل إلى بريدك الإلكتروني رمزًا، ثم رابطًا لتعيين كلمة مرور جديدة.',
        ]}
      />
      <TextBox
        of={form}
        at="UserID"
        max={200}
        label={['User ID', 'معرف المستخدم']}
        placeholder={['Enter User ID', 'معرف المستخدم']}
        wrong={form.HasError && !form.UserID && ['Enter User ID', 'يرجى إدخال معرف المستخدم']}
        submit={() => ACT_GetOTP(form)}
      />
    </Card>
  );
});

const AskCode = screen(function AskCode(form: ForgotPassword) {
  // The pair holds one condition for each language: English takes either flag, Arabic needs both.
  // A wrong code sets both, while an empty one sets HasError alone.
  const isWrong = say([form.HasError || form.OTPNotCorrect, form.HasError && form.OTPNotCorrect]);
  return (
    <CodeCard
      autoFocus
      of={form}
      at="OTP"
      note={['OTP has been sent to your Email', 'تم إرسال رمز إلى بريدك الإلكتروني']}
      label={['Enter OTP', 'ادخل الرمز']}
      placeholder={['Enter valid OTP', 'ادخل الرمز']}
      max={200}
      wrong={!!isWrong && ['Enter valid OTP', 'ادخل رمز فعال']}
      onResend={() => ACT_GetOTP(form)}
      submit={here => ACT_VerifyOTP(form, here)}
    />
  );
});
