/*
 * Finds the quickest way over the streets near both ends and the main roads, and tells it as
 * steps. routeBetween turns crossings into joints, links those that follow each other on a street,
 * lets explore set the costs and has told read the way back from the last joint. All joints, the
 * two ends included, must exist before any are linked. The search state sits in joints made anew
 * for each call. Distances are metres on the sheet, and told turns the spots into positions at the
 * end.
 */
import { districtLayout } from '../ground/blocks';
import { districtAt, type Name } from '../ground/districts';
import { isInCreek } from '../ground/nature';
import { mainRoads, type Rank, type Street } from '../ground/roads';
import { positionOf, spotAt, type Position, type Spot } from '../ground/sheet';
import { connect, explore, jointing, legsTo, type Joint } from './shortest';

export type Turn = 'start' | 'left' | 'right' | 'on';
export type Step = { turn: Turn; street: Name; metres: number };
export type Route = { line: Position[]; steps: Step[]; metres: number; minutes: number; isOnFoot?: boolean };

/** Metres in a minute. */
const speeds: Record<Rank, number> = { motorway: 1500, main: 900, collector: 600, street: 400 };

/**
 * The axis a street runs on: 1 when both ends share their first coordinate, otherwise 0.
 */
const sideOf = (street: Street): 0 | 1 => (street.from[0] === street.to[0] ? 1 : 0);
const length = (from: Spot, to: Spot) => Math.abs(from[0] - to[0]) + Math.abs(from[1] - to[1]);

/** The streets around both ends, and the main roads of the whole city. */
function streetsFor(ends: Spot[]): Street[] {
  // A set, so that two ends in one district do not bring its streets in twice.
  const around = new Set(ends.map(districtAt).filter(district => district !== undefined));
  return [
    ...mainRoads,
    ...[...around].flatMap(district => {
      const { streets, quarters } = districtLayout(district);
      return [...streets, ...quarters.flatMap(quarter => quarter.streets)];
    }),
  ];
}

/** The spot of a street that lies nearest. */
function onto(street: Street, spot: Spot): Spot {
  // Clamping relies on from not exceeding to on either axis.
  const within = (side: 0 | 1) => Math.min(Math.max(spot[side], street.from[side]), street.to[side]);
  return [within(0), within(1)];
}

/** The quickest way by car, or at another speed. All streets of the sheet run straight along or across it, so they meet at right angles. */
export function routeBetween(origin: Position, destination: Position, speed = speeds): Route | undefined {
  const ends = [spotAt(origin), spotAt(destination)] as const;
  const streets = streetsFor([...ends]);
  const jointAt = jointing<Street>();
  const onStreet = new Map<Street, Joint<Street>[]>(streets.map(street => [street, []]));
  const joint = (spot: Spot, ...meeting: Street[]) => {
    const known = jointAt(spot);
    for (const street of meeting) if (!onStreet.get(street)!.includes(known)) onStreet.get(street)!.push(known);
    return known;
  };

  const [first, last] = ends.map(spot => {
    const street = streets.reduce((best, each) => (length(onto(each, spot), spot) < length(onto(best, spot), spot) ? each : best));
    return joint(onto(street, spot), street);
  }) as [Joint<Street>, Joint<Street>];

  const [across, along] = [streets.filter(street => sideOf(street) === 1), streets.filter(street => sideOf(street) === 0)];
  for (const one of across) {
    for (const other of along) {
      const spot: Spot = [one.from[0], other.from[1]];
      // Each street may stop just under a metre short of the crossing, which lets one that merely
      // ends at another join it.
      if (length(onto(one, spot), spot) < 1 && length(onto(other, spot), spot) < 1) joint(spot, one, other);
    }
  }
  for (const [street, met] of onStreet) {
    const side = sideOf(street);
    const inOrder = met.toSorted((a, b) => a.spot[side] - b.spot[side]);
    inOrder.slice(1).forEach((to, index) => {
      const from = inOrder[index]!;
      const middle: Spot = [(from.spot[0] + to.spot[0]) / 2, (from.spot[1] + to.spot[1]) / 2];
      // Only the middle of a stretch is tested: lesser streets lose a stretch whose middle lies in
      // the creek, motorways and main roads keep theirs.
      if (street.rank !== 'motorway' && street.rank !== 'main' && isInCreek(middle)) return;
      connect(from, to, street);
    });
  }

  // Compares name pairs as objects, not by their text: the two pieces of a split street share one
  // pair and cost nothing extra. Otherwise 0.2 minutes are added, so 300 m of plain street take
  // 0.75 + 0.2 = 0.95.
  const turning = (at: Joint<Street>, street: Street) => (at.from && at.from.way.name !== street.name ? 0.2 : 0);
  explore(first, (from, to, street) => length(from.spot, to.spot) / speed[street.rank] + turning(from, street));
  return last.cost < Infinity ? told(last) : undefined;
}

/** The way to a joint, whose cost is in minutes. */
function told(last: Joint<Street>): Route {
  const legs = legsTo(last);
  const steps: Step[] = [];
  legs.forEach(({ from, to, way: street }, index) => {
    const before = legs[index - 1];
    const metres = length(from, to);
    const turn = before ? turnBetween(before, { from, to }) : 'start';
    // A new name makes a step even straight ahead, and so does a turn within one name.
    if (before?.way.name === street.name && turn === 'on') steps.at(-1)!.metres += metres;
    else steps.push({ turn, street: street.name, metres });
  });
  // Each leg gives its pieces without its end, where the next begins, so the last spot is added.
  // If both ends snap to one joint, there are no steps, 0 metres and 1 minute.
  return {
    line: [...legs.flatMap(({ from, to }) => pieces(from, to)), last.spot].map(positionOf),
    steps,
    metres: steps.reduce((sum, step) => sum + step.metres, 0),
    minutes: Math.max(1, Math.round(last.cost)),
  };
}

/** On the sheet "inland" lies clockwise from "along", as down does from right on a page. */
function turnBetween(before: { from: Spot; to: Spot }, after: { from: Spot; to: Spot }): Turn {
  const way = ({ from, to }: { from: Spot; to: Spot }) => [Math.sign(to[0] - from[0]), Math.sign(to[1] - from[1])] as const;
  const [[right, down], [nextRight, nextDown]] = [way(before), way(after)];
  // Going along [1, 0] and then inland [0, 1] gives 1 * 1 - 0 * 0 = 1, a right turn.
  const side = right * nextDown - down * nextRight;
  return side > 0 ? 'right' : side < 0 ? 'left' : 'on';
}

/** Streets bend on the map, so a long leg goes in pieces. */
const pieces = (from: Spot, to: Spot): Spot[] => {
  // 600 m make three pieces, starting at 0, 200 and 400.
  const count = Math.ceil(length(from, to) / 250);
  return Array.from({ length: count }, (_, index) => [
    from[0] + ((to[0] - from[0]) * index) / count,
    from[1] + ((to[1] - from[1]) * index) / count,
  ]);
};
