/*
 * Chooses the measures for the current screen once, as the module loads. The column's width gives
 * a screen class, and the class picks one row from each of two tables. A later change of width
 * doesn't pick another row.
 */
import { column, percentOfHeight, percentOfWidth } from './column';

/** The screen class of a width; windows over 1024 have none. */
export function checkSwitch(width: number) {
  // Rounding comes first, so 360.4 still counts as SD and 360.5, rounded to 361, as HD. The limits
  // must be tested in rising order.
  const whole = Math.round(width);
  if (whole <= 360) return 'SD';
  if (whole <= 414) return 'HD';
  if (whole <= 600) return 'XHD';
  if (whole <= 768) return 'XXHD';
  return whole <= 1024 ? 'XXXHD' : undefined;
}

/**
 * The rows spread this first and add their own values after it. SD spells out its row in full.
 */
const large = {
  presetTallHeight: percentOfHeight(70),
  presetShortHeight: percentOfHeight(30),
  walkthroughHeight: percentOfHeight(100),
  dovrelaMapheight: percentOfHeight(76.5),
  chaletHeight: 900,
  chatbotContainerInsideHeight: percentOfHeight(72),
};
const densities = {
  SD: {
    presetLargeSize: 18,
    presetSmallSize: 12,
    presetTallHeight: undefined,
    presetShortHeight: undefined,
    chatBot: 170,
    walkthroughHeight: percentOfHeight(100),
    dovrelaMapheight: percentOfHeight(75),
    chaletHeight: 1000,
    walkthroughBG: 'cover',
    chatbotContainerInsideHeight: percentOfHeight(68),
  },
  XHD: { ...large, presetLargeSize: 22, presetSmallSize: 16, chatBot: 170, walkthroughBG: 'cover' },
  XXHD: { ...large, presetLargeSize: 24, presetSmallSize: 18, chatBot: 180, walkthroughBG: 'contain' },
  XXXHD: { ...large, presetLargeSize: 24, presetSmallSize: 18, chatBot: 180, walkthroughBG: 'contain' },
} as const;

/**
 * HD spreads this and then replaces two of its widths; the order matters, as the later value wins.
 */
const wide = {
  eventCardMinHeight: 570,
  checkImageWidth: percentOfWidth(70),
  statusImageWidth: percentOfWidth(70),
  housingImageWidth: undefined,
  tolvarDovrelaWidth: percentOfWidth(74),
  clearFines: percentOfWidth(69),
  rumors: percentOfWidth(75),
};
const widths = {
  SD: {
    eventCardMinHeight: 570,
    checkImageWidth: percentOfWidth(67),
    statusImageWidth: percentOfWidth(67),
    housingImageWidth: percentOfWidth(80),
    tolvarDovrelaWidth: percentOfWidth(73),
    clearFines: percentOfWidth(68),
    rumors: percentOfWidth(73),
  },
  HD: { ...wide, statusImageWidth: percentOfWidth(68), housingImageWidth: percentOfWidth(80) },
  XHD: wide,
  XXHD: wide,
  XXXHD: wide,
};

/**
 * A column over 1024 takes the largest class. HD has a row in widths but none in densities, so it
 * borrows that of XHD below.
 */
const screenClass = checkSwitch(column.width) ?? 'XXXHD';
/** What large pictures, maps and the chat measure on this screen. */
export const density = densities[screenClass === 'HD' ? 'XHD' : screenClass];
/** How wide the pictures of the tiles are on this screen. */
export const tileWidths = widths[screenClass];
