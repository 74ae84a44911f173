/*
 * Follows the media centre from its news to the rumours and on to the messenger, once in each
 * language. The news call fails at first, to show that the links beside it work without it and
 * that it can be asked for again. What leads out of the app is checked by the address of the
 * window it opens, which the helper opened reads and closes again.
 */
import { expect, test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();

// oxfmt-ignore
const english = {
  language: 'en', media: 'Media', failed: 'This didn’t load', again: 'Try again', boats: /Al Rawda Park has new boats/, like: 'Like', news: /^Authentic news/, health: 'Health And Public Safety', food: 'Food Safety', rumour: /Harbour Sardines are withdrawn/, answer: /^No: Harbour Sardines are registered/,
  more: 'View more', less: 'View less', scan: /scan the barcode/, back: 'Back', report: 'Report a rumour', check: 'Check News',
};
// oxfmt-ignore
const arabic: typeof english = {
  language: 'ar', media: 'الإعلام', failed: 'تعذر التحميل', again: 'حاول مرة أخرى', boats: /قوارب جديدة/, like: 'إعجاب', news: /^الخبر اليقين/, health: 'الصحة والسلامة العامة', food: 'سلامة الغذاء', rumour: /سحب سردين الميناء/, answer: /^غير صحيح: سردين الميناء/,
  more: 'عرض المزيد', less: 'عرض أقل', scan: /امسح الباركود/, back: 'رجوع', report: 'الإبلاغ عن شائعة', check: 'تحقق من الخبر',
};

test.each([english, arabic])('the news, a rumour looked up, and one passed on to the messenger ($language)', async texts => {
  const { page, tap, sees, look, isAccessible } = await openApp();
  if (texts === arabic) await tap('العربية');
  // Waits for the popup from before the tap, so that a quick one isn't missed, and reads its
  // address only after loading, since a new window can start out blank. Closing it leaves the app
  // in front for the next step.
  const opened = async (name: string | RegExp) => {
    const [outside] = await Promise.all([page.waitForEvent('popup'), page.getByRole('button', { name }).first().tap()]);
    await outside.waitForLoadState();
    const address = outside.url();
    await outside.close();
    return address;
  };

  // The rest of the media centre doesn't wait for its news.
  await page.route('**/SmartCommunity.GetTwitter_NewsEvents', call => call.abort());
  await tap(texts.media);
  await sees(texts.failed);
  await look('media-without-news');
  expect(await opened('YouTube')).toMatch(/youtube$/);
  // Has to come before the tap on Try again, or the repeated call would fail too.
  await page.unroute('**/SmartCommunity.GetTwitter_NewsEvents');
  await tap(texts.again);
  await sees(texts.boats);
  await look('media-centre');
  await isAccessible();
  expect(await opened(texts.boats)).toMatch(/status\/1731$/);
  expect(await opened(texts.like)).toMatch(/intent\/favorite\?tweet_id=1731$/);

  await tap(texts.news);
  await sees(texts.health);
  await look('media-categories');
  await isAccessible();
  await tap(texts.food);
  await sees(texts.rumour);
  await sees(texts.answer);
  await look('media-rumours');
  await isAccessible();
  await page.getByRole('button', { name: texts.more }).first().tap();
  await sees(texts.scan);
  await tap(texts.less);
  // View less takes the longer text off the page again, so none of it may be left to find.
  await expect.poll(() => page.getByText(texts.scan).count()).toBe(0);
  await tap(texts.back);

  await tap(texts.report);
  await look('media-report');
  await isAccessible();
  expect(await opened(texts.check)).toMatch(/messenger\/send\?phone=971510002480$/);
});
