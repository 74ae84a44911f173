/*
 * Makes finished pictures of the shared mark and of a white check on a green disc.
 */
import { mark } from './mark';
import { svg } from './svg';

/**
 * The shapes of the mark run from 3 to 41 across and from 1 to 47 down, so this size leaves a
 * narrow margin round them.
 */
export const QZLogo_2 = svg(44, 48, mark);

/**
 * A whole picture, unlike the function of the same name in './things', which intro.ts calls with a
 * place and a size to get a piece of a larger drawing.
 */
export const tick = svg(
  24,
  24,
  '<circle cx="12" cy="12" r="11" fill="#3f8f8a"/><path fill="none" stroke="#fff" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round" d="M7 12.5l3.5 3.5L17 9"/>',
);
