/*
 * Keeps the part of the design that is out of use in two forms: a list of class sets, which the
 * theme's test lays so that they stay wearable, and a tree of design values. The tree is worked
 * out once, when the module loads, from CustomVariables and from greys made by contrastStep. A
 * change to those shared variables therefore shows here too.
 */
import { addressMap } from './classes/addressMap';
import { chat } from './classes/chat';
import { dashboard } from './classes/dashboard';
import { fingerLock } from './classes/fingerLock';
import { grid } from './classes/grid';
import { help } from './classes/help';
import { iconButtons } from './classes/iconButtons';
import { instalmentFields } from './classes/instalmentFields';
import { lines } from './classes/lines';
import { parks } from './classes/parks';
import { contrastStep, CustomVariables, ink, scaled } from './variables';

// What the design gives and no screen wears: the app doesn't load it, and whoever changes it changes nothing on any screen.

/** A screen that comes to wear one of these classes takes its set to rest.ts. */
export const unwornClasses = [addressMap, chat, dashboard, fingerLock, grid, help, iconButtons, instalmentFields, lines, parks];

/**
 * The font sizes taken from here are already scaled, so they must not go through scaled again.
 */
const { brand, border, font, spacing } = CustomVariables;
const white = '#FFF';
/**
 * The fraction is the distance from white: 0.95 gives 255 × 0.05 = 12.75, rounded to
 * rgb(13,13,13), and 0.05 gives rgb(242,242,242). A higher name is thus a darker grey.
 */
const contrast = {
  highest: contrastStep(0.95),
  higher: contrastStep(0.8),
  high: contrastStep(0.65),
  regular: contrastStep(0.5),
  low: contrastStep(0.35),
  lower: contrastStep(0.2),
  lowest: contrastStep(0.05),
};
/**
 * The border takes the colour of the ground, so a filled button shows no frame, yet has the same
 * properties as an outlined one.
 */
const filled = (colour: string) => ({ color: white, borderColor: colour, backgroundColor: colour });

/**
 * It must stand below contrast and filled, because its values are read at once and a const can't
 * be used before its line has run. Sizes follow the screen's density alone: at density 3, sizeH36
 * is 36 × 1.27 = 45.72.
 */
export const unworn = {
  brand: { custom: '#eaeaff', gradinatTop: 'Green', gradinatBottom: 'red', textColor: '#333333' },
  background: { primary: white },
  contrast,
  border: { width: 1 },
  font: {
    sizeH36: scaled(36),
    color: ink,
    weightLight: '100',
    weightNormal: 'normal',
    weightSemiBold: '600',
    weightBold: 'bold',
    family: 'Cairo',
  },
  button: {
    borderRadius: border.radius,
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
    color: ink,
    labelColor: ink,
    errorColor: brand.danger,
    borderColor: contrast.lower,
    selectionColor: contrast.lower,
    backgroundColor: white,
    disabledBackgroundColor: contrast.lowest,
    placeholderTextColor: contrast.regular,
    underlineColorAndroid: 'transparent',
    fontSize: font.size,
    fontFamily: 'Cairo',
    borderWidth: 1,
    borderRadius: border.radius,
    textAlign: 'left',
    paddingHorizontal: spacing.small,
    paddingVertical: spacing.small,
  },
  navigation: {
    topBar: { backgroundColor: white, backButtonColor: contrast.highest, titleColor: contrast.highest },
    bottomBar: { color: contrast.high, selectedColor: '#e04812', iconSize: font.sizeLarge },
  },
  listview: { border: { color: border.color, width: 1 } },
};
