import { across, column, down } from './column';

/** The screen class of a width; windows over 1024 have none. */
export function checkSwitch(width: number) {
  const whole = Math.round(width);
  if (whole <= 360) return 'SD';
  if (whole <= 414) return 'HD';
  if (whole <= 600) return 'XHD';
  if (whole <= 768) return 'XXHD';
  return whole <= 1024 ? 'XXXHD' : undefined;
}

const large = {
  presetTallHeight: down(70),
  presetShortHeight: down(30),
  walkthroughHeight: down(100),
  dovrelaMapheight: down(76.5),
  chaletHeight: 900,
  chatbotContainerInsideHeight: down(72),
};
const densities = {
  SD: {
    presetLargeSize: 18,
    presetSmallSize: 12,
    presetTallHeight: undefined,
    presetShortHeight: undefined,
    chatBot: 170,
    walkthroughHeight: down(100),
    dovrelaMapheight: down(75),
    chaletHeight: 1000,
    walkthroughBG: 'cover',
    chatbotContainerInsideHeight: down(68),
  },
  XHD: { ...large, presetLargeSize: 22, presetSmallSize: 16, chatBot: 170, walkthroughBG: 'cover' },
  XXHD: { ...large, presetLargeSize: 24, presetSmallSize: 18, chatBot: 180, walkthroughBG: 'contain' },
  XXXHD: { ...large, presetLargeSize: 24, presetSmallSize: 18, chatBot: 180, walkthroughBG: 'contain' },
} as const;

const wide = {
  eventCardMinHeight: 570,
  checkImageWidth: across(70),
  statusImageWidth: across(70),
  housingImageWidth: undefined,
  tolvarDovrelaWidth: across(74),
  clearFines: across(69),
  rumors: across(75),
};
const widths = {
  SD: {
    eventCardMinHeight: 570,
    checkImageWidth: across(67),
    statusImageWidth: across(67),
    housingImageWidth: across(80),
    tolvarDovrelaWidth: across(73),
    clearFines: across(68),
    rumors: across(73),
  },
  HD: { ...wide, statusImageWidth: across(68), housingImageWidth: across(80) },
  XHD: wide,
  XXHD: wide,
  XXXHD: wide,
};

const screenClass = checkSwitch(column.width) ?? 'XXXHD';
/** What large pictures, maps and the chat measure on this screen. */
export const density = densities[screenClass === 'HD' ? 'XHD' : screenClass];
/** How wide the pictures of the tiles are on this screen. */
export const tileWidths = widths[screenClass];
