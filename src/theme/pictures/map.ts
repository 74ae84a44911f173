/*
 * Draws the pins, the spot of the user's own position and an address plate. The pins share one
 * outline from drop, a light body with its right half painted over in a darker tone, and differ in
 * the sign inside and in the two colours. Signs are centred on 24,18, the middle of the round
 * head, whose radius is 18.
 */
import { svg } from './svg';

// What stands on a map. The tip of a pin is the middle of its lower edge.

const drop = (inside: string, light = '#b71e3d', dark = '#9a102a') =>
  `<path fill="${light}" d="M24 48C17 36 6 30 6 18a18 18 0 0 1 36 0c0 12-11 18-18 30z"/><path fill="${dark}" d="M24 48c7-12 18-18 18-30A18 18 0 0 0 24 0z"/>${inside}`;
/**
 * The outline ends at 24,48 in a 48 by 48 box. That puts the tip on the lower edge, so a change of
 * size or outline must keep it there or the pin points beside its place.
 */
export const Map_pin = svg(48, 48, drop('<circle cx="24" cy="18" r="7.5" fill="#fff"/>'));
/**
 * The white disc of radius 13 leaves a rim of 5 in the colour of the pin; the clinic and the
 * centre use the same disc.
 */
export const Map_pin_pets = svg(
  48,
  48,
  drop(
    '<circle cx="24" cy="18" r="13" fill="#fff"/><path fill="#9a102a" d="M24 18c-3 0-6.5 4-6 6.5s4 .8 6 .8 5.5 1.7 6-.8-3-6.5-6-6.5z"/><circle cx="16.5" cy="16.5" r="2.2" fill="#9a102a"/><circle cx="21" cy="12" r="2.2" fill="#9a102a"/><circle cx="27" cy="12" r="2.2" fill="#9a102a"/><circle cx="31.5" cy="16.5" r="2.2" fill="#9a102a"/>',
  ),
);
/**
 * Passes both tones, as the body and its shaded half are coloured separately; giving just the
 * first would leave the right half dark red.
 */
export const Map_pin_clinic = svg(
  48,
  48,
  drop('<circle cx="24" cy="18" r="13" fill="#fff"/><path fill="#2f7671" d="M21 10h6v5h5v6h-5v5h-6v-5h-5v-6h5z"/>', '#3f8f8a', '#2f7671'),
);
export const Map_pin_centre = svg(
  48,
  48,
  drop(
    '<circle cx="24" cy="18" r="13" fill="#fff"/><path fill="#9a102a" d="M15.5 15.5L24 9.5l8.5 6zM17 17h3v6h-3zM22.5 17h3v6h-3zM28 17h3v6h-3zM16 24h16v2H16z"/>',
  ),
);
/**
 * Differs from the others in colour and carries a check in place of a sign, so it does not tell
 * what kind of place was chosen.
 */
export const Map_pin_chosen = svg(
  48,
  48,
  drop(
    '<circle cx="24" cy="18" r="11" fill="#fff"/><path fill="none" stroke="#99660f" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" d="M18.5 18.5l4 4 7.5-8"/>',
    '#e9b44c',
    '#d99a2b',
  ),
);
/**
 * Unlike a pin it has no tip: its circles share the centre 16,16, and that is the point it marks.
 */
export const Map_me = svg(
  32,
  32,
  '<circle cx="16" cy="16" r="16" fill="#3f8f8a" opacity=".25"/><circle cx="16" cy="16" r="9" fill="#fff"/><circle cx="16" cy="16" r="6.5" fill="#3f8f8a"/>',
);

/** The plate of an address on its post; the number is written right of the gate. */
export const Tolvar_plate = svg(
  177,
  76,
  '<path fill="#5b5558" d="M86 40h5v30l-2.5 6-2.5-6z"/><rect x="1" y="2" width="175" height="42" rx="9" fill="#9a102a"/><rect x="4" y="5" width="169" height="36" rx="6" fill="#fff"/><path fill="#b71e3d" d="M17 11c5 3 9 7 9 13v9q0 2-2 2H10q-2 0-2-2v-9c0-6 4-10 9-13z"/><path fill="#fff" d="M11.5 20q3.5 1 5.5 7 2-6 5.5-7 0 6-5.5 10-5.5-4-5.5-10z"/>',
);
