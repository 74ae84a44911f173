/*
 * Builds the small drawings of the home screen once, when the module is read. Most lie on a 64 by
 * 64 round ground made by spot, which paints the ground first and the inside over it, so the order
 * of shapes within a string decides what covers what. The arrow and the microphone stand apart
 * with sizes of their own.
 */
import { svg } from './svg';

// Quick links and controls of the home screen: one small thing on a round ground.
const spot = (ground: string, inside: string) => svg(64, 64, `<circle cx="32" cy="32" r="32" fill="${ground}"/>${inside}`);

/**
 * Has no ground: a single stroke runs from 6,9 down to 12,15 and up to 18,9, and whatever lies
 * behind shows through.
 */
export const dropdown_arrow = svg(
  24,
  24,
  '<path fill="none" stroke="#9a102a" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round" d="M6 9l6 6 6-6"/>',
);

/**
 * One wave that grows from radius 24 to 36, the edge of the 72 wide picture, while it fades from
 * .35 to nothing. The opacity of 0 on the circle itself hides it before its delay is over and
 * again after the third round, as neither animation freezes its last value. Both animations need
 * the same dur, begin and repeatCount to stay in step. With delays of 0 and 0.5 the waves end
 * after 4.2 and 4.7 seconds.
 */
const ring = (delay: number) =>
  `<circle cx="36" cy="36" r="24" fill="#b71e3d" opacity="0"><animate attributeName="r" values="24;36" dur="1.4s" begin="${delay}s" repeatCount="3"/><animate attributeName="opacity" values=".35;0" dur="1.4s" begin="${delay}s" repeatCount="3"/></circle>`;
/** Three waves go out from it, then it rests. */
export const animation_with_mic_2 = svg(
  72,
  72,
  `<circle cx="36" cy="36" r="32" fill="#efdfe3"/>${ring(0)}${ring(0.5)}<circle cx="36" cy="36" r="24" fill="#b71e3d"/><path fill="#9a102a" d="M36 12a24 24 0 0 1 0 48z"/><rect x="31" y="22" width="10" height="18" rx="5" fill="#fff"/><path fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" d="M26 35a10 10 0 0 0 20 0M36 45v5"/>`,
);

/**
 * The handle comes first because its upper end at 38,38 lies under the rim of the lens, which is
 * painted over it.
 */
export const Search_icon = spot(
  '#efdfe3',
  '<path stroke="#7d0c22" stroke-width="7" stroke-linecap="round" d="M38 38l10 10"/><circle cx="28" cy="28" r="13" fill="#fff"/><circle cx="28" cy="28" r="13" fill="none" stroke="#b71e3d" stroke-width="5"/>',
);

/**
 * The green bubble is notched round the red one: red ends at 44 across and 36 down, the notch
 * begins at 46 and 38, so a gap of 2 shows the ground between them.
 */
export const Contact_us = spot(
  '#fcece7',
  '<path fill="#b71e3d" d="M14 18q0-4 4-4h22q4 0 4 4v14q0 4-4 4H27l-8 7v-7h-1q-4 0-4-4z"/><path fill="#3f8f8a" d="M50 28h-4v4q0 6-6 6h-8v4q0 4 4 4h4l7 6v-6h3q4 0 4-4V32q0-4-4-4z"/><path fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" d="M21 22h16M21 28h10"/>',
);

/**
 * The shade follows the right rim of the face with its radius of 20 and returns on a flatter arc
 * of 24, which leaves a crescent. It comes before the eyes and the mouth, so these keep their full
 * colour.
 */
export const Happiness_icon = spot(
  '#f8ecdc',
  '<circle cx="32" cy="32" r="20" fill="#e9b44c"/><path fill="#d99a2b" d="M32 12a20 20 0 0 1 0 40 24 24 0 0 0 0-40z" opacity=".5"/><circle cx="25" cy="27" r="2.8" fill="#333"/><circle cx="39" cy="27" r="2.8" fill="#333"/><path fill="#fff" stroke="#333" stroke-width="2.5" stroke-linejoin="round" d="M21 35h22q-2 10-11 10T21 35z"/>',
);

/**
 * All eight spikes reach 19 from the middle: the straight ones go from 32 to 13, the slanting ones
 * go 13.4 both ways, and 13.4 times 1.414 is about 19. The disc then covers their crossing.
 */
export const covid_icon = spot(
  '#e0efed',
  '<path stroke="#3f8f8a" stroke-width="4" stroke-linecap="round" d="M32 13v38M13 32h38M18.6 18.6l26.8 26.8M45.4 18.6L18.6 45.4"/><circle cx="32" cy="32" r="14" fill="#3f8f8a"/><path fill="#2f7671" d="M32 18a14 14 0 0 1 0 28z"/><path fill="#fff" d="M29.5 24h5v5.5H40v5h-5.5V40h-5v-5.5H24v-5h5.5z"/>',
);

/**
 * The two lines are painted before the five discs, which hide their ends and their crossing.
 */
export const O4_icon = spot(
  '#efdfe3',
  '<path stroke="#d98a9a" stroke-width="3" d="M18 18l28 28M46 18L18 46"/><circle cx="18" cy="18" r="7" fill="#3f8f8a"/><circle cx="46" cy="18" r="7" fill="#e9b44c"/><circle cx="18" cy="46" r="7" fill="#e9b44c"/><circle cx="46" cy="46" r="7" fill="#3f8f8a"/><circle cx="32" cy="32" r="12" fill="#b71e3d"/><path fill="#9a102a" d="M32 20a12 12 0 0 1 0 24z"/><path fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="M26.5 32.5l4 4 7-8"/>',
);

/**
 * The red band repeats the corner radius of 5 of the white sheet below it, so no white shows at
 * the upper corners.
 */
export const PLan_your_visit = spot(
  '#fcece7',
  '<rect x="14" y="17" width="36" height="33" rx="5" fill="#fff"/><path fill="#b71e3d" d="M14 27v-5q0-5 5-5h26q5 0 5 5v5z"/><path stroke="#7d0c22" stroke-width="4" stroke-linecap="round" d="M23 14v6M41 14v6"/><path fill="none" stroke="#b08a5e" stroke-width="2.5" stroke-linecap="round" d="M32 46q1-6-.5-11"/><path fill="none" stroke="#3f8f8a" stroke-width="3" stroke-linecap="round" d="M31 35c-2-4-7-4-9 0M31 35c2-4 7-4 9 0M31 34v-3"/>',
);

/**
 * The pale strip at the foot closes with an arc of radius 32, the same as the ground, so it
 * follows the rim and does not stick out.
 */
export const Park = spot(
  '#e0efed',
  '<path fill="#b3d5d1" d="M3.5 46h57A32 32 0 0 1 3.5 46z"/><path fill="#7d5a35" d="M24 34h4v14h-4zM43 38h3v10h-3z"/><circle cx="26" cy="25" r="12" fill="#3f8f8a"/><path fill="#2f7671" d="M26 13a12 12 0 0 1 0 24z"/><circle cx="44.5" cy="33" r="8" fill="#5fa9a3"/><path stroke="#b71e3d" stroke-width="3" stroke-linecap="round" d="M31 43h14M33 43v5M43 43v5M31 38h14"/>',
);
