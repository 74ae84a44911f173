import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { clock } from '../runtime/clock';
import { runFlow } from '../runtime/flow';
import { language } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { clearFieldError, enterField, leaveField } from '../runtime/screens/field';
import { crimson } from '../theme';
import { Button } from './Button';
import type { DateProps } from './DateProps';
import { Sheet } from './Sheet';
import { shown } from './typedDate';
import { ValueBox } from './ValueBox';

const read = (value?: string) => (value ? dayjs(value).toDate() : undefined);
/** Today, or the day nearest to it that is offered. */
function nearest(min?: string, max?: string) {
  const today = dayjs(clock.now()).format('YYYY-MM-DD');
  if (min && today < min) return min;
  return max && today > max ? max : today;
}

/** A calendar day, 'yyyy-MM-dd', in the phone's own way: a dialog on Android, a calendar in a sheet on iOS. */
export const DateBox = observer(<Of extends Domain>({ of, at, label, labelHidden, min, max, onChange, look }: DateProps<Of>) => {
  const value = of[at] as string | undefined;
  const [isOpen, show] = useState(false);
  const write = (picked: Date) => {
    of[at] = dayjs(picked).format('YYYY-MM-DD') as Of[typeof at];
    clearFieldError(of, at);
  };
  const leave = () => void leaveField();
  const close = () => {
    show(false);
    leave();
  };
  const offered = {
    mode: 'date',
    value: dayjs(value ?? nearest(min, max)).toDate(),
    minimumDate: read(min),
    maximumDate: read(max),
  } as const;
  /** The day with which the calendar opens looks chosen, and a tap on it changes nothing. */
  const done = () => {
    if (!value) write(offered.value);
    close();
  };
  const open = () => {
    enterField({ of, at, before: of[at], onChange: onChange && (() => runFlow(onChange)) });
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
      <ValueBox
        kind="DatePicker"
        of={of}
        at={at}
        label={label}
        labelHidden={labelHidden}
        look={look}
        icon="calendar-days"
        text={value && shown(value)}
        isOpen={isOpen}
        open={open}
      />
      {isOpen && (
        <Sheet title={label} back={close}>
          <DateTimePicker
            {...offered}
            display="inline"
            locale={language.code === 'ar' ? 'ar-AE' : 'en-GB'}
            accentColor={crimson}
            onValueChange={(_, picked) => write(picked)}
          />
          <Button text={['Done', 'تم']} run={done} />
        </Sheet>
      )}
    </>
  );
}) as <Of extends Domain>(props: DateProps<Of>) => ReactNode;
