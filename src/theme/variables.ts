import { Platform } from 'react-native';
import { column } from './column';
import { textFactor } from './textSizes';

/** The colours that people know the app by. */
export const maroon = '#9a102a',
  crimson = '#b71e3d',
  blush = '#efdfe3',
  peach = '#FCECE7';
/** What stands out: places and prices, links to outside, what is done or free, and what is wrong. */
export const amber = '#a8430f',
  azure = '#00658f',
  green = '#25693a',
  danger = '#c8101a';
/** Texts and their quieter kind, lines, the frames of fields, a pale block, the ground that cards lie on, and the cards. */
export const ink = '#333333',
  quiet = '#5c5c5c',
  line = '#bcbcbc',
  hairline = '#e6e6e6',
  frame = '#8f878a',
  mist = '#F8F8F8',
  ground = '#f8f4f5',
  white = '#FFFFFF';

/** A grey that stands out from the white ground by this fraction. */
export function contrastStep(fraction: number) {
  const grey = Math.round(255 * (1 - fraction));
  return `rgb(${grey},${grey},${grey})`;
}
export const scaled = (size: number) => size * textFactor(column.density);

const font = {
  size: scaled(14),
  sizeSmall: scaled(12),
  sizeXSmall: scaled(10),
  sizeLarge: scaled(18),
  sizeH1: scaled(31),
  sizeH2: scaled(26),
  sizeH3: scaled(24),
  sizeH4: scaled(18),
  sizeH5: scaled(14),
  sizeH6: scaled(12),
};
const spacing = { smallest: 5, smaller: 10, small: 15, regular: 20, large: 25, larger: 30, largest: 40 };

/** The design variables that style classes are built from; those that no class wears stand in unworn.ts. */
export const CustomVariables = {
  brand: { primary: '#0595DB', success: '#76CA02', warning: '#f99b1d', danger: '#ed1c24' },
  background: { secondary: contrastStep(0.03) },
  border: { color: contrastStep(0.17), radius: 5 },
  font,
  spacing,
  button: {
    fontSize: font.sizeSmall,
    fontSizeIcon: font.sizeSmall,
    paddingVertical: spacing.smaller,
    paddingHorizontal: Platform.OS === 'android' ? spacing.small : spacing.regular,
  },
} as const;
