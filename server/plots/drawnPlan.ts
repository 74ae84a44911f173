/*
 * Draws a plot among its neighbours as PDF page operators and sets the drawing on a paper with
 * rows of facts. drawnPlan turns a site plan request into a title and two rows; planPaper finds
 * the plot, puts three rows of its own first and gives createPdf a callback, through which
 * drawPlot receives its frame. Inside drawPlot all spots go through `at`, so outlines, numbers and
 * measures share one centre and one scale.
 */
import { squareMetres } from '../../src/common/amounts';
import { formatDate } from '../../src/common/days';
import type { Pair } from '../../src/runtime/language';
import { createPdf, crimson, quiet, words, type Frame, type Paper } from '../documents/pdf';
import { centreOf, corners, plotNumbered, sizeOf, type Plot } from '../maps/ground/plots';
import { metresBetween, metresPerPixel, positionOf, toPoint, type Area, type Spot } from '../maps/ground/sheet';
import { addressOf } from '../maps/places';
import { plotsWithin } from '../maps/tiles/ground';
import type { SitePlanRequest } from './sitePlans';

/**
 * Multiplies a difference between two toPoint results into metres; `at` uses it for both axes, so
 * shapes keep their proportions.
 */
const metresRound = 256 * metresPerPixel(0);
/** How much of the neighbourhood stands round the plot, in metres. */
const around = 16;
const between = (one: Spot, other: Spot, share: number): Spot => [
  one[0] + (other[0] - one[0]) * share,
  one[1] + (other[1] - one[1]) * share,
];

/** The plot with its measures among its neighbours, north at the top. */
function drawPlot(plot: Plot, { left, bottom, width, height }: Frame) {
  const middle = centreOf(plot);
  // Half the diagonal plus the margin, so the plot fits above and below the middle however it is
  // turned: 30 by 40 m gives 25 + 16 = 41 m, and a frame 328 high then has 4 units to the metre.
  const reach = Math.hypot(plot.to[0] - plot.from[0], plot.to[1] - plot.from[1]) / 2 + around;
  const metre = height / 2 / reach;
  const [east, south] = toPoint(middle);
  const at = (spot: Spot): Spot => {
    const point = toPoint(spot);
    // The second coordinate is subtracted because PDF counts upwards while the map's points grow
    // towards the south.
    return [left + width / 2 + (point[0] - east) * metresRound * metre, bottom + height / 2 - (point[1] - south) * metresRound * metre];
  };
  const path = (spots: readonly Spot[]) =>
    spots
      .map(
        (spot, i) =>
          `${at(spot)
            .map(side => side.toFixed(1))
            .join(' ')} ${i ? 'l' : 'm'}`,
      )
      .join(' ');
  /** Words along a line from one spot to another, never upside down. */
  function along(text: string, from: Spot, to: Spot, size: number, color: string) {
    const [[x, y], [right, up]] = [at(between(from, to, 0.5)), [at(to)[0] - at(from)[0], at(to)[1] - at(from)[1]]];
    // atan stays between -90° and 90°, so a side running right to left gets the same turn as one
    // running left to right; a vertical side divides by zero and still gives a quarter turn.
    const turn = Math.atan(up / right);
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)].map(share => share.toFixed(4)) as [string, string];
    // The sine is text by now, so its sign is changed as text: -0.5000 becomes 0.5000, where a
    // plain prefix would give two minus signs.
    return `q ${cos} ${sin} ${sin.startsWith('-') ? sin.slice(1) : `-${sin}`} ${cos} ${x.toFixed(1)} ${y.toFixed(1)} cm ${words(text, 0, { at: -size / 3, size, color, from: 'middle' })} Q`;
  }

  const far = (width / height) * reach * 1.5;
  const seen: Area = { from: [middle[0] - far, middle[1] - far], to: [middle[0] + far, middle[1] + far] };
  const neighbours = plotsWithin(seen).filter(each => each.number !== plot.number);

  const sides = corners(plot).map((from, i, all) => [from, all[(i + 1) % all.length]!] as const);
  const [north, edge] = [left + width - 22, bottom + height - 16];
  // The order is that of painting: the plot covers its neighbours, and its words cover the plot.
  // `W n` clips to the frame until the later `Q`, so border and arrow are drawn unclipped.
  // Measures stand 14% nearer the middle but state the length of the full side.
  return [
    `q ${left} ${bottom} ${width} ${height} re W n 0.98 0.97 0.95 rg ${left} ${bottom} ${width} ${height} re f`,
    `1 1 1 rg 0.72 0.68 0.66 RG 0.7 w ${neighbours.map(each => `${path(corners(each))} h`).join(' ')} B`,
    ...neighbours.map(each =>
      words(String(each.number), at(centreOf(each))[0], { at: at(centreOf(each))[1], size: 9, color: quiet, from: 'middle' }),
    ),
    `0.99 0.94 0.95 rg ${crimson} RG 2 w ${path(corners(plot))} h B`,
    words(String(plot.number), at(middle)[0], { at: at(middle)[1] - 6, size: 18, color: crimson, from: 'middle' }),
    ...sides.map(([from, to]) =>
      along(
        `${metresBetween(positionOf(from), positionOf(to)).toFixed(1)} m`,
        between(from, middle, 0.14),
        between(to, middle, 0.14),
        10,
        crimson,
      ),
    ),
    `Q 0.72 0.68 0.66 RG 0.7 w ${left} ${bottom} ${width} ${height} re S`,
    `${crimson} rg ${north} ${edge} m ${north - 7} ${edge - 20} l ${north} ${edge - 15} l ${north + 7} ${edge - 20} l h f`,
    words('N', north, { at: edge - 32, size: 11, color: crimson, from: 'middle' }),
  ];
}

/** Street and house; the community stands by itself. */
const streetOf = (plot: Plot) => addressOf(plot).map(address => address.split(' - ').slice(0, 2).join(' - ')) as [string, string];

/** A paper with the plan of a plot, as base64 text; two more facts find room on it. */
export function planPaper(plotNumber: number, { rows, ...head }: Pick<Paper, 'title' | 'number' | 'rows'>) {
  const plot = plotNumbered(plotNumber)!;
  return createPdf({
    ...head,
    draw: frame => drawPlot(plot, frame),
    rows: [
      [['Plot number', 'رقم قطعة الأرض'], String(plot.number)],
      [['Community', 'المنطقة'], plot.block.district.name as Pair],
      [['Area', 'المساحة'], squareMetres(sizeOf(plot))],
      ...rows,
    ],
  });
}
export const drawnPlan = ({ number, plot, voucher }: SitePlanRequest) =>
  planPaper(plot, {
    title: ['Site plan', 'الخارطة الموقعية'],
    number,
    rows: [
      [['Address', 'العنوان'], streetOf(plotNumbered(plot)!)],
      [['Issued on', 'تاريخ الإصدار'], formatDate(voucher.receipt?.on)],
    ],
  });
