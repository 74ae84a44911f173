/*
 * Walks through the life of an account as a person would, in a browser page: registering,
 * recovering a password or user name, signing in on two kinds of page, locking the app, changing
 * details and asking for deletion. Each test opens an app of its own with open and acts through
 * the helpers of the walk it gets back. Codes and links come from codeFor and outbox, so a step
 * goes on with what the server really sent. Requests are intercepted before the tap that sends
 * them, because a route set up later would miss the call.
 */
import { expect, test } from 'vitest';
import { cityUrl, codeFor, loseAnswer, openApp, outbox, prepareWalks, tapTwice, type Walk } from './road';

prepareWalks();
const used = { firstLoadOver: 'Y' };

/**
 * Waits for the greeting before it returns, so that a test can't tap before the first screen is
 * there. For Arabic it also waits for the translated greeting, since the labels tapped next must
 * be Arabic already.
 */
async function open(language: 'en' | 'ar' = 'en') {
  const walk = await openApp({ storage: used });
  await walk.sees('Happy home');
  if (language === 'ar') {
    await walk.tap('العربية');
    await walk.sees('بيت سعيد');
  }
  return walk;
}
/** The page of the sign-on or of the digital identity, inside the app. */
const outside = ({ page }: Walk) => page.frameLocator('iframe').last();

/**
 * Finds the fields by their name attribute and fills them in the order given. The click needs a
 * page with exactly one button: a Playwright locator refuses to act when it matches several.
 */
async function fill(walk: Walk, fields: Record<string, string>) {
  for (const [name, text] of Object.entries(fields)) await outside(walk).locator(`[name=${name}]`).fill(text);
  await outside(walk).locator('button').click();
}
/**
 * Returns as soon as the form is sent, not when the sign-in is done. What follows has to wait for
 * the outcome: isSignedIn for a success, or the refusal on the page itself.
 */
async function signIn(walk: Walk, name: string, password: string) {
  await walk.tap('Dashboard');
  await walk.tap('Sign in');
  await fill(walk, { name, password });
}
/**
 * Counts visible matches, because a hidden screen may hold the same name, and is content with more
 * than one. The way back from the sign-on page gets up to 30 seconds.
 */
const isSignedIn = ({ page }: Walk, name: string) =>
  expect.poll(() => page.getByText(name).filter({ visible: true }).count(), { timeout: 30_000 }).toBeGreaterThan(0);

test('a finger leaves a field that is being checked, and what it taps gets the tap', async () => {
  const { page, tap } = await open();
  // Holds back each availability check for half a second, so that it is still running when the
  // finger moves to the next field.
  await page.route('**/*.ACT_CheckUserAvailability_REST', async route => setTimeout(() => void route.continue(), 500));
  await tap('Dashboard');
  await tap('Register');
  const password = page.getByRole('textbox', { name: 'Password', exact: true });
  const id = page.getByRole('textbox', { name: 'User ID' });
  await id.tap();
  await page.keyboard.type('hana.salim');
  await password.tap();
  // Nine characters at 90 ms take about 810 ms, so the answer held for 500 ms comes in the middle
  // of the typing. A complete value proves that the answer took neither the focus nor a character.
  await page.keyboard.type('Hana@2026', { delay: 90 });
  expect(await password.inputValue()).toBe('Hana@2026');
  await id.tap();
  // Changes the user ID once more, so that leaving the field for the button starts a new check.
  // The message about the 12 digits appears only if the tap on Next counted in spite of it.
  await page.keyboard.type('.2');
  await page.getByRole('button', { name: 'Next' }).tap();
  await page.getByText('Please enter the 12 digits after 784.').waitFor();
});

test('whoever chooses their document with a double tap stays in the form', async () => {
  const { page, tap, sees } = await open();
  await tap('Dashboard');
  await tap('Register');
  await page.getByRole('checkbox', { name: 'I am a resident' }).tap();
  await tap('Document: Choose');
  await tapTwice(page.getByRole('radio', { name: 'Registry card' })); // "Dashboard" lies beneath it
  // Gives a stray second tap time to lead away from the form. Without the pause the next check
  // could pass before that happened.
  await page.waitForTimeout(500);
  await sees('Registry card');
});

test('a guest registers, with every field wrong first, and signs in', async () => {
  const walk = await open();
  const { page, tap, type, sees, isAccessible } = walk;
  // Both of the first two steps have a date field. The filter takes the one on the screen, should
  // the other still be in the page.
  const date = () => page.locator('input[type=date]').filter({ visible: true });
  await tap('Dashboard');
  await tap('Register');
  await tap('Next');
  for (const text of ['Please enter the 12 digits after 784.', 'This field is required.', 'Password Cannot be Empty']) await sees(text);
  await isAccessible();

  // One digit too many: 4 + 7 + 2 make 13. The corrected number further down has 4 + 7 + 1 = 12,
  // and the hyphens don't count.
  await type('Identity card number, the 12 digits after 784', '1990-1234567-12');
  await date().fill('2020-01-01');
  // This name belongs to an account already, the one whose password is recovered in a later test.
  // Once the other fields are right, it alone still holds up the step.
  await type('User ID', 'yousef.karam');
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('weak');
  await type('Password again', 'weaker');
  await tap('Next');
  for (const text of ['Please enter the 12 digits', 'Expiry date cannot be past date.', '* must contains one digit', "doesn't match."])
    await sees(text);

  await type('Identity card number, the 12 digits after 784', '1990-1234567-1');
  await date().fill('2040-01-01');
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('Noor@2026');
  await type('Password again', 'Noor@2026');
  await tap('Next');
  await sees('User ID is already Available');
  await type('User ID', 'noor.saleh');
  await tap('Next'); // leaves the field and presses the button at once

  await sees('Step 2 of 3');
  await type('First name', 'Noor');
  await type('Family name', 'Saleh');
  await page.getByRole('radio', { name: 'Female' }).click();
  await date().fill('1990-05-05');
  // Typed in Arabic digits, while the code is fetched below for 971503332211: the app has to turn
  // them into Western ones before it sends the number.
  await type('Mobile number', '٩٧١٥٠٣٣٣٢٢١١');
  await type('E-mail address', 'noor@mail.example');
  // Holds the answer to the request for a code until arrive is called, by which time the finger is
  // in the telephone field. The digits typed afterwards must all land there, so a late answer may
  // not move the focus to the code.
  let arrive = () => {};
  const late = new Promise<void>(come => (arrive = come));
  await page.route('**/*.SendOtP_Verify', route => late.then(() => route.continue()), { times: 1 });
  await tap('Send me a code');
  const home = page.getByRole('textbox', { name: 'Home telephone (optional)' });
  await home.tap();
  arrive();
  await sees('We have sent a code');
  await page.keyboard.type('97145551234');
  expect(await home.inputValue()).toBe('97145551234');
  await type('Code', '1234');
  await tap('Confirm');
  await sees("'OTP doesn't match.'");
  await type('Code', await codeFor('971503332211'));
  await page.route('**/*.VerifyOTP_User', loseAnswer, { times: 1 }); // the app asks again, and the code still counts
  await tap('Confirm');
  await sees('are confirmed');
  await type('E-mail address', 'noor.saleh@mail.example'); // asks for a code of its own
  await tap('Next');
  // Needed twice: after the e-mail address has changed, and after a submission that came back
  // empty. It expects the notice on the screen and ends with Next, on the way to the third step.
  const confirm = async () => {
    await sees('Please confirm your mobile number and e-mail with the code first.');
    await tap('OK');
    await tap('Send me a code');
    await sees('We have sent a code'); // the newest is this one now
    await type('Code', await codeFor('noor.saleh@mail.example'));
    await tap('Confirm');
    await sees('are confirmed');
    await tap('Next');
  };
  await confirm();

  await sees('Step 3 of 3');
  await page.goBack(); // to the step before, with all that it holds
  await sees('Step 2 of 3');
  await tap('Next');
  await sees('Step 3 of 3');
  await tap('Register');
  await sees('Please Agree for the Terms and Conditions');
  await tap('OK');
  await page.getByRole('checkbox').click();
  const hasForgotten = { json: { value: null, objects: [], no: Date.now() } }; // as after a restart
  await page.route('**/*.Submit_PublicUserRequest', call => call.fulfill(hasForgotten), { times: 1 });
  await tap('Register');
  // The terms are not ticked again after this detour through step 2, so the agreement has to
  // survive it.
  await confirm();
  // One lost answer is made up for by the app itself, as with the code above; two make it give up
  // and report the service as unavailable. The next tap on Register meets an account that exists
  // by then, and must still end in success.
  await page.route('**/*.Submit_PublicUserRequest', loseAnswer, { times: 2 }); // the account is made all the same
  await tap('Register');
  await sees('Service unavailable');
  await tap('OK');
  await tap('Register');
  await sees('Your account has been registered successfully.');
  await tap('Ok');
  await signIn(walk, 'noor.saleh', 'Noor@2026');
  await isSignedIn(walk, 'Noor Saleh');
});

test('who forgot the password or the user name gets a mail, whoever asks', async () => {
  const walk = await open();
  const { page, tap, type, sees } = walk;
  await tap('Dashboard');
  await tap('Forgot password?');
  await type('User ID', 'nobody.here');
  await tap('Send OTP');
  await sees('Please Enter Valid User ID');
  await tap('OK');
  await type('User ID', 'yousef.karam');
  await tap('Send OTP');
  // Matches only once the field has the focus, so this also checks that the cursor goes there by
  // itself.
  await page.locator('[aria-label="Enter OTP"]:focus').fill('0');
  await tap('Verify');
  await sees('Enter valid OTP');
  await type('Enter OTP', await codeFor('yousef.karam@example.com'));
  await tap('Verify');
  await sees('Password reset link has been sent');
  await tap('OK');
  const link = /\/account\/password\/[\w-]+/.exec(await outbox())![0];
  // Sends the form behind the link directly, outside the app, and returns the text of the page
  // that answers.
  const choose = async (password: string) =>
    (await fetch(cityUrl + link, { method: 'POST', body: new URLSearchParams({ password }) })).text();
  for (const time of ['first', 'second']) expect(await choose('Yousef@92'), time).toContain('Your new password is set'); // an answer can be lost
  // The link takes the same password again but not a different one. That Yousef@92 stayed in force
  // is shown by the sign-in at the end.
  expect(await choose('Yousef@93')).toContain('This link is no longer valid');

  await tap('Forgot user name?');
  await tap('Send my user name');
  await sees('Please enter a valid e-mail address');
  // The mobile number alone is enough; the e-mail address stays empty.
  await type('Mobile number', '971510004416');
  await tap('Send my user name');
  await sees('Username will be sent');
  await tap('OK');
  expect(await outbox()).toContain('Your user name is yousef.karam.');

  await signIn(walk, 'yousef.karam', 'Yousef$91');
  await outside(walk).getByText('The user ID or the password is not right.').waitFor();
  await walk.page.goBack(); // out of the page, not to the try before
  await sees('Forgot user name?');
  // The page must be gone before the next try: outside takes the last iframe, and a leftover one
  // could receive the name and password.
  await expect.poll(() => walk.page.locator('iframe').count()).toBe(0);
  await signIn(walk, 'yousef.karam', 'Yousef@92');
  await isSignedIn(walk, 'كرم');
});

test('a signed-in person locks the app, changes the account and asks for its end', async () => {
  const walk = await open();
  const { page, phone, tap, type, sees, isAccessible } = walk;
  // The authenticator is simulated through the DevTools protocol, which ties this test to a
  // Chromium browser.
  const devices = await phone.newCDPSession(page);
  await devices.send('WebAuthn.enable');
  // An internal authenticator stands for the sensor built into the phone. It confirms presence by
  // itself, as nobody is there to touch it.
  const options = {
    protocol: 'ctap2',
    transport: 'internal',
    hasUserVerification: true,
    isUserVerified: true,
    automaticPresenceSimulation: true,
  } as const;
  const { authenticatorId } = await devices.send('WebAuthn.addVirtualAuthenticator', { options });
  const recognises = (isUserVerified: boolean) => devices.send('WebAuthn.setUserVerified', { authenticatorId, isUserVerified });

  await signIn(walk, 'grace.wanjiru', 'Grace@2026');
  await sees('Lock the app?');
  await isAccessible();
  await tap('Lock with finger or face');
  await expect.poll(() => page.getByText('Lock the app?').count()).toBe(0);
  // The setting must have reached the storage before the page is loaded again, or the app could
  // start without its lock.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('objects'))).toContain('"BiometricEnabled":true');
  await recognises(false);
  await page.reload();
  await sees('The app is locked');
  await tap('Unlock');
  await page.waitForTimeout(1500); // the phone takes its time to refuse
  // Escape must not close the lock as it might an ordinary dialog.
  await page.keyboard.press('Escape');
  await sees('The app is locked');
  await recognises(true);
  await tap('Unlock');
  await expect.poll(() => page.getByText('The app is locked').count()).toBe(0);

  await tap('Dashboard');
  await tap('My profile');
  await sees('BK1460237');
  await isAccessible();
  await tap('Change my details');
  await tap('Next');
  // The markup is there for the mail checked at the end, which has to carry it escaped, as text.
  await type('First name', 'Grace <b>Njeri</b>');
  await tap('Next');
  await tap('Save');
  await sees('Modified User Successfully');
  await tap('OK');
  await tap('My profile');
  await sees('Passport'); // the document stays what it was
  await tap('Delete my account');
  await tap('Keep it');
  await tap('Delete my account');
  await tap('Delete');
  await sees('Welcome');
  const sent = await outbox();
  expect(sent).toContain('User Account Deletion Request: grace.wanjiru');
  expect(sent).toContain('First Name: Grace &lt;b&gt;Njeri&lt;/b&gt;');
});

test('without the app of the digital identity its web page signs in, and its logout page out', async () => {
  const walk = await open('ar');
  const { tap, sees, isAccessible } = walk;
  await tap('لوحتي');
  await tap('تسجيل الدخول');
  await tap('الهوية الرقمية');
  await isAccessible();
  await tap('الدخول بالهوية الرقمية');
  await sees('هاتفك ليس به تطبيق الهوية الرقمية');
  await tap('الاستمرار مع صفحة الويب');
  await fill(walk, { holder: '971510005521' });
  // codeFor runs before fill touches the page, so the code must have been sent by then. The field
  // for it shows that it was.
  await outside(walk).locator('[name=code]').waitFor();
  await fill(walk, { code: await codeFor('971510005521') });
  await isSignedIn(walk, 'Sultan Rashid Al Marri');
  await tap('تسجيل الخروج'); // the language chosen on the phone stays, whatever that of the account was
  await sees('أهلًا بك');
});

test('a sign-in outlives a restart of the app; its link is good once, on the device that began it', async () => {
  const startSignIn = async () => {
    const walk = await open();
    // The first attempt to load the sign-on page fails on purpose, so the form used below comes
    // from the second.
    await walk.page.route('**/sso/**', route => route.abort());
    await walk.tap('Dashboard');
    await walk.tap('Sign in');
    await walk.sees('This didn’t load');
    await walk.page.unroute('**/sso/**');
    await walk.tap('Try again');
    return { walk, form: await walk.page.locator('iframe').getAttribute('src') };
  };
  const { walk, form } = await startSignIn();
  // The form is sent from outside the browser, so the app doesn't follow the link in the answer.
  // The test can then open it where and when it likes.
  const answer = await fetch(form!, { method: 'POST', body: new URLSearchParams({ name: 'maryam.alhashimi', password: 'Maryam@88' }) });
  const link = `${cityUrl}/${/signin\?[^"]+/.exec(await answer.text())![0]}`;

  // The second device has a sign-in of its own under way, and even so the link of the first must
  // leave it signed out. It goes first, so its visit may not use up the link either.
  const { walk: stranger } = await startSignIn(); // is not led into somebody else's account
  await stranger.page.goto(link);
  await stranger.sees('Welcome');
  // Two seconds for a sign-in that must not happen; Welcome alone could still be the screen from
  // before it.
  await stranger.page.waitForTimeout(2000);
  await stranger.sees('Welcome');

  // Loading the address starts the app anew, so the sign-in begun earlier has to be remembered
  // across the restart.
  await walk.page.goto(link);
  await isSignedIn(walk, 'Maryam Khalid Al Hashimi');
});
