import type { Feature } from './serve';

// Pictures of places that no photographer has been to yet. Each is a sky, a ground and what stands between them.

const scene = (sky: string, ground: string, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 54"><path fill="${sky}" d="M0 0h96v54H0z"/><circle cx="78" cy="12" r="5" fill="#fff" opacity=".8"/><path fill="${ground}" d="M0 40q48-9 96 0v14H0z"/>${inside}</svg>`;
const palm = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><path fill="none" stroke="#7d5a35" stroke-width="2.4" stroke-linecap="round" d="M0 22q3-11 1-22"/><path fill="#2f7d70" d="M1 0q-11-6-14 4 7-4 14-3-7 4-6 10 4-6 6-9 3 5 7 8 0-7-6-9 7-1 14 4Q13-7 1 0z"/></g>`;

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
};

/** The address of a drawing. */
export const drawn = (name: keyof typeof drawings & string) => `/drawings/${encodeURIComponent(name)}.svg`;

export const pages: Feature['pages'] = {
  '/drawings/*': ({ path }) => {
    const drawing = new Map(Object.entries(drawings)).get(path.slice('/drawings/'.length).replace('.svg', ''));
    return drawing ? { type: 'image/svg+xml', body: drawing, headers: { 'cache-control': 'max-age=86400' } } : { status: 404, body: '' };
  },
};
