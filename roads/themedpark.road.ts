import { expect, test } from 'vitest';
import { openApp, prepareWalks, type Walk } from './road';

prepareWalks();
const inThePark = { permissions: ['geolocation'], geolocation: { latitude: 25.2375, longitude: 55.4728 } };
const route = ({ page }: Walk) => page.frameLocator('iframe').last();

test('an attraction, its place on the plan, and the way to a gate', async () => {
  const walk = await openApp(inThePark);
  const { tap, sees, isAccessible, look, page } = walk;
  await tap('Parks');
  await tap(/^Lumeric Park/);
  await sees('The Glass House: 10.00 AED');
  await look('lumeric');
  for (const [door, seen] of [['Facilities', 'Admin Office'], ['About the park', 'Rules'], ['Getting there', /4825056184/], ['People of determination', /Braille/], ['Contact', 'Facebook']] as const) {
    await tap(new RegExp(`^${door}`));
    await sees(seen);
    await isAccessible();
    await look(`lumeric-${door.replaceAll(' ', '-')}`);
    await tap('Back');
  }
  await tap(/^Attractions Orchards/);
  await look('lumeric-attractions');
  await tap('Cave of Miracles');
  await sees(/Seven chambers/);
  await look('lumeric-attraction');
  await tap('TAKE ME THERE');
  await expect.poll(() => page.getByRole('button', { name: 'Cave of Miracles', pressed: true }).count()).toBe(1);
  await look('lumeric-plan');
  await tap('Way to Gate 1');
  await route(walk).getByText('Gate 1').first().waitFor();
  await route(walk).getByText(/on foot/).waitFor();
  await look('lumeric-way');
});

test('the place of the car is kept, found again and removed', async () => {
  const walk = await openApp({ ...inThePark, locale: 'ar-AE', latin: ['Lumeric'] });
  const { tap, sees, isAccessible, look, page, phone } = walk;
  await tap('الحدائق');
  await tap(/^حديقة لوميريك/);
  await tap(/^أين سيارتي؟/);
  await isAccessible();
  await look('parking');
  await phone.setGeolocation(inThePark.geolocation); // a browser in a walk finds no position by itself
  await tap(/^حددها على الخريطة/);
  await page.getByRole('button', { name: 'حفظ الموقف' }).filter({ visible: true }).waitFor();
  await look('parking-map');
  await tap('حفظ الموقف');
  await sees('تم تخزين موقع موقف السيارات');
  await tap('حسنا');
  await tap(/^أين سيارتي؟/);
  await sees('سيارتك هنا');
  await look('parking-spot');
  await phone.setGeolocation(inThePark.geolocation);
  await tap('أرشدني إلى سيارتي');
  await route(walk).getByText(/مشيًا/).waitFor();
  await tap('رجوع');
  await tap('إزالة المكان');
  await tap('نعم');
  await tap(/^أين سيارتي؟/);
  await sees('أين سيارتك؟');
});
