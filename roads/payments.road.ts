/*
 * Drives the paying of vouchers, bookings and fines through the app and compares the screens with
 * the server's own records. The tests make vouchers directly in the server's code and keep the
 * objects, so they can read a state or receipt that a payment has changed, or change one behind
 * the app's back. Inside the language block the helpers lead from the home page over the payer's
 * form to the gateway's frame, in that order. Both language runs share the stored bookings and
 * fines, and English has to run first, because the Arabic expectations count on what it has
 * already paid.
 */
import type { Route } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { idOf } from '../server/accounts/residents';
import { merchant } from '../server/payments/paying';
import { makeVoucher, pay, voucherNumbered } from '../server/payments/vouchers';
import { newDevice, startPhone } from './phone';
import { openApp, prepareWalks, type Walk } from './road';
import { languages, sayIn } from './saying';

prepareWalks();
/**
 * Makes a fresh voucher, so a payment in one test can't disturb another. The app has to show price
 * plus fees: 330.50 + 20 = 350.50 AED.
 */
const newVoucher = () => makeVoucher({ service: ['Hire of a waste container', 'استئجار حاوية نفايات'], price: '330.50', fees: '20' });

describe.each(languages)('in %s', language => {
  const say = sayIn(language);
  const payNow = say('Pay', 'ادفع');
  const search = say('Search', 'بحث');
  // Anchored at both ends, so a longer name that merely contains the word doesn't match.
  const back = say(/^Back$/, /^رجوع$/);
  const ok = say('OK', 'حسنا');
  const paid = say('Payment Successfully Done', 'تمت عملية الدفع بنجاح');

  // Signs in before the language is switched, so the sign-in runs in the language the app starts
  // with, in both runs.
  async function open(user?: string) {
    const walk = await openApp({ latin: ['Varno eGovernment', 'Saffron Table'] });
    if (user) await walk.signIn(user);
    if (language === 'Arabic') await walk.tap('العربية');
    return walk;
  }
  async function goTo(place: 'home' | 'dashboard', { tap }: Walk) {
    // The anchors keep this from matching the button "Go To Dashboard", which the receipt page
    // shows.
    await tap(place === 'home' ? say('Home', 'الرئيسية') : say(/^Dashboard$/, /^لوحتي$/));
  }
  // Has to start where the "Pay instantly" card can be tapped. It returns right after the search
  // is sent, so the caller has to wait for what it expects to appear.
  async function find(number: string, { tap, type }: Walk) {
    await tap(say(/Pay instantly/, /ادفع فورًا/));
    await type(say('Voucher number', 'رقم سند الدفع'), number);
    await tap(search);
  }
  // The defaults are valid details; a test that wants an error passes its own address and number.
  async function fillPayer({ type }: Walk, email = 'sara+city@studio.design', mobile = '971510004567') {
    await type(say('Name', 'الاسم'), 'Sara Ahmed Ali');
    await type(say('E-mail address', 'البريد الإلكتروني'), email);
    await type(say('Mobile number', 'رقم الهاتف المحمول'), mobile);
  }
  /** Chooses the gateway, accepts the terms and goes there. */
  async function goToGateway({ tap, page }: Walk) {
    await tap('Varno eGovernment');
    // A click toggles the checkbox, so this helper is for the first attempt on a page. Later
    // attempts there tap Pay alone, or the terms would be unticked again.
    await page.getByRole('checkbox').click();
    await tap(payNow);
  }
  // Builds a locator without looking anything up yet. The frame is searched when the button is
  // used, so this may be called before the gateway has loaded.
  const atGateway = ({ page }: Walk, name: string) => page.frameLocator('iframe').last().getByRole('button', { name });

  test('a guest pays a voucher: everything wrong first, then the receipt and the history, and never twice', async () => {
    const walk = await open();
    const { tap, type, sees, look, isAccessible } = walk;
    const voucher = newVoucher();
    // A new device starts with an empty history; the same place is visited again after the
    // payment.
    await goTo('dashboard', walk);
    await tap(say('Payment history', 'سجل المدفوعات'));
    await sees(say('No Payment History Available', 'لا يوجد سجل للدفع'));
    await tap(ok);
    await goTo('home', walk);

    await tap(say(/Pay instantly/, /ادفع فورًا/));
    // Three searches on one form: an empty number, one that no voucher has, and the real one,
    // which has to work without leaving the page.
    await tap(search);
    await sees(say('This field is required', 'هذا الحقل مطلوب'));
    await type(say('Voucher number', 'رقم سند الدفع'), '000');
    await tap(search);
    await sees(say('Invalid Reference Number or Try again later', 'الرقم المرجعي غير صالح أو حاول مرة أخرى لاحقًا'));
    await look('pay-card');
    await type(say('Voucher number', 'رقم سند الدفع'), voucher.number);
    await tap(search);
    await sees('350.50 AED');
    await isAccessible();
    await look('voucher');

    // Pay on an untouched form has to report the five omissions together, not one after another.
    await tap(payNow);
    await sees(say('Please choose how to pay.', 'يرجى اختيار طريقة الدفع.'));
    await sees(say('Please Enter the Payee Name', 'الرجاء إدخال اسم الدافع'));
    await sees(say('Please Enter the Payee Email', 'الرجاء إدخال البريد الإلكتروني للدافع'));
    await sees(say('Please Enter the Mobile Number', 'الرجاء إدخال رقم الهاتف المحمول'));
    await sees(say('Please accept the terms and conditions.', 'يرجى الموافقة على الشروط والأحكام.'));
    // The two languages try different bad addresses: one without a dot in its domain, one with two
    // dots in a row. The mobile number has six digits, below the ten that the message asks for.
    await fillPayer(walk, say('sara@example', 'sara..ali@example.com'), '971510');
    await goToGateway(walk);
    await sees(say('Please Enter the Valid Email', 'الرجاء إدخال البريد الإلكتروني الصحيح'));
    await sees(say('Mobile Number should not be less than 10 numbers.', 'يجب ألا يقل رقم الجوال عن 10 أرقام.'));
    // The corrected details are followed by a plain Pay, since the gateway and the terms were
    // chosen in the failed attempt and have to be remembered.
    await fillPayer(walk);
    await tap(payNow);
    await look('gateway');
    // Two quick clicks have to end in one payment and an ordinary receipt.
    await atGateway(walk, payNow).dblclick();
    await sees(paid);
    // The receipt exists on the voucher object once it is paid, so this can be read no earlier
    // than after the success message.
    await sees(voucher.receipt!.number);
    await isAccessible();
    await look('paid');

    await tap(say('Go To Dashboard', 'الذهاب الى لوحة البيانات'));
    await tap(say('Payment history', 'سجل المدفوعات'));
    await sees(voucher.receipt!.number);
    await look('device-history');
    await goTo('home', walk);
    await find(voucher.number, walk);
    await sees(say('This voucher is paid.', 'تم دفع هذا السند.'));
    // count() doesn't wait, so the message above has to be seen first; otherwise a page still
    // loading would pass. The exact name leaves out longer ones such as "Pay instantly".
    expect(await walk.page.getByRole('button', { name: payNow, exact: true }).count()).toBe(0);
    await look('voucher-paid');
  });

  test('what was begun before a payment is still there after it', async () => {
    const walk = await open();
    const { tap, type, sees, page } = walk;
    await tap(say('Contact us', 'اتصل بنا'));
    await tap(say('Feedback', 'ملاحظات'));
    // This text is left unsent and is what has to survive the payment.
    await type(say('Comment', 'تعليق'), 'Shade!');
    await tap(search);
    const field = page.getByRole('searchbox');
    await field.fill(say('voucher', 'سند'));
    await field.press('Enter');
    await sees(say('Search Results', 'نتائج البحث')); // suggestions have the same names
    await tap(say('Pay by number', 'الدفع بالرقم'));
    await type(say('Voucher number', 'رقم سند الدفع'), newVoucher().number);
    await tap(search);
    await fillPayer(walk);
    await goToGateway(walk);
    await atGateway(walk, payNow).click();
    await sees(paid);
    // Three steps back from the receipt have to end at the feedback form. If the visit to the
    // gateway left entries of its own in the browser's history, they would end somewhere else.
    await page.goBack();
    await page.goBack();
    await page.goBack();
    expect(await page.getByRole('textbox', { name: say('Comment', 'تعليق') }).inputValue()).toBe('Shade!');
  });

  test('the gateway is left by cancel, by back and by closing the app, and nothing is lost or paid twice', async () => {
    const walk = await open();
    const { tap, sees, look, page } = walk;
    // The first voucher goes through cancel, back and a lost answer until it is paid; the second
    // stays unpaid to the end.
    const [voucher, next] = [newVoucher(), newVoucher()];
    await find(voucher.number, walk);
    await fillPayer(walk);
    await goToGateway(walk);
    await atGateway(walk, say('Cancel', 'إلغاء')).click();
    await sees(say('The payment was not made', 'لم تتم عملية الدفع'));
    await look('cancelled');
    // After the cancelled attempt Pay is tapped without filling in anything, so the form must have
    // kept the details, the gateway and the accepted terms.
    await tap(back);
    await tap(payNow);
    await atGateway(walk, payNow).waitFor();
    // Leaves the gateway by the browser's own back, once its button has shown that it was really
    // open.
    await page.goBack();
    expect(voucher.state).toBe('Approved');

    // The gateway takes the money, but the way back gets lost: the payer sees the receipt, and pays nothing more.
    await tap(payNow);
    await atGateway(walk, payNow).waitFor();
    // Laid after the gateway's button is there, so the empty body can't replace the gateway's own
    // page. The request is still passed on and takes effect on the server; just its answer is
    // withheld from the browser.
    await page.route('**/gateway/**', async route => {
      await route.fetch();
      await route.fulfill({ contentType: 'text/html', body: '' }).catch(() => {}); // the page may have been left meanwhile
    });
    await atGateway(walk, payNow).click();
    // The page shows nothing to wait for now, so the server's own record is polled until the money
    // has been taken.
    await expect.poll(() => voucher.state).toBe('Paid');
    await page.goBack();
    await page.unroute('**/gateway/**');
    // Pay on the voucher that is already paid has to lead straight to the receipt: no button of
    // the gateway is pressed in between.
    await tap(payNow);
    await sees(paid);
    await sees(voucher.receipt!.number);

    await goTo('home', walk);
    await find(next.number, walk);
    await fillPayer(walk);
    await goToGateway(walk);
    await atGateway(walk, payNow).waitFor();
    // Speaks from inside the gateway's frame, as the gateway would, but names a voucher other than
    // the one being paid. The app must not take this for a success and sends the payer to their
    // mail instead.
    await page
      .frames()
      .at(-1)!
      .evaluate(() => parent.postMessage('cityservices://payment?voucher=V-1002', '*')); // about another payment
    await sees(say('Please check you email for payment status', 'يرجى التحقق من بريدك الإلكتروني لمعرفة حالة الدفع'));
    await page.goBack();
    await atGateway(walk, payNow).waitFor();
    // A reload stands for closing the app in the middle of a payment. The second voucher then has
    // to be found with its full 350.50 AED still due.
    await page.reload();
    await find(next.number, walk);
    await sees('350.50 AED');
    // This device paid the voucher itself, so the link may show the receipt; a device that didn't
    // pay is tested further down.
    await page.goto(new URL(`/payment?voucher=${voucher.number}`, page.url()).href);
    await sees(voucher.receipt!.number);
    // One voucher of the link is paid and one isn't, and the result says cancelled: the notice has
    // to be that the payment was not made.
    await page.goto(new URL(`/payment?voucher=${voucher.number},${next.number}&result=cancelled`, page.url()).href);
    await sees(say('The payment was not made', 'لم تتم عملية الدفع'));
  });

  test('a payment that can’t be asked about sends the payer to their mail, and stands in the history', async () => {
    const walk = await open();
    const voucher = newVoucher();
    await find(voucher.number, walk);
    await fillPayer(walk);
    await goToGateway(walk);
    // Blocked after the gateway is reached, so the payment itself goes through and just the app's
    // question about its outcome fails.
    await walk.page.route('**/call/PaymentOVIK.*', call => call.abort());
    await atGateway(walk, payNow).click();
    await walk.sees(say('Please check you email for payment status', 'يرجى التحقق من بريدك الإلكتروني لمعرفة حالة الدفع'));
    await walk.look('pending');
    await walk.tap(say('Go To Dashboard', 'الذهاب الى لوحة البيانات'));
    await walk.tap(say('Payment history', 'سجل المدفوعات'));
    // The receipt shows that the money was taken although the app couldn't confirm it. The block
    // is still in place here.
    await walk.sees(voucher.receipt!.number);
  });

  test('a signed-in person pays some vouchers together; what others have paid meanwhile is left out', async () => {
    const owner = idOf('lina.noor');
    // Due are 80.10 + 20 = 100.10 for the fee, 250.50 for the large one and 180 for the fine,
    // together 530.60. The fourth voucher is at first left unselected.
    const fee = makeVoucher({ owner, service: ['Pet registration', 'تسجيل حيوان أليف'], price: '80.10', fees: '20' });
    const large = makeVoucher({
      owner,
      service: ['Sewer connection', 'التوصيل بشبكة الصرف الصحي'],
      price: '250.50',
      mayBeInstalments: true,
    });
    const fine = makeVoucher({ owner, service: ['Waste beside the container', 'نفايات بجانب الحاوية'], fine: '180' });
    const other = makeVoucher({ owner, service: ['Advertising board', 'لوحة إعلانية'], price: '600' });
    const walk = await open('lina.noor');
    const { tap, sees, look, page, isAccessible } = walk;
    await goTo('dashboard', walk);
    await tap(say('My vouchers', 'سندات الدفع'));
    await tap(say('Select and Pay', 'اختر وادفع'));
    await sees(say("'Please Select the Vouchers To Pay'", "'يرجى تحديد سندات الدفع للدفع'"));
    await tap(ok);
    // Instalments are offered while the large voucher is selected alone and disappear when a
    // second one joins it, which the two checks below follow.
    const convert = page.getByRole('button', { name: say('Convert Installments', 'تحويل إلى اقساط') });
    await tap(RegExp(large.number));
    await convert.waitFor();
    await tap(RegExp(fee.number));
    await expect.poll(() => convert.count()).toBe(0);
    await tap(RegExp(fine.number));
    await sees('530.60 AED');
    await isAccessible();
    await look('vouchers');
    await tap(say('Select and Pay', 'اختر وادفع'));
    await look('vouchers-together');
    // Finds the control by the number of selected vouchers, three, whatever the language puts
    // before the colon.
    await tap(/: 3/);
    await sees('180.00');
    await look('vouchers-selected');
    await tap(back);

    // Paid on the server while the page still lists it, by another payer on another device. The
    // app learns of it when it tries to go to the gateway.
    pay([large], 'somebody else', 'another phone');
    await goToGateway(walk);
    await sees(RegExp(large.number));
    await tap(ok);
    // 530.60 less the large voucher's 250.50 leaves 280.10. The message has to be closed and Pay
    // tapped again, so nobody pays a changed sum unasked.
    await sees('280.10 AED');
    await tap(payNow);
    await atGateway(walk, payNow).click();
    await sees(paid);
    for (const { receipt } of [fee, fine]) await sees(receipt!.number);
    // The unselected voucher must not have been swept along.
    expect(other.state).toBe('Approved');

    await tap(say('Go To Dashboard', 'الذهاب الى لوحة البيانات'));
    await tap(say('Payment history', 'سجل المدفوعات'));
    await sees(fee.receipt!.number);
    // Its owner is signed in, yet the receipt belongs to whoever paid. The fee's receipt is
    // awaited first, so the list is known to be loaded.
    expect(await page.getByText(large.receipt!.number).count()).toBe(0);
    await look('history');

    await goTo('dashboard', walk);
    await tap(say('My vouchers', 'سندات الدفع'));
    await tap(RegExp(other.number));
    await tap(say('Select and Pay', 'اختر وادفع'));
    // Changed on the server after the page has loaded. As it was the one voucher chosen, nothing
    // is left to pay, and closing the message has to lead back to the dashboard.
    other.state = 'Cancelled';
    await goToGateway(walk);
    await sees(RegExp(other.number));
    await tap(ok);
    await sees(say('My requests', 'طلباتي'));
  });

  test('a booking that waits for payment is paid from the dashboard, which knows it at once', async () => {
    const walk = await open('maryam.alhashimi');
    const { tap, tapFirst, sees, page } = walk;
    const waiting = say(/^Bookings await payment/, /^حجوزات بانتظار الدفع/);
    await goTo('dashboard', walk);
    await tap(waiting);
    // The runs share this person's bookings. English pays V-4001 over 1,500.00 and leaves V-4002
    // over 800.00 to Arabic, so the Arabic run fails if it goes first.
    await sees(say('V-4001', 'V-4002'));
    await tapFirst(say('Pay Now', 'ادفع الآن'));
    await sees(say('1,500.00 AED', '800.00 AED'));
    await goToGateway(walk);
    await atGateway(walk, payNow).click();
    await sees(paid);
    await tap(say('Go To Dashboard', 'الذهاب الى لوحة البيانات'));
    // V-4002 was the last one waiting, so the entry on the dashboard gives way to this sentence
    // and there is no list to open.
    if (language === 'Arabic') return sees('لا يوجد حجز بانتظار الدفع.');
    await tap(waiting);
    await sees('V-4002');
    expect(await page.getByText('V-4001').count()).toBe(0);
  });

  test('fines are found by building, company and vehicle, and each that is paid is gone from its list', async () => {
    const walk = await open();
    const { phone, tap, type, sees, look, page, isAccessible } = walk;
    const none = say('Fines records not found', 'لم يتم العثور على سجلات الغرامات');
    // Holds a request for four seconds and then lets it go on.
    const slowly = (route: Route) => new Promise(passed => setTimeout(passed, 4000)).then(() => route.continue());
    // Pays the first fine of the list on show and returns to that list. The delayed request is
    // still open during the payment, so the app can't rely on a moment when nothing loads.
    const payFirst = async () => {
      await tap(say('Pay Now', 'ادفع الآن'));
      await fillPayer(walk);
      await goToGateway(walk);
      await phone.route('**/Main.Check_AnynmousRole', slowly); // something always loads
      await atGateway(walk, payNow).click();
      await sees(paid);
      await tap(back);
    };
    await tap(say(/Clear your fines/, /سدد غراماتك/));
    await tap(search);
    await sees(say('Please enter one of the two numbers.', 'يرجى إدخال أحد الرقمين.'));
    await look('fines-building');
    await type(say('Plot number', 'رقم قطعة الأرض'), '3740162');
    await tap(search);
    // The plot has a single fine. English pays it and sees the list empty; Arabic, coming second,
    // finds none.
    if (language === 'English') {
      await sees('Building waste on the street');
      await look('fines-of-building');
      await payFirst();
      await sees('No fines left');
      await tap(back);
    } else {
      await sees(none);
      await tap(ok);
    }

    await tap(say('Company', 'شركة'));
    await tap(search);
    await sees(say('This field is required', 'هذا الحقل مطلوب'));
    await type(say('Trade licence number', 'رقم الرخصة التجارية'), '618204');
    await tap(search);
    await sees('1000.00');
    await isAccessible();
    await look('fines-of-company');
    await payFirst();
    // Two fines are used up over both runs: after the English payment one of 1000.00 remains,
    // after the Arabic one none does.
    await sees(say('1000.00', 'تم دفع جميع الغرامات.'));
    await tap(back);

    await tap(say('Vehicle', 'مركبة'));
    await type(say('Plate number', 'رقم اللوحة'), '48213');
    // Before each choice a search has to fail because something is still missing; after the third
    // choice the search below succeeds. Starting the loop with the plate number filled in puts the
    // blame on these fields.
    for (const [field, choice] of [
      [say('Plate source', 'مصدر اللوحة'), say('Varno', 'فارنو')],
      [say('Plate type', 'نوع اللوحة'), say('Private', 'خصوصي')],
      [say('Plate colour', 'لون اللوحة'), say('Red', 'أحمر')],
    ] as const) {
      await tap(search);
      await sees(say('This field is required', 'هذا الحقل مطلوب'));
      // Matches the beginning of the name, so it may go on after the label.
      await tap(RegExp(`^${field}`));
      await page.getByRole('radio', { name: choice }).click();
    }
    await look('fines-vehicle');
    await tap(search);
    await sees('500.00');
    await look('fines-of-vehicle');
  });
});

test('nobody learns from a link what somebody else has paid', async () => {
  // A new device that has paid nothing opens a link to somebody else's paid voucher.
  const { sees, page } = await openApp({ path: '/payment?voucher=V-1002' });
  await sees('Please check you email for payment status');
  // The server is asked for the real receipt number, which must not appear anywhere. The notice
  // above is awaited first, since an empty page would pass as well.
  expect(await page.getByText(voucherNumbered('V-1002')!.receipt!.number).count()).toBe(0);
});

test('the phone’s own wallet pays where it can, and what it refuses stays unpaid', async () => {
  const walk = await openApp({
    // Runs in the page and replaces the browser's wallet with one that can be steered. What it
    // records hangs on window, from where the test reads it at the end.
    script: () => {
      Object.defineProperty(navigator, 'userAgent', { value: 'iPhone' });
      const sheet = { answers: [] as string[], outcomes: [] as string[] };
      class Sheet extends EventTarget {
        constructor(
          _: unknown,
          readonly bill: { total: { amount: { value: string } } },
        ) {
          super();
        }
        async show() {
          // The sum is noted before the outcome is decided: the first call makes the list one long
          // and throws, as when a person closes the sheet; the second returns a token.
          sheet.answers.push(this.bill.total.amount.value);
          if (sheet.answers.length === 1) throw new DOMException('The person has closed the sheet', 'AbortError');
          return { details: { token: 'for one payment' }, complete: async (outcome: string) => void sheet.outcomes.push(outcome) };
        }
      }
      Object.assign(window, { sheet, PaymentRequest: Sheet, ApplePaySession: { canMakePayments: () => true } });
    },
  });
  const { tap, type, sees, page, look } = walk;
  const voucher = newVoucher();
  await tap(/Pay instantly/);
  await type('Voucher number', voucher.number);
  await tap('Search');
  await sees('Varno eGovernment');
  // The browser can pay by wallet, but the server has no merchant id yet, so the wallet must not
  // be offered. Once the id is set, a new search has to bring it up.
  expect(await page.getByText('Apple Pay').count()).toBe(0);
  await page.goBack();
  merchant.id = 'merchant.example.city.services';
  await tap('Search');
  await type('Name', 'Sara Ahmed Ali');
  await type('E-mail address', 'sara+city@studio.design');
  await type('Mobile number', '971510004567');
  await page.getByRole('checkbox').click();
  await tap('Varno eGovernment');
  await tap('Apple Pay');
  await tap('Pay');
  await sees('The payment was not made. You have not been charged.');
  await tap('OK');
  // Closing the sheet costs nothing: the voucher is still open, and Pay works again without
  // filling in the form anew.
  expect(voucher.state).toBe('Approved');
  await tap('Pay');
  await sees('Payment Successfully Done');
  await sees(RegExp(voucher.receipt!.number));
  // The sheet was opened twice with the full sum, 330.50 + 20, but completed once, with success.
  expect(await page.evaluate(() => (window as unknown as { sheet: object }).sheet)).toEqual({
    answers: ['350.50', '350.50'],
    outcomes: ['success'],
  });
  await look('wallet');
});

// The two systems run one after the other, not at the same time.
test.sequential.each(['android', 'ios'] as const)('on %s a voucher is paid', async system => {
  const { tap, type, sees, submit } = await startPhone(newDevice(system));
  const voucher = newVoucher();
  await tap('Pay instantly');
  await type('Voucher number', voucher.number);
  await tap('Search');
  await tap('Varno eGovernment');
  await type('Name', 'Sara Ahmed Ali');
  await type('E-mail address', 'sara+city@studio.design');
  await type('Mobile number', '971510004567');
  await tap('By tapping on "Pay" you are agreeing with our Terms & Conditions');
  await tap('Pay');
  // There is no button in an iframe to press here; the gateway's answer is submitted as a form
  // value.
  await submit({ answer: 'pay' });
  await sees('Payment Successfully Done');
  await sees(voucher.receipt!.number);
});
