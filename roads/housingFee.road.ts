/*
 * Drives the app in a browser through one request to correct a housing fee account, once with
 * English texts and once with Arabic ones. Both tables have the same keys, so a single run of
 * steps serves both languages. The steps form a chain: the request number read off the page after
 * the first submission is looked up again in the dashboard and in the status search, and the
 * second half relies on the person having been verified by code in the first. Moving a step or
 * running one alone breaks those after it.
 */
import { expect, test } from 'vitest';
import { codeFor, loseAnswer, openApp, prepareWalks, tapTwice } from './road';

prepareWalks();

// oxfmt-ignore
const english = {
  language: 'en', film: 'How to apply', search: 'What do you need today?', words: 'tenancy contract', found: 'In the app', door: 'Your housing fee', next: 'Next', account: 'Housing fee account', short: 'Please enter the 10 digits of the account.', invalid: 'This account number is not valid. Please check it.',
  holder: 'Priya Raman Nair', fee: '300.00', contract: 'Tenancy contract (optional)', unregistered: 'No contract is registered under this number. Please check it.', landlord: 'Blue Dhow Homes',
  choose: 'Please choose one.', proceed: 'Proceed', villa: 'Villa', area: /^Area/, search2: 'Search', letters: 'ghadeer', home: 'Al Ghadeer', description: 'Description', wish: 'The account still names the tenant before me.',
  name: 'Name', asker: 'Priya Nair', mobile: 'Mobile number', number: '971510003101', send: 'Send me a code', code: 'The code from our message', verify: 'Verify', submit: 'Submit Request', sent: 'Your request has been submitted successfully', dashboard: 'Go To Dashboard', total: /Total Request/, again: /^You have recently applied/, read: 'OK',
  status: 'Request status', requestNumber: 'Request number', show: 'Show the status', service: 'Housing fee', services: 'Services', more: 'Show more services', homePage: 'Home',
};
// oxfmt-ignore
const arabic: typeof english = {
  language: 'ar', film: 'طريقة التقديم', search: 'ما الذي تحتاجه اليوم؟', words: 'عقد إيجار', found: 'في التطبيق', door: 'رسوم سكنك', next: 'التالي', account: 'حساب رسوم السكن', short: 'يرجى إدخال رقم الحساب المكون من 10 أرقام.', invalid: 'رقم الحساب غير صالح. يرجى التحقق منه.',
  holder: 'بريا رامان ناير', fee: '300.00', contract: 'عقد الإيجار (اختياري)', unregistered: 'لا يوجد عقد مسجل بهذا الرقم. يرجى التحقق منه.', landlord: 'مساكن المحمل الأزرق',
  choose: 'يرجى اختيار أحد الخيارات.', proceed: 'تقدم', villa: 'فيلا', area: /^المنطقة/, search2: 'بحث', letters: 'الغدير', home: 'الغدير', description: 'الوصف', wish: 'ما زال الحساب باسم المستأجر السابق.',
  name: 'الاسم', asker: 'بريا ناير', mobile: 'رقم الهاتف المحمول', number: '971510003102', send: 'أرسل الرمز', code: 'الرمز الوارد في رسالتنا', verify: 'تحقق', submit: 'إرسال', sent: 'تم تقديم طلبك بنجاح', dashboard: 'الذهاب الى لوحة البيانات', total: /المجموع الكلي/, again: /^لقد قدمت مؤخرًا/, read: 'حسنا',
  status: 'حالة الطلب', requestNumber: 'رقم الطلب', show: 'عرض الحالة', service: 'رسوم السكن', services: 'الخدمات', more: 'عرض المزيد من الخدمات', homePage: 'الرئيسية',
};

// Each language brings its own mobile number, so the code that is fetched belongs to the person of
// this run.
test.each([english, arabic])('a tenant finds their account, and asks for it to be corrected once ($language)', async texts => {
  const walk = await openApp();
  const { page, tap, type, sees, look, isAccessible } = walk;
  if (texts.language === 'ar') await tap('العربية');
  await tap(texts.search);
  await walk.search(texts.words);
  await sees(texts.found);
  await tap(texts.door);
  await sees(texts.service);
  await look('housing-fee');
  // The wait for the popup starts together with the tap; if it began after the tap, a quickly
  // opened window could be missed.
  const [film] = await Promise.all([page.waitForEvent('popup'), tap(texts.film)]);
  // A video's height is 0 until its metadata has loaded, and undefined without a video element, so
  // the value is polled.
  await expect.poll(() => film.evaluate(() => document.querySelector('video')?.videoHeight)).toBe(1280);
  await film.close();
  await tap(texts.next);
  await sees(texts.short);
  // This number has its full 10 digits, so it passes the length check above and is refused for
  // another reason. Moving to the contract field is enough to bring up the message, without Next.
  await type(texts.account, '2013009999');
  await page.getByRole('textbox', { name: texts.contract }).tap();
  await sees(texts.invalid);
  await type(texts.contract, '55810428');
  await tap(texts.next);
  await sees(texts.unregistered);
  await look('housing-fee-wrong');
  // The blank is typed on purpose. Further down the same account is entered without it and still
  // counts as the same one.
  await type(texts.account, '2013 004471');
  await type(texts.contract, '55810427');
  await tap(texts.next);
  await tap(texts.proceed);
  await sees(texts.choose);
  // Going back from the refused choice must show the details of the account and contract entered
  // before, without typing them again.
  await page.goBack();
  await sees(texts.holder);
  await sees(texts.fee);
  await sees(texts.landlord);
  await look('housing-fee-account');
  await isAccessible();

  await tap(texts.next);
  await page.getByRole('radio', { name: texts.villa }).tap();
  await tapTwice(page.getByRole('button', { name: texts.area }));
  await type(texts.search2, texts.letters);
  await page.getByRole('radio', { name: texts.home }).tap();
  await type(texts.description, texts.wish);
  await look('housing-fee-home');
  await isAccessible();
  await tap(texts.proceed);
  await type(texts.name, texts.asker);
  await type(texts.mobile, texts.number);
  await tap(texts.send);
  await type(texts.code, await codeFor(texts.number));
  await tap(texts.verify);
  await look('housing-fee-contact');
  const submission = '**/call/Housing_Fee.HF_FinalSubmit';
  // The first submission goes to loseAnswer. The route is removed before the second tap, so that
  // one travels normally.
  await page.route(submission, async call => void (await loseAnswer(call)));
  await tap(texts.submit);
  await tap(texts.read);
  await page.unroute(submission);
  await tap(texts.submit);
  await sees(texts.sent);
  await look('housing-fee-sent');
  // Takes 6103 and exactly two more digits: 610312 fits, 6103123 does not. Without a match the
  // index on null throws, and the test fails here.
  const number = /\b6103\d\d\b/.exec(await page.locator('body').innerText())![0];
  await tap(texts.dashboard);
  // One request must be counted although Submit was tapped twice; a total of 2 would fail.
  await expect.poll(() => page.getByRole('button', { name: texts.total }).innerText()).toContain('1');
  await tap(texts.total);
  await sees(number);

  // Whoever is known now sends at once, but not twice about one account.
  await tap(texts.services);
  await tap(texts.more);
  await tap(new RegExp(`^${texts.service}`));
  await type(texts.account, '2013004471');
  await tap(texts.next);
  await page.getByRole('radio', { name: texts.villa }).tap();
  await tap(texts.area);
  await page.getByRole('radio', { name: texts.home }).tap();
  await look('housing-fee-known');
  await tap(texts.submit);
  await sees(texts.again);
  await tap(texts.read);
  // Only the account changes. The villa and the area chosen before still hold, so Submit follows
  // Next directly.
  await type(texts.account, '2013005582');
  await tap(texts.next);
  await tap(texts.submit);
  await sees(texts.sent);
  await tap(texts.homePage);
  await tap(new RegExp(`^${texts.status}`));
  await type(texts.requestNumber, number);
  await tap(texts.show);
  await sees(texts.service);
});
