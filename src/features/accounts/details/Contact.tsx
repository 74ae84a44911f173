/*
 * Shows the mobile number and e-mail boxes, bound directly to the person's details. Each change is
 * first rewritten in its standard form and then passed on to the parent, if it listens.
 */
import { part, TextBox } from '../../../kit';
import { asEmail, asMobile } from '../../../common/forms';
import type { PersonalDetails } from './model';

interface Props {
  personal: PersonalDetails;
  changed?: () => void;
}
export const Contact = part(({ personal, changed }: Props) => {
  // The order matters: changed runs after the rewritten number is stored, so a listener never
  // reads the raw typing.
  const numberChanged = () => {
    personal.MobileNo = asMobile(personal.MobileNo);
    changed?.();
  };
  const addressChanged = () => {
    personal.EmailId = asEmail(personal.EmailId);
    changed?.();
  };
  return (
    <>
      <TextBox
        of={personal}
        at="MobileNo"
        keyboard="phone"
        max={20}
        label={['Mobile number', 'رقم الهاتف المحمول']}
        placeholder={['971501234567', '971501234567']}
        onChange={numberChanged}
      />
      <TextBox
        of={personal}
        at="EmailId"
        keyboard="email"
        max={200}
        label={['E-mail address', 'البريد الإلكتروني']}
        placeholder={['name@example.com', 'name@example.com']}
        onChange={addressChanged}
      />
    </>
  );
});
