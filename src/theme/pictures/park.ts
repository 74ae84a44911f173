/*
 * Draws the plan and, for its places, separate pictures of the same 2122 by 1500 size that hold
 * nothing but one or two framed glows. Laid over the plan at the same scale, a light meets its
 * place because both count in the same coordinates. These are written twice, once in the plan and
 * once in the light, and nothing ties them together, so whoever moves a place must change both.
 * Orchards, gates and the like are drawn round a zero point of their own and set down by at, while
 * lot takes plan coordinates directly.
 */
import { svg } from './svg';

// The plan of the themed park, 2122 by 1500, and for each of its places the light that falls on it when it is chosen.
// The name of a place is written over its upper edge, so what is drawn there stands below.

const at = (x: number, y: number, inside: string, size = 1) => `<g transform="translate(${x} ${y}) scale(${size})">${inside}</g>`;
/**
 * Offsets of the five crowns from the middle of the name: the orchard at 550,882 has its first
 * crown at 494,944. The back row comes first, so the two trees at 92 are painted in front of it.
 * The const assertion keeps the pairs as fixed tuples, so left and top are known to be numbers.
 */
const trees = [
  [-56, 62],
  [0, 54],
  [56, 62],
  [-30, 92],
  [30, 92],
] as const;
/** Its trees stand around the middle of the name and carry their fruit. */
const orchard = (x: number, y: number, leaves: string, fruit: string) =>
  at(
    x,
    y,
    `<rect x="-96" y="18" width="192" height="104" rx="34" fill="#b5d3ae"/>${trees.map(([left, top]) => `<path stroke="#7d5a35" stroke-width="6" d="M${left} ${top}v22"/><circle cx="${left}" cy="${top}" r="19" fill="${leaves}"/><path fill="${fruit}" d="M${left - 11} ${top - 3}h7v7h-7zM${left + 3} ${top - 10}h7v7h-7zM${left + 2} ${top + 5}h7v7h-7z"/>`).join('')}`,
  );
/**
 * Each pair is the foot of a trunk, and the crown sits 48 above it. The array has no const
 * assertion, so the compiler sees lists of unknown length, and x and y need their exclamation
 * marks. The result is one string for a single use of at.
 */
const palms = [
  [-60, 104],
  [-16, 112],
  [28, 104],
  [68, 114],
]
  .map(([x, y]) =>
    at(
      x!,
      y!,
      '<path fill="none" stroke="#b08a5e" stroke-width="6" d="M0 0q3-24-2-48"/><path fill="none" stroke="#3f8f8a" stroke-width="8" stroke-linecap="round" d="M-2-48q-12-16-26 2M-2-48q12-16 26 2M-2-49q-6-14-20-14M-2-49q6-14 20-14"/>',
    ),
  )
  .join('');
/**
 * Begins 22 below its zero point, which leaves room for the name, and reaches 80 to either side.
 * At 575,417 its left edge is therefore 495, the x that PlayArea1 is given.
 */
const playground =
  '<rect x="-80" y="22" width="160" height="92" rx="34" fill="#f3cbc1"/><path fill="none" stroke="#b71e3d" stroke-width="8" stroke-linecap="round" stroke-linejoin="round" d="M-50 100V48h26v52M-24 50l44 46h14"/><path fill="#e9b44c" d="M-58 48l21-18 21 18z"/><circle cx="50" cy="58" r="13" fill="#3f8f8a"/>';
/**
 * Centred on its zero point across, from -52 to 52. The archway is left out of the outline and not
 * painted white, so the road behind shows through. The second path lays the shade on the right
 * half.
 */
const gate =
  '<path fill="#b71e3d" d="M-52 44v-74q0-8 7-12l39-18q6-3 12 0l39 18q7 4 7 12v74H26V-6a26 26 0 0 0-52 0v50z"/><path fill="#9a102a" d="M0-61l6 1 39 18q7 4 7 12v74H26V-6A26 26 0 0 0 0-32z"/>';
/**
 * Centred on its zero point both ways, 80 by 72, since no name is written above it. The scale in
 * at shrinks it round that centre, so the place stays the same at 0.8 or 0.6.
 */
const washroom =
  '<rect x="-40" y="-36" width="80" height="72" rx="12" fill="#3f8f8a"/><path stroke="#fff" stroke-width="4" d="M0-24v48"/><circle cx="-19" cy="-16" r="7" fill="#fff"/><path fill="#fff" d="M-28-6h18v15h-4v15h-10V9h-4zM19-6l11 21h-6v9H14v-9H8z"/><circle cx="19" cy="-16" r="7" fill="#fff"/>';
/**
 * Draws a car park from its upper left corner in plan coordinates, with a row of bays along the
 * upper and the lower edge. Which bays are taken follows from their number and not from chance, so
 * the plan comes out the same each time. The lines of the two rows would meet if height were below
 * 152.
 */
const lot = (x: number, y: number, width: number, height: number) => {
  // The left ends of the bays, 46 apart, starting 20 inside the lot. A width of 200 gives 170 /
  // 46, rounded down to 3 lines, at x plus 20, 66 and 112. Below a width of 76 there are no lines.
  const places = Array.from({ length: Math.floor((width - 30) / 46) }, (_, place) => x + 20 + place * 46);
  // Takes the line at the left of a bay. The body is 28 wide and starts 8 after it, so it fits in
  // the 46 up to the next line.
  const car = (left: number, top: number, color: string) =>
    `<rect x="${left + 8}" y="${top}" width="28" height="50" rx="9" fill="${color}"/><path fill="#e0efed" d="M${left + 12} ${top + 12}h20v9h-20z"/>`;
  // Three lines bound two bays, so slice(1) drops the first line and left - 46 goes back to the
  // start of the bay. After the slice, place counts from 0 again: 1, 4, 7 and so on stay empty,
  // odd places stand in the upper row and even ones in the lower. For lot(260, 1090, 250, 250)
  // that gives a red car in bay 0, nothing in bay 1 and a yellow car in bay 2, both cars at 1270
  // down. The remainder by 4 stays within the four colours, hence the exclamation mark.
  return (
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="22" fill="#8d8689"/><path stroke="#fff" stroke-width="4" d="${places.map(left => `M${left} ${y + 16}v60M${left} ${y + height - 16}v-60`).join('')}"/>` +
    places
      .slice(1)
      .map((left, place) =>
        place % 3 === 1 ? '' : car(left - 46, place % 2 ? y + 20 : y + height - 70, ['#b71e3d', '#fff', '#e9b44c', '#5fa9a3'][place % 4]!),
      )
      .join('')
  );
};

/**
 * Painted from the ground upwards: sand, roads, lawn, footpaths and water first, then the places,
 * which would vanish under the lawn if they came earlier. The dashed centre line repeats the first
 * stretch of the road word for word, so a change of its course has to be made in both paths.
 */
export const Lumeric_park_plan = svg(
  2122,
  1500,
  `<path fill="#f8ecdc" d="M0 0h2122v1500H0z"/>
<path fill="none" stroke="#e6cba8" stroke-width="50" d="M-20 1062q160-20 280 30t300 100 330 14 640 0q200 0 206-150 4-150 404-170M-20 680H200q55 0 55 55v330M570-20q-10 130 40 260M890 1206v330"/><path fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="26 22" d="M-20 1062q160-20 280 30t300 100 330 14 640 0q200 0 206-150 4-150 404-170"/>
<path fill="#cfe3cf" d="M312 520C340 360 520 310 660 240S900 80 1060 90s270 90 390 200 270 230 330 370-10 200-140 300-460 180-680 180-440-40-540-150-136-310-108-470z"/>
<path fill="none" stroke="#f3e3cf" stroke-width="30" stroke-linecap="round" stroke-linejoin="round" d="M300 960q120-20 220-90t240-50 260 80 300-60 250-130-20-190-210-190-260 30-270 100-260 160-30 200M780 810q20-110 110-190M900 610q60-110 110-160M1320 830q130 80 260 220M610 330q40 120 120 170M1340 700q-10-150 30-210"/>
<path fill="#7fbdb6" d="M960 700q40-50 160-40v170q-120 30-170-30-30-50 10-100zM1160 662q130-10 180 40 40 60-20 104t-160 20z"/><path fill="none" stroke="#e0efed" stroke-width="7" stroke-linecap="round" d="M990 740h50M1030 780h50M1200 720h54M1240 768h48"/>
${at(660, 800, '<ellipse cy="104" rx="66" ry="14" fill="#b5d3ae"/><path fill="#5b5558" d="M-6 40H6v66H-6z"/><path fill="#3f8f8a" d="M-64 34l52-10v24l-52 12zM64 34L12 24v24l52 12z"/><path fill="#2f7671" d="M-22 6h44l8 20h-60z"/><path stroke="#e0efed" stroke-width="3" d="M-38 29v26M38 29v26M0 6v20"/>')}
${at(895, 490, '<path fill="#bfe0dc" d="M-76 110V76a76 66 0 0 1 152 0v34z"/><path fill="none" stroke="#fff" stroke-width="6" d="M-40 110V22M0 110V10M40 110V22M-76 74H76"/><path fill="#3f8f8a" d="M-82 106H82v12H-82z"/>')}
${at(1315, 888, '<path fill="#b08a5e" d="M-100 112q10-70 60-76 40-26 70 4 60 6 70 72z"/><path fill="#7d5a35" d="M30 40q60 6 70 72H50q10-40-20-72z"/><path fill="#43302a" d="M-30 112V86a28 28 0 0 1 56 0v26z"/>')}
${orchard(550, 882, '#5f9d6a', '#fff')}${orchard(850, 981, '#3f8f5f', '#e9b44c')}${orchard(1050, 1051, '#5f9d6a', '#3f6f3a')}${orchard(1165, 948, '#6f9d5a', '#b71e3d')}${orchard(1430, 798, '#5f9d6a', '#6d3a7d')}${orchard(1708, 672, '#8aa95a', '#d98a2b')}${orchard(1540, 487, '#3f8f5f', '#bfe0a0')}${orchard(1360, 326, '#5f9d6a', '#333')}${orchard(1080, 328, '#8aa95a', '#e6cba8')}${orchard(550, 548, '#3f8f5f', '#b71e3d')}${orchard(566, 704, '#7a9a6a', '#43302a')}
${at(1085, 200, palms)}${at(575, 417, playground)}${at(855, 254, playground)}
${at(1210, 220, washroom)}${at(1870, 755, washroom)}${at(960, 1330, washroom)}${at(462, 785, washroom, 0.8)}${at(200, 565, washroom)}${at(1797, 790, washroom, 0.6)}${at(1738, 790, '<path fill="#fff" d="M-42-10h84v50h-84z"/><path fill="#b71e3d" d="M-50-34H50v16a12 12 0 0 1-25 0 12 12 0 0 1-25 0 12 12 0 0 1-25 0 12 12 0 0 1-25 0z"/><path fill="#7d5a35" d="M-18 6h30v14q0 10-10 10H-8q-10 0-10-10zM12 10h9v12h-9z"/>', 0.68)}
${at(255, 990, gate)}${at(1600, 1120, gate)}${at(610, 285, gate)}
${lot(0, 740, 200, 200)}${lot(260, 1090, 250, 250)}${lot(1060, 1240, 520, 250)}${lot(1770, 940, 350, 220)}
${at(870, 1270, '<path fill="#fff" d="M-70-30H70v76H-70z"/><path fill="#9a102a" d="M-80-44H80v16H-80z"/><path fill="#cbe3e0" d="M-54-12h24v20h-24zM30-12h24v20H30z"/><path fill="#7d0c22" d="M-14 46V4h28v42z"/>')}
${at(65, 450, '<path fill="#fff" d="M-44 0h72v50h-72z"/><path fill="#3f8f8a" d="M-40 0a32 34 0 0 1 64 0z"/><path fill="#fff" d="M36-40h14v90H36z"/><path fill="#3f8f8a" d="M34-40l9-20 9 20z"/><path fill="#7d5a35" d="M-18 50V28a10 10 0 0 1 20 0v22z"/>')}`,
);

/** A place and what stands below its name, or a place without a name. */
const light = (...places: (readonly [x: number, y: number, width: number, height: number])[]) =>
  svg(
    2122,
    1500,
    places
      .map(
        ([x, y, width, height]) =>
          `<rect x="${x - 14}" y="${y - 14}" width="${width + 28}" height="${height + 28}" rx="34" fill="#e9b44c" fill-opacity=".3" stroke="#b71e3d" stroke-width="8"/>`,
      )
      .join(''),
  );
/**
 * The height of 122 is that of an orchard, whose bed starts at 18 and is 104 high. Here x is the
 * left edge and not the middle, as it is for orchard.
 */
const lit = (x: number, y: number, width: number) => light([x, y, width, 122]);

export const SolarTree = lit(590, 766, 140);
export const TheGlassHouse = lit(815, 463, 160);
/**
 * One light covers both basins of the lake. It is taller than 122, so it gives its own height.
 */
export const TheLakeMiracleoftheSea = light([945, 627, 410, 215]);
/**
 * The orchard stands at 550,882 and its bed is 192 wide, so the light starts at 550 - 96 = 454.
 * The frame is then drawn 14 further out on each side, from 440,868 with a size of 220 by 150.
 */
export const OnionOrchard = lit(454, 882, 192);
export const CitronOrchard = lit(754, 981, 192);
export const CucumberOrchard = lit(954, 1051, 192);
export const SidraOrchard = lit(1069, 948, 192);
/**
 * The cave stands at 1315,888 and its foot lies 112 lower, at 1000, which is also where this light
 * ends: 859 + 141.
 */
export const CaveofMiracles = light([1215, 859, 200, 141]);
export const GrapesOrchard = lit(1334, 798, 192);
export const LentilOrchard = lit(1612, 672, 192);
export const BasilOrchard = lit(1444, 487, 192);
export const BlackSeedOrchard = lit(1264, 326, 192);
export const PalmOrchard = lit(1005, 190, 170);
export const GingerOrchard = lit(984, 328, 192);
export const PlayArea1 = lit(495, 417, 160);
export const PlayArea2 = lit(775, 254, 160);
export const PomogranateOrchard = lit(454, 548, 192);
export const OliveOrchard = lit(450, 704, 212);
/**
 * Centred on the washroom at 1210,220, with 60 to each side. The other washrooms follow the order
 * of their at calls in the plan only in part, so match them by coordinates.
 */
export const RestRooms_1 = light([1150, 160, 120, 120]);
export const RestRooms_2 = light([1820, 700, 100, 110]);
/**
 * Smaller than the others because this washroom is drawn at a scale of 0.6, about 48 by 43.
 */
export const RestRooms_3 = light([1772, 764, 50, 52]);
export const RestRooms_4 = light([910, 1260, 100, 130]);
export const RestRooms_5 = light([430, 735, 80, 100]);
export const RestRooms_6 = light([150, 515, 100, 100]);
export const OneCoffeeHouse = light([1702, 764, 72, 56]);
/**
 * The gate itself is 104 wide; the light takes 200, centred on the same 255.
 */
export const Gate_1 = light([155, 920, 200, 120]);
export const Gate_2 = light([1500, 1050, 200, 140]);
export const Gate_3 = light([520, 210, 180, 150]);
/**
 * Two lots under one name, lit together. The four numbers of each are those of its lot call, as
 * both count from the upper left corner.
 */
export const Parking_1 = light([0, 740, 200, 200], [260, 1090, 250, 250]);
export const Parking_2 = light([1060, 1240, 520, 250], [1770, 940, 350, 220]);
export const AdminOffice = light([790, 1220, 200, 100]);
/**
 * Centred on 65,450, the point where the plan sets the building down.
 */
export const Mosque = light([0, 390, 130, 120]);
