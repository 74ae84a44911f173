import { SvgXml } from 'react-native-svg';

/** A drawing that fills its box. */
export const Svg = ({ drawing, color }: { drawing: string; color?: string }) => <SvgXml xml={drawing} color={color} />;
