import { mkdirSync } from 'node:fs';
import type { Page } from 'playwright-core';

interface Bench {
  show(screen: string): void;
  speak(language: string): void;
  /** The name of the screen that is on top. */
  shown(): string | undefined;
}
/** What the walks' build of the app lets them do from outside. */
export const onBench = <Name extends keyof Bench>(page: Page, what: Name, given = '') =>
  page.evaluate(([what, given]) => (window as unknown as { bench: Bench }).bench[what](given), [what, given] as const);

/** In both languages, 320 and 390 wide, or on the small phone that the walk is taken with; then the phone is as it was. */
export async function takePictures(page: Page, name: string) {
  mkdirSync('dist/look', { recursive: true });
  const before = await page.evaluate(() => document.documentElement.lang);
  for (const language of ['en', 'ar']) {
    await onBench(page, 'speak', language);
    for (const width of process.env.SMALL ? ['small'] : [320, 390]) {
      if (typeof width === 'number') await page.setViewportSize({ width, height: 844 });
      const path = `dist/look/${name}-${language}-${width}.png`;
      await pictureAtRest(page, path);
      console.log(path);
    }
  }
  await onBench(page, 'speak', before);
}

/** Once nothing moves any more: what is still loading does. */
async function pictureAtRest(page: Page, path: string) {
  let last: Buffer | undefined;
  for (let i = 0; i < 20; i++) {
    await page.waitForTimeout(250);
    const now = await page.screenshot({ path });
    if (last?.equals(now)) return;
    last = now;
  }
}

const taken = new Set<string>();
/** Of a screen that a walk comes by for the first time. */
export async function takePicturesOnce(page: Page) {
  const name = await onBench(page, 'shown');
  if (!name || taken.has(name)) return;
  taken.add(name);
  await takePictures(page, name);
}
