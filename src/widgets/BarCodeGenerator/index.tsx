/*
 * Draws a value as a barcode, with its text below. barsOf turns the value into ones and zeros, and
 * drawing turns these into one SVG path that is stretched to the wanted size. Without a value a
 * notice stands in its place, and a value that doesn't fit the format leaves the container empty
 * and brings up the error message.
 */
import { useEffect, useMemo } from 'react';
import { Text, View } from 'react-native';
import { part } from '../../kit';
import { Svg } from '../../kit/Svg';
import { say } from '../../runtime';
import { look } from '../../theme';
import { tell, useStyles, type Attribute, type Style } from '../widget';
import { barsOf, type Format } from './bars';

interface Properties {
  value: Attribute;
  /** Stands under the bars. */
  text: Attribute;
  format: Format;
  /** Of one bar. */
  width: number;
  height: number;
  lineColor?: string;
  background?: string;
  /** Told when the data doesn't fit the format. */
  onError?: string;
  style?: Style;
}
const defaults = { container: {}, label: {} };
/** The empty ground that a reader needs on both sides, in points. */
const margin = 10;

/** A text as a barcode. */
export const BarCodeGenerator = part(function BarCodeGenerator({
  value: { value },
  text,
  format,
  width,
  height,
  lineColor,
  background,
  onError,
  style,
}: Properties) {
  const styles = useStyles(defaults, style);
  const bars = useMemo(() => (value ? barsOf(value, format) : undefined), [value, format]);
  const isWrong = !!value && !bars;
  // The message waits for an effect, as rendering must not have side effects. With value among the
  // dependencies, a second wrong value is told as well, though isWrong stays true.
  useEffect(() => {
    if (isWrong) tell(onError);
  }, [isWrong, value]);

  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!value) return <Text style={look('Text body').text}>{say(['Not Available', 'غير متوفر'])}</Text>;
  return (
    <View style={styles.container}>
      {bars && (
        <View
          role="img"
          aria-label={text.value || value}
          style={{ maxWidth: '100%', alignSelf: 'center', padding: margin, backgroundColor: background || 'white' }}
        >
          <View style={{ width: bars.length * width, maxWidth: '100%', height }}>
            <Svg drawing={drawing(bars, lineColor || 'black')} />
          </View>
          {!!text.value && <Text style={[look('Text body').text, { textAlign: 'center' }]}>{text.value}</Text>}
        </View>
      )}
    </View>
  );
});

/**
 * Each run of ones becomes a single rectangle, so no seams show between neighbouring bars: 1101
 * gives M0 0h2v1h-2z and M3 0h1v1h-1z. The view box is one unit wide per digit and one high, and
 * is stretched without keeping its proportions.
 */
const drawing = (bars: string, color: string) => {
  const path = [...bars.matchAll(/1+/g)].map(({ 0: bar, index }) => `M${index} 0h${bar.length}v1h-${bar.length}z`).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%" viewBox="0 0 ${bars.length} 1" preserveAspectRatio="none" shape-rendering="crispEdges"><path d="${path}" fill="${color}"/></svg>`;
};
