import { escaped, type Feature } from './serve';

interface Sent {
  at: Date;
  by: 'SMS' | 'mail';
  to: string;
  subject?: string;
  text: string;
}
const outbox: Sent[] = [];

/** What a real server would send by SMS or mail stands on the outbox page. */
export const send = (what: Omit<Sent, 'at'>) => void outbox.unshift({ at: new Date(), ...what });

const row = ({ at, by, to, subject, text }: Sent) => `
  <article>
    <small>${at.toLocaleTimeString('en-GB')} · ${by} to ${escaped(to)}</small>
    ${subject ? `<h2>${escaped(subject)}</h2>` : ''}
    <p dir="auto">${escaped(text)}</p>
  </article>`;

export const pages: Feature['pages'] = {
  '/outbox': () => `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
    <title>Outbox</title>
    <style>
      body { font: 16px/1.5 system-ui; max-width: 40em; margin: 2em auto; padding: 0 1em; color: #333 }
      article { border: 1px solid #efdfe3; border-radius: 12px; padding: 1em; margin: 1em 0 }
      h1 { color: #9a102a } h2 { font-size: 1em; margin: .3em 0 } p { white-space: pre-wrap; margin: .3em 0 } small { color: #666 }
    </style>
    <h1>Outbox</h1>${outbox.map(row).join('') || '<p>Nothing has been sent yet.</p>'}</html>`,
};
