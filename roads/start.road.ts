/*
 * Checks how the app begins and recovers: first use, consent, language, forced update, links from
 * outside, lost sessions and a server that can't be reached. A test gives the phone its past
 * through storage. To interfere with the app's first requests, it opens /outbox, sets up its
 * routes there and only then goes to the app. The city runs in this same process, so tests can
 * also change its state directly, and a change that all walks would feel needs test.sequential.
 */
import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { build } from '../server/common';
import { endDeviceSessions } from '../server/sessions';
import { cityUrl, openApp, prepareWalks, type Walk } from './road';

prepareWalks();
/**
 * The walkthrough has been seen, but nothing is kept about consent. Without that key the home
 * screen opens freely; the value 'false' brings up the terms.
 */
const used = { firstLoadOver: 'Y' };
const sections = ['Check and pay', 'Search and enquire', 'Food and city services', 'Find your way', 'Happy home'];

test('a new device makes its guest and shows the walkthrough once', async () => {
  const walk = await openApp({ storage: {} });
  const { sees, tap } = walk;
  await sees('Your city, in your hand');
  await walk.isAccessible();
  await tap('Skip');
  for (const section of sections) await sees(section);
  // The second page belongs to the same browser context, so what the first has kept in
  // localStorage is still there.
  const again = await walk.reopen();
  await again.sees('Check and pay');
  // That something stays away can't be waited for, so the walkthrough gets this long to appear
  // before it is counted.
  await again.page.waitForTimeout(1500);
  expect(await again.page.getByText('Your city, in your hand').count()).toBe(0);
});

test('one switch changes all sections; a tile is tapped once and leads on', async () => {
  const { page, sees, tap, isAccessible } = await openApp({ storage: used });
  await sees('Happy home');
  await isAccessible();
  await tap('Show as a list');
  await sees('Clear your fines');
  await sees('Queue tickets');
  const heard = 'Clear your fines Building, company and vehicle fines Check';
  // The exact name is what a screen reader hears: title, description and action in one. If the
  // second tap opened another page, the one step back below wouldn't reach the list.
  await page.getByRole('button', { name: heard, exact: true }).dblclick();
  await page.getByRole('heading', { name: 'Clear your fines' }).waitFor();
  await page.goBack();
  await sees('Queue tickets');
});

test('in the other language everything that a person reads changes, and stays so', async () => {
  const { page, sees, tap, isAccessible } = await openApp({ storage: used });
  await sees('Happy home');
  await tap('العربية');
  await sees('بيت سعيد');
  await expect.poll(() => page.locator('html').getAttribute('lang')).toBe('ar');
  // Three Latin letters or more in a row count as a word, so "AED" would be found and "OK" would
  // not. With no match at all this is null, and the check fails too.
  const latin = (await page.locator('body').innerText()).match(/[A-Za-z]{3,}/g);
  expect(latin).toEqual(['English']); // the way back
  await isAccessible();
  // The script from openApp runs again on a reload, but it writes just the keys that are missing,
  // so the chosen language survives.
  await page.reload();
  await sees('بيت سعيد');
});

test('consent holds the person until both sections were opened and the box is ticked', async () => {
  const { page, sees, tap } = await openApp({ storage: { ...used, UserPrivacyPolicy: 'false' } });
  // A refused Accept brings up a message that has to be closed before the walk can go on.
  const accept = async (answer: string) => {
    await tap('Accept');
    await sees(answer);
    await tap('OK');
  };
  await sees('Terms and privacy');
  // Escape must not get past the terms: the next Accept would find no button.
  await page.keyboard.press('Escape');
  // The answers follow what is still missing: first both sections, then the one not yet opened,
  // and at last the tick.
  await accept('Please Read Terms & Conditions and Privacy policy');
  await tap('Terms & Conditions');
  await sees('Using the app');
  await accept('Please Read Privacy policy');
  await tap('Privacy policy');
  await accept('Please agree to the terms');
  await tap('العربية');
  await sees('الشروط والخصوصية');
  await tap('الشروط والأحكام');
  await tap('سياسة الخصوصية');
  // The walk's own tap looks for buttons, links and tabs, not for a checkbox.
  await page.getByRole('checkbox').click();
  await tap('قبول');
  await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
  expect(await page.evaluate(() => localStorage.getItem('UserPrivacyPolicy'))).toBe('true');
});

test('terms that didn’t come are asked for again before anybody agrees to them', async () => {
  const { page, sees, tap } = await openApp({ path: '/outbox', storage: { ...used, UserPrivacyPolicy: 'false' } });
  // Set while the outbox is shown, because the app may ask for the terms as soon as it opens.
  await page.route('**/*.TC_RetM', route => route.abort());
  await page.goto(cityUrl);
  await sees('Service unavailable');
  await tap('OK');
  await tap('Terms & Conditions');
  await sees('This didn’t load');
  await page.unroute('**/*.TC_RetM');
  await tap('Try again');
  await sees('Using the app');
});

// The build belongs to the server that all walks of this file share, so no other walk may be under
// way while an update is required.
test.sequential('a forced update holds the person, and whoever comes back home', async () => {
  const before = await openApp({ path: '/outbox', storage: used });
  const checked = before.page.waitForResponse('**/call/*.ACT_getBuildDetails');
  await before.page.goto(cityUrl);
  // The first phone must have its answer before the build changes, or it would be held at the
  // start and never show that coming home checks again.
  await checked;
  await before.tap('Show as a list');
  await before.tap('Dashboard');
  await before.sees('Register');
  Object.assign(build, { isRequired: true, version: '2.0.0.7' });
  const { page, sees } = await openApp({ storage: used });
  await sees('Please update the app.');
  await page.keyboard.press('Escape');
  await sees('Please update the app.');
  await before.tap('Home');
  await before.sees('Please update the app.');
  // The message covers the page, so the switch is looked for among hidden elements and need only
  // be attached. That it is still pressed shows that the page beneath has kept its state.
  await before.page.getByRole('button', { name: 'Show as a list', pressed: true, includeHidden: true }).waitFor({ state: 'attached' });
  // Later walks ask the same server and would be held as well.
  Object.assign(build, { isRequired: false });
});

test('a refused position says what is missing; nothing beneath the message can be reached, and the app goes on', async () => {
  const { page, sees, tap } = await openApp({ storage: used, permissions: [] });
  await sees('Happy home');
  await tap('Show as a list');
  await tap(/Food establishments/);
  await sees('App requires GPS Location to be enabled within Mobile Settings');
  // Escape must not close the message, and Tab must not carry the focus out of it.
  for (const key of ['Escape', 'Tab', 'Tab']) await page.keyboard.press(key);
  expect(await page.evaluate(() => document.activeElement?.closest('[role=alertdialog]') !== null)).toBe(true);
  expect(await page.getByRole('link', { name: 'Home' }).evaluate(link => link.closest('[inert]') !== null)).toBe(true);
  await tap('OK');
  await expect.poll(() => page.getByRole('alertdialog').count()).toBe(0);
  await sees('Happy home');
});

test('a guest whose session the server has forgotten goes on with what they have typed', async () => {
  const { page, sees, tap, type } = await openApp({ storage: used });
  await sees('Happy home');
  await tap('Dashboard');
  await tap('Register');
  await type('User ID', 'yousef.karam');
  // Forgets the sessions on the server while the phone still holds its old secret. Leaving the
  // field then makes the app ask about the name, and the answer shows that it got over the loss.
  endDeviceSessions(await page.evaluate(() => localStorage.getItem('secret.device')!));
  await page.keyboard.press('Tab');
  await sees('User ID is already Available');
  expect(await page.getByRole('textbox', { name: 'User ID' }).inputValue()).toBe('yousef.karam');
});

test('a browser that keeps nothing runs the app all the same', async () => {
  // Reading window.localStorage throws, as it does in a browser that blocks storage. The storage
  // given to openApp is empty, so its own script has nothing to write and doesn't run into this.
  const blocked = () =>
    void Object.defineProperty(window, 'localStorage', {
      get: () => {
        throw new DOMException('', 'SecurityError');
      },
    });
  const { sees, tap } = await openApp({ storage: {}, script: blocked });
  await tap('Skip');
  await sees('Happy home');
  await tap('العربية');
  await sees('بيت سعيد');
});

test('a link opens its service once, and home when it makes no sense', async () => {
  const title = 'Payment Status';
  // "constructor" is a name that every plain object inherits, so a careless lookup would find
  // something there. "%E0%A4%A" ends in the middle of an escape, and decodeURIComponent throws on
  // it.
  const cases: [path: string, leads: boolean][] = [
    ['/payment?voucher=1.2', true],
    ['/payment', false],
    ['/constructor?code=1', false],
    ['/%E0%A4%A', false],
    ['/signin?code=nobody-asked', false],
  ];
  const walks = cases.map(async ([path, leads]) => {
    const { page } = await openApp({ path, storage: used });
    // The app takes the link out of the address once it has dealt with it. That can take longer
    // than poll waits by default, hence the timeout.
    await expect.poll(() => new URL(page.url()).pathname, { timeout: 30_000 }).toBe('/');
    if (leads) await page.getByText(title, { exact: true }).waitFor();
    // Leaves time for a second opening, which would make the count 2. The path is compared along
    // with it, so that a failure names its case.
    await page.waitForTimeout(300);
    expect([path, await page.getByText(title, { exact: true }).count()]).toEqual([path, leads ? 1 : 0]);
  });
  await Promise.all(walks);
});

/**
 * Sends raw touch events through the DevTools protocol, since Playwright's tap puts the finger
 * down and lifts it in one go. A touchEnd takes an empty list of points.
 */
async function fingerOn({ page, phone }: Walk) {
  const finger = await phone.newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
}

test('a finger that is down when the app begins to synchronise still taps', async () => {
  const walk = await openApp({ path: '/outbox', storage: used });
  const { page, sees } = walk;
  const touch = await fingerOn(walk);
  let begin = () => {};
  // Hands out the promise's resolver as begin(), so that the test decides when the sign-in is
  // answered, and with it when synchronising starts.
  const isDown = new Promise<void>(done => (begin = done));
  // The answer is there before: a finger that is down for half a second doesn't tap any more.
  await page.route('**/sign-in', async call => {
    const response = await call.fetch();
    await isDown;
    await call.fulfill({ response });
  });
  await page.goto(cityUrl);
  const { x, y } = (await page.getByText('Parks', { exact: true }).boundingBox())!;
  await touch('touchStart', [{ x: x + 5, y: y + 5 }]);
  // Listening starts before the answer is let go, or the request could pass unnoticed. The finger
  // is lifted once it has been sent.
  const begins = page.waitForRequest('**/synchronise');
  begin();
  await begins;
  await touch('touchEnd', []);
  await sees('Al Sorvel Beach Park');
});

/** A finger taps a button, and moves up from the same place as soon as the next page is there. */
async function tapAndScroll(walk: Walk, button: Locator, next: string) {
  const { page } = walk;
  const touch = await fingerOn(walk);
  // A trial waits until the button is still and can be reached, without tapping it, so the box
  // measured next is the final one.
  await button.tap({ trial: true });
  const { x, y } = (await button.boundingBox())!;
  await button.tap({ position: { x: 20, y: 20 } });
  await page.getByRole('heading', { name: next }).waitFor();
  await touch('touchStart', [{ x: x + 20, y: y + 20 }]);
  // Ten moves of 20 pixels each: the finger starts at y + 20 and ends at y - 180.
  for (let up = 20; up <= 200; up += 20) await touch('touchMove', [{ x: x + 20, y: y + 20 - up }]);
  await touch('touchEnd', []);
  // Something outside the inert parts must have scrolled; what lies beneath a message or on a page
  // put aside doesn't count.
  await expect.poll(() => page.evaluate(() => [...document.querySelectorAll(':not([inert] *)')].some(at => at.scrollTop))).toBe(true);
}

test('a finger that has opened a page scrolls it at once', async () => {
  // The low screen leaves the page something to scroll.
  const walk = await openApp({ viewport: { width: 390, height: 600 } });
  await walk.tap('More');
  await tapAndScroll(walk, walk.page.getByRole('button', { name: 'Terms and conditions' }), 'Terms and Conditions');
});

test('a finger that has closed a message scrolls the page after it at once', async () => {
  const walk = await openApp({ viewport: { width: 320, height: 400 } });
  const { page, tap, type } = walk;
  await tap('Show as a list');
  await tap(/^Product registration/);
  await type('or type its number', '2909999000115');
  await tap('Search');
  await tapAndScroll(walk, page.getByRole('alertdialog').getByRole('button', { name: 'OK' }), 'This Product is not registered');
});

test('a link doesn’t wait until all is synchronised', async () => {
  const { page, phone, sees } = await openApp({ path: '/outbox' });
  // The request is neither answered nor aborted, so synchronising never ends during this walk.
  await phone.route('**/synchronise', () => {});
  await page.goto(`${cityUrl}/payment?voucher=1.2`);
  await sees('Payment Status');
});

test('the server refuses what makes no sense, and says no more than that', async () => {
  // These requests go straight to the server, without a browser. The slashes are escaped because
  // fetch would resolve a plain "../" itself, and the server would never see it.
  const cases: [path: string, body: string, status: number][] = [
    ['/session', '{"id":"short","key":"short"}', 403],
    ['/session', 'no json', 400],
    ['/call/constructor', '{}', 440],
    ['/sign-in', '{"name":"maryam.alhashimi","password":"City@2026"}', 440],
    ['/..%2f..%2fpackage.json', '', 404],
  ];
  for (const [path, body, status] of cases) {
    const answer = await fetch(cityUrl + path, { method: 'POST', body });
    expect([path, answer.status, await answer.text()]).toEqual([path, status, '{}']);
  }
  expect((await fetch(`${cityUrl}/..%2f..%2fpackage.json`)).status).toBe(404);
});

test('a guest who could not be named finds the way in all the same, and is named when they come back home', async () => {
  const { page, tap, sees } = await openApp({ path: '/outbox', storage: used });
  const naming = '**/*.SUB_CreateAnonUser';
  await page.route(naming, route => route.abort());
  await page.goto(cityUrl);
  await tap('OK'); // the service is unavailable
  await tap('More');
  await sees('Sign in');
  await tap('Dashboard');
  await sees('Register');
  await page.unroute(naming);
  // Waiting starts before the tap, as the answer may come at once.
  const named = page.waitForResponse(naming);
  await tap('Home');
  expect((await named).status()).toBe(200);
});

test('a server that is away at the start says so, and the next try opens the app', async () => {
  const { page, phone, sees, tap } = await openApp({ path: '/outbox', storage: used });
  await phone.route('**/settings', route => route.abort());
  await page.goto(cityUrl);
  // Nobody has changed the language in between: the message stands there in both at once.
  for (const text of ['can’t be reached', 'تعذر الاتصال']) await sees(text);
  await phone.unroute('**/settings');
  await tap('Try again');
  await sees('Happy home');
});
