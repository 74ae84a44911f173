/*
 * Follows a visitor through the pages of one beach park: its places, events, tours, information
 * and lost property. Each walk opens the app anew and goes in by the same helper, which leaves it
 * on the page with the title it was given. Counts and headings are read only after an awaited text
 * has shown that the list is there, because such reading doesn't wait by itself.
 */
import { expect, test } from 'vitest';
import { inDays } from '../src/common/days';
import { openApp, prepareWalks, type Walk } from './road';

prepareWalks();

/** A visitor goes to the beach park's own page, and on from there. */
async function enter(
  { tap, sees }: Walk,
  door: RegExp,
  title: string,
  [parks, park] = ['Parks', /^Al Sorvel Beach Park/] as [string, RegExp],
) {
  // The two names default to the English ones; a walk in another language passes its own pair, as
  // the one about lost things does.
  await tap(parks);
  await tap(park);
  await tap(door);
  await sees(title);
}

test('each choice shows its places, and the way there leads back to the same list', async () => {
  const walk = await openApp();
  const { tap, sees, page, isAccessible, look } = walk;
  await enter(walk, /^Find a place/, 'Places to be');
  await sees('Chalet 01');
  await sees('1500.00');
  await look('places');
  await isAccessible();
  await page.getByRole('button', { name: 'What are you looking for?' }).first().click();
  await page.getByRole('radio', { name: 'Cafés' }).click();
  await sees('Mango Kiosk');
  // Counted only now that a café is in sight. Hidden text is left out, since the chalet may still
  // be somewhere in the page.
  expect(await page.getByText('Chalet 01').filter({ visible: true }).count()).toBe(0);
  await page.getByRole('button', { name: 'Navigate' }).first().click();
  await sees('Navigation');
  await tap('Back');
  await sees('Mango Kiosk');
});

test('today’s event comes first, a past one is gone', async () => {
  const walk = await openApp();
  await enter(walk, /^Events/, 'Event Calendar');
  await walk.sees('Sunset Yoga');
  await walk.look('events');
  // Headings come in the order of the page, the title of the section before its events, so the
  // second one has to be today's.
  const names = await walk.page.getByRole('heading', { level: 2 }).filter({ visible: true }).allTextContents();
  expect(names.slice(0, 2)).toEqual(['Don’t miss', 'Sunset Yoga']);
  expect(names).not.toContain('Kite Day');
});

test('a tour, and what the park says of itself', async () => {
  const walk = await openApp();
  const { tap, sees, page, look } = walk;
  await enter(walk, /^Tours/, 'Take Tour');
  await sees('Pelican Café');
  await look('tour');
  await page.getByRole('radio', { name: 'Smart' }).click();
  await sees('Solar Charging Point');
  await tap('Back');
  await tap(/^Information/);
  await sees('When we are open');
  await sees('07:00 to 22:00');
  for (const [choice, text] of [
    ['Entry', '20.00 AED'],
    ['Pool', '25.00 AED'],
    ['Contacts', '+97140001020'],
  ] as const) {
    await page.getByRole('radio', { name: choice }).click();
    await sees(text);
  }
  await look('information');
});

test('something lost is reported, wrong first, and stands in the list', async () => {
  // The locale alone puts the app into Arabic; no language button is tapped.
  const walk = await openApp({ locale: 'ar-AE' });
  const { tap, type, sees, page, look } = walk;
  await enter(walk, /^معلومات/, 'ساعات العمل', ['الحدائق', /^حديقة شاطئ السورفيل/]);
  await page.getByRole('radio', { name: 'المفقودات والمعثورات' }).click();
  await tap('الإبلاغ عن غرض مفقود');
  await tap('إرسال');
  await sees('هذا الحقل مطلوب');
  await look('lost');
  // The quotation marks have to come back unchanged in the list at the end.
  await type('وصف الغرض', 'سترة حمراء "صغيرة"');
  await type('المكان في الحديقة', 'ملعب الدلفين');
  // Tomorrow is refused, as nothing can have been lost then. The other fields have to keep their
  // contents, for only the date is typed again.
  await type('التاريخ', inDays(1));
  await tap(/^الوقت/);
  await page.getByRole('radio', { name: '14:30' }).tap();
  await type('اسمك', 'سارة');
  await type('رقم هاتفك', '971510004567');
  await tap('إرسال');
  await sees('هذا اليوم لم يأت بعد.');
  await type('التاريخ', '2026-12-01');
  await tap('إرسال');
  await sees('تم الإبلاغ عن العنصر بالمعرف 41.');
  await tap('حسنا');
  await tap('عرض البلاغات');
  await sees('سترة حمراء "صغيرة"');
  await look('lost-found');
});
