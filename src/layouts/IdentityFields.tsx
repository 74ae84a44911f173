/*
 * A card with three inputs bound to one form object: the card number, the date of birth and the
 * gender. Each writes to its own attribute of `of`, then calls back. The birth date can't lie
 * after today.
 */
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
  /**
   * Kept apart from `onChange` so that a screen can react to a new card number differently than to
   * the other two fields.
   */
  onCardChange: () => unknown;
  /** The birth date or the gender. */
  onChange: () => unknown;
}

/** What the identity register knows a person by. */
export const IdentityFields = part(({ of, note, onCardChange, onChange }: Props) => (
  <Card title={['Your identity card', 'بطاقة الهوية']} note={note}>
    <TextBox
      of={of}
      at="EmiratesIDBlock2"
      keyboard="number"
      max={30}
      label={['12 digits after 784', '12 رقمًا بعد 784']}
      placeholder={['For example: 199012345671', 'مثلًا: 199012345671']}
      onChange={onCardChange}
    />
    <DateBox of={of} at="DOB" max={today()} label={['Date of birth', 'تاريخ الميلاد']} onChange={onChange} />
    <RadioRow chips of={of} at="gender" options={genders} label={['Gender', 'الجنس']} onChange={onChange} />
  </Card>
));
