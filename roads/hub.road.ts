/*
 * Tries three lookups that need no sign-in step here: the status of a request by its number, a
 * document by its number and code, and services by words or category. Each test opens its own app
 * and gives incomplete or wrong input before the input that succeeds. The first test covers both
 * languages in one session, while the others run once for each row of texts.
 */
import { expect, test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();

test('whoever has the number of a request sees how far it has come, and nothing about its owner', async () => {
  const { tap, type, sees, page, isAccessible } = await openApp();
  await tap(/Request status/);
  await tap('Show the status');
  await sees('Please enter the request number');
  await type('Request number', 'XX-1');
  await tap('Show the status');
  await sees('No Data found');
  await tap('OK');
  // The blanks around the number must not matter. An empty field and an unknown number got two
  // different messages before this.
  await type('Request number', ' 24-118204 ');
  await tap('Show the status');
  await sees('Bulky waste removal');
  await sees('In Progress');
  await isAccessible();
  // This check comes after the status is on the page; on a page still empty it would pass without
  // proving anything.
  expect(await page.locator('body').innerText()).not.toMatch(/Maryam|Marsa/);

  await tap('العربية');
  await tap(/حالة الطلب/);
  // The same number as above, 24-118204, in Arabic-Indic digits: both spellings must lead to one
  // request.
  await type('رقم الطلب', '٢٤-١١٨٢٠٤');
  await tap('عرض الحالة');
  await sees('إزالة النفايات الضخمة');
  await isAccessible();
});

// The texts are handed over by position, so a row must keep the order of the callback's
// parameters.
test.each([
  [
    'en',
    'Show as a list',
    /Document verification/,
    'Document number',
    'Verification code',
    'Verify',
    'Document ID and verification code is empty',
    'verification code is empty',
    'No records found.',
    'OK',
  ],
  [
    'ar',
    'عرض على شكل قائمة',
    /التحقق من الوثائق/,
    'رقم الوثيقة',
    'رمز التحقق',
    'تحقق',
    'معرف الوثيقة ورمز التحقق فارغين',
    'رمز التحقق فارغ',
    'لا يوجد سجلات.',
    'حسنا',
  ],
] as const)(
  'a document is shown to whoever knows its code (%s)',
  async (language, list, card, number, code, verify, nothing, half, wrong, read) => {
    const { page, tap, type, sees, isAccessible, look } = await openApp();
    if (language === 'ar') await tap('العربية');
    await tap(list);
    await tap(card);
    await tap(verify);
    await sees(nothing);
    await type(number, 'DOC-1001');
    await tap(verify);
    await sees(half);
    await isAccessible();
    // The wrong code has the digits of the right one in another order. Afterwards only the code is
    // typed again, as the document number stays in its field.
    await type(code, '1937');
    await tap(verify);
    await sees(wrong);
    await tap(read);
    await type(code, '7391');
    await tap(verify);
    await page.getByRole('heading', { name: 'DOC-1001' }).waitFor();
    // The heading alone doesn't mean that a page of the document is there, so the picture waits
    // for the first canvas too.
    await page.locator('canvas').first().waitFor();
    await look('document');
  },
);

test.each([
  [
    'en',
    'Show as a list',
    /The city, 24/,
    'Search',
    'Please enter a keyword or select a category',
    'In your own words',
    'dog',
    'Stray dogs',
    /^Or by category/,
    'Environment',
    'Air pollution',
  ],
  [
    'ar',
    'عرض على شكل قائمة',
    /المدينة على مدار الساعة/,
    'بحث',
    'رجاء أدخل الكلمة الرئيسية أو تحديد الفئة',
    'بكلماتك',
    'كلب',
    'كلاب ضالة',
    /^أو حسب الفئة/,
    'البيئة',
    'تلوث الهواء',
  ],
] as const)(
  'services are found by words or by their category, never by both (%s)',
  async (language, list, card, search, neither, field, word, found, category, chosen, listed) => {
    const { page, tap, type, sees, isAccessible, look } = await openApp({ latin: ['Varno 24/7'] });
    if (language === 'ar') await tap('العربية');
    await tap(list);
    await tap(card);
    await tap(search);
    await sees(neither);
    await isAccessible();
    await look('service-finder');
    await type(field, word);
    await tap(search);
    await sees(found);
    await page.goBack();
    await tap(category);
    // The search stays inside the dialog and wants the whole text, so the same word on the page
    // beneath can't be tapped instead.
    await page.getByRole('dialog').getByText(chosen, { exact: true }).tap();
    // The word searched for before must be gone once a category is chosen, otherwise the next
    // search would combine both.
    await expect.poll(() => page.getByRole('searchbox', { name: field }).inputValue()).toBe('');
    await tap(search);
    await sees(listed);
  },
);
