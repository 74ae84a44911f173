import type { BrowserContext } from 'playwright-core';

/** What the browser and the app write down when an answer fails; some walks see to that. */
export const isExplained =
  /Failed to load resource|Failed to fetch|JSON|A part of the app could not be loaded|Error: [\w./-]+: \d{3}\b|Refused: |The answer holds no|service (answered|refused)|The language stays as it is|wasm streaming|ArrayBuffer instantiation|NetworkError|AbortError|signal (is aborted|timed out)/;

/** What a browser says while a person walks: all of it helps to find out why a walk has failed, some of it fails the walk. */
export function listenTo(phone: BrowserContext) {
  const heard: string[] = [];
  const faults: string[] = [];
  function hear(what: string) {
    heard.push(what);
    if (!isExplained.test(what)) faults.push(what);
  }
  phone.on('console', said => /error|warning/.test(said.type()) && hear(said.text()));
  phone.on('weberror', error => hear(`${error.error().stack}`));
  phone.on('requestfailed', request => heard.push(`No answer: ${request.url()} (${request.failure()?.errorText})`));
  phone.on('response', response => response.status() >= 400 && heard.push(`${response.status()}: ${response.url()}`));
  return { heard, faults };
}
export type Heard = ReturnType<typeof listenTo>;
