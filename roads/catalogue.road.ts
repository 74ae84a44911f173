/*
 * Walks through the list of services: a section is opened in both languages, and a guest keeps and
 * drops a favourite. Counts of visible buttons tell which sections are still folded.
 */
import { expect, test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();

test.each([
  ['en', 'Services', 'Show more services', 'Stray dogs', 'Lost pet', '1 working day'],
  ['ar', 'الخدمات', 'عرض المزيد من الخدمات', 'كلاب ضالة', 'حيوان أليف مفقود', 'يوم عمل واحد'],
])('one section opens to its full list while the others stay (%s)', async (language, services, more, first, later, time) => {
  const walk = await openApp();
  const { page, tap, sees, isAccessible, look } = walk;
  if (language === 'ar') await tap('العربية');
  await tap(services);
  await sees(first);
  await look('catalogue');
  const opening = page.getByRole('button', { name: more }).filter({ visible: true });
  const service = (name: string) => page.getByRole('button', { name }).filter({ visible: true });
  // Gives two counts: the sections still folded, and the visible buttons of one service. Opening
  // one of six leads from `[6, 0]` for a hidden service to `[5, 1]` for one in sight.
  const shown = async (name: string) => [await opening.count(), await service(name).count()];
  await expect.poll(() => shown(later)).toEqual([6, 0]);
  // The fifth section. A double tap must not open a second one with its other half: five have to
  // stay folded.
  await opening.nth(4).dblclick();
  await sees(later);
  expect(await service(later).textContent()).toContain(time);
  await expect.poll(() => shown(first)).toEqual([5, 1]);
  await isAccessible();
});

test('a guest keeps a favourite and opens it again from the dashboard and from the menu', async () => {
  const { tap, sees, look } = await openApp();
  await tap('Services');
  await tap(/^Stray dogs/);
  await tap('Keep as a favourite');
  await tap('OK');
  await tap('Dashboard');
  await tap('Stray dogs');
  await sees('Pets & Animals');
  await tap('More');
  await tap('Favourite services');
  await sees('Stray dogs');
  await look('favourites');
  await tap('Stray dogs');
  await sees('Pets & Animals');
  // The same button lets the favourite go again, so the list is empty afterwards.
  await tap('Keep as a favourite');
  await tap('OK');
  await tap('Back');
  await sees('No Favourite Service Available to Customize');
});
