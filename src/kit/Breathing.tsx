import { useEffect, useState, type ReactNode } from 'react';
import { AccessibilityInfo, Animated } from 'react-native';

const filling = { width: '100%', height: '100%' } as const;

/** Grows and shrinks a little, for a number of times or, with -1, without end. Who wants no motion sees none. */
export function Breathing({ times, children }: { times: number; children: ReactNode }) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) => Animated.timing(scale, { toValue, duration: 600, useNativeDriver: true });
    const breathing = Animated.loop(Animated.sequence([to(0.88), to(1)]), { iterations: times });
    let isShown = true;
    void AccessibilityInfo.isReduceMotionEnabled().then(isCalm => isShown && !isCalm && breathing.start());
    return () => {
      isShown = false;
      breathing.stop();
    };
  }, [scale, times]);
  return <Animated.View style={[filling, { transform: [{ scale }] }]}>{children}</Animated.View>;
}
