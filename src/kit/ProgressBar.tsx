/*
 * Draws a bar filled to the share that value has reached between from and to, and tells screen
 * readers the same three numbers. In Arabic the fill starts at the right edge.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { language, say, type Pair } from '../runtime/language';
import { look } from '../theme';

interface Props {
  from?: number;
  to: number;
  value: number;
  label: Pair;
  look?: string;
}

/** How far something has come: filled in the direction of reading. */
export const ProgressBar = observer(({ from = 0, to, value, label, look: classes = '' }: Props) => {
  const { container, bar, fill } = look(`ProgressBar ${classes}`);
  // From 20 to 120, a value of 45 gives 25 / 100, so a quarter is filled. Values outside the range
  // stop at 0 or 1, and an empty range gives 0 instead of dividing by zero.
  const share = to > from ? Math.min(1, Math.max(0, (value - from) / (to - from))) : 0;
  return (
    <View role="progressbar" aria-label={say(label)} aria-valuemin={from} aria-valuemax={to} aria-valuenow={value} style={[container, bar]}>
      <View style={[fill, { height: '100%', width: `${share * 100}%`, alignSelf: language.code === 'ar' ? 'flex-end' : 'flex-start' }]} />
    </View>
  );
});
