import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Domain } from '../runtime/objects';
import { clearFieldError } from '../runtime/screens/field';
import { ChoiceBox } from './ChoiceBox';
import type { DateProps } from './DateProps';

interface Props<Of extends Domain> extends Omit<DateProps<Of>, 'onChange'> {
  /** Where the object keeps it in another way: what it is, and what writes it. */
  value?: string;
  write?: (picked: string) => void;
}

const halfHours = Array.from({ length: 48 }, (_, half) => {
  const time = `${String(half >> 1).padStart(2, '0')}:${half % 2 ? '30' : '00'}`;
  return { key: time, text: time };
});

/** A time of day, 'HH:mm': whole and half hours, which is how people agree on one. */
export const TimeBox = observer(<Of extends Domain>({ of, at, value, write, min = '00:00', max = '23:30', ...field }: Props<Of>) => {
  const take = (picked: string) => {
    if (write) write(picked);
    else of[at] = picked as Of[typeof at];
    clearFieldError(of, at);
  };
  return (
    <ChoiceBox
      kind="DropDown DropDownVertical"
      icon="clock"
      of={of}
      at={at}
      {...field}
      options={halfHours.filter(({ key }) => key >= min && key <= max)}
      chosen={value ?? (of[at] as string | undefined)}
      begin="08:00"
      choose={take}
    />
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
