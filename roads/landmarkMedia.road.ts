/*
 * Walks through the media pages of one sight in both languages: news, albums, the social feed, and
 * a calendar of events that is full, empty or failing. openCentre brings a test to the loaded
 * news, and choose fills in the year and month and asks for the events. The tests count on the
 * data of the city: 25 events in the current month and none two months later. choose works only
 * while the form for the month is showing, which is why the walk goes back before using it again.
 */
import { expect, test } from 'vitest';
import { cityNow, months } from '../src/common/days';
import { openApp, prepareWalks, type Walk } from './road';

prepareWalks();

// oxfmt-ignore
const english = {
  half: 0, locale: 'en-GB', parks: 'Parks', sights: 'Attractions', next: 'Next', frame: /^Varno Frame/, centre: /^Media centre/, back: 'Back',
  news: 'The sky deck stays open for the sunset', more: /^Read More: The sky deck/, rest: /The last lift goes up at 20:15/,
  photos: /^Photos$/, firstAlbum: 'frame', social: /^Social$/, post: 'Good night, Varno.',
  events: /^Events$/, show: 'Show events', wrong: 'Please choose the month.', year: 'Year', month: 'Month', event: 'Oud under the Frame', none: 'No Event for this month', failed: 'This didn’t load', again: 'Try again',
} as const;
// oxfmt-ignore
const arabic = {
  half: 1, locale: 'ar-AE', parks: 'الحدائق', sights: 'المرافق الترفيهية', next: 'التالي', frame: /^برواز فارنو/, centre: /^المركز الإعلامي/, back: 'رجوع',
  news: 'منصة المشاهدة مفتوحة حتى ما بعد الغروب', more: /^اقرأ المزيد: منصة/, rest: /ينطلق آخر مصعد في الساعة 20:15/,
  photos: /^الصور$/, firstAlbum: 'festival', social: /^التواصل$/, post: 'تصبحين على خير يا فارنو.',
  events: /^الفعاليات$/, show: 'عرض الفعاليات', wrong: 'يرجى اختيار الشهر.', year: 'السنة', month: 'الشهر', event: 'أمسية عود تحت البرواز', none: 'لا يوجد حدث لهذا الشهر', failed: 'تعذر التحميل', again: 'حاول مرة أخرى',
} as const;
type Texts = typeof english | typeof arabic;

async function openCentre({ locale, parks, sights, next, frame, centre, news }: Texts) {
  const walk = await openApp({ locale });
  await walk.tap(parks);
  await walk.page.getByRole('group', { name: sights }).getByRole('button', { name: next }).tap();
  await walk.tap(frame);
  await walk.tap(centre);
  await walk.sees(news);
  return walk;
}

test.each([english, arabic])('the news, the albums and the social feed ($locale)', async texts => {
  const { tap, sees, look, isAccessible, page } = await openCentre(texts);
  await look('landmark-news');
  await isAccessible();
  await tap(texts.more);
  await sees(texts.rest);
  await look('landmark-news-detail');
  await isAccessible();
  await tap(texts.back);

  await tap(texts.photos);
  const photos = page.locator('img[src*="/landmark/photos/"]').filter({ visible: true });
  // The album that comes first differs by language: the source contains "/frame-0" in English and
  // "/festival-0" in Arabic.
  await expect.poll(() => photos.first().getAttribute('src')).toContain(`/${texts.firstAlbum}-0`);
  await look('landmark-photos');
  await isAccessible();

  // The feed is opened a second time because it has to show its post again after having been left;
  // one picture of it is enough.
  for (const time of ['first', 'second']) {
    await tap(texts.social);
    await page.frameLocator('iframe').last().getByText(texts.post).waitFor();
    if (time === 'first') await look('landmark-social');
    await tap(texts.back);
  }
});

test.each([english, arabic])('a full month of events, one without any, and one that fails at first ($locale)', async texts => {
  const walk = await openCentre(texts);
  const { tap, sees, look, isAccessible, page } = walk;
  await tap(texts.events);
  // Nothing has been chosen yet, so the form has to ask for the month and not for events.
  await tap(texts.show);
  await sees(texts.wrong);
  await look('landmark-events-choice');

  await choose(walk, texts, 0);
  await sees(texts.event);
  await look('landmark-events');
  await isAccessible();
  const events = page.getByRole('heading', { level: 3 }).filter({ visible: true });
  // The list must not be complete at first. Below, each try of the poll scrolls to the last event
  // so far, which lets more of them appear until there are 25.
  expect(await events.count()).toBeLessThan(25);
  await expect
    .poll(async () => {
      await events.last().scrollIntoViewIfNeeded();
      return events.count();
    })
    .toBe(25);
  await tap(texts.back);

  await choose(walk, texts, 2);
  await sees(texts.none);
  await look('landmark-no-events');
  await tap(texts.back);

  await page.route('**/call/Varno_Frame.MF_CallRest_DemoEvent*', route => route.abort());
  await choose(walk, texts, 0);
  await sees(texts.failed);
  await look('landmark-events-failed');
  // The failure is told once on the whole screen, not once for every part that waits for the
  // events.
  expect(await page.getByText(texts.failed).filter({ visible: true }).count()).toBe(1);
  await page.unroute('**/call/Varno_Frame.MF_CallRest_DemoEvent*');
  await tap(texts.again);
  await sees(texts.event);
});

/** The events of this month, or of one so many months ahead. */
async function choose({ tap, page }: Walk, { year, month, show, half }: Texts, ahead: number) {
  // Year and month come from the same moved date, because the year can change on the way: two
  // months after November is January of the next year.
  const at = cityNow().add(ahead, 'month');
  for (const [field, choice] of [
    [year, String(at.year())],
    [month, months[at.month()]![half]],
  ] as const) {
    await page.getByRole('button', { name: field }).filter({ visible: true }).tap();
    await page.getByRole('radio', { name: choice }).tap();
  }
  await tap(show);
}
