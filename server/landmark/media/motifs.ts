// What the drawn photos are put together from. Each thing stands on its foot, at the point where it is put.

const put =
  (drawing: string) =>
  (x: number, y: number, size = 1) =>
    `<g transform="translate(${x} ${y}) scale(${size})">${drawing}</g>`;

/**
 * Draws a figure about 23 high and 12 wide. The head is two circles: one of radius 4.2 in the
 * given colour, then a smaller face set 0.6 lower, so the colour shows as a rim that is 1.9 thick
 * on top and 0.7 below. The face has to come second or it would be hidden.
 */
const person = (dress: string, head: string) =>
  put(
    `<path fill="${dress}" d="M-6 0q0-17 6-17t6 17z"/><circle cy="-19" r="4.2" fill="${head}"/><circle cy="-18.400" r="2.900" fill="#a86f4a"/>`,
  );
export const man = person('#ffffff', '#f3e9e2');
export const woman = person('#7d0c22', '#7d0c22');
export const guide = person('#2f6f9d', '#43302a');
export const girl = person('#3f8f8a', '#43302a');
export const boy = person('#e9b44c', '#43302a');

/**
 * The second subpath starts at x -14 and is cut out by the even-odd rule, which leaves an opening
 * 28 wide and 40 high. Whatever is drawn before the frame shows through it.
 */
export const frame = put(
  '<path fill="#d99a2b" fill-rule="evenodd" d="M-20 0v-46h40V0zm6 0h28v-40h-28z"/><path fill="#f3d48a" d="M-18-44h36v2h-36zM-18-40h2V0h-2zM16-40h2V0h-2z"/>',
);
/**
 * Takes two calls: the first fixes the colour of windows and door, which differs by hour, the
 * second puts the tower somewhere, as in tower(light)(22, 62, 0.9).
 */
export const tower = (light: string) =>
  put(
    `<path fill="#e6cba8" d="M-7 0v-34H7V0z"/><path fill="#a37a52" d="M-8.500-37h17v3h-17z"/><path fill="${light}" d="M-4.500-31h3v10h-3zM1.500-31h3v10h-3zM-2-8h4v8h-4z"/>`,
  );
export const house = (light: string) =>
  put(
    `<path fill="#d9b98f" d="M-14 0v-17h28V0z"/><path fill="#a37a52" d="M-15-19h30v3h-30z"/><path fill="${light}" d="M-9-11h4v5h-4zM5-11h4v5H5z"/><path fill="#7d5a35" d="M-2.500 0v-9h5v9z"/>`,
  );
/**
 * Reaches from -70 to 70, so at size 1 in the middle of a photo, which is 100 wide, it runs off
 * both sides. At size 0.7 and x 50 it goes from 1 to 99 and fits.
 */
export const skyline = (light: string) =>
  put(
    `<path fill="#7f9cab" d="M-70 0v-13h11v-9h9V0zM-48 0v-18h10v-7h9v9h7V0zM-20 0v-30h8l3-8 3 8V0zM-4 0v-16h11v-12h9v12h7V0zM26 0v-35h10v8h7V0zM46 0v-14h12v-9h12V0z"/><path fill="${light}" d="M-56-18h2v3h-2zM-35-20h2v3h-2zM-14-25h2v3h-2zM-14-18h2v3h-2zM10-23h2v3h-2zM30-30h2v3h-2zM30-22h2v3h-2zM52-10h2v3h-2z"/>`,
  );
export const palm = put(
  '<path fill="none" stroke="#7d5a35" stroke-width="2.400" stroke-linecap="round" d="M0 0q3-12 1-24"/><path transform="translate(0 -24) scale(1.300)" fill="#2f7d70" d="M1 0q-11-6-14 4 7-4 14-3-7 4-6 10 4-6 6-9 3 5 7 8 0-7-6-9 7-1 14 4Q13-7 1 0z"/>',
);
export const tree = put(
  '<path stroke="#7d5a35" stroke-width="2.400" d="M0 0v-14"/><circle cy="-20" r="10" fill="#4f9468"/><circle cx="6" cy="-15" r="6.500" fill="#3f8459"/>',
);
/**
 * Five petals, one drawing turned about the heart at (0, -21) in steps of 72 degrees. The heart
 * comes last to cover the inner ends, which meet there.
 */
export const flower = (colour: string) =>
  put(
    `<path fill="none" stroke="#3f8459" stroke-width="2" d="M0 0v-18M0-5q7-1 8-7-7 0-8 7"/>${[0, 72, 144, 216, 288].map(turn => `<ellipse transform="rotate(${turn} 0 -21)" cy="-26" rx="3" ry="5" fill="${colour}"/>`).join('')}<circle cy="-21" r="2.600" fill="#e9b44c"/>`,
  );
export const fountain = put(
  '<path fill="#5fb0c0" d="M-25-2q25-9 50 0-25 10-50 0z"/><path fill="none" stroke="#eaf7fb" stroke-width="1.800" stroke-linecap="round" d="M0-3v-27M0-28q-11 3-14 24M0-28q11 3 14 24M0-24q-5 4-6 20M0-24q5 4 6 20"/>',
);
export const dhow = put(
  '<path fill="#7d5a35" d="M-21-8h37l8-6-6 14h-32z"/><path stroke="#5b3f22" stroke-width="1.800" d="M-2-8v-32"/><path fill="#fff" d="M0-39q17 7 19 27H0z"/><path fill="#9a102a" d="M-4-34Q-15-26-17-12h13z"/>',
);
/** Its planks are not on yet. */
export const ribs = put(
  '<path fill="none" stroke="#a37a52" stroke-width="2" d="M-24-12q24 14 48-2M-17-19q1 14 7 18M-6-20q0 14 4 20M6-20q0 14-2 20M17-20q-1 14-9 18"/><path stroke="#5b3f22" stroke-width="2.400" stroke-linecap="round" d="M-22-2H20M-16-2v5M14-2v5"/>',
);
/**
 * Its top is 16 above the foot. Something standing on it needs a y smaller by 16 times the size: a
 * plinth at y 64 with size 1.2 ends at 44.8, and the jar on it is put at 45.
 */
export const plinth = put('<path fill="#fff" d="M-10 0v-14h20V0z"/><path fill="#e6dccf" d="M-12-16h24v3h-24z"/>');
export const jar = put(
  '<path fill="#3f8f8a" d="M-4-20h8l-1.500 4q7 4 5 10-2 6-5 6h-5q-3 0-5-6-2-6 5-10z"/><path fill="#cfeaf2" d="M-7-9h14v2H-7z"/>',
);
export const pot = put(
  '<path fill="#d99a2b" d="M-6 0q-4-9 1-15h8q5 6 2 15zM6-13l8-5-5 10zM-3-16h5l-2.500-6z"/><path fill="none" stroke="#d99a2b" stroke-width="2" d="M-6-12q-8 2-3 9"/>',
);
/**
 * Turned about the foot in a group of its own, so put can still move and scale the oud as it does
 * the rest.
 */
export const oud = put(
  '<g transform="rotate(38)"><path fill="#a37a52" d="M0-18q9 5 9 12a9 8 0 0 1-18 0q0-7 9-12z"/><path stroke="#5b3f22" stroke-width="2.400" d="M0-17v-14l4-3"/><circle cy="-7" r="2.600" fill="#43302a"/></g>',
);
export const drum = put(
  '<path fill="#9a102a" d="M-8-13H8L4 0h-8z"/><ellipse cy="-13" rx="8" ry="2.600" fill="#f3e3cf"/><path fill="none" stroke="#e9b44c" stroke-width="1.200" d="M-7-10L0-2l7-8"/>',
);
export const telescope = put(
  '<path stroke="#43302a" stroke-width="2" stroke-linecap="round" d="M0-18L-7 0M0-18L7 0M0-18V0"/><path stroke="#2f6f9d" stroke-width="6" d="M-11-17L9-25"/><path stroke="#e9b44c" stroke-width="6" d="M6-23.800L10-25.400"/>',
);
export const bench = put(
  '<path fill="none" stroke="#7d5a35" stroke-width="2.600" stroke-linecap="round" d="M-15-8h30M-15-14h30M-11-14V0M11-14V0"/>',
);
export const easel = put(
  '<path stroke="#7d5a35" stroke-width="2" stroke-linecap="round" d="M-6-24L-10 0M6-24L10 0"/><path fill="#fff" d="M-10-27h20v17h-20z"/><path fill="#d99a2b" fill-rule="evenodd" d="M-5-13v-10H5v10zm2 0h6v-8h-6z"/>',
);
export const camera = put(
  '<path stroke="#43302a" stroke-width="2" stroke-linecap="round" d="M0-16L-7 0M0-16L7 0"/><path fill="#43302a" d="M-9-28h5l2-3h5l2 3h4v12H-9z"/><circle cy="-22" r="4" fill="#cfeaf2"/>',
);
/**
 * The point is the lower end of the string; the balloon itself floats 17.5 to 32.5 above it.
 */
export const balloon = (colour: string) =>
  put(`<path stroke="#8f878a" stroke-width=".8" d="M0 0v-18"/><ellipse cy="-25" rx="6" ry="7.500" fill="${colour}"/>`);
/**
 * The body ends 1 above the point and the cord goes up to 30, so the y given is that of the
 * underside, not of what the lantern hangs from. The faint glow is drawn before the body to lie
 * behind it.
 */
export const lantern = put(
  '<path stroke="#5b3f22" stroke-width="1" d="M0-30v10"/><circle cy="-11" r="13" fill="#ffd977" opacity=".25"/><path fill="#d99a2b" d="M-4-20h8l2 4H-6zM-5-4H5l-2 3h-6z"/><path fill="#ffe9b8" d="M-5-16H5v12H-5z"/><path stroke="#d99a2b" stroke-width="1" d="M0-16v12"/>',
);
/**
 * Unlike the things with a foot, this one is centred on its point. Twelve rays, 30 degrees apart,
 * run from 4 to 12 units out, which size 2 makes 8 to 24.
 */
export const burst = (colour: string) =>
  put(
    `<g stroke="${colour}" stroke-width="1.600" stroke-linecap="round">${Array.from({ length: 12 }, (_, i) => `<path transform="rotate(${i * 30})" d="M0-4v-8"/>`).join('')}</g>`,
  );
export const birds = put(
  '<path fill="none" stroke="#5b5558" stroke-width="1.400" stroke-linecap="round" d="M-12 0q3-4 6 0 3-4 6 0M4-8q3-4 6 0 3-4 6 0"/>',
);
export const stall = put(
  '<path fill="#fff" d="M-18-28h36v8h-36z"/><path fill="#b71e3d" d="M-18-28h7v8h-7zM-4-28h7v8h-7zM10-28h8v8h-8z"/><path fill="#a37a52" d="M-17-12h34V0h-34zM-17-20h2v8h-2zM15-20h2v8h-2z"/><path fill="#e9b44c" d="M-12-12a4 4 0 0 1 8 0z"/><path fill="#4f9468" d="M0-12a4 4 0 0 1 8 0z"/>',
);
export const cat = put(
  '<path fill="#5b5558" d="M-7 0q-1-11 5-12l-1-6 3 2 3-2v5q5 4 4 13z"/><path fill="none" stroke="#5b5558" stroke-width="2" stroke-linecap="round" d="M6-1q7 0 6-8"/>',
);
/** What stands before the windows of the deck, high above all. */
export const windows =
  '<path fill="none" stroke="#d99a2b" stroke-width="2.600" d="M-5 6h110M18 6v62M50 6v62M82 6v62"/><path fill="#d99a2b" d="M-5 67h110v3H-5z"/><path fill="#8f7a66" d="M-5 70h110v20H-5z"/>';
/**
 * A plain text for a fixed place in the picture, not made with put. One town photo lowers the
 * water by replacing 'M-5 56' with 'M-5 62' in it, so rewriting the start of this path would leave
 * that photo's sea at the old height without an error.
 */
export const sea =
  '<path fill="#5fb0c0" d="M-5 56h110v30H-5z"/><path stroke="#cfeaf2" stroke-width="1.200" stroke-linecap="round" d="M10 64h12M60 62h14M34 70h12M78 71h10"/>';
/** Straight down: streets, roofs, and the shoes of whoever dares. */
export const below =
  '<path fill="#cdbfa9" d="M-5-5h110v95H-5z"/><path fill="#8d8689" d="M-5 30h110v9H-5zM58-5h9v95h-9z"/><path stroke="#fff" stroke-width="1" stroke-dasharray="4 4" d="M-5 34.500h110M62.500-5v95"/><path fill="#b98f68" d="M6 4h18v18H6zM30 8h20v14H30zM74 6h18v16H74zM8 46h22v20H8zM74 48h16v24H74z"/><path fill="#b71e3d" d="M20 31h7v3h-7z"/><path fill="#e9b44c" d="M63 16h3v7h-3z"/><path fill="none" stroke="#fff" stroke-width="2" opacity=".7" d="M-5 2h110M-5 76h110M34-5v95"/><path fill="#43302a" d="M39 80q-3-15 2-19 6 3 4 19zM51 80q-2-16 4-19 5 4 2 19z"/>';
