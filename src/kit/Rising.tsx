import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  /** How far below its place it begins. */
  from: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Comes up from below. */
export function Rising({ from, style, children }: Props) {
  const [way] = useState(() => new Animated.Value(from));
  useEffect(() => Animated.timing(way, { toValue: 0, duration: 220, useNativeDriver: true }).start(), [way]);
  return <Animated.View style={[style, { transform: [{ translateY: way }] }]}>{children}</Animated.View>;
}
