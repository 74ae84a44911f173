/*
 * Drives the app in a browser through booking, finding and deleting queue tickets. The first test
 * runs once per language table, and the tables also differ in who is asking: a guest or a
 * signed-in user. Ticket numbers read off the screen are carried along and looked for again in the
 * directory and on the dashboard. Routes on the page cut off server calls or drop their answers,
 * and the hour comes from setClock, so both have to be in place before the step that depends on
 * them.
 */
import { expect, test } from 'vitest';
import { codeFor, loseAnswer, openApp, prepareWalks, setClock, type Walk } from './road';

prepareWalks();
const phone = { permissions: ['geolocation'], geolocation: { latitude: 25.2697, longitude: 55.3095 } };

// oxfmt-ignore
const english = {
  language: 'en', user: undefined as string | undefined, search: 'What do you need today?', words: 'notary', door: 'Queue ticket', atOnce: 'Immediate', find: 'Find a service', letters: 'NOTA', service: 'Notary', others: 'Housing', centre: /^Al Khor Service Centre/, waiting: '12 Customer waiting',
  now: 'Book now', later: 'Book later', noCentre: 'Please select a service center to book a ticket', read: 'OK', map: 'Map', list: 'List',
  card: '12 digits after 784', born: 'Date of birth', female: 'Female', lastName: 'Ali', last: 'Last name', mobile: 'Mobile number', time: /^Time today/, noTime: 'Future time is required',
  number: '971510004567', send: 'Send me a code', code: 'The code from our message', verify: 'Verify', wrong: 'Invalid OTP', take: 'Take my number', dashboard: 'Dashboard', delete: 'Delete', confirm: 'OK', deleted: 'is deleted.', directions: 'Directions',
};
// oxfmt-ignore
const arabic: typeof english = {
  language: 'ar', user: 'yousef.karam', search: 'ما الذي تحتاجه اليوم؟', words: 'الكاتب العدل', door: 'تذكرة انتظار', atOnce: 'فوري', find: 'ابحث عن خدمة', letters: 'كاتب', service: 'الكاتب العدل', others: 'الإسكان', centre: /^مركز خدمة الخور/, waiting: 'عدد المنتظرين: 12',
  now: 'احجز الآن', later: 'احجز لوقت لاحق', noCentre: 'الرجاء تحديد مركز خدمة لحجز تذكرة', read: 'حسنا', map: 'خريطة', list: 'قائمة',
  card: '12 رقمًا بعد 784', born: 'تاريخ الميلاد', female: 'أنثى', lastName: 'كرم', last: 'اسم العائلة', mobile: 'رقم الهاتف المحمول', time: /^الوقت اليوم/, noTime: 'الرجاء اختيار وقت الحجز',
  number: '971510004416', send: 'أرسل الرمز', code: 'الرمز الوارد في رسالتنا', verify: 'تحقق', wrong: 'الرمز غير صحيح', take: 'احجز التذكرة', dashboard: 'لوحتي', delete: 'حذف', confirm: 'تأكيد', deleted: 'تم حذف', directions: 'الاتجاهات',
};

/**
 * The label asks for the 12 digits after 784, yet the whole number is typed with its prefix and
 * hyphens, which the field has to cope with. No button starts the look-up: once the third answer
 * is tapped, callers simply wait for the filled fields or the error notice.
 */
async function typeCard({ type, page }: Walk, born: string, texts: typeof english) {
  await type(texts.card, '784-1990-1234567-1');
  await type(texts.born, born);
  await page.getByRole('radio', { name: texts.female }).tap();
}

test.each([english, arabic])('a number is taken for now and one for later, found again and given back ($language)', async texts => {
  const walk = await openApp(phone);
  const { page, tap, type, sees, isAccessible, look } = walk;
  if (texts.user) await walk.signIn(texts.user);
  const valueOf = (field: string) => page.getByRole('textbox', { name: field }).filter({ visible: true }).inputValue();
  // Works once the code has been accepted. The pattern is anchored, so it matches an element whose
  // whole text is a number like C-042 and not a sentence that mentions one.
  const takeNumber = async () => {
    await tap(texts.take);
    return page
      .getByText(/^C-\d{3}$/)
      .filter({ visible: true })
      .innerText();
  };

  // From a word for the errand to its centres.
  await tap(texts.search);
  await page.getByRole('searchbox').fill(texts.words);
  await page.getByRole('searchbox').press('Enter');
  await sees(texts.atOnce);
  await tap(texts.door);
  await sees(texts.others);
  await look('queue-directory');
  await isAccessible();
  await type(texts.find, texts.letters);
  await expect.poll(() => page.getByText(texts.others, { exact: true }).filter({ visible: true }).count()).toBe(0);
  await tap(texts.service);
  await sees(texts.waiting);
  await tap(texts.now);
  await sees(texts.noCentre);
  await tap(texts.read);
  await tap(texts.centre);
  await look('queue-centres');
  await isAccessible();
  await page.getByRole('radio', { name: texts.map }).tap();
  const map = page.getByRole('application');
  const pin = map.getByRole('button', { name: texts.centre });
  await pin.waitFor();
  await look('queue-map');
  const size = page.viewportSize()!;
  await page.setViewportSize({ width: 320, height: 480 }); // a low map
  // Distance from the map's upper edge to the pin's: with the map at 100 and the pin at 130 it is
  // 30, while a pin at 90 gives -10 and would be cut off. Polled, as the map may settle only after
  // the resize.
  const fromTop = async () => (await pin.boundingBox())!.y - (await map.boundingBox())!.y;
  await expect.poll(fromTop).toBeGreaterThanOrEqual(0);
  await page.setViewportSize(size);
  // The centre was chosen in the list and isn't tapped again, so the choice has to survive the
  // switch to the map.
  await tap(texts.now);

  // A guest says who they are; whoever has signed in needn't.
  const sayWho = async () => {
    if (!texts.user) await typeCard(walk, '1990-04-25', texts);
    // The mobile number arrives after the look-up or the sign-in, hence the poll; the last name is
    // read just once, so it must be there no later.
    await expect.poll(() => valueOf(texts.mobile)).toBe(texts.number);
    expect(await valueOf(texts.last)).toBe(texts.lastName);
  };
  await sayWho();
  await look('queue-customer');
  await isAccessible();
  await tap(texts.send);
  await type(texts.code, '0000');
  await tap(texts.verify);
  await sees(texts.wrong);
  await look('queue-code');
  // No new code is requested after the wrong try, so the one already sent must still be valid.
  await type(texts.code, await codeFor(texts.number));
  await tap(texts.verify);
  const now = await takeNumber();
  await look('queue-my-ticket');
  await isAccessible();
  // The wait for the popup starts before the tap; the other way round the window could open before
  // anything listens.
  const [way] = await Promise.all([page.waitForEvent('popup'), tap(texts.directions)]);
  await way.close();

  // Back leads to the directory, which has it too, and on to one for later.
  await page.goBack();
  await tap(new RegExp(now));
  await page.getByText(now, { exact: true }).waitFor();
  await page.goBack();
  await tap(texts.service);
  await tap(texts.centre);
  await tap(texts.later);
  await sayWho();
  await tap(texts.send);
  await sees(texts.noTime);
  await tap(texts.time);
  await page.getByRole('radio', { name: '13:30' }).tap();
  await look('queue-later');
  await tap(texts.send);
  await type(texts.code, await codeFor(texts.number));
  await tap(texts.verify);
  const later = await takeNumber();
  await sees('13:30');

  // Both stand on the dashboard: one is opened there and deleted, though the first answer gets lost.
  await tap(texts.dashboard);
  await tap(new RegExp(now));
  await tap(texts.delete);
  const deletion = '**/call/ParvoloModule.Act_DeleteTicketAPICall';
  await page.route(deletion, async call => void (await loseAnswer(call)));
  await tap(texts.confirm);
  await tap(texts.read);
  await page.unroute(deletion);
  // The lost answer belonged to a deletion that may have gone through, so deleting the same ticket
  // again must still end in success.
  await tap(texts.delete);
  await tap(texts.confirm);
  await sees(texts.deleted);
  await tap(texts.read);
  // Waiting for the remaining ticket first proves that the list has loaded; on an empty page the
  // count of 0 would pass at once.
  await page.getByRole('button', { name: new RegExp(later) }).waitFor();
  await expect.poll(() => page.getByRole('button', { name: new RegExp(now) }).count()).toBe(0);
});

test('a card that nobody knows is told; a look-up that fails is no such card, and clears nothing', async () => {
  const walk = await openApp(phone);
  const { tap, type, sees, page } = walk;
  const firstName = () => page.getByRole('textbox', { name: 'First name' }).inputValue();
  await tap('Services');
  await tap(/^Parvolo/);
  await page.getByRole('radio', { name: 'Courts' }).tap();
  await type('Find a service', 'housing');
  await sees('Nothing found');
  await type('Find a service', 'matters');
  await tap('Family matters');
  await tap(/^Varno Courts/);
  await tap('Book now');
  await tap('Send me a code');
  await sees('This field is required.');
  // The typed name is the witness: it must outlast the failed look-up and be cleared by the one
  // that finds nobody.
  await type('First name', 'Sara');
  const lookUp = '**/call/ParvoloModule.MF_validateEmirates';
  await page.route(lookUp, call => call.abort());
  // The first test finds a person with this card number and the day before.
  await typeCard(walk, '1990-04-26', english);
  await sees(/^Service unavailable/);
  await tap('OK');
  expect(await firstName()).toBe('Sara');
  await page.unroute(lookUp);
  // Changing one answer sends the look-up again, now unhindered. A plain 'Male' would also match
  // Female, since names given as strings match parts regardless of case.
  await page.getByRole('radio', { name: 'Male', exact: true }).tap();
  await sees(/^Sorry , Your details are not found/);
  await tap('OK');
  expect(await firstName()).toBe('');
});

test.sequential('tickets from before open from the dashboard; in the afternoon new ones are for now alone', async () => {
  setClock(14);
  const { tap, sees, page, signIn, look } = await openApp(phone);
  await signIn('maryam.alhashimi');
  await tap('Dashboard');
  await tap(/M-042/);
  await page.getByText('M-042', { exact: true }).waitFor();
  await sees('09:40');
  await page.goBack();

  // The city deletes one, but no answer comes: the dashboard knows it all the same.
  await tap(/M-117/);
  await page.route('**/call/ParvoloModule.Act_DeleteTicketAPICall', call => loseAnswer(call).then(() => {}), { times: 2 });
  await tap('Delete');
  await tap('OK');
  await sees(/^Service unavailable/);
  await tap('OK');
  await page.goBack();
  await page.getByRole('button', { name: /M-042/ }).filter({ visible: true }).waitFor();
  await expect.poll(() => page.getByRole('button', { name: /M-117/ }).count()).toBe(0);

  // The route steps aside after two calls, so the list can come only with the third.
  await page.route('**/call/ParvoloModule.MyTickets', call => call.abort(), { times: 2 });
  await tap('New ticket');
  await sees('This didn’t load');
  await tap('Try again');
  await page.getByRole('button', { name: /M-042/ }).filter({ visible: true }).waitFor();
  await tap('Building permits');
  await sees('Today only tickets for now are left.');
  expect(await page.getByRole('button', { name: 'Book later' }).count()).toBe(0);
  await page.getByRole('button', { name: 'Phone' }).first().tap();
  await sees('You are going to call +97140001101');
  await tap('Cancel');
  await page.getByRole('button', { name: 'Geo-address' }).first().tap();
  await sees('0.9 KM');

  // In the evening there are none at all.
  setClock(21);
  // The open page isn't reloaded: opening the service anew is enough to meet the new hour.
  await page.goBack();
  await page.goBack();
  await tap('Building permits');
  await sees('The service centres are closed now. They open at 07:30.');
  await look('queue-closed');
  await tap(/^Al Baladiya/);
  // The notice doesn't lock the page: a centre can still be picked, and the refusal comes at
  // booking.
  await tap('Book now');
  await sees('Center will be closed at booking time');
});
