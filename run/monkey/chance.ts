export type Chance = ReturnType<typeof chanceFrom>;

/** The same seed makes the same choices; what the app then does can still differ in time. */
export function chanceFrom(state: number) {
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    of: <T>(list: readonly T[]) => list[Math.floor(next() * list.length)]!,
    below: (limit: number) => Math.floor(next() * limit),
  };
}
export const pause = (time: number) => new Promise(over => setTimeout(over, time));
