/*
 * Walks through the dashboard and the menu: as a guest, after a failed loading, with the counters
 * of somebody who has signed in, and through the menu's own actions. Two of the walks begin with
 * the `signIn` below, which ends on a loaded dashboard. Failures are made by cutting off the app's
 * calls, and taken back before the walk tries again.
 */
import { expect, test } from 'vitest';
import { openApp, prepareWalks, type Walk } from './road';

prepareWalks();

/**
 * Signs in by the dashboard's own button. The form stands in an iframe, which locators of the page
 * don't look into, so its fields are found through `frameLocator`. The dashboard is tapped once
 * more at the end, and its requests have to be there before the caller goes on.
 */
async function signIn({ tap, page, sees }: Walk) {
  await tap('Dashboard');
  await tap('Sign in');
  const sso = page.frameLocator('iframe');
  await sso.getByLabel('User ID').fill('maryam.alhashimi');
  await sso.getByLabel('Password').fill('Maryam@88');
  await sso.getByRole('button').click();
  await sees('Maryam Khalid Al Hashimi');
  await tap('Dashboard');
  await sees('My requests');
}

test('a guest with nothing is told so kindly, and finds the way in', async () => {
  const walk = await openApp();
  const { tap, sees, page, isAccessible } = walk;
  await tap('Dashboard');
  await sees('No booking waits for payment.');
  await sees('You have no ticket. Take one before you leave home.');
  await sees('Total Request');
  // A guest sees the counters as text, but there is nothing to open behind them, so none may be a
  // button.
  expect(await page.getByRole('button', { name: /Total Request|In Progress|Completed|Cancelled/ }).count()).toBe(0);
  for (const name of ['Sign in', 'Register', 'Forgot password?', 'Forgot user name?']) await page.getByRole('button', { name }).waitFor();
  await isAccessible();

  await tap('العربية');
  await tap('لوحتي');
  await sees('لا يوجد حجز بانتظار الدفع.');
  await isAccessible();
});

test('a dashboard that could not be loaded is loaded again on the spot, greeting included', async () => {
  const walk = await openApp();
  const { tap, sees, page } = walk;
  await signIn(walk);
  await tap('Home');
  // Set while the walk is on Home, so that going to the dashboard is what fails.
  await page.route('**/call/**', call => call.abort());
  await tap('Dashboard');
  await sees('This didn’t load');
  await page.unroute('**/call/**');
  await tap('Try again');
  await sees('My requests');
  // Depends on the hour of the walk, so each of the three greetings will do.
  await sees(/^Good (morning|afternoon|evening)$/);

  // The menu says that there are no notifications only when the city does.
  let unanswered = 0;
  await page.route('**/call/Main.MoreMenu_*', call => call.abort().then(() => void unanswered++));
  await tap('More');
  // Both the call and its repetition have to fail first. If the route were lifted after one, the
  // second would succeed and the menu would have its answer.
  await expect.poll(() => unanswered).toBe(2); // the app asks once more by itself
  await page.unroute('**/call/Main.MoreMenu_*');
  await tap('Notifications');
  await sees('Total Request');
});

test('each counter opens as many requests as it says, and back leads to the dashboard as it was', async () => {
  const walk = await openApp();
  const { tap, sees, page, isAccessible } = walk;
  await signIn(walk);
  await isAccessible();
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).count();

  for (const name of ['Total Request', 'In Progress', 'Completed', 'Cancelled']) {
    // The accessible name joins number and label, with or without a space: "12Total Request" and
    // "12 Total Request" both fit.
    const counter = page.getByRole('button', { name: new RegExp(`^\\d+ ?${name}$`) });
    // `parseInt` stops at the first character that is no digit: "12Total Request" gives 12.
    const count = parseInt((await counter.textContent())!);
    await counter.click();
    await sees('In-Progress'); // the chart
    // This label stands once on each request, so counting it counts the requests. The list may
    // still be filling, hence the poll.
    await expect.poll(() => shown('Request Number :')).toBe(count);
    await tap(/^Back$/);
    await sees('My requests');
  }
  await tap(/^Bookings await payment/);
  await sees('EPay Voucher Reference No :');
  await expect.poll(() => shown('Pay Now')).toBe(2);
  await isAccessible();
});

test('the menu changes the language, shows the walkthrough again, shares the app and rates it', async () => {
  const { tap, sees, page, phone, isAccessible } = await openApp({
    script: () => Object.assign(navigator, { share: async ({ text }: { text: string }) => void (document.title = text) }),
  });
  await tap('More');
  await sees('App walkthrough');
  await isAccessible();

  await tap('App walkthrough');
  for (let slide = 2; slide <= 5; slide++) await tap('Next'); // quicker than the slides move
  await tap('Done');

  await tap('Share the app');
  await expect.poll(() => page.title()).toMatch(/Download it now:\s+http.*\/store\/android$/);
  // The store opens as a new page of the same phone, so the phone is listened to, from before the
  // tap.
  const [store] = await Promise.all([phone.waitForEvent('page'), tap('Rate the app')]);
  expect(store.url()).toMatch(/\/store\/android$/);

  await tap('Notifications');
  await sees('No Notifications Available');
  await tap('OK');
  await tap('العربية');
  await sees('الرئيسية');
});
