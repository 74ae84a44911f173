/*
 * Shows one of three cards, chosen by the state of the personal details: confirmed, no code sent
 * yet, or waiting for the code. ACT_SendOTP sets OTP and ValidateOTP sets Mobile_EmailVerified,
 * which moves the card on; forgetCode clears both and brings back the button that sends a code.
 */
import { Button, part } from '../../../kit';
import { Card, Status } from '../../../layouts';
import { CodeCard } from '../../../layouts/CodeCard';
import type { CreateUserRequest, PersonalDetails } from '../details/model';
import { ACT_SendOTP, ValidateOTP } from './code';

/** The code that shows that the number and the address are the person's own. */
export const ContactCode = part(({ request, personal }: { request: CreateUserRequest; personal: PersonalDetails }) => {
  const [send, check] = [() => ACT_SendOTP(request, personal), () => ValidateOTP(personal)];
  // This comes first because OTP stays set after a right code, and the code field would otherwise
  // remain.
  if (personal.Mobile_EmailVerified)
    return (
      <Card>
        <Status is="Done" text={['Your number and e-mail address are confirmed.', 'تم تأكيد رقمك وبريدك الإلكتروني.']} />
      </Card>
    );
  if (!personal.OTP)
    return (
      <Card>
        <Button look="btnSecondary" text={['Send me a code', 'أرسل لي رمزًا']} run={send} />
      </Card>
    );
  return (
    <CodeCard
      autoFocus
      of={personal}
      at="EnteredOTP"
      note={['We have sent a code to your phone and your e-mail address.', 'أرسلنا رمزًا إلى هاتفك وبريدك الإلكتروني.']}
      label={['Code', 'الرمز']}
      onResend={send}
      submit={check}
    >
      <Button look="btnSecondary" text={['Confirm', 'تأكيد']} run={check} />
    </CodeCard>
  );
});
