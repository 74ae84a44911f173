/*
 * Builds the water, green, sand, paving, runways and footpaths of the city as outlines in metres
 * on the sheet. A few helpers make the outlines: soft curves a line through given spots, round
 * makes uneven ponds and loops with it, and rectangle and crescent make the plain forms. Some
 * shapes stand at fixed spots, others are measured from the area of a district found by name or
 * from latitudes and longitudes. All of it is worked out once, on load, and gathered in nature in
 * drawing order. The creek's outline also serves isInCreek, which tells whether a spot lies in the
 * water.
 */
import { chance } from './chance';
import { districts, type Name } from './districts';
import { centreOf } from './plots';
import { spotAt, type Spot } from './sheet';

export type Ground = 'water' | 'garden' | 'sand' | 'path' | 'runway' | 'paving';
/** A path is an open or closed line of its own width; everything else is an area. */
export type Shape = { ground: Ground; outline: Spot[]; width?: number };

/** A soft line through the given spots. */
function soft(spots: Spot[], closed: boolean): Spot[] {
  const pieces = 8;
  // The curve needs a neighbour on both sides of each stretch. A closed line takes it from the
  // other end, where index -1 is the last spot; an open one repeats its end spot.
  const at = (index: number) => (closed ? spots.at(index % spots.length)! : spots[Math.min(Math.max(index, 0), spots.length - 1)]!);
  const between = (index: number, share: number): Spot => {
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    // A Catmull-Rom curve: share 0 gives exactly from and share 1 exactly to, so the line passes
    // through the given spots, while before and after set its direction there.
    const blend = (side: 0 | 1) =>
      0.5 *
      (2 * from[side] +
        (to[side] - before[side]) * share +
        (2 * before[side] - 5 * from[side] + 4 * to[side] - after[side]) * share ** 2 +
        (3 * from[side] - before[side] - 3 * to[side] + after[side]) * share ** 3);
    return [blend(0), blend(1)];
  };
  const stretches = closed ? spots.length : spots.length - 1;
  // Each stretch yields shares 0 to 7/8, since the next one begins with its end. An open line
  // therefore has its last spot added below, and a closed one doesn't repeat its first: nine spots
  // make 72 points.
  const line = Array.from({ length: stretches * pieces }, (_, step) => between(Math.floor(step / pieces), (step % pieces) / pieces));
  return closed ? line : [...line, spots.at(-1)!];
}

/** A pond or a loop: round, but never quite. */
function round([along, inland]: Spot, radius: number, stretch: number, seed: number): Spot[] {
  return soft(
    Array.from({ length: 9 }, (_, index) => {
      // The same seed at the same place along the coast asks chance for the same values. The green
      // on the islet at -13 800 relies on this to follow the form of the sand beneath it, at 300
      // to 430.
      const reach = radius * (0.78 + 0.4 * chance(seed, index, along));
      const angle = (index / 9) * 2 * Math.PI;
      return [along + Math.cos(angle) * reach * stretch, inland + Math.sin(angle) * reach] as const;
    }),
    true,
  );
}

// oxfmt-ignore
const creekBed: [along: number, inland: number, width: number][] = [
  [2150, -680, 420], [2100, 300, 330], [2000, 1100, 270], [2450, 2100, 250], [2050, 3300, 270], [1750, 4300, 300], [2200, 5500, 330],
  [2450, 6500, 420], [2250, 7500, 900], [2150, 8600, 1350], [2300, 9500, 1000], [2450, 10_300, 520], [2250, 11_100, 620], [2150, 11_800, 260],
];
/**
 * Goes down one bank and back up the other, hence the reversed copy; in the same order twice, the
 * outline would cross itself. The first bed entry, 420 wide around 2150, gives banks at 1940 and
 * 2360, and at -680 it lies out in the sea, so the mouth is open.
 */
const creek: Shape = {
  ground: 'water',
  outline: soft(
    [
      ...creekBed.map(([along, inland, width]): Spot => [along - width / 2, inland]),
      ...creekBed.toReversed().map(([along, inland, width]): Spot => [along + width / 2, inland]),
    ],
    true,
  ),
};

const rectangle = (along: number, inland: number, length: number, depth: number): Spot[] => [
  [along, inland],
  [along + length, inland],
  [along + length, inland + depth],
  [along, inland + depth],
];

const crescent = (along: number, inland: number, radius: number, width: number): Spot[] => {
  const arc = (reach: number) =>
    Array.from({ length: 25 }, (_, index): Spot => {
      // Between 1.12 and 1.88 times π the sine is negative, so the arc bulges towards the sea. For
      // the island at 500 with radius 2300, its middle lies at 500 - 2300 = -1800.
      const angle = Math.PI * (1.12 + 0.76 * (index / 24));
      return [along + Math.cos(angle) * reach, inland + Math.sin(angle) * reach];
    });
  return [...arc(radius + width / 2), ...arc(radius - width / 2).toReversed()];
};

/**
 * Negative inland values lie in the sea. Sand comes before the garden on top of it: on the
 * crescent, 420 of sand under 250 of green leaves a beach of 85 on either side.
 */
const offshore: Shape[] = [
  ...[0, 620, 1240].map((at): Shape => ({ ground: 'paving', outline: rectangle(-2750 + at, -760, 210, 860) })),
  { ground: 'paving', outline: rectangle(-3000, -1250, 1900, 46) },
  { ground: 'paving', outline: rectangle(-3046, -1250, 46, 1250) },
  { ground: 'sand', outline: crescent(-7200, 500, 2300, 420) },
  { ground: 'garden', outline: crescent(-7200, 500, 2300, 250) },
  { ground: 'sand', outline: round([-13_800, -1150], 430, 2.1, 4) },
  { ground: 'garden', outline: round([-13_800, -1150], 300, 2.1, 4) },
  { ground: 'sand', outline: round([11_000, -1500], 330, 1.7, 9) },
  ...[0, 330, 660].map((at): Shape => ({ ground: 'paving', outline: rectangle(16_500 + at, -420, 40, 440) })),
  { ground: 'paving', outline: rectangle(16_250, -700, 1500, 40) },
];

/**
 * Districts that share a name carry a 1 or 2 in it, so only the full name finds them. A name that
 * doesn't exist makes the module fail on load, when the area is first read.
 */
const districtNamed = (name: string) => districts.find(each => each.name[0] === name)!;

function park(name: string): Shape[] {
  const area = districtNamed(name);
  const middle = centreOf(area);
  const [wide, deep] = [area.to[0] - area.from[0], area.to[1] - area.from[1]];
  const radius = deep * 0.36;
  // Stretching by wide / deep keeps the loop in proportion to the district: a reach of 0.36 of the
  // depth becomes 0.36 of the width along the coast.
  const path = (reach: number, seed: number): Shape => ({ ground: 'path', width: 6, outline: round(middle, reach, wide / deep, seed) });
  return [
    { ground: 'garden', outline: rectangle(area.from[0], area.from[1], wide, deep) },
    path(radius, 1),
    path(radius * 0.72, 2),
    ...[0, 1, 2, 3].map((side): Shape => {
      // Sides 0 to 3 are the inland, north-eastern, coastal and south-western edge. Each path
      // stops at 45% of the way out from the middle: in Al Hadiqa, 2300 deep, the inland one runs
      // from 1150 to 517.5 away from it.
      const end: Spot = side % 2 ? [side > 1 ? area.from[0] : area.to[0], middle[1]] : [middle[0], side ? area.from[1] : area.to[1]];
      return {
        ground: 'path',
        width: 6,
        outline: [end, [middle[0] + (end[0] - middle[0]) * 0.45, middle[1] + (end[1] - middle[1]) * 0.45]],
      };
    }),
    { ground: 'water', outline: round(middle, radius * 0.42, 1.5, 3) },
  ];
}

const beachPark = districtNamed('Al Sorvel');
const beachGate = spotAt({ lat: 25.318255, lng: 55.347574 });
const [beachStart, beachEnd] = [beachPark.from[0], beachPark.to[0]];
/** People walk along them, and are told their names. */
// oxfmt-ignore
export const beachPaths: (Shape & { name: Name })[] = [
  { name: ['Sea Path', 'ممشى البحر'], ground: 'path', width: 8, outline: soft([[beachStart, 190], [beachStart + 800, 140], [beachStart + 1700, 210], [beachEnd, 150]], false) },
  { name: ['Garden Path', 'ممر الحديقة'], ground: 'path', width: 6, outline: soft([[beachStart, 480], [beachStart + 700, 560], [beachStart + 1500, 420], [beachStart + 2200, 540], [beachEnd, 470]], false) },
  ...([[0, ['Gate Path', 'ممر البوابة']], [0.36, ['Palm Path', 'ممر النخيل']], [0.68, ['Pearl Path', 'ممر اللؤلؤ']]] as [number, Name][]).map(([share, name]) => ({
    name, ground: 'path' as const, width: 6,
    outline: soft([[beachGate[0] + share * 2400, 920], [beachGate[0] + share * 2300 + 60, 480], [beachGate[0] + share * 2400 - 40, 90]], false),
  })),
];
/**
 * The green runs from 90 to 920, which is the first main road inland, and leaves the strip next to
 * the coast free. The paths and the pond have to follow it, or it would cover them.
 */
const beachParkShapes: Shape[] = [
  { ground: 'garden', outline: rectangle(beachStart, 90, beachEnd - beachStart, 830) },
  ...beachPaths,
  { ground: 'water', outline: round([beachStart + 1550, 640], 90, 2.4, 6) },
];

/**
 * From here on, at takes degrees and gives a spot on the sheet, unlike the at inside soft.
 */
const at = (lat: number, lng: number) => spotAt({ lat, lng });
const square = ([along, inland]: Spot, length: number, depth: number) => rectangle(along - length / 2, inland - depth / 2, length, depth);
/** Those of the themed park: the ring round it, and two that cross it. */
// oxfmt-ignore
export const lumericPaths: (Shape & { name: Name })[] = [
  {
    name: ['Orchard Ring', 'ممشى البساتين'], ground: 'path', width: 9,
    outline: soft([
      at(25.23658, 55.472177), at(25.23694, 55.472934), at(25.237054, 55.474545), at(25.237286, 55.475608), at(25.238305, 55.476026),
      at(25.239107, 55.476675), at(25.240371, 55.47572), at(25.241007, 55.476281), at(25.241779, 55.474943), at(25.242134, 55.472821),
      at(25.242482, 55.471137), at(25.241044, 55.469965), at(25.240157, 55.469037), at(25.239133, 55.469874), at(25.238216, 55.470783),
      at(25.237259, 55.471043), at(25.23658, 55.472177),
    ], false),
  },
  { name: ['Glass House Path', 'ممر البيت الزجاجي'], ground: 'path', width: 6, outline: soft([at(25.2363, 55.4721), at(25.237633, 55.47238), at(25.239663, 55.471845), at(25.241352, 55.471382), at(25.2427, 55.4711)], false) },
  { name: ['Cave Path', 'ممر الكهف'], ground: 'path', width: 6, outline: soft([at(25.2378, 55.4717), at(25.2381, 55.4746), at(25.239675, 55.476181), at(25.2400, 55.4767)], false) },
];
/**
 * The ring among these paths is an open line that names its first spot again at the end, which
 * closes it exactly.
 */
const themedPark: Shape[] = [
  {
    ground: 'garden',
    outline: soft(
      [
        at(25.2356, 55.4712),
        at(25.2356, 55.4752),
        at(25.2372, 55.4772),
        at(25.2396, 55.4782),
        at(25.2422, 55.4784),
        at(25.2434, 55.4752),
        at(25.2434, 55.4708),
        at(25.2418, 55.4682),
        at(25.239, 55.4668),
        at(25.2368, 55.4672),
      ],
      true,
    ),
  },
  ...lumericPaths,
  { ground: 'water', outline: round(at(25.23933, 55.473666), 110, 1.3, 5) },
  { ground: 'paving', outline: square(at(25.236363, 55.471292), 110, 70) },
  { ground: 'paving', outline: square(at(25.240435, 55.477397), 150, 90) },
  { ground: 'path', width: 12, outline: [at(25.23658, 55.472177), at(25.2318, 55.4745)] },
];

/**
 * The apron lies between the two runways: with the district from 4900 to 7200 inland, they run at
 * 5520 and 6780 and the paving covers 5920 to 6380, 400 from either centre line.
 */
const airport = districtNamed('Al Matar');
// oxfmt-ignore
const airfield: Shape[] = [
  { ground: 'runway', width: 60, outline: [[airport.from[0] + 170, airport.from[1] + 620], [airport.to[0] - 170, airport.from[1] + 620]] },
  { ground: 'runway', width: 60, outline: [[airport.from[0] + 170, airport.to[1] - 420], [airport.to[0] - 170, airport.to[1] - 420]] },
  { ground: 'paving', outline: rectangle(airport.from[0] + 700, airport.from[1] + 1020, 1300, 460) },
];

/**
 * The creek flows through both districts, so nature has to list it after them, or their green
 * would hide the water.
 */
const reserves = ['Al Buhaira', 'Al Tuyoor'].map((name): Shape => {
  const { from, to } = districtNamed(name);
  return { ground: 'garden', outline: rectangle(from[0], from[1], to[0] - from[0], to[1] - from[1]) };
});

/** From the ground up: what comes later lies on top. */
export const nature: Shape[] = [
  ...offshore,
  ...park('Al Hadiqa'),
  ...park('Al Rawda'),
  ...beachParkShapes,
  ...themedPark,
  ...airfield,
  ...reserves,
  creek,
];

/** Only main roads have bridges. */
export function isInCreek([along, inland]: Spot) {
  // Counts the banks that a straight line from the spot towards higher along values crosses: an
  // odd number means inside. An edge from [0, 0] to [4, 10] is met at along 2 for inland 5, so a
  // spot at along 1 flips the answer.
  let isInside = false;
  creek.outline.forEach(([fromAlong, fromInland], index) => {
    // The outline doesn't repeat its first spot, so the last edge has to wrap round to it.
    const [toAlong, toInland] = creek.outline[(index + 1) % creek.outline.length]!;
    // True when the edge's ends lie on different sides of the spot's inland value. This also rules
    // out level edges, for which the division below would be by zero.
    const crosses = fromInland > inland !== toInland > inland;
    if (crosses && along < ((toAlong - fromAlong) * (inland - fromInland)) / (toInland - fromInland) + fromAlong) isInside = !isInside;
  });
  return isInside;
}

/**
 * These spots are written by hand and don't follow the shapes: Heron Lake sits by the widest part
 * of creekBed, Crescent Island on the middle of its arc.
 */
export const waters: { name: Name; spot: Spot; from: number }[] = [
  { name: ['Varno Bay', 'خليج فارنو'], spot: [4000, -3600], from: 10 },
  { name: ['Varno Creek', 'خور فارنو'], spot: [2050, 3500], from: 13 },
  { name: ['Heron Lake', 'بحيرة البلشون'], spot: [2200, 8500], from: 12 },
  { name: ['Crescent Island', 'جزيرة الهلال'], spot: [-7200, -1800], from: 12 },
];
