import type { Walk } from './walk';

/** Picks a photo. This server sees a full bin on an upright one, and a cat on a lying one. */
export async function addPhoto({ page, tap }: Walk, [add, choose]: readonly [string, string], height = 60) {
  await tap(add);
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap(choose)]);
  await chooser.setFiles({
    name: 'photo.png',
    mimeType: 'image/png',
    buffer: await page.screenshot({ clip: { x: 0, y: 0, width: 60, height } }),
  });
}
