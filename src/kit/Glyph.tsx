/*
 * Draws an icon on a phone: the inside of the drawing is wrapped in an svg element as text for
 * SvgXml, while the View around it gives the size, the mirroring and the spoken label.
 */
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { Pair } from '../runtime/language';
import { imageLabel } from './ImageLabel';

export interface Drawn {
  /** The drawing's inside, on a grid of 24 by 24. */
  inside: string;
  size: number;
  color: string;
  filled?: boolean;
  mirrored?: boolean;
  label?: Pair | string;
}

const frame = 'xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="100%" height="100%"';
/**
 * currentColor stands for the color handed to SvgXml, so one drawing serves in many colours.
 */
const line = 'stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"';

export const Glyph = ({ inside, size, color, filled, mirrored, label }: Drawn) => (
  <View style={[{ width: size, height: size }, mirrored && { transform: [{ scaleX: -1 }] }]} {...imageLabel(label)}>
    <SvgXml xml={`<svg ${frame} ${line} fill="${filled ? 'currentColor' : 'none'}">${inside}</svg>`} color={color} />
  </View>
);
