/*
 * Runs voteAddress on a made-up vote, first with a fixed time and random number, so that the whole
 * address can be compared as text, then with a drawn one, so that only the parsed parts are looked
 * at. The expected digests are computed anew with Node's own SHA-512.
 */
import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { voteAddress } from './voteAddress';

const vote = {
  happinessMeterUrl: 'https://vote.example/page?',
  secretKey: 'k3y',
  serviceProvider: 'QZ',
  clientID: 'qzbeatuser',
  applicationID: 'QZAPP',
  applicationURL: 'https://store.example/app?id=city',
  platform: 'ANDROID',
  appLanguage: 'ar',
  themeColor: 'E04912',
} as const;
const sha512 = (text: string) => createHash('sha512').update(text).digest('hex');

test('the vote address has the form that the vote service checks', async () => {
  // 01:30:59 at +04:00 is 21:30:59 of the day before in universal time, and the seconds are
  // written as 00: hence 28/02/2021 21:30:00 below.
  const address = await voteAddress(vote, new Date('2021-03-01T01:30:59+04:00'), '1000000000000000');
  const payload =
    '{"user":{"source": "ANONYMOUS","username": "","email": "","mobile": ""},"header": {"timestamp": "28/02/2021 21:30:00","serviceProvider": "QZ","themeColor": "E04912"},' +
    '"application":{"applicationID": "QZAPP","type": "SMARTAPP","platform": "ANDROID","url": "https://store.example/app?id=city","notes": "MobileSDK Vote"}}';
  expect(address).toBe(
    `https://vote.example/page?signature=${sha512(`${payload}|k3y`)}&lang=ar&json_payload=${encodeURI(payload)}&client_id=qzbeatuser` +
      `&random=1000000000000000&timestamp=28/02/2021%2021:30:00&nonce=${sha512('1000000000000000|28/02/2021 21:30:00|k3y')}`,
  );
});

test('a store link with several parameters arrives whole', async () => {
  // Left bare, the & would end json_payload early and the # would end the query, so JSON.parse
  // would fail on half a payload.
  const address = await voteAddress({ ...vote, applicationURL: 'https://store.example/app?id=city&hl=ar#top' }, new Date());
  const { searchParams } = new URL(address);
  expect(JSON.parse(searchParams.get('json_payload')!).application.url).toBe('https://store.example/app?id=city&hl=ar#top');
  expect(searchParams.get('random')).toMatch(/^[1-9]\d{15}$/);
});
