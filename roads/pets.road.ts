/*
 * Walks through the pet services: adopting, reporting a stray, adding a registered pet and finding
 * a clinic. The tests run once per language, with the texts, the person and sometimes the kind of
 * failure taken from a table. Several of them let the server do its work but lose the answer, then
 * check that a repeated request doesn't count twice. What the server did is read from that lost
 * answer or from the outbox of sent mails.
 */
import { expect, test } from 'vitest';
import { residents } from '../server/accounts/residents';
import { addPhoto } from './photo';
import { cityUrl, loseAnswer, openApp, outbox, prepareWalks, type Walk } from './road';

prepareWalks();
/**
 * Options for a phone that may be located and stands at a fixed point, from which the tests expect
 * a certain street and clinics nearby.
 */
const place = { permissions: ['geolocation'], geolocation: { latitude: 25.329743, longitude: 55.41362 } };

// oxfmt-ignore
const english = {
  locale: 'en-GB', home: 'Home', list: 'Show as a list', card: /^Pet services/, ok: 'OK', back: 'Back', needed: 'This field is required.',
  person: 'grace.wanjiru', adopt: /^Adopt a pet/, filter: 'Filter', dog: 'Dog', cat: 'Cat', breeds: 'Breeds', part: 'mau', pet: /^Simsim/, age: '5 months', other: /^Zafaran/,
  ask: 'Ask to adopt', filed: /successfully created. Request reference ID is 62\d\d/, before: /^'You have already requested for P-1025/,
};
// oxfmt-ignore
const arabic: typeof english = {
  locale: 'ar-AE', home: 'الرئيسية', list: 'عرض على شكل قائمة', card: /^خدمات الحيوانات الأليفة/, ok: 'حسنا', back: 'رجوع', needed: 'هذا الحقل مطلوب',
  person: 'yousef.karam', adopt: /^تبني حيوان أليف/, filter: 'تصفية نتائج البحث', dog: 'كلب', cat: 'قطة', breeds: 'السلالات', part: 'ماو', pet: /^سمسم/, age: '5 أشهر', other: /^زعفران/,
  ask: 'طلب التبني', filed: /تم إنشاء طلب التبني بنجاح. معرف مرجع الطلب هو 62\d\d/, before: /^لقد طلبت بالفعل تبني P-1025/,
};

/**
 * Has to start on the home page. It returns once the adoption entry is visible, so the page of the
 * pets is ready for the next tap.
 */
async function toPets({ tap, sees }: Walk, { list, card, adopt }: typeof english) {
  await tap(list);
  await tap(card);
  await sees(adopt);
}

// The languages sign in different people, so the first run's request for P-1025 doesn't make the
// second run's a repetition.
test.each([english, arabic])('pets are narrowed down, one is looked at and asked for ($locale)', async texts => {
  const walk = await openApp({ locale: texts.locale });
  const { page, tap, sees, type, isAccessible, look } = walk;
  // Counts what is visible, so entries hidden elsewhere in the page don't spoil the numbers below.
  const pets = page.getByRole('listitem').filter({ visible: true });
  await walk.signIn(texts.person);
  await tap(texts.home);
  await toPets(walk, texts);
  await isAccessible();
  await look('pets');
  await tap(texts.adopt);
  await expect.poll(() => pets.count()).toBe(10);
  await look('pets-adoption');
  await tap(texts.filter);
  await page.getByRole('radio', { name: texts.cat }).tap();
  // The list goes from 10 to 9 when narrowed to cats, and to 3 with a part of a breed's name.
  await expect.poll(() => pets.count()).toBe(9);
  await type(texts.breeds, texts.part);
  await expect.poll(() => pets.count()).toBe(3);
  await isAccessible();
  await look('pets-filter');
  // The last slider is the thumb for the upper age; the drags below move it to 0 and then to 100.
  const oldest = page.getByRole('slider').filter({ visible: true }).last();
  // Roughly the length of the slider: at a width of 400 a drag covers 330 pixels.
  const track = page.viewportSize()!.width - 70;
  for (const [way, age] of [
    [-1, '0'], // both thumbs stand in one place now
    [1, '100'],
  ] as const) {
    // Measured anew in each round, because the first drag has moved the thumb.
    const { x, y } = (await oldest.boundingBox())!;
    await page.mouse.move(x + 10, y + 10);
    await page.mouse.down();
    // In Arabic the slider runs from right to left, so the same way in years is the opposite way
    // on the screen. The steps in between make it a drag rather than a jump.
    await page.mouse.move(x + 10 + track * way * (texts === arabic ? -1 : 1), y + 10, { steps: 5 });
    await page.mouse.up();
    // Ending at 100 also opens the range again, so that the pet of five months is in the list for
    // the next tap.
    await expect.poll(() => oldest.getAttribute('aria-valuenow')).toBe(age);
  }

  await tap(texts.pet);
  await sees(texts.age);
  await isAccessible();
  await look('pets-details');
  // The first request reaches the server but its answer is lost. The person still has to see the
  // request as filed, not be told of an earlier one.
  await page.route('**/call/Pimzo.MF_ReqAdoption_CallAPI', loseAnswer, { times: 1 });
  await tap(texts.ask);
  await sees(texts.filed);
  await tap(texts.ok);
  await sees(texts.other); // the list is there again

  // Nobody signs in here: the reopened app has to know the person, and the server the request,
  // which it refuses to take a second time.
  const again = await walk.reopen(); // the device remembers
  await toPets(again, texts);
  for (const control of [texts.adopt, texts.pet, texts.ask]) await again.tap(control);
  await again.sees(texts.before);
});

// oxfmt-ignore
const stray = {
  en: {
    ...english, report: /^Report a stray animal/, next: 'Next', photo: ['Add a photo', 'Choose from Library...'] as [string, string],
    chooseOne: 'Please choose one.', words: 'In a few words', dog: 'Dog', black: 'Black', red: 'Red', tag: 'Number on the tag', digits: 'Please enter digits only.',
    breed: 'Breed', unknown: 'Not sure', street: /Al Rabee/, day: 'Day',
    mobile: 'Mobile number', wrongMobile: 'Please enter 971 and nine digits.', slide: /^Please slide to/, send: 'Submit',
    failed: /^Error Occured/, filed: /Stray has been reported successfully whose ID is 61\d\d/, mailed: 'Congratulations, email has been sent, please check',
  },
  ar: {
    ...arabic, report: /^الإبلاغ عن حيوان ضال/, next: 'التالي', photo: ['إضافة صورة', 'الاختيار من المكتبة...'] as [string, string],
    chooseOne: 'يرجى اختيار أحد الخيارات.', words: 'الوصف باختصار', dog: 'كلب', black: 'أسود', red: 'أحمر', tag: 'الرقم على البطاقة', digits: 'يرجى إدخال أرقام فقط.',
    breed: 'السلالة', unknown: 'غير معروف', street: /الربيع/, day: 'التاريخ',
    mobile: 'رقم الهاتف المحمول', wrongMobile: 'يرجى إدخال الرقم 971 متبوعًا بتسعة أرقام.', slide: /^يرجى تحريك المؤشر إلى/, send: 'إرسال',
    failed: /^الخدمة غير متوفرة/, filed: /61\d\d هو رقم بلاغك/, mailed: '',
  },
};
test.each([stray.en, stray.ar])('a stray animal is reported, with every step wrong first ($locale)', async texts => {
  const walk = await openApp({ ...place, locale: texts.locale });
  const { page, phone, tap, sees, type, isAccessible, look } = walk;
  // The exact name keeps a short word from matching a longer option that contains it.
  const choose = (name: string) => page.getByRole('radio', { name, exact: true }).filter({ visible: true }).tap();
  await walk.signIn(texts.person);
  await tap(texts.home);
  await toPets(walk, texts);
  await tap(texts.report);
  await tap(texts.next);
  await sees(texts.needed);
  await sees(texts.chooseOne);
  await isAccessible();
  await look('stray-animal');
  await addPhoto(walk, texts.photo);
  await type(texts.words, 'كلب بني');
  await choose(texts.dog);
  await choose(texts.black);
  await choose(texts.red);
  // A letter in the tag number is refused, while 0012 with its leading zeros is accepted further
  // down.
  await type(texts.tag, '12 a');
  await tap(texts.next);
  await sees(texts.digits);
  await type(texts.tag, '0012');
  await tap(texts.next);

  // The second step is sent empty as well, to show that it checks its own fields.
  await tap(texts.next);
  await sees(texts.needed);
  await look('stray-more');
  await type(texts.breed, 'Saluki');
  await choose(texts.unknown);
  await phone.setGeolocation(place.geolocation); // a browser in a walk finds no position by itself
  await tap(texts.next);

  // The street comes from the phone's position; nobody has typed it.
  await sees(texts.street);
  await isAccessible();
  await look('stray-place');
  const day = page.locator('input[type=date]').filter({ visible: true });
  // The day is filled in from the start. It is kept here, emptied to provoke the error, and put
  // back.
  const today = await day.inputValue();
  await day.fill('');
  await tap(texts.next);
  await sees(texts.needed);
  await day.fill(today);
  await tap(texts.next);

  // What the city knows of the person stands there already.
  await expect.poll(() => page.getByRole('textbox', { name: texts.mobile }).inputValue()).toMatch(/^971/);
  await type(texts.mobile, '12');
  // Both faults, the short number and the untouched slider, have to be reported at once.
  await tap(texts.send);
  await sees(texts.wrongMobile);
  await sees(texts.slide);
  await isAccessible();
  await look('stray-reporter');
  // The form of the number used within the country, with spaces, has to be accepted too, although
  // the message asks for 971 and nine digits.
  await type(texts.mobile, '050 123 4567');
  // The number to slide to is read from the sentence on the page, since it isn't known beforehand.
  const target = Number(/\d+/.exec((await page.getByText(texts.slide).textContent())!)![0]);
  await page.getByRole('slider').focus();
  // Counts ten for each key press, starting from zero: a target of 40 takes four presses.
  for (let at = 0; at < target; at += 10) await page.keyboard.press('ArrowUp');

  const call = '**/call/Pimzo.MF_ReportStray';
  // Keeps the answer that the app didn't get, to compare its report number with the one shown in
  // the end.
  let lost = '';
  // Both automatic tries lose their answers, so the person sees a failure although the report is
  // filed. With the two used up, the next sending gets through.
  await page.route(call, async route => void (lost = await loseAnswer(route)), { times: 2 }); // the app asks twice by itself
  // The table for Arabic has no text for the mail, which makes that run the one where mailing
  // fails. The report must succeed regardless.
  if (!texts.mailed) await page.route('**/call/Email.*', route => route.abort()); // the report stands all the same
  await tap(texts.send);
  await sees(texts.failed);
  await tap(texts.ok);
  await tap(texts.send);
  await sees(texts.filed);
  const number = /61\d\d/.exec((await page.getByText(texts.filed).textContent())!)![0];
  // The number shown after the second sending has to be the one in the lost answer; a different
  // one would mean a second report.
  expect(lost).toContain(`"${number}"`); // it is one report
  await tap(texts.ok);
  if (texts.mailed) {
    await sees(texts.mailed);
    await tap(texts.ok);
    expect(await outbox()).toContain(`Report has been sent for the pet whose PzID is ${number}`);
  }
  await sees(texts.adopt);
  await tap(texts.back);
  // One step back from the pets has to reach the home page with its card.
  await page.getByRole('button', { name: texts.card }).waitFor(); // there is one page of the pets
});

// oxfmt-ignore
const registered = {
  en: {
    ...english, person: 'priya.nair', add: /^Add your pet/, yes: 'YES', chip: 'Microchip number', tag: 'Tag number', digits: 'Please enter digits only.', find: 'Find my pet',
    unknown: '784000000000009', none: /^Could not find any pet/, own: ['784 0000 0000 0001', '1001'], mail: 'p***@example.com',
    check: 'I have opened the link', notYet: /^Seems like you haven't clicked/, link: 'locale=en', page: 'Biscuit is in the account of priya.nair now.', added: 'Pet is already added', again: "'Pet Already added'",
  },
  ar: {
    ...arabic, add: /^إضافة حيوانك الأليف/, yes: 'نعم', chip: 'رقم الشريحة الإلكترونية', tag: 'رقم بطاقة التعريف', digits: 'يرجى إدخال أرقام فقط.', find: 'البحث عن حيواني',
    unknown: '784000000000009', none: /^تعذر العثور على حيوان أليف/, own: ['784 0000 0000 0003', '1003'], mail: 'y***@example.com',
    check: 'فتحت الرابط', notYet: /^يبدو أنك لم تفتح الرابط بعد/, link: 'locale=ar', page: 'تمت إضافة فستق إلى حساب yousef.karam.', added: 'تمت إضافة الحيوان الأليف', again: 'هذا الحيوان الأليف مضاف من قبل.',
  },
};
test.each([registered.en, registered.ar])(
  'a registered pet is added once its owner has opened the link in the mail ($locale)',
  async texts => {
    const walk = await openApp({ locale: texts.locale });
    const { phone, tap, sees, type, isAccessible, look } = walk;
    await walk.signIn(texts.person);
    await tap(texts.home);
    await toPets(walk, texts);
    await tap(texts.add);
    await look('pets-add');
    await tap(texts.yes);
    // Starts with a chip number nobody has. The tag is then tried missing, with a letter in it,
    // and right, so the last search fails because of the chip alone.
    await type(texts.chip, texts.unknown);
    await tap(texts.find);
    await sees(texts.needed);
    await type(texts.tag, '10a1');
    await tap(texts.find);
    await sees(texts.digits);
    // A right tag with a foreign chip must find nothing: both numbers have to belong to the same
    // pet.
    await type(texts.tag, texts.own[1]!);
    await tap(texts.find);
    await sees(texts.none);
    await tap(texts.ok);
    // This number is written with spaces, in groups, and has to be found like that.
    await type(texts.chip, texts.own[0]!);
    const isLost = texts === registered.ar; // the answer: the mail has gone all the same
    // Loses two answers in a row, so the Arabic run gets no word that the mail was sent and goes
    // on without that message.
    if (isLost) await walk.page.route('**/call/Email.*', loseAnswer, { times: 2 });
    await tap(texts.find);
    if (!isLost) {
      await sees('Congratulations, email has been sent, please check');
      await tap(texts.ok);
    }

    // Reached in both runs, with or without the answer. The address is shown masked, enough for
    // the owner to recognise it.
    await sees(texts.mail);
    await isAccessible();
    await look('pets-owner');
    // Claiming to have opened the link isn't enough; the server has to know of it.
    await tap(texts.check);
    await sees(texts.notYet);
    await tap(texts.ok);
    // The outbox is one page with an article per mail, so it is cut there and the first mail to
    // this person is taken.
    const mail = (await outbox()).split('<article>').find(sent => sent.includes(`${texts.person}@example.com`))!;
    const opened = await phone.newPage();
    // The mail holds links that differ in their ending. The expression collects the paths up to a
    // quote, a space or a tag, and the one in the language of the run is opened.
    await opened.goto(cityUrl + mail.match(/\/pet-services\/owner\/[^<\s"]+/g)!.find(link => link.endsWith(texts.link))!);
    await opened.getByText(texts.page).waitFor();
    await opened.close();
    // The same button as before now succeeds, because the link was opened in another page in the
    // meantime.
    await tap(texts.check);
    await sees(texts.added);
    await tap(texts.ok);
    await tap(texts.yes); // the question stands there again
    // Entering the same pet again has to be answered as already added.
    await type(texts.chip, texts.own[0]!);
    await type(texts.tag, texts.own[1]!);
    await tap(texts.find);
    await sees(texts.again);
  },
);

// oxfmt-ignore
const clinic = {
  en: {
    ...english, add: /^Add your pet/, no: /^NO$/, clinics: 'Clinics', beside: 'Lighthouse Vets', name: 'Camel Care Centre', details: 'More Details', phone: /^Phone/, way: 'Directions', start: 'Start', there: /^Camel Care Centre|^Sorvel Highway/,
  },
  ar: {
    ...arabic, add: /^إضافة حيوانك الأليف/, no: /^لا$/, clinics: 'عيادة', beside: 'عيادة المنارة البيطرية', name: 'مركز رعاية الإبل', details: 'المزيد من التفاصيل', phone: /^الهاتف/, way: 'الاتجاهات', start: 'ابدأ', there: /^مركز رعاية الإبل|^طريق السورفيل/,
  },
};
test.each([clinic.en, clinic.ar])(
  'a guest is sent to sign in and comes back by itself, finds a clinic on the map and drives there ($locale)',
  async texts => {
    const walk = await openApp({ ...place, locale: texts.locale });
    const { page, phone, tap, sees, isAccessible, look } = walk;
    await toPets(walk, texts);
    await tap(texts.add);
    // The sign-in form stands in an iframe. After it is sent the test doesn't navigate: the
    // question whether the pet is registered has to come up by itself.
    const form = page.frameLocator('iframe').last();
    await form.locator('[name=name]').fill(texts.person);
    // The password is taken from the server's own list of residents, where this person must have
    // one.
    await form.locator('[name=password]').fill(residents.find(({ name }) => name === texts.person)!.password!);
    await form.locator('button').tap();

    await phone.setGeolocation(place.geolocation); // a browser in a walk finds no position by itself
    await tap(texts.no);
    await page.getByRole('radio', { name: texts.clinics }).tap();
    await look('clinics');
    // Aims half a width below the top of the pin, so the height of the picture doesn't matter.
    const { x, y, width } = (await page.getByRole('button', { name: texts.beside }).locator('svg').boundingBox())!;
    await page.touchscreen.tap(x + width / 2, y + width / 2); // the next pin is closer than a finger is wide
    // Opened, the clinic has its name in capitals, which tells it from the label of its pin.
    await sees(texts.beside.toUpperCase());
    await page.goBack();
    const size = page.viewportSize()!;
    await page.setViewportSize({ ...size, height: 640 }); // where the sheet lies over most of the map
    await page.getByRole('button', { name: texts.name }).click();
    const sheet = page.getByRole('dialog');
    await sheet.getByText(texts.name.toUpperCase()).waitFor();
    await look('clinic-chosen');
    // With the dialog open the map may be hidden from assistive technology, so the pin has to be
    // searched among hidden elements too.
    const pin = page.getByRole('button', { name: texts.name, includeHidden: true }).locator('svg');
    // The pin, taken as 44 pixels high, has to end above the heading of the sheet: with its top at
    // 200, the heading must lie below 244. Polled, because the map needs time to move.
    await expect.poll(async () => (await pin.boundingBox())!.y + 44).toBeLessThan((await sheet.getByRole('heading').boundingBox())!.y);
    await page.setViewportSize(size);
    await tap(texts.details);
    // Allows for one character in front of the plus sign.
    await sees(/^\S?\+971 4 000/);
    await isAccessible();
    await look('clinic');
    // Waits for the new page from before the tap, so that its opening can't be missed. The
    // position is given again after the tap, for the page that asks for directions.
    const [route] = await Promise.all([
      phone.waitForEvent('page'),
      (async () => {
        await tap(texts.way);
        await phone.setGeolocation(place.geolocation);
      })(),
    ]);
    await route.getByText(texts.start, { exact: true }).waitFor();
    // The destination may be named by the clinic or by its road, so either will do.
    await route.getByText(texts.there).first().waitFor();
  },
);
