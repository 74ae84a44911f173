import { asEmail, asMobile } from '../common/forms';
import { part, TextBox } from '../kit';
import type { Domain } from '../runtime';

interface Props<Of> {
  of: Of;
  /** Where the form keeps each of them; a form without `nameAt` doesn't ask for the name. */
  nameAt?: keyof Of & string;
  emailAt?: keyof Of & string;
  mobileAt?: keyof Of & string;
  /** Whoever has no mail address can send it too. */
  mayLackEmail?: boolean;
}

/** Who writes, and how the city can answer. */
export const SenderFields = part(({ of, nameAt, emailAt = 'Email', mobileAt = 'Mobile', mayLackEmail }: Props<any>) => (
  <>
    {nameAt && <TextBox<any> of={of} at={nameAt} max={100} keyboard="name" label={['Name', 'الاسم']} />}
    <TextBox<any>
      of={of}
      at={emailAt}
      keyboard="email"
      max={200}
      label={mayLackEmail ? ['E-mail address (optional)', 'البريد الإلكتروني (اختياري)'] : ['E-mail address', 'البريد الإلكتروني']}
      onChange={() => void (of[emailAt] = asEmail(of[emailAt]))}
    />
    <TextBox<any>
      of={of}
      at={mobileAt}
      keyboard="phone"
      max={20}
      label={['Mobile number', 'رقم الهاتف المحمول']}
      placeholder={['971501234567', '971501234567']}
      onChange={() => void (of[mobileAt] = asMobile(of[mobileAt]))}
    />
  </>
)) as <Of extends Domain>(props: Props<Of>) => React.ReactNode;
