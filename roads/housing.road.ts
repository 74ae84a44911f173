/*
 * Walks guests through choosing, reserving, changing and cancelling a housing plot, and owners
 * through the plots they have. Each walk signs in by one helper, which hands on the app together
 * with the words of the language in use; the steps on the map and the reservation itself are
 * shared as well. The walks run one after another, because they leave plots reserved on the server
 * and move clocks. A clock that a walk has put forward in the browser is set right again before
 * the next step that depends on it.
 */
import { expect, test } from 'vitest';
import { cityUrl, codeFor, loseAnswer, openApp, outbox, prepareWalks, setClock, type Walk } from './road';
import { languages, sayIn, type Language } from './saying';

prepareWalks();

/** A guest who wants a plot is sent to the digital identity, and comes back by themselves. */
async function open(language: Language, user: string) {
  // Picks the English or the Arabic words, so that one list of steps serves both languages. The
  // card below is still named in English, because the app opens that way before anybody has signed
  // in.
  const say = sayIn(language);
  const walk = await openApp();
  await walk.phone.clock.setSystemTime(Date.now()); // from here on the walk can move its hands
  await walk.tap(/^Housing plots/);
  await walk.identify(user);
  await walk.sees(/^(Your reference number|رقمك المرجعي)$/);
  // Signing in can bring back another language than this walk wants, so the page itself is asked.
  // Switching leaves the service, which is why its card is tapped again.
  const spoken = await walk.page.evaluate(() => document.documentElement.lang);
  if (spoken !== say('en', 'ar')) {
    await walk.tap(say('English', 'العربية')); // people keep the language of their last visit
    await walk.tap(say(/^Housing plots/, /^أراضي الإسكان/));
  }
  return { ...walk, say, ok: say('Ok', 'حسنا') };
}
type Speaking = Awaited<ReturnType<typeof open>>;

/** Pastes a reference number on the service's home, with the blank that came along. */
async function enter({ page, type, tap, say }: Speaking, number: string) {
  // Typing nothing empties the field and makes it the one that the inserted text goes to. That
  // text comes in one piece, as a paste does: for 70014418 the field gets a blank and the number,
  // and the app has to cope with the blank.
  await type(say('Reference number', 'الرقم المرجعي'), '');
  await page.keyboard.insertText(` ${number}`);
  await tap(say('Next', 'التالي'));
}
/**
 * The map is a page of its own within a frame, which lookups on the outer page don't reach into.
 */
const mapOn = ({ page }: Walk) => page.frameLocator('iframe').last();
/**
 * A number given as text matches a part of the button's name, so it finds the plot whatever its
 * state; a pattern such as 8622092, Free asks for the state too.
 */
const plotOn = (walk: Walk, number: string | RegExp) => mapOn(walk).getByRole('button', { name: number });

/** Reserves the plot that is held, though the first answer gets lost and the time runs out during the second, and has its site map sent. */
async function reserve({ page, phone, tap, type, sees, look, isAccessible, say, ok }: Speaking, mail: string) {
  await tap(say('Choose this plot', 'اختيار قطعة الأرض'));
  await sees(say('Applicant’s Details', 'معلومات مقدم الطلب'));
  await look('housing-confirm');
  await isAccessible();
  // Covers a first reservation and a change to another plot, as both walks come through here.
  const confirmation = /SUB_(Confirm|Change)ReserveParcel/;
  // The app gets no answer, not even when it asks again, until the route is taken away. The next
  // try may therefore meet a plot that is already reserved for the same person, and still has to
  // succeed.
  await page.route(confirmation, async call => void (await loseAnswer(call)));
  await tap(say('Reserve', 'حجز'));
  await sees(say('Service unavailable.', 'الخدمة غير متوفرة.'));
  await tap(say('OK', 'حسنا'));
  await page.unroute(confirmation);
  // While this call is held back the clock jumps ahead by ten minutes, and one real second gives
  // the countdown time to notice. The end of the time must not spoil a confirmation that is
  // already under way.
  await page.route(confirmation, async call => {
    await phone.clock.setSystemTime(Date.now() + 10 * 60_000);
    await page.waitForTimeout(1000);
    await call.continue();
  });
  await tap(say('Reserve', 'حجز'));
  await sees(say('The request has been submitted successfully', 'تم تقديم الطلب بنجاح'));
  // Back to the true time, or all that follows would run ten minutes ahead.
  await phone.clock.setSystemTime(Date.now());
  await tap(say(ok, 'موافق'));
  await type(say('E-mail address', 'البريد الإلكتروني'), 'noura@');
  await tap(say('Confirm', 'تأكيد'));
  await sees(say('Please enter a valid e-mail address.', 'يرجى إدخال بريد إلكتروني صحيح.'));
  await look('housing-delivery');
  await isAccessible();
  await type(say('E-mail address', 'البريد الإلكتروني'), mail);
  await tap(say('Confirm', 'تأكيد'));
  await sees(say('What happens next', 'الخطوات التالية'));
  // Takes the path of the paper out of the mail to this address, up to the quotation mark or tag
  // that ends it. The ampersands are escaped there and have to be turned back before the address
  // can be fetched.
  const link = /\/housing\/paper[^<"]+/
    .exec((await outbox()).split('<article>').find(sent => sent.includes(mail))!)![0]
    .replaceAll('&amp;', '&');
  expect((await fetch(cityUrl + link)).headers.get('content-type')).toBe('application/pdf');
}

/**
 * Goes up before each run, so the first one gets 10 and the next 11. It lives outside the walk, so
 * a repeated try gets a later hour as well.
 */
let hour = 9;
test.sequential.each(languages)(
  'a family chooses its plot, of which one was just taken and one given up by the clock (%s)',
  async language => {
    setClock(++hour); // nobody holds anything from before, nor from a first try
    const walk = await open(language, 'noura.albahri');
    const { page, phone, tap, sees, look, isAccessible, say, ok } = walk;
    await tap(say('Where do I find it?', 'أين أجده؟'));
    await look('housing-home');
    await isAccessible();
    await tap(say('Next', 'التالي'));
    await sees(say('This field is required.', 'هذا الحقل مطلوب'));
    // The first number belongs to the guest of the next walk, and for this one it has to look
    // unknown; the second has been replaced by another. Each notice is closed before the next
    // number goes in.
    for (const [number, message] of [
      ['70012077', say('We could not find your reference number', 'لم نتمكن من العثور على رقمك المرجعي')],
      ['70009921', say('This reference number has been replaced.', 'تم استبدال هذا الرقم المرجعي.')],
    ] as const) {
      await enter(walk, number);
      await sees(message);
      await tap(ok);
    }
    await enter(walk, '70014418');
    await sees(say('You may choose a plot', 'يمكنك اختيار أرض'));
    await look('housing-applicant');
    await isAccessible();
    await tap(say('Next', 'التالي'));
    await sees(say('What you agree to', 'ما توافق عليه'));
    await look('housing-conditions');
    await isAccessible();

    // Has to be in place before the map opens, as the map asks for its plots right away.
    await page.route('**/housing/plots?*', plots => plots.abort(), { times: 1 });
    await tap(say('Choose a plot', 'اختيار أرض'));
    await mapOn(walk).getByText(say('Check your connection', 'التحقق من الاتصال')).waitFor();
    // Moving the map makes it ask for its plots again, and this time the call gets through.
    await mapOn(walk).locator('.leaflet-container').press('ArrowUp');
    await mapOn(walk).getByText(say('Tap a free plot', 'اضغط على قطعة أرض متاحة')).waitFor();
    await plotOn(walk, '8622093').click();
    await mapOn(walk).getByText(say('has just been taken', 'للتو')).waitFor();
    await isAccessible();
    await page.route('**/call/*.HeldParcel', call => call.abort(), { times: 2 }); // the app asks again by itself
    await plotOn(walk, '8622092').click();
    await sees(say('Service unavailable.', 'الخدمة غير متوفرة.'));
    await tap(say('OK', 'حسنا'));
    await plotOn(walk, '8622092').click();
    // The ten minutes have just begun, so the minutes read 09; the seconds are left out because
    // they run.
    await sees('00:09:');
    await look('housing-held');
    await isAccessible();

    // Whoever looks at another community and comes back still has the plot, and goes on with the time left.
    await page.goBack();
    await tap(say(/^Change location/, /^تغيير الموقع/));
    await page.getByRole('radio', { name: say('Al Samar', 'السمر') }).click();
    await plotOn(walk, '8382003').waitFor();
    await mapOn(walk).getByText(say('8622092 in Al Barari is held for you', '8622092 في البراري محجوزة لك')).waitFor();
    await tap(say(/^Change location/, /^تغيير الموقع/));
    await page.getByRole('radio', { name: say('Al Barari', 'البراري') }).click();
    await plotOn(walk, say(/8622092, Yours/, /8622092, لك/)).waitFor();
    await look('housing-map');
    await plotOn(walk, '8622092').click();
    await sees('00:09:');

    // The time ends beneath another screen: nothing opens over that one.
    await tap(say('Search', 'بحث'));
    // Jumps past the end of the ten minutes while the search covers the map, and then waits two
    // real seconds, so that a notice opening in the wrong place would be there to be counted.
    await phone.clock.setSystemTime(Date.now() + 10 * 60_000);
    await page.waitForTimeout(2000);
    const over = say('Plot 8622092 is free again.', 'قطعة الأرض 8622092 متاحة من جديد.');
    expect(await page.getByText(over).count()).toBe(0);
    await page.goBack();
    await sees(over);
    await look('housing-over');
    // The clock goes back before the plot is taken again, so that the new ten minutes start from
    // the true time.
    await phone.clock.setSystemTime(Date.now());
    await tap(ok);
    await plotOn(walk, say(/8622092, Free/, /8622092, متاحة/)).click();
    await sees('00:09:');
    await reserve(walk, 'noura.albahri@example.com');
    await look('housing-reservation');
    await isAccessible();
    const [paper] = await Promise.all([page.waitForEvent('popup'), tap(say(/^Download the document/, /^تنزيل المستند/))]);
    await paper.close();
    const [next] = await Promise.all([page.waitForEvent('popup'), tap(say('What happens next', 'الخطوات التالية'))]);
    await next.getByText(say('Sign the contract', 'توقيع العقد')).waitFor();
    await next.close();

    // Cancelled with a code; back leads to the service's home.
    await tap(say(/^Cancel the reservation/, /^إلغاء الحجز/));
    await tap(say('Yes', 'نعم'));
    const field = say('The code from our message', 'الرمز الوارد في رسالتنا');
    // A wrong code comes first: the field has to remain usable for the right one, which is looked
    // up by this person's mobile number.
    await walk.type(field, '0000');
    await tap(say('Verification', 'تحقق'));
    await sees(say('This code is not right, or too old.', 'الرمز غير صحيح أو انتهت صلاحيته.'));
    await look('housing-code');
    await isAccessible();
    await walk.type(field, await codeFor('971510004820'));
    await tap(say('Verification', 'تحقق'));
    await sees(say('Plot 8622092 is no longer reserved for you.', 'لم تعد قطعة الأرض 8622092 محجوزة لك.'));
    await tap(ok);
    await sees(say('Your reference number', 'رقمك المرجعي'));
  },
);

// The runs build on each other: the first moves from 8622071 to 8622072, the second starts there
// and moves on to 8622073. They can't change places or run side by side.
test.sequential.each([
  ['English', '8622071', '8622072'],
  ['Arabic', '8622072', '8622073'],
] as const)('whoever has a plot takes another one in its place, with a code (%s)', async (language, before, after) => {
  const walk = await open(language, 'hamad.alnakhli');
  const { page, tap, type, sees, look, isAccessible, say } = walk;
  await enter(walk, '70012077');
  await tap(say(/^Choose another plot/, /^اختيار أرض أخرى/));
  // Declining has to leave the reservation as it is, with the same button there to be tapped
  // again.
  await tap(say('No', 'لا'));
  await tap(say(/^Choose another plot/, /^اختيار أرض أخرى/));
  await tap(say('Yes', 'نعم'));
  await type(say('The code from our message', 'الرمز الوارد في رسالتنا'), await codeFor('971510002741'));
  await tap(say('Verification', 'تحقق'));
  // The plot reserved so far is still marked as theirs while they look for another; it is given up
  // only with the new reservation.
  await plotOn(walk, new RegExp(`${before}, ${say('Yours', 'لك')}`)).waitFor();
  await look('housing-change');
  await tap(say('Update', 'تحديث'));
  await plotOn(walk, after).click();
  await sees(after);
  await reserve(walk, 'hamad.alnakhli@example.com');
  await sees(after);
  await page.goBack();
  await sees(say('Your reference number', 'رقمك المرجعي')); // no step of the reservation is left beneath
  await tap(say('Dashboard', 'لوحتي'));
  await tap(say('My plots', 'قطع أراضيّ'));
  await sees(after);
  // The new plot is already in sight, so the list has loaded and the old one has to be missing
  // from it.
  expect(await page.getByText(before).filter({ visible: true }).count()).toBe(0);
  await look('housing-my-plot');
  await isAccessible();
  // The wait for the file starts before the tap and ends after it, so a quick download isn't
  // missed. The file is named after the reference number.
  const saved = page.waitForEvent('download');
  await tap(say('Share', 'مشاركة'));
  expect((await saved).suggestedFilename()).toBe('70012077.pdf');
});

test.sequential.each(languages)('an owner finds their plots and the site plans of them (%s)', async language => {
  const walk = await open(language, 'sultan.almarri');
  const { page, tap, sees, look, isAccessible, say } = walk;
  // Whoever owns a home is turned away here, and finds their plots by way of the dashboard
  // instead.
  await enter(walk, '70013350');
  await sees(say('You own a home already', 'لديك مسكن'));
  await tap(walk.ok);
  await tap(say('Dashboard', 'لوحتي'));
  await tap(say('My plots', 'قطع أراضيّ'));
  await sees('4662365');
  await sees(say('It has no site plan yet.', 'ليس لها خارطة موقعية.'));
  await look('housing-my-plots');
  await isAccessible();
  await tap(say(/^Filter$/, /^تصفية نتائج البحث$/));
  await page.getByRole('checkbox', { name: say('Al Yasmin 1', 'الياسمين الأولى') }).click();
  await sees('4662365'); // only a closed panel narrows the list
  await look('housing-filter');
  await isAccessible();
  // The second tap closes the panel and puts the choice into effect: 4662365 doesn't belong to the
  // chosen community and has to vanish, while a plot with a site plan stays.
  await tap(say(/^Filter$/, /^تصفية نتائج البحث$/));
  await expect.poll(() => page.getByText('4662365').filter({ visible: true }).count()).toBe(0);
  const [plan] = await Promise.all([page.waitForEvent('popup'), tap(say('Site plan', 'الخارطة الموقعية'))]);
  await plan.close();
  const saved = page.waitForEvent('download');
  await tap(say('Share', 'مشاركة'));
  expect((await saved).suggestedFilename()).toBe('81001.pdf');
});
