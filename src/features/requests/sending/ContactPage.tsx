import { part, TextBox } from '../../../kit';
import { Card, NextStep, Page, Status, Steps } from '../../../layouts';
import { CodeCard } from '../../../layouts/CodeCard';
import type { Pair, Screen } from '../../../runtime';
import type { Root } from '../model';
import { changeNumber, isContactFine, Send_OTP, ValidateOTP } from './contact';
import { isKnown, submitWithContact } from './submit';

interface Props {
  of: Root;
  /** How many pages the person has filled in before. */
  before: number;
  /** Makes the request a ticket. */
  send: (here: Screen) => Promise<unknown>;
}

const toTell: Pair = ['We use your number only to tell you how your request is going.', 'نستخدم رقمك فقط لإبلاغك بسير طلبك.'];
const unseen: Pair = [
  'Whoever works on the request doesn’t see them. They only show that a person is asking.',
  'لا يظهران لمن يتابع الطلب، ونطلبهما فقط للتأكد من أن مقدم الطلب شخص حقيقي.',
];

/** Who asks: a name, and a mobile number that a code proves. Whoever only changes them goes back to the form. */
export const ContactPage = part(({ of: request, before, send }: Props) => {
  const { isRegistered, isAnonymous, OTPSent, VerifyOTP } = request;
  return (
    <Page title={['Customer Details', 'تفاصيل العميل']} next={<Next of={request} send={send} />}>
      {!isRegistered && <Steps at={before + 1} of={before + 1} title={['Who is asking?', 'من مقدم الطلب؟']} />}
      <Card note={isAnonymous ? unseen : toTell}>
        <TextBox of={request} at="ContactFullName" max={100} label={['Name', 'الاسم']} />
        <TextBox
          of={request}
          at="ContactMobileNumber"
          keyboard="phone"
          max={20}
          label={['Mobile number', 'رقم الهاتف المحمول']}
          placeholder={['971501234567', '971501234567']}
          onChange={() => changeNumber(request)}
        />
        {VerifyOTP && <Status is="Done" text={['Your number is verified', 'تم التحقق من رقمك']} />}
      </Card>
      {OTPSent && (
        <CodeCard autoFocus of={request} at="EnteredOTP" onResend={() => Send_OTP(request)} submit={() => ValidateOTP(request)} />
      )}
    </Page>
  );
});

/** The one thing to do next: get the code, type it, send the request or go on with it. */
const Next = part(({ of: request, send }: Pick<Props, 'of' | 'send'>) => {
  // Leaving the field with another number can come with this very tap: then it has to be proved first.
  if (request.isRegistered && request.VerifyOTP)
    return <NextStep text={['Done', 'تم']} run={here => isContactFine(request) && isKnown(request) && here.close()} />;
  if (request.VerifyOTP) return <NextStep text={['Submit Request', 'إرسال']} run={here => submitWithContact(request, () => send(here))} />;
  if (request.OTPSent) return <NextStep text={['Verify', 'تحقق']} run={() => ValidateOTP(request)} />;
  return <NextStep text={['Send me a code', 'أرسل الرمز']} run={() => Send_OTP(request)} />;
});
