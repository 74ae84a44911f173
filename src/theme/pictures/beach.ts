/*
 * Draws the bookable places as square pictures of 64 units. scene paints sky, then ground, then
 * the subject, so later shapes cover earlier ones, and line supplies the stroked details within a
 * subject. The strings are built once, as the module loads.
 */
import { svg } from './svg';

// What can be booked in the beach park, each with its ground and sky.

const scene = (sky: string, ground: string, inside: string) =>
  svg(64, 64, `<path fill="${sky}" d="M0 0h64v64H0z"/><path fill="${ground}" d="M0 46q32-8 64 0v18H0z"/>${inside}`);
/**
 * The fill is switched off because SVG otherwise fills a path with black, which would turn open
 * curves such as the smoke or the bunting into solid shapes.
 */
const line = (color: string, width: number, d: string) =>
  `<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${d}"/>`;

export const Chalet = scene(
  '#cfeaf2',
  '#ecd3a6',
  '<path fill="#5fb0c0" d="M0 34h64v10q-32-8-64 2z"/><path fill="#fff" d="M17 47V25l15-10 15 10v22z"/><path fill="#9a102a" d="M12 26l20-13 20 13-3 3.5-17-11-17 11zM27 33h10v14H27z"/><circle cx="53" cy="11" r="5" fill="#e9b44c"/>',
);
export const Grill_area = scene(
  '#fbdcc9',
  '#c98f62',
  `<path fill="#4a3a3d" d="M14 28h36q-2 14-18 14T14 28z"/>${line('#4a3a3d', 3, 'M24 42l-5 14M40 42l5 14')}${line('#b71e3d', 3, 'M24 22q-3-4 0-9M32 22q-3-4 0-9M40 22q-3-4 0-9')}`,
);
/**
 * The net runs from x 8 to 8 + 48 = 56, exactly where the posts stand; they are drawn after it and
 * cover its ends.
 */
export const Sports = scene(
  '#d5ecf5',
  '#ecd3a6',
  `${line('#fff', 2, 'M8 26h48M8 32h48M8 38h48M18 26v12M32 26v12M46 26v12')}${line('#7d5a35', 3, 'M8 22v28M56 22v28')}<circle cx="34" cy="14" r="6" fill="#e9b44c"/>`,
);
export const Events = scene(
  '#f6dfe4',
  '#a9cfa4',
  `${line('#9a102a', 2, 'M6 12q26 16 52 0')}<path fill="#e9b44c" d="M13 16l8 2.5-5 7zM43 18l8-3-3 8z"/><path fill="#3f8f8a" d="M27 20h9l-4.500 8z"/><path fill="#fff" d="M14 36h36v12H14z"/><path fill="#9a102a" d="M10 46h44v5H10z"/>${line('#7d5a35', 2.5, 'M24 36v-5M40 36v-5')}`,
);
export const Play_ground = scene(
  '#d6ece0',
  '#f3cbc1',
  `${line('#b71e3d', 3.5, 'M14 54V24h14v30M28 26l20 24h8')}<path fill="#e9b44c" d="M9 25l12-11 12 11z"/>${line('#b71e3d', 2.5, 'M14 34h14M14 43h14')}<circle cx="50" cy="14" r="5" fill="#e9b44c"/>`,
);
