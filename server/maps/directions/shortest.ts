import type { Spot } from '../ground/sheet';

/** Where stretches of streets or paths meet. */
export interface Joint<Way> {
  readonly spot: Spot;
  readonly ways: { to: Joint<Way>; way: Way }[];
  /** What it takes to come here, as far as is known by now. */
  cost: number;
  from?: { joint: Joint<Way>; way: Way };
}

/** Gives the joint at a spot, the same one each time. */
export function jointing<Way>() {
  const joints = new Map<string, Joint<Way>>();
  return (spot: Spot) => {
    const key = spot.map(Math.round).join();
    const known = joints.get(key) ?? { spot, ways: [], cost: Infinity };
    joints.set(key, known);
    return known;
  };
}
export function connect<Way>(one: Joint<Way>, other: Joint<Way>, way: Way) {
  one.ways.push({ to: other, way });
  other.ways.push({ to: one, way });
}

/** Finds the best way from the first joint to every other. */
export function explore<Way>(first: Joint<Way>, costOf: (from: Joint<Way>, to: Joint<Way>, way: Way) => number) {
  first.cost = 0;
  const open = new Set([first]);
  while (open.size) {
    const joint = [...open].reduce((best, each) => (each.cost < best.cost ? each : best));
    open.delete(joint);
    for (const { to, way } of joint.ways) {
      const cost = joint.cost + costOf(joint, to, way);
      if (cost >= to.cost) continue;
      Object.assign(to, { cost, from: { joint, way } });
      open.add(to);
    }
  }
}

/** The stretches that lead to a joint, once all is explored. */
export function legsTo<Way>(last: Joint<Way>) {
  const legs: { from: Spot; to: Spot; way: Way }[] = [];
  for (let joint = last; joint.from; joint = joint.from.joint)
    legs.unshift({ from: joint.from.joint.spot, to: joint.spot, way: joint.from.way });
  return legs;
}
