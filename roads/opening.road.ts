import { test } from 'vitest';
import { address, openApp, prepareWalks } from './road';

// The app as people get it: in several scripts, any of which can get lost on the way.
prepareWalks({ build: 'dist' });

test('a script that doesn’t arrive is asked for again', async () => {
  const { phone, page, sees, tap } = await openApp({ path: '/outbox' });
  for (const script of ['start2', 'DashBoard']) await phone.route(`**/${script}-*.js`, lost => lost.abort(), { times: 1 });
  await page.goto(address);
  await tap('Dashboard');
  await sees('My requests');
});

test('whoever gets no scripts at all is told so in both languages, and can try again', async () => {
  const { phone, page, sees, tap, isAccessible } = await openApp({ path: '/outbox' });
  await phone.route('**/start*.js', lost => lost.abort());
  await page.goto(address);
  for (const text of ['can’t be reached', 'تعذر الاتصال']) await sees(text);
  await isAccessible();
  await phone.unroute('**/start*.js');
  await tap('Try again');
  await sees('Happy home');
});
