/*
 * Goes through the app without relying on a finger: the first test moves by Tab and Enter and
 * checks where the focus lands, the second types a date and reads it from the browser's
 * accessibility tree, and the third shrinks the viewport as an on-screen keyboard would. Each test
 * opens its own app. Inside a test the steps form one path, so a step depends on the focus, page
 * or message that the one before it left behind.
 */
import { expect, test } from 'vitest';
import { onBench } from './pictures';
import { openApp, prepareWalks } from './road';

prepareWalks();

test('whoever hears the app and types begins at each page’s title, is told which field is wrong, and comes back to where they were', async () => {
  const { page, sees, signIn } = await openApp();
  /** What a screen reader is at. */
  const isAt = (text: string | RegExp) => expect.poll(() => page.evaluate(() => document.activeElement!.textContent!.trim())).toMatch(text);
  // Presses Tab until the control itself is the active element, so a button that the keyboard
  // can't reach ends the walk after 20 seconds. The focus is checked before the first Tab, so a
  // control that already has it isn't passed by.
  const goTo = async (name: string | RegExp) => {
    const control = page.getByRole('button', { name }).filter({ visible: true }).last();
    const end = Date.now() + 20_000; // while the app loads, the keyboard reaches nothing
    while (!(await control.evaluate(element => element === document.activeElement))) {
      if (Date.now() > end) throw new Error(`The keyboard doesn’t reach ${name}`);
      await page.keyboard.press('Tab');
    }
  };
  const press = async (name: string | RegExp) => {
    await goTo(name);
    await page.keyboard.press('Enter');
  };
  await signIn('dana.farouk');
  // Both anchors matter: with nothing focused the active element is the body, whose text contains
  // the title among everything else.
  await isAt(/^City Services$/);

  await press(/^Clear your fines/);
  await isAt(/^Clear your fines$/);
  await press('Search');
  const field = page.getByRole('textbox', { name: 'Plot number' });
  await expect
    .poll(() => field.evaluate(input => (input as HTMLInputElement).ariaDescribedByElements?.[0]?.textContent))
    .toBe('Please enter one of the two numbers.');
  await page.getByRole('alert').filter({ hasText: '(Plot number) Please enter' }).waitFor();

  // Enter leaves the field; the next step of the keyboard begins beside it, not at the top of the page.
  await field.focus();
  await page.keyboard.type('1');
  await page.keyboard.press('Enter');
  await sees('Fines records not found');
  await isAt(/^OK$/);
  await page.keyboard.press('Enter');
  // The single Tab that follows is counted, so the dialog has to be gone before it is pressed.
  await expect.poll(() => page.getByRole('alertdialog').count()).toBe(0);
  await page.keyboard.press('Tab');
  await expect.poll(() => field.evaluate(input => input === document.activeElement)).toBe(true);

  // A page that has opened beneath a message is read when that is closed.
  await press('Search');
  await isAt(/^OK$/);
  await onBench(page, 'show', 'SampleRequest');
  await sees('Waste collection');
  await page.keyboard.press('Enter');
  await isAt(/^Waste collection$/);
  await page.goBack();
  await isAt(/^Clear your fines$/);
  await page.goBack();
  // Back on the page before, the focus is on the button that led away. Its text goes on with
  // "Building", which tells it from the title of the same words.
  await isAt(/^Clear your fines\s*Building/);

  await press('العربية');
  await isAt(/^خدمات المدينة$/);
});

test('a date is heard and typed day first, whatever the browser speaks, and a touch opens its calendar', async () => {
  const { page, phone, tap, sees } = await openApp({ locale: 'en-US' });
  await tap('Dashboard');
  await tap('Register');
  const date = page.getByRole('combobox', { name: 'Expiry date' });
  await date.focus();
  // Read day first this is 31 February 2040, a day that doesn't exist. The next eight digits
  // replace it without any clearing; 25 can't be a month, so 25/04 proves the order.
  await page.keyboard.type('31022040');
  await sees('Please choose a date that is offered here.');
  await page.keyboard.type('25042040');
  const { nodes } = await (await phone.newCDPSession(page)).send('Accessibility.getFullAXTree');
  const heard = nodes.filter(({ properties }) => properties?.some(({ name, value }) => name === 'focused' && value.value));
  // More than one node can be marked as focused, the document itself among them, so the last one
  // is taken.
  expect(heard.at(-1)).toMatchObject({ role: { value: 'combobox' }, name: { value: 'Expiry date' }, value: { value: '25/04/2040' } });
  await page.keyboard.press('Tab');
  await page.getByRole('textbox', { name: 'User ID' }).and(page.locator(':focus')).waitFor();

  const { x, y } = (await date.boundingBox())!;
  await page.touchscreen.tap(x + 20, y + 10);
  const nextDay = async () => {
    for (const key of ['ArrowRight', 'Enter']) await page.keyboard.press(key);
    return date.innerText();
  };
  // The poll presses the keys again at each try, so keys that come before the calendar has opened
  // don't end the test.
  await expect.poll(nextDay).toBe('26/04/2040');
});

test('on a small phone the button below a form leaves its room to the keyboard, and comes back after it', async () => {
  const [width, height] = [320, 540];
  const { page, tap } = await openApp({ viewport: { width, height } });
  await tap('Dashboard');
  await tap('Register');
  const next = page.getByRole('button', { name: 'Next' });
  await next.waitFor();
  const field = page.getByRole('textbox').filter({ visible: true }).first();
  await field.tap();
  await page.setViewportSize({ width, height: height - 260 });
  await expect.poll(() => next.count()).toBe(0);
  const { y, height: tall } = (await field.boundingBox())!;
  // Of 540 pixels 280 are left, and the lower edge of the field has to lie above that line to stay
  // in sight while typing.
  expect(y + tall).toBeLessThan(height - 260);
  await page.setViewportSize({ width, height });
  await next.waitFor();
});
