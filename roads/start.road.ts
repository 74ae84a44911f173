import { expect, test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();

test('a new device makes its guest', async () => {
  const { page, sees } = await openApp();
  await sees('Home');
  expect(await page.title()).toBe('City Services');
});
