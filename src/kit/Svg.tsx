import { SvgXml } from 'react-native-svg';
import { Breathing } from './Breathing';

/** A drawing that fills its box. One that moves in the browser breathes here: phones don't know the motion inside drawings. */
export function Svg({ drawing }: { drawing: string }) {
  const still = <SvgXml xml={drawing} />;
  if (!drawing.includes('<animate')) return still;
  return <Breathing times={drawing.includes('indefinite') ? -1 : 3}>{still}</Breathing>;
}
