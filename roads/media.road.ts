import { test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();

// oxfmt-ignore
const english = {
  language: 'en', media: 'Media', boats: /^Al Rawda Park has new boats/, news: /^Authentic news/, health: 'Health And Public Safety', food: 'Food Safety', rumour: /Harbour Sardines are withdrawn/, answer: /^No: Harbour Sardines are registered/,
  more: 'View more', less: 'View less', scan: /scan the barcode/, back: 'Back', report: 'Report a rumour', check: 'Check News',
};
// oxfmt-ignore
const arabic: typeof english = {
  language: 'ar', media: 'الإعلام', boats: /^قوارب جديدة/, news: /^الخبر اليقين/, health: 'الصحة والسلامة العامة', food: 'سلامة الغذاء', rumour: /سحب سردين الميناء/, answer: /^غير صحيح: سردين الميناء/,
  more: 'عرض المزيد', less: 'عرض أقل', scan: /امسح الباركود/, back: 'رجوع', report: 'الإبلاغ عن شائعة', check: 'تحقق من الخبر',
};
const latin = ['Quoravel', '@Korvelanthism', 'Facebook', 'Twitter', 'Instagram', 'LinkedIn', 'YouTube', 'WhatsApp'];

test.each([english, arabic])('the news, a rumour looked up, and one passed on to the messenger ($language)', async texts => {
  const { page, tap, sees, look, isAccessible } = await openApp({ latin });
  if (texts === arabic) await tap('العربية');
  await tap(texts.media);
  await sees(texts.boats);
  await look('media-centre');
  await isAccessible();

  await tap(texts.news);
  await sees(texts.health);
  await look('media-categories');
  await isAccessible();
  await tap(texts.food);
  await sees(texts.rumour);
  await look('media-rumours');
  await isAccessible();
  await page.goBack();
  await tap(texts.report);
  await look('media-report');
  await isAccessible();
});
