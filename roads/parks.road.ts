/*
 * Follows people to the parks and service centres and through what they can ask for there:
 * directions, a playground with its permit, and a visit by a school. Most walks start with a known
 * position. Several let a call fail or its answer get lost, then check that trying again works and
 * makes nothing twice. Pages of other sites stand in an iframe, and the last one in the document
 * is the one worked with. The tests share the constant here and the data of the city, but each
 * opens its own app.
 */
import { expect, test } from 'vitest';
import { inDays } from '../src/common/days';
import { cityUrl, loseAnswer, openApp, outbox, prepareWalks, type Walk } from './road';

prepareWalks();
const here = { permissions: ['geolocation'], geolocation: { latitude: 25.264601, longitude: 55.311586 } };

const english = {
  locale: 'en-GB',
  parks: 'Parks',
  first: 'Pond Parks',
  park: /^Al Sorvel Beach Park/,
  fee: 'Each visitor: 5.00 AED',
  fold: 'Opening hours and fees',
  places: 'Find a place',
  place: 'Chalet 01',
  navigate: 'Navigate',
  gate: 'Gate of the beach park',
};
const arabic: typeof english = {
  locale: 'ar-AE',
  parks: 'الحدائق',
  first: 'حدائق البحيرات',
  park: /^حديقة شاطئ السورفيل/,
  fee: 'لكل زائر:',
  fold: 'ساعات العمل والرسوم',
  places: 'ابحث عن مكان',
  place: 'شاليه 01',
  navigate: 'الاتجاهات',
  gate: 'بوابة حديقة الشاطئ',
};

test.each([english, arabic])('from all parks to the beach park, a place in it, and the way there ($locale)', async texts => {
  const { tap, sees, isAccessible, look, page } = await openApp({ ...here, locale: texts.locale });
  await tap(texts.parks);
  await sees(texts.first);
  await isAccessible();
  await look('parks');
  await tap(texts.park);
  await sees(texts.fee);
  await isAccessible();
  await look('beach-park');
  await tap(texts.fold);
  // The section was open at first, so tapping its title closes it and the fee has to leave the
  // page.
  await expect.poll(() => page.getByText(texts.fee).count()).toBe(0);
  await tap(texts.places);
  await sees(texts.place);
  await tap(texts.navigate);
  await page.frameLocator('iframe').last().getByText(texts.gate).waitFor();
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

test('the nearest service centre, and the way to it', async () => {
  const walk = await openApp({ ...here, locale: 'ar-AE' });
  const { tap, page, phone, isAccessible, look } = walk;
  await tap(/أقرب مركز/);
  await isAccessible();
  await look('nearest');
  // Only the first search fails. The message about it is closed with the OK button, and the retry
  // then goes through.
  await page.route('**/service-centres?*', search => search.abort(), { times: 1 });
  await tap('عرضها على الخريطة');
  await tap('حسنا');
  await tap('حاول مرة أخرى');
  // The distance is part of the name of the button, so this also checks that it was worked out
  // from the position given in here.
  const centre = page.getByRole('button', { name: 'مركز خدمة البلدية، 0.9 كم' });
  await centre.waitFor();
  await look('centres');
  await phone.setGeolocation(here.geolocation); // a browser in a walk finds no position by itself
  await centre.tap();
  await page.frameLocator('iframe').last().getByText('ابدأ').waitFor();
});

/** As browsers do where nobody has tapped; that of a walk opens every window. */
function refuseFirstWindow() {
  // The real function is kept before it is replaced, and the first call puts it back. That call
  // gets null, as from a browser that blocks a window; the second opens one.
  const { open } = window;
  window.open = () => {
    window.open = open;
    return null;
  };
}

test('a playground is booked after a sign-in that leads back by itself, and its permit opens', async () => {
  const { tap, sees, page, type, look, phone } = await openApp({ ...here, script: refuseFirstWindow });
  await tap('What do you need today?');
  await type('What are you looking for?', 'playground');
  await tap(/^Playground booking/);
  await sees('Search Results');
  // The first tap was on a suggestion and led to the results; this one opens the service itself.
  await tap(/^Playground booking/);
  await sees('Please Login to use this service.');
  await tap('OK');
  const site = page.frameLocator('iframe').last();
  await site.locator('[name=name]').fill('grace.wanjiru');
  await site.locator('[name=password]').fill('Grace@2026');
  await site.locator('button').tap();
  // The price shows that the sign-in went on to the booking without another tap.
  await site.getByText('An hour costs 150.00 AED.').waitFor();
  await look('playground');
  // The booking is sent, but the page doesn't get its answer and has to tell the person to try
  // again.
  await page.route('**/playgrounds/**', loseAnswer, { times: 1 });
  await site.getByRole('button', { name: 'Book' }).tap();
  await site.getByText('Check your connection, then try again.').waitFor();
  // A different hour is chosen for the second attempt, to tell the two apart. The page then shows
  // 08:00 and not 10:00, so the first booking stands and no second one was made.
  await site.getByLabel('From').selectOption('10:00');
  await site.getByRole('button', { name: 'Book' }).tap();
  await site.getByText(/08:00$/).waitFor(); // it was booked the first time
  const number = await site.getByText(/^PG-/).textContent();

  // A number that belongs to no permit is tried first; the real one, read from the booking, comes
  // after it.
  await page.goto(`${cityUrl}/permit?ref=PG-1`);
  await sees('There is no permit with this number.');
  await page.goto(`${cityUrl}/permit?ref=${number}`);
  await sees('The page is ready.');
  await look('playground-permit');
  const [permit] = await Promise.all([phone.waitForEvent('page'), tap('Open')]);
  await permit.getByText(number!).waitFor();
});

// The first case has no path and taps its way from the first screen; the second has a path and
// nothing to tap. The route is set before either of them, so the call is sure to fail.
test.each([
  ['all parks', '', '**/call/*.Call_Rest_En_NEW', (walk: Walk) => walk.tap('Parks')],
  ['a permit that a link asks for', '/permit?ref=PG-1', '**/call/*.setDownloadPermitURL', undefined],
])('whoever gets no answer about %s is told to try again', async (_, path, call, ask) => {
  const walk = await openApp(here);
  await walk.page.route(call, lost => lost.abort());
  if (path) await walk.page.goto(cityUrl + path);
  await ask?.(walk);
  await walk.sees('Service unavailable.Please try again');
});

test('a sign-in that somebody has left doesn’t lead a later one back there', async () => {
  const { tap, sees, page, type, signIn } = await openApp(here);
  await tap('What do you need today?');
  await type('What are you looking for?', 'playground');
  await tap(/^Playground booking/);
  await sees('Search Results');
  await tap(/^Playground booking/);
  await tap(/^OK$/);
  // The wait starts before the sign-in and is awaited after it, because the answer can arrive
  // while signIn is still running.
  const route = page.waitForResponse(/Router_Mobile/);
  await signIn('grace.wanjiru');
  // The service that was asked for before must be forgotten once its sign-in has been left, so the
  // answer may not name it.
  expect(await (await route).text()).not.toContain('PlayGround');
});

test('a school asks for a park: what is missing is said, and the form stays as it was', async () => {
  const { tap, sees, type, page, isAccessible, look } = await openApp(here);
  await tap('What do you need today?');
  await type('What are you looking for?', 'school');
  await tap(/^Visit a park with your class/);
  await sees('Search Results');
  await tap(/^Visit a park with your class/);
  await tap('Send');
  // All three messages have to stand there after one tap on Send, not one after the other.
  for (const text of ['This field is required', 'Please enter how many.', 'Please enter a valid e-mail address.']) await sees(text);
  await isAccessible();
  await look('school-wrong');
  const answers = {
    School: 'Pearl School',
    Class: '4B',
    Students: '24',
    Supervisors: '3',
    Name: 'Dana Farouk',
    'Mobile number': '0510009081',
    'E-mail address': 'dana.farouk@example.com',
  };
  for (const [field, text] of Object.entries(answers)) await type(field, text);
  await page.getByRole('radio', { name: 'Girls' }).tap();
  await tap(/^Time/);
  await page.getByRole('radio', { name: '09:30' }).tap();
  const day = page.locator('input[type=date]').filter({ visible: true });
  // A day in the past can be filled in; it is turned down only on sending. Two days from now is
  // accepted.
  await day.fill('2020-01-01');
  await tap('Send');
  await sees('Please choose a later day.');
  await day.fill(inDays(2));
  await tap('Send');
  // The terms are asked for only after the fields are in order, and in a message that has to be
  // closed before the box can be ticked.
  await sees("'Accept Terms & Conditions.'");
  await tap('OK');
  await page.getByRole('checkbox').tap();
  await tap('Send');
  await sees(/Request for Reserve Public Park submitted/);
  await tap('OK');
  // Unlike the form for visitors of the landmark, this one keeps its answers even after it has
  // been sent.
  expect(await page.getByRole('textbox', { name: 'School' }).inputValue()).toBe('Pearl School');
  const mail = await outbox();
  // Labels and values follow each other without a space in this text. The choice "Girls" arrives
  // as "Female".
  expect(mail).toContain('School NamePearl SchoolGenderFemaleNumber of Students24');
  expect(mail).toContain('Answer to: dana.farouk@example.com');
});

test('the way to the city hall', async () => {
  const { tap, page, phone } = await openApp(here);
  await tap('Contact us');
  await phone.setGeolocation(here.geolocation);
  await tap(/Show me the way/);
  // The heading names the place and the frame offers the start of the route, so both the page and
  // the map in it have loaded.
  await page.getByRole('heading', { name: 'Varno City Hall', level: 1 }).waitFor();
  await page.frameLocator('iframe').last().getByText('Start', { exact: true }).waitFor();
});
