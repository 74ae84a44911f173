import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { say, type Pair } from '../runtime/language';
import { look } from '../theme';
import { Row } from './Container';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  role: 'checkbox' | 'radio' | 'switch';
  isOn: boolean;
  label: Pair | string;
  onPress(): void;
  look: string;
  /** The mark itself; it stands before its label, a switch behind it. */
  children: ReactNode;
}

/** What a person ticks, chooses or switches: a mark and its label, pressed as one. */
export const Mark = observer(({ role, isOn, label, onPress, look: classes, children }: Props) => {
  const text = <Text look={classes} part="label" text={label} />;
  return (
    <Touchable
      role={role as 'checkbox'}
      aria-checked={isOn}
      aria-label={typeof label === 'string' ? label : say(label)}
      style={look('markLine').container}
      onPress={onPress}
    >
      <Row look={classes}>
        {role !== 'switch' && children}
        {text}
        {role === 'switch' && children}
      </Row>
    </Touchable>
  );
});
