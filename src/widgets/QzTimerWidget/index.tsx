/*
 * Shows a countdown as a clock face, turns it red and vibrates near the end, and runs an action at
 * zero. `useCountdown` owns the time and returns what is left; the rest here is derived from that
 * number on each render. The effects depend on yes-or-no values instead of the number, so each
 * threshold is acted on once and not at every tick.
 */
import { useEffect, useState } from 'react';
import { Text, Vibration, View } from 'react-native';
import { arabicPlurals } from '../../common/texts';
import { part, Text as Spoken } from '../../kit';
import { counted, type Pair } from '../../runtime';
import { look, white } from '../../theme';
import { useTrace } from '../trace';
import { useAction, useStyles, type Action, type Attribute, type Style } from '../widget';
import { clockFace, useCountdown } from './useCountdown';

interface Properties {
  /** In milliseconds; a later change doesn't touch the countdown that runs. */
  totalDuration?: Attribute<unknown>;
  /** In milliseconds: with so much left the text turns red and the phone vibrates. */
  redAlert: Attribute<unknown>;
  timerCompleted?: Action;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: { padding: 5, backgroundColor: white },
  text: { fontSize: 30, textAlign: 'center', color: '#800823' },
} as const;
/**
 * Reads the leading whole number, so "1499.7" gives 1499. A missing or unreadable value gives
 * `undefined`, which stays distinct from a real 0.
 */
const wholeNumber = (attribute: Attribute<unknown> | undefined) => {
  const read = parseInt(String(attribute?.value), 10);
  return Number.isNaN(read) ? undefined : read;
};

/** Who doesn't see the red hears once how long there is left. */
function Ending({ left }: { left: number }) {
  // Fixed at the first render, so the text that is read aloud doesn't change with each tick. 90
  // 000 ms gives 2 minutes, 20 000 ms rounds to 0 and is raised to 1.
  const [minutes] = useState(() => Math.max(1, Math.round(left / 60_000)));
  const text: Pair = [`Only ${minutes} minute${minutes === 1 ? '' : 's'} left`, `الوقت المتبقي: ${counted(minutes, arabicPlurals.minute)}`];
  return <Spoken role="alert" look="spokenOnly" text={text} />;
}

/** Counts down to zero and then runs its action. */
export const QzTimerWidget = part(function QzTimerWidget(properties: Properties) {
  const { totalDuration, redAlert, timerCompleted } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QzTimerWidget', properties);
  const run = useAction(timerCompleted);
  const left = useCountdown(wholeNumber(totalDuration), () => {
    trace.log('The countdown has ended');
    run();
  });
  // Stays true at zero, so the face remains at 00:00:00 after the end. It is false only until a
  // duration has arrived.
  const isCounting = left !== undefined;
  useEffect(() => {
    if (isCounting) trace.log('The countdown has begun');
  }, [isCounting]);
  // Without a readable threshold -1 stands in, which a countdown that stops at 0 doesn't reach, so
  // it never turns red.
  const isLate = isCounting && Math.floor(left) <= (wholeNumber(redAlert) ?? -1);
  useEffect(() => {
    if (!isLate) return;
    trace.log('The threshold is reached');
    Vibration.vibrate(1000);
  }, [isLate]);
  // Must stay below the hooks, which React needs in the same order on every render.
  if (!isCounting) return null;
  return (
    <View style={styles.container}>
      <Text role="timer" style={[look('Text').text, styles.text, isLate && { color: 'red' }]}>
        {clockFace(left)}
      </Text>
      {isLate && <Ending left={left} />}
    </View>
  );
});
