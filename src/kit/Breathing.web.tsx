/*
 * Shrinks its children to `least` and back in a 1200 ms CSS animation, and leaves them still where
 * the system asks for reduced motion.
 */
import { View, type ViewStyle } from 'react-native';
import type { BreathingProps } from './Breathing';

const filling = { width: '100%', height: '100%' } as const;

/** The browser moves it by itself, without the animation library. */
export function Breathing({ times, least = 0.88, after = 0, children }: BreathingProps) {
  const whole = { transform: [{ scale: 1 }] };
  // A negative `times`, such as -1, repeats without end; 3 gives three breaths.
  const breath = {
    animationKeyframes: [{ '0%': whole, '50%': { transform: [{ scale: least }] }, '100%': whole }],
    animationDuration: '1200ms',
    animationDelay: `${after}ms`,
    animationIterationCount: times < 0 ? 'infinite' : times,
  };
  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
  return <View style={[filling, !isCalm && (breath as ViewStyle)]}>{children}</View>;
}
