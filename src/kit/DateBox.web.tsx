import { observer } from 'mobx-react-lite';
import { useState, type CSSProperties, type KeyboardEvent, type ReactNode } from 'react';
import { View } from 'react-native';
import { run } from '../runtime/flow';
import { language, say, withLatinDigits, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { complain, complaint, enterField, fieldId, leaveField, settle } from '../runtime/screens/field';
import { look } from '../theme';
import type { DateProps } from './DateProps';
import { Field } from './Field';
import { Icon } from './Icon';
import { shown, valueOf, written } from './typedDate';

// The browser's own field opens its calendar, but writes in the browser's language: it lies unseen over what the app writes.
const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  padding: 0,
  border: 0,
  opacity: 0,
  cursor: 'pointer',
};
const line = {
  en: { alignItems: 'center', flexDirection: 'row' },
  ar: { alignItems: 'center', flexDirection: 'row-reverse' },
} as const;
const choose: Pair = ['Choose', 'اختر'];
const outside: Pair = ['Please choose a date that is offered here.', 'يرجى اختيار تاريخ من التواريخ المتاحة.'];

export const DateBox = observer(<Of extends Domain>(props: DateProps<Of>) => {
  const { of, at, label, labelHidden, min, max, changed, look: classes = '' } = props;
  const value = (of[at] as string | undefined) ?? '';
  const [isEntered, setEntered] = useState(false);
  const [typed, type] = useState('');
  const { value: box, valueFocused, inputError, icon, settings } = look(`DatePicker ${classes}`);
  const isWrong = !!complaint(of, at);
  const write = (picked: string) => {
    type('');
    of[at] = (picked || undefined) as Of[typeof at];
    settle(of, at);
  };
  const enter = () => {
    setEntered(true);
    enterField({ of, at, before: of[at], changed: changed && (() => run(changed)) });
  };
  const leave = () => {
    setEntered(false);
    type('');
    if (value && ((min && value < min) || (max && value > max))) void complain(of, at, outside);
    void leaveField();
  };
  /** On a keyboard a day is typed as it is written here, day first. */
  const press = (event: KeyboardEvent<HTMLInputElement>) => {
    const key = withLatinDigits(event.key);
    if (/^\d$/.test(key)) {
      const picked = valueOf(typed + key);
      if (picked) write(picked);
      else type(picked === '' ? '' : typed + key);
    } else if (key === 'Backspace' && typed) type(typed.slice(0, -1));
    else if (key === 'Backspace' || key === 'Delete') write('');
    else if (key === 'Enter' || key === ' ') event.currentTarget.showPicker?.();
    else return;
    event.preventDefault();
  };
  const text = typed ? written(typed) : shown(value);
  return (
    <Field kind="DatePicker" of={of} at={at} label={label} labelHidden={labelHidden} look={classes}>
      <View style={[box, line[language.code], isEntered && valueFocused, isWrong && inputError]}>
        <span
          aria-hidden
          style={{ flex: 1, color: text ? undefined : settings.placeholderTextColor, textAlign: language.code === 'ar' ? 'right' : 'left' }}
        >
          {text || say(choose)}
        </span>
        <Icon name="calendar-days" size={20} color={icon?.color as string} />
        <input
          type="date"
          aria-label={say(label)}
          aria-invalid={isWrong}
          aria-describedby={isWrong ? fieldId(of, at) : undefined}
          value={value}
          min={min}
          max={max ?? '9999-12-31'}
          style={unseen}
          onChange={event => write(event.target.value)}
          onKeyDown={press}
          onClick={event => event.currentTarget.showPicker?.()}
          onFocus={enter}
          onBlur={leave}
        />
      </View>
    </Field>
  );
}) as <Of extends Domain>(props: DateProps<Of>) => ReactNode;
