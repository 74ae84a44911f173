/** How far the city's clock is ahead of the device's, which can be set wrong. */
let ahead = 0;
/** The city's time, for every flow; a test sets it. How long something takes is measured with the device's own clock. */
export const clock = { now: () => new Date(Date.now() + ahead) };

/** An answer is some seconds old when it arrives. */
const tolerance = 30_000;
/** The server has said what time it is. */
export function keepTime(date: string | null) {
  const difference = Date.parse(date ?? '') - Date.now();
  if (Math.abs(difference - ahead) > tolerance) ahead = difference;
}

/** Counts what happens, so that the runtime can tell what came first. */
let ticks = 0;
export const tick = () => ++ticks;
export const lastTick = () => ticks;
