import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Domain } from '../runtime/objects';
import { ChoiceBox } from './ChoiceBox';
import { picking, type DateProps, type Picked } from './DateProps';
import { PickedBox } from './PickedBox';

/** A calendar day, 'yyyy-MM-dd'. */
export const DateBox = <Of extends Domain>(props: DateProps<Of>): ReactNode => <PickedBox mode="date" {...props} />;
/** A time of day, 'HH:mm', on the phone's own clock. */
export const TimeBox = <Of extends Domain>(props: DateProps<Of>): ReactNode => <PickedBox mode="time" {...props} />;

const halfHours = Array.from({ length: 48 }, (_, half) => {
  const time = `${String(half >> 1).padStart(2, '0')}:${half % 2 ? '30' : '00'}`;
  return { key: time, text: time };
});
/** The same from a list, where only whole and half hours hold. */
export const HalfHourBox = observer(<Of extends Domain>(props: Picked<Of>) => {
  const { of, at, label } = props;
  const { value, write } = picking(props);
  return (
    <ChoiceBox
      kind="DropDown DropDownVertical"
      icon="clock"
      of={of}
      at={at}
      label={label}
      options={halfHours}
      chosen={value}
      choose={write}
    />
  );
}) as <Of extends Domain>(props: Picked<Of>) => ReactNode;
