import { asMobile } from '../../common/forms';
import { part, TextBox } from '../../kit';
import type { feedback, Support } from './model';

/** Who writes, and how the city can answer. */
export const SenderFields = part(({ of, nameAt }: { of: feedback | Support; nameAt: string }) => (
  <>
    <TextBox<any> of={of} at={nameAt} max={100} keyboard="name" label={['Name', 'الاسم']} />
    <TextBox<feedback | Support> of={of} at="Email" keyboard="email" max={200} label={['E-mail address', 'البريد الإلكتروني']} changed={() => void (of.Email = of.Email?.trim())} />
    <TextBox<feedback | Support> of={of} at="Mobile" keyboard="phone" max={20} label={['Mobile number', 'رقم الهاتف المحمول']} placeholder={['971501234567', '971501234567']} changed={() => void (of.Mobile = asMobile(of.Mobile))} />
  </>
));
