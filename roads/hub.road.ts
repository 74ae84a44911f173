import { expect, test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();
const usedBefore = { firstLoadOver: 'Y', UserPrivacyPolicy: 'true' };

test('whoever has the number of a request sees how far it has come, and nothing about its owner', async () => {
  const { tap, type, sees, page, isAccessible } = await openApp({ storage: usedBefore });
  await tap(/Request status/);
  await tap('Show the status');
  await sees('Please enter the request number');
  await type('Request number', 'XX-1');
  await tap('Show the status');
  await sees('No Data found');
  await tap('OK');
  await type('Request number', ' 24-118204 ');
  await tap('Show the status');
  await sees('Bulky waste removal');
  await sees('In Progress');
  await isAccessible();
  expect(await page.locator('body').innerText()).not.toMatch(/Maryam|Marsa/);

  await tap('العربية');
  await tap(/حالة الطلب/);
  await type('رقم الطلب', '٢٤-١١٨٢٠٤');
  await tap('عرض الحالة');
  await sees('إزالة النفايات الضخمة');
  await isAccessible();
});
