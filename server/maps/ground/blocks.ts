/*
 * Lays out the streets and blocks of a district from its bounds and its kind. Each draw comes from
 * chance, seeded with the district's number and coordinates, so a district comes out the same each
 * time. districtLayout builds it once and keeps it; build cuts the land along collectors into
 * quarters, then lays each out in rows and columns of blocks. The counters for plots and numbered
 * streets run through the whole district, so the order in which quarters, rows and columns are
 * visited decides names and plot numbers, and changing it renumbers them.
 */
import { chance, pick } from './chance';
import type { District, Kind, Name } from './districts';
import { mainRoads, streetWidths, type Street } from './roads';
import type { Area, Spot } from './sheet';

type Use = 'plots' | 'garden' | 'mosque' | 'school';
/** A block lies between two streets, on which its two rows of plots front. */
export type Block = Area & {
  use: Use;
  kind: Kind;
  district: District;
  lengthwise: boolean;
  /**
   * The streets at the low and the high edge of the block, in that order.
   */
  fronts: readonly [Name, Name];
  firstPlot: number;
};
type Quarter = Area & { streets: Street[]; blocks: Block[] };
type Built = { streets: Street[]; quarters: Quarter[] };

/** How each kind of district is built: the greatest quarter, the length of a block, its plots' frontage and depth. */
export const building: Partial<Record<Kind, { quarter: number; length: number; frontage: number; depth: number }>> = {
  old: { quarter: 560, length: 130, frontage: 18, depth: 22 },
  centre: { quarter: 760, length: 230, frontage: 56, depth: 58 },
  flats: { quarter: 900, length: 220, frontage: 36, depth: 42 },
  villas: { quarter: 1050, length: 250, frontage: 31, depth: 39 },
  works: { quarter: 1200, length: 340, frontage: 66, depth: 70 },
  campus: { quarter: 900, length: 300, frontage: 98, depth: 96 },
  beach: { quarter: 1000, length: 300, frontage: 74, depth: 80 },
  harbour: { quarter: 900, length: 260, frontage: 64, depth: 66 },
};

// oxfmt-ignore
const streetNames: Name[] = [
  ['Pearl', 'اللؤلؤة'], ['Falcon', 'الصقور'], ['Palm', 'النخيل'], ['Lantern', 'الفانوس'], ['Saffron', 'الزعفران'], ['Dhow', 'المحمل'],
  ['Gazelle', 'الغزال'], ['Jasmine', 'الفل'], ['Poets', 'الشعراء'], ['Coral', 'الشعاب'], ['Amber', 'الكهرمان'], ['Cardamom', 'الهيل'],
  ['Horizon', 'الأفق'], ['Compass', 'البوصلة'], ['Dunes', 'الكثبان'], ['Spring', 'الينبوع'], ['Mint', 'النعناع'], ['Weavers', 'النساجين'],
  ['Caravan', 'القوافل'], ['Stars', 'النجوم'], ['Silver', 'الفضة'], ['Orchard', 'البساتين'], ['Harvest', 'الحصاد'], ['Heron', 'البلشون'],
  ['Divers', 'الغواصين'], ['Rose', 'الورود'], ['Breeze', 'النسائم'], ['Library', 'المكتبات'], ['Copper', 'النحاس'], ['Acacia', 'الأكاسيا'],
];

const collectorName = (...seed: number[]): Name => {
  const [english, arabic] = pick(streetNames, ...seed);
  return [`${english} Street`, `شارع ${arabic}`];
};
const numbered = (number: number): Name => [`Street ${number}`, `شارع ${number}`];

/** The beach itself stays free of houses. */
const beachDepth = 260;

/**
 * Keyed by the district object itself; callers share the stored arrays and must not change them.
 */
const built = new Map<District, Built>();

export function districtLayout(district: District): Built {
  const known = built.get(district);
  if (known) return known;
  const fresh = build(district);
  built.set(district, fresh);
  return fresh;
}

function build(district: District): Built {
  const manner = building[district.kind];
  const streets: Street[] = [];
  const quarters: Quarter[] = [];
  // Kinds without an entry in building, and this one district, stay without streets and blocks.
  if (!manner || district.name[0] === 'Al Sorvel') return { streets, quarters };
  let plots = 0;
  let numbers = 0;

  function divide(area: Area): Area[] {
    const [wide, deep] = size(area);
    if (Math.max(wide, deep) <= manner!.quarter) return [area];
    const side = wide > deep ? 0 : 1;
    // Cuts the longer side between 42 and 58 percent. Villas allow 1050, so a side of 2000 is cut
    // between 840 and 1160, and a part above 1050 is cut again.
    const share = 0.42 + 0.16 * chance(district.number, area.from[0], area.from[1], side);
    const cut = area.from[side] + (area.to[side] - area.from[side]) * share;
    const [before, after] = [replace(area.to, side, cut), replace(area.from, side, cut)];
    streets.push({ name: collectorName(district.number, cut, side), rank: 'collector', from: after, to: before });
    return [...divide({ from: area.from, to: before }), ...divide({ from: after, to: area.to })];
  }

  function lay(area: Area): Quarter {
    const seed = [district.number, area.from[0], area.from[1]];
    // The last number, 1 here and 2 and 3 in openPlace, keeps the draws for one quarter apart.
    const lengthwise = chance(...seed, 1) < 0.5;
    const [long, short] = lengthwise ? ([0, 1] as const) : ([1, 0] as const);
    const columns = steps(area, long, manner!.length);
    const rows = steps(area, short, manner!.depth * 2 + streetWidths.street);
    const open = openPlace(columns.length - 1, rows.length - 1, seed);
    const laid: Quarter = { ...area, streets: [], blocks: [] };
    const spot = (column: number, row: number): Spot => (lengthwise ? [column, row] : [row, column]);
    // Inner rows take the next number; the first and last take the name of the street that bounds
    // the quarter.
    const rowNames = rows.map((at, index) => (index && index < rows.length - 1 ? numbered(++numbers) : edgeName(area, short, at)));

    rows.slice(1, -1).forEach((at, index) => {
      const crossed = open && index + 1 > open.row && index + 1 < open.row + open.rows;
      const pieces = crossed
        ? [
            [0, open.column],
            [open.column + 1, columns.length - 1],
          ]
        : [[0, columns.length - 1]];
      for (const [first, last] of pieces) {
        if (first !== last)
          laid.streets.push({
            name: rowNames[index + 1]!,
            rank: 'street',
            from: spot(columns[first!]!, at),
            to: spot(columns[last!]!, at),
          });
      }
    });
    for (const at of columns.slice(1, -1)) {
      laid.streets.push({ name: numbered(++numbers), rank: 'street', from: spot(at, rows[0]!), to: spot(at, rows.at(-1)!) });
    }

    for (let column = 0; column < columns.length - 1; column++) {
      for (let row = 0; row < rows.length - 1; row++) {
        const isOpen = open && column === open.column && row >= open.row && row < open.row + open.rows;
        // The first row of the open place has already made one block of all its rows.
        if (isOpen && row > open.row) continue;
        const end = isOpen ? row + open.rows : row + 1;
        laid.blocks.push({
          from: spot(columns[column]!, rows[row]!),
          to: spot(columns[column + 1]!, rows[end]!),
          use: isOpen ? open.use : 'plots',
          kind: district.kind,
          district,
          lengthwise,
          fronts: [rowNames[row]!, rowNames[end]!],
          firstPlot: plots + 1,
        });
        // An open place counts as one plot. A villa block of 250 gives (250 - 12) / 31 = 7.7, so 8
        // plots on each front and 16 in all; a short block still gets one per front.
        plots += isOpen ? 1 : 2 * Math.max(1, Math.round((columns[column + 1]! - columns[column]! - 12) / manner!.frontage));
      }
    }
    return laid;
  }

  /** A quarter ends at a street of the district, at a main road or, where the city ends, at nothing. */
  function edgeName(area: Area, side: 0 | 1, at: number): Name {
    const middle = (area.from[1 - side]! + area.to[1 - side]!) / 2;
    // The district's own streets come before main roads. A street must span the middle of the
    // edge, not just touch it.
    const edge = [...streets, ...mainRoads].find(
      ({ from, to }) => from[side] === at && to[side] === at && from[1 - side]! <= middle && to[1 - side]! >= middle,
    );
    return edge?.name ?? numbered(++numbers);
  }

  const seaward = district.from[1] === 0;
  if (seaward) {
    streets.push({
      name: ['Beach Walk', 'ممشى الشاطئ'],
      rank: 'collector',
      from: [district.from[0], beachDepth],
      to: [district.to[0], beachDepth],
    });
  }
  // divide finishes before the first lay, so that edgeName knows every collector of the district,
  // the beach street pushed above included.
  for (const area of divide({ from: seaward ? [district.from[0], beachDepth] : district.from, to: district.to })) quarters.push(lay(area));
  return { streets, quarters };
}

const size = ({ from, to }: Area) => [to[0] - from[0], to[1] - from[1]] as const;
const replace = (spot: Spot, side: 0 | 1, value: number): Spot => (side === 0 ? [value, spot[1]] : [spot[0], value]);

function steps(area: Area, side: 0 | 1, wanted: number) {
  const length = area.to[side] - area.from[side];
  // A length of 900 with 250 wanted gives round(3.6) = 4 parts of 225, and so five lines; a short
  // side still gets one part.
  const count = Math.max(1, Math.round(length / wanted));
  return Array.from({ length: count + 1 }, (_, index) => area.from[side] + (length * index) / count);
}

/** Most quarters keep two or three blocks together in their middle: a garden, a mosque or a school. */
function openPlace(columns: number, rows: number, seed: number[]) {
  if (columns < 2 || rows < 4) return;
  const use: Use = pick(['garden', 'garden', 'mosque', 'school'] as const, ...seed, 2);
  const span = use === 'mosque' ? 1 : 2;
  // Four columns give floor(1.5 + chance), so 1 or 2; four rows give row 1, which leaves plots on
  // both sides even when the place spans two rows.
  return { use, rows: span, column: Math.floor(columns / 2 - 0.5 + chance(...seed, 3)), row: Math.floor(rows / 2 - 1) };
}
