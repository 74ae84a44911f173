import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { create, domain, know, one, serverAction, text } from '../src/runtime/objects';
import '../src/runtime/server/action';
import { renew } from '../src/runtime/server/conversation';
import { actions } from './all';
import { answer } from './answer';
import { answers } from './serve';

// The app's side of the conversation with the city's, over a line that drops.

class Ticket extends domain('Test.Ticket') {
  Place = text;
  Number = text;
}
const TakeTicket = serverAction('Test.TakeTicket', { Ticket: one(() => Ticket) }, text);
know({ Ticket });

const city = createServer(answer);
/** What happens to the next answers on their way. */
let fates: ('arrives' | 'is lost' | 'is late')[] = [];
let taken = 0;

beforeAll(async () => {
  await new Promise<void>(open => city.listen(0, open));
  const { port } = city.address() as AddressInfo;
  const ask = fetch;
  vi.stubGlobal('fetch', async (path: string, { signal: _, ...options }: RequestInit) => {
    const fate = fates.shift();
    const reply = ask(`http://localhost:${port}${path}`, options);
    if (fate === 'is late') throw new TypeError('The line has dropped');
    const arrived = await reply;
    if (fate === 'is lost') throw new TypeError('The line has dropped');
    return arrived;
  });
  Object.assign(
    actions,
    answers({ TakeTicket }, {
      TakeTicket: async ({ Ticket: ticket }) => {
        const number = String(++taken);
        await new Promise(passed => setTimeout(passed, 700));
        ticket!.Number = number;
        return `number ${number}`;
      },
    }),
  );
  await renew();
});
beforeEach(() => void (taken = 0));
afterAll(() => void city.close());

test.each(['is lost', 'is late'] as const)('an answer that %s: the app asks again, and no second ticket is drawn', async fate => {
  const ticket = create(Ticket, { Place: 'Clinic' });
  fates = [fate];
  expect(await TakeTicket({ Ticket: ticket })).toBe('number 1');
  expect([ticket.Number, taken]).toEqual(['1', 1]);
  expect(await TakeTicket({ Ticket: ticket })).toBe('number 2');
});
