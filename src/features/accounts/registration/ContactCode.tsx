import { Button, part, Text, TextBox } from '../../../kit';
import { Buttons, Status } from '../../../layouts';
import { Contact } from '../request/Contact';
import type { CreateUserRequest, PersonalDetails } from '../request/model';
import { ACT_SendOTP, forgetCode, ValidateOTP } from './code';

/** The number and the address, and the code that shows that both are the person's own. */
export const ContactCode = part(({ request, personal }: { request: CreateUserRequest; personal: PersonalDetails }) => (
  <>
    <Contact personal={personal} changed={() => forgetCode(personal)} />
    {personal.Mobile_EmailVerified ? (
      <Status is="Done" text={['Your number and e-mail address are confirmed.', 'تم تأكيد رقمك وبريدك الإلكتروني.']} />
    ) : (
      <Unconfirmed request={request} personal={personal} />
    )}
  </>
));

const Unconfirmed = part(({ request, personal }: { request: CreateUserRequest; personal: PersonalDetails }) => {
  const send = () => ACT_SendOTP(request, personal);
  if (!personal.OTP) return <Button look="btnSecondary" text={['Send me a code', 'أرسل لي رمزًا']} run={send} />;
  return (
    <>
      <Text look="note" text={['We have sent a code to your phone and your e-mail address.', 'أرسلنا رمزًا إلى هاتفك وبريدك الإلكتروني.']} />
      <TextBox of={personal} at="EnteredOTP" keyboard="code" max={10} label={['Code', 'الرمز']} submit={() => ValidateOTP(personal)} />
      <Buttons>
        <Button look="btnText" text={['Send again', 'إعادة الإرسال']} run={send} />
        <Button look="btnSecondary" text={['Confirm', 'تأكيد']} run={() => ValidateOTP(personal)} />
      </Buttons>
    </>
  );
});
