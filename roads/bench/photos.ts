/** Stands for a photo from the server. */
const photo = (sky: string, ground: string, inside: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="${sky}" d="M0 0h64v64H0z"/><path fill="${ground}" d="M0 46q32-8 64 0v18H0z"/>${inside}</svg>`)}`;
/**
 * Draws one palm as SVG markup to pass as `inside`, which `photo` paints last, over sky and
 * ground. `x` and `y` place the crown, not the foot: the trunk runs 24 units down, so `palm(20,
 * 24)` stands at y 48, below the ground's edge, which lies between 42 and 46. The leaves reach
 * from about 14 units left to 17 right of `x`; `palm(50, 24)` ends near 67 and the 64-wide view
 * box cuts its tip. Colours keep their plain `#` here because `photo` encodes the whole drawing;
 * unencoded, a `#` would end the data URL and start a fragment.
 */
const palm = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><path fill="none" stroke="#7d5a35" stroke-width="3" stroke-linecap="round" d="M0 24q3-12 1-24"/><path fill="#2f7d70" d="M1 0q-12-7-15 4 8-4 15-3-8 4-7 11 5-7 7-10 3 5 8 9 0-8-7-10 8-1 15 4Q14-8 1 0z"/></g>`;
// oxfmt-ignore
export const photos = {
  Coffee: photo('#fbe7d6', '#d9a777', '<path fill="#fff" d="M18 26h24v12a10 10 0 0 1-10 10h-4a10 10 0 0 1-10-10z"/><path fill="none" stroke="#fff" stroke-width="4" d="M42 29h3a5 5 0 0 1 0 10h-3"/><path fill="none" stroke="#9a102a" stroke-width="2.5" stroke-linecap="round" d="M26 20q-3-4 0-8M34 20q-3-4 0-8"/>'),
  Palms: photo('#cfe9e6', '#e9cfa2', palm(20, 24) + palm(44, 20)),
  Net: photo('#d5ecf5', '#ecd3a6', '<path fill="none" stroke="#fff" stroke-width="2" d="M8 26h48M8 32h48M8 38h48M16 26v12M26 26v12M36 26v12M46 26v12"/><path stroke="#7d5a35" stroke-width="3" d="M8 22v28M56 22v28"/><circle cx="34" cy="14" r="6" fill="#e9b44c"/>'),
  Glass: photo('#dcefe9', '#a9cfa4', '<path fill="#f4fbfb" stroke="#3d8f88" stroke-width="2" d="M12 48V30q20-24 40 0v18z"/><path stroke="#3d8f88" stroke-width="2" d="M32 19v29M22 24v24M42 24v24M12 36h40"/>'),
  Grill: photo('#fbdcc9', '#c98f62', '<path fill="#4a3a3d" d="M14 28h36q-2 14-18 14T14 28z"/><path stroke="#4a3a3d" stroke-width="3" stroke-linecap="round" d="M24 42l-5 14M40 42l5 14"/><path fill="none" stroke="#b71e3d" stroke-width="3" stroke-linecap="round" d="M24 22q-3-4 0-9M32 22q-3-4 0-9M40 22q-3-4 0-9"/>'),
  Sea: photo('#cfeaf2', '#ecd3a6', '<path fill="#5fb0c0" d="M0 34h64v10q-32-8-64 2z"/><path fill="#fff" d="M16 34V24l14-9 14 9v10z"/><path fill="#9a102a" d="M12 25l18-12 18 12-3 3-15-10-15 10z"/><path fill="#9a102a" d="M27 26h7v12h-7z"/>'),
  Garden: photo('#d6ece0', '#8fbf86', '<path fill="#fff" d="M12 44V32l12-8 12 8v12z"/><path fill="#9a102a" d="M8 33l16-11 16 11-3 3-13-9-13 9z"/>' + palm(50, 24)),
};
