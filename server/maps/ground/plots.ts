/*
 * Divides blocks into numbered plots and finds a plot again by position, by number or by what
 * somebody typed. Plots aren't stored: plotsIn works them out from the block on each call, so
 * numbers stay the same only while the layout does. A number is the district's times 10 000 plus
 * the plot's place in the district, and plotNumbered takes it apart the same way. plotAt instead
 * narrows from district to quarter to block to plot by distance.
 */
import { normalizeNumber } from '../../../src/common/patterns';
import { withLatinDigits } from '../../../src/runtime/language';
import { districtLayout, building, type Block } from './blocks';
import { districtAt, districts, type Name } from './districts';
import { streetWidths } from './roads';
import { spotAt, type Area, type Position, type Spot } from './sheet';

/** A plot's number begins with the number of its district. */
export type Plot = Area & { number: number; house: number; street: Name; block: Block };

/**
 * (9 + 5) / 2 = 7 on each side of a block, so two neighbouring blocks leave 14 between their
 * plots.
 */
const gap = (streetWidths.street + 5) / 2;

/**
 * House numbers may skip, as their step is three quarters of a frontage. With a frontage of 20 the
 * step is 15, and plots centred 17, 37, 57 and 77 down the first row get 3, 5, 7 and 11.
 */
export function plotsIn(block: Block): Plot[] {
  const { from, to, lengthwise, district } = block;
  const { frontage } = building[block.kind]!;
  // Indices into a Spot: long is the axis along which the plots are lined up, short the one across
  // the two rows.
  const [long, short] = lengthwise ? ([0, 1] as const) : ([1, 0] as const);
  const inner: Area = { from: [from[0] + gap, from[1] + gap], to: [to[0] - gap, to[1] - gap] };

  const spot = (along: number, across: number): Spot => (lengthwise ? [along, across] : [across, along]);
  /** Houses are numbered by how far they stand down their street: odd on one side, even on the other. */
  const plot = (area: Area, index: number, row: 0 | 1): Plot => ({
    ...area,
    number: district.number * 10_000 + block.firstPlot + index,
    house: 2 * Math.floor((centreOf(area)[long] - district.from[long]) / (frontage * 0.75)) + row + 1,
    street: block.fronts[row],
    block,
  });
  // Anything but housing takes the whole block as one plot, which gets the block's first number.
  if (block.use !== 'plots') return [plot(inner, 0, 0)];

  const length = inner.to[long] - inner.from[long];
  // With a frontage of 20, a block 214 long gets round(202 / 20) = 10 plots, which share the inner
  // 200 evenly. However short the block, each row has at least one.
  const count = Math.max(1, Math.round((to[long] - from[long] - 12) / frontage));
  const middle = (inner.from[short] + inner.to[short]) / 2;
  const columnAt = (index: number) => inner.from[long] + (length * index) / count;
  // The two rows stand back to back at the middle. The second goes on counting where the first
  // ends, so ten plots a row give 0 to 9 and 10 to 19.
  return ([0, 1] as const).flatMap(row =>
    Array.from({ length: count }, (_, index) =>
      plot(
        {
          from: spot(columnAt(index), row ? middle : inner.from[short]),
          to: spot(columnAt(index + 1), row ? inner.to[short] : middle),
        },
        row * count + index,
        row,
      ),
    ),
  );
}

export const centreOf = ({ from, to }: Area): Spot => [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];

/**
 * Zero inside the area, otherwise the way to its closest edge or corner.
 */
const distance = (area: Area, [along, inland]: Spot) =>
  Math.hypot(Math.max(area.from[0] - along, 0, along - area.to[0]), Math.max(area.from[1] - inland, 0, inland - area.to[1]));

/**
 * On a tie the earlier item stays, and an empty list gives undefined.
 */
const nearest = <Item extends Area>(items: Item[], spot: Spot) =>
  items.reduce<Item | undefined>((best, item) => (!best || distance(item, spot) < distance(best, spot) ? item : best), undefined);

/** The plot at a position, or the nearest one when the position lies on a street. */
export function plotAt(position: Position): Plot | undefined {
  const spot = spotAt(position);
  const district = districtAt(spot);
  const quarter = district && nearest(districtLayout(district).quarters, spot);
  const block = quarter && nearest(quarter.blocks, spot);
  return block && nearest(plotsIn(block), spot);
}

/** Two plots have had other numbers, by which people still ask for them. */
const formerly: Record<number, number | undefined> = { 3450123: 3460123, 3730162: 3740162 };

export function plotNumbered(asked: number): Plot | undefined {
  const number = formerly[asked] ?? asked;
  const district = districts.find(each => each.number === Math.floor(number / 10_000));
  const blocks = district ? districtLayout(district).quarters.flatMap(quarter => quarter.blocks) : [];
  // The last block that starts at or before the number, which needs the blocks in rising order of
  // firstPlot. A number past that block's end is then not found among its plots.
  const block = blocks.findLast(each => each.firstPlot <= number % 10_000);
  return block && plotsIn(block).find(plot => plot.number === number);
}

/** The plot that somebody means, however they write its number. */
export function plotCalled(typed?: string) {
  const number = withLatinDigits(normalizeNumber(typed));
  return /^\d{1,9}$/.test(number) ? plotNumbered(Number(number)) : undefined;
}

/** In square metres. */
export const sizeOf = ({ from, to }: Area) => Math.round((to[0] - from[0]) * (to[1] - from[1]));

export const corners = ({ from, to }: Area): Spot[] => [from, [to[0], from[1]], to, [from[0], to[1]]];
