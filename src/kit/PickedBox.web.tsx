/*
 * Lets a person pick a date or a time with the browser's own input, set inside a box that wears
 * the look. The object's attribute holds the value, and local state knows just whether the field
 * has the focus. Focus opens the field with the value it had before, each change is written
 * straight to the object and settled, and blur checks the limits before the field is left.
 */
import { observer } from 'mobx-react-lite';
import { useState, type CSSProperties, type ReactNode } from 'react';
import { View } from 'react-native';
import { run } from '../runtime/flow';
import { language, say, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { complain, complaint, enterField, leaveField, settle } from '../runtime/screens/field';
import { look } from '../theme';
import type { DateProps } from './DateProps';
import { Field } from './Field';
import { Icon } from './Icon';

// The box around it wears the look; the browser's own field only lends its text to it.
const bare: CSSProperties = { flex: 1, minWidth: 0, minHeight: 44, padding: 0, border: 0, outline: 'none', background: 'none', color: 'inherit', font: 'inherit' };
const flat = {
  en: { paddingVertical: 0, alignItems: 'center', flexDirection: 'row' },
  ar: { paddingVertical: 0, alignItems: 'center', flexDirection: 'row-reverse' },
} as const;
const outside: Pair = ['Please choose a date that is offered here.', 'يرجى اختيار تاريخ من التواريخ المتاحة.'];

export const PickedBox = observer(<Of extends Domain>({ mode, of, at, label, labelHidden, min, max, changed, look: classes = '' }: DateProps<Of> & { mode: 'date' | 'time' }) => {
  const [isEntered, setEntered] = useState(false);
  const { value: box, valueFocused, inputError, icon } = look(`DatePicker ${classes}`);
  // An unset attribute becomes an empty string, which keeps the input controlled; with undefined
  // the browser would go on showing its own old text.
  const value = (of[at] as string | undefined) ?? '';
  const isWrong = !!complaint(of, at);
  const write = (picked: string) => {
    // A cleared input reports an empty string, stored as undefined so that the attribute counts as
    // unset.
    of[at] = (picked || undefined) as Of[typeof at];
    settle(of, at);
  };
  const enter = () => {
    setEntered(true);
    enterField({ of, at, before: of[at], changed: changed && (() => run(changed)) });
  };
  const leave = () => {
    setEntered(false);
    // The browser lets a person type a date beyond min or max, so the limits are checked here.
    // Comparing strings is enough because the input gives fixed-width text, largest unit first:
    // '2024-09-30' < '2024-10-01'. An empty field isn't measured against the limits.
    if (value && ((min && value < min) || (max && value > max))) void complain(of, at, outside);
    void leaveField();
  };
  return (
    <Field kind="DatePicker" of={of} at={at} label={label} labelHidden={labelHidden} look={classes}>
      <View style={[box, flat[language.code], isEntered && valueFocused, isWrong && inputError]}>
        <input
          type={mode}
          aria-label={say(label)}
          aria-invalid={isWrong}
          value={value}
          min={min}
          max={max ?? (mode === 'date' ? '9999-12-31' : undefined)}
          style={{ ...bare, textAlign: language.code === 'ar' ? 'right' : 'left' }}
          onChange={event => write(event.target.value)}
          onClick={event => event.currentTarget.showPicker?.()}
          onFocus={enter}
          onBlur={leave}
        />
        <style href="picked-box" precedence="default">{'input::-webkit-calendar-picker-indicator { display: none }'}</style>
        <Icon name={mode === 'date' ? 'calendar-days' : 'clock'} size={20} color={icon?.color as string} />
      </View>
    </Field>
  );
}) as <Of extends Domain>(props: DateProps<Of> & { mode: 'date' | 'time' }) => ReactNode;
