/*
 * A date field for the browser that can be typed into or opened as a calendar. Digits gather in
 * `typed` until they make a day, and the browser's hidden input delivers its pick as a whole; both
 * end in `write`, which sets the attribute and clears its error. Entering the field registers
 * `check` with `enterField`, and focus leaving the whole box calls `leaveField`.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState, type CSSProperties, type FocusEvent, type KeyboardEvent, type ReactNode } from 'react';
import { View } from 'react-native';
import { phoneOS } from '../runtime/device/platform';
import { runFlow } from '../runtime/flow';
import { language, say, withLatinDigits, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { clearFieldError, enterField, fieldError, fieldId, leaveField, showFieldError } from '../runtime/screens/field';
import { look } from '../theme';
import type { DateProps } from './DateProps';
import { Field } from './Field';
import { Icon } from './Icon';
import { shown, valueOf, written } from './typedDate';

// The browser's own field opens its calendar, but writes and speaks in the browser's language: it lies unseen and unheard over the app's.
const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  padding: 0,
  border: 0,
  opacity: 0,
  contentVisibility: 'hidden', // else its parts are heard with the app's date
  cursor: 'pointer',
};
const line: CSSProperties = { display: 'flex', flex: 1, alignItems: 'center', outline: 'none' };
const choose: Pair = ['Choose', 'اختر'];
const order: Pair = ['Day, month, year', 'اليوم والشهر والسنة'];
const outside: Pair = ['Please choose a date that is offered here.', 'يرجى اختيار تاريخ من التواريخ المتاحة.'];

/** Whoever touches it goes on in the app's field; an iPhone would close the calendar then. */
const giveBack = ({ currentTarget }: FocusEvent) => {
  if (phoneOS !== 'ios') currentTarget.parentElement!.focus();
};

export const DateBox = observer(<Of extends Domain>(props: DateProps<Of>) => {
  const { of, at, label, labelHidden, min, max, onChange, look: classes = '' } = props;
  // An empty string instead of undefined keeps the browser's input controlled, so it empties along
  // with the attribute.
  const value = (of[at] as string | undefined) ?? '';
  const [isEntered, setEntered] = useState(false);
  const [typed, type] = useState('');
  const calendar = useRef<HTMLInputElement>(null);
  const { value: box, valueFocused, inputError, icon, settings } = look(`DatePicker ${classes}`);
  const isWrong = !!fieldError(of, at);
  const write = (picked: string) => {
    // Half-typed digits go first, even when the same day is picked again and nothing else changes.
    type('');
    if (picked === value) return; // what is said of it still holds
    of[at] = (picked || undefined) as Of[typeof at];
    clearFieldError(of, at);
  };
  const check = () => {
    // Read afresh, since this function was handed over on entering and its `value` may be older
    // than what has been picked since.
    const day = of[at] as string | undefined;
    // Days in year-month-day form compare correctly as text: '2024-09-30' comes before
    // '2024-10-01'. A day outside the range stays in the attribute and gets an error.
    if (day && ((min && day < min) || (max && day > max))) void showFieldError(of, at, outside);
    return onChange?.();
  };
  const enter = () => {
    setEntered(true);
    enterField({ of, at, before: of[at], onChange: () => runFlow(check) });
  };
  const leave = (event: FocusEvent) => {
    // Focus that only moves between the box and the input within it is not leaving, so the entry
    // goes on.
    if (event.currentTarget.contains(event.relatedTarget)) return;
    setEntered(false);
    type('');
    void leaveField();
  };
  // Browsers without `showPicker` skip the call instead of throwing.
  const openCalendar = () => calendar.current!.showPicker?.();
  /** On a keyboard a day is typed as it is written here, day first. */
  const press = (event: KeyboardEvent) => {
    // `\d` matches Latin digits only, so a key like '٣' has to be turned into '3' first.
    const key = withLatinDigits(event.key);
    if (/^\d$/.test(key)) {
      const picked = valueOf(typed + key);
      // Undefined means the digits don't settle the matter yet, so they are kept; any other result
      // is written and ends the typing.
      if (picked === undefined) type(typed + key);
      else write(picked);
      // An empty result clears the attribute. The error has to come after `write`, which would
      // otherwise clear it again.
      if (picked === '') void showFieldError(of, at, outside);
    } else if (key === 'Backspace' && typed) type(typed.slice(0, -1));
    else if (key === 'Backspace' || key === 'Delete') write('');
    else if (key === 'Enter' || key === ' ') openCalendar();
    else return;
    // Reached only by the keys handled above; Tab and the rest have returned and keep their usual
    // effect.
    event.preventDefault();
  };
  const isArabic = language.code === 'ar';
  // Digits being typed stand in place of the stored day until they are written or dropped.
  const text = typed ? written(typed) : shown(value);
  return (
    <Field kind="DatePicker" of={of} at={at} label={label} labelHidden={labelHidden} look={classes}>
      <View style={[box, isEntered && valueFocused, isWrong && inputError]}>
        <div
          role="combobox"
          tabIndex={0}
          aria-label={say(label)}
          aria-description={say(order)}
          aria-haspopup="dialog"
          aria-expanded={false}
          aria-invalid={isWrong}
          aria-describedby={isWrong ? fieldId(of, at) : undefined}
          style={{ ...line, flexDirection: isArabic ? 'row-reverse' : 'row' }}
          onKeyDown={press}
          onClick={openCalendar}
          onFocus={enter}
          onBlur={leave}
        >
          <span
            aria-live="polite"
            style={{ flex: 1, color: text ? undefined : settings.placeholderTextColor, textAlign: isArabic ? 'right' : 'left' }}
          >
            {text || say(choose)}
          </span>
          <Icon name="calendar-days" size={20} color={icon?.color as string} />
          <input
            ref={calendar}
            type="date"
            aria-label={say(label)}
            aria-hidden
            tabIndex={-1}
            value={value}
            min={min}
            max={max ?? '9999-12-31'}
            style={unseen}
            onChange={event => write(event.target.value)}
            onFocus={giveBack}
          />
        </div>
      </View>
    </Field>
  );
}) as <Of extends Domain>(props: DateProps<Of>) => ReactNode;
