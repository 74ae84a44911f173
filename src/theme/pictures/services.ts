/*
 * Builds the line drawings as finished SVG strings while the module loads. The pictures hand their
 * path strings to circled, which gives each string its own path element inside one group, so
 * colour, round line ends and stroke width are set in one place. That group moves and scales the
 * grid: its middle, 12, lands on 12 × 1.3 + 9.4 = 25, the middle of the 50 box. Nothing is filled,
 * so a line behind another stays visible and shapes must end where they meet. A picture that
 * borrows another's drawing has to come after it, since a constant can't be read before its line
 * has run.
 */
import { svg } from './svg';

// The services of the catalogue, by their numbers: one line drawing each, on a 24 by 24 grid within a thin circle.
const circled = (...parts: string[]) =>
  svg(
    50,
    50,
    `<g fill="none" stroke="#b71e3d" stroke-linecap="round" stroke-linejoin="round"><circle cx="25" cy="25" r="24" stroke-width="1"/><g transform="translate(9.4 9.4) scale(1.3)" stroke-width="1.35">${parts.map(d => `<path d="${d}"/>`).join('')}</g></g>`,
  );

const bin = 'M6 9l1 12h10l1-12M4.5 9h15';
const house = 'M4 12l8-7 8 7M6 10.5V21h12V10.5';
const road = 'M2 21h20';
/**
 * The sill lies on 18, the height of the wheels' middles, and road lies on 21. Move one of the
 * three and the others must follow.
 */
const car = 'M3 18v-4l2-.5L7.5 9h6l3.5 4.5 3 1V18H3zM7.5 13.5h7';
/**
 * Each wheel is two half turns, 3 to the right and 3 back, because an arc that ends where it
 * starts draws nothing. The first goes from 6 to 9 and back, which puts its middle at 7.5 18.
 */
const wheels = 'M6 18a1.5 1.5 0 1 0 3 0 1.5 1.5 0 0 0-3 0M14 18a1.5 1.5 0 1 0 3 0 1.5 1.5 0 0 0-3 0';

// Land, building and construction
export const Service_110 = circled('M3 8h18v6H3zM7.5 8L4 14M13 8l-3.5 6M18.5 8L15 14M6 14v6M18 14v6M4 20h4M16 20h4M6 8V5.5M18 8V5.5');
/**
 * The crack is one run of relative steps from the roof to the ground: 14 4, 11 9, 14 12, 10 16, 12
 * 21. A change to one step shifts the rest of it.
 */
export const Service_112 = circled('M5 21V4h14v17M3 21h18', 'M14 4l-3 5 3 3-4 4 2 5', 'M8 8v1M8 13v1M16.5 9v1M16.5 15v1');
export const Service_113 = circled(
  'M3 21V7h7v14M10 21V3h7v18M2 21h20',
  'M5.5 10.5h2M5.5 14h2M12.5 7h2M12.5 10.5h2M12.5 14h2',
  'M20 21v-4M18.5 15a1.5 2 0 1 1 3 0q0 2-1.5 2t-1.5-2z',
);
export const Service_114 = circled('M6 3h9l4 4v14H6zM15 3v4h4', 'M9 17v-4l3.5-3 3.5 3v4z');
/**
 * The rails fill just the gaps between the pickets, 7 to 10 and 14 to 17. One long rail would show
 * through the unfilled pickets.
 */
export const Service_116 = circled('M3 9l2-2 2 2v11H3zM10 9l2-2 2 2v11h-4zM17 9l2-2 2 2v11h-4z', 'M7 12h3M14 12h3M7 17h3M14 17h3');

// Food, health and safety
export const Service_7011 = circled(
  'M4 13a8 7.5 0 0 1 16 0zM2.5 13h19M12 5.5V4',
  'M3 20l4-3.5h5q1.5 0 1.5 1.2T12 19H9.5M13 18l5-2q2 0 1.5 1.5L14 21H7',
);
export const Service_7010 = circled('M9 3h6v3l2 3v12H7V9l2-3zM9 6h6', 'M7 12h10M7 17.5h10', 'M10 14v1.5M12 14v1.5M14 14v1.5');
export const Service_203 = circled(
  'M2.5 8.5q0-1.5 1.5-1.5h9.5q1.5 0 1.5 1.5V16H2.5zM15 10h3.5l3 3v3H15',
  'M6 7v9M11 7v9',
  'M5 18a1.5 1.5 0 1 0 3 0 1.5 1.5 0 0 0-3 0M16.5 18a1.5 1.5 0 1 0 3 0 1.5 1.5 0 0 0-3 0M2.5 16v2H5M8 18h8.5M19.5 18h2v-2',
);
/**
 * The last part is two strokes of length .1. The round line ends make them dots as wide as the
 * line; with flat ends they would all but vanish.
 */
export const Service_201 = circled(
  'M12 7.5C9 5 4 6.5 4 12c0 5 3.5 9.5 6 9 1.5-.4 2.5-.4 4 0 2.5.5 6-4 6-9 0-5.5-5-7-8-4.5zM12 7q0-2.5 2.5-4',
  'M8.8 13a3.2 3 0 0 1 6.4 0q0 1.5-1.4 2v2h-3.6v-2q-1.4-.5-1.4-2z',
  'M10.7 13v.1M13.3 13v.1',
);
export const Service_200 = circled(
  'M4 15l8-6 8 6M6 13.8V21h12v-7.2',
  'M8 8q-1.5-1.5 0-3t0-3M12 6.5q-1.5-1.3 0-2.5t0-2.5M16 8q-1.5-1.5 0-3t0-3',
);

// Drainage and waste
export const Service_168 = circled(bin, 'M7 9q-1-3 1.5-3.5Q9 3 11.5 4q2.5-2 3.5 1 3 0 2 4', 'M10 12.5v5M14 12.5v5', 'M20 21h2M2 21h2');
/**
 * Doesn't use bin: the rim lies at 13 instead of 9, which leaves room above it for the stem and
 * the leaves, while the foot stays on 21.
 */
export const Service_171 = circled('M6 13l1 8h10l1-8M4.5 13h15', 'M12 13V7', 'M12 8q-5 .5-5-4 5-.5 5 4zM12 7q0-4 5-4 .5 4-5 4z');
/**
 * The shared car reaches to 20, where the trunk stands here, so this picture has a shorter one
 * that ends at 16.
 */
export const Service_172 = circled(
  'M2 18v-4l1.5-.5L6 9.5h5l3 4 2 .7V18H2zM6 13.5h6',
  'M4.5 18a1.5 1.5 0 1 0 3 0 1.5 1.5 0 0 0-3 0M11 18a1.5 1.5 0 1 0 3 0 1.5 1.5 0 0 0-3 0',
  'M20 20q0-4-1.5-6M20 20v-8M20 20q0-4 2-6M17 20h5',
);
export const Service_197 = circled('M4 5h7v4q0 2 2 2h7v6h-8q-6 0-6-6V9H4zM4 3.5v7M20 9.5v9', 'M13 20v1M16 20v1M19 20.5v1');
export const Service_120 = circled(
  'M15.5 3L11 12M7.5 10.5l7 3.5-1.5 7q-5-.5-9-3.5 2.5-2.5 3.5-7zM8 18l1.5-3M11 19.7l1-3',
  'M17 20h4M18.5 17h2.5',
);
export const Service_115 = circled(
  'M2.5 6H14v11H2.5zM14 10h4l3.5 3.5V17H14',
  'M5 17.5a1.7 1.7 0 1 0 3.4 0 1.7 1.7 0 0 0-3.4 0M16 17.5a1.7 1.7 0 1 0 3.4 0 1.7 1.7 0 0 0-3.4 0',
);
/**
 * The wheels reach down to 19.5 and the road lies on 21, so their lines don't touch.
 */
export const Accident_waste = circled(car, wheels, 'M19 4l-1.5 2.5h3L19 9M14 3l.5 2M22 9l-1 1', road);

// Environment and pest control
export const Service_102 = circled('M9 21l1-11h4l1 11M5 21h14M10 13.5h4', 'M12 7.5q-3 .5-3-1.5t2.5-2q.5-2 3-1.5T17 4q2.5 0 2.5 2T17 7.5z');
export const Service_108 = circled('M4 12a8 8 0 0 1 16 0zM12 12v8M12 4V2.5M9 12q0-6 3-8 3 2 3 8', 'M3 21q1.5-1.3 3 0t3 0 3 0 3 0 3 0 3 0');
export const Service_125 = circled(
  'M8 21v-9M8 15l2-2M4 9a4 4 0 0 1 1-4.5 3.5 3.5 0 0 1 6.5 0A4 4 0 0 1 12 10q-2 2.5-4 2T4 9z',
  'M14 21l2-10M22 21l-2-10M18 12v2M18 16.5v2',
  'M5 21h6',
);
/**
 * In each wave t mirrors the control point before it: the first half bends up towards 6.5, the
 * second down towards 9.5, so both halves keep the same swing.
 */
export const Service_129 = circled('M3 6h3v12H3zM6 8h6v8H6z', 'M15 8q1.5-1.5 3 0t3 0M15 12q1.5-1.5 3 0t3 0M15 16q1.5-1.5 3 0t3 0');
/**
 * Left and right mirror each other about 12: a leg that ends at 4.5 has its twin at 19.5. Change
 * both sides together, each x becoming 24 less x.
 */
export const Service_131 = circled(
  'M12 8.5a4 4 0 0 1 4 4V16a4 4 0 0 1-8 0v-3.5a4 4 0 0 1 4-4zM12 8.5V20M9.5 9q0-3.5 2.5-3.5T14.5 9',
  'M8 13H4M8 16.5l-3.5 2M8.5 10.5L5 8M16 13h4M16 16.5l3.5 2M15.5 10.5L19 8M10 5.5L8.5 3.5M14 5.5l1.5-2',
);
export const Service_132 = circled(
  'M8 10h6v11H8zM9.5 10V7h3v3M9.5 7h-3M12.5 7h2.5',
  'M17.5 5v.1M19.5 3.5v.1M19.5 7v.1M21.5 5.2v.1',
  'M8 14h6',
);

// Pets
const paw =
  'M12 12c-2 0-4.5 3-4.5 5.5 0 2.5 2.5 2 4.5 2s4.5.5 4.5-2c0-2.5-2.5-5.5-4.5-5.5zM3.5 11a1.6 2 0 1 0 3.2 0 1.6 2 0 0 0-3.2 0M7.6 6.5a1.6 2 0 1 0 3.2 0 1.6 2 0 0 0-3.2 0M13.2 6.5a1.6 2 0 1 0 3.2 0 1.6 2 0 0 0-3.2 0M17.3 11a1.6 2 0 1 0 3.2 0 1.6 2 0 0 0-3.2 0';
const cat = 'M5 4l4 3.5q3-1 6 0L19 4v9q0 7-7 7t-7-7z';
const dog = 'M7 6q5-2 10 0v7q0 7-5 7t-5-7zM7 6q-4-1-4 4 0 3 1.5 4T7 11M17 6q4-1 4 4 0 3-1.5 4T17 11';
export const Service_103 = circled(paw, 'M20 17.5v4M18 19.5h4');
export const Service_104 = circled('M18 3l3 3M19.5 4.5L16 8M10 5l9 9M12.5 7.5L5 15v4h4l7.5-7.5M5 19l-3 3M9 11l2 2M7 13l1.5 1.5');
/**
 * The slash ends on the ring: at 45 degrees a radius of 9 reaches 6.4 to each side of 12, so it
 * runs from 5.6 to 18.4.
 */
export const Service_139 = circled('M3 12a9 9 0 1 0 18 0 9 9 0 0 0-18 0M5.6 5.6l12.8 12.8', 'M7.5 12.5l3.5 3.5L17 9');
export const Service_186 = circled(
  cat,
  'M9.5 11.5v.1M14.5 11.5v.1M12 14v1M12 15q-1 1.5-2.5.8M12 15q1 1.5 2.5.8M3 13.5l3 .5M3 16.5l3-.5M21 13.5l-3 .5M21 16.5l-3-.5',
);
export const Service_187 = circled(dog, 'M10 11v.1M14 11v.1M11 14.5h2l-1 1.2zM12 15.7v1.3');

// Community
export const Service_135 = circled('M12 3v2M9.5 21h5M12 21V9M7 9h10l-1.5-4h-7z', 'M5 12l-1 1M19 12l1 1M8 12v1.5M16 12v1.5');
export const Service_136 = circled(house, 'M12.8 10.5L10 15h4l-2.8 4');
export const Service_137 = circled(
  'M3 14h2q0-4 2-4t2 4q0-4 2-4t2 4q0-4 2-4t2 4h4',
  'M5 5.5h3M16 5.5h3M17.5 4v3',
  'M12 3l-1 2h2l-1 2M7 18l-1 2M12 18v2.5M17 18l1 2',
);
export const Service_144 = circled('M4 11v3h3l7 4V7l-7 4zM7 14l1 5h2.5l-1-4', 'M17 9.5q2 3 0 6M19.5 7.5q3.5 5 0 10');
export const Service_150 = circled(
  'M9 8a3 3 0 1 0 6 0 3 3 0 0 0-6 0M6 20q0-6.5 6-6.5t6 6.5z',
  'M4.5 11.5a2 2 0 1 1 1.5-3.5M19.5 11.5a2 2 0 1 0-1.5-3.5M3 18q0-3.5 2.5-4.5M21 18q0-3.5-2.5-4.5',
);
/**
 * Both side arcs have the same sweep, but the right one is drawn downwards and the left one
 * upwards, so both notches cut inwards. Each side adds up to 3.5 + 3 + 3.5 = 10, the ticket's
 * height.
 */
export const Queue_ticket = circled(
  'M4 7h16v3.5a1.5 1.5 0 0 0 0 3V17H4v-3.5a1.5 1.5 0 0 0 0-3z',
  'M14.5 7v1.5M14.5 11v2M14.5 15.5V17M7.5 10.5h4M7.5 13.5h3',
);
export const More_services = circled('M12 5v14M5 12h14');
/** For the services without a drawing of their own. */
export const Any_service = circled('M12 3l7.5 4.5v9L12 21l-7.5-4.5v-9z', 'M8.5 12l2.5 2.5 4.5-5');

// Services that share the drawing of another
export const Service_169 = Service_201;
