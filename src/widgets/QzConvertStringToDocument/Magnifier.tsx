/*
 * Shows its content at one of four magnifications and lays a pair of buttons over it. The box
 * keeps the style it is given; the current zoom goes to the children function, and enlarging and
 * scrolling are left to what that function draws. A press stores a new position in the list of
 * zooms, which calls the function again.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, part } from '../../kit';
import { Touchable } from '../../kit/Touchable';
import { say, type Pair } from '../../runtime';
import { hairline, maroon, white } from '../../theme';

interface Properties {
  /** Whether there is something to look at. */
  isReady: boolean;
  style: ViewStyle;
  /** Draws it so many times as large as the box. */
  children(zoom: number): ReactNode;
}
/**
 * Positions in this list are the state, so it must rise from 1, the size at which content starts.
 * No entry may be 0, since a falsy entry counts as the end.
 */
const zooms = [1, 1.5, 2, 3];

/** A box whose content can be brought closer, for reading on a phone. */
export const Magnifier = part(function Magnifier({ isReady, style, children }: Properties) {
  const [step, go] = useState(0);
  // At step 0 the minus button asks for zooms[-1], which is undefined: it turns grey, is announced
  // as disabled and ignores presses. At step 3 the same happens to plus with zooms[4].
  const button = (label: Pair, icon: 'plus' | 'minus', next: number) => (
    <Touchable
      role="button"
      aria-label={say(label)}
      aria-disabled={!zooms[next]}
      style={styles.button}
      onPress={() => zooms[next] && go(next)}
    >
      <Icon name={icon} size={22} color={zooms[next] ? maroon : '#aaa'} />
    </Touchable>
  );
  return (
    <View style={style}>
      {children(zooms[step]!)}
      {isReady && (
        <View style={styles.buttons}>
          {button(['Zoom in', 'تكبير'], 'plus', step + 1)}
          {button(['Zoom out', 'تصغير'], 'minus', step - 1)}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  buttons: {
    position: 'absolute',
    bottom: 12,
    left: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: hairline,
    backgroundColor: white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.3)',
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
