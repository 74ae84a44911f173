/*
 * Books chalets and grill areas and takes out a park subscription, once in English and once in
 * Arabic, up to the payment. Walks go through the app, while bookPlace and freeChalets act
 * directly on the bookings that the app is shown. That lets a test put somebody else's booking
 * between two taps. The runs in the two languages share these bookings, so each takes days of its
 * own, chosen with say. The order of the steps matters, since later ones count on chalets taken
 * earlier.
 */
import type dayjs from 'dayjs';
import { describe, expect, test } from 'vitest';
import { bookPlace } from '../server/beachpark/bookings';
import { freeChalets } from '../server/beachpark/chalets';
import { placeNumbered } from '../server/beachpark/places';
import { beginSession } from '../server/sessions';
import { cityNow, inDays } from '../src/common/days';
import { payAtGateway } from './paying';
import { openApp, prepareWalks, type Walk } from './road';
import { languages, sayIn } from './saying';

prepareWalks();

describe.each(languages)('in %s', language => {
  // Chooses by language between two values of whatever kind: labels and patterns, but also
  // accounts and the index of a day.
  const say = sayIn(language);
  // Anchored at both ends, so that a longer label doesn't match: Book, for instance, must not hit
  // Book Now.
  const back = say(/^Back$/, /^رجوع$/);
  const book = say(/^Book$/, /^احجز$/);
  const previous = say('Previous', 'السابق');
  const required = say('This field is required.', 'هذا الحقل مطلوب');
  const bookNow = say('Book Now', 'احجز الأن');

  // Signs in before it changes the language, so the switch is made last and holds for the rest of
  // the walk.
  async function open(user?: string) {
    const walk = await openApp({ latin: ['Varno eGovernment'] });
    if (user) await walk.signIn(user);
    if (language === 'Arabic') await walk.tap('العربية');
    return walk;
  }
  async function goTo(service: RegExp, { tap, page }: Walk) {
    await tap(say(/^Services$/, /^الخدمات$/));
    // The list of services is shortened at first, and the service looked for may be in the hidden
    // part.
    await page
      .getByRole('button', { name: say('Show more services', 'عرض المزيد من الخدمات') })
      .last()
      .tap();
    await tap(service);
  }
  const chalets = say(/Chalet booking/, /حجز شاليه/);
  const facilities = say(/Facility booking/, /حجز المرافق/);
  const subscription = say(/Park subscription/, /اشتراك الحديقة/);

  /** Days of their own for the walks that are taken side by side: all chalets are free then. */
  const weekdays = Array.from({ length: 30 }, (_, days) => cityNow().add(days + 20, 'day')).filter(day => [1, 2, 3, 4].includes(day.day()));
  /** Leafs to a day, from the ten days that are open, and takes it. */
  async function chooseDay(day: dayjs.Dayjs, { tap, page }: Walk, opened = 0) {
    // Both ends are cut to the start of the day, which gives whole days. A day 23 days ahead needs
    // two taps on the later days, then the button with index 3. With opened at 1 the second list
    // of ten is on the screen already, and one tap is enough.
    const days = day.startOf('day').diff(cityNow().startOf('day'), 'day');
    for (let list = opened; list < Math.floor(days / 10); list++) await tap(say('Later days', 'الأيام التالية'));
    await page
      .getByRole('group', { name: say('Day', 'يوم الزيارة'), exact: true })
      .getByRole('button')
      .nth(days % 10)
      .tap();
  }
  const [arrival, departure] = [say(/^Arrival/, /^الوصول/), say(/^Departure/, /^المغادرة/)];
  // Types the time into the search of the list first, so that the entry needn't be scrolled to.
  async function choose(field: RegExp, time: string, { tap, type, page }: Walk) {
    await tap(field);
    await type(say('Search', 'بحث'), time);
    await page.getByRole('radio', { name: time }).tap();
  }
  /** What the city knows of a resident, a guest has to say. */
  async function introduce({ tap, type, page }: Walk) {
    await type(say('Full name', 'الاسم الكامل'), 'Sara Ahmed Ali');
    await type(say('Identity card', 'بطاقة الهوية'), '784-1990-1234567-1');
    await type(say('Mobile number', 'رقم الهاتف المحمول'), '0510004567');
    await type(say('E-mail address', 'البريد الإلكتروني'), 'sara@example.com');
    await tap(say(/^Gender/, /^الجنس/));
    await page.getByRole('radio', { name: say('Female', 'أنثى') }).tap();
  }

  test('a resident books a chalet in four taps, and finds it on the dashboard until it is paid', async () => {
    const walk = await open(say('maryam.alhashimi', 'dana.farouk'));
    const { tap, tapFirst, sees, look, isAccessible, page } = walk;
    // English takes the first of the free weekdays and Arabic the second, so neither run finds its
    // chalet booked by the other. Both lie at least 20 days ahead.
    const day = weekdays[say(0, 1)]!;
    await goTo(chalets, walk);
    await look('chalet-calendar');
    await isAccessible();
    await tap(say('The chalets on the park’s website', 'الشاليهات على موقع الحديقة'));
    await page.frameLocator('iframe').last().getByText(say('The next two weeks', 'الأسبوعان القادمان')).waitFor();
    await look('chalet-website');
    await tap(back);
    await chooseDay(day, walk);
    await tap(say('Choose a chalet', 'اختر الشاليه'));
    await sees(say('Chalet 02', 'شاليه 02'));
    await look('chalets');
    await isAccessible();
    // Index 1 is the second chalet in the list, the one that must be missing from the free ones
    // below.
    await page.getByRole('button', { name: bookNow }).nth(1).tap();
    await look('chalet-form');
    await isAccessible();
    await tap(book);
    await sees('1,500.00 AED');
    await look('chalet-payment');
    // The chalet is held from the booking on, before anything is paid. The first part of a name is
    // the English one, which is why this line needs no translation.
    expect(freeChalets(day.format('YYYY-MM-DD')).map(({ name }) => name[0])).not.toContain('Chalet 02');
    const number = /V-\d+/.exec(await page.locator('body').innerText())![0];

    await tap(say(/^Dashboard$/, /^لوحتي$/));
    await tap(say(/^Bookings await payment/, /^حجوزات بانتظار الدفع/));
    await sees(number);
    await look('bookings-to-pay');
    await tapFirst(say('Pay Now', 'ادفع الآن')); // the newest
    await payAtGateway(walk, say);
  });

  test('a guest changes the chalet on the way without typing anything again, looks at the way there, and pays', async () => {
    const walk = await open();
    const { tap, tapFirst, sees, look, isAccessible, page } = walk;
    // Only the calendar fails. The choice of what to book has to appear all the same, and the
    // second try must fill in the days.
    const calendar = '**/call/Al_Sorvel.ACT_GetListOfDates';
    await page.route(calendar, call => call.abort());
    await goTo(chalets, walk);
    await sees(say('Try again', 'حاول مرة أخرى'));
    await page.getByRole('radio', { name: say('Facility', 'المرافق') }).waitFor(); // what else can be booked is there
    await page.unroute(calendar);
    await tap(say('Try again', 'حاول مرة أخرى'));
    await tap(say('Choose a chalet', 'اختر الشاليه'));
    await sees(say('Please choose a day.', 'يرجى اختيار يوم الزيارة.'));
    await tap(say('OK', 'حسنا'));
    const isoDay = (day: dayjs.Dayjs) => day.format('YYYY-MM-DD');
    // Looks 10 to 19 days ahead for days with exactly two chalets free. English takes the first of
    // them and Arabic the last, which keeps the runs apart as long as there are at least two such
    // days.
    const weekend = Array.from({ length: 10 }, (_, days) => cityNow().add(days + 10, 'day'))
      .filter(day => freeChalets(isoDay(day)).length === 2)
      .at(say(0, -1))!;
    await chooseDay(weekend, walk);
    await sees(say('2 chalets free', 'الشاليهات المتاحة: 2'));
    const others = beginSession(`the others of that weekend in ${language}`);
    // Takes the two chalets that were left, after the screen has already promised two. The
    // calendar is out of date now, and only the request for the list finds out that nothing is
    // free.
    for (const id of [108, 112])
      bookPlace({ place: placeNumbered(id)!, day: isoDay(weekend), from: '09:00', to: '21:00' }, undefined, others);
    await tap(say('Choose a chalet', 'اختر الشاليه'));
    await sees(
      say(
        'Sorry! There are not any available chalets for booking at the chosen date.',
        'نعتذر! لا توجد أي شاليهات متاحة للحجز في التاريخ المحدد',
      ),
    );
    await tap(say('OK', 'حسنا'));
    await tap(say('Change', 'تعديل'));
    // The day chosen before lies in the second list of ten, which is still open, so the leafing
    // starts at 1 and not at 0.
    await chooseDay(weekdays[say(2, 3)]!, walk, 1);
    await look('chalet-day');
    // An arrival at 21:00 is not before the departure as it stands, so the app has to ask for a
    // later one. 21:30 then satisfies it.
    await choose(arrival, '21:00', walk);
    await tap(say('Choose a chalet', 'اختر الشاليه'));
    await sees(say('Please choose a departure after the arrival.', 'يرجى اختيار وقت مغادرة بعد وقت الوصول.'));
    await tap(say('OK', 'حسنا'));
    await choose(departure, '21:30', walk);
    await tap(say('Choose a chalet', 'اختر الشاليه'));

    await tapFirst(say('Navigate', 'الاتجاهات'));
    await page.frameLocator('iframe').last().getByText(say('Chalet 01', 'شاليه 01')).waitFor();
    await look('directions');
    await tap(back);
    await page.getByRole('button', { name: bookNow }).first().tap();
    await tap(book);
    // Name, identity card, mobile number, e-mail address and gender: the five things that
    // introduce fills in. The messages must go away with that, without another tap on Book.
    await expect.poll(() => page.getByText(required, { exact: true }).count()).toBe(5);
    await look('chalet-form-wrong');
    await introduce(walk);
    await expect.poll(() => page.getByText(required, { exact: true }).count()).toBe(0);

    await tap(previous);
    // Another chalet is chosen after the form is filled in. What was typed has to stay, as
    // introduce isn't called again.
    await page.getByRole('button', { name: bookNow }).last().tap();
    await sees(say(/^Chalet 12, .* 21:00 to 21:30$/, /^شاليه 12، .* من 21:00 إلى 21:30$/));
    await isAccessible();
    const [day, place] = [weekdays[say(2, 3)]!.format('YYYY-MM-DD'), placeNumbered(112)!];
    // The other booking ends at 12:00 and this one would start at 21:00, yet it is refused: a
    // chalet goes to one party a day. It is made after the form is open, so the app learns of it
    // only on Book.
    bookPlace({ place, day, from: '09:00', to: '12:00' }, undefined, beginSession(`somebody who is quicker in ${language}`));
    await tap(book);
    await sees(say('Somebody has just booked this chalet.', 'تم حجز هذا الشاليه قبل قليل.'));
    await tap(say('OK', 'حسنا'));
    await page.getByText(say('Chalet 12', 'شاليه 12')).filter({ visible: true }).waitFor({ state: 'hidden' });
    for (let screen = 0; screen < 3; screen++) await tap(back);
    // Twelve less the one just taken. The calendar has to ask again here; a remembered answer
    // would still count chalet 12.
    await sees(say('11 chalets free', 'الشاليهات المتاحة: 11'));
    await tap(say('Choose a chalet', 'اختر الشاليه'));
    // The last in the list is now chalet 11, as the check after the payment confirms.
    await page.getByRole('button', { name: bookNow }).last().tap();
    await tap(book);
    await sees('950.00 AED');
    // The name from the form has been handed on to the payment page.
    await expect.poll(() => page.getByRole('textbox', { name: say('Name', 'الاسم') }).inputValue()).toBe('Sara Ahmed Ali');
    await payAtGateway(walk, say);
    await sees(say(/^Chalet 11, /, /^شاليه 11، /));
    await look('chalet-paid');
    await tap(back);
    await sees(facilities); // the services, where they came from
  });

  test('a grill area is found by its category and booked, and somebody else can’t have it then', async () => {
    const walk = await open('bassam.haddad');
    const { tap, sees, look, isAccessible, page } = walk;
    const places = '**/call/Al_Sorvel.GetPlaceDetails';
    await page.route(places, call => call.abort());
    await goTo(facilities, walk);
    await sees(say('Service not available', 'الخدمة غير متوفرة'));
    await tap(say('OK', 'حسنا'));
    await page.unroute(places);
    await tap(say('Try again', 'حاول مرة أخرى'));
    await sees(say('Palm Grill Area', 'منطقة النخيل للشواء'));
    await look('facilities');
    await isAccessible();
    await tap(say('The map on the park’s website', 'الخريطة على موقع الحديقة'));
    await page.frameLocator('iframe').last().getByText(say('Football Pitch', 'ملعب كرة القدم')).waitFor();
    await look('facility-map');
    await tap(back);
    await tap(say('Grill areas', 'مناطق الشواء'));
    await sees(say('Shore Grill Area', 'منطقة الشاطئ للشواء'));
    await look('facility-category');
    await page
      .getByRole('button', { name: say('Navigate', 'الاتجاهات') })
      .last()
      .tap();
    await page.frameLocator('iframe').last().getByText(say('Shore Grill Area', 'منطقة الشاطئ للشواء')).waitFor();
    await tap(back);
    await page
      .getByRole('button', { name: say('Book Facility', 'احجز الآن') })
      .last()
      .tap();
    await tap(say('Next', 'التالي'));
    await sees(say('Please choose a day.', 'يرجى اختيار يوم الزيارة.'));
    // A day too far ahead to be booked, so that a message appears under the field when the finger
    // leaves it.
    await page.locator('input[type=date]').last().fill('2099-01-01');
    await page.getByRole('button', { name: arrival }).tap({ position: { x: 20, y: 4 } }); // what is said of the day moves it down
    await page.getByRole('radio', { name: '09:00' }).tap();
    // Three days ahead in English and four in Arabic, so the two runs don't compete for the same
    // grill area.
    const day = inDays(say(3, 4));
    await page.locator('input[type=date]').last().fill(day);
    await look('facility-day');
    await tap(say('Next', 'التالي'));
    await look('facility-form');
    // There and back again: the day and time must still be set, since they aren't entered a second
    // time.
    await tap(previous);
    await tap(say('Next', 'التالي'));
    await tap(book);
    await sees('150.00 AED');
    // Only the arrival was chosen; the departure half an hour later was put in by the app.
    await sees(say(/^Shore Grill Area, .* 09:00 to 09:30$/, /^منطقة الشاطئ للشواء، .* من 09:00 إلى 09:30$/));
    await look('facility-payment');

    // A second person in an app of their own, as a guest. The first booking isn't paid yet and
    // must block the place already.
    const other = await open();
    await goTo(facilities, other);
    await other.tap(say('Grill areas', 'مناطق الشواء'));
    await other.sees(say('Shore Grill Area', 'منطقة الشاطئ للشواء'));
    await other.tap(say('Book Facility', 'احجز الآن'));
    await other.page.locator('input[type=date]').last().fill(day);
    await other.tap(say('Next', 'التالي'));
    await introduce(other);
    await other.tap(book);
    // The guest kept the time the app proposed, which runs into the 09:00 to 09:30 of the first
    // booking. Unlike a chalet, the place can be had later the same day, at 21:00.
    await other.sees(say('This place is taken at that time.', 'هذا المكان محجوز في هذا الوقت.'));
    await other.tap(say('OK', 'حسنا'));
    await choose(arrival, '21:00', other);
    await choose(departure, '21:30', other);
    await other.tap(say('Next', 'التالي'));
    await other.tap(book);
    await other.sees('150.00 AED');
    // Pays the first booking, whose payment page has been open all the while; the guest's stays
    // unpaid.
    await payAtGateway(walk, say);
  });

  test('a family subscribes for a year, back and forth between the steps, and pays', async () => {
    const walk = await open(say(undefined, 'tariq.mansoor')); // one as a guest, one signed in
    const { tap, type, sees, look, isAccessible, page } = walk;
    const next = say('Next', 'التالي');
    const card = say('Identity card', 'بطاقة الهوية');
    await goTo(subscription, walk);
    await look('subscription');
    await tap(next);
    await sees(required);
    await look('subscription-wrong');
    await type(say('Full name', 'الاسم الكامل'), 'Sara Ahmed Ali');
    // The number starts with the year of birth. Somebody born 17 years ago in the calendar is 17
    // at most, whatever the month, so this stays below 18 in any year the test runs.
    await type(card, `${cityNow().year() - 17}12345671`);
    await type(say('Mobile number', 'رقم الهاتف المحمول'), '971510004567');
    await type(say('E-mail address', 'البريد الإلكتروني'), 'sara+city@studio.design');
    // The Arabic word for nationality begins with the one for gender. The lookahead keeps this
    // pattern from matching both fields.
    await tap(say(/^Gender/, /^الجنس(?!ية)/));
    await page.getByRole('radio', { name: say('Female', 'أنثى') }).tap();
    await tap(say(/^Nationality/, /^الجنسية/));
    // Written without the hamza that the name of the country has in the list; the search must find
    // it even so.
    await type(say('Search', 'بحث'), say('emirates', 'الامارات'));
    await page.getByRole('radio', { name: say('United Arab Emirates', 'الإمارات العربية المتحدة') }).tap();
    await tap(next);
    await sees(say('Your age is less than 18 years.', 'عمرك أقل من 18 سنة.'));
    await tap(say('OK', 'حسنا'));
    await type(card, '199012345671');
    await tap(next);

    const add = say('Add a family member', 'إضافة فرد من العائلة');
    const members: [string, string, string][] = [
      ['Omar Ali', '198812345672', say('Spouse', 'زوج أو زوجة')],
      ['Adam Omar Ali', `${cityNow().year() - 10}12345679`, say('Son', 'ابن')],
      ['Lina Noor', '199512345673', say('Companion', 'شخص مرافق')],
    ];
    await look('family-empty');
    await tap(add);
    const field = page.getByRole('textbox', { name: say('Full name', 'الاسم الكامل') });
    await field.tap({ force: true }); // at once: it has come up under the finger
    await field.and(page.locator(':focus')).waitFor();
    await tap(next);
    // A member without details holds up the step, although the price already counts them. Removing
    // the empty entry makes the family start from nothing again.
    await sees(required);
    await sees('640 AED');
    await tap(say('Remove', 'إزالة'));
    for (const [name, digits, relationship] of members) {
      await tap(add);
      // Waits until the fields of the new member are there: for the second one, the identity card
      // field with index 1. Typing earlier could overwrite the member before.
      await page
        .getByRole('textbox', { name: card })
        .nth(members.findIndex(([other]) => other === name))
        .waitFor();
      await type(say('Full name', 'الاسم الكامل'), name);
      await type(card, digits);
      await page
        .getByRole('button', { name: say(/^Relationship/, /^نوع القرابة/) })
        .last()
        .tap();
      // Exact, because a name otherwise also matches longer labels that contain it, as the Arabic
      // word for son is contained in the one for daughter.
      await page.getByRole('radio', { name: relationship, exact: true }).tap();
    }
    await look('family');
    await isAccessible();
    await tap(next);
    await sees('800 AED');
    await look('subscription-review');
    await tap(back);
    await sees('Adam Omar Ali');
    // Back on the family step everything must be as it was, so that Next leads to the same price
    // without any typing.
    await tap(next);
    await sees('800 AED');
    await isAccessible();
    await tap(say('Subscribe', 'اشترك'));
    await sees('800.00 AED');
    const number = /V-\d+/.exec(await page.locator('body').innerText())![0];
    await tap(back);
    // Subscribing again after going back must lead to the same number, not to a second
    // subscription.
    await tap(say('Subscribe', 'اشترك'));
    await sees(number);
    // The address given in the form can still be replaced on the payment page.
    await type(say('E-mail address', 'البريد الإلكتروني'), 'sara@example.com');
    await payAtGateway(walk, say);
    await tap(back);
    await sees(facilities); // the services, where they came from
  });
});
