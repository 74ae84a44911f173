/*
 * Walks through the land plots service in a browser, as a guest, as a password user, as an owner
 * and as somebody who isn't one. The helpers at the top sign in, find a plot and pay, and hand on
 * a walk together with a function that picks the English or the Arabic wording. The tests go from
 * one screen to the next in a fixed order, so each step relies on where the last one ended. Server
 * modules are read and once changed directly, to compare what the app shows with what the server
 * holds. Lost requests are staged by catching them in the browser.
 */
import { expect, test } from 'vitest';
import { idOf } from '../server/accounts/residents';
import { createPdf } from '../server/documents/pdf';
import { sitePlansOf } from '../server/plots/sitePlans';
import { payAtGateway } from './paying';
import { loseAnswer, openApp, prepareWalks, tapTwice, type Walk } from './road';
import { languages, sayIn, type Language, type Say } from './saying';

prepareWalks();

/**
 * The sign-in comes before the change of language, so it always meets the English screens. Without
 * a user the walk goes on as a guest.
 */
async function open(language: Language, user?: string) {
  const say = sayIn(language);
  const walk = await openApp({ latin: ['Zenmorida', 'Varno eGovernment'] });
  if (user) await walk.signIn(user);
  if (language === 'Arabic') await walk.tap('العربية');
  else if (user) await walk.tap('Home');
  // The patterns match only the beginning, as the button's name may go on after these words.
  await walk.tap(say(/^Land plots/, /^قطع الأراضي/));
  return { ...walk, say };
}
/**
 * Waits for a message and closes it, so that the next step can reach the screen beneath.
 */
async function answer({ sees, tap }: Walk, say: Say, message: string) {
  await sees(message);
  await tap(say('OK', 'حسنا'));
}
/** Finds a plot by its number and confirms it on the map. */
async function find({ page, type, tap, sees, say }: Walk & { say: Say }, plot: string) {
  await type(say('Plot number', 'رقم قطعة الأرض'), plot);
  await tap(say('Show on the map', 'عرض على الخريطة'));
  await sees(say('View the location and Confirm', 'الاطلاع على الموقع والتأكيد'));
  // Confirms with two quick taps; the callers go on as after a single one.
  await tapTwice(page.getByRole('button', { name: say('Confirm', 'تأكيد') }));
}

/** From the voucher to the paper: the list of site plans outlives the payment, and knows of it. */
async function payAndOpen(walk: Walk & { say: Say }, stillToPay: number) {
  const { page, tap, tapFirst, sees, look, say } = walk;
  await payAtGateway(walk, say);
  await tap(say('Back', 'رجوع'));
  // Covered screens stay in the page, so only visible buttons are counted. The locator is looked
  // up anew at each poll.
  const others = page.getByRole('button', { name: say('Pay', 'دفع') }).filter({ visible: true });
  await expect.poll(() => others.count()).toBe(stillToPay);
  await sees(say('Issued', 'تم الإصدار'));
  await tapFirst(say('Open', 'فتح'));
  // The paper is shown as images whose names end in the page number; the first match is taken
  // because 11 would end in 1 as well.
  await page.getByRole('img', { name: /1$/ }).first().waitFor();
  await look('plan');
  await tap(say('Back', 'رجوع'));
}

test.each(languages)('a guest sees everything that stands behind a plot (%s)', async language => {
  const walk = await open(language);
  const { page, tap, type, sees, look, isAccessible, say } = walk;
  const search = say('Show on the map', 'عرض على الخريطة');
  const back = say('Back', 'رجوع');
  // Blanks alone count as no number, so the search has to ask for one.
  await type(say('Plot number', 'رقم قطعة الأرض'), '   ');
  await tap(search);
  await sees(say('Plot Number is Mandatory', 'رقم قطعة الأرض إلزامي'));
  await look('search');
  await isAccessible();

  // The first two requests for the areas fail and later ones get through, so the list can first be
  // missing and then come with "Try again". This has to be set before the tab that needs the areas
  // is opened.
  await page.route('**/Zenmorida.GetAreas', lost => lost.abort(), { times: 2 });
  await tap(say('Title deed', 'سند الملكية'));
  // A land number without its area isn't enough, and the search says so before the area is chosen.
  await type(say('Land number', 'رقم الأرض'), '162');
  await tap(search);
  await answer(walk, say, say('Please Select valid Area and Provide Valid Land Number', 'يرجى تحديد منطقة صحيحة وتقديم رقم أرض صحيح'));
  await tap(say(/^Area/, /^المنطقة/));
  await look('no-areas');
  await tap(say('Try again', 'حاول مرة أخرى'));
  // Part of the name in small letters has to find "Al Warsha 2".
  await type(say('Search', 'بحث'), say('warsha', 'الورشة'));
  await page.getByRole('radio', { name: say('Al Warsha 2', 'الورشة الثانية') }).click();
  await look('deed');
  // The map's script is lost twice in the same manner; the page in the frame then offers its own
  // "Try again".
  await page.route('**/leaflet.js', lost => lost.abort(), { times: 2 });
  await tap(search);
  const map = page.frameLocator('iframe');
  await map.getByText(say('The map didn’t come.', 'تعذر تحميل الخريطة.')).waitFor();
  await look('no-map');
  await map.getByRole('button', { name: say('Try again', 'حاول مرة أخرى') }).tap();
  await map.getByRole('button', { name: say('Zoom in', 'تكبير') }).waitFor();
  // Land 162 in the chosen area is plot 3740162, which the map names.
  await map.getByText('3740162').waitFor();
  await look('map');
  await tap(back);

  await tap(say('Geo-address', 'العنوان الجغرافي'));
  await type(say('Geo-address', 'العنوان الجغرافي'), '1000000000');
  await tap(search);
  await sees(say('Please enter the valid Tolvar Number', 'يرجى إدخال عنوان جغرافي صحيح'));
  await look('geo-address');

  await tap(say('Plot number', 'رقم قطعة الأرض'));
  // A number without a plot isn't refused in the form; the map opens and names it.
  await type(say('Plot number', 'رقم قطعة الأرض'), '999');
  await tap(search);
  await page.frameLocator('iframe').getByText('999').waitFor();
  await look('no-plot');
  await tap(back);
  // Blanks around and within the number don't matter: this finds plot 3730162.
  await find(walk, ' 373 0162 ');
  await look('options');
  await isAccessible();

  await tap(say(/^Plot regulation/, /^نظام الأرض/));
  await sees(say('Workshops and warehouses', 'ورش ومستودعات'));
  await sees('4,870');
  await look('regulation');
  await tap(back);
  await tap(say(/^Building violations/, /^مخالفات البناء/));
  await tap(say('Building waste on the street', 'مخلفات بناء في الشارع'));
  await sees('PV-3021');
  await look('violations');
  await isAccessible();
  await tap(back);
  await tap(say(/^Land activities/, /^أنشطة الأرض/));
  await sees('452001');
  await look('activities');
  // Capital letters must not matter to the search in English.
  await type(say('Search the activities', 'البحث في الأنشطة'), say('WOOD', 'أخشاب'));
  await page.keyboard.press('Enter');
  // The row was on the screen before the search, so its going shows that the filter has worked;
  // the row that stays is looked for afterwards.
  await expect.poll(() => page.getByText('452001').filter({ visible: true }).count()).toBe(0);
  await sees('161003');
  await isAccessible();
  await tap(say('Ask us', 'اسألنا'));
  // A guest may read the activities, but asking about them needs a UAE Pass sign-in.
  await answer(
    walk,
    say,
    say('You need to be loggedIn as verified UAE Pass user to access this.', 'يرجى تسجيل الدخول بالهوية الرقمية لاستخدام هذه الخدمة.'),
  );
});

// A password isn't enough for these three services. Each refusal leaves the list of services open,
// so the loop can tap the next one.
test('who signs in by name and password has no site plans, but is told for whom they are', async () => {
  const walk = await open('English', 'maryam.alhashimi');
  await find(walk, '2101830');
  for (const service of [/^Ask for the site plan/, /^My site plans/, /^Land registration/]) {
    await walk.tap(service);
    await answer(walk, walk.say, 'You need to be loggedIn as verified UAE Pass user to access this.');
  }
});

test('an owner asks for the site plan, pays it, and has the paper for the bank', async () => {
  const walk = await open('English', 'sultan.almarri');
  const { page, tap, tapFirst, type, sees, look, isAccessible } = walk;
  await find(walk, '4662365');
  await tap(/^Ask for the site plan/);
  // This plot already has an unpaid request, so no second one is made and the message names the
  // first.
  await answer(walk, walk.say, 'You have asked for this site plan already. Please pay request 81002');
  // Two steps back lead to the field for the plot number, which the next search needs.
  await tap('Back');
  await tap('Back');
  await find(walk, '2101830');
  await tap(/^Ask for the site plan/);
  await sees('10 working days');
  await look('site-plan');
  await isAccessible();
  await tap('Next');
  await sees('We have it already');
  await tap('View: Title deed');
  await page.getByRole('img', { name: /1$/ }).first().waitFor();
  await look('document');
  await tap('Back');
  await page.getByRole('checkbox').last().click();
  // Two digits are too few, and the form stays open with a message.
  await type('Mobile number', '12');
  await tap('Save');
  await sees('Please enter 971 and nine digits.');
  await look('delivery');
  // The local way of writing is accepted too: without its blanks and the leading 0 it has the nine
  // digits 501234567.
  await type('Mobile number', '050 123 4567');
  await tap('Save');
  await sees('230.00');
  await look('documents');
  await isAccessible();
  await tap('Pay now');
  await sees('Your request has been sent');
  await look('voucher');
  await isAccessible();
  await tap('Back');
  await sees('81002'); // none of the form is left beneath
  await look('mine');
  await isAccessible();

  // Taken from the server's own list, where the new request stands first; its number is needed for
  // the file name below.
  const [request] = sitePlansOf(idOf('sultan.almarri'));
  // Asking before the payment brings an explanation instead of the paper.
  await tapFirst('Already paid?');
  await sees('The site plan is issued as soon as its voucher is paid.');
  await tap('OK');
  await tapFirst('Pay');
  await sees('230.00');
  // One "Pay" button must be left, that of request 81002.
  await payAndOpen(walk, 1);
  // The wait begins before the tap, as the download could otherwise start unnoticed.
  const saved = page.waitForEvent('download');
  await tapFirst('Share');
  expect((await saved).suggestedFilename()).toBe(`site-plan-${request!.number}.pdf`);

  // The other one is paid elsewhere: the app learns of it when it is asked.
  sitePlansOf(idOf('sultan.almarri')).find(({ number }) => number === '81002')!.voucher.state = 'Paid';
  // Only one request still offers this, so the button needs no choosing among several.
  await tap('Already paid?');
  await page.getByRole('img', { name: /1$/ }).first().waitFor();
  await tap('Back');
  await expect.poll(() => page.getByText('Awaiting payment').filter({ visible: true }).count()).toBe(0);

  await tap(/^Find by the plot number/);
  // First a plot without any request, then one with its request; the list must then show 81002 and
  // no longer 81001.
  await type('Plot number', '8622083');
  await tap('Search');
  await sees('You have asked for no site plan of this plot.');
  await type('Plot number', '4662365');
  await tap('Search');
  await sees('81002');
  await expect.poll(() => page.getByText('81001').filter({ visible: true }).count()).toBe(0);
});

// Goes through the form in Arabic as somebody to whom the plot doesn't belong, up to the paid
// paper, and then asks a question about the same plot.
test('whoever doesn’t own a plot needs its owner’s certificate, and one form makes one request', async () => {
  const walk = await open('Arabic', 'hamad.alnakhli');
  const { page, tap, sees, look, isAccessible } = walk;
  await find(walk, '8622083');
  await tap(/^طلب الخارطة الموقعية/);
  await sees('من يملك قطعة الأرض؟');
  // The first click claims the plot as one's own, which the server's records refuse. The second
  // takes the claim back, and only then does the form ask for the owner's certificate.
  await page.getByRole('checkbox').click();
  await tap('التالي');
  await answer(walk, walk.say, 'قطعة الأرض 8622083 غير مسجلة باسمك.');
  await page.getByRole('checkbox').click();
  await tap('التالي');
  await sees('شهادة عدم ممانعة من المالك');
  await look('certificate');
  await isAccessible();
  await tap('عرض النموذج');
  await page.getByRole('img', { name: /1$/ }).first().waitFor();
  await tap('رجوع');
  // Paying without the certificate is refused with a message that names the missing paper.
  await tap('ادفع الآن');
  await answer(walk, walk.say, 'يرجى إرفاق: شهادة عدم ممانعة من المالك');
  // The file chooser is awaited before the tap opens it, or its event could be missed.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap('اختيار ملف PDF: شهادة عدم ممانعة من المالك')]);
  // The PDF is made as base64 text and has to be decoded into bytes for the upload.
  const buffer = Buffer.from(createPdf({ title: ['Signed', 'موقع'], number: '1', rows: [] }), 'base64');
  await chooser.setFiles({ name: 'signed.pdf', mimeType: 'application/pdf', buffer });
  await sees('مرفق');

  // The first sending ends for the app in an error, and the person sends the same form again. The
  // handler is removed in between so that the second answer arrives.
  await page.route('**/Zenmorida.SubmitSitePlanRequest', loseAnswer);
  await tap('الدفع بطريقة أخرى');
  await answer(walk, walk.say, 'الخدمة غير متوفرة.');
  await page.unroute('**/Zenmorida.SubmitSitePlanRequest');
  await tap('الدفع بطريقة أخرى');
  await sees('تم إرسال طلبك');
  await look('voucher-elsewhere');
  // Two sendings of one form must leave a single request on the server.
  expect(sitePlansOf(idOf('hamad.alnakhli'))).toHaveLength(1);

  await tap('ادفع');
  // This is the person's only request, so no "Pay" button may be left.
  await payAndOpen(walk, 0);

  await tap('رجوع');
  await find(walk, '8622083');
  await enquire(walk);
});

/** Asks about a plot, first without words and then without luck. */
async function enquire(walk: Walk & { say: Say }) {
  // Expects the list of services of a confirmed plot and ends on the screen of its activities,
  // from where one step back leads to that list again.
  const { page, tap, type, sees, look, isAccessible, say } = walk;
  await tap(say(/^Land activities/, /^أنشطة الأرض/));
  await tap(say('Ask us', 'اسألنا'));
  await tap(say('Send', 'إرسال'));
  await sees(say('Subject or Message can not be empty.', 'لا يمكن أن يكون الموضوع أو الرسالة فارغة.'));
  await look('enquiry');
  await isAccessible();
  await type(say('Subject', 'الموضوع'), say('A bakery', 'مخبز'));
  // The text has quotation marks and a line break in it, which have to pass through the sending
  // unharmed.
  await type(say('Message', 'الرسالة'), say('May I open a "bakery"\non the ground floor?', 'هل يمكنني فتح «مخبز»\nفي الطابق الأرضي؟'));
  // As with the site plan, the first answer is lost and the same enquiry is sent once more; the
  // last test counts what came of it.
  await page.route('**/Zenmorida.ACT_MF_SubmitEnq', loseAnswer);
  await tap(say('Send', 'إرسال'));
  await answer(walk, say, say('Service unavailable.', 'الخدمة غير متوفرة.'));
  await page.unroute('**/Zenmorida.ACT_MF_SubmitEnq');
  await tap(say('Send', 'إرسال'));
  await answer(walk, say, say('Request Submitted', 'تم تقديم الطلب'));
  await sees(say('Any questions?', 'هل لديك سؤال؟'));
}

test('an enquiry comes once, and a new owner registers the land', async () => {
  const walk = await open('English', 'noura.albahri');
  const { page, tap, sees, look } = walk;
  await find(walk, '4621972');
  await enquire(walk);
  await tap('Back');
  await tap(/^Land registration/);
  // The map's frame may still be in the page beneath, so the last frame is the one just opened.
  const site = page.frameLocator('iframe').last();
  await site.getByRole('textbox').fill('4621972');
  await site.getByRole('button').tap();
  await site.getByText('LR-').waitFor();
  await look('registration');
  await tap('Dashboard');
  await tap(/Total Request/);
  // Waits for the entry first, because the count below is taken at once and doesn't wait.
  await sees('Land activities');
  // The enquiry was sent twice but may be listed only once.
  expect(await page.getByText('Land activities').filter({ visible: true }).count()).toBe(1);
});
