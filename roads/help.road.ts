/*
 * Walks through the ways to get help: contact details, questions, feedback, a support request, the
 * chat and a vote on the services. What is sent by mail is checked in the outbox, not only by the
 * message on the page. Several walks go back step by step, because the number of screens that lie
 * beneath one another is part of what they test. Calls are cut off in the page itself, so the
 * server never gets those.
 */
import { expect, test } from 'vitest';
import { questionsIn } from '../server/advice';
import { openApp, outbox, prepareWalks, tapTwice, type Walk } from './road';

prepareWalks();

/**
 * Serves fields that open a list of radio buttons: the field has to be tapped first, or there is
 * no option to find.
 */
async function choose({ page, tap }: Walk, field: string, option: string) {
  await tap(field);
  await page.getByRole('radio', { name: option }).click();
}

test('whoever is stuck finds an answer, or a person', async () => {
  const walk = await openApp();
  const { tap, sees, isAccessible, page } = walk;
  await tap('Contact us');
  await sees('+97140002470');
  await isAccessible();
  await tap('Questions');
  await tap('Paying');
  await tap('Can I pay for somebody else?');
  await sees('Whoever knows the voucher number can pay it.');
  await tap('Requests');
  // Index 10 is the eleventh question, taken from the server's own list so that the walk follows
  // its changes. It has to be absent until the whole list is asked for.
  const eleventh = questionsIn('requests')[10]![0][0];
  expect(await page.getByText(eleventh).count()).toBe(0);
  await tap('View All');
  await sees(eleventh);
  await walk.look('questions');
  await tap('Back');
  await sees('What do you need to know?');
  await tap('Back'); // the help centre has taken the place of the contact page
  await sees('Services');

  await tap('العربية');
  await tap('اتصل بنا');
  await tap('الأسئلة');
  await tap('الدفع');
  await tap('كيف أسدد غرامة؟');
  await sees('أدخل رقم سند الدفع');
  await isAccessible();
});

test('feedback says what is missing, keeps what was typed when the mail fails, and arrives', async () => {
  const walk = await openApp();
  const { tap, type, sees, page } = walk;
  await tap('Contact us');
  await tap('Feedback');
  await tap('Submit');
  for (const text of [
    'Please choose one.',
    'This field is required.',
    'Please enter a valid e-mail address.',
    'Please enter 971 and nine digits.',
    /^Please slide to/,
  ])
    await sees(text);

  await choose(walk, 'Kind of comment', 'Suggestion');
  await choose(walk, 'Part of the app', 'News and media');
  // The name of this field holds the part chosen just before, so that choice has to come first.
  await choose(walk, 'More exactly: News and media', 'Rumours');
  await type('Comment', 'More about the <old town>, please');
  await type('Name', 'Sara Ahmed');
  await type('E-mail address', 'sara@example.com');
  await type('Mobile number', '050 123 4567');
  // Reads the goal from the hint and goes there by ten with each key press: for a goal of 70 the
  // loop runs from 0 to 60, which makes seven presses. It counts on a slider that starts at 0.
  const target = Number(/\d+/.exec((await page.getByText(/^Slide to/).textContent())!)![0]);
  await page.getByRole('slider').focus();
  for (let at = 0; at < target; at += 10) await page.keyboard.press('ArrowRight');

  // Leaves the form and returns to it: what was typed has to outlast this as well as the failed
  // mail.
  await tap(/^Contact$/);
  await tap(/^Feedback$/);
  // Set without a limit, so the app's own repeats fail too, until the route is taken away for the
  // second try.
  await page.route('**/call/Email.*', call => call.abort());
  await tap('Submit');
  await tap('OK');
  await page.unroute('**/call/Email.*');
  expect(await page.getByRole('textbox', { name: 'Comment' }).inputValue()).toContain('old town');
  await tap('Submit');
  await sees('Feedback submitted, Thank you!');
  await tap('OK');
  // The angle brackets have to arrive escaped. The doubled backslash means a backslash and an n,
  // the written form in which the outbox holds the line break.
  expect(await outbox()).toContain(
    'Feedback for Media App and Sub-Category Rumours\\nComment from user is More about the &lt;old town&gt;, please',
  );
});

test('a sent support request gives its place to a new one', async () => {
  const { tap, type, sees, page } = await openApp();
  await tap('العربية');
  await tap('اتصل بنا');
  await tap('الدعم');
  await tap('إرسال');
  await sees('هذا الحقل مطلوب');
  await type('الموضوع', 'الخريطة');
  await type('وصف المشكلة', 'لا تظهر');
  await type('الاسم', 'سارة');
  await type('البريد الإلكتروني', 'sara@example.com');
  await type('رقم الهاتف المحمول', '971510004567');
  await tap('إرسال');
  await sees('تهانينا ، تم تقديم التقرير بنجاح');
  await tap('حسنا');
  // The same form has to come back empty, ready for another request.
  await expect.poll(() => page.getByRole('textbox', { name: 'الموضوع' }).filter({ visible: true }).inputValue()).toBe('');
  await tap('رجوع');
  await sees('الخدمات');
});

test('the search leads to the chat, and to a vote that can also be given outside the app', async () => {
  const { tap, search, sees, page, phone, look } = await openApp();
  await phone.clock.setSystemTime(Date.now() + 3 * 60 * 60_000); // it is set wrong, and the happiness meter's link is good for minutes
  // Begins at the search field of the first page, so the walk has to stand there when it calls
  // this.
  async function find(words: string, hit: string) {
    await tap('What do you need today?');
    await search(words);
    await sees('In the app');
    await tap(hit);
  }
  await find('agent', 'Chat with us');
  await sees('Start chat');
  // Three steps lead from the chat back to the first page, where the next search begins.
  for (let step = 0; step < 3; step++) await tap('Back');

  await find('happiness', 'Happiness meter');
  // The new page is awaited from before the tap, as it could open before a later wait had begun.
  const [outside] = await Promise.all([page.waitForEvent('popup'), tap('Open outside the app')]);
  await outside.getByText('How happy are you with our services?').waitFor();
  // The vote itself is given in the frame within the app, which has to keep working after the page
  // was opened outside.
  const vote = page.frameLocator('iframe').last();
  await vote.getByText('Happy', { exact: true }).waitFor();
  await look('happiness-meter');
  await vote.getByText('Happy', { exact: true }).click();
  await vote.getByRole('button', { name: 'Send' }).click();
  await vote.getByText('Thank you for your vote').waitFor();
});

test('the second half of a double tap doesn’t press what the page shows that the first half has brought up', async () => {
  const { page, tap, sees } = await openApp();
  await tap('More');
  await tapTwice(page.getByRole('button', { name: 'Feedback' })); // a field with choices lies beneath it
  await sees('Help Center');
  // A count of 0 would also come out if it were taken too early; the half second gives a dialog
  // time to open.
  await page.waitForTimeout(500);
  expect(await page.getByRole('dialog').count()).toBe(0);
});
