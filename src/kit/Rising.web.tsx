/*
 * Slides its children up into place, or back down when leaving, by CSS keyframes handed through
 * the style.
 */
import { View, type ViewStyle } from 'react-native';
import type { RisingProps } from './Rising';

/** The browser moves it by itself, without the animation library. */
export function Rising({ from, isLeaving = false, style, children }: RisingProps) {
  const [below, inPlace] = [{ transform: [{ translateY: from }] }, { transform: [{ translateY: 0 }] }];
  // Filling forwards holds the last frame; without it, leaving content would jump back into place
  // after 250 ms.
  const rise = {
    animationKeyframes: [isLeaving ? { '0%': inPlace, '100%': below } : { '0%': below, '100%': inPlace }],
    animationDuration: '250ms',
    animationTimingFunction: 'ease-out',
    animationFillMode: 'forwards',
  };
  return <View style={[style, rise as ViewStyle]}>{children}</View>;
}
