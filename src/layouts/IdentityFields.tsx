import type { CardForm } from '../common/identityCard';
import { today } from '../common/days';
import { genders } from '../common/model';
import { DateBox, part, RadioRow, TextBox } from '../kit';
import type { Pair } from '../runtime';
import { Card } from './Card';

interface Props {
  of: CardForm;
  /** What people without a card do. */
  note?: Pair;
  cardChanged: () => unknown;
  /** The birth date or the gender. */
  changed: () => unknown;
}

/** What the identity register knows a person by. */
export const IdentityFields = part(({ of, note, cardChanged, changed }: Props) => (
  <Card title={['Your identity card', 'بطاقة الهوية']} note={note}>
    <TextBox
      of={of}
      at="EmiratesIDBlock2"
      keyboard="number"
      max={30}
      label={['12 digits after 784', '12 رقمًا بعد 784']}
      placeholder={['For example: 199012345671', 'مثلًا: 199012345671']}
      changed={cardChanged}
    />
    <DateBox of={of} at="DOB" max={today()} label={['Date of birth', 'تاريخ الميلاد']} changed={changed} />
    <RadioRow chips of={of} at="gender" options={genders} label={['Gender', 'الجنس']} changed={changed} />
  </Card>
));
