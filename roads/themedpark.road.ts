/*
 * Walks through the pages of a park: its facts, its attractions on the plan, the way to a gate,
 * and the place where a car was left. The phones stand at a fixed position or have refused to give
 * one, and a test sets the position again just before a step that needs it. Ways on foot are shown
 * in a frame, which is read through route. Failures are made by aborting single calls and then
 * letting them through.
 */
import { expect, test } from 'vitest';
import { openApp, prepareWalks, type Walk } from './road';

prepareWalks();
const inThePark = { permissions: ['geolocation'], geolocation: { latitude: 25.2375, longitude: 55.4728 } };
/**
 * The frame added last is the one in use, should an earlier one still be on the page.
 */
const route = ({ page }: Walk) => page.frameLocator('iframe').last();

// oxfmt-ignore
const english = {
  locale: 'en-GB', parks: 'Parks', park: /^Lumeric Park/, fee: 'The Glass House: 10.00 AED', back: 'Back',
  pages: [[/^Facilities/, 'Admin Office'], [/^About the park/, 'Rules'], [/^Getting there/, /4825056184/], [/^People of determination/, /Braille/], [/^Contact/, 'Facebook']],
  attractions: /^Attractions Orchards/, attraction: 'Cave of Miracles', there: 'TAKE ME THERE', toGate: 'Way to Gate 1', gate: 'Gate 1', onFoot: /on foot/,
} as const;
// oxfmt-ignore
const arabic = {
  locale: 'ar-AE', parks: 'الحدائق', park: /^حديقة لوميريك/, fee: /^البيت الزجاجي:/, back: 'رجوع',
  pages: [[/^المرافق دورات/, 'مكتب الإدارة'], [/^معلومات عن الحديقة/, 'القواعد'], [/^الوصول إلى الحديقة/, /4825056184/], [/^أصحاب الهمم/, /برايل/], [/^اتصل بنا/, 'Facebook']],
  attractions: /^معالم الحديقة البساتين/, attraction: 'كهف المعجزات', there: 'انتقل إلى الحديقة', toGate: 'الطريق إلى بوابة 1', gate: 'بوابة 1', onFoot: /مشيًا/,
} as const;

// The language comes from the phone's locale here, not from a tap on the switch. Names given as
// latin may stay in Latin letters, which the walk would otherwise refuse on an Arabic screen.
test.each([english, arabic])('an attraction, its place on the plan, and the way to a gate ($locale)', async texts => {
  const walk = await openApp({
    ...inThePark,
    locale: texts.locale,
    latin: ['TripAdvisor'],
  });
  const { tap, sees, isAccessible, look, page, phone } = walk;
  await tap(texts.parks);
  await tap(texts.park);
  await sees(texts.fee);
  await look('lumeric');
  // Every door has to lead back to the park's page, where the next one is looked for.
  for (const [door, seen] of texts.pages) {
    await tap(door);
    await sees(seen);
    await isAccessible();
    await tap(texts.back);
  }
  await tap(texts.attractions);
  await tap(texts.attraction);
  await look('lumeric-attraction');
  await tap(texts.there);
  // The plan must have opened with this attraction chosen, not just with its name somewhere on it.
  await expect.poll(() => page.getByRole('button', { name: texts.attraction, pressed: true }).count()).toBe(1);
  await look('lumeric-plan');
  await phone.setGeolocation(inThePark.geolocation); // a browser in a walk finds no position by itself
  await tap(texts.toGate);
  // The gate's name may stand in the frame more than once, and waitFor fails when several elements
  // match.
  await route(walk).getByText(texts.gate).first().waitFor();
  await route(walk).getByText(texts.onFoot).waitFor();
});

test('the place of the car is kept, found again and removed', async () => {
  const walk = await openApp({ ...inThePark, locale: 'ar-AE' });
  const { tap, sees, isAccessible, look, page, phone } = walk;
  await tap('الحدائق');
  await tap(/^حديقة لوميريك/);
  await tap(/^أين سيارتي؟/);
  await isAccessible();
  await look('parking');
  await phone.setGeolocation(inThePark.geolocation);
  await tap(/^حددها على الخريطة/);
  await page.getByRole('button', { name: 'حفظ الموقف' }).filter({ visible: true }).waitFor();
  await look('parking-map');
  await tap('حفظ الموقف');
  await sees('تم تخزين موقع موقف السيارات');
  await tap('حسنا');
  // The same door now leads to the stored place, and after the removal below to the question
  // again.
  await tap(/^أين سيارتي؟/);
  await sees('سيارتك هنا');
  await look('parking-spot');
  await phone.setGeolocation(inThePark.geolocation);
  await tap('أرشدني إلى سيارتي');
  await route(walk).getByText(/مشيًا/).waitFor();
  await route(walk).getByText('سيارتك').waitFor();
  await tap('رجوع');
  await tap('حذف موقع السيارة');
  await tap('نعم');
  await tap(/^أين سيارتي؟/);
  await sees('أين سيارتك؟');
});

test('what didn’t load is loaded by a door, and a car’s place that wasn’t kept is said', async () => {
  const { tap, sees, page, phone } = await openApp(inThePark);
  // Aborts one named call and lets the others pass. To lift it, unroute needs exactly the same
  // pattern.
  const cut = (call: string) => page.route(`**/call/LumericPark.${call}`, route => route.abort());
  await cut('ACT_GetLumericParkData');
  await tap('Parks');
  await tap(/^Lumeric Park/);
  await sees(/^Service unavailable/);
  await tap('OK');
  await page.unroute('**/call/LumericPark.ACT_GetLumericParkData');
  // The park's data failed to load when its page opened, so this door has to fetch it before the
  // rules can be seen.
  await tap(/^About the park/);
  await sees('Rules');
  await tap('Back');

  await cut('Create_LocationParking');
  await tap(/^Where is my car/);
  await phone.setGeolocation(inThePark.geolocation);
  await tap(/^I am beside it/);
  await sees(/^Service unavailable/);
  await tap('OK');
  await page.unroute('**/call/LumericPark.Create_LocationParking');
  // The first try has used up the position given before, so the second gets its own.
  await phone.setGeolocation(inThePark.geolocation);
  await tap(/^I am beside it/);
  await sees('Parking location stored');
});

test('whoever has refused their position learns what the place of the car needs', async () => {
  const { tap, sees } = await openApp({ permissions: [] });
  await tap('Parks');
  await tap(/^Lumeric Park/);
  await tap(/^Where is my car/);
  // Both ways of storing the place need the position. The message has to be closed after each, or
  // it would lie over the next button.
  for (const way of [/^I am beside it/, /^Show it on the map/]) {
    await tap(way);
    await sees(/^App requires GPS Location/);
    await tap('OK');
  }
});
