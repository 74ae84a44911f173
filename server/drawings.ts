/*
 * Builds a set of small SVG pictures as strings when the module loads, and serves them by name.
 * scene and room return whole documents with the background already painted, and their last
 * argument is the markup that goes on top; palm, tree and water are fragments that need one of
 * these two around them. The pictures share one space of 96 by 54 units, a shape of 16 to 9, so a
 * fragment fits into any of them. drawingUrl turns a name into an address and the route turns it
 * back, so the two must agree on prefix and ending.
 */
import type { Feature } from './serve';

// Pictures of places that no photographer has been to yet. Each is a sky, a ground and what stands between them.

const scene = (sky: string, ground: string, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 54"><path fill="${sky}" d="M0 0h96v54H0z"/><circle cx="82" cy="12" r="5" fill="#fff" opacity=".8"/><path fill="${ground}" d="M0 40q48-9 96 0v14H0z"/>${inside}</svg>`;
/** Indoors there is no sky. */
const room = (wall: string, floor: string, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 54"><path fill="${wall}" d="M0 0h96v54H0z"/><path fill="${floor}" d="M0 42h96v12H0z"/>${inside}</svg>`;
/**
 * Drawn around its own origin and then moved, so x and y place the crown, not the foot. The trunk
 * ends 22 lower: palm(24, 22) stands at (24, 44), which is on the ground, whose edge lies at about
 * 36.6 there. To keep a palm from floating, y + 22 has to be below that edge. The leaves reach 13
 * to the left and 16 to the right, so palms at 24 and 46 overlap, and the later one is on top. The
 * trunk is painted first so that the leaves cover its upper end.
 */
const palm = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><path fill="none" stroke="#7d5a35" stroke-width="2.4" stroke-linecap="round" d="M0 22q3-11 1-22"/><path fill="#2f7d70" d="M1 0q-11-6-14 4 7-4 14-3-7 4-6 10 4-6 6-9 3 5 7 8 0-7-6-9 7-1 14 4Q13-7 1 0z"/></g>`;

/**
 * Here x and y are the middle of the larger circle, and the numbers are worked out in place
 * instead of moving a group. The trunk runs from y + 6 to y + 24; its top lies inside the circle
 * of radius 9, which is painted over it. The second, darker circle reaches 11 to the right of x.
 * So a tree takes up x - 9 to x + 11: tree(9, 20) begins exactly at the left edge, 0, and tree(85,
 * 22) ends exactly at the right edge, 96. Values further out would be cut off.
 */
const tree = (x: number, y: number) =>
  `<path stroke="#7d5a35" stroke-width="2.4" d="M${x} ${y + 6}v18"/><circle cx="${x}" cy="${y}" r="9" fill="#4f9468"/><circle cx="${x + 5}" cy="${y + 5}" r="6" fill="#3f8459"/>`;
/** Two trees that carry their fruit. */
const orchard = (fruit: string) =>
  scene(
    '#d6ece0',
    '#a9cfa4',
    [
      [35, 22],
      [61, 25],
    ]
      .map(
        ([x, y]) =>
          `<path stroke="#7d5a35" stroke-width="3.6" d="M${x} ${y! + 8}v18"/><circle cx="${x}" cy="${y}" r="12" fill="#4f9468"/>${[
            [-7, -3],
            [1, -8],
            [7, 0],
            [-2, 5],
          ]
            .map(([right, down]) => `<circle cx="${x! + right!}" cy="${y! + down!}" r="2.8" fill="${fruit}"/>`)
            .join('')}`,
      )
      .join(''),
  );
/**
 * A lake at a fixed place, from 8 to 88 across and from 34 to 51 down, with three light ripples on
 * it. In the middle the ground's edge is at 35.5, so the water covers it there and touches the
 * sky. It is opaque and has to come first in a scene's markup, or it would hide the boats and the
 * bird's legs. Like the helpers above, it must be defined before the drawings: their templates are
 * filled in while the module loads, and a const can't be read before its own line has run.
 */
const water =
  '<path fill="#5fb0c0" d="M8 42q8-8 40-8t40 8q-6 9-40 9T8 42z"/><path stroke="#cfeaf2" stroke-width="1.2" stroke-linecap="round" d="M22 44h8M62 46h10M40 48h6"/>';

// oxfmt-ignore
const drawings: Record<string, string> = {
  beach: scene('#cfeaf2', '#ecd3a6', `<path fill="#5fb0c0" d="M0 32h96v7q-48-8-96 2z"/><path stroke="#b71e3d" stroke-width="2" d="M30 48V26"/><path fill="#b71e3d" d="M14 28q16-18 32 0z"/><path fill="#fff" d="M24 28q6-14 12 0z"/>`),
  chalet: scene('#cfeaf2', '#ecd3a6', `<path fill="#5fb0c0" d="M0 32h96v7q-48-8-96 2z"/><path fill="#fff" d="M34 44V28l16-10 16 10v16z"/><path fill="#9a102a" d="M29 29l21-14 21 14-3 3-18-12-18 12z"/><path fill="#9a102a" d="M46 33h8v11h-8z"/>${palm(82, 24)}`),
  palms: scene('#d6ece0', '#a9cfa4', palm(24, 22) + palm(46, 18) + palm(70, 23)),
  grill: scene('#fbdcc9', '#c98f62', '<path fill="#4a3a3d" d="M30 26h36q-2 13-18 13T30 26z"/><path stroke="#4a3a3d" stroke-width="2.6" stroke-linecap="round" d="M40 38l-5 12M56 38l5 12"/><path fill="none" stroke="#b71e3d" stroke-width="2.4" stroke-linecap="round" d="M42 20q-3-4 0-8M54 20q-3-4 0-8"/>'),
  play: scene('#d5ecf5', '#f3cbc1', '<path fill="none" stroke="#b71e3d" stroke-width="3" stroke-linecap="round" d="M34 46V18h14v28"/><path fill="none" stroke="#e9b44c" stroke-width="5" stroke-linecap="round" d="M50 20q6 18 22 24"/><path stroke="#b71e3d" stroke-width="2" d="M34 26h14M34 34h14"/>'),
  sport: scene('#d5ecf5', '#ecd3a6', '<path fill="none" stroke="#fff" stroke-width="1.6" d="M18 22h60M18 27h60M18 32h60M28 22v10M40 22v10M52 22v10M64 22v10"/><path stroke="#7d5a35" stroke-width="2.4" d="M18 18v26M78 18v26"/><circle cx="48" cy="12" r="5" fill="#e9b44c"/>'),
  stage: scene('#e3dcec', '#b9aac6', '<path fill="#fff" d="M22 42q0-26 26-26t26 26z"/><path fill="#9a102a" d="M28 42q0-20 20-20t20 20z"/><path fill="#fbe7d6" d="M38 42q0-10 10-10t10 10z"/><path stroke="#7a6a8a" stroke-width="2" d="M14 47h68M10 51h76"/>'),
  café: scene('#fbe7d6', '#d9a777', '<path fill="#fff" d="M34 22h24v12a9 9 0 0 1-9 9h-6a9 9 0 0 1-9-9z"/><path fill="none" stroke="#fff" stroke-width="3" d="M58 25h3a5 5 0 0 1 0 10h-3"/><path fill="none" stroke="#9a102a" stroke-width="2" stroke-linecap="round" d="M42 17q-3-4 0-8M50 17q-3-4 0-8"/>'),
  smart: scene('#dcefe9', '#a9cfa4', '<path fill="#2f6f9d" d="M30 16h30l6 16H24z"/><path stroke="#cfeaf2" stroke-width="1.2" d="M27 24h36M40 16l-3 16M50 16l3 16"/><path stroke="#4a3a3d" stroke-width="3" d="M45 32v14"/>'),
  seats: scene('#d6ece0', '#a9cfa4', `<path fill="none" stroke="#7d5a35" stroke-width="3" stroke-linecap="round" d="M32 36h28M32 30h28M35 36v9M57 36v9"/>${palm(74, 20)}`),
  juice: scene('#fbe7d6', '#f0c98a', '<path fill="#fff" opacity=".75" d="M36 16h24l-4 30H40z"/><path fill="#f08a4b" d="M37.500 24h21l-2.600 20H40.200z"/><path fill="none" stroke="#b71e3d" stroke-width="2.400" stroke-linecap="round" d="M50 30l6-24h6"/><circle cx="70" cy="41" r="6" fill="#e9b44c"/><path fill="#4f9468" d="M70 35q4-5 8-3-2 4-8 3z"/>'),
  bicycles: scene('#d5ecf5', '#a9cfa4', '<path fill="none" stroke="#43302a" stroke-width="2.400" d="M25 37a9 9 0 1 0 18 0 9 9 0 1 0-18 0M55 37a9 9 0 1 0 18 0 9 9 0 1 0-18 0"/><path fill="none" stroke="#b71e3d" stroke-width="2.600" stroke-linecap="round" stroke-linejoin="round" d="M34 37l8-16h16l-10 16H34l6-13M64 37l-7-20h6M36 21h8"/>'),
  track: scene('#fbdcc9', '#a9cfa4', '<path fill="#b98f68" d="M0 46q48-14 96 0v8H0z"/><path fill="none" stroke="#fff" stroke-width="1.200" d="M0 50q48-14 96 0"/><circle cx="51" cy="12" r="4.500" fill="#a86f4a"/><path fill="none" stroke="#9a102a" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" d="M49 20l-4 11"/><path fill="none" stroke="#43302a" stroke-width="3.200" stroke-linecap="round" stroke-linejoin="round" d="M45 31l9 5-3 9M45 32l-5 7-9-1M49 21l8 5 5-4M48 21l-9 2-2 6"/>'),
  picnic: scene('#d6ece0', '#a9cfa4', `${tree(20, 16)}<path fill="#fff" d="M34 40h40l8 10H28z"/><path stroke="#b71e3d" stroke-width="2" d="M42 40l-4 10M54 40v10M66 40l4 10M31 45h48"/><path fill="#a37a52" d="M48 30h20l-2 12H50z"/><path fill="none" stroke="#7d5a35" stroke-width="2" d="M50 30q8-14 16 0"/>`),
  // Parks and sights.
  garden: scene('#d6ece0', '#a9cfa4', `${tree(22, 18)}${tree(40, 24)}${tree(76, 20)}<path fill="none" stroke="#f3e3cf" stroke-width="4" d="M50 54q-2-8 6-12t2-8"/>`),
  lake: scene('#cfeaf2', '#a9cfa4', `${water}${tree(9, 20)}${tree(85, 22)}`),
  boats: scene('#cfeaf2', '#a9cfa4', `${water}${tree(12, 20)}<path fill="#b71e3d" d="M32 40h22l-4 6H36z"/><path stroke="#7d5a35" stroke-width="1.6" d="M38 34l8 12"/><path fill="#e9b44c" d="M58 36h18l-3 5H61z"/>`),
  heron: scene('#fbe7d6', '#b9cfa0', `${water}<path fill="none" stroke="#5b5558" stroke-width="1.4" d="M44 36v12M50 36v12"/><path fill="#fff" d="M34 33q4-9 14-9 4 0 5-6 1-5 6-5l9 3-8 1q2 15-10 18-8 1-16-2z"/><path fill="#e9b44c" d="M60 14l9 2-8 1z"/><path stroke="#7f9a5a" stroke-width="1.6" d="M76 46V28M80 46V32M72 46V34"/>`),
  frame: scene('#cfeaf2', '#ecd3a6', '<path fill="#bcd0d8" d="M0 40V28h8v-6h8v10h8v-5h10v13zM96 40V26h-8v-5h-8v10h-8v-4h-8v13z"/><path fill="#d99a2b" d="M32 6h32v38H32zm6 6v32h20V12z" fill-rule="evenodd"/><path fill="#f3d48a" d="M34 8h28v2H34zM34 12h2v32h-2zM60 12h2v32h-2z"/>'),
  dhow: scene('#cfeaf2', '#5fb0c0', '<path fill="#7d5a35" d="M20 38h54l8-6-6 13H28z"/><path stroke="#5b3f22" stroke-width="2" d="M46 38V10"/><path fill="#fff" d="M48 10q22 8 24 24H48z"/><path fill="#f3e3cf" d="M44 16q-12 8-14 18h14z"/>'),
  glasshouse: scene('#d6ece0', '#a9cfa4', `${tree(9, 24)}${tree(85, 24)}<path fill="#bfe0dc" d="M22 44V34a26 22 0 0 1 52 0v10z"/><path fill="none" stroke="#fff" stroke-width="1.8" d="M35 44V16M48 44V12M61 44V16M22 32h52"/><path fill="#3f8f8a" d="M20 42h56v4H20z"/>`),

  // What the landmark does for its visitors.
  group: scene('#cfeaf2', '#ecd3a6', [[26, 26, '#b71e3d'], [48, 22, '#3f8f8a'], [70, 26, '#e9b44c']].map(([x, y, shirt]) => `<circle cx="${x}" cy="${y}" r="5.500" fill="#a37a52"/><path fill="${shirt}" d="M${Number(x) - 9} 48V${Number(y) + 16}a9 9 0 0 1 18 0v${32 - Number(y)}z"/>`).join('')),
  camera: scene('#e3dcec', '#b9aac6', '<path fill="#4a3a3d" d="M26 18h10l4-6h16l4 6h10v26H26z"/><circle cx="48" cy="30" r="10" fill="#cfeaf2"/><circle cx="48" cy="30" r="5.500" fill="#2f6f9d"/><circle cx="64" cy="23" r="2" fill="#e9b44c"/>'),
  umbrella: scene('#dcefe9', '#b3d5d1', '<path fill="#b71e3d" d="M24 30a24 22 0 0 1 48 0q-6-5-12 0-6-5-12 0-6-5-12 0-6-5-12 0z"/><path fill="none" stroke="#4a3a3d" stroke-width="2.600" stroke-linecap="round" d="M48 8v32a5 5 0 0 0 10 0"/>'),
  wheelchair: scene('#d6ece0', '#a9cfa4', '<circle cx="45" cy="36" r="10.500" fill="none" stroke="#2f6f9d" stroke-width="3"/><path fill="none" stroke="#2f6f9d" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="M34 14h6l2 16h16l4 14h6M42 22h14"/>'),

  // In the themed park.
  onion: orchard('#f8ecdc'), citron: orchard('#f3d048'), cucumber: orchard('#a8d08a'), sidra: orchard('#c9822b'), grapes: orchard('#6d3a7d'), lentil: orchard('#d9a777'),
  basil: orchard('#d8efd0'), blackseed: orchard('#333333'), ginger: orchard('#e6cba8'), pomegranate: orchard('#b71e3d'), banana: orchard('#f0cf4a'), fig: orchard('#5c3566'), olives: orchard('#8a8f3a'),
  cave: scene('#fbe7d6', '#d9a777', '<path fill="#a37a52" d="M14 46q2-26 20-30 14-10 30 0 16 4 20 30z"/><path fill="#43302a" d="M36 46V34a12 12 0 0 1 24 0v12z"/><path fill="#e9b44c" d="M47 30l1.500 3.500 3.500 1.500-3.500 1.500L47 40l-1.500-3.500L42 35l3.500-1.500z"/>'),
  toilets: scene('#dcefe9', '#b3d5d1', '<rect x="29" y="12" width="38" height="30" rx="5" fill="#3f8f8a"/><path stroke="#fff" stroke-width="1.600" d="M48 17v20"/><circle cx="39" cy="20" r="2.800" fill="#fff"/><path fill="#fff" d="M35.500 24h7v7h-1.500v6h-4v-6h-1.500zM57 24l4 8h-2v5h-4v-5h-2z"/><circle cx="57" cy="20" r="2.800" fill="#fff"/>'),
  gate: scene('#d6ece0', '#a9cfa4', `${tree(9, 24)}${tree(85, 24)}<path fill="#b71e3d" d="M28 46V18l20-10 20 10v28H58V30a10 10 0 0 0-20 0v16z"/>`),
  parking: scene('#e0e6ea', '#8d8689', '<rect x="33" y="8" width="30" height="30" rx="6" fill="#2f6f9d"/><path fill="none" stroke="#fff" stroke-width="4" d="M43 33V14h6a5.500 5.500 0 0 1 0 11h-6"/>'),
  office: scene('#cfeaf2', '#b9cfa0', '<path fill="#fff" d="M28 18h40v27H28z"/><path fill="#9a102a" d="M25 13h46v6H25z"/><path fill="#9ccac6" d="M33 24h8v7h-8zM55 24h8v7h-8z"/><path fill="#7d0c22" d="M44 45V31h8v14z"/>'),
  mosque: scene('#fbe7d6', '#b9cfa0', '<path fill="#fff" d="M24 30h38v16H24zM68 16h6v30h-6z"/><path fill="#3f8f8a" d="M27 30a16 16 0 0 1 32 0zM67 16l4-8 4 8z"/><path fill="#7d5a35" d="M38 46v-7a5 5 0 0 1 10 0v7z"/>'),

  // What people build and furnish their homes with.
  bricks: scene('#fbe7d6', '#d9b98e', `<path fill="#c7705e" d="M20 38h15v8H20zM37 38h15v8H37zM54 38h15v8H54zM28.500 28h15v8h-15zM45.500 28h15v8h-15zM37 18h15v8H37z"/><path fill="#d98a78" d="M20 38h15v3H20zM37 38h15v3H37zM54 38h15v3H54zM28.500 28h15v3h-15zM45.500 28h15v3h-15zM37 18h15v3H37z"/><path fill="#8d8689" d="M62 20l14 6-7 8z"/><path fill="none" stroke="#7d5a35" stroke-width="3.200" stroke-linecap="round" d="M62 20l-5-6"/>`),
  paints: room('#dcefe9', '#b3d5d1', '<path fill="#8d8689" d="M26 24h24v20q-12 5-24 0z"/><path fill="#b71e3d" d="M26 30q12 5 24 0v14q-12 5-24 0z"/><ellipse cx="38" cy="24" rx="12" ry="3.600" fill="#d94f68"/><path fill="none" stroke="#5b5558" stroke-width="1.400" d="M26 24q12-16 24 0"/><rect x="56" y="10" width="22" height="9" rx="3" fill="#e9b44c"/><path fill="none" stroke="#5b5558" stroke-width="2" d="M78 14.500h4v9H67v6"/><path stroke="#7d5a35" stroke-width="4" stroke-linecap="round" d="M67 32v10"/>'),
  tiles: room('#efe4f1', '#dccbe1', [0, 1, 2, 3].flatMap(row => [0, 1, 2, 3, 4].map(column => `<path fill="${(row + column) % 2 ? '#fff' : '#3f8f8a'}" d="M${23 + column * 10} ${9 + row * 10}h9v9h-9z"/>`)).join('')),
  kitchen: room('#d5ecf5', '#d9b98e', '<path fill="#fff" d="M18 8h22v12H18zM56 8h22v12H56z"/><path fill="#9a102a" d="M18 28h60v3H18z"/><path fill="#fff" d="M18 31h60v15H18z"/><path fill="#5b5558" d="M38 31h20v15H38z"/><path fill="#e9b44c" d="M41 35h14v8H41z"/><path stroke="#9a102a" stroke-width="1.400" stroke-linecap="round" d="M29 17v-5M67 17v-5M33 35v5M63 35v5"/><path fill="#8d8689" d="M42 22h12v6H42z"/><path stroke="#8d8689" stroke-width="2" stroke-linecap="round" d="M54 24h5"/>'),
  lamps: room('#4a3f5c', '#3b3149', '<path fill="#f3d48a" opacity=".35" d="M36 27h24l14 20H22z"/><path stroke="#e6cba8" stroke-width="1.400" d="M48 0v14"/><path fill="#b71e3d" d="M48 12q12 2 13 15H35q1-13 13-15z"/><circle cx="48" cy="28" r="4" fill="#fff3c9"/>'),
  sofa: room('#f8ecdc', '#d9b98e', '<path fill="#9a102a" d="M24 20q0-5 5-5h38q5 0 5 5v14H24z"/><path fill="#b71e3d" d="M18 27q0-4 4.500-4t4.500 4v7h42v-7q0-4 4.500-4t4.500 4v15H18z"/><path fill="#e9b44c" d="M32 24h10v10H32z"/><path stroke="#7d5a35" stroke-width="2.600" d="M24 42v5M72 42v5"/>'),
  cooling: room('#e0efed', '#cfeaf2', '<rect x="22" y="10" width="52" height="16" rx="4" fill="#fff"/><path fill="#bcd0d8" d="M26 20h44v3H26z"/><circle cx="68" cy="15" r="1.600" fill="#3f8f8a"/><path fill="none" stroke="#2f6f9d" stroke-width="2.400" stroke-linecap="round" d="M34 30q-4 4 0 8t0 8M48 30q-4 4 0 8t0 8M62 30q-4 4 0 8t0 8"/>'),
  lift: room('#e0e6ea', '#b9aac6', '<path fill="#8d8689" d="M28 6h40v41H28z"/><path fill="#e0efed" d="M32 12h15v35H32zM49 12h15v35H49z"/><path fill="#b71e3d" d="M74 22l4-6 4 6zM74 28l4 6 4-6z"/><path fill="#e9b44c" d="M42 8h12v2.400H42z"/>'),
};

/** The address of a drawing. */
export const drawingUrl = (name: keyof typeof drawings & string) => `/drawings/${encodeURIComponent(name)}.svg`;

/**
 * The star stands for the name with its ending. The prefix is written out here, in drawingUrl and
 * in the cut below, so the three change together. drawingUrl percent-encodes the name, which
 * matters for café, where the é is not plain ASCII; the lookup doesn't decode, so the path has to
 * arrive decoded for that picture to be found. The other names are plain letters and read the same
 * either way.
 */
export const pages: Feature['pages'] = {
  '/drawings/*': ({ path }) => {
    // '/drawings/beach.svg' loses its first ten characters and its ending, which leaves 'beach'.
    // The Map contains the listed drawings and nothing else, whereas the plain object would answer
    // a name like 'constructor' with something inherited that isn't a picture. It is built anew
    // for each request, which costs little at this size. Only the first '.svg' is taken out, so a
    // drawing's own name must not contain one, and an address without the ending finds the same
    // picture.
    const drawing = new Map(Object.entries(drawings)).get(path.slice('/drawings/'.length).replace('.svg', ''));
    // The drawing goes out as it is, because scene and room have already wrapped it in an svg
    // element with its namespace. The type tells a browser to treat the text as a picture, which
    // it needs in an img element. Copies may be kept for 86400 seconds, one day, so a redrawn
    // picture under an old name can take that long to reach everyone; a new name shows at once. An
    // unknown name gives an empty 404 that asks for no caching.
    return drawing ? { type: 'image/svg+xml', body: drawing, headers: { 'cache-control': 'max-age=86400' } } : { status: 404, body: '' };
  },
};
