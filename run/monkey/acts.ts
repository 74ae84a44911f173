/*
 * Each call of act() has one person do one random thing: tap, type, go back, reload, sign in, fill
 * a form or run an errand. The person carries the state from call to call: the seeded chance, the
 * steps so far, how often each control was tapped, and until when an errand should be left in
 * peace. What is done is noted before it is tried, so the last step in a finding may be the one
 * that failed.
 */
import type { Frame, Page } from 'playwright-core';
import type { Pair } from '../../src/runtime/language';
import { residents } from '../../server/accounts/residents';
import { cityUrl, codeFor } from '../../roads/walk';
import { pause } from './chance';
import { errands, onward, type Step } from './errands';
import { chooseControl } from './page';
import type { Person } from './person';
import { anyDay, anyText, references, sensibleDay, sensibleText } from './texts';

/**
 * Counts by kind over all people together, while the steps are kept for each person.
 */
export const done: Record<string, number> = {};
function note(person: Person, kind: string, what = '') {
  person.steps.push(`${kind} ${what}`);
  done[kind] = (done[kind] ?? 0) + 1;
}
/**
 * Playwright would wait 30 seconds by default; a control that has gone meanwhile should not cost a
 * person that long.
 */
const soon = { timeout: 1500 };
const keys = ['Escape', 'Tab', 'Enter', 'Escape', 'ArrowDown', 'Space'];
const links = [
  'payment?voucher=1.2',
  'signin?code=1&state=2',
  'identity?url=http://localhost/x',
  'housing?applicant=%00',
  'permit?ref=%3Cb%3E',
  'permit?ref=',
  'nowhere/at/all?x=1',
];

const home: Pair = ['Home', 'الرئيسية'];
const toSignIn: Pair[] = [
  ['Dashboard', 'لوحتي'],
  ['Sign in', 'تسجيل الدخول'],
];
const toIdentity: Pair[] = [
  ['UAE PASS', 'الهوية الرقمية'],
  ['Login with UAE Pass', 'الدخول بالهوية الرقمية'],
  ['Continue With Web', 'الاستمرار مع صفحة الويب'],
];
/**
 * Undefined for a guest, or for an account that isn't among the residents.
 */
const accountOf = ({ account }: Person) => residents.find(({ name }) => name === account);

/** Does one thing or another. */
export async function act(person: Person): Promise<unknown> {
  const { page, chance } = person;
  // One throw decides among all the branches, so their order and limits belong together: 0.03
  // signs in somebody who has an account and is signed out, but goes back for a guest. With a
  // frame on the screen, below 0.5 acts inside it and the rest taps, so no reload or errand cuts a
  // payment short.
  const dice = chance.next();
  const isBusy = Date.now() < person.stayUntil;
  const frame = await frameOn(page);
  // isSignedIn isn't set here: check() reads it from the texts on the screen. Until then the
  // attempt can be repeated.
  if (person.account && !person.isSignedIn && !frame && dice < 0.05) {
    person.stayUntil = Date.now() + 15_000;
    return follow(person, accountOf(person)!.password ? toSignIn : [...toSignIn, ...toIdentity]);
  }
  if (frame && dice < 0.5) return inFrame(person, frame);
  if (!frame && dice > 0.94 && !isBusy) {
    person.stayUntil = Date.now() + 25_000;
    // First a feature is drawn, then one of its ways, so a feature with one way comes up as often
    // as one with five. Home goes first because the ways start there.
    return follow(person, [home, ...chance.of(chance.of(Object.values(errands)))]);
  }
  if (!frame && dice > 0.7 && (await page.locator('input, textarea').filter({ visible: true }).count())) return fillForm(person);
  if (dice < 0.06) {
    note(person, dice < 0.05 ? 'back' : 'forward');
    return page.evaluate(by => history.go(by), dice < 0.05 ? -1 : 1);
  }
  if (dice < 0.085) {
    note(person, 'reload');
    // 'commit' waits just for the answer to begin, not for the page to load, so people can act on
    // a half-loaded app.
    return page.reload({ waitUntil: 'commit' });
  }
  if (dice < 0.12) return changeLanguage(person);
  if (dice < 0.14) {
    const key = chance.of(keys);
    note(person, 'key', key);
    return page.keyboard.press(key);
  }
  if (dice < 0.145) {
    const link = chance.of(links);
    note(person, 'link', link);
    return page.goto(`${cityUrl}/${link}`, { waitUntil: 'commit' });
  }
  return tapAnything(person, isBusy);
}

/** The page of somebody else on the screen that is shown; others can lie beneath. */
async function frameOn(page: Page) {
  for (const frame of page.frames().reverse()) {
    // The main frame has no parent, and frames from elsewhere than the city's address are left
    // alone.
    if (!frame.parentFrame() || !frame.url().startsWith(cityUrl)) continue;
    const place = await frame.frameElement();
    // A covered screen can still count as visible, so a frame inside anything inert is passed over
    // too.
    if (await place.evaluate(at => (at as Element).checkVisibility({ visibilityProperty: true }) && !(at as Element).closest('[inert]')))
      return frame;
  }
  return undefined;
}

/** A browser that can't make a call or write a mail waits for it for ever. */
const dials = /\+\d{9}|\w@\w|^(button|link) (Call|اتصال)/;

async function tapAnything(person: Person, isBusy: boolean) {
  const { page, chance, tapped } = person;
  // The function runs in the browser, where only plain data can be handed over: hence one drawn
  // number instead of the chance object.
  const control = await page.evaluate(chooseControl, { chance: chance.next(), tapped, isBusy });
  if (!control) return pause(200);
  const { name, x, y, isField, isDay } = control;
  // Counted before the check for calls and mails, so that a control which is never really tapped
  // still counts as tried.
  tapped[name] = (tapped[name] ?? 0) + 1;
  if (dials.test(name)) return;
  const isDouble = chance.next() < 0.06;
  note(person, isDouble ? 'double tap' : 'tap', name);
  await page.touchscreen.tap(x, y);
  if (isDouble) await page.touchscreen.tap(x, y);
  if (!isField || chance.next() < 0.15) return;
  const text = isDay ? anyDay(chance) : await anyText(chance, name);
  note(person, 'type', text.slice(0, 60));
  if (isDay) return page.locator(':focus > input[type=date]').fill(text, soon);
  // In one case of five the text is added to what the field already holds.
  if (chance.next() < 0.8) await page.keyboard.press('Control+A');
  await page.keyboard.insertText(text);
  if (chance.next() < 0.4) await page.keyboard.press(chance.of(['Tab', 'Enter']));
}

const named = ({ page }: Person, names: Pair) => {
  // The name must start with one of the two texts, after an optional number: '3 Dashboard' fits
  // Dashboard. The question mark and the dot are escaped, as in 'Forgot password?'. If several
  // fit, the last one in the document is taken.
  const name = new RegExp(`^\\d*\\s*(${names.map(name => name.replace(/[?.]/g, '\\$&')).join('|')})`);
  return page
    .getByRole('button', { name })
    .or(page.getByRole('link', { name }))
    .or(page.getByRole('tab', { name }))
    .filter({ visible: true })
    .last();
};
async function follow(person: Person, errand: readonly Step[]) {
  for (const [english, arabic, typed] of errand) {
    const names = [english, arabic] as const;
    if (typed) {
      // '<reference>' stands for the person's own reference number, or 1 for whoever has none.
      const text = typed === '<reference>' ? (references[person.account!] ?? '1') : typed;
      note(person, 'fill', `${english}: ${text}`);
      await person.page
        .getByRole('textbox', { name: new RegExp(`^(${names.join('|')})`) })
        .filter({ visible: true })
        .last()
        .fill(text, soon);
      continue;
    }
    // A missing control ends the errand quietly: the screen may differ for a guest, or an answer
    // may have failed.
    if (!(await named(person, names).count())) return pause(50);
    note(person, 'tap', names[0]);
    await named(person, names).tap(soon);
    await pause(500 + person.chance.below(500));
  }
}
/**
 * Both names are looked for, so the same step switches either way.
 */
export const changeLanguage = (person: Person) => follow(person, [['English', 'العربية']]);

/** Fills the whole form as somebody would who wants to get on, and presses the button that leads on. */
async function fillForm(person: Person) {
  const { page, chance } = person;
  for (const field of await page
    .locator('input:not([type=checkbox]):not([type=radio]):not([type=range]):not([type=file]), textarea')
    .filter({ visible: true })
    .all()) {
    // Name and type are read in one go, since the form can change between two calls. An aria-label
    // goes before a label, and a label before the placeholder.
    const [name, type] = await field.evaluate(
      element => {
        const { ariaLabel, labels, placeholder, type } = element as HTMLInputElement;
        return [ariaLabel ?? labels?.[0]?.textContent ?? placeholder, type] as const;
      },
      undefined,
      soon,
    );
    const text = type === 'date' ? sensibleDay(name) : await sensibleText(chance, name);
    note(person, 'fill', `${name}: ${text}`);
    // A field that can't be filled is passed over, and the rest of the form still gets its turn.
    await field.fill(text, soon).catch(() => {});
  }
  const radio = page.getByRole('radio').filter({ visible: true }).first();
  if (await radio.count()) await radio.tap(soon).catch(() => {});
  // Just the first name of the list that is on the screen is pressed; without any, the form stays
  // filled and unsent.
  for (const names of onward) if (await named(person, names).count()) return follow(person, [names]);
}

/** What they type on a page where they can sign in. */
async function signInWith(person: Person, frame: Frame): Promise<Record<string, string> | undefined> {
  const account = accountOf(person);
  const asksFor = async (field: string) => (await frame.locator(`[name=${field}]`).count()) > 0;
  // The keys are the name attributes of the fields to fill. Undefined means that this page doesn't
  // ask for them, and inFrame() then picks any control.
  if (account?.password) return (await asksFor('password')) ? { name: account.name, password: account.password } : undefined;
  if (!account || !frame.url().includes('/identity/web/')) return undefined;
  const holder = `97151000${account.mobile}`;
  // The digital identity asks in two steps: first for the holder's number, then, once a code field
  // is there, for the code sent to it.
  return (await asksFor('code')) ? { code: await codeFor(holder) } : { holder };
}

/** A page of somebody else inside the app: signing in, paying, choosing on a map. */
async function inFrame(person: Person, frame: Frame) {
  const { chance } = person;
  const typed = chance.next() < 0.6 && (await signInWith(person, frame));
  if (typed) {
    // Only the names of the fields are noted, so no password gets into the findings.
    note(person, 'sign in', `${person.account}: ${Object.keys(typed)}`);
    for (const [field, text] of Object.entries(typed)) await frame.locator(`[name=${field}]`).fill(text, soon);
    await frame.locator('button').first().tap(soon);
    return pause(800);
  }
  const controls = await frame.locator('input, button, summary, a, [role=button]').all();
  if (!controls.length) return pause(100);
  const control = chance.of(controls);
  const name = await control.evaluate(
    element =>
      `${element.tagName.toLowerCase()} ${(element as HTMLInputElement).name ?? ''} ${(element.ariaLabel ?? ((element as HTMLInputElement).labels?.[0] ?? element).textContent!).slice(0, 40)}`,
    undefined,
    soon,
  );
  // Radio buttons are inputs too but can't be filled, so they are tapped like buttons and links.
  if (!name.startsWith('input') || (await control.getAttribute('type', soon)) === 'radio') {
    note(person, 'tap', `in the page: ${name}`);
    return control.tap(soon);
  }
  const text = await anyText(chance, name);
  note(person, 'type', `in the page: ${text.slice(0, 60)}`);
  await control.fill(/holder/.test(name) ? '971510005521' : text, soon).catch(() => {}); // no letters for a number
}
