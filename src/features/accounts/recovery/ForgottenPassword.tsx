import '../look';
import { Button, Container, FieldMessage, Image, screen, Text, TextBox } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { say } from '../../../runtime';
import type { ForgotPassword } from './model';
import { ACT_GetOTP, ACT_VerifyOTP } from './password';

export default screen(function ForgottenPassword(form: ForgotPassword) {
  return (
    <HeaderLayout title={['Forgot Password', 'نسيت كلمة المرور']}>
      <Container look="accountPage">
        <Container look="CardShadowBoxLandingDemo">
          <Image name="Forgot_password" look="accountPicture" />
          {form.ShowUserID && <AskUserId of={form} />}
          {form.ShowOTP && <AskCode of={form} />}
        </Container>
      </Container>
    </HeaderLayout>
  );
});

const field = () => say(['TextBoxHorizontal SearchInputLandingPage', 'TextBoxHorizontal SearchInputLandingPage alignRight']);

const AskUserId = screen(function AskUserId(form: ForgotPassword) {
  return (
    <>
      <TextBox
        of={form}
        at="UserID"
        look={field()}
        max={200}
        label={['User ID', 'معرف المستخدم']}
        placeholder={['Enter User ID', 'معرف المستخدم']}
        submit={() => ACT_GetOTP(form)}
      />
      <FieldMessage when={form.HasError && !form.UserID} text={['Enter User ID', 'معرف المستخدم']} />
      <Button look="ActionButton LandingPageButtonDemo spacingOuterTopMedium" text={['Send OTP', 'ارسال الرمز ']} run={() => ACT_GetOTP(form)} />
    </>
  );
});

const AskCode = screen(function AskCode(form: ForgotPassword) {
  const isWrong = say([form.HasError || form.OTPNotCorrect, form.HasError && form.OTPNotCorrect]);
  return (
    <>
      <TextBox of={form} at="OTP" look={field()} max={200} keyboard="number" label={['Enter OTP', 'ادخل الرمز']} placeholder={['Enter valid OTP', 'ادخل الرمز']} />
      <FieldMessage when={isWrong} text={['Enter valid OTP', 'ادخل رمز فعال']} />
      <Container look="spacingOuterTop">
        <Text look="textContrastDefault" text={['OTP has been sent to your Email', 'تم إرسال رمز إلى بريدك الإلكتروني']} />
      </Container>
      <Button look="ActionButton LandingPageButtonDemo spacingOuterTopMedium" text={['Verify', 'تحقق']} run={here => ACT_VerifyOTP(form, here)} />
    </>
  );
});
