/*
 * Loads the built app while some or all of its scripts fail to arrive, or belong to an older build
 * than the start page. The walks begin at /outbox so that the routes are in place before cityUrl
 * is opened; set any later, they could miss the scripts they are meant for.
 */
import { test } from 'vitest';
import { cityUrl, openApp, prepareWalks } from './road';

// The app as people get it: in several scripts, any of which can get lost on the way.
prepareWalks({ build: 'dist' });

test('a script that doesn’t arrive is asked for again', async () => {
  const { phone, page, sees, tap } = await openApp({ path: '/outbox' });
  // Each of the three scripts is lost once, so a single repeat of each is enough.
  for (const script of ['start2', 'shared', 'DashBoard']) await phone.route(`**/${script}*.js`, lost => lost.abort(), { times: 1 });
  await page.goto(cityUrl);
  await tap('Dashboard');
  await sees('My requests');
});

test('whoever gets no scripts at all is told so in both languages, and can try again', async () => {
  const { phone, page, sees, tap, isAccessible } = await openApp({ path: '/outbox' });
  await phone.route('**/start*.js', lost => lost.abort());
  await page.goto(cityUrl);
  for (const text of ['can’t be reached', 'تعذر الاتصال']) await sees(text);
  await isAccessible();
  await phone.unroute('**/start*.js');
  await tap('Try again');
  await sees('Happy home');
});

test('whoever has the app open since before a newer build is told so, and what they have typed isn’t lost unasked', async () => {
  const { phone, page, sees, tap, type } = await openApp({ path: '/outbox' });
  await phone.route('**/MoreMenu*.js', gone => gone.fulfill({ status: 404 }));
  await page.goto(cityUrl);
  await tap('Dashboard');
  await tap('Register');
  // Set only after the app has loaded, so the open app is the older one. A script whose name ends
  // in a hyphen, 40 characters and .js is now listed as "-newer.js".
  await phone.route(`${cityUrl}/`, async newer => {
    const response = await newer.fetch();
    return newer.fulfill({ response, body: (await response.text()).replaceAll(/-\w{40}\.js/g, '-newer.js') });
  });
  await type('User ID', 'lina.haddad');
  await tap('More');
  await sees('What you have typed and not sent yet will be lost.');
  await tap('Later');
  await page.getByRole('textbox', { name: 'User ID' }).waitFor();
  await tap('More');
  await sees('The app has been updated');
  // Opening again has to get the real start page and the real scripts.
  await phone.unrouteAll();
  await tap('Open again');
  await sees('Happy home');
});
