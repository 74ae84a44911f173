/*
 * Walks through an application for the builder's card, from the search to the downloaded file, and
 * then through the shorter way for people who have signed in. The long walk runs once per
 * language; its table holds the words on the screen and also the applicant, so the steps are the
 * same for both. Each step builds on the page the last one left, and the refusals come before the
 * input that is accepted. Requests are held up or lose their answers on the way, to show that the
 * form survives it.
 */
import { expect, test } from 'vitest';
import { codeFor, loseAnswer, openApp, prepareWalks } from './road';

prepareWalks();

// oxfmt-ignore
const english = {
  language: 'en', search: 'What do you need today?', words: 'trevik offers', found: 'In the app', door: 'Builder’s card', apply: 'Apply', card: '12 digits after 784', born: 'Date of birth', female: 'Female', male: 'Male', send: 'Send me a code', required: 'This field is required.',
  unknown: 'Please enter the valid Emirates ID', refused: 'Sorry , You are not eligible for trevik card.', read: 'OK', may: 'You can have the card', submit: 'Submit', mandatory: 'This field is mandatory.', code: 'The code from our message', wrongCode: 'Invalid OTP . Please enter the Valid OTP', again: 'Regenerate OTP', resent: 'Regenerate OTP SuccessFully',
  mail: 'E-mail address', wrongMail: 'Please enter a valid email', verified: 'Your number is verified', thanks: 'Thank You', holder: 'Sara Ahmed Ali', download: 'Download', offers: 'View New Offers', lift: 'Elevator', kitchens: 'Kitchens', fitted: 'FITTED KITCHENS', rate: '20 %', back: 'Back',
  number: '971510004567', identity: '199012345671', birth: '1990-04-25', isFemale: true,
};
// oxfmt-ignore
const arabic: typeof english = {
  language: 'ar', search: 'ما الذي تحتاجه اليوم؟', words: 'عروض البناء', found: 'في التطبيق', door: 'بطاقة البناء', apply: 'تقديم', card: '12 رقمًا بعد 784', born: 'تاريخ الميلاد', female: 'أنثى', male: 'ذكر', send: 'أرسل الرمز', required: 'هذا الحقل مطلوب',
  unknown: 'الرجاء إدخال هوية إماراتية صالحة', refused: 'عذرًا، لا يمكنك الحصول على بطاقة البناء.', read: 'حسنا', may: 'يمكنك الحصول على البطاقة', submit: 'إرسال', mandatory: 'هذا الحقل مطلوب.', code: 'الرمز الوارد في رسالتنا', wrongCode: 'الرمز الذي ادخلته غير فعال', again: 'إعادة إرسال الرمز مره أخرى', resent: 'تم إرسال كلمة مرور جديدة لمرة واحدة',
  mail: 'البريد الإلكتروني', wrongMail: 'الرجاء ادخال بريد الكتروني صحيح', verified: 'تم التحقق من رقمك', thanks: 'شكرًا لك', holder: 'عمر علي', download: 'تنزيل', offers: 'عرض احدث العروض', lift: 'المصعد', kitchens: 'المطابخ', fitted: 'مطابخ تفصيل', rate: '% 20', back: 'رجوع',
  number: '971510004568', identity: '198812345672', birth: '1988-12-02', isFemale: false,
};

// The Arabic table has the type of the English one, so a key missing there fails the type check.
// Each language has an applicant of its own, which keeps the codes and cards of the two runs
// apart.
test.each([english, arabic])('a family that builds gets its card, and sees the offers ($language)', async texts => {
  const walk = await openApp();
  const { page, tap, type, sees, look, isAccessible } = walk;
  if (texts.language === 'ar') await tap('العربية');
  // Without `exact`, Playwright looks for a part of the name in any case, and "Male" would also
  // find "Female".
  const radio = (name: string) => page.getByRole('radio', { name, exact: true }).filter({ visible: true }).tap();
  await tap(texts.search);
  await walk.search(texts.words);
  await sees(texts.found);
  await tap(texts.door);
  await sees(texts.offers);
  await look('card');
  await isAccessible();
  await tap(texts.offers);
  await sees(texts.lift);
  await look('offers-without-card');
  await page.goBack();

  // The card is for citizens; somebody with a residence permit is told so.
  await tap(texts.apply);
  // Sent while still empty, to see the fields ask for their values.
  await tap(texts.send);
  await sees(texts.required);
  await look('card-empty');
  // Typed with 784 and dashes here, and as twelve bare digits further down: the field takes both.
  // The refusal then comes without a tap on the button, as soon as number, date and gender are
  // there.
  await type(texts.card, '784-1985-6031827-7');
  await type(texts.born, '1985-08-03');
  await radio(texts.female);
  await sees(texts.refused);
  // Number, date of birth and gender have to belong together. The new number first stands beside
  // the old date, then beside the right date with the wrong gender. In English: 199012345671 with
  // 1985-08-03, then with 1990-04-25 as male, and only as female does it pass.
  await type(texts.card, texts.identity);
  await tap(texts.send);
  await sees(texts.unknown);
  await type(texts.born, texts.birth);
  await radio(texts.isFemale ? texts.male : texts.female);
  await sees(texts.unknown);
  await radio(texts.isFemale ? texts.female : texts.male);
  await sees(texts.may);
  await look('card-eligible');
  await isAccessible();
  // Nobody leaves while a code is sent or checked: what follows would open over another page.
  for (const action of ['SendOTP', 'VerifyOTP_Varno'])
    await page.route(`**/call/*.${action}`, call => page.goBack().then(() => call.continue()), { times: 1 });
  // The route above goes back while this request is held, and lets it continue afterwards. That
  // the code is asked for next shows that the page stayed.
  await tap(texts.send);

  await sees(texts.code);
  await look('card-code');
  await isAccessible();
  await tap(texts.submit);
  await sees(texts.mandatory);
  // Both values are wrong at once, and both messages are expected: one mistake must not hide the
  // other.
  await type(texts.code, '0000');
  await type(texts.mail, 'sara@example');
  await tap(texts.submit);
  await sees(texts.wrongCode);
  await sees(texts.wrongMail);
  await look('card-code-wrong');
  await tap(texts.again);
  await sees(texts.resent);
  // Fetched only after the new code has been confirmed, so that the walk doesn't type one from
  // before.
  await type(texts.code, await codeFor(texts.number));
  await tap(texts.submit);
  await sees(texts.verified); // though the address is still wrong
  // The code isn't typed again: once the number is verified, only the address is left to correct.
  await type(texts.mail, 'sara@example.com');
  const issue = '**/call/TrevikCard.ProcessCard_Generation';
  // No limit of times here: a repetition by the app itself loses its answer too, until `unroute`.
  // The next submit must then lead to the card, even though the card was asked for before.
  await page.route(issue, async call => void (await loseAnswer(call)));
  await tap(texts.submit);
  await tap(texts.read);
  await page.unroute(issue);
  await tap(texts.submit);
  await sees(texts.thanks);
  await sees(texts.holder);
  await look('card-thanks');
  await isAccessible();
  // Waiting starts before the tap and is awaited after it, or a quick download would be missed.
  const saved = page.waitForEvent('download');
  await tap(texts.download);
  // The last two digits are left open: `builders-card-BC-30117.pdf` fits,
  // `builders-card-BC-30217.pdf` doesn't.
  expect((await saved).suggestedFilename()).toMatch(/^builders-card-BC-301\d\d\.pdf$/);

  await tap(texts.offers);
  await sees(texts.lift);
  await look('card-offers');
  await isAccessible();
  await tap(texts.kitchens);
  await sees(texts.fitted);
  await sees(texts.rate);
  await look('card-kitchens');
  await isAccessible();

  // Nobody comes back to the form: the card stands where it was applied for.
  for (let pages = 0; pages < 3; pages++) await tap(texts.back);
  // Three steps back from the kitchens end at the card with its holder, not at a form to fill in.
  await sees(texts.holder);
  await look('card-own');
});

// Two apps are opened, one for each person. The first applies without typing number, date or
// gender; the second never applies here and finds the card as soon as the page opens.
test('who has signed in needn’t tell who they are, and finds their card on any phone', async () => {
  const [noura, hamad] = [await openApp(), await openApp()];
  await noura.signIn('noura.albahri');
  await noura.tap('Home');
  await noura.tap(/^Builder’s card/);
  await noura.tap('Apply');
  await noura.tap('Send me a code');
  // The number wasn't typed in this walk: the app has it from the account, and the code goes
  // there.
  await noura.type('The code from our message', await codeFor('971510004820'));
  await noura.tap('Submit');
  await noura.sees('Noura Salem Al Bahri');

  await hamad.signIn('hamad.alnakhli');
  await hamad.tap('Home');
  await hamad.tap(/^Builder’s card/);
  await hamad.sees('Hamad Saif Al Nakhli');
  await hamad.tap('View New Offers');
  await hamad.sees('Welcome Hamad Saif Al Nakhli');
});
