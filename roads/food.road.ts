/*
 * Walks through looking up and reporting products, the map of restaurant grades and the inspection
 * reports, as a person with a phone would. The product walks run once for each of two tables of
 * texts with the same keys, so that one list of steps serves both languages. Failures are staged
 * by intercepting calls of the page: some are cut off, others reach the server and have their
 * answer lost or changed. Each staging has to stand before the tap that sends the call, and its
 * number of times decides when calls get through again.
 */
import type { Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { seeing } from './camera';
import { addPhoto } from './photo';
import { loseAnswer, openApp, outbox, prepareWalks, tapTwice } from './road';

/**
 * The camera shows this barcode wherever a walk scans. The food register knows it as the oats, the
 * other register doesn't know it, and the mail at the end of that walk has to name it.
 */
const oats = '0412345000179';
prepareWalks({ args: seeing(oats, 'EAN13') });
/**
 * The report walk expects these coordinates as text, 25.265, 55.3116, so both have to change
 * together.
 */
const phone = {
  permissions: ['camera', 'geolocation'],
  geolocation: { latitude: 25.265, longitude: 55.3116 },
  latin: ['Belvori'],
};

// oxfmt-ignore
const english = {
  language: 'en', list: 'Show as a list', food: /^Food product inquiry/, products: /^Product registration/, scan: 'Scan the barcode', number: 'or type its number', search: 'Search', digits: 'Please enter the digits below the lines.',
  registered: 'Registered', honey: 'Desert Bloom Honey', hives: 'Ghaf Hives', from: 'United Arab Emirates', again: 'Check another product', name: 'Name', productName: 'Name of the product', word: 'honey', other: 'Mountain Sidr Honey', letter: 'Please use letters and digits, with a letter first.',
  oats: 'Northern Oats', unknown: 'This Product is not registered', unknownThere: 'This Product is not registered in Belvori system.', report: 'Report', submit: 'Submit', required: 'This field is required.', photo: ['Add a photo', 'Choose from Library...'], needsPhoto: 'Please add a photo of the product.', shop: 'Name of the shop', change: 'Change', ok: 'Ok',
  mobile: 'Mobile number', email: 'E-mail address', sent: 'Your Reference Number is :', read: 'OK', notAvailable: 'Product information not available.', noData: 'No Data Available.', back: 'Back', category: /^Category/, none: 'None of these', choose: 'A category has to be selected', cosmetics: 'Cosmetics and perfume', where: 'Where the shop is', done: 'Data submitted successfully',
  soap: 'Jasmine Hand Soap', soapWord: 'soap',
};
// oxfmt-ignore
const arabic: typeof english = {
  language: 'ar', list: 'عرض على شكل قائمة', food: /^الاستعلام عن منتج غذائي/, products: /^تسجيل المنتجات/, scan: 'مسح الباركود', number: 'أو أدخل رقمه', search: 'بحث', digits: 'يرجى إدخال الأرقام الموجودة أسفل الخطوط.',
  registered: 'مسجل', honey: 'عسل زهرة الصحراء', hives: 'خلايا الغاف', from: 'الإمارات العربية المتحدة', again: 'التحقق من منتج آخر', name: 'الاسم', productName: 'اسم المنتج', word: 'عسل', other: 'عسل سدر الجبال', letter: 'يرجى استخدام الأحرف والأرقام فقط، بدءًا بحرف.',
  oats: 'شوفان الشمال', unknown: 'المنتج غير مسجل', unknownThere: 'هذا المنتج غير مسجل في نظام Belvori.', report: 'الإبلاغ', submit: 'إرسال', required: 'هذا الحقل مطلوب', photo: ['إضافة صورة', 'الاختيار من المكتبة...'], needsPhoto: 'يرجى إضافة صورة للمنتج.', shop: 'اسم المتجر', change: 'تعديل', ok: 'نعم',
  mobile: 'رقم الهاتف المحمول', email: 'البريد الإلكتروني', sent: 'الرقم المرجعي :', read: 'حسنا', notAvailable: 'معلومات المنتج غير متوفرة.', noData: 'لا توجد بيانات.', back: 'العودة', category: /^الفئة/, none: 'لا ينطبق', choose: 'يجب تحديد الفئة.', cosmetics: 'مستحضرات التجميل والعطور', where: 'موقع المتجر', done: 'تم تقديم البيانات بنجاح',
  soap: 'صابون اليدين بالياسمين', soapWord: 'صابون',
};

// The app starts in English, so only the Arabic run switches first. One form is used in three
// ways, and each way back has to leave it ready for the next.
test.each([english, arabic])('food is looked up by barcode, by name and with the camera ($language)', async texts => {
  const { page, tap, type, sees, isAccessible, look } = await openApp(phone);
  if (texts === arabic) await tap('العربية');
  await tap(texts.food);
  // A letter among the digits brings up the hint instead of a product.
  await type(texts.number, '12a');
  await tap(texts.search);
  await sees(texts.digits);
  await isAccessible();
  await look('food-search');
  // Blanks, as printed beneath a barcode, must not matter: this has to be found like
  // 2901004000172.
  await type(texts.number, '2 901004 000172');
  await tap(texts.search);
  for (const told of [texts.registered, texts.honey, texts.hives, texts.from]) await sees(told);
  await isAccessible();
  await look('food-registered');

  await tapTwice(page.getByRole('button', { name: texts.again })); // the same search doesn't begin again
  await tap(texts.name);
  // A name may hold digits but not begin with one, so this gets the hint, while Date Biscuit 2
  // passes in the report below.
  await type(texts.productName, '7up');
  await tap(texts.search);
  await sees(texts.letter);
  // One word of a name is enough: honey has to bring up Mountain Sidr Honey.
  await type(texts.productName, texts.word);
  await tap(texts.search);
  await sees(texts.other);
  await look('food-by-name');

  await tap(texts.again);
  await tap(/^(Barcode|الباركود)$/);
  // The number of the first search must be gone. The value is polled because the form may need a
  // moment to change back to this field.
  await expect.poll(() => page.getByRole('textbox', { name: texts.number }).inputValue()).toBe('');
  // A scan needs no tap on the search button: the product follows from the code that the camera
  // reads.
  await tap(texts.scan);
  await sees(texts.oats);
  await page.goBack(); // the camera has closed
  await page.getByRole('textbox', { name: texts.number }).waitFor();
});

test.each([english, arabic])('food that isn’t registered is reported with a photo and its place ($language)', async texts => {
  const walk = await openApp(phone);
  const { page, tap, type, sees, isAccessible, look } = walk;
  if (texts === arabic) await tap('العربية');
  await tap(texts.food);
  await type(texts.number, '2909999000115');
  await tap(texts.search);
  await sees(texts.unknown);
  await isAccessible();
  await look('food-not-registered');
  // Only the first lookup of an address fails, so the report falls back on the bare coordinates.
  // The lookup after the map has been moved gets through, and the place then ends in a name.
  await page.route('**/maps/api/geocode/**', call => call.abort(), { times: 1 });
  await tap(texts.report);
  await sees('25.265, 55.3116'); // its address didn’t come
  // Sent empty on purpose: the missing photo and the missing fields have to be told together.
  await tap(texts.submit);
  await sees(texts.needsPhoto);
  await sees(texts.required);
  await isAccessible();
  await look('food-report');

  await tap(texts.change);
  // The map has to be there before the mouse button goes down, or the drag would begin on nothing.
  await page.getByRole('application').last().waitFor();
  await page.mouse.move(200, 400);
  await page.mouse.down();
  // Five steps lead from 200, 400 to 120, 300, so the map gets a drag of 80 pixels to the left and
  // 100 up instead of a single jump.
  await page.mouse.move(120, 300, { steps: 5 });
  await page.mouse.up();
  await look('food-place');
  await tap(texts.ok);
  await sees(/- (Varno|فارنو)$/);

  await type(texts.productName, 'Date Biscuit 2');
  await type(texts.shop, 'Caravan Market');
  await type(texts.mobile, '971510004567');
  // The texts type the photo as a list of strings of any length, while the helper is given a pair,
  // hence the cast.
  await addPhoto(walk, texts.photo as [string, string]);
  // The button that removes the photo shows that the form holds it; a report sent earlier could
  // still lack it.
  await page.getByRole('button', { name: /^(Remove the photo|إزالة الصورة)$/ }).waitFor();

  // The register says nothing at first: all that was typed is still there.
  const silent = async (call: Route) => {
    // The call does reach the server, and only the value in its answer becomes null. The app has
    // to take this for a failure, although the status stays as the server sent it.
    const response = await call.fetch();
    await call.fulfill({ response, json: { ...(await response.json()), value: null } });
  };
  await page.route('**/FoodServices.FoodReportAPI', silent, { times: 1 });
  await tap(texts.submit);
  await sees(/^(Please try again later.|يرجى المحاولة مرة أخرى لاحقًا.)$/);
  await tap(texts.read);

  // Its answer gets lost, also when the app asks again: the second report keeps the number of the first.
  const answers: string[] = [];
  // Two calls lose their answer, the one from the tap and the app's own repeat, so the next tap
  // gets through. The lost answers are kept for comparison, and void drops the new length that
  // push returns.
  await page.route('**/FoodServices.FoodReportAPI', async call => void answers.push(await loseAnswer(call)), { times: 2 });
  await tap(texts.submit);
  await sees(/^(Service unavailable|الخدمة غير متوفرة)/);
  await tap(texts.read);
  await tap(texts.submit);
  await sees(texts.sent);
  // Takes the number out of the first lost answer, a 1 and three digits in quotation marks, such
  // as 1042. The page has to show this same number after the last tap, so the repeated report must
  // be recognised as the first one.
  const number = /"(1\d{3})"/.exec(answers[0]!)![1]!;
  await sees(new RegExp(number));
  await tap(texts.read);
  await page.getByRole('textbox', { name: texts.number }).waitFor();
});

// Unlike the report of food, this one is checked at its far end, in the mail that has gone out.
test.each([english, arabic])('a product that the other register doesn’t know is reported by mail ($language)', async texts => {
  const walk = await openApp(phone);
  const { page, tap, type, sees, isAccessible, look } = walk;
  if (texts === arabic) await tap('العربية');
  await tap(texts.list);
  await tap(texts.products);
  await look('product-search');
  await type(texts.number, '2901007000117');
  await tap(texts.search);
  await sees(texts.soap);
  await tap(texts.again);
  await tap(texts.name);
  // A name that finds nothing brings up a notice, which has to be closed before the next word is
  // typed.
  await type(texts.productName, 'Glow');
  await tap(texts.search);
  await sees(texts.noData);
  await tap(texts.read);
  await type(texts.productName, texts.soapWord);
  await tap(texts.search);
  await sees(texts.soap);
  await tap(texts.again);

  await tap(/^(Barcode|الباركود)$/);
  // The camera shows the oats again, which this register lacks: first comes a notice, then the
  // page that offers the report.
  await tap(texts.scan);
  await sees(texts.notAvailable);
  await tap(texts.read);
  await sees(texts.unknownThere);
  await isAccessible();
  await look('product-not-registered');
  await tap(texts.report);
  await tap(texts.category);
  // This entry counts as no choice, so the app objects and the list has to be opened again. The
  // lookup stays within the dialog, since the same words may stand in the page behind it.
  await page.getByRole('dialog').getByText(texts.none, { exact: true }).tap();
  await sees(texts.choose);
  await tap(texts.read);
  await tap(texts.category);
  await page.getByRole('dialog').getByText(texts.cosmetics, { exact: true }).tap();
  await type(texts.productName, `Glow Cream ${texts.language}`);
  // The markup is meant for the mail, where it has to arrive escaped, as plain text.
  await type(texts.shop, 'Waha <b>Mall</b>');
  await type(texts.where, 'Al Waha 2');
  // The local way of writing is turned into the long form: the first 0 and the blanks go and 971
  // comes in front, so the mail says 971501234567.
  await type(texts.mobile, '050 123 4567');
  await addPhoto(walk, texts.photo as [string, string]);
  // The e-mail address is still empty, and that alone holds the report back: once it is typed, the
  // same form goes through.
  await tap(texts.submit);
  await sees(texts.required);
  await type(texts.email, 'sara@example.com');
  await look('product-report');
  await tap(texts.submit);
  await sees(texts.done);
  await tap(texts.read);
  await page.getByRole('heading', { name: 'Belvori' }).filter({ visible: true }).waitFor();
  await look('belvori-home');
  await page.goBack(); // the search that led to the report has made room
  await page.getByRole('button', { name: texts.food }).waitFor();

  // The outbox may hold mails of other walks, so the one with this run's product name is picked.
  // The language at the end of that name keeps the two runs apart.
  const mail = (await outbox()).split('<article>').find(sent => sent.includes(`Glow Cream ${texts.language}`))!;
  // The category and the labels are English in both runs, also when the report was filled in on
  // Arabic pages.
  for (const part of [
    'products@city.example',
    `Report item not available: ${oats}`,
    'Category: Cosmetics and perfume',
    'Mobile: 971501234567',
    'photo.png',
  ])
    expect(mail).toContain(part);
  expect(mail).toContain('Waha &lt;b&gt;Mall&lt;/b&gt;');
});

/** A phone that finds its position once and no more, as in a cellar. */
function tellsWhereOnce() {
  // The browser's own method is kept, because the first call still goes through it, with the
  // object it belongs to. That call then puts in a second replacement, which fails at once and
  // leaves the first answer, still under way, alone.
  const find = Geolocation.prototype.getCurrentPosition;
  Geolocation.prototype.getCurrentPosition = function (found, fail) {
    find.call(this, found, fail);
    Geolocation.prototype.getCurrentPosition = (_, fail) => fail?.({ message: 'No position' } as GeolocationPositionError);
  };
}

test.each([
  ['en', /^Food establishments/, /Jasmine Kitchen/, 'Grade C: Acceptable', 'Back to the map'],
  ['ar', /^المنشآت الغذائية/, /مطبخ الياسمين/, 'الدرجة C: مقبول', 'العودة إلى الخريطة'],
] as const)('the map shows the grades of restaurants, and a tap what they mean (%s)', async (language, card, kitchen, grade, back) => {
  // Any later request for the position fails, so the map has to come back from the restaurant's
  // page with what it learned the first time.
  const { page, tap, sees, isAccessible, look } = await openApp({ ...phone, script: tellsWhereOnce });
  if (language === 'ar') await tap('العربية');
  await tap(card);
  const marker = page.getByRole('button', { name: kitchen });
  await marker.waitFor();
  await isAccessible();
  await look('establishments');
  await marker.tap();
  await sees(grade);
  await isAccessible();
  await look('establishment');
  await tap(back);
  await marker.waitFor();
});

test('restaurants whose marks would hide each other are one mark, which a tap takes apart', async () => {
  const { tap, sees } = await openApp({ ...phone, geolocation: { latitude: 25.33, longitude: 55.41 } });
  await tap(/^Food establishments/);
  // Three restaurants near this position share one mark, named by their number. The tap has to
  // spread them far enough for one to be tapped by its own name.
  await tap('Places: 3');
  await tap(/^Orchard Juice/);
  await sees('Grade F: Not acceptable');
});

test('without a position there is no map of restaurants, and no report of food', async () => {
  const { page, tap, type, sees } = await openApp({ permissions: [] });
  const needed = 'App requires GPS Location to be enabled within Mobile Settings';
  await tap(/^Food establishments/);
  await sees(needed);
  await tap('OK');
  await tap(/^Food product inquiry/);
  await type('or type its number', '6291000000999');
  await tap('Search');
  await tap('Report');
  await sees(needed);
  await tap('OK');
  // The refusal leaves the person on the result, where the report can be tried again.
  await page.getByRole('button', { name: 'Report' }).waitFor();
});

test('whoever owns a restaurant reads what its inspections have found', async () => {
  // This phone is the browser context and hides the settings of the same name above.
  const { page, phone, tap, signIn, isAccessible, look } = await openApp();
  await signIn('bassam.haddad');
  await tap('Dashboard');
  await tap('My inspection reports');
  const reports = page.getByRole('button', { name: 'Saffron Table' });
  await expect.poll(() => reports.count()).toBe(4);
  await isAccessible();
  await look('inspections');
  // The wait starts together with the tap, so the request can't slip by, and it listens on the
  // whole context, which also hears a page that the tap opens. The address is then fetched outside
  // the browser and has to give a PDF there too.
  const [asked] = await Promise.all([phone.waitForEvent('request', request => request.url().includes('/food/')), reports.first().tap()]);
  expect(await (await fetch(asked.url())).text()).toMatch(/^%PDF/);

  await tap('العربية');
  await tap('لوحتي');
  await tap('تقارير التفتيش');
  await page.getByRole('button', { name: /جيد.*مائدة الزعفران/ }).waitFor();
  await isAccessible();
});

test('nobody takes a failed call for having no inspection reports', async () => {
  const { page, tap, signIn, sees } = await openApp();
  await signIn('maryam.alhashimi');
  await tap('Dashboard');
  // The first call and the app's own repeat are cut off. The second tap gets a true answer with no
  // reports in it, and the two cases must not read alike.
  await page.route('**/FoodServices.MF_GetInspectionReports', call => call.abort(), { times: 2 });
  await tap('My inspection reports');
  await sees('Service unavailable.');
  await tap('OK');
  await tap('My inspection reports');
  await sees('No inspection report found for your license.');
});
