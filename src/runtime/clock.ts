/** The time of day for every flow; a test sets it. */
export const clock = { now: () => new Date() };

/** Counts what happens, so that the runtime can tell what came first. */
let ticks = 0;
export const tick = () => ++ticks;
export const lastTick = () => ticks;
