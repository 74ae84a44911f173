/*
 * Runs the real request handler on a local HTTP server and talks to it through the app's own
 * client code, all in one process. A stubbed `fetch` leads the app's paths to that server and can
 * drop a reply, as `fates` says. The test model's actions join the shared `actions` table before
 * the first session begins, and `taken` counts how often a ticket was really drawn. Later tests go
 * on with the same server and client state, so whoever changes the language sets it back.
 */
import { createServer, get } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import Big from 'big.js';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { choice, create, day, decimal, domain, moment, number, one, registerTypes, serverAction, some, text } from '../src/runtime/objects';
import '../src/runtime/server/exchange';
import { tokenNow } from '../src/runtime/server/connection';
import { renewSession } from '../src/runtime/server/sessionChange';
import { setLanguage } from '../src/runtime/spokenLanguage';
import { actions } from './all';
import { answer } from './answer';
import { answers } from './serve';
import { guestOf } from './people';
import { beginSession, speaksArabic } from './sessions';

// The app's side of the conversation with the city's, over a line that can drop.

class Ticket extends domain('Test.Ticket') {
  Place = text;
  Kind = choice({ Normal: ['Normal', 'عادي'], Fast: ['Fast', 'سريع'] });
  Before = number;
  Day = day;
  /**
   * A function, because the class refers to itself before its definition is finished.
   */
  Next = one(() => Ticket);
}
const model = {
  Ticket,
  TakeTicket: serverAction('Test.TakeTicket', { Ticket: one(() => Ticket) }, text),
  Waiting: serverAction(
    'Test.Waiting',
    { Ticket: one(() => Ticket) },
    some(() => Ticket),
  ),
  Later: serverAction('Test.Later', { at: moment, by: decimal }, moment),
  Greet: serverAction('Test.Greet', {}, text),
};
const { TakeTicket, Waiting, Later, Greet } = model;
// Packets name their types as text: `Test.Ticket` is known from here on, while `Test.Nothing`
// below is refused.
registerTypes(model);

const city = createServer(answer);
let address = '';
/** What happens to the next answers on their way. */
let fates: ('arrives' | 'is lost' | 'is late')[] = [];
/**
 * Counts runs of the action on the city's side, not calls by the app; a repeated request must
 * leave it as it is.
 */
let taken = 0;
/**
 * Tickets made on the city's side. Weak references let the last test count what is still held
 * without holding it itself.
 */
const made: WeakRef<Ticket>[] = [];

beforeAll(async () => {
  // Port 0 lets the system choose a free one, which can be read only once the server listens.
  await new Promise<void>(open => city.listen(0, open));
  address = `http://localhost:${(city.address() as AddressInfo).port}`;
  // The real `fetch`, kept before the stub takes its place; otherwise the stub would call itself.
  const ask = fetch;
  // The abort signal is left out, so the app giving up does not cancel a request that is already
  // on its way.
  vi.stubGlobal('fetch', async (path: string, { signal: _, ...options }: RequestInit = {}) => {
    const fate = fates.shift();
    // Sent before its fate is applied: the city gets the request even when the app sees a failure.
    const reply = ask(path.startsWith('/') ? address + path : path, options);
    // Fails without waiting, so the app can ask again while the first request is still being
    // worked on. A lost answer fails only after the city has replied.
    if (fate === 'is late') throw new TypeError('The line has dropped');
    const arrived = await reply;
    if (fate === 'is lost') throw new TypeError('The line has dropped');
    return arrived;
  });
  // Changes the very table in which `answer` looks up each call, so actions added after loading
  // are found too.
  Object.assign(
    actions,
    answers(model, {
      async TakeTicket({ Ticket: ticket }) {
        const before = ++taken;
        // The first draw takes 700 ms, which leaves time for a second request to come in while the
        // first is unfinished.
        if (fates.length || before === 1) await new Promise(passed => setTimeout(passed, 700));
        // Changes the parameter itself: the test expects the new value on the app's own ticket,
        // since parameters travel back with the answer.
        ticket!.Before = before;
        return `number ${before}`;
      },
      Waiting: ({ Ticket: ticket }) =>
        Array.from({ length: 20 }, (_, i) => {
          const waiting = create(Ticket, { Place: ticket!.Place, Before: i });
          made.push(new WeakRef(waiting));
          return waiting;
        }),
      Later: ({ at, by }) => new Date(at!.getTime() + by!.times(1000).toNumber()),
      Greet: (_, session) => (speaksArabic(session) ? 'مرحبًا' : 'Hello'),
    }),
  );
  // Comes after the stub, because the app's relative paths lead nowhere without it.
  await renewSession();
});
beforeEach(() => {
  taken = 0;
  vi.spyOn(console, 'error').mockImplementation(() => {}); // the city tells what it refuses
});
afterAll(() => void city.close());

test.each(['is lost', 'is late'] as const)('an answer that %s: the app asks again, and no second ticket is drawn', async fate => {
  const ticket = create(Ticket, { Place: 'Clinic' });
  // Only the first answer is hit: the next request finds the list empty, and its answer arrives.
  fates = [fate];
  expect(await TakeTicket({ Ticket: ticket })).toBe('number 1');
  expect([ticket.Before, taken]).toEqual([1, 1]);
  // The same parameters in a new call draw a new ticket, so a kept answer serves only the
  // repetition of its own call.
  expect(await TakeTicket({ Ticket: ticket })).toBe('number 2');
});

test('other programs can ask whether the app is there, and what they may read', async () => {
  // Files are read from `public` instead of the default `dist`, so nothing has to be built first.
  vi.stubEnv('BUILD', 'public');
  const { ok, headers } = await fetch('/', { method: 'HEAD' });
  expect([ok, headers.get('content-type')]).toEqual([true, 'text/html; charset=utf-8']);
  expect(await (await fetch('/robots.txt')).text()).toMatch(/^User-agent/);
  vi.unstubAllEnvs();
});

test('dates and amounts stay what they are on the way', async () => {
  // 5000 ms and 1.5 × 1000 ms make 6500 ms.
  expect(await Later({ at: new Date(5000), by: Big('1.5') })).toEqual(new Date(6500));
});

test('the city answers in what the app speaks just now, whatever it has heard before', async () => {
  const heard = [await Greet()];
  setLanguage('ar_AE');
  heard.push(await Greet());
  setLanguage('en_US');
  expect([...heard, await Greet()]).toEqual(['Hello', 'مرحبًا', 'Hello']);
});

test('what doesn’t fit its declaration is refused, and changes nothing', async () => {
  const ticket = create(Ticket, { Place: 'Clinic', Kind: 'Fast' });
  // Writes the packet by hand, past the client's own packing, so that malformed objects reach the
  // city. `$: 'x'` points to the object with the id x.
  const call = async (...objects: unknown[]) => {
    const body = JSON.stringify({ value: { Ticket: { $: 'x' } }, objects });
    return (await fetch('/call/Test.Waiting', { method: 'POST', body, headers: { authorization: `Bearer ${tokenNow()}` } })).status;
  };
  // `toString` is found on every plain object, so a careless lookup among the choices would accept
  // it. 2027 has no 29 February, let alone a 30th, and `Next` takes a list with one reference at
  // most.
  const wrong = [
    { Place: 5 },
    { Place: 'a'.repeat(30_000) },
    { Kind: 'Free' },
    { Kind: 'toString' },
    { Before: '7' },
    { Day: '2027-02-30' },
    { Day: '2027-13-01' },
    { Next: 'x' },
    { Next: ['x', 'x'] },
  ];
  for (const attributes of wrong) expect([attributes, await call(['x', 'Test.Ticket', attributes])]).toEqual([attributes, 400]);
  expect(await call(['z', 'Test.Nothing', {}])).toBe(400);
  expect(await call(['x'.repeat(1000), 'Test.Ticket', {}])).toBe(400); // it would stay in memory
  // The valid counterpart: 2028 is a leap year, and a ticket may point to itself.
  expect(await call(['x', 'Test.Ticket', { Place: 'Clinic', Kind: 'Fast', Day: '2028-02-29', Next: ['x'] }])).toBe(200);
  expect(await call(...Array.from({ length: 5001 }, (_, i) => [`${i}`, 'Test.Ticket', {}]))).toBe(413);
  // A single object passes the limit of 5000 objects, yet its 200,000 references are refused as
  // too much.
  expect(await call(['x', 'Test.Ticket', { Next: Array(200_000).fill('x') }])).toBe(413);
  expect(await call(['y', 'Test.Ticket', {}, true])).toBe(409); // changes of an object that nobody has
  expect((await Waiting({ Ticket: ticket }))?.[0]?.Place).toBe('Clinic');
});

test('a session keeps no more of its user than a person’s record holds', async () => {
  const { token, person } = beginSession('a phone', guestOf('a phone'));
  const tell = async (...objects: unknown[]) => {
    const body = JSON.stringify({ value: {}, objects });
    return (await fetch('/call/Test.Greet', { method: 'POST', body, headers: { authorization: `Bearer ${token}` } })).status;
  };
  // Carries the id of the session's own person, by which `received` picks out the user and
  // measures it against its limit of 5000 letters.
  const user = (EmiratesID: string) => [person!.id, 'UserManagement.PortalUser', { EmiratesID }];
  expect([await tell(), await tell(user('784-1990-1234567-1')), await tell(user('7'.repeat(100_000)))]).toEqual([200, 200, 400]);
});

test('what others are sent can be read on this computer alone; records come from sessions, and are small', async () => {
  const ask = (path: string, options = {}) =>
    fetch(path, options).then(({ status, headers }) => [status, headers.get('access-control-allow-origin')]);
  // The connection is local each time, so the host that is named decides the outcome.
  const asked = (path: string, host: string) =>
    new Promise(told => get(`${address}${path}`, { headers: { host } }, ({ statusCode }) => told(statusCode)));
  expect([
    await asked('/outbox', 'localhost'),
    await asked('/outbox', 'elsewhere.example'),
    await asked('/telemetry', 'elsewhere.example'),
  ]).toEqual([200, 403, 403]);
  // With `name=` the form has 10,005 bytes, just over the 10,000 allowed.
  expect(await ask('/sso/any', { method: 'POST', body: new URLSearchParams({ name: 'a'.repeat(10_000) }) })).toEqual([413, null]);
  expect((await fetch('/sso/any')).headers.get('content-security-policy')).toMatch(/^frame-ancestors 'self' *$/);

  const headers = { authorization: `Bearer ${tokenNow()}` };
  const record = (body: string, headers = {}) => ask('/telemetry/events', { method: 'POST', headers, body });
  // In turn: no session, a good record, broken JSON, and a record that is too long.
  expect([
    await record('{}'),
    await record('{}', headers),
    await record('{', headers),
    await record(`"${'a'.repeat(5000)}"`, headers),
  ]).toEqual([440, 204, 400, 413].map(status => [status, null]));
});

test('an hour of asking every few seconds leaves nothing behind, on either side', async () => {
  const [ticket, older] = [create(Ticket, { Place: 'Clinic' }), create(Ticket, { Place: 'Library' })];
  await Waiting({ Ticket: older });
  const came: WeakRef<Ticket>[] = [];
  // 150 rounds of 20 tickets make the 3000 expected below.
  for (let i = 0; i < 150; i++) for (const waiting of (await Waiting({ Ticket: ticket }))!) came.push(new WeakRef(waiting));
  // The flag takes effect in contexts made after it is set, so `gc` is fetched from a new one.
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  const held = (all: WeakRef<Ticket>[]) => all.filter(one => one.deref()).length;
  expect(came.length).toBe(3000);
  expect(held(came)).toBeLessThan(100);
  // The city may hold more than the app, because it remembers recent calls, but not all that it
  // made.
  expect(held(made)).toBeLessThan(2000);
  expect((await Waiting({ Ticket: older }))?.[0]?.Place).toBe('Library'); // the city has given it back, and gets it whole
});
