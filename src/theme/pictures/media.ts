/*
 * Draws square tiles of 64 by 64 and a wide heading of 320 by 96. The book is kept as a piece of
 * markup without a ground, so that the tile and the heading can both use it, each on its own
 * background.
 */
import { scene, svg } from './svg';

// What the media centre offers, and what heads its dictionary.

const square = (ground: string, inside: string) => svg(64, 64, `<path fill="${ground}" d="M0 0h64v64H0z"/>${inside}`);

/** An open book, and a letter that no other language has. */
const book =
  '<path fill="#9a102a" d="M8 18h48v34H8z"/><path fill="#fff" d="M11 15q12-3 21 3v32q-9-6-21-3zM53 15q-12-3-21 3v32q9-6 21-3z"/><path fill="none" stroke="#efdfe3" stroke-width="2" d="M32 18v32"/><path fill="none" stroke="#d9b9c1" stroke-width="2" stroke-linecap="round" d="M15 23q7-1 13 2M15 30q7-1 13 2M15 37q7-1 13 2"/><path fill="none" stroke="#b71e3d" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="M49 31q0-5-4-5-3 0-5 6h9q0 8-7 8-5 0-5-5"/><circle cx="45" cy="21" r="1.800" fill="#b71e3d"/>';

/**
 * The shield is painted last and overlaps the lower right corner of the sheet.
 */
export const Authentic_news = square(
  '#e0efed',
  '<path fill="#fff" d="M12 12h32v42H12z"/><path fill="#9a102a" d="M17 18h22v6H17z"/><path stroke="#bcd0cd" stroke-width="2.500" stroke-linecap="round" d="M18 30h20M18 36h20M18 42h12"/><path fill="#3f8f8a" d="M43 30l12 4v9q0 9-12 13-12-4-12-13v-9z"/><path fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="M37.500 43l4 4 7-8"/>',
);
export const UAE_Local_Dictionary = square('#f8ecdc', book);
/**
 * The book is enlarged 1.4 times and then shifted, so its lower edge at 52 lands at 52 times 1.4
 * plus 4, or 76.8. That sets it on the crest of the sand, which rises from 84 to 77 in the middle.
 * A change to the scale needs a new shift as well.
 */
export const Inner_UAE_Local_Dictionary = scene(
  320,
  96,
  `<path fill="#f8ecdc" d="M-400-200H720v400H-400z"/><path fill="#ecd3a6" d="M-400 84H0q160-14 320 0h400v200H-400z"/><g transform="translate(112 4) scale(1.400)">${book}</g>`,
);
