import type { Request } from 'playwright-core';
import { sessionForgotten } from '../../src/runtime/server/statuses';
import { pause } from './chance';
import type { Person } from './person';

const kinds = ['status 500', 'no answer', '10 seconds late', 'no JSON', 'empty', 'session forgotten'] as const;
const isNeeded = /\/index[^/]*\.js|favicon|\.ttf|\.png|\.svg|\/outbox/; // without these there is no app at all

/** Every so many answers one fails, each time in another way. */
export async function disturb(person: Person, everyNth: number) {
  let answers = 0;
  let turn = person.chance.below(kinds.length);
  await person.phone.route('**/*', async route => {
    const request = route.request();
    const path = new URL(request.url()).pathname;
    const isTelemetry = path.startsWith('/telemetry') && person.chance.next() < 0.8; // most answers, and nobody waits for them
    if (isNewPage(request) || isTelemetry || isNeeded.test(path) || ++answers % everyNth) return route.continue().catch(() => {});
    const isCall = request.method() === 'POST' && request.resourceType() === 'fetch';
    const wanted = kinds[turn++ % kinds.length]!;
    const kind = isCall || kinds.indexOf(wanted) < 3 ? wanted : 'no answer';
    const hasDone = isCall && kind !== 'session forgotten' && person.chance.next() < 0.5; // and only the answer is lost
    person.faults.push(`${path}: ${kind}${hasDone ? ', after the server did it' : ''}`);
    person.faultAt = Date.now();
    try {
      if (kind === '10 seconds late') {
        await pause(10_000);
        person.faultAt = Date.now();
        return await route.continue();
      }
      if (hasDone) await route.fetch();
      if (kind === 'no answer') return await route.abort('connectionreset');
      const status = kind === 'status 500' ? 500 : kind === 'session forgotten' ? sessionForgotten : 200;
      await route.fulfill({
        status,
        contentType: 'application/json',
        body: kind === 'no JSON' ? '{"value": [1, {' : kind === 'empty' ? '' : '{}',
      });
    } catch {
      // the page has gone on meanwhile
    }
  });
}

function isNewPage(request: Request) {
  try {
    return request.isNavigationRequest() && !request.frame().parentFrame();
  } catch {
    return true; // it is only just being opened
  }
}
