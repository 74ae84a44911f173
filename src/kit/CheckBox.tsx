/*
 * Shows a boolean attribute as a tick and hands the opposite value to `choose` when pressed.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { look } from '../theme';
import { choose, type Bound } from './bound';
import { Icon } from './Icon';
import { Mark } from './Mark';

interface Props<Of extends Domain> extends Bound<Of, boolean> {
  label: Pair;
  onChange?: () => unknown;
  look?: string;
}

/**
 * The press reads `of[at]` afresh instead of `isTicked`, so it turns over the value held then.
 */
export const CheckBox = observer(<Of extends Domain>({ of, at, label, onChange, look: classes = '' }: Props<Of>) => {
  // An undefined value counts as unticked, so the first press sends true.
  const isTicked = !!of[at];
  return (
    <Mark role="checkbox" isOn={isTicked} label={label} look={`CheckBox ${classes}`} onPress={() => choose(of, at, !of[at], onChange)}>
      <View style={look(isTicked ? 'tickBox tickBoxTicked' : 'tickBox').container}>
        {isTicked && <Icon name="check" size={18} color="#fff" />}
      </View>
    </Mark>
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
