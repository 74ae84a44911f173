import { mkdirSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import axe from 'axe-core';
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';
import { know } from '../src/runtime/objects';
import { models } from '../src/start/models';
import { residents } from '../server/accounts/residents';
import { answer } from '../server/answer';
import { findChromium } from '../run/chromium.mjs';

// Without these a browser on a closed network spends its time looking for home.
const quiet = ['--disable-background-networking', '--disable-quic', '--disable-component-update', '--disable-sync'];

let browser: Browser;
const city = createServer(answer);
/** Where this process's own city is reached. */
export let address = '';

export async function startCity({ args = [] }: { args?: string[] } = {}) {
  process.env.BUILD = 'dist/walks';
  know(...(await Promise.all(Object.values(models).flat().map(load => load()))));
  await new Promise<void>(listening => city.listen(0, listening));
  address = `http://localhost:${(city.address() as AddressInfo).port}`;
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
  type(field: string, text: string): Promise<void>;
  /** By the name and password that the city's sample people have. */
  signIn(name: string): Promise<void>;
  sees(text: string | RegExp): Promise<void>;
  /** Nothing serious stands in the way of a screen reader. */
  isAccessible(): Promise<void>;
  /** Leaves pictures of what is shown now, under this name, when the walk is taken by `npm run look`. */
  look(name: string): Promise<void>;
}
interface Phone {
  /** Opened in place of the home screen. */
  path?: string;
  /** What the device has kept from before. */
  storage?: Record<string, string>;
  permissions?: string[];
  geolocation?: { latitude: number; longitude: number };
  /** Stands for the browser's own services, before the app starts. */
  script?: () => void;
}

/** A person with a phone of their own opens the app. */
export async function openApp({ path = '', storage = {}, script, ...phone }: Phone = {}): Promise<Walk> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2, hasTouch: true, ...phone });
  await context.addInitScript(kept => Object.entries(kept).forEach(([key, text]) => localStorage.getItem(key) ?? localStorage.setItem(key, text)), storage);
  if (script) await context.addInitScript(script);
  const page = await context.newPage();
  await page.goto(address + path);
  return walkOn(page, context);
}

export function walkOn(page: Page, phone: BrowserContext): Walk {
  const named = (name: string | RegExp) => page.getByRole('button', { name }).or(page.getByRole('link', { name })).or(page.getByRole('tab', { name }));
  const tap = (name: string | RegExp) => named(name).filter({ visible: true }).last().click();
  return {
    page,
    phone,
    tap,
    type: (field, text) => page.getByRole('textbox', { name: field }).or(page.getByRole('searchbox', { name: field })).filter({ visible: true }).last().fill(text),
    async signIn(name) {
      await tap(/^(Dashboard|لوحتي)$/);
      await tap(/^(Sign in|تسجيل الدخول)$/);
      const form = page.frameLocator('iframe').last();
      await form.locator('[name=name]').fill(name);
      await form.locator('[name=password]').fill(residents.find(resident => resident.name === name)!.password!);
      await form.locator('button').click();
      await page.getByRole('button', { name: /^(Sign out|تسجيل الخروج)$/ }).filter({ visible: true }).waitFor();
    },
    sees: text => page.getByText(text).filter({ visible: true }).first().waitFor({ timeout: 10_000 }),
    async isAccessible() {
      await page.evaluate(axe.source);
      const found = await page.evaluate(async () => {
        const { violations } = await (window as unknown as { axe: typeof axe }).axe.run();
        return violations.filter(({ impact }) => impact === 'serious' || impact === 'critical').map(({ id, nodes }) => `${id}: ${nodes.map(node => node.html.slice(0, 200)).join('\n')}`);
      });
      if (found.length) throw new Error(found.join('\n'));
    },
    look: async name => void (process.env.LOOK && (await takePictures(page, name))),
  };
}

interface Bench {
  show(screen: string): void;
  speak(language: string): void;
}
/** What the walks' build of the app lets them do from outside. */
export const onBench = <Name extends keyof Bench>(page: Page, what: Name, given: string) =>
  page.evaluate(([what, given]) => (window as unknown as { bench: Bench }).bench[what](given), [what, given] as const);

/** In both languages, 320 and 390 wide; then the phone is as it was. */
export async function takePictures(page: Page, name: string) {
  mkdirSync('dist/look', { recursive: true });
  const before = await page.evaluate(() => document.documentElement.lang);
  for (const language of ['en', 'ar']) {
    await onBench(page, 'speak', language);
    for (const width of [320, 390]) {
      await page.setViewportSize({ width, height: 844 });
      const path = `dist/look/${name}-${language}-${width}.png`;
      await pictureAtRest(page, path);
      console.log(path);
    }
  }
  await onBench(page, 'speak', before);
}

/** Once nothing moves any more: what is still loading does. */
async function pictureAtRest(page: Page, path: string) {
  let last: Buffer | undefined;
  for (let i = 0; i < 20; i++) {
    await page.waitForTimeout(250);
    const now = await page.screenshot({ path });
    if (last?.equals(now)) return;
    last = now;
  }
}
