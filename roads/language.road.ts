/*
 * Checks that the app is in a single language after a start, a switch, a sign-in or a failure
 * halfway. spokenAtHome is the common measure: it waits for the greeting at home and returns the
 * code of the language, so it can be used only where home is showing. Some tests also look at what
 * the server knows of the person, or hold back an answer to stop a switch in the middle.
 */
import { expect, test } from 'vitest';
import { personNamed } from '../server/people';
import { openApp, prepareWalks, waitForSync, type Walk } from './road';

prepareWalks();

/** Home stands in one language, and the app is in it. */
async function spokenAtHome({ page, sees }: Walk) {
  await page
    .getByText(/^(Happy home|بيت سعيد)$/)
    .first()
    .waitFor();
  // Either greeting ends the wait above, even one that is about to be replaced. After this second
  // the lang attribute and the greeting have to agree.
  await page.waitForTimeout(1000);
  const code = await page.locator('html').getAttribute('lang');
  await sees(code === 'ar' ? 'بيت سعيد' : 'Happy home');
  return code;
}

test('an Arabic phone is greeted in Arabic, and so is its guest from then on', async () => {
  const walk = await openApp({ locale: 'ar-AE' });
  expect(await spokenAtHome(walk)).toBe('ar');
  await walk.page.reload();
  expect(await spokenAtHome(walk)).toBe('ar');
});

test('whoever has chosen a language on the device keeps it when signing in, and the city learns it', async () => {
  const walk = await openApp();
  await walk.tap('العربية');
  await walk.sees('بيت سعيد');
  await walk.signIn('dana.farouk');
  await walk.tap('الرئيسية');
  expect(await spokenAtHome(walk)).toBe('ar');
  // This is read from the server's own data, since the screen would look the same if the choice
  // had stayed on the device.
  expect(personNamed('dana.farouk')!.languageCode).toBe('ar_AE');
});

test.each([
  ['priya.nair', '**/*.ChangeLanguage'],
  ['bassam.haddad', '**/sign-in'],
])(
  '%s switches the language; the app is closed when the city has just done %s, and opens in one language for the same person',
  async (name, step) => {
    const walk = await openApp();
    const { page } = walk;
    await walk.signIn(name);
    const isDone = new Promise<void>(done =>
      page.route(step, async route => {
        // The request is carried out by the server, but its answer is never handed on to the page.
        // That is the moment at which the app gets closed.
        await route.fetch();
        done();
      }),
    );
    await walk.tap('العربية');
    await isDone;
    // Otherwise the reopened app would be left waiting at the same step.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    await page.reload();
    await spokenAtHome(walk);
    // Which language wins isn't fixed here, only that it is one, so both names are accepted.
    await walk.tap(/^(Dashboard|لوحتي)$/);
    await page.getByRole('button', { name: /^(Sign out|تسجيل الخروج)$/ }).waitFor();
  },
);

test('a switch that fails leaves everything in the language of before', async () => {
  const walk = await openApp();
  await waitForSync(walk);
  await walk.page.route('**/sign-in', route => route.abort());
  await walk.tap('العربية');
  await walk.sees('Service unavailable');
  await walk.tap('OK');
  expect(await spokenAtHome(walk)).toBe('en');
});

test('whoever has typed something is asked before a change of language takes it away', async () => {
  const { page, tap, type, sees } = await openApp();
  await tap('Contact us');
  await tap('Feedback');
  await type('Comment', 'More shade, please');
  await tap('العربية');
  await sees('what you have typed will be lost');
  await tap('Cancel');
  expect(await page.getByRole('textbox', { name: 'Comment' }).inputValue()).toBe('More shade, please');
  await tap('العربية');
  await tap(/^Change$/);
  await sees('بيت سعيد');
});
