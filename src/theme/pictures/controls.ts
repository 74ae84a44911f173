/*
 * Draws the round buttons, the voice waves and the three rating faces as SVG strings, built once
 * at load. round lays a darker right half over a disc and the white sign over both; maroon fixes
 * its two colours. face works alike, with only colours and mouth differing.
 */
import { svg } from './svg';

// Faces of the app's own controls.

const round = (color: string, dark: string, inside: string) =>
  svg(48, 48, `<circle cx="24" cy="24" r="24" fill="${color}"/><path fill="${dark}" d="M24 0a24 24 0 0 1 0 48z"/>${inside}`);
const maroon = (inside: string) => round('#b71e3d', '#9a102a', inside);

export const Microphone = maroon(
  '<rect x="19" y="10" width="10" height="18" rx="5" fill="#fff"/><path fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" d="M14 23a10 10 0 0 0 20 0M24 33v5"/>',
);
/**
 * A bar grows around the line y 40 because y and height are animated together: at height 28 it
 * starts at 40 - 14 = 26, at 48 it starts at 16. Both need the same duration and begin, or the bar
 * would drift. Where animation does not run, the plain attributes still give a resting bar.
 */
const wave = (x: number, height: number, begin: number) =>
  `<rect x="${x}" y="${40 - height / 2}" width="6" height="${height}" rx="3" fill="#b71e3d"><animate attributeName="height" values="${height};48;${height}" dur=".9s" begin="${begin}s" repeatCount="indefinite"/><animate attributeName="y" values="${40 - height / 2};16;${40 - height / 2}" dur=".9s" begin="${begin}s" repeatCount="indefinite"/></rect>`;
/** The waves of a voice, either side of the microphone. */
export const Listening = svg(
  160,
  80,
  [wave(16, 14, 0), wave(30, 28, 0.15), wave(44, 20, 0.3), wave(110, 20, 0.3), wave(124, 28, 0.15), wave(138, 14, 0)].join(''),
);

/**
 * The triangle reaches further right than left of the centre, from 19 to 35, so that its weight,
 * (19 + 19 + 35) / 3, falls near 24.
 */
export const Audio_Play = maroon('<path fill="#fff" stroke="#fff" stroke-width="4" stroke-linejoin="round" d="M19 15l16 9-16 9z"/>');
export const Audio_Pause = maroon('<rect x="15" y="15" width="18" height="18" rx="4" fill="#fff"/>');
export const Call = round(
  '#3f8f8a',
  '#2f7671',
  '<path fill="#fff" d="M16 12q2-2 4 0l3 4q1 2-.5 3.5L21 21q2 4.5 6 6.5l1.5-1.5q1.5-1.5 3.5-.5l4 3q2 2 0 4-3 3.5-7 2.5-13-3.5-16-16-1-4 3-7z"/>',
);
export const Camera = maroon(
  '<path fill="none" stroke="#fff" stroke-width="2.5" stroke-linejoin="round" d="M13 18h5l2.5-4h7l2.5 4h5q2 0 2 2v12q0 2-2 2H13q-2 0-2-2V20q0-2 2-2z"/><circle cx="24" cy="25.5" r="4.5" fill="none" stroke="#fff" stroke-width="2.5"/>',
);
/** Lies over the picture of the camera. */
export const Gallery = svg(
  48,
  48,
  '<rect width="48" height="48" rx="14" fill="#fff"/><rect x="9" y="12" width="30" height="25" rx="4" fill="#bfe0dc"/><circle cx="31" cy="19" r="3.5" fill="#e9b44c"/><path fill="#3f8f8a" d="M9 33l9-10 8 9 4-4 9 7q-1 2-3 2H13q-4 0-4-4z"/>',
);

/**
 * The shade is a crescent between an arc of radius 30 and a flatter one of 36. In the mouth, a
 * positive control height bends the line down into a smile, and a negative one turns it over.
 */
const face = (color: string, dark: string, mouth: string) =>
  svg(
    64,
    64,
    `<circle cx="32" cy="32" r="30" fill="${color}"/><path fill="${dark}" d="M32 2a30 30 0 0 1 0 60 36 36 0 0 0 0-60z"/><circle cx="22" cy="25" r="4" fill="#333"/><circle cx="42" cy="25" r="4" fill="#333"/><path fill="none" stroke="#333" stroke-width="4" stroke-linecap="round" d="${mouth}"/>`,
  );
export const Happy = face('#5fa9a3', '#3f8f8a', 'M19 38q13 15 26 0');
export const Neutral = face('#e9b44c', '#d99a2b', 'M21 43h22');
export const Unhappy = face('#e5778c', '#d0566d', 'M20 47q12-13 24 0');
