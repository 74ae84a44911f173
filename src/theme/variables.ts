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
function contrastStep(fraction: number) {
  const grey = Math.round(255 * (1 - fraction));
  return `rgb(${grey},${grey},${grey})`;
}
const scaled = (size: number) => size * textFactor(column.density);

const brand = {
  primary: '#0595DB',
  success: '#76CA02',
  warning: '#f99b1d',
  danger: '#ed1c24',
  custom: '#eaeaff',
  gradinatTop: 'Green',
  gradinatBottom: 'red',
  textColor: '#333333',
};
const background = { primary: '#FFF', secondary: contrastStep(0.03) };
const contrast = {
  highest: contrastStep(0.95),
  higher: contrastStep(0.8),
  high: contrastStep(0.65),
  regular: contrastStep(0.5),
  low: contrastStep(0.35),
  lower: contrastStep(0.2),
  lowest: contrastStep(0.05),
};
const border = { color: contrastStep(0.17), width: 1, radius: 5 };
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
  sizeH36: scaled(36),
  color: ink,
  weightLight: '100',
  weightNormal: 'normal',
  weightSemiBold: '600',
  weightBold: 'bold',
  family: 'Cairo',
} as const;
const spacing = { smallest: 5, smaller: 10, small: 15, regular: 20, large: 25, larger: 30, largest: 40 };
const filled = (colour: string) => ({ color: '#FFF', borderColor: colour, backgroundColor: colour });

/** The design variables that the style classes are built from. */
export const CustomVariables = {
  brand,
  background,
  contrast,
  border,
  font,
  spacing,
  button: {
    fontSize: font.sizeSmall,
    fontSizeIcon: font.sizeSmall,
    borderRadius: border.radius,
    paddingVertical: spacing.smaller,
    paddingHorizontal: Platform.OS === 'android' ? spacing.small : spacing.regular,
    header: {
      color: brand.primary,
      borderColor: 'transparent',
      backgroundColor: 'transparent',
      fontSize: font.size,
      fontSizeIcon: font.size,
      paddingVertical: 0,
      paddingHorizontal: 0,
    },
    primary: filled(brand.primary),
    secondary: { color: brand.primary, borderColor: brand.primary, backgroundColor: 'transparent' },
    success: filled(brand.success),
    warning: filled(brand.warning),
    danger: filled(brand.danger),
  },
  input: {
    color: font.color,
    labelColor: font.color,
    errorColor: brand.danger,
    borderColor: contrast.lower,
    selectionColor: contrast.lower,
    backgroundColor: background.primary,
    disabledBackgroundColor: contrast.lowest,
    placeholderTextColor: contrast.regular,
    underlineColorAndroid: 'transparent',
    fontSize: font.size,
    fontFamily: font.family,
    borderWidth: border.width,
    borderRadius: border.radius,
    textAlign: 'left',
    paddingHorizontal: spacing.small,
    paddingVertical: spacing.small,
  },
  navigation: {
    topBar: { backgroundColor: background.primary, backButtonColor: contrast.highest, titleColor: contrast.highest },
    bottomBar: { color: contrast.high, selectedColor: '#e04812', iconSize: font.sizeLarge },
  },
  listview: { border: { color: border.color, width: border.width } },
} as const;
