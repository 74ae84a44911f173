// What recurs in the pictures. Each thing stands on its point: x and y are the foot of a palm, the tip of a pin, the middle of a tick.

/** The city from afar, 390 wide, on a ground at 122. */
export const towers =
  'M6 122V92h26v30zM38 122V76h18v46zM62 122V60l10-8 10 8v62zM88 122V86h22v36zM118 122V70h7v-8h12v8h7v52zM150 122V94h26v28zM182 122V58q9-14 18 0v64zM206 122V82h22v40zM236 122V66h14v56zM256 122V90h28v32zM290 122V74l9-9 9 9v48zM314 122V84h24v38zM346 122V62h12v60zM364 122V92h26v30z';

export const shadow = (x: number, width: number, y = 130) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="4" fill="#333" opacity=".12"/>`;
export const tick = (x: number, y: number, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><circle r="15" fill="#3f8f8a"/><path fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" d="M-6.5.5l4.5 4.5 9-9.5"/></g>`;
export const pin = (x: number, y: number, size = 1, inside = '<circle cy="-25" r="7" fill="#fff"/>') =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#b71e3d" d="M0 0C-6-9-17-14-17-26a17 17 0 0 1 34 0C17-14 6-9 0 0z"/><path fill="#9a102a" d="M0 0c6-9 17-14 17-26A17 17 0 0 0 0-43z"/>${inside}</g>`;
export const palm = (x: number, y: number, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="none" stroke-linecap="round"><path stroke="#b08a5e" stroke-width="4" d="M0 0c2-14 1-26-2-40"/><path stroke="#3f8f8a" stroke-width="5" d="M-2-41c-5-9-15-9-20-1M-2-41c5-9 15-9 20-1"/><path stroke="#5fa9a3" stroke-width="5" d="M-2-42c-3-9-10-14-17-13M-2-42c3-9 10-14 17-13M-2-42v-13"/></g>`;
export const glass = (x: number, y: number, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path stroke="#7d0c22" stroke-width="9" stroke-linecap="round" d="M17 17l16 16"/><circle r="21" fill="#fff" opacity=".45"/><circle r="21" fill="none" stroke="#b71e3d" stroke-width="6"/></g>`;
export const lines = (d: string, color = '#e0bcc5', width = 4) =>
  `<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" d="${d}"/>`;

interface Dress {
  size?: number;
  /** What falls from the head, and the robe below it. */
  scarf?: string;
  robe?: string;
}
/** Someone who stands there, 100 high, seen from the front. Arms and what they hold are drawn over it. */
export const man = (x: number, y: number, { size = 1, scarf = '#fff', robe = '#fff' }: Dress = {}) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#5b5558" d="M-11-3h9v3h-11zM2-3h9l2 3H2z"/><path fill="${robe}" d="M-19-64q2-10 13-11H6q11 1 13 11l-2 61h-34z"/><path fill="#333" opacity=".08" d="M4-75h2q11 1 13 11l-2 61H6z"/><path fill="${scarf}" d="M-13-86a13 13 0 0 1 26 0q0 13 4 20-17 7-34 0 4-7 4-20z"/><path fill="#c98d62" d="M-8-89q8-2.5 16 0v6q0 8-8 8t-8-8z"/><path fill="none" stroke="#333" stroke-width="3" d="M-12.5-91q12.5-4 25 0"/></g>`;
export const woman = (x: number, y: number, { size = 1, scarf = '#9a102a', robe = '#b71e3d' }: Dress = {}) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="${robe}" d="M-16-62q2-9 10-10H6q8 1 10 10l6 62h-44z"/><path fill="#333" opacity=".12" d="M4-72h2q8 1 10 10l6 62H8z"/><path fill="${scarf}" d="M0-98a13 13 0 0 1 13 13q0 9 5 17-18 10-36 0 5-8 5-17A13 13 0 0 1 0-98z"/><ellipse cy="-84" rx="7.5" ry="8.5" fill="#d9a47a"/></g>`;
