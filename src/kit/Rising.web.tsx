import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  from: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The browser moves it by itself, without the animation library. */
export function Rising({ from, style, children }: Props) {
  const rise = {
    animationKeyframes: [{ '0%': { transform: [{ translateY: from }] }, '100%': { transform: [{ translateY: 0 }] } }],
    animationDuration: '220ms',
    animationTimingFunction: 'ease-out',
  };
  return <View style={[style, rise as ViewStyle]}>{children}</View>;
}
