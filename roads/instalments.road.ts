/*
 * Takes requests for paying vouchers in instalments through the app: building, pricing,
 * submitting, deleting, drafting, reading, and repeating after a failure. The helpers build on
 * each other: openFor signs in and stops at the dashboard in the wanted language, convert goes on
 * to an open request with two vouchers, and attach and answer deal with uploads and messages.
 * Tests that use the same person's vouchers and requests run one after another, because they
 * change the same data. One test also calls server modules directly to change data behind the open
 * page, which works only while server and test share a process.
 */
import { describe, expect, test } from 'vitest';
import { idOf } from '../server/accounts/residents';
import { createPdf } from '../server/documents/pdf';
import { bounced } from '../server/instalments/holds';
import { makeVoucher, pay } from '../server/payments/vouchers';
import { openApp, prepareWalks, tapTwice, type Walk } from './road';
import { languages, sayIn, type Language, type Say } from './saying';

prepareWalks();

/** Yousef has vouchers for a new plan. The city remembers in which language a person used the app last. */
async function openFor(language: Language, name = 'yousef.karam') {
  const walk = await openApp({ latin: ['Identity card.png', 'Identity card.pdf', 'Payment undertaking.pdf'] });
  await walk.signIn(name);
  const isArabic = language === 'Arabic';
  // The language is read from the page after signing in, and the switch is tapped only if it
  // differs. A tap without this check would look for a button naming the language already in use.
  if ((await walk.page.evaluate(() => document.documentElement.lang === 'ar')) !== isArabic) {
    await walk.tap(isArabic ? 'العربية' : 'English');
    await walk.sees(isArabic ? 'ما الذي تحتاجه اليوم؟' : 'What do you need today?'); // a new language begins at home
  }
  await walk.tap(isArabic ? 'لوحتي' : 'Dashboard');
  await walk.sees(isArabic ? 'طلباتي' : 'My requests');
  return walk;
}
/**
 * Waits for the message before tapping OK, so a missing or different message fails here and not at
 * some later step.
 */
async function answer({ sees, tap }: Walk, say: Say, message: string | RegExp) {
  await sees(message);
  await tap(say('OK', 'حسنا'));
}
/**
 * Uploads one file for the named document and expects success. The last entry of choose must be
 * the control that opens the file chooser; those before it are merely tapped. With "Select Image"
 * and "Choose from Library..." the loop taps the first and the second opens the chooser; with
 * "Select file" alone the loop does nothing. An empty list would leave nothing to tap.
 */
async function attach(
  walk: Walk,
  say: Say,
  document: string,
  how: string,
  choose: string[],
  file: { name: string; mimeType: string; buffer: Buffer },
) {
  const { page, tap, look } = walk;
  await tap(say(`Upload: ${document}`, `رفع: ${document}`));
  await look('upload');
  await tap(how);
  for (const control of choose.slice(0, -1)) await tap(control);
  // Waiting for the chooser has to begin before the tap that opens it, or the event could pass
  // unheard.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap(choose.at(-1)!)]);
  await chooser.setFiles(file);
  // The save button is awaited before the picture is taken. The filter skips buttons of the same
  // name that are on the page but hidden.
  await page
    .getByRole('button', { name: say('save', 'حفظ') })
    .filter({ visible: true })
    .waitFor();
  await look('picked');
  await tap(say('save', 'حفظ'));
  await answer(walk, say, say('File uploaded!', 'تم رفع الملف !'));
}

/** Two vouchers of 12,300 together become a request. */
async function convert(language: Language) {
  const say = sayIn(language);
  const walk = await openFor(language);
  const { tap, sees } = walk;
  await tap(say('My vouchers', 'سندات الدفع'));
  await tap(say('Building permit for a workshop', 'ترخيص بناء ورشة'));
  await tap(say('Goods stored on the pavement', 'تخزين بضائع على الرصيف'));
  await tap(say('Convert Installments', 'تحويل إلى اقساط'));
  // Waiting for the total means that callers start with both vouchers loaded.
  await sees('12,300.00');
  return walk;
}

// The tests in this group sign in as the same person, and convert picks the same two vouchers each
// time, so runs side by side would take them from each other.
describe.sequential('one person’s requests', () => {
  test.each(languages)('vouchers that can’t be added, and one that is added and taken out again (%s)', async language => {
    const say = sayIn(language);
    const walk = await convert(language);
    const { tap, type, sees, look, isAccessible } = walk;
    await look('vouchers');
    await isAccessible();
    await tap(say('Add Payment', 'إضافة سند دفع'));
    await look('add');
    await tap(say('Payment Voucher Inquiry', 'إستعلام عن سندات الدفع'));
    // Used for three numbers that are refused for different reasons: unknown, not eligible, and
    // already in the list. The total checked further down shows that none of them slipped in.
    const add = async (number: string) => {
      await type(say('Payment Voucher No', 'رقم سند الدفع'), number);
      await tap(say('Add to List', 'أضف إلى القائمة'));
    };
    await add('PV-9999');
    await answer(walk, say, say('Voucher not found!', 'سند الدفع غير موجود'));
    await add('PV-2003');
    await answer(walk, say, say('This voucher is not eligible for installment!', 'سند الدفع غير مؤهل للتقسيط'));
    await add('PV-2001');
    await answer(walk, say, say('Voucher Added Already!', 'تمت إضافة سند الدفع إلى القائمة سابقا'));
    // Lower-case letters must find the voucher too. Find only shows its amount; adding it raises
    // the total from 12,300 to 13,300.
    await type(say('Payment Voucher No', 'رقم سند الدفع'), 'pv-2004');
    await tap(say('Find', 'بحث'));
    await sees('1,000.00');
    await look('inquiry');
    await tap(say('Add to List', 'أضف إلى القائمة'));
    await sees('13,300.00');
    const land = say('Use of municipal land', 'استخدام أرض تابعة للبلدية');
    // Taking the voucher out brings the total back to 12,300 and makes it available again, which
    // the list of unsettled fees below relies on.
    await tap(say(`Remove ${land}`, `إزالة ${land}`));
    await sees('12,300.00');
    await tap(say('Add Payment', 'إضافة سند دفع'));
    await tap(say('Unsettled Fees/Fines', 'قائمة الرسوم / الغرامات الغير مسددة'));
    // In this list a tap on the voucher adds it at once, without an Add button.
    await tap(new RegExp(`^${land}`));
    await sees('13,300.00');
    await look('unsettled');
    await isAccessible();
    await tap(say('View Request', 'عرض الطلب'));
    await tap(say(`Remove ${land}`, `إزالة ${land}`));
    await sees('12,300.00');
  });

  test.each(languages)('a plan from its vouchers to the thanks, then deleted (%s)', async language => {
    const say = sayIn(language);
    const walk = await convert(language);
    const { page, tap, tapFirst, type, sees, look, isAccessible } = walk;
    await tap(say('Installment Details', 'تفاصيل القسط'));
    await tap(say('Next', 'التالي'));
    await answer(walk, say, say('Select Installment Period', 'حدد فترة التقسيط'));
    await page.getByRole('radio', { name: say('Every month', 'كل شهر'), exact: true }).tap();
    // The plan is a first payment of 1,380 and 11 cheques of 1,000, together 12,380. The cheques
    // are counted further down.
    await sees('1,380.00');
    await sees('12,380.00'); // with tax and fees
    await look('months');
    await isAccessible();
    await tap(say('Next', 'التالي'));
    await sees(say('Which documents do we need?', 'ما المستندات المطلوبة؟'));

    // Documents: a picture that is seen, deleted and attached again, and a signed PDF.
    await tap(say('NEXT', 'التالي'));
    await answer(walk, say, say('Please attach: Identity card', 'يرجى إرفاق: بطاقة الهوية'));
    await look('documents');
    // A small cut-out of the current page serves as a real PNG, so no image file has to be kept
    // for the test.
    const picture = {
      name: 'card.png',
      mimeType: 'image/png',
      buffer: await page.screenshot({ clip: { x: 0, y: 0, width: 60, height: 40 } }),
    };
    const library = [say('Select Image', 'اختر الصورة'), say('Choose from Library...', 'الاختيار من المكتبة...')];
    await attach(walk, say, say('Identity card', 'بطاقة الهوية'), say('Upload Image', 'رفع صورة'), library, picture);
    await tap(say('View: Identity card', 'عرض: بطاقة الهوية'));
    // The file was picked as card.png but is shown under the name of the document it was attached
    // for.
    await sees('Identity card.png');
    await look('viewer');
    await tap(say('close', 'أغلق'));
    await tapTwice(page.getByRole('button', { name: say('Delete: Identity card', 'حذف: بطاقة الهوية') })); // the upload comes up in its place
    // Gives a second tap that lands on the upload button time to show its effect, before attach
    // taps that button itself.
    await page.waitForTimeout(500);
    await attach(walk, say, say('Identity card', 'بطاقة الهوية'), say('Upload Image', 'رفع صورة'), library, picture);
    // The PDF comes as base64 text and is decoded, because the file chooser needs the raw bytes.
    const signed = {
      name: 'signed.pdf',
      mimeType: 'application/pdf',
      buffer: Buffer.from(createPdf({ title: ['Signed', 'موقع'], number: '1', rows: [] }), 'base64'),
    };
    await attach(
      walk,
      say,
      say('Payment undertaking', 'تعهد السداد'),
      say('Upload Document', 'رفع مستند'),
      [say('Select file', 'اختر الملف')],
      signed,
    );
    await look('attached');
    await tap(say('NEXT', 'التالي'));

    // A card pays small amounts only: a larger down payment needs another way.
    await sees(say('How do you pay first?', 'كيف تدفع الدفعة الأولى؟'));
    await tap(say('Next', 'التالي'));
    await answer(walk, say, say('Please choose how to pay first.', 'يرجى اختيار طريقة الدفع أولًا.'));
    await look('payment');
    await isAccessible();
    await tap(say('Credit card', 'بطاقة ائتمان'));
    await tap(say('Change', 'تعديل'));
    await tap(say('Save', 'حفظ')); // what is offered first will do
    await tap(say('Change', 'تعديل'));
    const amount = say('Down Payment Amount', 'قيمة الدفعة الاولى');
    // Walks along the limits: nothing typed, 0.01 below the smallest amount, and 12,300. The last
    // is refused although it is less than the 12,380 with tax and fees, so the upper limit is not
    // that larger sum.
    for (const [typed, english, arabic] of [
      ['', '*Enter Down Payment Amount', 'أدخل قيمة الدفعة الاولى*'],
      ['1,379.99', '*Enter 1,380.00 or more', '* أدخل 1,380.00 أو أكثر'],
      ['12300', '*Enter a value that is less than the total amount', '* أدخل قيمة أقل من المبلغ الإجمالي'],
    ] as const) {
      await type(amount, typed);
      await tap(say('Save', 'حفظ'));
      await sees(say(english, arabic));
    }
    await look('down-payment');
    // 12,380 less 2,480 leaves 9,900, which 11 cheques share at 900 each.
    await type(amount, '2480');
    await tap(say('Save', 'حفظ'));
    await sees('900.00');
    // The button asks for a choice again: the credit card picked before no longer holds for the
    // larger amount.
    await tap(say('Choose how to pay', 'اختر طريقة الدفع'));
    await tap(say('Cheque', 'شيك'));
    await tap(say('Next', 'التالي'));

    // The cheques come in portions. The tenth is in the first one, and the eleventh appears only
    // after going on.
    await sees(say('Cheque 10', 'شيك 10'));
    await tap(say('Later instalments', 'الأقساط التالية'));
    await sees(say('Cheque 11', 'شيك 11'));
    await tap(say('Earlier instalments', 'الأقساط السابقة'));
    await sees(say('Cheque 1', 'شيك 1'));
    // The list of checkboxes is taken as it stands, without waiting, so the cheques must be on the
    // page first.
    for (const box of await page.getByRole('checkbox').filter({ visible: true }).all()) await box.tap();
    await look('plan');
    await isAccessible();
    await tap(say('Submit', 'إرسال'));
    await sees(say('Your request has been submitted successfully', 'تم تقديم طلبك بنجاح'));
    await look('thanks');
    // Accepts only a text that is wholly a number of 51 and three digits, such as 51007, and takes
    // the last one on the page.
    const number = (await page
      .getByText(/^51\d{3}$/)
      .last()
      .textContent())!;
    await tap(say('View My Requests', 'عرض طلباتي'));

    // The new request stands in the list with the same total, and is gone from there once it is deleted.
    await tap(say('In Progress', 'قيد المراجعة'));
    await sees(number);
    await sees('12,300.00');
    await look('status');
    // Deletes the first request in the list. The message must name the number noted above, which
    // proves that the new request stood first.
    await tapFirst(say('Delete', 'حذف'));
    await look('delete');
    await tap(say('Confirm', 'تأكيد'));
    await answer(walk, say, say(`Request ID ${number} is deleted.`, `تم حذف الطلب رقم ${number}.`));
  });

  // The second value of a row only fills the title. The number, voucher and amounts belong
  // together and must be changed together.
  test.each([
    ['English', 'returned', 50388, 'PV-2013', '2,400.00', '600.00'],
    ['Arabic', 'a draft', 50402, 'PV-2014', '1,800.00', '400.00'],
  ] as const)(
    '%s: a request that was %s is taken up again, kept as a draft and sent',
    async (language, _before, number, voucher, total, instalment) => {
      const say = sayIn(language);
      const walk = await openFor(language);
      const { page, tap, sees, look } = walk;
      // Opens the request for editing from the dashboard. From the visible number it climbs to the
      // nearest ancestor that holds an element with a button role, and taps Edit inside that card,
      // so no other request is opened by mistake. Seeing the voucher and total proves that the
      // stored request has been loaded.
      const takeUp = async () => {
        await tap(say('Total Request', 'المجموع الكلي'));
        const card = page.getByText(String(number)).filter({ visible: true }).locator('xpath=ancestor::*[.//*[@role="button"]][1]');
        await card.getByRole('button', { name: say('Edit', 'تعديل') }).tap();
        await sees(voucher);
        await sees(total);
      };
      // Must start at the question of how often to pay. It passes through the three steps without
      // filling in anything, so it works only for a request that already has its period, documents
      // and way to pay.
      const goToPlan = async () => {
        for (const step of [
          say('How often do you want to pay?', 'كل كم شهر تريد الدفع؟'),
          say('Which documents do we need?', 'ما المستندات المطلوبة؟'),
          say('How do you pay first?', 'كيف تدفع الدفعة الأولى؟'),
        ]) {
          await sees(step);
          await tap(say('Next', 'التالي'));
        }
        await sees(say('Cheque 1', 'شيك 1'));
        for (const box of await page.getByRole('checkbox').filter({ visible: true }).all()) await box.tap();
      };
      await takeUp();
      await tap(say('Installment Details', 'تفاصيل القسط'));
      await tap(say('Change', 'تعديل'));
      await look('number');
      await tap('4');
      await sees(instalment);
      await goToPlan();
      await tap(say('Draft', 'مسودة'));
      await sees(say('Your request has been Drafted successfully', 'تم حفظ طلبك كمسودة'));
      await sees(String(number));
      await page.goBack(); // nothing of the request lies beneath

      // Opening the draft again checks that its number, voucher and total have survived.
      await takeUp();
      await tap(say('Installment Details', 'تفاصيل القسط'));
      await tap(say('Next', 'التالي'));
      await tap(say('View: Identity card', 'عرض: بطاقة الهوية'));
      await sees('Identity card.pdf');
      await tap(say('close', 'أغلق'));
      // The document was viewed one step further on, so this returns to the step where goToPlan
      // has to begin.
      await page.goBack();
      await goToPlan();

      // The answer gets lost after the city has done its work: the person sends the request again.
      let isLost = false;
      // The first call reaches the server, but its answer is replaced by a 502. The flag is set
      // before the fetch is awaited, so a further call arriving meanwhile passes straight through.
      await page.route('**/call/Smart_Installments.SUB_ModifyRequest', async route => {
        if (isLost) return route.continue();
        isLost = true;
        await route.fetch();
        await route.fulfill({ status: 502, body: '' });
      });
      await tap(say('Submit', 'إرسال'));
      await answer(walk, say, say('Failed', 'تعذر إرسال الطلب. يرجى المحاولة مرة أخرى.'));
      await tap(say('Submit', 'إرسال'));
      await sees(say('Your request has been submitted successfully', 'تم تقديم طلبك بنجاح'));
      // The repeated submission must end with the same request number and not open a second
      // request.
      await sees(String(number));
      await tap(say('View My Requests', 'عرض طلباتي'));
      await tap(say('In Progress', 'قيد المراجعة'));
      await sees(say('Waiting for Approval', 'بانتظار الموافقة'));
    },
  );
});

// Uses another person, whose requests are only read here and left unchanged.
test.sequential.each(languages)('a request that the city looks at is read from its vouchers to its plan (%s)', async language => {
  const say = sayIn(language);
  const { tap, tapFirst, sees, look, isAccessible } = await openFor(language, 'maryam.alhashimi');
  await tap(say('In Progress', 'قيد المراجعة'));
  await tapFirst(say('View', 'عرض'));
  await sees('4,800.00');
  await look('view');
  await sees(say('Every month', 'كل شهر'));
  await sees('443.90');
  await tap(say('Installment Distribution', 'توزيعات القسط'));
  await sees(say('Cheque 11', 'شيك 11'));
  await isAccessible();
  await tap(say('View: Payment undertaking', 'عرض: تعهد السداد'));
  await sees('Payment undertaking.pdf');
  await tap(say('close', 'أغلق'));
  await tap(say('Done', 'تم'));
  // Done has to lead back to the list, as the completed requests are opened from there.
  await sees(say('My requests', 'طلباتي'));

  await tap(say('Completed', 'المكتملة'));
  await tapFirst(say('View', 'عرض'));
  await sees(say('Paid first', 'المدفوع أولًا'));
  await sees('1,276.65');
  await look('paid');
});

test('whatever gets no answer can be done again; a voucher that is paid meanwhile leaves another plan to confirm', async () => {
  const say = sayIn('English');
  // Both vouchers are made before signing in, for the same person who signs in below, so that they
  // are there when the list opens. Only the second is kept in a variable, because it is paid
  // later.
  makeVoucher({
    service: ['Sewer connection', 'التوصيل بشبكة الصرف الصحي'],
    price: '330.50',
    fees: '20',
    owner: idOf('priya.nair'),
    mayBeInstalments: true,
  });
  const paidMeanwhile = makeVoucher({
    service: ['Garden wall permit', 'ترخيص بناء سور حديقة'],
    price: '500',
    owner: idOf('priya.nair'),
    mayBeInstalments: true,
  });
  const walk = await openFor('English', 'priya.nair');
  const { page, tap, sees } = walk;
  // Answers just the next call of this action with a 500; after that the calls go through again.
  // It has to be set up before the tap that causes the call.
  const failsOnce = (action: string) =>
    page.route(`**/call/Smart_Installments.${action}`, route => route.fulfill({ status: 500, body: '' }), { times: 1 });
  await tap('My vouchers');
  await tap(/^Sewer connection/);
  await tap(/^Garden wall permit/);
  await tap('Convert Installments');
  await tap('Installment Details');
  await failsOnce('SUB_PricePlan');
  await page.getByRole('radio', { name: 'Every month' }).tap();
  await answer(walk, say, 'Service unavailable');
  // After the failed pricing the period needn't be chosen again: the first Next brings up the
  // plan, and the second moves on to the documents.
  await tap('Next');
  await sees('Your plan');
  await tap('Next');
  await sees('Which documents do we need?');

  const file = {
    name: 'card.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from(createPdf({ title: ['Card', 'بطاقة'], number: '1', rows: [] }), 'base64'),
  };
  await failsOnce('SaveAttachmentDB');
  await tap('Upload: Identity card');
  await tap('Upload Document');
  // The steps of attach are written out here because attach expects the first save to succeed.
  // After the failure the picked file must still be there, so tapping save again is enough.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap('Select file')]);
  await chooser.setFiles(file);
  await tap('save');
  await answer(walk, say, 'File Not uploaded!');
  await tap('save');
  await answer(walk, say, 'File uploaded!');
  await attach(walk, say, 'Payment undertaking', 'Upload Document', ['Select file'], file);

  // This answer succeeds but brings no ways to pay. Cheque must still be on offer when the choice
  // is opened below.
  await page.route('**/call/Smart_Installments.SUB_PaymenttypeAPI', route => route.fulfill({ json: { value: null, objects: [] } }), {
    times: 1,
  });
  await tap('NEXT');
  await sees('How do you pay first?');
  await tap('Choose how to pay');
  await tap('Cheque');
  await tap('Next');

  // Ticks each visible box of the plan. It is needed again whenever the documents or the vouchers
  // have changed since the last confirmation.
  const confirm = async () => {
    await sees('Is this your plan?');
    await sees('Cheque 1');
    for (const box of await page.getByRole('checkbox').filter({ visible: true }).all()) await box.tap();
  };
  await confirm();
  // Counts the visible Submit buttons: 1 once the plan is confirmed, 0 before. After the ticks it
  // is polled, because the button may take a moment to appear.
  const isReady = () => page.getByRole('button', { name: 'Submit' }).filter({ visible: true }).count();
  await expect.poll(() => isReady()).toBe(1);
  // Two steps back lead from the plan past the payment to the documents.
  await tap('Back');
  await tap('Back');
  await attach(walk, say, 'Payment undertaking', 'Upload Document', ['Select file'], file);
  await tap('NEXT');
  await sees('How do you pay first?');
  await tap('Next');
  await sees('Is this your plan?');
  expect(await isReady()).toBe(0); // another document is there than was confirmed
  await confirm();
  // Adds the person to the server's own list just for this one submission. pop removes the last
  // entry, so nothing else may be added in between.
  bounced.push(idOf('priya.nair'));
  await tap('Submit');
  await answer(walk, say, 'One of your cheques was returned');
  bounced.pop();
  // The voucher is paid while the plan is already confirmed on the page. The next submission must
  // be refused and name that voucher.
  pay([paidMeanwhile], undefined, 'another phone');
  await tap('Submit');
  await answer(walk, say, `no longer part of this one: ${paidMeanwhile.number}.`);
  await tap('Installment Details');
  for (const step of ['How often do you want to pay?', 'Which documents do we need?', 'How do you pay first?']) {
    await sees(step);
    // The pattern ignores case because the button reads NEXT at the documents and Next at the
    // other steps.
    await tap(/^next$/i);
  }
  await sees('Is this your plan?');
  // The plan now covers one voucher fewer, so the earlier ticks must not count for it.
  expect(await isReady()).toBe(0);
  await confirm();
  await tap('Submit');
  await sees('Your request has been submitted successfully');
});

test.each(languages)('a guest signs in and comes back to the pay card (%s)', async language => {
  const say = sayIn(language);
  const walk = await openApp();
  const { page, tap, sees } = walk;
  if (language === 'Arabic') await tap('العربية');
  await tap(say('Pay instantly', 'ادفع فورًا'));
  await tap(say('In instalments', 'بالتقسيط'));
  await answer(walk, say, say('Please Login to use this service.', 'الرجاء تسجيل الدخول لاستخدام هذه الخدمة.'));
  // The sign-in form sits in a frame of its own, so its fields are reached through that frame and
  // not through the page.
  const form = page.frameLocator('iframe').last();
  await form.locator('[name=name]').fill('tariq.mansoor');
  await form.locator('[name=password]').fill('Tariq@1983');
  await form.locator('button').tap();
  // From here on the texts are accepted in both languages, since signing in can bring back the
  // language the person used last. The pay card must already be open; it isn't tapped again.
  await tap(/^(In instalments|بالتقسيط)$/);
  await tap(/^(My vouchers|سندات الدفع)$/);

  // A bounced cheque keeps him from instalments.
  await tap(/^(Parking area for two lorries|موقف لشاحنتين)/);
  // Choosing the voucher still works; the refusal comes only when it is to be converted.
  await tap(/^(Convert Installments|تحويل إلى اقساط)$/);
  await sees(/One of your cheques was returned|أعاد البنك أحد شيكاتك/);
});
