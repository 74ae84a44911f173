import { chance } from './chance';
import { awaitsHome } from './housing';
import type { Plot } from './plots';
import type { Area, Spot } from './sheet';

/** A part of a plot, in shares of its length and depth. */
const part = ({ from, to }: Area, left: number, top: number, right: number, bottom: number): Area => {
  const along = (share: number) => from[0] + (to[0] - from[0]) * share;
  const inland = (share: number) => from[1] + (to[1] - from[1]) * share;
  return { from: [along(left), inland(top)], to: [along(right), inland(bottom)] };
};

/** The parts of what is built on a plot; some plots are empty still. */
export function housesOn(plot: Plot): Area[] {
  const luck = chance(plot.number);
  const { use, kind } = plot.block;
  if (use === 'garden') return [];
  if (use === 'mosque') return [part(plot, 0.34, 0.3, 0.68, 0.7), part(plot, 0.24, 0.3, 0.28, 0.36)];
  if (use === 'school') return [part(plot, 0.1, 0.12, 0.9, 0.3), part(plot, 0.1, 0.3, 0.24, 0.8), part(plot, 0.6, 0.3, 0.74, 0.66)];
  if (luck > 0.95 || awaitsHome(plot)) return [];
  const slack = luck * 0.08;
  if (kind === 'old') return [part(plot, 0.04, 0.04, 0.96, 0.5 + slack), part(plot, 0.04, 0.5, 0.5 - slack, 0.96)];
  if (kind === 'works') return [part(plot, 0.08, 0.1 + slack, 0.92, 0.84)];
  if (kind === 'villas') {
    return luck < 0.5
      ? [part(plot, 0.2, 0.22 + slack, 0.78, 0.7), part(plot, 0.2, 0.62, 0.5, 0.84)]
      : [part(plot, 0.18 + slack, 0.2, 0.62, 0.78), part(plot, 0.6, 0.2, 0.84, 0.52)];
  }
  return luck < 0.55
    ? [part(plot, 0.14, 0.16 + slack, 0.86, 0.76)]
    : [part(plot, 0.12, 0.14, 0.88, 0.42), part(plot, 0.12, 0.4, 0.44 + slack, 0.86)];
}

/** The line round a house: round all its parts that touch the first one. */
export function lineRound(parts: Area[]): Spot[] {
  const [columns, rows] = ([0, 1] as const).map(axis =>
    [...new Set(parts.flatMap(({ from, to }) => [from[axis], to[axis]]))].sort((one, other) => one - other),
  ) as [number[], number[]];
  const isBuilt = (column: number, row: number) =>
    parts.some(({ from, to }) => from[0] <= columns[column]! && to[0] > columns[column]! && from[1] <= rows[row]! && to[1] > rows[row]!);
  /** Where each wall leads that has open ground on its other side, always the same way round. */
  const walls = new Map<string, Spot>();
  const wall = (from: Spot, to: Spot) => walls.set(String(from), to);
  columns.slice(1).forEach((right, column) =>
    rows.slice(1).forEach((bottom, row) => {
      if (!isBuilt(column, row)) return;
      const [left, top] = [columns[column]!, rows[row]!];
      if (!isBuilt(column, row - 1)) wall([left, top], [right, top]);
      if (!isBuilt(column + 1, row)) wall([right, top], [right, bottom]);
      if (!isBuilt(column, row + 1)) wall([right, bottom], [left, bottom]);
      if (!isBuilt(column - 1, row)) wall([left, bottom], [left, top]);
    }),
  );
  const line: Spot[] = [];
  let at = parts[0]?.from;
  while (at) {
    line.push(at); // the last one is the first one again
    const next = walls.get(String(at));
    walls.delete(String(at));
    at = next;
  }
  return line;
}
