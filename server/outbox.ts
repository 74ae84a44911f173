import { clock } from '../src/runtime/clock';
import type { Pair } from '../src/runtime/language';
import { escaped, onThisComputer, type Feature } from './serve';
import { countWrong, mayTry, triedOn } from './tries';

interface Sending {
  by: 'SMS' | 'mail';
  to: string;
  subject?: string | Pair;
  text: string | Pair;
}
interface Sent {
  at: Date;
  by: 'SMS' | 'mail';
  to: string;
  subject?: string;
  text: string;
}
const outbox: Sent[] = [];
const most = 2000;

/** What a real server would send by SMS or mail stands on the outbox page. */
export function send({ by, to, subject, text }: Sending) {
  outbox.unshift({ at: clock.now(), by, to, subject: inBoth(subject, ' · '), text: inBoth(text, '\n') });
  outbox.splice(most);
}

/** Whether one more message that anybody can ask for may go to these numbers and addresses: nobody floods them, or writes to one stranger after another. A yes counts as a message. */
export function mayWriteTo(to: string[], asker: string) {
  const messages = [`messages for ${asker}`, ...to.map(one => `messages to ${triedOn(asker, one.toLowerCase())}`)];
  const may = mayTry(...messages);
  if (may) countWrong(...messages);
  return may;
}

/** Who gets it may read either language. */
function inBoth(text: string | Pair, between: string): string;
function inBoth(text: string | Pair | undefined, between: string): string | undefined;
function inBoth(text: string | Pair | undefined, between: string) {
  return text === undefined || typeof text === 'string' ? text : text.join(between);
}

const row = ({ at, by, to, subject, text }: Sent) => `
  <article>
    <small>${at.toLocaleTimeString('en-GB')} · ${by} to ${escaped(to)}</small>
    ${subject ? `<h2>${escaped(subject)}</h2>` : ''}
    ${text
      .split('\n')
      .map(line => `<p dir="auto">${/^\/[a-z]\S+$/.test(line) ? `<a href="${escaped(line)}">${escaped(line)}</a>` : escaped(line)}</p>`)
      .join('')}
  </article>`;

export const pages: Feature['pages'] = {
  '/outbox': onThisComputer(
    () => `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
    <title>Outbox</title>
    <style>
      body { font: 16px/1.5 system-ui; max-width: 40em; margin: 2em auto; padding: 0 1em; color: #333 }
      article { border: 1px solid #efdfe3; border-radius: 12px; padding: 1em; margin: 1em 0 }
      h1 { color: #9a102a } h2 { font-size: 1em; margin: .3em 0 } p { margin: .3em 0; min-height: 1em } small { color: #666 }
    </style>
    <h1>Outbox</h1>${outbox.map(row).join('') || '<p>Nothing has been sent yet.</p>'}</html>`,
  ),
};
