/*
 * Draws a boolean attribute as a switch; the object holds the state, the component none of its
 * own. A press goes from Mark to choose, which writes the opposite value and clears the field's
 * error. No change flow is passed, so none runs.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { language, type Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { look } from '../theme';
import { choose, type Bound } from './bound';
import { Mark } from './Mark';

interface Props<Of extends Domain> extends Bound<Of, boolean> {
  label: Pair;
  look?: string;
}

/** A switch: its thumb moves in the direction of reading. */
export const Toggle = observer(<Of extends Domain>({ of, at, label, look: classes = '' }: Props<Of>) => {
  // An attribute still undefined counts as off, and the first press writes true.
  const isOn = !!of[at];
  const { settings } = look(`ToggleButton ${classes}`);
  // On in English and off in Arabic both give true, so on is right in English and left in Arabic.
  const isAtRight = isOn === (language.code === 'en');
  return (
    <Mark role="switch" isOn={isOn} label={label} look={`ToggleButton toggleLine ${classes}`} onPress={() => choose(of, at, !of[at])}>
      <View style={[look('toggle').container, isOn && { backgroundColor: settings.trackColorOn }]}>
        <View
          style={[
            look('toggleThumb').container,
            { backgroundColor: settings.thumbColorOn, alignSelf: isAtRight ? 'flex-end' : 'flex-start' },
          ]}
        />
      </View>
    </Mark>
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
