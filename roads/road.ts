import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import axe from 'axe-core';
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect } from 'vitest';
import { know } from '../src/runtime/objects';
import { models } from '../src/start/models';
import { answer } from '../server/answer';
import { findChromium } from '../run/chromium.mjs';

// Without these a browser on a closed network spends its time looking for home.
const quiet = ['--disable-background-networking', '--disable-quic', '--disable-component-update', '--disable-sync'];

let browser: Browser;
const city = createServer(answer);
/** Where this file's own city is reached: each file of walks has one for itself. */
export let address = '';

/** Starts a city and a browser for the walks of a file. */
export function prepareWalks(options: { args?: string[] } = {}) {
  beforeAll(async () => {
    know(...(await Promise.all(Object.values(models).flat().map(load => load()))));
    await new Promise<void>(listening => city.listen(0, listening));
    address = `http://localhost:${(city.address() as AddressInfo).port}`;
    browser = await chromium.launch({ executablePath: findChromium(), args: [...quiet, ...(options.args ?? [])] });
  });
  afterAll(async () => {
    await browser?.close();
    city.closeAllConnections();
    city.close();
  });
}

export interface Walk {
  readonly page: Page;
  readonly phone: BrowserContext;
  /** Taps what carries this name: a button, a link, a tile. */
  tap(name: string | RegExp): Promise<void>;
  type(field: string, text: string): Promise<void>;
  sees(text: string | RegExp): Promise<void>;
  /** Nothing serious stands in the way of a screen reader. */
  isAccessible(): Promise<void>;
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
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, ...phone });
  await context.addInitScript(kept => Object.entries(kept).forEach(([key, text]) => localStorage.getItem(key) ?? localStorage.setItem(key, text)), storage);
  if (script) await context.addInitScript(script);
  const page = await context.newPage();
  await page.goto(address + path);
  return walkOn(page, context);
}

export function walkOn(page: Page, phone: BrowserContext): Walk {
  const named = (name: string | RegExp) => page.getByRole('button', { name }).or(page.getByRole('link', { name })).or(page.getByRole('tab', { name }));
  return {
    page,
    phone,
    tap: name => named(name).filter({ visible: true }).last().click(),
    type: (field, text) => page.getByRole('textbox', { name: field }).filter({ visible: true }).last().fill(text),
    sees: text => expect.poll(() => page.getByText(text).filter({ visible: true }).count(), { timeout: 10_000, message: `sees ${text}` }).toBeGreaterThan(0),
    async isAccessible() {
      await page.evaluate(axe.source);
      const found = await page.evaluate(async () => {
        const { violations } = await (window as unknown as { axe: typeof axe }).axe.run();
        return violations.filter(({ impact }) => impact === 'serious' || impact === 'critical').map(({ id, nodes }) => `${id}: ${nodes.map(node => node.html.slice(0, 200)).join('\n')}`);
      });
      expect(found).toEqual([]);
    },
  };
}
