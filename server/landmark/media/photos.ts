/*
 * Draws the landmark's photos as SVG on request. photo makes an address from a subject and a
 * number, and the handler in pages takes it apart again, looks up the subject's list, and paints
 * the entry's sky, sun and ground before its motifs. An entry pairs an hour with a function that
 * gets that hour's colours, so lit windows can match the sky. No picture is stored here: the same
 * address is drawn anew, with the same result.
 */
import type { Feature } from '../../serve';
import * as put from './motifs';

// Photos of the landmark, drawn until a photographer has been there.

const [day, sunset, night, noon, morning, indoors] = [
  { sky: '#cfeaf2', ground: '#ecd3a6', light: '#9cc3d4', sun: '#fff6d8' },
  { sky: '#fbd3bd', ground: '#d9a777', light: '#ffe9b8', sun: '#f08a4b' },
  { sky: '#2f3560', ground: '#4b4468', light: '#ffd977', sun: '#f3ecd2' },
  { sky: '#d5ecf5', ground: '#bcd3a2', light: '#9cc3d4', sun: '#ffffff' },
  { sky: '#f7e3ea', ground: '#a9cfa4', light: '#fff1c9', sun: '#e9b44c' },
  { sky: '#f3e3cf', ground: '#a37a52', light: '#fff1c9', sun: '#ffffff' },
];
/**
 * The six hours above get their names by position in the list, so their order matters; all carry
 * the same four colours.
 */
type Hour = typeof day;
/**
 * A cone of light, 24 wide at the top and 56 at the floor. Entries put it first so that it falls
 * behind the things shown.
 */
const spot = '<path fill="#fff" opacity=".6" d="M38-5h24l16 67H22z"/>';
/**
 * Spreads the bursts by arithmetic instead of chance, so a photo looks the same at every request.
 * The remainders keep x within 18 to 83 and y within 16 to 39: the first lands at (18, 16), the
 * second at (49, 33), the third at (80, 26).
 */
const bursts = (...colours: string[]) =>
  colours.map((colour, i) => put.burst(colour!)(18 + ((i * 31) % 66), 16 + ((i * 17) % 24), 1)).join('');
/**
 * Takes the whole hour, which lets the first town photo use it directly as its drawing.
 */
const towers = ({ light }: Hour) =>
  put.tower(light)(22, 62, 0.9) + put.house(light)(44, 62) + put.tower(light)(64, 62, 1.2) + put.house(light)(84, 62, 0.9);

/**
 * A subject's name is also the word in its address. The handler's pattern takes letters, digits
 * and underscores, so a name with a hyphen wouldn't be found. A subject added here needs a list in
 * photos before the code compiles.
 */
export type Subject = 'frame' | 'deck' | 'museum' | 'town' | 'garden' | 'festival' | 'visitors';
/** The photos of each subject: when, and what stands there. */
// oxfmt-ignore
const photos: Record<Subject, [Hour, (hour: Hour) => string][]> = {
  museum: [
    [indoors, () => spot + put.plinth(50, 66, 1.6) + put.dhow(50, 42, 0.9)],
    [indoors, () => put.ribs(50, 60, 1.4) + put.man(22, 70) + put.boy(80, 70, 0.9)],
    [indoors, () => spot + put.dhow(50, 64, 1.4)],
    [indoors, () => put.plinth(68, 64, 1.2) + put.jar(68, 45, 1.1) + put.guide(46, 70, 1.3) + put.girl(28, 72) + put.boy(16, 72, 0.9)],
    [indoors, () => put.plinth(24, 64) + put.jar(24, 48) + put.plinth(50, 64, 1.3) + put.pot(50, 43, 1.2) + put.plinth(77, 64) + put.jar(77, 48)],
    [indoors, () => `<path fill="#fff" d="M26 10h48v32H26z"/><path fill="none" stroke="#d99a2b" stroke-width="3" d="M26 10h48v32H26z"/>${put.palm(38, 38, 0.8)}${put.dhow(58, 38, 0.6)}${put.woman(50, 76, 1.3)}`],
  ],
  frame: [
    [day, () => put.palm(16, 62) + put.frame(50, 62, 1.1) + put.palm(84, 62)],
    [sunset, () => put.frame(50, 74, 1.5) + put.birds(50, 34)],
    [night, ({ light }) => put.skyline(light)(50, 60, 0.7) + put.frame(50, 64, 0.9) + put.lantern(14, 40) + put.lantern(86, 40)],
    [noon, () => put.tree(18, 64, 1.4) + put.frame(58, 58, 0.8) + put.bench(28, 70, 1.1)],
    [morning, () => put.frame(34, 62) + put.flower('#b71e3d')(66, 78, 1.3) + put.flower('#e9b44c')(80, 80, 1.1) + put.flower('#b71e3d')(92, 78)],
    [sunset, hour => put.frame(70, 50, 0.6) + towers(hour)],
    [day, () => put.sea + put.frame(50, 58) + `<g opacity=".35" transform="matrix(1 0 0 -.45 0 84)">${put.frame(50, 58)}</g>`],
  ],
  town: [
    [day, towers],
    [sunset, hour => towers(hour) + put.sea.replace('M-5 56', 'M-5 62') + put.dhow(42, 74, 0.9)],
    [night, ({ light }) => put.house(light)(22, 66, 1.6) + put.house(light)(78, 66, 1.6) + put.lantern(50, 40, 1.2) + put.cat(50, 70)],
    [noon, ({ light }) => put.tower(light)(18, 60) + put.stall(58, 68, 1.4) + put.woman(28, 74, 1.1)],
    [morning, ({ light }) => put.house(light)(30, 60, 1.2) + put.tower(light)(58, 60, 1.2) + put.palm(82, 64, 1.3) + put.man(40, 74) + put.boy(52, 74, 0.8)],
  ],
  deck: [
    [day, ({ light }) => put.skyline(light)(50, 67) + put.windows + put.woman(34, 80, 1.3) + put.girl(50, 80)],
    [sunset, ({ light }) => put.skyline(light)(44, 67, 0.8) + put.windows + put.man(66, 80, 1.3)],
    [night, ({ light }) => put.skyline(light)(56, 67) + put.windows + put.telescope(34, 80, 1.2)],
    [day, ({ light }) => put.skyline(light)(50, 67, 0.6) + put.windows + put.birds(34, 30) + put.birds(66, 22, 0.8)],
    [day, () => put.below],
    [morning, () => put.sea + put.dhow(34, 66, 0.5) + put.dhow(66, 62, 0.35) + put.windows],
    [noon, ({ light }) => put.skyline(light)(36, 67) + put.windows + put.telescope(58, 80, 1.4) + put.boy(76, 80, 1.1)],
    [sunset, () => put.sea + '<circle cx="66" cy="56" r="11" fill="#f08a4b"/><path fill="#5fb0c0" d="M-5 57h110v12H-5z"/>' + put.windows],
    [night, ({ light }) => put.skyline(light)(50, 67, 1.2) + bursts('#ffd977', '#e55b78') + put.windows + put.man(24, 80, 1.1) + put.woman(36, 80, 1.1) + put.boy(46, 80, 0.8)],
    [day, ({ light }) => put.skyline(light)(60, 67) + put.windows + put.pot(34, 70) + put.pot(66, 70, 0.8)],
    [noon, () => put.tree(16, 70, 0.5) + put.tree(30, 68, 0.5) + put.tree(44, 70, 0.5) + put.fountain(68, 66, 0.6) + put.windows],
    [morning, ({ light }) => put.skyline(light)(50, 67) + put.windows + put.camera(50, 80, 1.5)],
    [sunset, ({ light }) => put.skyline(light)(70, 67, 0.9) + put.windows + put.guide(26, 80, 1.2) + put.girl(44, 80) + put.boy(56, 80) + put.girl(68, 80, 0.9)],
  ],
  garden: [
    [day, () => put.tree(16, 62, 1.1) + put.fountain(50, 68, 1.3) + put.tree(86, 62)],
    [noon, () => put.tree(30, 64, 1.7) + put.bench(62, 68, 1.2) + put.cat(62, 55, 0.6)],
    [night, () => put.tree(16, 66, 1.3) + put.tree(86, 66, 1.3) + put.lantern(36, 38) + put.lantern(54, 46) + put.lantern(70, 36) + put.woman(46, 76) + put.girl(58, 76, 0.8)],
    [noon, () => put.tree(16, 62, 0.8) + put.tree(34, 66) + put.tree(56, 62, 0.8) + put.tree(74, 68, 1.2) + put.fountain(48, 76, 0.7)],
    [morning, () => put.flower('#b71e3d')(24, 78, 1.8) + put.flower('#e55b78')(50, 82, 2.2) + put.flower('#9a6fb0')(76, 78, 1.7)],
  ],
  festival: [
    [night, () => put.frame(50, 66, 1.1) + bursts('#f08a4b', '#e55b78', '#ffd977', '#7fc7bf')],
    [night, ({ light }) => put.skyline(light)(50, 66, 0.8) + put.burst('#ffd977')(50, 26, 2) + put.burst('#e55b78')(22, 20) + put.burst('#7fc7bf')(80, 22)],
    [night, () => put.frame(50, 62) + put.man(50, 74, 1.3) + put.oud(52, 70, 0.8) + put.lantern(18, 36) + put.lantern(82, 36)],
    [sunset, () => put.drum(26, 72, 1.6) + put.oud(52, 68, 1.5) + put.drum(78, 72, 1.2)],
    [night, () => put.stall(50, 66, 1.5) + put.lantern(16, 36) + put.lantern(84, 36) + put.boy(26, 76) + put.girl(76, 76)],
    [morning, () => put.balloon('#b71e3d')(28, 56, 1.4) + put.balloon('#e9b44c')(46, 48, 1.4) + put.balloon('#3f8f8a')(66, 56, 1.4) + put.girl(36, 76) + put.boy(60, 76)],
    [night, () => put.sea + bursts('#ffd977', '#f08a4b', '#7fc7bf') + put.dhow(50, 68, 1.2)],
  ],
  visitors: [
    [day, () => put.frame(70, 60, 0.8) + put.man(32, 74, 1.5) + put.girl(48, 74)],
    [sunset, () => put.frame(50, 58, 0.9) + put.man(28, 76, 1.3) + put.woman(44, 76, 1.3) + put.boy(58, 76) + put.girl(70, 76, 0.8)],
    [day, () => put.camera(24, 74, 1.3) + put.woman(56, 74, 1.2) + put.guide(70, 74, 1.2) + put.girl(82, 74, 0.9)],
    [noon, () => put.easel(30, 72, 1.3) + put.girl(48, 76, 1.1) + put.easel(70, 72, 1.3) + put.boy(88, 76, 1.1)],
    [morning, () => put.bench(50, 72, 1.8) + put.man(40, 66, 1.1) + put.woman(58, 66, 1.1) + put.tree(88, 62)],
    [night, ({ light }) => put.skyline(light)(50, 62, 0.8) + put.balloon('#b71e3d')(42, 58) + put.girl(38, 76, 1.2) + put.woman(58, 76, 1.4)],
  ],
};
const folder = '/landmark/photos';
/** The address of the nth photo of something. */
export const photo = (of: Subject, nth = 0) => `${folder}/${of}-${nth}.svg`;

export const pages: Feature['pages'] = {
  [`${folder}/*`]({ path }) {
    // An address ending in museum-7.svg gives 'museum' and '7'. One that doesn't fit leaves both
    // undefined, and the lookup below then ends in the 404.
    const [, of, nth] = /(\w+)-(\d{1,3})\.svg$/.exec(path) ?? [];
    // A Map knows just the subjects themselves, while indexing the record would also find
    // inherited names such as constructor. It takes undefined as a key too.
    const all = new Map<string | undefined, (typeof photos)[Subject]>(Object.entries(photos)).get(of);
    if (!all) return { status: 404, body: '' };
    // Numbers past the end wrap around: museum has 6 photos, so 7 % 6 gives 1, the ship's ribs.
    // This relies on each list having at least one entry.
    const [hour, drawn] = all[Number(nth) % all.length]!;
    const { sky, ground, sun } = hour;
    // Compares the object itself, so an indoor entry must use indoors and not a copy of its
    // colours, or a sun would appear in the room.
    const outside = hour === indoors ? '' : `<circle cx="72" cy="16" r="6" fill="${sun}"/>`;
    // Painted back to front: the ground covers what comes before it, and the motifs cover the
    // ground. It rises to y 57 in the middle, so feet at 60 or more stand on it. What reaches past
    // the 100 by 80 view is cut off.
    const body = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 80"><path fill="${sky}" d="M0 0h100v80H0z"/>${outside}<path fill="${ground}" d="M0 60q50-6 100 0v20H0z"/>${drawn(hour)}</svg>`;
    // A browser may keep the picture for 86400 seconds, one day, so a changed drawing can show up
    // that much later under an unchanged address.
    return { type: 'image/svg+xml', body, headers: { 'cache-control': 'max-age=86400' } };
  },
};
