import type { Feature } from '../../serve';

// Photos of the landmark, drawn until a photographer has been there: something to see, at some hour, from nearer or further.

/** Sky, what lies below it, the sun or the moon, and the light in windows. */
const hours = [
  ['#cfeaf2', '#ecd3a6', '#fff6d8', '#9cc3d4'],
  ['#fbdcc9', '#d9a777', '#f08a4b', '#ffe9b8'],
  ['#34395f', '#4b4468', '#f3ecd2', '#ffd977'],
  ['#d5ecf5', '#bcd3a2', '#ffffff', '#9cc3d4'],
  ['#f7e3ea', '#cfb09a', '#e9b44c', '#fff1c9'],
] as const;
/** What the camera takes in. */
const views = ['0 0 96 54', '10 3 76 43', '-14 -4 96 54', '12 1 80 45', '12 -2 96 54'];

const frame =
  '<path fill="#d99a2b" fill-rule="evenodd" d="M32 5h32v41H32zm6 6v35h20V11z"/><path fill="#f3d48a" d="M34 7h28v2H34zM34 11h2v35h-2zM60 11h2v35h-2z"/>';
const tree = (x: number, y: number) =>
  `<path stroke="#7d5a35" stroke-width="1.600" d="M${x} ${y}v9"/><circle cx="${x}" cy="${y}" r="5" fill="#4f9468"/><circle cx="${x + 3}" cy="${y + 3}" r="3" fill="#3f8459"/>`;
const person = (x: number, y: number, dress: string, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><circle cy="-9" r="2.600" fill="#a86f4a"/><path fill="${dress}" d="M-4 6q0-12 4-12t4 12z"/></g>`;
const burst = (x: number, y: number, colour: string) =>
  `<g transform="translate(${x} ${y})" stroke="${colour}" stroke-width="1" stroke-linecap="round">${Array.from({ length: 10 }, (_, i) => `<path transform="rotate(${i * 36})" d="M0-3v-5"/>`).join('')}</g>`;
const tower = (x: number, y: number, light: string) =>
  `<path fill="#e6cba8" d="M${x} 48V${y}h10v${48 - y}z"/><path fill="${light}" d="M${x + 2} ${y + 3}h2v7h-2zM${x + 6} ${y + 3}h2v7h-2z"/><path fill="#a37a52" d="M${x - 1} ${y - 2}h12v2h-12z"/>`;

export type Subject = 'frame' | 'deck' | 'museum' | 'town' | 'garden' | 'festival' | 'visitors';
/** What a photo shows. */
const subjects: Record<Subject, (light: string, nth: number) => string> = {
  frame: () => `${tree(14, 36)}${tree(80, 37)}${frame}`,
  deck: light =>
    `<path fill="#8fa9b5" d="M0 48V30h9v-8h9v14h8V26h11v14h9V18h8v20h9V28h12v10h9V24h12v24z"/><path fill="${light}" d="M11 25h2v2h-2zM29 30h2v2h-2zM48 22h2v2h-2zM66 32h2v2h-2zM86 28h2v2h-2z"/><path stroke="#d99a2b" stroke-width="2.400" fill="none" d="M-40 3h180M-40 45h180M8 3v42M48 3v42M88 3v42"/>${person(30, 45, '#9a102a', 1.3)}${person(38, 46, '#3f8f8a', 0.9)}`,
  museum: () =>
    '<path fill="#f3e3cf" d="M-60-30h220V44H-60z"/><path fill="#a37a52" d="M-60 44h220v60H-60z"/><path fill="#fff" opacity=".6" d="M30 4h36l10 40H20z"/><path fill="#7d5a35" d="M26 34h40l7-6-5 11H32z"/><path stroke="#5b3f22" stroke-width="1.600" d="M47 34V12"/><path fill="#9a102a" d="M49 12q15 6 16 19H49z"/><path fill="#3f8f8a" d="M6 28q5-5 10 0l2 8q-2 8-7 8t-7-8zM80 30q4-4 8 0l2 6q-2 8-6 8t-6-8z"/>',
  town: light =>
    `${tower(14, 26, light)}${tower(40, 18, light)}${tower(68, 24, light)}<path fill="#d9b98f" d="M-60 48V36h85v-4h12v6h16v-5h13v5h94v10z"/><path fill="${light}" d="M4 40h3v5H4zM30 39h3v6h-3zM58 40h3v5h-3zM84 40h3v5h-3z"/>`,
  garden: () =>
    `${tree(10, 34)}${tree(24, 37)}${tree(74, 37)}${tree(88, 34)}<path fill="#5fb0c0" d="M28 47q20-7 40 0-20 7-40 0z"/><path fill="none" stroke="#eaf7fb" stroke-width="1.400" stroke-linecap="round" d="M48 46V26M48 28q-9 2-11 16M48 28q9 2 11 16M48 32q-4 3-5 13M48 32q4 3 5 13"/>`,
  festival: (_, nth) =>
    `${frame}${['#f08a4b', '#e55b78', '#ffd977', '#7fc7bf', '#fff'].map((colour, i) => burst(14 + ((i * 29 + nth * 17) % 70), 9 + ((i * 11 + nth * 7) % 28), colour)).join('')}`,
  visitors: () =>
    `${frame}${person(20, 44, '#9a102a', 1.2)}${person(28, 46, '#3f8f8a', 0.8)}${person(48, 45, '#fff', 1.2)}${person(72, 46, '#e9b44c', 0.8)}${person(80, 44, '#2f6f9d', 1.2)}`,
};
const folder = '/landmark/photos';
/** The address of the nth photo of something. */
export const photo = (of: Subject, nth = 0) => `${folder}/${of}-${nth}.svg`;

export const pages: Feature['pages'] = {
  [`${folder}/*`]({ path }) {
    const [, of, nth] = /(\w+)-(\d{1,3})\.svg$/.exec(path) ?? [];
    const draw = new Map<string | undefined, (typeof subjects)[Subject]>(Object.entries(subjects)).get(of);
    if (!draw) return { status: 404, body: '' };
    const [sky, ground, sun, light] = hours[of === 'festival' ? 2 : Number(nth) % hours.length]!; // fireworks are for the night
    const view = views[Math.floor(Number(nth) * 1.5) % views.length];
    const body = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view}"><path fill="${sky}" d="M-60-60h240V90H-60z"/><circle cx="76" cy="11" r="5" fill="${sun}"/><path fill="${ground}" d="M-60 46q108-10 216 0v60H-60z"/>${draw(light, Number(nth))}</svg>`;
    return { type: 'image/svg+xml', body, headers: { 'cache-control': 'max-age=86400' } };
  },
};
