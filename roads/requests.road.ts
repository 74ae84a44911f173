/*
 * Drives the app in a browser from finding a service to a sent request, then looks on the server's
 * side, through ticketNumbered, at what the ticket really holds. The walks cover a guest and a
 * signed-in user, forms with photos and sound, likes and favourites, and calls that fail or lose
 * their answer. A guest has to prove a mobile number by code before sending; the device then
 * counts as known, and later requests in the same walk go without it. The hour set by setClock
 * decides whether noise can be reported, so that test sets it anew at its end.
 */
import { expect, test } from 'vitest';
import { ticketNumbered } from '../server/requests/tickets';
import { endDeviceSessions } from '../server/sessions';
import { today } from '../src/common/days';
import { addPhoto } from './photo';
import { codeFor, loseAnswer, openApp, prepareWalks, setClock, tapTwice, type Walk } from './road';

// Chromium then supplies a made-up microphone signal and answers the media prompt itself, so the
// recordings need no hardware and no tap.
prepareWalks({ args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'] });
const phone = { permissions: ['geolocation', 'microphone'], geolocation: { latitude: 25.329743, longitude: 55.41362 } };

// oxfmt-ignore
const english = {
  language: 'en', user: undefined as string | undefined, search: 'What do you need today?', words: 'full bin', service: /^Full waste container/, time: '1 working day',
  proceed: 'Proceed', terms: /^I accept/, acceptTerms: 'Please accept the terms and conditions.', change: 'Change', ok: 'Ok', read: 'OK', selected: 'Selected address is',
  geoAddress: /Choose the geo-address/, chosen: 'Geo-address', photo: ['Add a photo', 'Choose from Library...'] as [string, string], bin: 'Garbage: full waste container (92%)', cat: 'Non-Garbage: cat', remove: 'Remove the photo',
  save: 'Save Address', label: 'Name of the address', home: 'Home', describe: 'Description',
  number: '971510004567', name: 'Name', mobile: 'Mobile number', send: 'Send me a code', code: 'The code from our message', verify: 'Verify', wrong: "'Invalid OTP Entered'", submit: 'Submit Request',
  thanks: 'Your request has been submitted successfully', dashboard: 'Go To Dashboard', total: /Total Request/, requests: 'My requests', request: 'Request number', status: 'Show the status', submitted: 'Received', lookUp: /Request status/,
};
// oxfmt-ignore
const arabic: typeof english = {
  language: 'ar', user: 'yousef.karam', search: 'ما الذي تحتاجه اليوم؟', words: 'حاوية ممتلئة', service: /^حاوية نفايات ممتلئة/, time: 'يوم عمل واحد',
  proceed: 'تقدم', terms: /^أوافق على الشروط/, acceptTerms: 'يرجى الموافقة على الشروط والأحكام.', change: 'تعديل', ok: 'حفظ', read: 'حفظ', selected: 'العنوان المحدد هو',
  geoAddress: /اختر العنوان الجغرافي/, chosen: 'العنوان الجغرافي', photo: ['إضافة صورة', 'الاختيار من المكتبة...'], bin: 'قائمة النفايات: حاوية نفايات ممتلئة (92%)', cat: 'قائمة الغير نفايات: قطة', remove: 'إزالة الصورة',
  save: 'حفظ الموقع', label: 'اسم العنوان', home: 'البيت', describe: 'الوصف',
  number: '971510004416', name: 'الاسم', mobile: 'رقم الهاتف المحمول', send: 'أرسل الرمز', code: 'الرمز الوارد في رسالتنا', verify: 'تحقق', wrong: "'أدخلت رمز غير فعال'", submit: 'إرسال',
  thanks: 'تم تقديم طلبك بنجاح', dashboard: 'الذهاب الى لوحة البيانات', total: /المجموع الكلي/, requests: 'طلباتي', request: 'رقم الطلب', status: 'عرض الحالة', submitted: 'تم الاستلام', lookUp: /حالة الطلب/,
};

test.each([english, arabic])('a request from the search to its ticket, which is found again ($language)', async texts => {
  const walk = await openApp(phone);
  const { page, tap, type, sees, isAccessible, look } = walk;
  if (texts.user) await walk.signIn(texts.user);
  await tap(texts.search);
  await walk.search(texts.words);
  await sees(texts.time);
  await tap(texts.service);
  await tap(texts.proceed);
  await sees(texts.acceptTerms);
  await isAccessible();

  // The place is moved on the map, then chosen from the geo-addresses there.
  await type(texts.describe, 'Two bins');
  await tap(texts.change);
  await page.getByRole('application').last().waitFor();
  // The drag goes 40 pixels right and 20 down in five moves of 8 and 4, so the map gets a movement
  // it can follow and not a single jump.
  await page.mouse.move(200, 400);
  await page.mouse.down();
  await page.mouse.move(240, 420, { steps: 5 });
  await page.mouse.up();
  await isAccessible();
  await tap(texts.ok);
  await sees(texts.selected);
  await tap(texts.read);
  await tap(texts.geoAddress);
  await page.getByRole('dialog').getByRole('button').nth(1).tap();
  // The label, a space, at most one further character, then ten digits. The backslash is doubled
  // because the pattern is built from a template string.
  await sees(new RegExp(`^${texts.chosen} .?\\d{10}`));

  await addPhoto(walk, texts.photo, 90);
  await sees(texts.bin);
  await addPhoto(walk, texts.photo, 40);
  await sees(texts.cat);
  await look('request');
  // The photos stand in the order they were added, so the last button belongs to the cat; the bin
  // must stay, as the ticket is checked for one photo below.
  await page.getByRole('button', { name: texts.remove }).last().tap();
  await expect.poll(() => page.getByText(texts.cat).count()).toBe(0);

  await page.getByRole('checkbox', { name: texts.save }).tap();
  await type(texts.label, texts.home);
  await page.getByRole('checkbox', { name: texts.terms }).tap();
  await tap(texts.proceed);
  if (texts.user) await expect.poll(() => page.getByRole('textbox', { name: texts.mobile }).inputValue()).toBe(texts.number);
  else {
    await type(texts.name, 'Sara Ahmed Ali');
    // Typed the local way, with spaces; the code is then fetched under 971510004567, so the
    // leading 0 must have given way to 971.
    await type(texts.mobile, '051 000 4567');
  }
  await tap(texts.send);
  await type(texts.code, '0000');
  await tap(texts.verify);
  await sees(texts.wrong);
  await look('request-details');
  await isAccessible();
  await type(texts.code, await codeFor(texts.number));
  await tap(texts.verify);
  await tap(texts.submit);
  await sees(texts.thanks);
  await look('request-sent');
  const [number = ''] = /24-\d{6}/.exec(await page.locator('body').innerText()) ?? [];
  // toMatchObject allows further fields in an object, but a list must have the same length: a
  // second attachment, such as the removed cat, would fail here.
  expect(ticketNumbered(number)?.about).toMatchObject({ Description: 'Two bins', attachments: [{ FileName: 'photo.png' }] });

  // Back leads past the form; the ticket stands on the dashboard, and whoever has its number finds it.
  await tap(texts.dashboard);
  await tap(texts.total);
  await sees(number);
  await page.goBack();
  await sees(texts.requests);
  await page.goBack();
  await tap(texts.lookUp);
  await type(texts.request, number);
  await tap(texts.status);
  await sees(texts.submitted);
});

/** From the filled form to the ticket, for a guest whose device the city doesn't know. */
async function proveNumber({ tap, type, sees }: Walk, number: string) {
  await tap('Proceed');
  await type('Name', 'Omar Ali');
  await type('Mobile number', number);
  await tap('Send me a code');
  await type('The code from our message', await codeFor(number));
  await tap('Verify');
  // Stops short of submitting, so that callers can send in their own way, with a double tap or
  // after the proof has been withdrawn.
  await sees('Your number is verified');
}
/**
 * Takes the first match in the page's text and throws if there is none, so call it once the thanks
 * are shown.
 */
const numberOn = async ({ page }: Walk) => /24-\d{6}/.exec(await page.locator('body').innerText())![0];

test.sequential('building noise is reported in its hours, with a recording that can be heard before', async () => {
  setClock(12);
  const walk = await openApp(phone);
  const { page, tap, sees, isAccessible, look } = walk;
  await tap('Services');
  await tap(/Report Construction Noise/);
  await sees('enabled only between 8:00 PM');
  await tap('OK');
  setClock(22);
  await page.reload();
  await tap('Services');
  await tap(/Report Construction Noise/);
  await tap('Record the noise');
  await sees(/^Recording 0:01/);
  await tap('Stop');
  await tap('Hear the recording');
  await sees('Your recording');
  await look('noise');
  await isAccessible();
  await page.getByRole('checkbox', { name: /^I accept/ }).tap();
  await proveNumber(walk, '971510006101');
  await tapTwice(page.getByRole('button', { name: 'Submit Request' }));
  await sees('Your request has been submitted successfully');
  const [sound] = ticketNumbered(await numberOn(walk))!.about!.attachments;
  // The day from today() without its hyphens, then six more digits: the form YYYY-MM-DD gives
  // eight, so fourteen digits stand before .webm.
  expect(sound!.FileName).toMatch(new RegExp(`^noise_${today().replaceAll('-', '')}\\d{6}\\.webm$`));
  // Base64 packs 3 bytes into 4 characters, so more than 1000 characters mean some 750 bytes at
  // least: the file isn't empty.
  expect(sound!.base64String.length).toBeGreaterThan(1000);

  // The city knows the device now: the next report goes at once, with what is still being recorded.
  await tap('Go To Dashboard');
  await tap('Services');
  await tap(/Report Construction Noise/);
  await page.getByRole('checkbox', { name: /^I accept/ }).tap();
  await tap('Record the noise');
  await sees(/^Recording 0:01/);
  // Back during a recording ends the recording and keeps the form, where the sound can then be
  // removed.
  await page.goBack();
  await tap('Remove the recording');
  await tap('Record the noise');
  await sees(/^Recording 0:01/);
  await tap('Submit Request');
  await sees('Your request has been submitted successfully');
  // The removed sound must not come along, and the one still running at the tap must: that leaves
  // one.
  expect(ticketNumbered(await numberOn(walk))!.about!.attachments).toHaveLength(1);
  setClock(10);
});

test.each([
  [
    'en',
    'Services',
    /^Full waste container/,
    'Like this service',
    'Service is Liked',
    'Keep as a favourite',
    'Service is added to Favorite',
    'OK',
    'Dashboard',
  ],
  [
    'ar',
    'الخدمات',
    /^حاوية نفايات ممتلئة/,
    'أعجبتني هذه الخدمة',
    'تم الإعجاب بالخدمة',
    'إضافة إلى المفضلة',
    'تم إضافة الخدمة إلى قائمة المفضلة',
    'حسنا',
    'لوحتي',
  ],
] as const)(
  'a service is liked, and kept as a favourite (%s)',
  async (language, services, service, like, liked, keep, kept, read, dashboard) => {
    const { page, tap, sees } = await openApp(phone);
    if (language === 'ar') await tap('العربية');
    await tap(services);
    await tap(service);
    await tap(like);
    await sees(liked);
    await tap(read);
    await tap(keep);
    await sees(kept);
    await tap(read);
    await expect.poll(() => page.getByRole('button', { name: keep }).getAttribute('aria-pressed')).toBe('true');
    await tap(dashboard);
    await tap(service); // among the favourites
    // The button's name stays the same when pressed; the pressed state alone shows that the
    // favourite outlasted leaving the page.
    await page.getByRole('button', { name: keep, pressed: true }).waitFor();
  },
);

test('nothing that was typed is lost on the way, and an answer that got lost makes no second ticket', async () => {
  // The empty list has to come after the spread to override it: a position is set but may not be
  // read, so the place has to be chosen by hand.
  const walk = await openApp({ ...phone, permissions: [] });
  const { page, tap, type, sees } = walk;
  await tap('Services');
  await tap(/^Stray dogs/);
  await type('Description', 'Three dogs by the school');
  await tap('Proceed');
  await sees('Please choose the place.');
  await tap('Choose the geo-address');
  await tap(/^Other/);
  for (const [number, answer] of [
    ['1000000000', 'Invalid Tolvar Number!!'],
    ['6810045000', 'Restricted Area'],
  ] as const) {
    await type('Geo-address', number);
    await page.keyboard.press('Tab');
    await sees(answer);
    await tap('OK');
  }
  const validation = '**/call/QZ_24_7_Main.MF_TolvarValidation';
  await page.route(validation, call => call.abort());
  await type('Geo-address', '3012345678');
  await page.keyboard.press('Tab');
  await tap('OK');
  await page.unroute(validation);
  // The number was never confirmed, as its check failed; Proceed has to make up for it without the
  // number being typed again.
  await tap('Proceed');
  await sees(/^Varno Frame/);
  for (const away of ['Change', /^Search$/]) {
    await tap(away);
    // Going back before the form has left the screen would leave the form itself, so its
    // disappearance is awaited first.
    await page.getByRole('textbox', { name: 'Description' }).waitFor({ state: 'hidden' });
    await page.goBack();
    await page.getByRole('textbox', { name: 'Description' }).waitFor();
  }
  expect(await page.getByRole('textbox', { name: 'Description' }).inputValue()).toBe('Three dogs by the school');
  await page.getByRole('checkbox', { name: /^I accept/ }).tap();

  // Not used by the other tests here: the total is expected to be exactly 1 further down.
  const mine = '971510006102';
  await proveNumber(walk, mine);
  // The proof is dropped on the server alone. The page still offers to submit, and the refusal
  // must lead to a new code, not to a lost form.
  endDeviceSessions(await page.evaluate(() => localStorage.getItem('secret.device')!)); // the city has forgotten the proof
  await tap('Submit Request');
  await sees('Please Validate your Mobile Number');
  await tap('OK');
  await tap('Send me a code');
  await type('The code from our message', await codeFor(mine));
  await tap('Verify');
  const creation = '**/call/QZ_24_7_Main.ACT_CreateTicket';
  await page.route(creation, call => call.abort());
  await tap('Submit Request');
  await sees('Service unavailable.Please try again after some time.');
  await tap('OK');
  await page.unroute(creation);
  let isLost = false;
  await page.route(creation, async call => {
    if (isLost) return call.continue();
    // Set before the wait, so that a repeat arriving meanwhile is let through. An aborted call, as
    // above, never reaches the server; here the ticket may exist before the answer is lost.
    isLost = true;
    await loseAnswer(call);
  });
  // One tap must do: no error is closed here, so the repeat has to come from the app, and the
  // total of 1 shows that it made no second ticket.
  await tap('Submit Request');
  await sees('Your request has been submitted successfully');
  const number = await numberOn(walk);
  expect(ticketNumbered(number)!.about).toMatchObject({ Description: 'Three dogs by the school', Tolvar: '3012345678' });
  await tap('Go To Dashboard');
  await page.getByRole('button', { name: /^1 ?Total Request/ }).waitFor();

  // Whoever has proved their number needs no code again, and sees in whose name they ask.
  await tap('Services');
  await tap(/^Stray cats/);
  await page.getByRole('button', { name: 'Submit Request' }).waitFor();
  await sees(mine);
  await page.getByText(mine).scrollIntoViewIfNeeded();
  await walk.look('request-known');
  await tap('Change');
  await type('Name', 'Omar Ali Hassan');
  await walk.look('request-change');
  await tap('Done');
  await sees('Omar Ali Hassan');

  // A known place needs no number; an address that isn't saved holds nothing up, and is told.
  await tap('Where is it?');
  await page.getByRole('application').last().waitFor();
  // The two patterns differ in case alone: Ok confirms the map, OK closes the notice after it.
  await tap(/^Ok$/);
  await tap(/^OK$/);
  await tap(/Choose the geo-address/);
  await tap(/^Other/);
  await page.getByRole('checkbox', { name: 'Save Address' }).tap();
  await type('Name of the address', 'Home');
  await page.getByRole('checkbox', { name: /^I accept/ }).tap();
  await page.route('**/call/QZ_24_7_Main.ACT_SaveLabel', call => call.abort());
  await tap('Submit Request');
  await sees('The address could not be saved');
});
