/*
 * Finds a way on foot between two positions, with its line, steps, metres and minutes. wayOnFoot
 * asks wayAlong, which follows the paths when both ends lie in one park, goes along streets or
 * straight on outside, and joins the two at a gate when the way leads in or out. Inside a park the
 * paths are cut where they cross, linked into joints and searched for the shortest way. The parts
 * are completed by onFoot, which also counts the distance to and from the line.
 */
import { gate as beachGate } from '../../beachpark/facts';
import { LUMERINC_PARK_MAP } from '../../../src/widgets/QzLumericParkNavigator/areas';
import { districtLayout } from '../ground/blocks';
import { districtAt, type Name } from '../ground/districts';
import { beachPaths, lumericPaths } from '../ground/nature';
import { metresBetween, positionOf, spotAt, type Position, type Spot } from '../ground/sheet';
import { routeBetween, type Route, type Step, type Turn } from './route';
import { connect, explore, jointing, legsTo, type Joint } from './shortest';

/** Metres in a minute. */
const speed = 75;

const length = ([x, y]: Spot, [toX, toY]: Spot) => Math.hypot(toX - x, toY - y);
const between = ([x, y]: Spot, [toX, toY]: Spot, share: number): Spot => [x + (toX - x) * share, y + (toY - y) * share];

/** How far along the stretch from a to b the stretch from c to d crosses it, from 0 to 1. */
function crossing(a: Spot, b: Spot, c: Spot, d: Spot) {
  const [ab, cd, ac] = [
    [b[0] - a[0], b[1] - a[1]],
    [d[0] - c[0], d[1] - c[1]],
    [c[0] - a[0], c[1] - a[1]],
  ] as [Spot, Spot, Spot];
  // For a from [0, 0] to [10, 0] and c from [4, -5] to [4, 5] this is 100, share is 0.4 and other
  // 0.5. For parallel stretches it is 0, and the division gives NaN or an infinity, which fails
  // the test below.
  const turned = ab[0] * cd[1] - ab[1] * cd[0];
  const [share, other] = [(ac[0] * cd[1] - ac[1] * cd[0]) / turned, (ac[0] * ab[1] - ac[1] * ab[0]) / turned];
  return share >= 0 && share < 1 && other >= 0 && other < 1 ? share : undefined;
}
/** How far along the stretch lies what is nearest to the spot. */
function nearest(a: Spot, b: Spot, spot: Spot) {
  // The spot is projected onto the stretch: from [0, 0] to [100, 0], a spot at [130, 20] gives
  // 1.3, which is cut to 1, the end. The two ends must differ, as their distance is the divisor.
  const share = ((spot[0] - a[0]) * (b[0] - a[0]) + (spot[1] - a[1]) * (b[1] - a[1])) / length(a, b) ** 2;
  return Math.min(Math.max(share, 0), 1);
}

type Stretch = { path: Name; from: Spot; to: Spot; shares: number[] };
/**
 * Makes new stretches at each call, because walkBetween adds its cuts to shares. The 0 and 1 are
 * the stretch's own ends.
 */
const stretches = (paths: typeof beachPaths): Stretch[] =>
  paths.flatMap(({ name, outline }) => outline.slice(1).map((to, index) => ({ path: name, from: outline[index]!, to, shares: [0, 1] })));

const lumericPark: Position = { lat: 25.2392, lng: 55.4728 };
export const isInLumericPark = (position: Position) => metresBetween(position, lumericPark) < 900;
/** Nobody drives inside a park: there people take its paths. */
const parks = [
  { paths: beachPaths, gates: [beachGate], holds: (position: Position) => districtAt(spotAt(position))?.name[0] === 'Al Sorvel' },
  {
    paths: lumericPaths,
    gates: LUMERINC_PARK_MAP.filter(({ overlay }) => overlay.startsWith('Gate')).map(({ latitude: lat, longitude: lng }) => ({ lat, lng })),
    holds: isInLumericPark,
  },
];
/**
 * All ends have to lie in the same park; one in each gives undefined.
 */
const parkAround = (...ends: Position[]) => parks.find(({ holds }) => ends.every(holds));
export const isWalk = (...ends: Position[]) => !!parkAround(...ends);

const openGround: Name = ['the open ground', 'الأرض المفتوحة'];
const isOpen = (position: Position) => {
  const district = districtAt(spotAt(position));
  return !district || !districtLayout(district).streets.length;
};
const straightOn = (origin: Position, destination: Position) =>
  onFoot([origin, destination], [{ turn: 'start', street: openGround, metres: metresBetween(origin, destination) }]);
/** Along the streets, or straight on where nothing is built, or where it is only a few steps. */
function walkOutside(origin: Position, destination: Position): Route | undefined {
  if (isOpen(origin) && isOpen(destination)) return straightOn(origin, destination);
  const route = routeBetween(origin, destination, { motorway: 0, main: speed, collector: speed, street: speed });
  // No route stays undefined. One without steps becomes a straight walk, because onFoot needs at
  // least one step to add metres to.
  if (!route?.steps.length) return route && straightOn(origin, destination);
  return onFoot(route.line, route.steps, metresBetween(origin, route.line[0]!), metresBetween(route.line.at(-1)!, destination));
}

/** Any way on foot. Whoever is nearer to the destination than to the streets and paths between isn't sent there and back. */
export function wayOnFoot(origin: Position, destination: Position): Route | undefined {
  const way = wayAlong(origin, destination);
  if (!way) return undefined;
  // If the line is 60 metres away at either end, a destination 110 metres off is reached straight
  // on, as 110 is less than 120.
  const beside = metresBetween(origin, way.line[0]!) + metresBetween(way.line.at(-1)!, destination);
  return metresBetween(origin, destination) < beside ? straightOn(origin, destination) : way;
}

const atGate = 30;
/** Whoever leaves a park or comes to one does so by a gate. Who stands there is outside already. */
function wayAlong(origin: Position, destination: Position): Route | undefined {
  if (isWalk(origin, destination)) return walkBetween(origin, destination);
  const park = parks.find(({ holds }) => holds(origin) || holds(destination));
  if (!park) return walkOutside(origin, destination);
  const isLeaving = park.holds(origin);
  const [inside, outside] = isLeaving ? [origin, destination] : [destination, origin];
  // The gate nearest to the end outside is taken, however far it is from the end inside.
  const gate = park.gates.reduce((best, each) => (metresBetween(each, outside) < metresBetween(best, outside) ? each : best));
  if (metresBetween(inside, gate) < atGate) return walkOutside(origin, destination);
  // walkBetween needs both its ends in one park, so each gate has to lie where its park's holds
  // says yes.
  const [first, second] = isLeaving
    ? [walkBetween(origin, gate), walkOutside(gate, destination)]
    : [walkOutside(origin, gate), walkBetween(gate, destination)];
  if (!first || !second) return undefined;
  const [next, ...others] = second.steps;
  return onFoot([...first.line, gate, ...second.line], [...first.steps, { ...next!, turn: 'on' }, ...others]);
}

/** So far beside a path or a street one still follows it. */
const beside = 150;
/**
 * Changes the steps it is given, so they must not be in use elsewhere, and there must be at least
 * one.
 */
function onFoot(line: Position[], steps: Step[], before = 0, after = 0): Route {
  // With 40 metres before, a first step of 200 becomes 240. With 200 before, a step of its own
  // comes first, and the old first one continues with "on".
  if (before < beside) steps[0]!.metres += before;
  else steps.unshift({ turn: 'start', street: openGround, metres: before }, { ...steps.shift()!, turn: 'on' });
  if (after < beside) steps.at(-1)!.metres += after;
  else steps.push({ turn: 'on', street: openGround, metres: after });
  const metres = steps.reduce((sum, step) => sum + step.metres, 0);
  // Steps under 5 metres aren't told, but their metres are already in the sum. If all are that
  // short, the first is kept, so the list is never empty.
  const [first = steps[0]!, ...others] = steps.filter(step => step.metres >= 5);
  return {
    line,
    steps: [{ ...first, turn: 'start' }, ...others],
    metres,
    minutes: Math.max(1, Math.round(metres / speed)),
    isOnFoot: true,
  };
}

/** The shortest way through a park, along its paths. */
function walkBetween(origin: Position, destination: Position): Route | undefined {
  const all = stretches(parkAround(origin, destination)!.paths);
  for (const one of all) {
    for (const other of all) {
      // Each pair comes up in both orders, so each of the two stretches gets its own share.
      // Stretches of one path already meet at their ends.
      const share = one.path === other.path ? undefined : crossing(one.from, one.to, other.from, other.to);
      if (share !== undefined) one.shares.push(share);
    }
  }
  const ends = [origin, destination].map(spotAt);
  const onPath = ends.map(end => {
    const near = all.map(stretch => {
      const share = nearest(stretch.from, stretch.to, end);
      return { stretch, share, spot: between(stretch.from, stretch.to, share) };
    });
    const best = near.reduce((best, each) => (length(each.spot, end) < length(best.spot, end) ? each : best));
    // The nearest spot becomes a cut as well, so that the way can begin or end in the middle of a
    // stretch. This has to happen before the joints are made.
    best.stretch.shares.push(best.share);
    return best.spot;
  });

  const joint = jointing<Name>();
  for (const { path, from, to, shares } of all) {
    // Sorting puts the cuts in walking order: shares 0, 1 and 0.4 become two links, 0 to 0.4 and
    // 0.4 to 1.
    const met = shares.toSorted((a, b) => a - b).map(share => joint(between(from, to, share)));
    met.slice(1).forEach((next, index) => connect(met[index]!, next, path));
  }
  const [first, last] = onPath.map(joint) as [Joint<Name>, Joint<Name>];
  explore(first, (from, to) => length(from.spot, to.spot));
  if (last.cost === Infinity) return undefined;
  const [line, steps] = told(last);
  // When both ends are nearest to the same spot there are no legs, and onFoot still needs a step.
  if (!steps.length) steps.push({ turn: 'start', street: first.ways[0]!.way, metres: 0 });
  return onFoot(line, steps, length(ends[0]!, first.spot), length(last.spot, ends[1]!));
}

function told(last: Joint<Name>): [line: Position[], steps: Step[]] {
  const legs = legsTo(last);
  const steps: Step[] = [];
  legs.forEach((leg, index) => {
    const before = legs[index - 1];
    const metres = length(leg.from, leg.to);
    // Stretches of one path share the same name pair, so a bend within a path only lengthens the
    // step and isn't told as a turn.
    if (before?.way === leg.way) steps.at(-1)!.metres += metres;
    else steps.push({ turn: before ? turnBetween(before, leg) : 'start', street: leg.way, metres });
  });
  return [[...legs.map(({ from }) => from), last.spot].map(positionOf), steps];
}

/** On the sheet "inland" lies clockwise from "along", as down does from right on a page. */
function turnBetween(before: { from: Spot; to: Spot }, after: { from: Spot; to: Spot }): Turn {
  const [one, next] = [before, after].map(({ from, to }) => [to[0] - from[0], to[1] - from[1]] as Spot) as [Spot, Spot];
  const side = one[0] * next[1] - one[1] * next[0];
  // Below half the product of the lengths the angle is under 30 degrees: [10, 0] then [10, 4] is
  // "on", [10, 0] then [0, 10] is "right". The second condition keeps turning back from passing
  // for straight on.
  const isSlight = Math.abs(side) < 0.5 * length([0, 0], one) * length([0, 0], next) && one[0] * next[0] + one[1] * next[1] > 0;
  return isSlight ? 'on' : side > 0 ? 'right' : 'left';
}
