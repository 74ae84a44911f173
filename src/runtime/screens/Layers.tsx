/*
 * Hands the open screens to the native stack, keyed by number; swiping back is off where a screen
 * has a step before, and a dismissal by the system closes the screen in the app's stack too.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenStack, ScreenStackItem } from 'react-native-screens';
import type { Screen } from './stack';

export interface LayersProps {
  screens: Screen[];
  /**
   * The last of the screens, undefined while none is ready; in the browser all other layers are
   * inert.
   */
  top?: Screen;
  draw: (screen: Screen) => ReactNode;
}
const fill = { flex: 1 };

/** On phones the system draws the stack: its transitions, its back swipe, its focus for screen readers. */
export const Layers = observer(({ screens, draw }: LayersProps) => (
  <ScreenStack style={fill}>
    {screens.map(screen => (
      <ScreenStackItem
        key={screen.no}
        screenId={String(screen.no)}
        style={StyleSheet.absoluteFill}
        headerConfig={{ hidden: true }}
        gestureEnabled={!screen.hasStepBefore}
        onDismissed={() => screen.close()}
      >
        {draw(screen)}
      </ScreenStackItem>
    ))}
  </ScreenStack>
));
