import { Dimensions, PixelRatio, Platform } from 'react-native';

const window = Dimensions.get('window');

// A tablet can be turned: heights are read once, and have to fit either way.
const shorter = Math.min(window.width, window.height);
const height = shorter < 600 ? window.height : shorter;

/** How many times as large as usual the person has set all letters. */
const letters =
  Platform.OS === 'web' ? parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1 : PixelRatio.getFontScale();

/** The phone-wide column that the app stands in; in a wide window all sizes come from it. */
export const column = { width: Math.min(window.width, 480), height, density: PixelRatio.get(), letters };

/** A small phone with large letters shows little at a time. */
export const isTight = height / letters < 560;

/** A share of the column's width, in per cent, as a length. */
export const percentOfWidth = (share: number) => (column.width * share) / 100;
/** A share of the window's height, in per cent, as a length. */
export const percentOfHeight = (share: number) => (column.height * share) / 100;
