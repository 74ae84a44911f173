import { expect, test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();

test('whoever hears the app and types begins at each page’s title, is told which field is wrong, and comes back to where they were', async () => {
  const { page, sees, signIn } = await openApp();
  /** What a screen reader is at. */
  const isAt = (text: string | RegExp) => expect.poll(() => page.evaluate(() => document.activeElement!.textContent!.trim())).toMatch(text);
  const goTo = async (name: string | RegExp) => {
    const control = page.getByRole('button', { name }).filter({ visible: true }).last();
    for (let tabs = 0; !(await control.evaluate(element => element === document.activeElement)); tabs++) {
      if (tabs > 40) throw new Error(`The keyboard doesn’t reach ${name}`);
      await page.keyboard.press('Tab');
    }
  };
  const press = async (name: string | RegExp) => {
    await goTo(name);
    await page.keyboard.press('Enter');
  };
  await signIn('dana.farouk');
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
  await expect.poll(() => page.getByRole('alertdialog').count()).toBe(0);
  await page.keyboard.press('Tab');
  await expect.poll(() => field.evaluate(input => input === document.activeElement)).toBe(true);
  await page.goBack();
  await isAt(/^Clear your fines/);

  await press('العربية');
  await isAt(/^خدمات المدينة$/);
});
