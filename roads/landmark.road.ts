/*
 * Takes a visitor to one sight and through what can be done there: price, terms, directions,
 * tickets, and a request by form, with some answers lost or refused on the way. toTheFrame leads
 * from the first screen to the sight and is called right after openApp. english and arabic hold
 * the words of the screens under the same keys, so one path runs with either of them, and request
 * adds the words of the form to both.
 */
import { expect, test } from 'vitest';
import { loseAnswer, openApp, outbox, prepareWalks, type Walk } from './road';

prepareWalks();
const here = { permissions: ['geolocation'], geolocation: { latitude: 25.264601, longitude: 55.311586 } };

// oxfmt-ignore
const english = {
  locale: 'en-GB', parks: 'Parks', sights: 'Attractions', next: 'Next', frame: /^Varno Frame/, back: 'Back',
  plan: /^Prices and the way there/, price: '45.00 AED', free: 'Children under 3', terms: 'Terms and conditions', term: /^Children under 12 come/,
  way: 'Directions', start: 'Start', there: /^Varno Frame - Al Hadiqa/,
  book: 'Book tickets', adults: /^Adult/, buy: 'Book', booked: 'See you soon',
  about: /^About us/, museum: 'Museum', past: /fishing village/,
} as const;
// oxfmt-ignore
const arabic = {
  locale: 'ar-AE', parks: 'الحدائق', sights: 'المرافق الترفيهية', next: 'التالي', frame: /^برواز فارنو/, back: 'رجوع',
  plan: /^الأسعار والطريق/, price: /45\.00 AED/, free: 'الأطفال دون 3 سنوات', terms: 'الشروط والأحكام', term: /^يرافق شخص بالغ/,
  way: 'الاتجاهات', start: 'ابدأ', there: /^برواز فارنو - الحديقة/,
  book: 'احجز التذاكر', adults: /^البالغ/, buy: 'احجز', booked: 'نراك قريبًا',
  about: /^من نحن/, museum: 'المتحف', past: /قرية صيادين/,
} as const;
/** It comes third among the sights. */
async function toTheFrame({ tap, page }: Walk, { parks, sights, next, frame }: typeof english | typeof arabic) {
  await tap(parks);
  // The button is looked for inside the group of sights, because the name Next alone doesn't say
  // which group it moves. Two taps bring the third sight up.
  for (const _ of [1, 2]) await page.getByRole('group', { name: sights }).getByRole('button', { name: next }).tap();
  await tap(frame);
}

test.each([english, arabic])('a visit to the landmark is planned: its price, the weather, the way, the tickets ($locale)', async texts => {
  const walk = await openApp({ ...here, locale: texts.locale });
  const { tap, sees, isAccessible, look, page, phone } = walk;
  await toTheFrame(walk, texts);
  await tap(texts.plan);
  await sees(texts.price);
  await sees(texts.free);
  await sees(/^\d\d°C$/);
  await tap(texts.terms);
  await sees(texts.term);
  await isAccessible();
  await look('frame-visit');

  // The wait for the new page starts together with the tap. Started afterwards, it could miss a
  // page that opens at once.
  const [route] = await Promise.all([
    phone.waitForEvent('page'),
    (async () => {
      await tap(texts.way);
      await phone.setGeolocation(here.geolocation); // a browser in a walk finds no position by itself
    })(),
  ]);
  await route.getByText(texts.start, { exact: true }).waitFor();
  await route.getByText(texts.there).waitFor();
  await route.close();

  await tap(texts.book);
  const site = page.frameLocator('iframe').last();
  await site.getByLabel(texts.adults).waitFor();
  await look('frame-tickets');
  await site.getByLabel(texts.adults).fill('2');
  let lost = '';
  // The first booking goes through loseAnswer, and the text it gives back is kept in lost for the
  // comparison below. With times set to 1 the second attempt passes untouched.
  await page.route('**/sites/frame/tickets?*', async sent => void (lost = await loseAnswer(sent)), { times: 1 });
  await site.getByRole('button', { name: texts.buy }).tap();
  await site.getByRole('alert').waitFor();
  await site.getByRole('button', { name: texts.buy }).tap();
  await site.getByText(texts.booked).waitFor();
  // The number shown after the second tap has to be the one in the lost answer: trying again finds
  // the first booking and doesn't make another.
  expect(lost).toContain(await site.getByText(/^VF-/).textContent());
  await tap(texts.back);
  await tap(texts.back);

  await tap(texts.about);
  await tap(texts.museum);
  await sees(texts.past);
  await isAccessible();
  await look('frame-about');
});

test('whoever keeps their position to themselves learns where the landmark is; a part that didn’t come is asked for in its place', async () => {
  // Without the permission there is no position to start from, so the address on the page and the
  // map have to be enough.
  const walk = await openApp({ permissions: [] });
  const { tap, sees, look, page, phone } = walk;
  const visit = '**/call/Varno_Frame.ACT_PlanVisit';
  await toTheFrame(walk, english);
  // Only this one call fails. The line about children is still expected below, so the rest of the
  // page must not depend on its answer.
  await page.route(visit, call => call.abort());
  await tap(english.plan);
  await sees(english.free);
  await sees('Try again');
  await look('frame-visit-failed');
  // The route goes before the tap on Try again, or the second call would be aborted like the
  // first.
  await page.unroute(visit);
  await tap('Try again');
  await sees(english.there);
  const [map] = await Promise.all([phone.waitForEvent('page'), tap('Map')]);
  await map.getByRole('heading', { name: english.there }).waitFor();
});

// oxfmt-ignore
const request = {
  en: {
    ...english, services: /^Visitor services/, service: 'Group visits', point: 'From 10 to 60 people', send: 'Send', needed: 'This field is required', wrong: 'Please enter a valid e-mail address.',
    fields: { 'What do you need?': 'We are 24 children and 2 teachers.', Name: 'Dana Farouk', 'Mobile number': '0510009081', 'E-mail address': 'dana.farouk@example.com' },
    refused: "'Sorry, Some error occurred'", ok: 'OK', sent: 'Your message has been submitted successfully',
  },
  ar: {
    ...arabic, services: /^خدمات الزوار/, service: 'زيارات المجموعات', point: 'من 10 أشخاص إلى 60 شخصًا', send: 'إرسال', needed: 'هذا الحقل مطلوب', wrong: 'يرجى إدخال بريد إلكتروني صحيح.',
    fields: { 'ما الذي تحتاج إليه؟': 'نحن 24 طفلًا ومعلمتان.', 'الاسم': 'دانة فاروق', 'رقم الهاتف المحمول': '971510009081', 'البريد الإلكتروني': 'dana@example.com' },
    refused: 'عذرا ، حدث خطأ', ok: 'حسنا', sent: 'تم إرسال رسالتك بنجاح',
  },
};
test.each([request.en, request.ar])('a visitor’s request: wrong first, then refused, and sent in the end ($locale)', async texts => {
  const walk = await openApp({ ...here, locale: texts.locale });
  const { tap, sees, type, isAccessible, look, page } = walk;
  const call = '**/call/Varno_Frame.MF_VisitorForm_CallREST';
  await toTheFrame(walk, texts);
  await tap(texts.services);
  await sees(texts.service);
  await isAccessible();
  await look('frame-services');
  await tap(texts.service);
  await sees(texts.point);
  await tap(texts.send);
  // An empty form gets both messages at once: one for what is required and one for the e-mail
  // address.
  await sees(texts.needed);
  await sees(texts.wrong);
  await isAccessible();
  await look('frame-request-wrong');
  // The keys of fields are the labels on the screen, so a label that changes there has to change
  // in request too.
  for (const [field, text] of Object.entries(texts.fields)) await type(field, text);

  // The request is altered on its way to the server while the form stays as it is: VS-1 leaves the
  // page and VS-0 arrives, and the server refuses it.
  await page.route(call, route => route.continue({ postData: route.request().postData()!.replace('VS-1', 'VS-0') })); // it is offered no more
  await tap(texts.send);
  await sees(texts.refused);
  await tap(texts.ok);
  await sees(texts.service);
  await tap(texts.back);
  // Object.entries keeps the order in which the keys were written, so this is the first field, the
  // free text. After the refusal it must still hold what was typed.
  const [[comment, written]] = Object.entries(texts.fields) as [[string, string]];
  expect(await page.getByRole('textbox', { name: comment }).inputValue()).toBe(written);

  await page.unroute(call);
  await tap(texts.send);
  await sees(texts.sent);
  await tap(texts.ok);
  // Once the request has been accepted the form is gone, unlike after the refusal, where going
  // back led to it again.
  await expect.poll(() => page.getByRole('textbox', { name: comment }).count()).toBe(0);
  await sees(texts.service);
  // The message on the screen isn't proof enough, so the text is looked for in the outbox as well.
  expect(await outbox()).toContain(written);
});
