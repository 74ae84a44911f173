import { observer } from 'mobx-react-lite';
import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import type { Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { fieldError, fieldId, showField } from '../runtime/screens/field';
import { look } from '../theme';
import { keepsTaps } from './bound';
import { FieldMessage } from './FieldMessage';
import { Text } from './Text';

export interface FieldProps {
  of: Domain;
  at: string;
  /** The class of the widget's kind. */
  kind: string;
  label: Pair;
  /** The label is only spoken, where the screen shows it in another way. */
  labelHidden?: boolean;
  /** What is wrong with it, where the form itself keeps that. */
  wrong?: Pair | false;
  look?: string;
  children: ReactNode;
}

/** What every field has: its label above, and below what is wrong with it. */
export const Field = observer(({ of, at, kind, label, labelHidden, wrong, look: classes = '', children }: FieldProps) => {
  useEffect(() => showField(of, at), [of, at]);
  const error = fieldError(of, at);
  return (
    <View {...keepsTaps} style={look(`${kind} ${classes}`).container}>
      {!labelHidden && <Text look={`${kind} ${classes}`} part="label" text={label} />}
      {children}
      <FieldMessage id={fieldId(of, at)} label={label} when={error ?? !!wrong} text={error ?? (wrong || undefined)} />
    </View>
  );
});
