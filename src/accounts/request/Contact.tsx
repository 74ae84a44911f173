/*
 * Draws the two contact fields, both bound to the same personal object under the names that the
 * checks use, and hands both the same optional changed callback.
 */
import { part, TextBox } from '../../kit';
import type { PersonalDetails } from './model';

export const Contact = part(({ personal, changed }: { personal: PersonalDetails; changed?: () => void }) => (
  <>
    <TextBox of={personal} at="MobileNo" keyboard="phone" max={20} label={['Mobile number', 'رقم الهاتف المتحرك']} placeholder={['971501234567', '971501234567']} changed={changed} />
    <TextBox of={personal} at="EmailId" keyboard="email" max={200} label={['E-mail address', 'البريد الإلكتروني']} placeholder={['name@example.com', 'name@example.com']} changed={changed} />
  </>
));
