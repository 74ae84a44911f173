const period = 1500;

/**
 * A camera reports a code many times a second for as long as it sees it. This deals with it once,
 * and with no other in the meantime: another code counts when it is still there afterwards.
 */
export function readEachOnce(deal: (code: string) => Promise<unknown>) {
  const lastSeen = new Map<string, number>();
  let isDealing = false;
  let nextAt = 0;

  return async (code: string) => {
    const now = Date.now();
    const hasStayed = now - (lastSeen.get(code) ?? -Infinity) < period;
    if (!hasStayed && (isDealing || now < nextAt)) return;
    lastSeen.set(code, now);
    if (hasStayed) return;

    nextAt = now + period;
    isDealing = true;
    await deal(code).finally(() => (isDealing = false));
  };
}
