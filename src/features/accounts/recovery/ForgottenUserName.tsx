/*
 * Draws a page that takes an e-mail address or a mobile number and asks for the user name that
 * belongs to it. Each change passes the typed text through asEmail or asMobile and puts the result
 * back into the form. The button hands the form and the screen to ACT_ForgotUserAccountName, which
 * either sets HasError or sends both values and closes the screen.
 */
import { asEmail, asMobile } from '../../../common/patterns';
import { Image, screen, Text, TextBox } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import type { ForgotPassword } from './model';
import { ACT_ForgotUserAccountName } from './userName';

/**
 * The message under the e-mail box speaks for both fields, because one of them is enough: HasError
 * is set only when neither passes.
 */
export default screen(function ForgottenUserName(form: ForgotPassword) {
  return (
    <Page
      title={['Forgot Username', 'نسيت اسم المستخدم']}
      next={<NextStep text={['Send my user name', 'أرسل اسم المستخدم']} run={here => ACT_ForgotUserAccountName(form, here)} />}
    >
      <Card>
        <Image name="Forgot_username" look="standsAlonePicture" />
        <Text
          text={[
            'Give the e-mail address or the mobile number of your account.',
            'أدخل البريد الإلكتروني أو رقم الهاتف المحمول المسجل في حسابك.',
          ]}
        />
        <TextBox
          of={form}
          at="EmailID"
          keyboard="email"
          max={200}
          label={['E-mail address', 'البريد الإلكتروني']}
          placeholder={['name@example.com', 'name@example.com']}
          wrong={
            form.HasError && [
              'Please enter a valid e-mail address, or a mobile number with 971 and nine digits.',
              'يرجى إدخال بريد إلكتروني صحيح، أو رقم هاتف محمول يبدأ بالرقم 971 متبوعًا بتسعة أرقام.',
            ]
          }
          onChange={() => void (form.EmailID = asEmail(form.EmailID))}
        />
        <TextBox
          of={form}
          at="MobileNumber"
          keyboard="phone"
          max={200}
          label={['Mobile number', 'رقم الهاتف المحمول']}
          placeholder={['971501234567', '971501234567']}
          onChange={() => void (form.MobileNumber = asMobile(form.MobileNumber))}
        />
      </Card>
    </Page>
  );
});
