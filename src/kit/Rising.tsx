import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

export interface RisingProps {
  /** How far below its place it begins. */
  from: number;
  /** Goes down again. */
  isLeaving?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Comes up from below. */
export function Rising({ from, isLeaving = false, style, children }: RisingProps) {
  const [way] = useState(() => new Animated.Value(from));
  useEffect(() => Animated.timing(way, { toValue: isLeaving ? from : 0, duration: 250, useNativeDriver: true }).start(), [way, isLeaving]);
  return <Animated.View style={[style, { transform: [{ translateY: way }] }]}>{children}</Animated.View>;
}
