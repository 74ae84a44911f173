import { useEffect, useState, type ReactNode } from 'react';
import { AccessibilityInfo, Animated } from 'react-native';

export interface BreathingProps {
  /** How often; -1 is without end. */
  times: number;
  /** How small it becomes. */
  least?: number;
  /** In milliseconds: several in a row make a wave. */
  after?: number;
  children: ReactNode;
}
const filling = { width: '100%', height: '100%' } as const;

/** Grows and shrinks a little. Who wants no motion sees none. */
export function Breathing({ times, least = 0.88, after = 0, children }: BreathingProps) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) => Animated.timing(scale, { toValue, duration: 600, useNativeDriver: true });
    const breathing = Animated.sequence([
      Animated.delay(after),
      Animated.loop(Animated.sequence([to(least), to(1)]), { iterations: times }),
    ]);
    let isShown = true;
    void AccessibilityInfo.isReduceMotionEnabled().then(isCalm => isShown && !isCalm && breathing.start());
    return () => {
      isShown = false;
      breathing.stop();
    };
  }, [scale, times, least, after]);
  return <Animated.View style={[filling, { transform: [{ scale }] }]}>{children}</Animated.View>;
}
