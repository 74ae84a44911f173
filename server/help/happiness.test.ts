/*
 * Plays the app and the voter against the happiness meter: addresses are made by the widget's own
 * `voteAddress`, and the page handlers are called directly with only the fields they read. One
 * test follows a single address from opening to its last refusal, the other spoils addresses in
 * four ways.
 */
import { expect, test } from 'vitest';
import { voteAddress } from '../../src/widgets/HappinessMeterPluggableWidget/voteAddress';
import { pages, secrets, settings } from './happiness';
import type { Reply, Request } from '../serve';

const vote = {
  happinessMeterUrl: settings['CommonModule.HAPPINESS_METER'],
  secretKey: secrets['CommonModule.HAPPINESS_METER_SECRETKEY'],
  serviceProvider: 'QZ',
  clientID: 'qzbeatuser',
  applicationID: 'QZAPP',
  applicationURL: 'https://store.example/app?id=city&hl=ar',
  platform: 'IOS',
  appLanguage: 'ar',
  themeColor: 'E04912',
} as const;

const ask = (address: string) => pages!['/happiness']!({ query: new URL(address, 'http://city').searchParams } as Request) as Reply;
const send = (form: Record<string, string>) => pages!['/happiness/vote']!({ form: new URLSearchParams(form) } as Request) as Reply;
/**
 * The address is relative, so any base will do to parse it.
 */
const nonceIn = (address: string) => new URL(address, 'http://city').searchParams.get('nonce')!;

test('a signed address takes one vote', async () => {
  const address = await voteAddress(vote, new Date());
  const nonce = nonceIn(address);
  // Nobody has opened the page yet, so its nonce is unknown.
  expect(send({ nonce, face: 'happy' }).status).toBe(403);
  expect(ask(address).body).toContain('ما مدى سعادتك بخدماتنا؟');
  // Every object inherits 'constructor', but it is no face. The refusal leaves the nonce open for
  // the vote below.
  expect(send({ nonce, face: 'constructor' }).status).toBe(403);
  for (const tap of ['first', 'second']) expect(send({ nonce, face: 'happy', lang: 'ar' }).body, tap).toContain('شكرًا لتصويتك');
  // Another face is no repeated tap, and the address is used up by now.
  expect([send({ nonce, face: 'unhappy' }).status, ask(address).status]).toEqual([403, 403]);
});

test.each([
  ['signed with another key', () => voteAddress({ ...vote, secretKey: 'other' }, new Date())],
  ['changed on the way', async () => (await voteAddress(vote, new Date())).replace('ANONYMOUS', 'SOMEBODY')],
  ['with a nonce of its own', async () => (await voteAddress(vote, new Date())).replace(/random=\d/, 'random=0')],
  ['too old', () => voteAddress(vote, new Date(Date.now() - 3_600_000))],
])('an address is refused: %s', async (_, address) => {
  expect(ask(await address()).status).toBe(403);
});
