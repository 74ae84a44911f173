import { DropDown, part, RadioRow, TextBox } from '../../../kit';
import { Card } from '../../../layouts';
import { changeCard, changeEmail, changeMobile, checkAgain, needsCard } from './form';
import type { PersonInfoBookChalet } from './model';

/** Who books: nobody who is signed in has to type anything. */
export const Booker = part(({ of: booking }: { of: PersonInfoBookChalet }) => (
  <Card title={['Who books?', 'مقدم الطلب']}>
    <RadioRow chips labelHidden of={booking} at="UserType" label={['Resident or tourist', 'مقيم أو سائح']} />
    <TextBox
      of={booking}
      at="FullName"
      keyboard="name"
      max={100}
      label={['Full name', 'الاسم الكامل']}
      onChange={() => checkAgain(booking, 'FullName')}
    />
    {needsCard(booking) && (
      <TextBox
        of={booking}
        at="EmiratesIDBlock2"
        keyboard="number"
        max={30}
        label={['Identity card: 12 digits after 784', 'بطاقة الهوية: 12 رقمًا بعد 784']}
        onChange={() => changeCard(booking)}
      />
    )}
    <TextBox
      of={booking}
      at="Mobile"
      keyboard="phone"
      max={20}
      label={['Mobile number', 'رقم الهاتف المحمول']}
      placeholder={['971501234567', '971501234567']}
      onChange={() => changeMobile(booking)}
    />
    <TextBox
      of={booking}
      at="Email"
      keyboard="email"
      max={100}
      label={['E-mail address', 'البريد الإلكتروني']}
      onChange={() => changeEmail(booking)}
    />
    <DropDown
      labelHidden
      of={booking}
      at="Gender"
      label={['Gender', 'الجنس']}
      none={['Select Gender', 'اختر الجنس']}
      onChange={() => checkAgain(booking, 'Gender')}
    />
  </Card>
));
