import type { BrowserContext, Page, Request } from 'playwright-core';
import { openApp } from '../../roads/walk';
import { chanceFrom, type Chance } from './chance';

/** Whom they sign in as, by turns: those without a password come through the digital identity, and some stay guests. */
const accounts = [
  'maryam.alhashimi',
  'yousef.karam',
  'noura.albahri',
  undefined,
  'grace.wanjiru',
  'hamad.alnakhli',
  undefined,
  'sultan.almarri',
  undefined,
];

/** Somebody with a phone of their own, who does whatever comes to hand. */
export class Person {
  readonly language: 'en' | 'ar';
  /** Whom they sign in as, if they do. */
  readonly account?: string;
  readonly name: string;
  /** What they have done, the newest last. */
  readonly steps: string[] = [];
  readonly faults: string[] = [];
  readonly tapped: Record<string, number> = {};
  readonly pending = new Set<Request>();
  faultAt = 0;
  answeredAt = Date.now();
  /** Until when they rather go on where they are. */
  stayUntil = 0;
  isSignedIn = false;

  private constructor(
    no: number,
    readonly page: Page,
    readonly phone: BrowserContext,
    readonly chance: Chance,
  ) {
    this.language = no % 2 ? 'ar' : 'en';
    this.account = accounts[no % accounts.length];
    this.name = `${no}, ${this.language}, ${this.account ?? 'a guest'}`;
  }

  static async come(no: number, seed: number) {
    const place = no % 3 ? { geolocation: { latitude: 25.2646, longitude: 55.3116 } } : {};
    const permissions = ['clipboard-read', 'clipboard-write', ...(no % 3 ? ['geolocation'] : [])];
    const { page, phone } = await openApp({ storage: no % 4 ? undefined : {}, permissions, ...place });
    const person = new Person(no, page, phone, chanceFrom(seed * 1000 + no));
    const finger = await phone.newCDPSession(page);
    await finger.send('WebAuthn.enable');
    await finger.send('WebAuthn.addVirtualAuthenticator', {
      options: {
        protocol: 'ctap2',
        transport: 'internal',
        hasUserVerification: true,
        isUserVerified: true,
        automaticPresenceSimulation: true,
      },
    });
    return person;
  }

  hasJustFailed = (within = 20_000) => Date.now() - this.faultAt < within;
}
