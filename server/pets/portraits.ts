// The pets of the shelter, as somebody has drawn them: from the front, down to the chest.

export interface Fur {
  main: string;
  /** Of ears and patches. */
  dark: string;
  /** Round the mouth and on the chest. */
  light: string;
}
/**
 * Each eye is a rim, a pupil and a glint, with radii 8, 6 and 2 at the usual size. The glint sits
 * up and to the left in both eyes, which mirroring with both() would spoil: at 18 apart the glints
 * are at x -20 and 16.
 */
const eyes = (apart: number, y: number, size = 6) =>
  [-apart, apart]
    .map(
      x =>
        `<circle cx="${x}" cy="${y}" r="${size + 2}" fill="#d3964f"/><circle cx="${x}" cy="${y}" r="${size}" fill="#2b2224"/><circle cx="${x - 2}" cy="${y - 2}" r="${size / 3}" fill="#fff"/>`,
    )
    .join('');
/**
 * Works because the faces are drawn round x = 0: a point at -30 comes out again at 30.
 */
const both = (left: string) => `${left}<g transform="scale(-1 1)">${left}</g>`;
/**
 * Ends at y 96, which the page moves to about 194, below its edge at 180, so the cut stays hidden
 * even when the pet leans.
 */
const chest = ({ main, light }: Fur) =>
  `<path fill="${main}" d="M-62 96q-2-62 62-62t62 62z"/><path fill="${light}" d="M-24 96q0-40 24-40t24 40z"/>`;
const collar =
  '<path fill="none" stroke="#b71e3d" stroke-width="9" stroke-linecap="round" d="M-33 43q33 15 66 0"/><circle cy="56" r="7" fill="#e9b44c"/>';
/**
 * y lies at or just above the lower tip of the nose; the line runs 6 down from there and parts
 * into two curves.
 */
const mouth = (y: number) =>
  `<path fill="none" stroke="#2b2224" stroke-width="3" stroke-linecap="round" d="M0 ${y}v6M0 ${y + 6}q-5 6-11 2M0 ${y + 6}q5 6 11 2"/>`;

/**
 * Later shapes cover earlier ones, so the order counts: ears that stand up come before the head
 * that hides their roots, hanging ones after it, and the eyes last.
 */
const faces = {
  /** With ears that hang down. */
  dog: (fur: Fur) =>
    `${chest(fur)}${collar}<path fill="${fur.main}" d="M0-58c30 0 44 20 44 44S26 42 0 42-44 10-44-14s14-44 44-44z"/>${both(`<path fill="${fur.dark}" d="M-30-50q-26-8-34 20t8 46q14 6 16-16 2-28 10-50z"/>`)}<ellipse cy="16" rx="23" ry="20" fill="${fur.light}"/><path fill="#2b2224" d="M-10 4q10-6 20 0 0 11-10 12T-10 4z"/>${mouth(16)}${eyes(18, -12)}`,
  /** With ears that stand up. */
  hound: (fur: Fur) =>
    `${chest(fur)}${collar}${both(`<path fill="${fur.dark}" d="M-12-46L-40-84q-12 22-4 58z"/>`)}<path fill="${fur.main}" d="M0-56c28 0 42 18 42 42S22 44 0 44-42 10-42-14s14-42 42-42z"/><path fill="${fur.light}" d="M0-40q8 26 20 40 6 40-20 42T-20 0Q-8-14 0-40z"/><path fill="#2b2224" d="M-9 12q9-6 18 0 0 10-9 11t-9-11z"/>${mouth(23)}${eyes(20, -10, 5.5)}`,
  cat: (fur: Fur) =>
    `${chest(fur)}${both(`<path fill="${fur.dark}" d="M-8-46L-42-78q-10 26 0 56z"/><path fill="#e8b7b7" d="M-20-50l-18-18q-3 16 3 30z"/>`)}<path fill="${fur.main}" d="M0-54c32 0 50 18 50 44S28 40 0 40-50 16-50-10s18-44 50-44z"/><path fill="none" stroke="${fur.dark}" stroke-width="5" stroke-linecap="round" d="M0-50v15M-13-47v11M13-47v11"/><ellipse cy="18" rx="20" ry="14" fill="${fur.light}"/><path fill="#c9606b" d="M-6 8h12l-6 7z"/>${mouth(14)}<path stroke="#2b2224" stroke-width="1.6" stroke-linecap="round" opacity=".5" d="M-26 14l-30-5M-26 20l-30 3M26 14l30-5M26 20l30 3"/>${eyes(21, -8, 7)}`,
  // Moved and shrunk to make room for the ears: their tips at y -90 come to -71.
  rabbit: (fur: Fur) =>
    `<g transform="translate(0 10) scale(.9)">${chest(fur)}${both(`<path fill="${fur.main}" d="M-6-40q-10-50-24-50t-12 30 20 36z"/><path fill="#e8b7b7" d="M-14-44q-6-34-15-34t-5 20 12 24z"/>`)}<path fill="${fur.main}" d="M0-48c26 0 42 20 42 44S24 40 0 40-42 20-42-4s16-44 42-44z"/><ellipse cy="16" rx="19" ry="15" fill="${fur.light}"/><path fill="#c9606b" d="M-5 6H5l-5 6z"/>${mouth(11)}<path fill="#fff" d="M-5 22h10v8H-5z"/>${eyes(22, -8)}</g>`,
  bird: (fur: Fur) =>
    `<path fill="${fur.main}" d="M-50 96Q-56 20-30-16q8-34 30-34t30 34q26 36 20 112z"/>${both(`<path fill="${fur.dark}" d="M-50 96q-4-40 10-66 14 30 12 66z"/>`)}<path fill="${fur.light}" d="M0-40q24 0 24 26T0 12t-24-26 24-26z"/><path fill="${fur.dark}" d="M-5-49q-2-24 12-30-4 16 6 30z"/><path fill="#e9b44c" d="M-9-12Q0-22 9-12 8 4 0 10-8 4-9-12z"/>${eyes(15, -20, 5)}`,
};
export type Face = keyof typeof faces;

const grounds = [
  ['#dcefe9', '#c3e0d8'],
  ['#fbe7d6', '#f3d3b8'],
  ['#d5ecf5', '#bcdcea'],
  ['#efe4f1', '#dccbe1'],
] as const;

/** The content of a small page that shows the portrait and fills its frame. */
export function portrait(face: Face, fur: Fur, no: number) {
  // The number has to be whole and not negative: 5 takes the second pair, while -1 finds none and
  // fails here.
  const [wall, light] = grounds[no % grounds.length]!;
  // Gives -4, 0 or 4 degrees in turn; with four grounds, a pairing of lean and colours returns
  // after 12 numbers.
  const lean = (no % 3) * 4 - 4;
  // With slice the drawing fills a frame of another shape; what sticks out is cropped and the
  // middle stays.
  return `<!doctype html><meta name="viewport" content="width=device-width"><style>html,body{margin:0;height:100%;overflow:hidden}svg{display:block;width:100%;height:100%}</style><svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 180" preserveAspectRatio="xMidYMid slice"><path fill="${wall}" d="M0 0h320v180H0z"/><circle cx="160" cy="96" r="86" fill="${light}"/><g transform="translate(160 98) rotate(${lean})">${faces[face](fur)}</g></svg>`;
}
