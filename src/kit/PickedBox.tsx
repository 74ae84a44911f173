/*
 * Shows a field for a day or a time and opens the phone's picker for it. open first announces the
 * field with enterField. On Android a dialog then writes the choice and leaves the field;
 * elsewhere a sheet writes at each change and leaves when it closes. The field holds strings: read
 * turns them into dayjs values, and write formats the picked Date back.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { run } from '../runtime/flow';
import { language } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { enterField, leaveField } from '../runtime/screens/field';
import { crimson } from '../theme';
import { Button } from './Button';
import { picking, type DateProps } from './DateProps';
import { Sheet } from './Sheet';
import { ValueBox } from './ValueBox';

const stored = { date: 'YYYY-MM-DD', time: 'HH:mm' };
/**
 * Only for the eye: a stored 2030-03-05 appears as 05/03/2030, while a time looks the same in
 * both.
 */
const shown = { date: 'DD/MM/YYYY', time: 'HH:mm' };
/**
 * A time alone is no date to dayjs, so 09:30 is read as 2000-01-01T09:30. An empty value gives
 * undefined.
 */
const read = (value?: string) => (value ? dayjs(value.includes(':') ? `2000-01-01T${value}` : value) : undefined);

/** The phone's own way to pick a day or a time: a dialog on Android, a wheel or a calendar in a sheet on iOS. */
export const PickedBox = observer(<Of extends Domain>({ mode, ...props }: DateProps<Of> & { mode: 'date' | 'time' }) => {
  const { of, at, label, labelHidden, min, max, changed, look } = props;
  const held = picking(props);
  const [isOpen, show] = useState(false);
  const value = read(held.value);
  const write = (picked: Date) => held.write(dayjs(picked).format(stored[mode]));
  const leave = () => void leaveField();
  // Nothing is written here, as the picker in the sheet has already written each change.
  const close = () => {
    show(false);
    leave();
  };
  // Without a value the picker starts at max, and without a max at the present moment.
  const offered = {
    mode,
    value: (value ?? read(max) ?? dayjs()).toDate(),
    minimumDate: read(min)?.toDate(),
    maximumDate: read(max)?.toDate(),
  };
  const open = () => {
    // This comes before the picker opens, so that before is the value from ahead of the first
    // write.
    enterField({ of, at, before: of[at], changed: changed && (() => run(changed)) });
    if (Platform.OS !== 'android') return show(true);
    // Drawn as a part, the dialog would open anew each time the part is drawn.
    DateTimePickerAndroid.open({
      ...offered,
      // Writing comes first, so the new value is handed over before the field is left. Dismissing
      // the dialog leaves without writing.
      onValueChange(_, picked) {
        write(picked);
        leave();
      },
      onDismiss: leave,
    });
  };
  return (
    <>
      <ValueBox
        kind="DatePicker"
        of={of}
        at={at}
        label={label}
        labelHidden={labelHidden}
        look={look}
        icon={mode === 'date' ? 'calendar-days' : 'clock'}
        text={value?.format(shown[mode])}
        isOpen={isOpen}
        open={open}
      />
      {isOpen && (
        <Sheet title={label} back={close}>
          <DateTimePicker
            {...offered}
            display={mode === 'date' ? 'inline' : 'spinner'}
            locale={language.code === 'ar' ? 'ar-AE' : 'en-GB'}
            accentColor={crimson}
            onValueChange={(_, picked) => write(picked)}
          />
          <Button text={['Done', 'تم']} run={close} />
        </Sheet>
      )}
    </>
  );
}) as <Of extends Domain>(props: DateProps<Of> & { mode: 'date' | 'time' }) => ReactNode;
