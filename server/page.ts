import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import type { Pair } from '../src/runtime/language';
import { MemoryBudget } from './memoryBudget';
import { appOrigin, escaped, type Feature, type Page, type Reply } from './serve';
import { ExpiringMap } from './expiringMap';

export type Say = <T>(pair: readonly [english: T, arabic: T]) => T;
export const sayIn =
  (locale: string | null): Say =>
  pair =>
    pair[locale === 'ar' ? 1 : 0];

const formBegins = '<form method="post">';

/** For the scripts of pages: an answer that never comes has failed too. */
export const fetchInTime = `async (path, more) => {
  const stop = new AbortController(), timer = setTimeout(() => stop.abort(), 30000)
  try {
    const answer = await fetch(path, { ...more, signal: stop.signal })
    return { ok: answer.ok, status: answer.status, text: await answer.text() }
  } finally { clearTimeout(timer) }
}`;

/** For the style of pages that stand in the app, in its own letters. */
export const typefaces =
  '@font-face { font-family: Cairo; font-weight: 400; src: url(/cairo/400Regular.ttf) } @font-face { font-family: Cairo; font-weight: 700; src: url(/cairo/700Bold.ttf) }';

/** The frame of the small pages that stand for outside sites. */
export function page(say: Say, title: readonly [string, string], content: string, status = 200): Reply {
  const body = `<!doctype html><html lang="${say(['en', 'ar'])}" dir="${say(['ltr', 'rtl'])}"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width"><title>${say(title)}</title>
    <style>
      ${typefaces}
      * { box-sizing: border-box } body { font: 1rem/1.5 Cairo, system-ui, sans-serif; margin: 0 auto; max-width: 440px; padding: 24px 20px; color: #333 }
      h1 { font-size: 1.4em; line-height: 1.35; margin: 0 0 6px; color: #9a102a } p { margin: 0 0 16px }
      label { display: block; font-weight: 600; font-size: .9em; margin: 14px 0 4px }
      input { width: 100%; height: 50px; font: inherit; padding: 0 14px; border: 1px solid #767676; border-radius: 12px } input:focus { outline: 2px solid #b71e3d; outline-offset: -2px }
      button { width: 100%; min-height: 50px; margin-top: 22px; font: inherit; font-weight: 700; border: 0; border-radius: 25px; background: #b71e3d; color: white; cursor: pointer }
      button.quiet { margin-top: 12px; background: #efdfe3; color: #9a102a }
      form + a { display: block; margin-top: 12px; line-height: 44px; text-align: center; color: inherit } form + p { margin-top: 16px }
      .wrong { color: #c8101a; font-weight: 600 } [tabindex] { outline: 0 } details { margin-top: 28px; border-top: 1px solid #efdfe3; padding-top: 8px; font-size: .92em } summary { min-height: 44px; line-height: 44px; cursor: pointer }
      li { margin: 4px 0 } ul { padding-inline-start: 20px; margin: 0 } code { font: inherit; font-weight: 600; unicode-bidi: isolate }
      .identity h1 { color: #1f1f1f } .identity button { background: #1f1f1f }
    </style>${content.replace(formBegins, `${formBegins}${hidden('number', randomUUID())}`)}${content.includes(formBegins) ? answersInPlace(say) : ''}</html>`;
  return { body, status, headers: { 'cache-control': 'no-store' } };
}

/** What a form brings takes its place, so that the browser's back leads out of the page and not to an earlier try. */
const answersInPlace = (say: Say) => `<script>document.forms[0].onsubmit = async event => {
  event.preventDefault()
  const sent = new URLSearchParams(new FormData(event.target, event.submitter)), button = event.submitter
  button.disabled = true
  try {
    const { text } = await (${fetchInTime})(location.href, { method: 'POST', body: sent })
    document.open()
    document.write(text)
    document.close()
    const said = document.querySelector('.wrong') ?? document.querySelector('h1')
    if (said) Object.assign(said, { tabIndex: -1 }).focus()
  } catch {
    button.disabled = false
    document.querySelector('.wrong')?.remove()
    event.target.insertAdjacentHTML('beforebegin', '${wrong(say(['Check your connection, then try again.', 'يرجى التحقق من الاتصال بالإنترنت والمحاولة مرة أخرى.']))}')
  }
}</script>`;

/** A site of others that the app leads to, in the language of whoever comes. */
export const site =
  (title: Pair, text: Pair): Page =>
  ({ path, query, headers }) => {
    const asked = /\/(en|ar)$/.exec(path)?.[1] ?? query.get('lang') ?? String(headers['accept-language'] ?? '').slice(0, 2);
    const say = sayIn(asked);
    return page(say, title, `<h1>${say(title)}</h1><p>${say(text)}</p>`);
  };

/** What forms have done, by the number that the frame gives each of them. */
const done = new ExpiringMap<{ answer: string | Reply; size: number; forget(): void }>(24 * 60 * 60_000);
const budget = new MemoryBudget(50_000_000, () => done.all());

/** For a page that books: a form whose answer got lost is sent again, and shows what it has booked already. */
export const idempotent =
  (page: Page): Page =>
  async request => {
    const number = request.form.get('number') ?? '';
    const before = done.get(number);
    if (before) return before.answer;
    const answer = await page(request);
    const body = typeof answer === 'string' ? answer : answer.body;
    if (number && !body.includes(formBegins)) {
      const size = number.length + body.length;
      done.set(number, { answer, size, forget: () => done.delete(number) });
      budget.add(size);
    }
    return answer;
  };

/** The app's own typeface, for pages that stand in it. */
const typeface = (weight: string) => async (): Promise<Reply> => {
  const file = createRequire(import.meta.url).resolve(`@expo-google-fonts/cairo/${weight}/Cairo_${weight}.ttf`);
  return { body: await readFile(file), type: 'font/ttf', headers: { 'cache-control': 'max-age=604800' } };
};
export const pages: Feature['pages'] = { '/cairo/400Regular.ttf': typeface('400Regular'), '/cairo/700Bold.ttf': typeface('700Bold') };

interface Input {
  name: string;
  label: string;
  type?: 'text' | 'password' | 'tel';
  value?: string;
  /** What the browser may fill in. */
  fill: string;
}
export const input = ({ name, label, type = 'text', value = '', fill }: Input) =>
  `<label for="${name}">${label}</label><input id="${name}" name="${name}" type="${type}" value="${escaped(value)}" autocomplete="${fill}" autocapitalize="none" dir="ltr" required>`;
export const hidden = (name: string, value: string) => `<input type="hidden" name="${name}" value="${escaped(value)}">`;
export const wrong = (text: string | undefined) => (text ? `<p class="wrong" role="alert">${text}</p>` : '');

/** Hands a link to the app: a page inside it as a message, one on a phone by going there. `link` is the script's word for it. */
export const handsOver = (link: string) =>
  `parent === window ? location.replace(${link}) : parent.postMessage(${link}, ${appOrigin ? JSON.stringify(appOrigin) : 'location.origin'})`;
export const backToApp = (say: Say, link: string) =>
  page(
    say,
    ['One moment', 'لحظة'],
    `<p role="status">${say(['One moment, please…', 'لحظة من فضلك…'])}</p>
     <script>${handsOver(inScript(link))}</script>`,
  );
/** A value within the script of a page. */
export const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
