import { AsyncLocalStorage } from 'node:async_hooks';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import axe from 'axe-core';
import dayjs from 'dayjs';
import { chromium, type Browser, type BrowserContext, type Locator, type Page, type Route } from 'playwright-core';
import type { ExpectStatic } from 'vitest';
import { clock } from '../src/runtime/clock';
import { residents } from '../server/accounts/residents';
import { registerAllTypes } from '../server/all';
import { answer } from '../server/answer';
import { findChromium, quiet } from '../run/chromium.mjs';
import { listenTo, type Heard } from './heard';
import { foreignTexts } from './latin';
import { takePictures, takePicturesOnce } from './pictures';

let browser: Browser;
const city = createServer(answer);
/** Where this process's own city is reached. */
export let cityUrl = '';

const tuesday = dayjs().day(9).startOf('day');
/** Sets the city's clock, whenever the walks are taken: what is open on a working day at this hour is open. */
export function setClock(hour: number) {
  const ahead = tuesday.hour(hour).minute(10).valueOf() - Date.now();
  clock.now = () => new Date(Date.now() + ahead);
}
setClock(10);

export async function startCity({ args = [], build = 'dist/walks' }: { args?: string[]; build?: string } = {}) {
  process.env.BUILD = build;
  await registerAllTypes();
  await new Promise<void>(listening => city.listen(0, listening));
  cityUrl = `http://localhost:${(city.address() as AddressInfo).port}`;
  browser = await chromium.launch({ executablePath: findChromium(), args: [...quiet, ...args] });
}
export async function endCity() {
  await browser?.close();
  city.closeAllConnections();
  city.close();
}

export interface Walk {
  readonly page: Page;
  readonly phone: BrowserContext;
  /** Taps what carries this name: a button, a link, a tile. */
  tap(name: string | RegExp): Promise<void>;
  /** Where a list has one in each row. */
  tapFirst(name: string | RegExp): Promise<void>;
  type(field: string, text: string): Promise<void>;
  /** On the open search page, once nothing lies over it: a key would be lost. */
  search(words: string): Promise<void>;
  /** By the name and password that the city's sample people have; those without a password come through the digital identity. */
  signIn(name: string): Promise<void>;
  /** Goes on from a page that asks for the digital identity. */
  identify(name: string): Promise<void>;
  sees(text: string | RegExp): Promise<void>;
  /** Nothing serious stands in the way of a screen reader. */
  isAccessible(): Promise<void>;
  /** Closes the app and opens it again on the same phone: the browser may still be on its way back from a page that has closed. */
  reopen(): Promise<Walk>;
  /** Leaves pictures of what is shown now, under this name, when the walk is taken by `npm run look`. */
  look(name: string): Promise<void>;
}
const usedBefore = { firstLoadOver: 'Y', UserPrivacyPolicy: 'true' };
interface Phone {
  /** Opened in place of the home screen. */
  path?: string;
  /** What the device has kept: a new one nothing, this one that its guest has seen the walkthrough and agreed to the terms. */
  storage?: Record<string, string>;
  /** Names that stay in Latin letters on an Arabic screen. */
  latin?: readonly string[];
  /** Which language the phone itself speaks. */
  locale?: string;
  permissions?: string[];
  geolocation?: { latitude: number; longitude: number };
  viewport?: { width: number; height: number };
  /** Stands for the browser's own services, before the app starts. */
  script?: () => void;
}

export type OpenedPhone = Heard & { phone: BrowserContext };
/** Several walks are taken side by side: which one this is, and the phones that it has opened. */
export const walking = new AsyncLocalStorage<{ phones: OpenedPhone[]; expect: ExpectStatic }>();

/** What the city has sent by SMS and mail, as the page that shows it: the newest first. */
export const outbox = async () => (await fetch(`${cityUrl}/outbox`)).text();

const usedCodes = new Set<string>();
/** The code that the city sends to a number or an address. Each is given once: when another was asked for, that one may still be on its way. */
export async function codeFor(to: string) {
  for (const until = Date.now() + patience; Date.now() < until; await new Promise(next => setTimeout(next, 100))) {
    const newest = (await outbox()).split('<article>').find(sent => sent.includes(to));
    const code = /<p dir="auto">(\d{6})/.exec(newest ?? '');
    if (code && !usedCodes.has(to + code[1])) {
      usedCodes.add(to + code[1]);
      return code[1]!;
    }
  }
  throw new Error(`No code was sent to ${to}`);
}

/** The city knows the guest, and the app is in step with it: so often it has begun, first and after each change of language. */
export const waitForSync = ({ page }: Walk, times = 1) =>
  page.waitForFunction(
    times => performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('/synchronise')).length >= times,
    times,
  );

/** The city does what it is asked, but its answer gets lost on the way; gives what it said. */
export async function loseAnswer(call: Route) {
  const answer = await call.fetch();
  await call.abort();
  return answer.text();
}

/** On a busy machine everything takes its time. */
const patience = 30_000;

/** A person with a phone of their own opens the app. */
export async function openApp({ path = '', storage = usedBefore, script, latin, ...phone }: Phone = {}): Promise<Walk> {
  const context = await browser.newContext({
    viewport: process.env.SMALL ? { width: 320, height: 568 } : { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    ...phone,
  });
  walking.getStore()?.phones.push({ phone: context, ...listenTo(context) });
  await context.addInitScript(kept => {
    if (window !== top || !location.protocol.startsWith('http')) return; // nothing has been opened yet
    for (const [key, text] of Object.entries(kept)) if (!localStorage.getItem(key)) localStorage.setItem(key, text);
  }, storage);
  await context.addInitScript('globalThis.__name ??= made => made'); // tsx leaves it in what is handed to the page
  if (process.env.SMALL) await context.addInitScript(enlargeLetters);
  if (script) await context.addInitScript(script);
  context.setDefaultTimeout(patience);
  context.setDefaultNavigationTimeout(2 * patience);
  const page = await context.newPage();
  await page.goto(cityUrl + path);
  return walkOn(page, context, latin);
}

/** As the browser of somebody who reads large letters, from the first moment on. */
function enlargeLetters() {
  if (window !== top) return;
  const watch = new MutationObserver(() => {
    if (!document.documentElement) return;
    watch.disconnect();
    document.documentElement.style.fontSize = '24px';
  });
  watch.observe(document, { childList: true });
}

/** What is found first may stand on the page that is just leaving, and is gone before it can be tapped: then it is looked for again. */
async function tapNow(control: Locator, until = Date.now() + patience) {
  // Given up much sooner, a tap that a busy browser has begun could be taken for done.
  await control.tap({ timeout: 5000 }).catch((error: Error) => {
    if (isTapped(error)) return;
    if (Date.now() > until) throw error;
    return tapNow(control, until);
  });
}
/** A busy browser may take the tap in time and say so too late. */
const isTapped = ({ message }: Error) => /performing tap action(?![^]*retrying)/.test(message);

/** As people do who know buttons from a computer: the second half finds under the finger what the first has brought up. */
export async function tapTwice(button: Locator) {
  await button.tap({ trial: true });
  await button.evaluate(element => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const at = { clientX: x + width / 2, clientY: y + height / 2, bubbles: true };
    const tap = () => {
      const there = document.elementFromPoint(at.clientX, at.clientY)!;
      for (const part of ['pointerdown', 'pointerup', 'mouseup', 'click']) there.dispatchEvent(new PointerEvent(part, at));
    };
    tap();
    setTimeout(tap, 100);
  });
}

const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
/** In Arabic the name of one control often ends that of another: "إرسال" stands in "إعادة الإرسال". */
const inWholeWords = (text: string) => new RegExp(`(?<!\\p{L})${literally(text)}(?!\\p{L})`, 'iu');
/** "Name" isn't "Name of the address", but what stands behind a colon or in brackets only explains the field. */
const asField = (name: string) => new RegExp(`^${literally(name)}(?=$|:| \\()`, 'i');

export function walkOn(page: Page, phone: BrowserContext, names: readonly string[] = []): Walk {
  const latin = [...names]; // and what this person types
  const named = (text: string | RegExp) => {
    const name = typeof text === 'string' ? inWholeWords(text) : text;
    return page.getByRole('button', { name }).or(page.getByRole('link', { name })).or(page.getByRole('tab', { name }));
  };
  /** Whoever can't read Arabic finds out too that a text isn't translated. What is still on its way may stand there for a moment. */
  async function isInItsLanguage() {
    for (let tries = 0; ; tries++) {
      const found = await foreignTexts(page, latin);
      if (!found.length) return;
      if (tries === 6)
        throw new Error(
          `This stands on an Arabic screen: "${found.join('", "')}". Say it in Arabic; if it is a name, give it to openApp({ latin: ['...'] }).`,
        );
      await page.waitForTimeout(500);
    }
  }
  async function tapAny(name: string | RegExp, one: 'first' | 'last') {
    await isInItsLanguage();
    if (process.env.LOOK === 'every') await takePicturesOnce(page);
    await tapNow(named(name).filter({ visible: true })[one]());
  }
  const tap = (name: string | RegExp) => tapAny(name, 'last');
  async function sees(text: string | RegExp) {
    const meant = typeof text === 'string' ? text : new RegExp(text.source.replaceAll(' ', '\\s'), text.flags); // amounts hold together
    await page.getByText(meant).filter({ visible: true }).first().waitFor();
    await isInItsLanguage();
  }
  const resident = (name: string) => residents.find(known => known.name === name)!;
  async function fill(fields: Record<string, string>) {
    const form = page.frameLocator('iframe').last();
    for (const [field, text] of Object.entries(fields)) await form.locator(`[name=${field}]`).fill(text);
    await form.locator('button').first().tap();
  }
  async function identify(name: string) {
    const holder = `97151000${resident(name).mobile}`;
    await tap(/^(Login with UAE Pass|الدخول بالهوية الرقمية)$/);
    await tap(/^(Continue With Web|الاستمرار مع صفحة الويب)$/);
    await fill({ holder });
    await page.frameLocator('iframe').last().locator('[name=code]').waitFor();
    await fill({ code: await codeFor(holder) });
  }
  return {
    page,
    phone,
    tap,
    tapFirst: name => tapAny(name, 'first'),
    sees,
    type: (field, text) => {
      latin.push(text);
      const name = asField(field);
      return page
        .getByRole('textbox', { name })
        .or(page.getByRole('searchbox', { name }))
        .or(page.getByRole('combobox', { name }).locator('input')) // a date
        .filter({ visible: true })
        .last()
        .fill(text);
    },
    async search(words) {
      const field = page.getByRole('searchbox').filter({ visible: true });
      await field.tap();
      await field.fill(words);
      await field.press('Enter');
    },
    async signIn(name) {
      await tap(/^(Dashboard|لوحتي)$/);
      await tap(/^(Sign in|تسجيل الدخول)$/);
      const { password } = resident(name);
      if (password) await fill({ name, password });
      else {
        await tap(/^(UAE PASS|الهوية الرقمية)$/);
        await identify(name);
      }
      await page
        .getByRole('button', { name: /^(Sign out|تسجيل الخروج)$/ })
        .filter({ visible: true })
        .waitFor();
    },
    identify,
    async isAccessible() {
      await page.evaluate(axe.source);
      const found = await page.evaluate(async () => {
        const { violations } = await (window as unknown as { axe: typeof axe }).axe.run();
        return violations
          .filter(({ impact }) => impact === 'serious' || impact === 'critical')
          .map(({ id, nodes }) => `${id}: ${nodes.map(node => node.html.slice(0, 200)).join('\n')}`);
      });
      if (found.length) throw new Error(found.join('\n'));
    },
    async reopen() {
      await page.close();
      const next = await phone.newPage();
      await next.goto(cityUrl);
      return walkOn(next, phone, latin);
    },
    look: async name => void (process.env.LOOK && (await takePictures(page, name))),
  };
}
