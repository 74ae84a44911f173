/*
 * Declares what the native and the browser Touchable both accept, and the style both add while
 * pressed, so callers needn't know which one they get.
 */
import type { PropsWithChildren } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

type PassedProps = Pick<
  PressableProps,
  'role' | 'aria-label' | 'aria-busy' | 'aria-selected' | 'aria-disabled' | 'aria-expanded' | 'aria-checked'
>;
export interface TouchableProps extends PropsWithChildren<PassedProps> {
  'aria-pressed'?: boolean;
  'aria-current'?: 'page';
  'aria-haspopup'?: 'dialog';
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}
/** What is pressed pales under the finger. */
export const down = { opacity: 0.7 };
