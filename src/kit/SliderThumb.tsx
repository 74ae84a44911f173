/*
 * One thumb of a slider, as the element that takes the focus and speaks its value. It keeps no
 * value itself: keys and accessibility actions become a number of steps passed to move, and the
 * owner computes and stores the result. Focus and blur open and close the field, as a finger's
 * touch and release do on the ground.
 */
import { View, type AccessibilityActionEvent, type StyleProp, type ViewStyle } from 'react-native';
import { language, say, type Pair } from '../runtime/language';
import { part } from '../runtime/screens/Screens';
import { leaveField } from '../runtime/screens/field';

interface Props {
  label: Pair;
  value: number;
  from: number;
  to: number;
  enter(): void;
  /**
   * Steps may be infinite, for Home and End, so the receiver has to clamp the result.
   */
  move(steps: number): void;
  style: StyleProp<ViewStyle>;
}
const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** What keyboard and screen reader move; a finger moves it by the ground that it lies on. */
export const SliderThumb = part(({ label, value, from, to, enter, move, style }: Props) => {
  // In Arabic the values rise towards the left, so the left arrow adds a step there. Up and down
  // keep their meaning.
  const forward = language.code === 'ar' ? -1 : 1;
  const steps: Record<string, number> = {
    ArrowUp: 1,
    ArrowDown: -1,
    ArrowRight: forward,
    ArrowLeft: -forward,
    Home: -Infinity,
    End: Infinity,
  };
  const keys = {
    onFocus: enter,
    onBlur: () => void leaveField(),
    onKeyDown(event: KeyboardEvent) {
      // Other keys, Tab among them, keep what the browser does with them.
      if (!(event.key in steps)) return;
      // Otherwise the arrows, Home and End would scroll the page as well.
      event.preventDefault();
      move(steps[event.key]!);
    },
  } as object;
  return (
    <View
      accessible
      role="slider"
      tabIndex={0}
      aria-label={say(label)}
      aria-valuemin={from}
      aria-valuemax={to}
      aria-valuenow={value}
      accessibilityActions={actions}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) => move(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={style}
      {...keys}
    />
  );
});
