/*
 * Chooses and writes the names on one map tile: city, waters, districts, places, blocks, roads and
 * house numbers. Each source makes labels with a position in pixels and a rank, where a lower rank
 * is stronger. `drawLabels` then covers each label with discs, drops those that touch a stronger
 * one and writes the rest as SVG text. Neighbouring tiles work separately but must agree on a
 * label that crosses their border, so positions and ties may not depend on the tile.
 */
import { districtLayout, type Block } from '../ground/blocks';
import { chance, pick } from '../ground/chance';
import { across, along, cityName, districts, type Name } from '../ground/districts';
import { waters } from '../ground/nature';
import { centreOf, plotsIn } from '../ground/plots';
import { mainRoads, type Street } from '../ground/roads';
import { spotAt, type Area, type Spot } from '../ground/sheet';
import { LUMERINC_PARK_MAP } from '../../../src/widgets/QzLumericParkNavigator/areas';
import { places, type PlaceKind } from '../places';
import type { Look } from './looks';
import { common, meet, short, tileSize, type Pixel, type View } from './view';

/**
 * Sizes are in pixels and angles in degrees. `both` adds a second line in the other language,
 * `dot` is the colour of a marker that pushes the writing below it, and `wide` spaces the letters
 * out.
 */
type Label = {
  at: Pixel;
  name: Name;
  size: number;
  colour: string;
  rank: number;
  angle?: number;
  bold?: boolean;
  both?: boolean;
  dot?: string;
  wide?: boolean;
};

/** No label reaches further than this, and none is hidden by one that lies further away than twice this. */
const reach = 130;

export function drawLabels(view: View, look: Look, language: 'en' | 'ar') {
  const arabic = language === 'ar' ? 1 : 0;
  // A label is shown up to 130 pixels outside the tile, and one that hides it may lie 260 further
  // away: 390 in all. With a smaller margin a tile would miss a stronger label that its neighbour
  // sees.
  const seen = view.area(reach * 3);
  const labels = [
    ...cityLabels(view, look),
    ...parkLabels(view, look),
    ...districtLabels(view, look, seen),
    ...placeLabels(view, look, seen),
    ...blockLabels(view, look, seen),
    ...roadLabels(view, look, seen),
    ...houseNumbers(view, look, seen),
  ];
  // Has the same order as `labels`, since the filter below finds discs by index.
  const shapes = labels.map(label => discs(label, arabic));
  const near = (at: Pixel) => at.every(side => side > -reach && side < tileSize + reach);
  // A label yields to every stronger one, even to one that is hidden itself: so neighbouring tiles always agree.
  const shown = labels.filter(
    (label, index) =>
      near(label.at) && !labels.some((other, place) => stronger(other, place, label, index) && touch(shapes[place]!, shapes[index]!)),
  );
  if (!shown.length) return '';
  const style =
    `font-family="Cairo, 'Noto Sans Arabic', 'Segoe UI', Roboto, 'Helvetica Neue', 'DejaVu Sans', sans-serif" text-anchor="middle" ` +
    `stroke="${look.halo}" stroke-width="3" stroke-linejoin="round" paint-order="stroke"`;
  return `<g ${style}>${shown.map(label => write(label, arabic)).join('')}</g>`;
}

/**
 * Lower rank wins. Equal ranks are settled by a chance drawn from the name, because a place in the
 * list changes with the area in view; list order decides only between equal draws, such as two
 * labels of the same name.
 */
const stronger = (one: Label, onePlace: number, other: Label, otherPlace: number) => {
  if (one === other) return false;
  if (one.rank !== other.rank) return one.rank < other.rank;
  const [first, second] = [chance(...code(one)), chance(...code(other))];
  return first === second ? onePlace < otherPlace : first < second;
};
/**
 * Turns a name into numbers to seed the chance: `Al Khor` gives 7 for its length, then 65, 108, 32
 * and so on, for at most 12 letters.
 */
const code = ({ name }: Label) =>
  [name[0].length, ...name[0].slice(0, 12)].map(letter => (typeof letter === 'number' ? letter : letter.charCodeAt(0)));

/**
 * An estimate, as no font can be measured here: about 0.56 of the size for each letter.
 */
const textWidth = (text: string, size: number) => text.length * size * 0.56;

type Discs = { centres: Pixel[]; radius: number };

/** What a label covers, as a row of discs along its writing. */
function discs({ at, name, size, angle = 0, both, dot }: Label, arabic: 0 | 1): Discs {
  // Two lines need larger discs; the 3 leaves some air around the writing.
  const radius = size * (both ? 1.2 : 0.85) + 3;
  // `Al Khor` at size 11.5 is about 45 pixels wide with a radius of 12.8, so `half` is 16.2 and
  // `count` 2. That makes five discs some 8 pixels apart, close enough to leave no gap.
  const half = Math.max(0, textWidth(name[arabic], size) / 2 - radius / 2);
  const count = Math.ceil(half / radius);
  const turn = (angle * Math.PI) / 180;
  const down = dot ? size * 1.2 : 0;
  return {
    radius,
    centres: Array.from({ length: 2 * count + 1 }, (_, index) => {
      // Short writing, such as a house number of two digits, has a `count` of 0 and gets a single
      // disc; the test avoids dividing by zero.
      const away = count ? (half * (index - count)) / count : 0;
      return [at[0] + Math.cos(turn) * away, at[1] + down + Math.sin(turn) * away];
    }),
  };
}

const touch = (one: Discs, other: Discs) =>
  one.centres.some(from => other.centres.some(to => Math.hypot(from[0] - to[0], from[1] - to[1]) < one.radius + other.radius));

/**
 * The ampersand goes first, or it would be escaped again inside `&lt;`. This is enough for text
 * between tags, but not for attributes.
 */
const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

function write({ at, name, size, colour, angle, bold, both, dot, wide }: Label, arabic: 0 | 1) {
  const [right, down] = [short(at[0]), short(at[1])];
  // Without a dot, about a third of the size brings the middle of the letters to the point, since
  // SVG places text by its baseline.
  const below = dot ? size + 7 : size * 0.35;
  // Turns about the label's own point, not the start of the line, which matches the way `discs`
  // lays out its row.
  const line = (text: string, lower: number, height: number) =>
    `<text x="${right}" y="${short(down + lower)}" font-size="${short(height)}" fill="${colour}"${bold ? ' font-weight="600"' : ''}` +
    `${wide && !arabic ? ' letter-spacing="1.5"' : ''}${angle ? ` transform="rotate(${short(angle)} ${right} ${down})"` : ''}>${escaped(text)}</text>`;
  return (
    (dot ? `<circle cx="${right}" cy="${down}" r="4.5" fill="${dot}" stroke-width="1.6"/>` : '') +
    line(name[arabic], both ? 0 : below, size) +
    (both ? line(name[1 - arabic]!, size * 0.95, size * 0.78) : '')
  );
}

function cityLabels(view: View, look: Look): Label[] {
  // Gives way to the district names, which begin at zoom 12.
  const city: Label[] =
    view.zoom < 12 ? [{ at: view.pixel([-300, 3900]), name: cityName, size: 19, colour: look.text, rank: 0, bold: true, both: true }] : [];
  return [
    ...city,
    ...waters
      .filter(water => view.zoom >= water.from && view.zoom < water.from + 4)
      .map((water): Label => ({
        at: view.pixel(water.spot),
        name: water.name,
        size: 12,
        colour: look.waterText,
        rank: 1,
        wide: true,
      })),
  ];
}

function districtLabels(view: View, look: Look, seen: Area): Label[] {
  // From zoom 17 on, the names of small streets and house numbers take over.
  if (view.zoom < 12 || view.zoom > 16) return [];
  return districts
    .filter(district => meet(district, seen))
    .map(district => ({
      at: view.pixel(centreOf(district)),
      name: district.name,
      size: view.zoom < 13 ? 10.5 : 13,
      colour: look.text,
      rank: 3,
      bold: true,
      both: view.zoom > 13,
      wide: view.zoom > 13,
    }));
}

const dots: Record<PlaceKind, string> = {
  landmark: '#8a1c32',
  serviceCentre: '#8a1c32',
  clinic: '#b23a48',
  hospital: '#b23a48',
  petShop: '#9a6a1f',
  mall: '#9a6a1f',
  museum: '#6a4c93',
  library: '#6a4c93',
  hotel: '#6a4c93',
  station: '#2f5d8a',
  park: '#3f7a3a',
};
/**
 * The lowest zoom at which a kind is shown; kinds left out wait for 16.
 */
const placesFrom: Partial<Record<PlaceKind, number>> = { landmark: 13, park: 13, serviceCentre: 15, hospital: 15, mall: 15, station: 15 };

function placeLabels(view: View, look: Look, seen: Area): Label[] {
  return places
    .filter(place => view.zoom >= (placesFrom[place.kind] ?? 16))
    .flatMap(place => {
      const spot = spotAt(place.position);
      // An area without size tests whether the point itself is in view.
      if (!meet({ from: spot, to: spot }, seen)) return [];
      return [
        {
          at: view.pixel(spot),
          name: place.name,
          size: 11.5,
          colour: place.kind === 'park' ? look.gardenText : look.text,
          rank: 2,
          bold: true,
          dot: dots[place.kind],
        },
      ];
    });
}

/** The themed park's own places, as its plan names them. */
const parkLabels = (view: View, look: Look): Label[] =>
  view.zoom < 17
    ? []
    : LUMERINC_PARK_MAP.filter(({ name }) => name[1]).map(({ name, latitude: lat, longitude: lng }) => ({
        at: view.pixel(spotAt({ lat, lng })),
        name,
        size: 11,
        colour: look.gardenText,
        rank: 3,
        bold: true,
      }));

const blockNames: Name[] = [
  ['Al Rahma', 'الرحمة'],
  ['Al Noor', 'النور'],
  ['Al Huda', 'الهدى'],
  ['Al Falah', 'الفلاح'],
  ['Al Ikhlas', 'الإخلاص'],
  ['Al Taqwa', 'التقوى'],
  ['Al Wafa', 'الوفاء'],
  ['Al Safa', 'الصفاء'],
  ['Al Majd', 'المجد'],
  ['Al Bayan', 'البيان'],
  ['Al Hikma', 'الحكمة'],
  ['Al Fadila', 'الفضيلة'],
];
const uses = { garden: ['Garden', 'حديقة'], mosque: ['Mosque', 'مسجد'], school: ['School', 'مدرسة'] } as const;

/**
 * Skips whole districts and quarters out of view before looking at their blocks.
 */
const blocksIn = (seen: Area): Block[] =>
  districts
    .filter(district => meet(district, seen))
    .flatMap(district => districtLayout(district).quarters)
    .filter(quarter => meet(quarter, seen))
    .flatMap(quarter => quarter.blocks)
    .filter(block => meet(block, seen));

function blockLabels(view: View, look: Look, seen: Area): Label[] {
  if (view.zoom < 16) return [];
  return blocksIn(seen).flatMap(block => {
    if (block.use === 'plots') return [];
    // Seeded by the block's first plot and its district, so the name stays the same at every zoom
    // and on every tile. English puts the use last and Arabic puts it first: `Al Noor Garden`,
    // `حديقة النور`.
    const [english, arabic] = pick(blockNames, block.firstPlot, block.district.number);
    const name: Name = [`${english} ${uses[block.use][0]}`, `${uses[block.use][1]} ${arabic}`];
    return [
      { at: view.pixel(centreOf(block)), name, size: 11, colour: block.use === 'garden' ? look.gardenText : look.quietText, rank: 4 },
    ];
  });
}

function roadLabels(view: View, look: Look, seen: Area): Label[] {
  // Cuts a main road where the grid lines between districts cross it, so that each section gets
  // its own name. Cuts at 0, 900 and 2000 give the sections 0 to 900 and 900 to 2000. A road with
  // fewer than two cuts gets no name.
  const between = (road: Street) => {
    // The coordinate that changes along the road: 1 when it runs inland, 0 when it runs along the
    // coast.
    const side = road.from[0] === road.to[0] ? 1 : 0;
    const ends = (side ? along : across).filter(at => at >= road.from[side] && at <= road.to[side]);
    return ends.slice(1).map((to, index): Street => ({ ...road, from: put(road.from, side, ends[index]!), to: put(road.to, side, to) }));
  };
  const near = districts.filter(district => meet(district, seen));
  return [
    ...(view.zoom < 13
      ? []
      : mainRoads
          .filter(road => meet(road, seen))
          .flatMap(between)
          .flatMap(road => namesAlong(view, look, road, seen, 5, 11))),
    ...(view.zoom < 15
      ? []
      : near.flatMap(district => districtLayout(district).streets).flatMap(street => namesAlong(view, look, street, seen, 6, 10.5))),
    ...(view.zoom < 17
      ? []
      : near
          .flatMap(district => districtLayout(district).quarters)
          .filter(quarter => meet(quarter, seen))
          .flatMap(quarter => quarter.streets)
          .flatMap(street => namesAlong(view, look, street, seen, 7, 10))),
  ];
}

const put = (spot: Spot, side: 0 | 1, value: number): Spot => (side ? [spot[0], value] : [value, spot[1]]);

/**
 * Expects a straight street along one axis, with `from` before `to`; a length below zero fails the
 * test for room and gives no label.
 */
function namesAlong(view: View, look: Look, street: Street, seen: Area, rank: number, size: number): Label[] {
  if (!meet(street, seen)) return [];
  const side = street.from[0] === street.to[0] ? 1 : 0;
  const length = street.to[side] - street.from[side];
  // Leaves out a name that would fill more than about three quarters of the street. The English
  // name is measured for both languages.
  if (length * view.metre < textWidth(street.name[0], size) * 1.3) return [];
  // One name for about every 420 pixels, and at least one. A street of 900 pixels gets round(2.14)
  // = 2, at a quarter and three quarters of its length.
  const count = Math.max(1, Math.round((length * view.metre) / 420));
  const part = common(street, seen);
  // Spaced along the whole street and only then cut to the part in view. Spacing along the visible
  // part would put the names in different spots on each tile.
  return Array.from({ length: count }, (_, index) => street.from[side] + (length * (index + 0.5)) / count)
    .filter(at => at >= part.from[side] && at <= part.to[side])
    .map(at => {
      // Two points 20 metres apart give the street's direction on the picture. The angle is then
      // turned into the range above -90 up to 90, so that no name stands on its head: 120 becomes
      // -60.
      const [before, after] = [view.pixel(put(street.from, side, at - 10)), view.pixel(put(street.from, side, at + 10))];
      const angle = (Math.atan2(after[1] - before[1], after[0] - before[0]) * 180) / Math.PI;
      return {
        at: view.pixel(put(street.from, side, at)),
        name: street.name,
        size,
        rank,
        colour: look.quietText,
        angle: angle > 90 ? angle - 180 : angle <= -90 ? angle + 180 : angle,
      };
    });
}

/**
 * The weakest rank, so a number gives way to every other kind of label. Both languages use the
 * same digits.
 */
function houseNumbers(view: View, look: Look, seen: Area): Label[] {
  if (view.zoom < 18) return [];
  return blocksIn(seen)
    .filter(block => block.use === 'plots')
    .flatMap(plotsIn)
    .filter(plot => meet(plot, seen))
    .map(plot => ({
      at: view.pixel(centreOf(plot)),
      name: [`${plot.house}`, `${plot.house}`],
      size: 10,
      colour: look.quietText,
      rank: 8,
    }));
}
