import type { Page } from 'playwright-core';
import { everyone } from '../server/people';

/** Words that stay as they are in Arabic: the way back, names, and what people have given about themselves. */
const known = () => [
  'English',
  'Pimzo Quoravel', // the pet services and the dictionary are called so in both languages
  'Facebook Twitter Instagram LinkedIn YouTube WhatsApp',
  ...[...everyone()].flatMap(({ account }) => Object.values(account ?? {}).flatMap(details => Object.values(details).map(String))),
];
const words = (texts: readonly string[]) => texts.flatMap(text => text.match(/[A-Za-z]+/g) ?? []);

const isFile = /\.(pdf|png|jpe?g)$/i;

/** What stands in Latin letters alone on an Arabic screen, or is spoken there: none of the known words, no address on the web, no code, no name of a file. */
export async function foreignTexts(page: Page, exceptions: readonly string[]) {
  const texts = await page.evaluate(readArabicScreen).catch(() => []); // the page is just being left
  const allowed = new Set(words([...known(), ...exceptions]));
  return texts.filter(
    text =>
      !/[\u0621-\u064a]/.test(text) &&
      !isFile.test(text) &&
      words(text.split(/\s+/).filter(part => !/[\d@/_]|\w\.\w/.test(part))).some(
        word => word.length > 2 && /[a-z]/.test(word) && !allowed.has(word),
      ),
  );
}

function readArabicScreen() {
  if (document.documentElement.lang !== 'ar') return [];
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true, opacityProperty: true }) && !element.closest('[inert], body [lang=en]'); // what people said in English stays so
  const elements = [...document.body.querySelectorAll('*')].filter(
    element => !['SCRIPT', 'STYLE', 'NOSCRIPT', 'IFRAME'].includes(element.tagName) && isShown(element),
  );
  return elements.flatMap(element => [
    ...[...element.childNodes].filter(({ nodeType }) => nodeType === Node.TEXT_NODE).map(({ nodeValue }) => nodeValue!),
    ...['aria-label', 'placeholder', 'alt'].map(name => element.getAttribute(name) ?? ''),
  ]);
}
