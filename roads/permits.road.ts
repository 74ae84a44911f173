/*
 * Looks up building permits as a builder would, by plot, project, building and application, and
 * checks how failures are told apart from empty results. The long test runs once per language from
 * one table of texts; the Arabic table has the type of the English one, so a missing entry is a
 * type error. It walks one continuous path, so the steps back between its parts have to match the
 * pages opened, or the next part starts on the wrong page.
 */
import { expect, test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();

// oxfmt-ignore
const english = {
  language: 'en', home: /^Building project status/, search: 'Search', required: 'This field is required.', read: 'OK', waits: 'What it waits for',
  plot: 'Plot number', noPlot: 'No Data Available for Parcel Number 999', status: /^Structure, 45%/, began: 'Project Work Start Date',
  all: /^View All Applications/, applications: /^Applications$/, latest: 'View Latest Application', noApplication: 'No Application Found.', approved: /^Approved/, draft: /^BP-410251/, noSubmissions: 'No submissions Found.',
  first: 'Submission 1 of 2', next: 'Next submission', second: 'Submission 2 of 2', review: 'Review', drawings: 'Corrected drawings', late: /^Late since/,
  clear: 'Clear: Plot number', project: 'or project number', tower: 'Creek Tower',
  building: 'Building', floor: '11th floor', finishing: 'Finishing', lifts: 'Lifts: yes', services: 'Services', fire: 'Fire: no',
  application: 'Application', number: 'Application number',
};
// oxfmt-ignore
const arabic: typeof english = {
  language: 'ar', home: /^حالة مشروع البناء/, search: 'بحث', required: 'هذا الحقل مطلوب', read: 'حسنا', waits: 'ما ينتظره الطلب',
  plot: 'رقم قطعة الأرض', noPlot: /لا تتوفر بيانات عن رقم قطعة الأرض/ as unknown as string, status: /^الهيكل، 45%/, began: 'تاريخ بدء عمل المشروع',
  all: /^عرض جميع الطلبات/, applications: /^طلبات الترخيص$/, latest: 'عرض أحدث طلب', noApplication: 'لم يتم العثور على أي طلب.', approved: /^موافق عليه/, draft: /^BP-410251/, noSubmissions: 'لم يتم العثور على أي عمليات تقديم.',
  first: 'التقديم 1 من 2', next: 'التقديم التالي', second: 'التقديم 2 من 2', review: 'المراجعة', drawings: 'المخططات المعدلة', late: /^متأخرة منذ/,
  clear: 'مسح: رقم قطعة الأرض', project: 'أو رقم المشروع', tower: 'برج الخور',
  building: 'مبنى', floor: 'الطابق الحادي عشر', finishing: 'التشطيب', lifts: 'المصاعد: نعم', services: 'الخدمات', fire: 'مكافحة الحريق: لا',
  application: 'طلب', number: 'رقم الطلب',
};

test.each([english, arabic])('a builder finds out what his permit waits for ($language)', async texts => {
  const { page, tap, type, sees, isAccessible, look } = await openApp();
  if (texts.language === 'ar') await tap('العربية');
  const back = () => page.goBack();
  // Taps the button at a place counted from zero among the visible ones of that name, since the
  // phases of a project repeat the same buttons.
  const tapNo = (name: string | RegExp, place: number) => page.getByRole('button', { name }).filter({ visible: true }).nth(place).tap();

  await tap(texts.home);
  // An empty search first, then a plot without data; the form has to stay usable after both.
  await tap(texts.search);
  await sees(texts.required);
  await look('permits-search');
  await isAccessible();
  await type(texts.plot, '999');
  await tap(texts.search);
  await sees(texts.noPlot);
  await tap(texts.read);

  // From a plot to the phases of its project: one has no application yet, another a draft.
  await type(texts.plot, '4662365');
  await tap(texts.search);
  await page.getByText('520118').waitFor();
  await look('permits-projects');
  await isAccessible();
  await tap(texts.status);
  await sees(texts.began);
  await look('permits-phases');
  await isAccessible();
  // The phase at place 3 has no application, so both ways into it have to say so and leave the
  // list where it is.
  for (const control of [texts.all, texts.latest]) {
    await tapNo(control, 3);
    await sees(texts.noApplication);
    await tap(texts.read);
  }
  await tapNo(texts.all, 2);
  // The draft has nothing submitted and answers with a message. After closing it, one step back
  // has to reach the phases.
  await tap(texts.draft);
  await sees(texts.noSubmissions);
  await tap(texts.read);
  await back();
  // The latest application of the phase at place 1 opens directly at its submissions, without a
  // list in between.
  await tapNo(texts.latest, 1);
  await sees(texts.first);
  await back();
  await tapNo(texts.all, 0);
  await sees(texts.approved);
  // Three steps: from the applications to the phases, then to the projects, then to the search
  // form.
  await back();
  await back();
  await back();

  // A project by its own number.
  await tap(texts.clear);
  await type(texts.project, '520133');
  await tap(texts.search);
  await sees(texts.tower);
  // The phase is found by its percentage, which is written alike in both languages.
  await tap(/80%/);
  await tapNo(texts.all, 2);
  await sees(texts.applications);
  await look('permits-applications');
  await isAccessible();
  await back();
  await back();
  await back();

  // A building floor by floor, by the former number of its plot.
  await tap(texts.building);
  // Spaces around and inside the number must not keep the plot from being found.
  await type(texts.plot, ' 345 0123 ');
  await tap(texts.search);
  await sees(texts.floor);
  await look('permits-floors');
  await tap(texts.finishing);
  // What is fitted on a floor is read from the accessible name of a picture. Floors can repeat the
  // same name, hence the first.
  await page.getByRole('img', { name: texts.lifts }).first().waitFor();
  await look('permits-finishing');
  await isAccessible();
  await page.getByRole('tab', { name: texts.services }).tap();
  await page.getByRole('img', { name: texts.fire }).first().waitFor();
  await look('permits-services');
  await back();

  // An application by its number, down to what it waits for.
  await tap(texts.application);
  // A number that no application has comes first; the good one is then typed without its letters,
  // and 410233 has to find BP-410233.
  await type(texts.number, 'BP-000000');
  await tap(texts.search);
  await sees(texts.noApplication);
  await tap(texts.read);
  await type(texts.number, '410233');
  await tap(texts.search);
  await tap(/^BP-410233/);
  await sees(texts.waits);
  await look('permits-first-submission');
  await tap(texts.next);
  await sees(texts.second);
  await tap(texts.review);
  await sees(texts.late);
  // Exactly two visible mentions are expected; polling gives them time to appear after the review
  // is opened.
  await expect.poll(() => page.getByText(texts.drawings).filter({ visible: true }).count()).toBe(2);
  await look('permits-submission');
  await isAccessible();
});

test('what fails is told as that, never as nothing found, and the other views of a building stay', async () => {
  const { page, tap, type, sees } = await openApp();
  // Breaks one action of the server by its name, while the others go on working; the next helper
  // lifts the block with the same pattern.
  const failing = (action: string) => page.route(`**/call/Varno_BPS.${action}`, call => call.abort());
  const working = (action: string) => page.unroute(`**/call/Varno_BPS.${action}`);
  await tap(english.home);
  await tap('Building');
  await type('or project number', '520118');
  await failing('ACT_GetBuildingREST');
  await tap('Search');
  // A broken connection must read as a service that is unavailable, not as a building that doesn't
  // exist.
  await sees(/^Service unavailable/);
  await tap('OK');
  await working('ACT_GetBuildingREST');
  // This time the building itself loads and just its finishing fails, so the search succeeds and
  // the floors are shown.
  await failing('ACT_MFgetFloorFinishing');
  await tap('Search');
  await sees('Concrete');
  await page.getByRole('tab', { name: 'Finishing' }).first().tap();
  await sees('This didn’t load');
  // Going to the floors and back shows that the failure stays within its own tab: the floors keep
  // their content and the finishing still tells of the error.
  await page.getByRole('tab', { name: 'Floors' }).first().tap();
  await sees('Concrete');
  await page.getByRole('tab', { name: 'Finishing' }).first().tap();
  await sees('This didn’t load');
  // The block has to be lifted before the retry, which then loads the finishing without a new
  // search.
  await working('ACT_MFgetFloorFinishing');
  await tap('Try again');
  await page.getByRole('img', { name: 'Plaster: no' }).first().waitFor();
});
