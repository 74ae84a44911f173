/*
 * Draws the pictures for empty, failed or offline states. dunes paints a pale disc and two layers
 * of sand, then the subject over them, so each picture passes only its own shapes. Subjects are
 * mostly placed around x 100, the middle of the 200 units.
 */
import { svg } from './svg';
import { glass, lines, palm } from './things';

// Where there is nothing to show yet: one thing in the dunes, and no alarm.
const dunes = (inside: string) =>
  svg(
    200,
    160,
    `<circle cx="100" cy="74" r="64" fill="#fcece7"/><path fill="#efdcc3" d="M12 134q36-26 88-20t88 20q-10 20-88 20t-88-20z"/><path fill="#e6cba8" d="M12 134q44-12 92 0t84 0q-10 20-88 20t-88-20z"/>${inside}`,
  );

export const Nothing_here = dunes(
  `<circle cx="132" cy="46" r="13" fill="#e9b44c"/>${palm(88, 126, 1.7)}${lines('M112 118q6-6 14-4', '#d9b98e', 3)}`,
);

/**
 * The pale arc follows the glass because it is the gleam on the lens and would otherwise be
 * hidden.
 */
export const Nothing_found = dunes(
  `${lines('M58 52h10M140 34h10M62 92h8M150 80h8', '#e5a89a', 5)}${glass(96, 70, 1.4)}${lines('M84 62q6-10 16-8', '#fff', 5)}`,
);

/**
 * The dark half retraces the right side of the heart and closes along x 100, so both outlines must
 * change together.
 */
export const No_favourites = dunes(
  '<path fill="#b71e3d" d="M100 122C70 100 58 86 58 70a21 21 0 0 1 42-7 21 21 0 0 1 42 7c0 16-12 30-42 52z"/><path fill="#9a102a" d="M100 122V63a21 21 0 0 1 42 7c0 16-12 30-42 52z"/><path fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" d="M70 72q0-9 8-11"/>',
);

/**
 * Page and clip share the middle of the picture: 73 + 54 / 2 and 84 + 32 / 2 both give 100.
 */
export const No_requests = dunes(
  `<rect x="66" y="36" width="68" height="88" rx="8" fill="#9a102a"/><rect x="73" y="44" width="54" height="73" rx="3" fill="#fff"/><rect x="84" y="29" width="32" height="14" rx="5" fill="#e9b44c"/>${lines('M83 60h34M83 74h34M83 88h20', '#efdfe3', 5)}`,
);

export const No_notifications = dunes(
  '<path fill="#e9b44c" d="M100 38c21 0 27 14 27 30 0 20 11 25 11 34H62c0-9 11-14 11-34 0-16 6-30 27-30z"/><path fill="#d99a2b" d="M100 38c21 0 27 14 27 30 0 20 11 25 11 34h-38z"/><path fill="#9a102a" d="M88 106h24a12 12 0 0 1-24 0zM95 32a5 5 0 0 1 10 0v7H95z"/><path fill="#7d0c22" d="M146 24a13 13 0 1 0 12 18 11 11 0 0 1-12-18z"/>',
);

/**
 * The short dashes with round caps appear as a row of dots below the cloud.
 */
export const No_connection = dunes(
  '<path fill="#bfe0dc" d="M70 94a19 19 0 0 1-2-38 31 31 0 0 1 59-7 23 23 0 0 1 4 45z"/><path fill="#a3cdc8" d="M127 49a23 23 0 0 1 4 45h-34q30-6 30-45z"/><path fill="none" stroke="#b71e3d" stroke-width="6" stroke-linecap="round" d="M84 60l30 24M114 60L84 84"/><path fill="none" stroke="#7d5a35" stroke-width="4" stroke-linecap="round" stroke-dasharray="1 9" d="M100 102v22"/>',
);
