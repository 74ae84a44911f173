import { foreignTexts } from '../../roads/latin';
import { cityUrl } from '../../roads/walk';
import { entries } from '../../server/dictionary/words';
import { pause } from './chance';
import { tell } from './findings';
import { readPage } from './page';
import type { Person } from './person';

const patience = 15_000;
/** Arabic that belongs on an English screen: the way there, names and what was typed. */
const isArabicAnywhere = /^العربية$|ثثثث|يوسف|نبيل|كرم|الميناء|الكورنيش|مبنى 38|فارنو/;
/** The title of a picture of the dictionary is its word. */
const dialect = new Set(entries.map(({ word }) => word));
/** Latin that belongs on an Arabic screen: what this monkey has typed, and names. */
const latin = [
  `O'Brien quoted DROP TABLE users etc passwd Monkey wide`,
  'Tolvar Dovrela Belvori Zenmorida Korvelanthism Varno eGovernment Saffron Table TripAdvisor',
];

/** Looks whether the page can still be used, and whether it is sound. */
export async function check(person: Person) {
  const { page } = person;
  if (!page.url().startsWith(cityUrl)) return page.goto(cityUrl); // went back to before the app
  const seen = (await page.evaluate(readPage)).canBeReached ? await page.evaluate(readPage) : await waitUntilReached(person);
  if (!seen) return;
  const { texts, heading, outside, language } = seen;
  if (texts.some(text => /^(Sign out|تسجيل الخروج)$/.test(text))) person.isSignedIn = true;
  if (texts.some(text => /^(Sign in|تسجيل الدخول)$/.test(text))) person.isSignedIn = false;

  const raw = texts.find(text => /\bundefined\b|\[object |\bNaN\b|\bnull\b|Invalid Date|\bInfinity\b/.test(text));
  if (raw) tell('raw text', raw.slice(0, 120), person);
  if (seen.isHacked) tell('script injected', 'Typed HTML has run', person);
  if (seen.isWide) tell('too wide', `The page can be scrolled sideways (${heading})`, person);
  for (const text of outside) if (!/zz/.test(text)) tell('too wide', `Text leaves the screen: ${text}`, person);
  // Pets stay in English when their translation has failed.
  if (language === 'ar' && person.faults.some(fault => fault.includes('Arabic'))) return;
  const foreign =
    language === 'ar'
      ? (await foreignTexts(page, latin)).filter(text => !/zz/i.test(text))
      : texts.filter(text => /[\u0621-\u064a]{3,}/.test(text) && !isArabicAnywhere.test(text) && !dialect.has(text));
  if (foreign.length) tell(language === 'ar' ? 'not in Arabic' : 'not in English', foreign.slice(0, 5).join(' | '), person);
}

/** Nothing to tap is fine while something is on its way, but not for long. */
async function waitUntilReached(person: Person) {
  const { page, pending } = person;
  const from = Date.now();
  let seen = await page.evaluate(readPage);
  while (!seen.canBeReached) {
    const isOver = (!pending.size && Date.now() - Math.max(person.answeredAt, from) > patience) || Date.now() - from > 90_000;
    if (isOver) {
      const paths = [...pending].slice(0, 3).map(request => new URL(request.url()).pathname);
      tell(
        'stuck',
        `Nothing can be tapped (${seen.heading || 'an empty page'})${paths.length ? `; waits for ${paths}` : ''}`,
        person,
        person.hasJustFailed(Date.now() - from + 20_000),
      );
      return void (await page.goto(cityUrl));
    }
    await pause(400);
    seen = await page.evaluate(readPage);
  }
  return seen;
}
