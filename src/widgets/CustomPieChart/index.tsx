/*
 * Turns a JSON text into a ring chart with a legend. rowsIn reads and cleans the rows, ring draws
 * them as SVG, and the same rows make the legend, each value on a pill in its segment's colour.
 * The last readable rows are kept in a ref and stay on show when a later text can't be read.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { part } from '../../kit';
import { Svg } from '../../kit/Svg';
import { language } from '../../runtime';
import { look } from '../../theme';
import { svg } from '../../theme/pictures/svg';
import type { Attribute } from '../widget';
import { inkOn, rowsIn, type ChartRow } from './rows';

/** A ring with a segment for each row, their sum in its middle, and what they stand for beside it. */
export const CustomPieChart = part(function CustomPieChart({ inputJson }: { inputJson: Attribute }) {
  // An empty text doesn't clear what was drawn.
  const latest = useRef<ChartRow[]>(undefined);
  // Only an unreadable or empty text falls back to the former rows. An empty list is a valid
  // answer and does clear the chart.
  const rows = (latest.current = rowsIn(inputJson.value) ?? latest.current);
  // Without rows the sum is undefined and the middle stays blank. With a sum of 0 the middle shows
  // 0, and in both cases a full grey ring is drawn.
  const sum = rows?.reduce((total, { value }) => total + value, 0);
  const along = language.code === 'ar' ? styles.fromRight : styles.fromLeft;
  return (
    <View style={[styles.chart, along]}>
      <View style={styles.ring}>
        <Svg drawing={ring(sum ? rows! : [{ value: 1, color: '#cccccc' }])} />
        <View style={styles.middle}>
          <Text style={[look('Text').text, styles.sum]} numberOfLines={1} adjustsFontSizeToFit>
            {sum}
          </Text>
        </View>
      </View>
      <View style={styles.legend}>
        {rows?.map(({ value, color, desc }, i) => (
          <View key={i} style={[styles.line, along]}>
            <Pressable
              accessible={false}
              focusable={false}
              style={({ pressed }) => [styles.pill, { backgroundColor: color }, pressed && { opacity: 0.7 }]}
            >
              <Text style={[look('Text').text, styles.value, { color: inkOn(color) }]}>{value}</Text>
            </Pressable>
            <Text
              style={[look('Text').text, styles.desc, { textAlign: language.code === 'ar' ? 'right' : 'left' }]}
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {desc}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * With a stroke 13 wide the ring reaches 42 + 6.5 = 48.5 from the centre, just inside the 100 by
 * 100 drawing.
 */
const radius = 42;
const around = 2 * Math.PI * radius;

/**
 * Each segment is a whole circle of which one dash is visible. Values 3 and 1 share the
 * circumference of about 263.9 as 197.9 and 66, drawn as dashes of 196.4 and 64.5. Colours go into
 * the markup as they are, so they must have the form that rowsIn ensures.
 */
function ring(rows: readonly Pick<ChartRow, 'value' | 'color'>[]) {
  const drawn = rows.filter(({ value }) => value > 0);
  const sum = drawn.reduce((total, { value }) => total + value, 0);
  // A single segment closes the ring, so it gets no gap.
  const gap = drawn.length > 1 ? 1.5 : 0;
  let from = 0;
  const segments = drawn.map(({ value, color }) => {
    const length = (value / sum) * around;
    // At least 0.5 is drawn, or a tiny share would vanish in its gap. The negative offset moves
    // the dash forward to its place, and the rotation lets the first one begin at the top.
    const segment = `<circle cx="50" cy="50" r="${radius}" fill="none" stroke="${color}" stroke-width="13" stroke-dasharray="${Math.max(length - gap, 0.5)} ${around}" stroke-dashoffset="${-from}" transform="rotate(-90 50 50)"/>`;
    // Adds the full length, not the shortened dash, so that the gaps don't shift the later
    // segments.
    from += length;
    return segment;
  });
  return svg(100, 100, segments.join(''));
}

const styles = StyleSheet.create({
  chart: { flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  fromLeft: { flexDirection: 'row' },
  fromRight: { flexDirection: 'row-reverse' },
  ring: { flex: 1, minWidth: 96, maxWidth: 180, aspectRatio: 1 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '20%' },
  sum: { fontSize: 20, lineHeight: 30, textAlign: 'center' },
  legend: { flex: 1.5, justifyContent: 'space-evenly', gap: 10 },
  line: { alignItems: 'center', gap: 10 },
  pill: { flex: 5, borderRadius: 100, padding: 5 },
  value: { textAlign: 'center' },
  desc: { flex: 7, fontSize: 14, lineHeight: 21 },
});
