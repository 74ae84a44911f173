import type { Request } from 'playwright-core';
import { isExplained } from '../../roads/heard';
import { tell } from './findings';
import type { Person } from './person';

/** What needs no failed answer: people sign in while things are on their way, have no microphone, type letters for a day, ask for many codes. */
const isUsual = /SessionEnded|Nothing is recorded|Too Many Requests|does not conform to the required format/;

/** Tells what the browser says. */
export function listenTo(person: Person) {
  const { page, phone, pending } = person;
  phone.on('page', other => other !== page && setTimeout(() => other.close().catch(() => {}), 500));
  page.on('dialog', dialog => dialog.dismiss().catch(() => {}));
  const answered = (request: Request) => {
    pending.delete(request);
    person.answeredAt = Date.now();
  };
  page.on('request', request => void pending.add(request));
  page.on('requestfinished', answered);
  page.on('requestfailed', answered);
  page.on('pageerror', error => tell('page error', error.stack ?? error.message, person));
  page.on('crash', () => tell('crash', 'The page has crashed', person));
  page.on('console', said => {
    if (!/error|warning/.test(said.type()) || isUsual.test(said.text()) || (isExplained.test(said.text()) && person.hasJustFailed(45_000)))
      return;
    tell('console', said.text().split('\n').slice(0, 3).join(' '), person);
  });
}
