import { observer } from 'mobx-react-lite';
import { useRef, useState, type ReactNode } from 'react';
import { TextInput, View, type TextStyle } from 'react-native';
import { runFlow } from '../runtime/flow';
import { language, ltr, say, withLatinDigits, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { clearFieldError, enterField, fieldError, fieldId, leaveField } from '../runtime/screens/field';
import { useScreen } from '../runtime/screens/source';
import type { Screen } from '../runtime/screens/stack';
import { look } from '../theme';
import type { IconName } from '../theme/icons';
import type { Bound } from './bound';
import { Field } from './Field';
import { Icon } from './Icon';
import { Tap } from './Tap';
import { arabicLetter } from './Text';
import { useFlow } from './useFlow';

interface Props<Of extends Domain> extends Bound<Of, string | undefined> {
  label: Pair;
  labelHidden?: boolean;
  placeholder?: Pair;
  /** What kind of text it is: 'code' is one that comes by message, and the phone offers it. */
  keyboard?: keyof typeof keyboards;
  /** The greatest length. */
  max?: number;
  /** A password: dots, with a control that shows them as text. */
  hidden?: boolean;
  /** A text area of so many lines. */
  lines?: number;
  readOnly?: boolean;
  /** It names a product or a word: its digits stay as they are typed. */
  isName?: boolean;
  /** What is wrong with it, where the form itself keeps that. */
  wrong?: Pair | false;
  /** The change flow: it runs when the person leaves the field, before a button does anything. */
  onChange?: () => unknown;
  /** What follows each short pause in typing, such as narrowing a list down. */
  onPause?: () => unknown;
  /** What the keyboard's own button does. */
  submit?: (here: Screen) => unknown;
  /** Empties the field: offered while something stands in it. */
  clear?: () => unknown;
  /** Whoever opens the screen begins to type at once. */
  autoFocus?: boolean;
  look?: string;
}
const keyboards = {
  number: { inputMode: 'numeric' },
  decimal: { inputMode: 'decimal' },
  code: { inputMode: 'numeric', autoComplete: 'one-time-code' },
  email: { inputMode: 'email', autoComplete: 'email', autoCapitalize: 'none' },
  phone: { inputMode: 'tel', autoComplete: 'tel' },
  search: { inputMode: 'search', enterKeyHint: 'search', autoCapitalize: 'none', autoComplete: 'off' },
  reference: { autoCapitalize: 'characters', autoCorrect: false }, // letters, digits and hyphens
  name: { autoComplete: 'name' },
} as const;
interface Control {
  icon: IconName;
  label: Pair;
  run: () => unknown;
}
/** A bare value, the same in both languages, would be taken for one that was filled in already. */
const hintOf = ([english, arabic]: Pair) => say(english === arabic ? [`e.g. ${english}`, `مثلًا: ${ltr(arabic)}`] : [english, arabic]);
/** How long people stop when they have typed what they meant. */
const beat = 300;
const roomRight = { paddingRight: 48 },
  roomLeft = { paddingLeft: 48 }; // for the control within the field

export const TextBox = observer(<Of extends Domain>(props: Props<Of>) => {
  const {
    of,
    at,
    label,
    labelHidden,
    placeholder,
    keyboard,
    max,
    hidden,
    lines,
    readOnly,
    onChange,
    onPause,
    submit,
    clear,
    autoFocus,
    isName,
    wrong,
    look: classes = '',
  } = props;
  const here = useScreen();
  const { begin } = useFlow(() => submit?.(here));
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isShown, show] = useState(false);
  const [isEntered, setEntered] = useState(false);
  const write = (typed: string) => {
    note(); // a button may have taken the field as left, though the keyboard is still up
    of[at] = (isName ? typed : withLatinDigits(typed)) as Of[typeof at];
    clearFieldError(of, at);
    clearTimeout(pause.current);
    if (onPause) pause.current = setTimeout(() => runFlow(onPause), beat);
  };
  const arabic = language.code === 'ar';
  const hint = placeholder && hintOf(placeholder);
  const showsArabic = !of[at] && !!hint && arabicLetter.test(hint);
  const direction: TextStyle = {
    textAlign: arabic ? 'right' : 'left',
    writingDirection: arabic && (!keyboard || keyboard === 'search' || showsArabic) ? 'rtl' : 'ltr', // numbers and addresses always run from left to right
  };
  const kind = lines ? 'TextArea TextAreaVertical' : 'TextBox';
  const { input, inputFocused, inputError, inputDisabled, settings } = look(`${kind} ${classes}`);
  const isWrong = !!(fieldError(of, at) || wrong);
  const control: Control | undefined = hidden
    ? { icon: isShown ? 'eye-off' : 'eye', label: isShown ? ['Hide', 'إخفاء'] : ['Show', 'إظهار'], run: () => show(!isShown) }
    : clear && of[at]
      ? { icon: 'x', label: [`Clear: ${label[0]}`, `مسح: ${label[1]}`], run: clear }
      : undefined;
  const isToFind = keyboard === 'search' || keyboard === 'reference'; // nobody misses what they only wanted to find
  const note = () =>
    enterField({ of, at, on: isToFind ? undefined : here, before: of[at], onChange: onChange && (() => runFlow(onChange)) });
  const enter = () => {
    setEntered(true);
    note();
  };
  const leave = () => {
    setEntered(false);
    void leaveField();
  };
  return (
    <Field kind={kind} of={of} at={at} label={label} labelHidden={labelHidden} wrong={wrong} look={classes}>
      <View>
        <TextInput
          aria-label={say(label)}
          aria-invalid={isWrong}
          aria-describedby={isWrong ? fieldId(of, at) : undefined}
          placeholder={hint}
          placeholderTextColor={settings.placeholderTextColor}
          value={(of[at] as string | undefined) ?? ''}
          autoCapitalize={hidden ? 'none' : undefined}
          {...(keyboard && keyboards[keyboard])}
          maxLength={max}
          secureTextEntry={hidden && !isShown}
          multiline={!!lines}
          numberOfLines={lines}
          readOnly={readOnly}
          autoFocus={autoFocus}
          style={[
            direction,
            input,
            readOnly && inputDisabled,
            isEntered && inputFocused,
            isWrong && inputError,
            control && (arabic ? roomLeft : roomRight),
          ]}
          onChangeText={write}
          onFocus={enter}
          onBlur={leave}
          onSubmitEditing={submit && begin}
        />
        {control && (
          <Tap look={arabic ? 'inputControl inputControlAr' : 'inputControl'} label={control.label} run={control.run}>
            <Icon name={control.icon} size={20} />
          </Tap>
        )}
      </View>
    </Field>
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
