import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  from: number;
  isLeaving?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The browser moves it by itself, without the animation library. */
export function Rising({ from, isLeaving = false, style, children }: Props) {
  const [below, inPlace] = [{ transform: [{ translateY: from }] }, { transform: [{ translateY: 0 }] }];
  const rise = {
    animationKeyframes: [isLeaving ? { '0%': inPlace, '100%': below } : { '0%': below, '100%': inPlace }],
    animationDuration: '250ms',
    animationTimingFunction: 'ease-out',
    animationFillMode: 'forwards',
  };
  return <View style={[style, rise as ViewStyle]}>{children}</View>;
}
