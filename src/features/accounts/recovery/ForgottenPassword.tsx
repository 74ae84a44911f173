import { Button, Image, screen, Text, TextBox } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import { say } from '../../../runtime';
import type { ForgotPassword } from './model';
import { ACT_GetOTP, ACT_VerifyOTP } from './password';

export default screen(function ForgottenPassword(form: ForgotPassword) {
  const next = form.ShowOTP ? (
    <NextStep text={['Verify', 'تحقق']} run={here => ACT_VerifyOTP(form, here)} />
  ) : (
    <NextStep text={['Send OTP', 'ارسال الرمز ']} run={() => ACT_GetOTP(form)} />
  );
  return (
    <Page title={['Forgot Password', 'نسيت كلمة المرور']} next={next}>
      <Card title={form.ShowOTP ? ['Your code', 'الرمز'] : undefined} more={form.ShowOTP && <Button look="cardControl" text={['Send again', 'إعادة الإرسال']} run={() => ACT_GetOTP(form)} />}>
        <Image name="Forgot_password" look="standsAlonePicture" />
        {form.ShowUserID && <AskUserId of={form} />}
        {form.ShowOTP && <AskCode of={form} />}
      </Card>
    </Page>
  );
});

const AskUserId = screen(function AskUserId(form: ForgotPassword) {
  return (
    <>
      <Text text={['We send a code to your e-mail address, then a link to choose a new password.', 'سنرسل إلى بريدك الإلكتروني رمزًا، ثم رابطًا لتعيين كلمة مرور جديدة.']} />
      <TextBox of={form} at="UserID" max={200} label={['User ID', 'معرف المستخدم']} placeholder={['Enter User ID', 'معرف المستخدم']} wrong={form.HasError && !form.UserID && ['Enter User ID', 'معرف المستخدم']} submit={() => ACT_GetOTP(form)} />
    </>
  );
});

const AskCode = screen(function AskCode(form: ForgotPassword) {
  const isWrong = say([form.HasError || form.OTPNotCorrect, form.HasError && form.OTPNotCorrect]);
  return (
    <>
      <Text text={['OTP has been sent to your Email', 'تم إرسال رمز إلى بريدك الإلكتروني']} />
      <TextBox of={form} at="OTP" max={200} keyboard="code" label={['Enter OTP', 'ادخل الرمز']} placeholder={['Enter valid OTP', 'ادخل الرمز']} wrong={!!isWrong && ['Enter valid OTP', 'ادخل رمز فعال']} submit={here => ACT_VerifyOTP(form, here)} />
    </>
  );
});
