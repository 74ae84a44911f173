/*
 * Draws the greeting banner, the welcome picture, the request counters and the small menu icons.
 * banner and counted hold the shared backgrounds and take the varying part as a piece of SVG text.
 * Nothing here reads real figures: the charts and calendars are fixed drawings.
 */
import { svg } from './svg';
import { lines, palm, shadow, towers } from './things';

// The overview of a person's affairs, and the menu.

// A banner behind the greeting: the words stand on the side where reading begins, the city on the other.
const banner = (mirror: string) =>
  svg(
    390,
    160,
    `<path fill="#9a102a" d="M0 0h390v160H0z"/><g${mirror}><path fill="#b71e3d" d="M180 0h210v160H250Q180 120 180 0z"/><g transform="translate(168 26) scale(.98)"><path fill="#9a102a" opacity=".55" d="${towers}"/></g><path fill="#7d0c22" d="M0 146q200-18 390 0v14H0z"/><circle cx="330" cy="36" r="16" fill="#e9b44c"/></g>`,
  );
/**
 * With an empty string the group has no transform and the city stays on the right.
 */
export const Dashboard_background_En = banner('');
/**
 * The text must begin with a space, since it is joined straight onto the tag name. It maps x to
 * 390 - x, which moves the sun from 330 to 60. The plain base lies outside the group, so it needs
 * no mirroring.
 */
export const Dashboard_background_Ar = banner(' transform="translate(390) scale(-1 1)"');

/**
 * The chart is a full crimson ring with two arcs painted over part of it. Amber covers 120
 * degrees, a third of the ring, and teal starts at its end point, 88.7, 76.5; what stays uncovered
 * is the crimson share. The arcs must keep radius 17 to lie on the ring.
 */
export const Dashboard_welcome = svg(
  200,
  140,
  `<circle cx="100" cy="70" r="66" fill="#efdfe3"/>${shadow(100, 150, 130)}${palm(168, 130, 1.4)}<rect x="40" y="26" width="112" height="84" rx="8" fill="#333"/><rect x="46" y="32" width="100" height="72" rx="4" fill="#fff"/><path fill="#5b5558" d="M84 110h24l4 14H80zM66 124h60v6H66z"/>
<circle cx="74" cy="68" r="17" fill="none" stroke="#b71e3d" stroke-width="9"/><path fill="none" stroke="#e9b44c" stroke-width="9" d="M74 51a17 17 0 0 1 14.7 25.5"/><path fill="none" stroke="#3f8f8a" stroke-width="9" d="M88.7 76.5A17 17 0 0 1 66 83"/>${lines('M108 52h26M108 66h26M108 80h16', '#e0bcc5', 6)}`,
);

/**
 * The half circles of radius 2 cut into both edges from y 10 to 14 make the notches of the ticket.
 */
export const Ticket_icon = svg(
  24,
  24,
  '<path fill="#b71e3d" d="M3 7q0-2 2-2h14q2 0 2 2v3a2 2 0 0 0 0 4v3q0 2-2 2H5q-2 0-2-2v-3a2 2 0 0 0 0-4z"/><path stroke="#fff" stroke-width="1.8" stroke-linecap="round" stroke-dasharray="1.5 3" d="M14.5 8v9"/><path stroke="#fff" stroke-width="1.8" stroke-linecap="round" d="M7 10h4M7 14h3"/>',
);

// The four counters of a person's requests.
const counted = (ground: string, inside: string) => svg(72, 72, `<rect width="72" height="72" rx="20" fill="${ground}"/>${inside}`);
/**
 * The middle person is drawn last in order to stand in front of the other two.
 */
export const Requests_all = counted(
  '#efdfe3',
  '<circle cx="20" cy="31" r="7" fill="#d9a47a"/><path fill="#3f8f8a" d="M8 56q0-15 12-15t12 15z"/><circle cx="52" cy="31" r="7" fill="#c98d62"/><path fill="#e9b44c" d="M40 56q0-15 12-15t12 15z"/><circle cx="36" cy="26" r="9" fill="#d9a47a"/><path fill="#b71e3d" d="M20 58q0-20 16-20t16 20z"/><path fill="#9a102a" d="M38 38q14 1 14 20H42z"/>',
);
/**
 * The pale path leaves out the cell at 32.5, 46, which the amber path fills as the marked day.
 */
export const Requests_in_progress = counted(
  '#f8ecdc',
  `<rect x="14" y="17" width="44" height="41" rx="6" fill="#fff"/><path fill="#b71e3d" d="M14 29v-6q0-6 6-6h32q6 0 6 6v6z"/><path stroke="#7d0c22" stroke-width="5" stroke-linecap="round" d="M25 13v8M47 13v8"/><path fill="#e0bcc5" d="M21 35h7v7h-7zM32.5 35h7v7h-7zM44 35h7v7h-7zM21 46h7v7h-7zM44 46h7v7h-7z"/><path fill="#e9b44c" d="M32.5 46h7v7h-7z"/>`,
);
export const Requests_completed = counted(
  '#e0efed',
  '<path fill="none" stroke="#2f7671" stroke-width="6" stroke-linecap="round" d="M16 42v-6a20 20 0 0 1 40 0v6"/><rect x="11" y="37" width="14" height="21" rx="6" fill="#b71e3d"/><rect x="47" y="37" width="14" height="21" rx="6" fill="#9a102a"/><path fill="none" stroke="#3f8f8a" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" d="M30 39l5 5 9-10"/>',
);
/**
 * The badge and its cross share the centre 54, 54, the cross running from 50 to 58.
 */
export const Requests_cancelled = counted(
  '#fcece7',
  '<rect x="14" y="13" width="44" height="46" rx="6" fill="#fff"/><path fill="#3f8f8a" d="M14 25v-6q0-6 6-6h32q6 0 6 6v6z"/><path stroke="#cbe3e0" stroke-width="3" d="M14 36h44M14 47h44M29 25v34M44 25v34"/><circle cx="54" cy="54" r="11" fill="#b71e3d"/><path stroke="#fff" stroke-width="3.5" stroke-linecap="round" d="M50 50l8 8M58 50l-8 8"/>',
);

/**
 * The final stroke is only 0.1 long; its round caps turn it into the dot of the question mark.
 */
export const FAQ_icon = svg(
  24,
  24,
  '<path fill="#b71e3d" d="M3 6q0-3 3-3h12q3 0 3 3v9q0 3-3 3h-6l-5 4v-4H6q-3 0-3-3z"/><path fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" d="M9.5 8.5q0-2.5 2.5-2.5t2.5 2.3q0 1.7-2.5 2.7M12 14.5v.1"/>',
);
export const Tools_icon = svg(
  24,
  24,
  '<path stroke="#9a102a" stroke-width="3.5" stroke-linecap="round" d="M5 19L14 10"/><path fill="#9a102a" d="M12.5 7.5a5 5 0 0 1 6.3-4.8L16 5.5l.5 2 2 .5 2.8-2.8a5 5 0 0 1-6.3 6.3z"/><path stroke="#e9b44c" stroke-width="4" stroke-linecap="round" d="M15.5 15.5l4 4"/><path stroke="#b71e3d" stroke-width="2.2" stroke-linecap="round" d="M4.5 4.5l9 9"/>',
);
