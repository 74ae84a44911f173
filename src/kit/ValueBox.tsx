/*
 * Shows a chosen value as a button inside a Field and keeps no state: text and isOpen come from
 * the caller, and open asks it to show the choices. A press first waits for leaveField, so the
 * field the person was in is dealt with before open is called; if that promise is rejected, open
 * isn't called.
 */
import { observer } from 'mobx-react-lite';
import { Text as Words, View } from 'react-native';
import { language, say, type Pair } from '../runtime/language';
import { fieldError, fieldId, leaveField } from '../runtime/screens/field';
import { crimson, look } from '../theme';
import type { IconName } from '../theme/icons';
import { Field, type FieldProps } from './Field';
import { Icon } from './Icon';
import { aligned } from './Text';
import { Touchable } from './Touchable';

interface Props extends Omit<FieldProps, 'children'> {
  /** What is chosen now, as people read it. */
  text?: string;
  placeholder?: Pair;
  icon: IconName;
  isOpen: boolean;
  open(): void;
}

/** A field that isn't typed into: it shows its value, and opens what the person chooses another one from. */
export const ValueBox = observer(
  ({ of, at, kind, label, labelHidden, text, placeholder, icon, isOpen, open, wrong, look: classes = '' }: Props) => {
    // Here value is the style of the words, not what is chosen.
    const { value, valueFocused, inputError, icon: iconLook, settings } = look(`${kind} ${classes}`);
    const isWrong = !!(fieldError(of, at) || wrong);
    // An empty text counts as nothing chosen: without a placeholder, a label Pet is then read out
    // in English as 'Pet: Choose'.
    const shown = text || (placeholder && say(placeholder)) || say(choose);
    return (
      <Field kind={kind} of={of} at={at} label={label} labelHidden={labelHidden} wrong={wrong} look={classes}>
        <Touchable
          role="button"
          aria-label={`${say(label)}: ${shown}`}
          aria-expanded={isOpen}
          aria-haspopup="dialog"
          aria-describedby={isWrong ? fieldId(of, at) : undefined}
          onPress={() => void leaveField().then(open)}
          style={{ borderRadius: value?.borderRadius, outlineColor: crimson, outlineOffset: -2 }}
        >
          <Words
            numberOfLines={2}
            style={[
              aligned[language.code],
              value,
              room[language.code],
              !text && { color: settings.placeholderTextColor },
              isOpen && valueFocused,
              isWrong && inputError,
            ]}
          >
            {shown}
          </Words>
          <View style={[look('valueIcon').container, atEnd[language.code]]}>
            <Icon name={icon} size={20} color={iconLook?.color as string} />
          </View>
        </Touchable>
      </Field>
    );
  },
);
/**
 * Read only while drawing, so it may stand below the component that uses it.
 */
const choose: Pair = ['Choose', 'اختر'];
/**
 * The icon is 20 wide and set in by 12, which takes 32; 40 leaves 8 between it and the words.
 */
const room = { en: { paddingRight: 40 }, ar: { paddingLeft: 40 } };
const atEnd = { en: { right: 12 }, ar: { left: 12 } };
