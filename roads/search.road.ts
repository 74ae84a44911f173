/*
 * Drives the app's search in a real browser, by typed words, earlier searches, speech and photos,
 * and checks both where it leads and what it says when it finds nothing or fails. Each test opens
 * a phone of its own with openApp and works through the Walk that it gets back. Where timing or
 * failure matters, a test holds or aborts the matching /call/ requests on its own page, so walks
 * taken side by side don't disturb each other.
 */
import { expect, test } from 'vitest';
import { hearing } from './microphone';
import { openApp, prepareWalks, type Walk } from './road';

// Has to run while the file is loaded: it registers the hooks that start the city and give each
// walk its store, without which expect.poll would find no walk.
prepareWalks();

/**
 * The word is misspelt, and the service is expected among the suggestions all the same.
 */
const english = {
  language: 'en',
  open: 'What do you need today?',
  field: 'What are you looking for?',
  back: /^Back$/,
  speak: 'Hold and speak to search',
  listening: 'Listening...',
  word: 'garbge',
  found: 'Full waste container',
  time: '1 working day',
  heard: 'Broken street light',
  nonsense: 'xyzzy',
  nothing: 'Nothing found for “xyzzy”',
  before: 'Searched before',
};
const arabic: typeof english = {
  language: 'ar',
  open: 'ما الذي تحتاجه اليوم؟',
  field: 'عمّ تبحث؟',
  back: /^رجوع$/,
  speak: 'اضغط مطولًا وتحدث للبحث',
  listening: 'جارٍ الاستماع...',
  word: 'حاويه ممتلئه',
  found: 'حاوية نفايات ممتلئة',
  time: 'يوم عمل واحد',
  heard: 'عطل في إنارة الشارع',
  nonsense: 'ثثثثث',
  nothing: 'لا توجد نتائج عن «ثثثثث»',
  before: 'عمليات البحث السابقة',
};

test.each([english, arabic])('words typed, searched before and spoken lead to services ($language)', async texts => {
  const { page, tap, type, sees, isAccessible, look } = await openApp({ script: hearing });
  const field = page.getByRole('searchbox');
  if (texts === arabic) await tap('العربية');
  await tap(texts.open);
  await type(texts.field, '168');
  await sees(texts.found);
  await type(texts.field, texts.word);
  await sees(texts.found); // suggested
  await look('suggestions');
  await isAccessible();
  await field.press('Enter');
  await sees(texts.time);
  await look('results');
  await isAccessible();

  await tap(texts.back);
  await type(texts.field, texts.nonsense);
  await field.press('Enter');
  await sees(texts.nothing);
  expect(await field.inputValue()).toBe(texts.nonsense);
  await look('nothing-found');
  await type(texts.field, '');
  await sees(texts.before);
  await look('searched-before');
  await tap(texts.word);
  await sees(texts.time);
  await tap(texts.back);
  await tap(texts.back);

  // A tap would press and let go at once. The mouse is put over the button first, because down()
  // and up() act wherever it is.
  await page.getByRole('button', { name: texts.speak }).hover();
  await page.mouse.down();
  await sees(texts.listening);
  await page.mouse.up();
  await sees(texts.heard);
});

/** This server sees a full bin on an upright photo, and nothing that it knows on a square one. */
async function searchWithPhoto({ page, tap }: Walk, height: number) {
  const pictures = () => page.locator('img').evaluateAll(shown => shown.map(picture => picture.getAttribute('src')));
  const before = await pictures();
  await tap('Select Image');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap('Choose from Library...')]);
  // The photo is cut from the screen itself: with two device pixels to one, a height of 90 gives
  // 120 by 180 pixels, upright, and 60 gives 120 by 120, square.
  await chooser.setFiles({
    name: 'photo.png',
    mimeType: 'image/png',
    buffer: await page.screenshot({ clip: { x: 0, y: 0, width: 60, height } }),
  });
  // Submit without a picture only asks for one, so this waits until the image sources on the page
  // differ from those before.
  await expect.poll(pictures).not.toEqual(before);
  await tap('Submit');
}
test('a photo leads to the service for what it shows', async () => {
  const walk = await openApp();
  const { tap, sees, isAccessible, look } = walk;
  await tap('What do you need today?');
  await tap('Search with a photo');
  await tap('Submit');
  await sees('Please select Image to search');
  await look('photo');
  await isAccessible();
  await searchWithPhoto(walk, 90);
  await sees('Full waste container');
  await tap(/^Back$/);
  await searchWithPhoto(walk, 60);
  await sees('Nothing found');
});

test('suggestions don’t wait for a late answer, which never takes their place; a hit opens its page', async () => {
  const { page, tap, sees } = await openApp();
  await tap('What do you need today?');
  const field = page.getByRole('searchbox');
  let isLate = true;
  // The first request is held for 3000 ms. The flag falls before the wait, so that later requests
  // pass at once and their answers overtake the first.
  await page.route('**/call/Main.ACT_GETSuggestions', async call => {
    const wait = isLate ? 3000 : 0;
    isLate = false;
    await new Promise(passed => setTimeout(passed, wait));
    await call.continue();
  });
  await field.tap(); // once nothing lies over it
  await field.press('t');
  await field.pressSequentially('ree');
  const typed = Date.now();
  await page.getByRole('button', { name: 'Fallen or dangerous tree' }).waitFor();
  expect(Date.now() - typed).toBeLessThan(2000);
  // After this the late answer has come too; a single entry in the list shows that it hasn't
  // replaced the suggestions for the whole word.
  await page.waitForTimeout(3200);
  expect(await page.getByRole('listitem').filter({ visible: true }).count()).toBe(1);
  await page.unrouteAll();

  await page.route('**/call/QZ_24_7_Main.SaveSearchKeys_Global', () => {}); // nobody waits for this answer
  await field.fill('fine');
  await tap('Clear your fines');
  await sees('In the app');
  expect(await page.getByRole('listitem').filter({ visible: true }).count()).toBe(1); // and no service that only comes near the words
  await tap(/^Back$/);
  await field.fill('favourites');
  await tap(/^Search$/);
  await sees('In the app');
  await tap('Favourite services');
  await sees('No Favourite Service Available to Customize');
});

// Each way holds the words typed, the name of the hit and a text on the page behind it. The name
// needn't contain the words: "receipt" leads to "Payment history".
test.each([
  {
    language: 'en',
    open: 'What do you need today?',
    home: 'Home',
    ways: [
      ['what’s on', /^Events at the beach park$/, 'Event Calendar'],
      ['lost my umbrella', /^Lost and found at the beach park$/, 'Lost something?'],
      ['frame', /^Varno Frame$/, 'Visitor services'],
      ['lumeric', /^Lumeric Park$/, 'Plan of the park'],
      ['parked my car', /^Your car at Lumeric Park$/, 'Where is your car?'],
      ['monthly', /^Pay in instalments$/, 'In instalments'],
      ['dark mode', /^Language and settings$/, 'Settings'],
      ['vet', /^Vets and pet shops$/, 'Clinics'],
      ['forgot my password', /^Sign in and profile$/, 'Forgot'],
      ['receipt', /^Payment history$/, 'No Payment History Available'],
    ],
  },
  {
    language: 'ar',
    open: arabic.open,
    home: 'الرئيسية',
    ways: [
      ['ساعات حديقة الشاطي', /^حديقة شاطئ السورفيل$/, 'ابحث عن مكان'],
      ['تسجيل دخول', /^تسجيل الدخول والملف الشخصي$/, 'الهوية الرقمية'],
    ],
  },
] as const)('what people look for opens at once ($language)', async ({ language, open, home, ways }) => {
  const { tap, search, sees, page } = await openApp({
    permissions: ['geolocation'],
    geolocation: { latitude: 25.329743, longitude: 55.41362 },
  });
  if (language === 'ar') await tap('العربية');
  for (const [words, name, seen] of ways) {
    await tap(open);
    await search(words);
    // With the search field gone, the tap can't land on a suggestion that is just leaving.
    await page.getByRole('searchbox').waitFor({ state: 'hidden' });
    await tap(name);
    await sees(seen);
    // The next round begins at home, so the last one needn't go back. It is known by its words,
    // which therefore must not occur twice in a list.
    if (ways.at(-1)![0] !== words) await tap(home);
  }
});

test('a search that fails is not one that finds nothing', async () => {
  const { page, tap, type, sees } = await openApp();
  await tap('What do you need today?');
  await type('What are you looking for?', 'tree');
  // Cut off after the typing, so that the page could load and it is the search itself that fails.
  await page.route('**/call/**', call => call.abort());
  await page.getByRole('searchbox').press('Enter');
  await sees('Service unavailable.Please try again after some time.');
  await tap('OK');
  expect(await page.getByText('Nothing found').count()).toBe(0);
});
