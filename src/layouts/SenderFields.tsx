import { asEmail, asMobile } from '../common/forms';
import { part, TextBox } from '../kit';
import type { Domain } from '../runtime';

type Form = Domain & { Email?: string; Mobile?: string };

/** Who writes, and how the city can answer. */
export const SenderFields = part(<Of extends Form>({ of, nameAt }: { of: Of; nameAt: keyof Of & string }) => (
  <>
    <TextBox<any> of={of} at={nameAt} max={100} keyboard="name" label={['Name', 'الاسم']} />
    <TextBox<Form>
      of={of}
      at="Email"
      keyboard="email"
      max={200}
      label={['E-mail address', 'البريد الإلكتروني']}
      changed={() => void (of.Email = asEmail(of.Email))}
    />
    <TextBox<Form>
      of={of}
      at="Mobile"
      keyboard="phone"
      max={20}
      label={['Mobile number', 'رقم الهاتف المحمول']}
      placeholder={['971501234567', '971501234567']}
      changed={() => void (of.Mobile = asMobile(of.Mobile))}
    />
  </>
)) as <Of extends Form>(props: { of: Of; nameAt: keyof Of & string }) => React.ReactNode;
