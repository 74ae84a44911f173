/*
 * Draws 48 by 48 plates, a white letter stroked as a path on a rounded square, so that no font is
 * needed. The colour ranks the result: green for A and B, amber for C, danger for D and F.
 */
import { amber, danger, green } from '../variables';
import { svg } from './svg';

// What an inspection has found, as the plate beside a restaurant's door shows it.

const plate = (letter: string, colour: string) =>
  svg(
    48,
    48,
    `<rect width="48" height="48" rx="12" fill="${colour}"/><path fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" d="${letter}"/>`,
  );
export const A_Small = plate('M14.5 35L24 13l9.5 22M18 27.5h12', green);
export const B_Small = plate('M17 13h8a5.5 5.5 0 0 1 0 11h-8zM17 24h9.5a5.5 5.5 0 0 1 0 11H17z', green);
export const C_Small = plate('M32 16.5a11 11 0 1 0 0 15', amber);
export const D_Small = plate('M17 13h5a11 11 0 0 1 0 22h-5z', danger);
export const F_Small = plate('M32 13H18v22M18 24h11', danger);
