/*
 * Draws the ground of one map tile as SVG text: sea and shore, districts, blocks with houses and
 * trees, streets, nature and main roads. `drawGround` works out the area in view once and passes
 * it to each layer, which drops or clips what lies outside it. Layers are painted in order, so a
 * later one covers an earlier one. The zoom decides how much detail each layer gives, and a look
 * with a `shade` adds textures, shadows and more trees.
 */
import { districtLayout, building, type Block } from '../ground/blocks';
import { chance } from '../ground/chance';
import { districts } from '../ground/districts';
import { housesOn } from '../ground/houses';
import { nature, type Shape } from '../ground/nature';
import { corners, plotsIn, type Plot } from '../ground/plots';
import { mainRoads, streetWidths, type Rank, type Street } from '../ground/roads';
import type { Area } from '../ground/sheet';
import type { Look } from './looks';
import { around, common, meet, short, type View } from './view';

/**
 * Metres from the coast at which the land stops being drawn.
 */
const farOut = 260_000;
/**
 * Joins many paths into one element, and writes no element for an empty list. `more` is appended
 * as it is, so it must begin with a space.
 */
const fill = (colour: string, paths: string[], more = '') => (paths.length ? `<path fill="${colour}"${more} d="${paths.join('')}"/>` : '');
const stroke = (colour: string, width: number, paths: string[], more = '') =>
  paths.length
    ? `<path fill="none" stroke="${colour}" stroke-width="${short(width)}" stroke-linecap="round" stroke-linejoin="round"${more} d="${paths.join('')}"/>`
    : '';

/** A piece of ground that fits on to itself on every side, and so on to the next tile as well. */
const texture = (id: string, size: number, marks: string) =>
  `<pattern id="${id}" width="${size}" height="${size}" patternUnits="userSpaceOnUse">${marks}</pattern>`;

// oxfmt-ignore
const dunes = texture('dunes', 128, [
  ['#e6cfa6', 0], ['#b3976c', 3],
].map(([colour, lower]) => `<path fill="none" stroke="${colour}" stroke-width="2.5" opacity=".22" transform="translate(0 ${lower})" `
  + 'd="M0 14q32-12 64 0t64 0M0 47q21 11 43 0t43 0t42 0M0 83q32 13 64 0t64 0M0 112q16-8 32 0t32 0t32 0t32 0"/>').join(''));

/**
 * Three colours of 34 dots each. The dots lie between 2 and 60 in a pattern 64 wide, so that none
 * is cut off at the edge where the pattern repeats.
 */
const roofs = texture(
  'roofs',
  64,
  ['#efe7d8', '#6b5a45', '#57713f']
    .map((colour, shade) => {
      // A line of no length with round caps shows as a dot as wide as the stroke. The trees are
      // drawn in the same way.
      const marks = Array.from(
        { length: 34 },
        (_, index) => `M${short(2 + 58 * chance(index, shade))} ${short(2 + 58 * chance(index, shade, 7))}h0`,
      );
      return stroke(colour, 2.6, marks, ' opacity=".5"');
    })
    .join(''),
);

/** In metres: the widest lines, which are runways, lie so far on either side of their middle. */
const halfTheWidest = 30;

export function drawGround(view: View, look: Look) {
  // The margin keeps lines whose middle lies outside the tile but whose edge reaches into it.
  // `view.metre` is the number of pixels to a metre.
  const seen = view.area(12 + halfTheWidest * view.metre);
  return [
    look.shade ? dunes + roofs : '',
    drawShore(view, look, seen),
    drawDistricts(view, look, seen),
    drawBlocks(view, look, seen),
    drawStreets(view, look, seen),
    drawNature(view, look, seen),
    drawRoads(view, look, mainRoads, seen),
  ].join('');
}

/**
 * Paints bands from the sea inland, each covering the last except for a strip on the seaward side.
 * The beach starts at 0 and the desert at 80, which leaves 80 metres of sand in sight.
 */
function drawShore(view: View, look: Look, seen: Area) {
  const land = (depth: number) => {
    // The band is clipped to the area in view and to `farOut`. A view wholly on the sea side of
    // `depth`, or wholly beyond `farOut`, gives no path, as the rectangle would turn inside out.
    const edge = Math.max(seen.from[1], depth);
    if (seen.to[1] < depth || edge > farOut) return [];
    return [
      view.path([
        [seen.from[0], edge],
        [seen.to[0], edge],
        [seen.to[0], Math.min(seen.to[1], farOut)],
        [seen.from[0], Math.min(seen.to[1], farOut)],
      ]),
    ];
  };
  return [
    `<rect width="256" height="256" fill="${look.sea}"/>`,
    fill(look.shoals[0], land(-620)),
    fill(look.shoals[1], land(-190)),
    fill(look.beach, land(0)),
    fill(look.desert, land(80)),
    look.shade ? fill('url(#dunes)', land(80)) : '',
  ].join('');
}

function drawDistricts(view: View, look: Look, seen: Area) {
  return districts
    .filter(district => meet(district, seen))
    .map(district => {
      // Districts begin 80 metres inland, so that their colour leaves the beach free.
      const { from, to } = common({ from: [district.from[0], Math.max(district.from[1], 80)], to: district.to }, seen);
      // Happens when all that is in view of the district lies on the beach.
      if (from[1] >= to[1]) return '';
      const outline = [view.path([from, [to[0], from[1]], to, [from[0], to[1]]])];
      // Stands in for houses, which are drawn one by one from zoom 16.
      const farRoofs = look.shade && view.zoom < 16 && district.kind in building;
      return fill(look.districts[district.kind] ?? look.built, outline) + (farRoofs ? fill('url(#roofs)', outline) : '');
    })
    .join('');
}

/**
 * Layouts are asked for only in districts that meet the view, which spares the work for the rest
 * of the city.
 */
const quartersIn = (seen: Area) =>
  districts
    .filter(district => meet(district, seen))
    .flatMap(district => districtLayout(district).quarters)
    .filter(quarter => meet(quarter, seen));

/**
 * Narrows from district to quarter to block to plot. A part must lie within its parent, or it is
 * lost together with a parent that is out of view.
 */
export const plotsWithin = (seen: Area) =>
  quartersIn(seen)
    .flatMap(quarter => quarter.blocks)
    .filter(block => meet(block, seen))
    .flatMap(plotsIn)
    .filter(plot => meet(plot, seen));

/**
 * A new block use needs an entry here, since the cast in `drawBlocks` keeps the type check from
 * noticing a missing one.
 */
const openColours = { garden: 'garden', mosque: 'paving', school: 'paving' } as const;

/**
 * Gardens, mosques and schools show from zoom 14, trees and houses from 16, and plot lines from
 * 17.
 */
function drawBlocks(view: View, look: Look, seen: Area) {
  if (view.zoom < 14) return '';
  const blocks = quartersIn(seen)
    .flatMap(quarter => quarter.blocks)
    .filter(block => meet(block, seen));
  const open = blocks
    .filter(block => block.use !== 'plots')
    .map(block => fill(look.grounds[openColours[block.use as keyof typeof openColours]], [view.path(corners(block))]))
    .join('');
  if (view.zoom < 16) return open;
  // Open blocks are included, so that buildings on them are drawn too; only the plot lines leave
  // them out.
  const plots = blocks.flatMap(plotsIn).filter(plot => meet(plot, seen));
  const lines =
    view.zoom < 17
      ? ''
      : stroke(
          look.plot,
          0.8,
          plots.filter(plot => plot.block.use === 'plots').map(plot => view.path(corners(plot))),
        );
  return open + lines + drawTrees(view, look, blocks) + drawHouses(view, look, plots);
}

function drawHouses(view: View, look: Look, plots: Plot[]) {
  const shades: string[] = [];
  const groups: [string[], string[], string[]] = [[], [], []];
  for (const plot of plots) {
    const paths = housesOn(plot).map(part => view.path(corners(part)));
    // All parts of a house share one colour, as the chance depends on the plot: 0.4 gives
    // floor(1.2), the second group. Each group becomes a single path.
    groups[Math.floor(chance(plot.number, 5) * 3)]!.push(...paths);
    shades.push(...paths);
  }
  // Shadows fall 4 metres to the right and down, but at least 0.7 pixels. They are painted before
  // the houses, so that no shadow lies on a neighbour's roof.
  const height = short(Math.max(0.7, 4 * view.metre));
  const shade = look.shade && fill(look.shade, shades, ` opacity=".45" transform="translate(${height} ${height})"`);
  const edge = view.zoom < 17 ? '' : ` stroke="${look.houseEdge}" stroke-width=".7"`;
  return (shade ?? '') + groups.map((paths, index) => fill(look.houses[index]!, paths, edge)).join('');
}

/** From above, every garden has its trees; on a street map only the parks do. */
function drawTrees(view: View, look: Look, blocks: Block[]) {
  const trees = blocks.flatMap(block => {
    // Keeps trees 9 metres away from each side of the block.
    const [wide, deep] = [block.to[0] - block.from[0] - 18, block.to[1] - block.from[1] - 18];
    // Square metres to a tree. A garden of 118 by 102 metres leaves 100 by 84, and 8400 / 420
    // makes 20 trees. Infinity makes none.
    const metresEach = block.use === 'garden' ? 420 : look.shade && block.use === 'plots' ? 640 : Infinity;
    return Array.from({ length: Math.floor((wide * deep) / metresEach) }, (_, index) => {
      // The seed names the block and the tree, not the tile, so a block cut by a tile's edge gets
      // the same trees on both sides.
      const luck = (side: number) => chance(block.firstPlot, block.district.number, index, side);
      const [right, down] = view.pixel([block.from[0] + 9 + wide * luck(0), block.from[1] + 9 + deep * luck(1)]);
      return `M${short(right)} ${short(down)}h0`;
    });
  });
  return stroke(look.tree, 7 * view.metre, trees);
}

function drawStreets(view: View, look: Look, seen: Area) {
  if (view.zoom < 13) return '';
  // Collectors show from zoom 13, the small streets within quarters from 15.
  const streets = view.zoom < 15 ? [] : quartersIn(seen).flatMap(quarter => quarter.streets);
  const collectors = districts.filter(district => meet(district, seen)).flatMap(district => districtLayout(district).streets);
  return drawRoads(view, look, [...streets, ...collectors], seen);
}

/** Far away a road is drawn wider than it is, so that it can be seen. */
const leastWidth = (rank: Rank, zoom: number) => {
  // Grows from 0 at zoom 9 to 7 at zoom 16 and stays there. At zoom 12 it is 3, which makes a
  // motorway at least 1.6 + 3 * 0.75 = 3.85 pixels wide. A street's value is negative at low
  // zooms, but the caller takes the larger of this and the true width.
  const near = Math.min(Math.max(zoom - 9, 0), 7);
  return { motorway: 1.6 + near * 0.75, main: 0.7 + near * 0.7, collector: Math.max(0.8, near * 0.62 - 1), street: near * 0.45 - 0.6 }[
    rank
  ];
};

/**
 * Groups the roads by rank and paints the edges of all ranks before the first fill. Painted road
 * by road, an edge would run across every crossing.
 */
function drawRoads(view: View, look: Look, roads: Street[], seen: Area) {
  const drawn = roads
    .filter(road => meet(road, seen))
    .map(road => {
      const { from, to } = common(road, seen);
      return { rank: road.rank, path: view.path([from, to], false) };
    });
  // Runs from the weakest rank to the strongest, so that a motorway lies on top. The line along
  // its middle reads index 3 and depends on this order.
  const ranks = (['street', 'collector', 'main', 'motorway'] as const).map(rank => ({
    rank,
    paths: drawn.filter(road => road.rank === rank).map(road => road.path),
    width: Math.max(leastWidth(rank, view.zoom), streetWidths[rank] * view.metre),
  }));
  const edges = ranks.map(({ rank, paths, width }) =>
    view.zoom < 12 && rank !== 'motorway' ? '' : stroke(look.roads[rank][1], width + 1.6, paths),
  );
  const fills = ranks.map(({ rank, paths, width }) => stroke(look.roads[rank][0], width, paths));
  const middles = view.zoom < 15 ? '' : stroke(look.roads.motorway[1], Math.max(1, 3 * view.metre), ranks[3]!.paths);
  return [...edges, ...fills, middles].join('');
}

/**
 * Boxes around the outlines, worked out once. The key is the shape object itself, so a copy of a
 * shape would not be found.
 */
const bounds = new Map<Shape, Area>(nature.map(shape => [shape, around(shape.outline)]));

function drawNature(view: View, look: Look, seen: Area) {
  return nature
    .filter(shape => meet(bounds.get(shape)!, seen))
    .map(({ ground, outline, width }) => {
      const colour = look.grounds[ground];
      // A shape without a width is an area to fill; one with a width is a line along its outline,
      // at least 1 pixel wide for a path and 2 for other ground.
      if (!width) return fill(colour, [view.path(outline)]);
      if (view.zoom < 13 && ground === 'path') return '';
      return stroke(colour, Math.max(ground === 'path' ? 1 : 2, width * view.metre), [view.path(outline, false)]);
    })
    .join('');
}
