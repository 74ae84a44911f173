import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { TextInput, View, type TextStyle } from 'react-native';
import { run } from '../runtime/flow';
import { language, say, withLatinDigits, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { complaint, enterField, leaveField, settle } from '../runtime/screens/field';
import { look } from '../theme';
import type { Bound } from './bound';
import { Field } from './Field';
import { Icon } from './Icon';
import { Tap } from './Tap';

interface Props<Of extends Domain> extends Bound<Of, string | undefined> {
  label: Pair;
  labelHidden?: boolean;
  placeholder?: Pair;
  keyboard?: 'number' | 'decimal' | 'email' | 'phone';
  /** The greatest length. */
  max?: number;
  /** A password: dots, with a control that shows them as text. */
  hidden?: boolean;
  /** A text area of so many lines. */
  lines?: number;
  readOnly?: boolean;
  /** The change flow: it runs when the person leaves the field, before a button does anything. */
  changed?: () => unknown;
  /** What the keyboard's own button does. */
  submit?: () => unknown;
  look?: string;
}
const keyboards = { number: 'numeric', decimal: 'decimal', email: 'email', phone: 'tel' } as const;
const roomRight = { paddingRight: 48 }, roomLeft = { paddingLeft: 48 }; // for the control that shows a password
const alwaysLeftToRight = new Set(['number', 'decimal', 'email', 'phone']);

export const TextBox = observer(<Of extends Domain>(props: Props<Of>) => {
  const { of, at, label, labelHidden, placeholder, keyboard, max, hidden, lines, readOnly, changed, submit, look: classes = '' } = props;
  const [isShown, show] = useState(false);
  const [isEntered, setEntered] = useState(false);
  const write = (typed: string) => {
    of[at] = withLatinDigits(typed) as Of[typeof at];
    settle(of, at);
  };
  const arabic = language.code === 'ar';
  const direction: TextStyle = {
    textAlign: arabic ? 'right' : 'left',
    writingDirection: arabic && !(keyboard && alwaysLeftToRight.has(keyboard)) ? 'rtl' : 'ltr',
  };
  const kind = lines ? 'TextArea TextAreaVertical' : 'TextBox';
  const { input, inputFocused, inputError, inputDisabled, settings } = look(`${kind} ${classes}`);
  const isWrong = !!complaint(of, at);
  const enter = () => {
    setEntered(true);
    enterField({ of, at, before: of[at], changed: changed && (() => run(changed)) });
  };
  const leave = () => {
    setEntered(false);
    void leaveField();
  };
  return (
    <Field kind={kind} of={of} at={at} label={label} labelHidden={labelHidden} look={classes}>
      <View>
        <TextInput
          aria-label={say(label)}
          aria-invalid={isWrong}
          placeholder={placeholder && say(placeholder)}
          placeholderTextColor={settings.placeholderTextColor}
          value={(of[at] as string | undefined) ?? ''}
          inputMode={keyboard && keyboards[keyboard]}
          autoCapitalize={keyboard === 'email' || hidden ? 'none' : undefined}
          maxLength={max}
          secureTextEntry={hidden && !isShown}
          multiline={!!lines}
          numberOfLines={lines}
          readOnly={readOnly}
          style={[direction, input, readOnly && inputDisabled, isEntered && inputFocused, isWrong && inputError, hidden && (arabic ? roomLeft : roomRight)]}
          onChangeText={write}
          onFocus={enter}
          onBlur={leave}
          onSubmitEditing={submit && (() => void leaveField().then(() => run(submit)))}
        />
        {hidden && (
          <Tap look={arabic ? 'showPassword showPasswordAr' : 'showPassword'} label={isShown ? ['Hide', 'إخفاء'] : ['Show', 'إظهار']} run={() => show(!isShown)}>
            <Icon name={isShown ? 'eye-off' : 'eye'} size={20} />
          </Tap>
        )}
      </View>
    </Field>
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
