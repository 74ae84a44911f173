import { expect, test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();
const here = { permissions: ['geolocation'], geolocation: { latitude: 25.264601, longitude: 55.311586 } };

test('from all parks to the beach park, a place in it, and the way there', async () => {
  const { tap, sees, isAccessible, look, page } = await openApp(here);
  await tap('Parks');
  await sees('Pond Parks');
  await isAccessible();
  await look('parks');
  await tap(/^Al Sorvel Beach Park/);
  await sees('Each visitor: 5.00 AED');
  await isAccessible();
  await look('beach-park');
  await tap('Opening hours and fees');
  await expect.poll(() => page.getByText('Each visitor: 5.00 AED').count()).toBe(0);
  await tap('Find a place');
  await sees('Chalet 01');
  await tap('Navigate');
  await page.frameLocator('iframe').last().getByText('Gate of the beach park').waitFor();
});

test('in Arabic a park that names no fee is free', async () => {
  const { tap, sees, isAccessible, page } = await openApp({ ...here, locale: 'ar-AE' });
  await tap('الحدائق');
  await sees('حدائق البحيرات');
  await page.getByRole('group', { name: 'الحدائق العامة' }).getByRole('button', { name: 'التالي' }).tap();
  await tap(/^حديقة الفلاح/);
  await sees('مجاني');
  await isAccessible();
});
