/*
 * Finishes the application with the code, an e-mail address and an optional city, all written into
 * the same form. VerifyOTP decides whether the code is still asked for or shown as verified, while
 * the address stays open to changes either way. Submitting hands the form and the current screen
 * to ACT_CommitOTP_Show_ThankPage.
 */
import { DropDown, screen, TextBox } from '../../kit';
import { Card, Facts, NextStep, Page, Status, Steps } from '../../layouts';
import { CodeCard } from '../../layouts/CodeCard';
import type { Pair, Screen } from '../../runtime';
import { ACT_CommitOTP_Show_ThankPage, ACT_RegenerateOTP } from './applying';
import type { Trevik_Login } from './model';

const sent: Pair = ['OTP Sent Successfully', 'تم إرسال كلمة المرور لمرة واحدة'];
/**
 * Needs both OTPSent and RegeneratedOtp; without OTPSent there is no note at all.
 */
const sentAgain: Pair = ['Regenerate OTP SuccessFully', 'تم إرسال كلمة مرور جديدة لمرة واحدة'];
/**
 * Serves as the placeholder and as the empty choice, so a city once chosen can be taken back.
 */
const noCity: Pair = ['Select City', 'اختر الإماره'];

/** The code proves who applies; the card goes to their mail. */
export default screen(function Code(form: Trevik_Login) {
  const { name = '', nameAr = '', EmiratesIDBlock2, VerifyOTP, OTPSent, RegeneratedOtp } = form;
  // Shared by the button and the e-mail field, so that both ways of submitting do the same.
  const submit = (here: Screen) => ACT_CommitOTP_Show_ThankPage(form, here);
  return (
    <Page title={['Welcome', 'مرحبًا بك في بطاقة البناء']} next={<NextStep text={['Submit', 'إرسال']} run={submit} />}>
      <Steps at={2} of={2} title={['Well Done', 'حسنًا!']} />
      {VerifyOTP ? (
        <Status is="Done" text={['Your number is verified', 'تم التحقق من رقمك']} />
      ) : (
        <CodeCard
          autoFocus
          of={form}
          at="EnteredOTP"
          max={200}
          placeholder={['Enter Verification code', 'أدخل رمز التحقق']}
          note={OTPSent ? (RegeneratedOtp ? sentAgain : sent) : undefined}
          onResend={() => ACT_RegenerateOTP(form)}
          resendText={['Regenerate OTP', 'إعادة إرسال الرمز مره أخرى']}
        />
      )}
      <Card title={['Where shall we send the card?', 'أين نرسل البطاقة؟']}>
        <TextBox
          of={form}
          at="EmailID"
          keyboard="email"
          max={200}
          label={['E-mail address', 'البريد الإلكتروني']}
          placeholder={['Enter Email', 'أدخل البريد الإلكتروني']}
          submit={submit}
        />
        <DropDown of={form} at="City" label={['City (optional)', 'الإمارة (اختياري)']} placeholder={noCity} none={noCity} />
      </Card>
      <Card>
        <Facts
          of={[
            [
              ['Name', 'الاسم'],
              [name, nameAr],
            ],
            [['Identity card', 'بطاقة الهوية'], `784${EmiratesIDBlock2}`],
          ]}
        />
      </Card>
    </Page>
  );
});
