import { mkdirSync } from 'node:fs';
import { afterAll, aroundEach, beforeAll, expect, vi } from 'vitest';
import { endCity, startCity, walking, type OpenedPhone } from './walk';

export { cityUrl, codeFor, loseAnswer, openApp, outbox, setClock, tapTwice, waitForSync, walkOn, type Walk } from './walk';

/** Starts a city and a browser for the walks of a file, which are taken side by side; test.sequential(...) is for one that changes the city for all. */
export function prepareWalks(options?: Parameters<typeof startCity>[0]) {
  vi.setConfig({ sequence: { concurrent: true, hooks: 'stack' } as object });
  Object.assign(expect, { poll: pollInWalk });
  beforeAll(() => startCity(options));
  afterAll(endCity);
  aroundEach((walk, { task, expect }) =>
    walking.run({ phones: [], expect }, async () => {
      const { phones } = walking.getStore()!;
      const before = task.result?.errors?.length ?? 0; // of the first try
      await walk();
      const error = task.result?.errors?.[before];
      if (error) error.message += await describeScreens(task.name, phones);
      await Promise.all(phones.map(({ phone }) => phone.close()));
      const faults = new Set(phones.flatMap(({ faults }) => faults));
      if (!error && faults.size) throw new Error(`All went well, but the browser said:\n\n${[...faults].join('\n\n')}`);
    }),
  );
}

/** What everybody imports doesn't know its walk while others are taken. */
const pollInWalk: typeof expect.poll = (...given) => walking.getStore()!.expect.poll(...given);

/** What stood on the screens of a failed walk, and what their browsers said. */
async function describeScreens(walk: string, phones: OpenedPhone[]) {
  mkdirSync('dist/failed', { recursive: true });
  const pages = phones.flatMap(({ phone, heard }) => phone.pages().map(page => ({ page, heard })));
  const parts = pages.map(async ({ page, heard }, i) => {
    const picture = `dist/failed/${walk.replace(/\W+/g, '-')}${i ? `-${i + 1}` : ''}.png`;
    await page.screenshot({ path: picture, timeout: 5000 }).catch(() => {});
    return `\n\nIts screen: ${picture}\n${heard.length ? `The browser said:\n  ${heard.slice(-20).join('\n  ')}` : 'The browser said nothing.'}`;
  });
  return (await Promise.all(parts)).join('');
}
