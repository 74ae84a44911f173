import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { run } from '../runtime/flow';
import { language } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { enterField, leaveField, settle } from '../runtime/screens/field';
import { crimson } from '../theme';
import { Button } from './Button';
import type { DateProps } from './DateProps';
import { Sheet } from './Sheet';
import { ValueBox } from './ValueBox';

const stored = { date: 'YYYY-MM-DD', time: 'HH:mm' };
const shown = { date: 'DD/MM/YYYY', time: 'HH:mm' };
const read = (value?: string) => (value ? dayjs(value.includes(':') ? `2000-01-01T${value}` : value) : undefined);

/** The phone's own way to pick a day or a time: a dialog on Android, a wheel or a calendar in a sheet on iOS. */
export const PickedBox = observer(<Of extends Domain>({ mode, of, at, min, max, changed, ...box }: DateProps<Of> & { mode: 'date' | 'time' }) => {
  const [isOpen, show] = useState(false);
  const value = read(of[at] as string | undefined);
  const write = (picked: Date) => {
    of[at] = dayjs(picked).format(stored[mode]) as Of[typeof at];
    settle(of, at);
  };
  const leave = () => void leaveField();
  const close = () => {
    show(false);
    leave();
  };
  const offered = { mode, value: (value ?? read(max) ?? dayjs()).toDate(), minimumDate: read(min)?.toDate(), maximumDate: read(max)?.toDate() };
  const open = () => {
    enterField({ of, at, before: of[at], changed: changed && (() => run(changed)) });
    if (Platform.OS !== 'android') return show(true);
    // Drawn as a part, the dialog would open anew each time the part is drawn.
    DateTimePickerAndroid.open({
      ...offered,
      onValueChange(_, picked) {
        write(picked);
        leave();
      },
      onDismiss: leave,
    });
  };
  return (
    <>
      <ValueBox {...box} kind="DatePicker" of={of} at={at} icon={mode === 'date' ? 'calendar-days' : 'clock'} text={value?.format(shown[mode])} isOpen={isOpen} open={open} />
      {isOpen && (
        <Sheet title={box.label} back={close}>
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
