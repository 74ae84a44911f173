/*
 * Looks for places in the app in the ways a person can: by number, by name, on the map, among
 * favourites and with the camera. Every test begins with open, which ends on the address card and
 * adds search and goThere to the usual helpers of a walk. Some requests are answered with an error
 * once, to see that the app reports it and that a second try succeeds. The tests count on places
 * that the server knows and on favourites that some of the accounts already have.
 */
import type { Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { seeing } from './camera';
import { openApp, prepareWalks, tapTwice, type Walk } from './road';
import { languages, sayIn, type Language } from './saying';

// Browser arguments hold for the whole file, so each walk has the same barcode before its camera.
// It is the number that the first test types by hand.
prepareWalks({ args: seeing('2229640810', 'CODE128') });

/**
 * say picks one of two values by language, be it a label, a pattern or the locale. With a user,
 * the walk signs in first and then returns to the home screen; the pattern there fits both
 * languages, whichever the app shows after the sign-in.
 */
async function open(language: Language, user?: string) {
  const say = sayIn(language);
  const here = { latitude: 25.264601, longitude: 55.311586 }; // in the city hall
  const walk = await openApp({
    permissions: ['geolocation', 'camera'],
    geolocation: here,
    locale: say('en-GB', 'ar-AE'),
    latin: ['Tolvar'],
  });
  if (user) {
    await walk.signIn(user);
    await walk.tap(/^(Home|الرئيسية)$/);
  }
  await walk.tap(say(/^Find an address/, /^ابحث عن عنوان/));
  const field = say('Number, name or address', 'الرقم أو الاسم أو العنوان');
  return {
    ...walk,
    say,
    field,
    async search(words: string) {
      await walk.type(field, words);
      await walk.phone.setGeolocation(here); // a browser in a walk finds no position by itself
      await walk.tap(say('Search', 'بحث'));
    },
    // Comes back to the screen it was called from, so a test can go on as if it had never left. It
    // waits for the start button first, which proves that the page with the route has really
    // loaded.
    async goThere() {
      await walk.phone.setGeolocation(here);
      await walk.tap(say('Drive To Place', 'توجه الى المكان'));
      await walk.page.frameLocator('iframe').last().getByText(say('Start', 'ابدأ'), { exact: true }).waitFor();
      await walk.page.goBack();
    },
  };
}
/**
 * Taps off the centre, towards the upper right: on a map of 400 by 300 that is the point 320, 60.
 * The last visible map is taken because screens further back may hold one too. The building
 * expected there depends on these two fractions.
 */
const neighbour = async ({ page }: Walk) => {
  const map = page.getByRole('application').filter({ visible: true }).last();
  const { width, height } = (await map.boundingBox())!;
  await map.tap({ position: { x: width * 0.8, y: height * 0.2 } });
};

/** An answer that only gets lost would be asked for again. */
const fail = (call: Route) => call.fulfill({ status: 500, body: '' });

test.each(languages)('a guest finds a house by its number, its neighbour on the map, and both again (%s)', async language => {
  const walk = await open(language);
  const { page, tap, sees, say, search, goThere, isAccessible, look } = walk;
  await tap(say('Search', 'بحث'));
  await sees(say('Please enter a number, a name or an address.', 'يرجى إدخال رقم أو اسم أو عنوان.'));
  await isAccessible();
  await look('address-card');
  // The space in the number must not matter: the place that opens shows 2229640810 in one piece.
  await search('22296 40810');
  await tap(say(/^Acacia Street - Building 33/, /^شارع الأكاسيا - مبنى 33/));
  await sees(/2229640810/);
  await isAccessible();
  await look('place');
  await goThere();
  await neighbour(walk);
  await sees(say('Street 9 - Building 34 - Al Marsa', 'شارع 9 - مبنى 34 - المرسى'));
  await goThere();
  await page.goBack();
  await page.goBack();
  // Nobody signs in during this walk, so the list of opened places has to work for a guest.
  await page.getByText(say('Opened before', 'أماكن فتحتها سابقًا')).waitFor();
  await isAccessible();
  await look('address-search');
  await tap(say(/^Acacia Street - Building 33/, /^شارع الأكاسيا - مبنى 33/));
  await sees(say('Drive To Place', 'توجه الى المكان'));
});

// Two accounts, because the test adds and removes favourites: the run in one language doesn't
// disturb the other. Both must have the gallery and the park as favourites beforehand, but not the
// harbour.
test.each([
  ['English', 'tariq.mansoor'],
  ['Arabic', 'yousef.karam'],
] as const)('who is signed in keeps places as favourites (%s)', async (language, user) => {
  const { page, tap, sees, say, search, isAccessible, look } = await open(language, user);
  // Finds the button by the same label before and after the tap. Whether the place is kept shows
  // in aria-pressed alone.
  const star = (name: string) =>
    page
      .getByRole('listitem')
      .filter({ hasText: name, visible: true })
      .getByRole('button', { name: say('Keep as a favourite', 'إضافة إلى المفضلة') });
  const [gallery, harbour, park] = [
    say('Pearl Gallery', 'رواق اللؤلؤ'),
    say('Pearl Harbour', 'ميناء اللؤلؤ'),
    say('Al Rawda Park', 'حديقة الروضة'),
  ];
  // Lower case in English, and in Arabic a spelling without the hamzas of the real name: the
  // search has to forgive both.
  await search(say('pearl', 'اللولو'));
  await expect.poll(() => star(gallery).first().getAttribute('aria-pressed')).toBe('true');
  // The status 429 has to become the message about too many favourites, and the star may not end
  // up pressed. The second tap reaches the server and succeeds.
  await page.route('**/*.ACT_AddToFav', call => call.fulfill({ status: 429 }), { times: 1 });
  await star(harbour).first().tap();
  await sees(say('You can’t keep any more favourites.', 'لا يمكن إضافة المزيد من الأماكن المفضلة.'));
  await tap(say('OK', 'حسنا'));
  await star(harbour).first().tap();
  await sees(say('Added to Favorites', 'أضيفت إلى المفضلة'));
  await tap(say('OK', 'حسنا'));
  await expect.poll(() => star(harbour).first().getAttribute('aria-pressed')).toBe('true');
  await isAccessible();
  await look('address-hits');
  await page.goBack();

  await tap(say('Where am I?', 'أين أنا؟'));
  await sees(say('Varno City Hall', 'بلدية فارنو'));
  await isAccessible();
  await look('address-overview');
  await tap(say('Favourites', 'المفضلة'));
  await sees(harbour);
  await isAccessible();
  await look('address-favourites');
  const remove = page.getByRole('listitem').filter({ hasText: gallery, visible: true }).getByRole('button').last();
  // The first removal fails and is reported; the entry must still be there for the double tap that
  // follows.
  await page.route('**/*.ACT_RemoveFromFav_MF', fail, { times: 1 });
  await remove.tap();
  await tap(say('OK', 'حسنا'));
  await tapTwice(remove); // the next one stays
  await expect.poll(() => page.getByText(gallery).filter({ visible: true }).count()).toBe(0);
  // Opens an entry that the second of the two taps must have left in the list.
  await tap(new RegExp(park));
  await sees(say('Place Details', 'تفاصيل المكان'));
  await look('community');
});

test('whoever comes by the digital identity drives to the plot on which their villa is built', async () => {
  const { tap, goThere, look } = await open('English', 'sultan.almarri');
  await tap('Where am I?');
  await tap('Favourites');
  // Nothing is searched for here: the plot is among the favourites of this account from the start.
  await tap(/^Plot 4662365/);
  await look('plot');
  await goThere();
});

test('a guest who asks for the favourites signs in, is there, and adds the first', async () => {
  const { page, tap, sees, search, look } = await open('English');
  await tap('Where am I?');
  await tap('Favourites');
  // Asking for the favourites is what opened this page, so it is filled in here instead of with
  // signIn. Afterwards the app must show the favourites, not some other start screen.
  const site = page.frameLocator('iframe').last();
  await site.locator('[name=name]').fill('lina.noor');
  await site.locator('[name=password]').fill('Lina@1995');
  await site.locator('button').tap();
  await sees('No favourites yet');
  await look('no-favourites');
  await tap('Search');
  await search('Pearl Gallery');
  await tap('Keep as a favourite');
  await tap('OK');
  await tap('Back');
  // Also leaves the account without favourites, as the test found it.
  await tap('Remove');
  await sees('No favourites yet');
});

test.each(languages)('a plate is scanned once, and its house shown, though the first search fails (%s)', async language => {
  const { page, tap, sees, say } = await open(language);
  await page.route('**/*.ACT_SmartSearch_REST', fail, { times: 1 });
  await tap(say('Scan the plate', 'مسح لوحة العنوان'));
  // Repeats the search with the number already read; no second scan is asked for.
  await tap(say('Try again', 'حاول مرة أخرى'));
  await sees(say('Acacia Street - Building 33 - Al Marsa', 'شارع الأكاسيا - مبنى 33 - المرسى'));
  // One step back leads to the address card, not to the camera.
  await page.goBack();
  await sees(say('Scan the plate', 'مسح لوحة العنوان'));
});

test('a search that fails is no search without hits; whoever finds no name points to the place', async () => {
  const { page, tap, sees, search, type, field, goThere, isAccessible, look } = await open('English');
  await tap('Where am I?');
  await tap('Search on the map');
  // The same words are searched for twice: the failed request must offer another try, and only the
  // real answer may say that nothing was found.
  await page.route('**/*.ACT_SmartSearch_REST', fail, { times: 1 });
  await search('xyzzy');
  await sees('This didn’t load');
  await tap('Try again');
  await sees('Nothing found for “xyzzy”');
  await look('address-nothing');
  await type(field, '');
  await tap('Search');
  await sees('Please enter a number, a name or an address.');
  await tap('Point to it on the map');
  await isAccessible();
  await look('address-pin');
  // The way is asked for from the point on the map alone, with no address found before.
  await goThere();
});
