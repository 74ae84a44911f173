/*
 * Drives listen() with a fake browser recogniser and checks which listener is told what. Listeners
 * made by person() write into the shared list happened, and the tests fire events through
 * Recognition.latest. Since listen() returns before the recogniser has started, a test waits with
 * begun() before it lets anything be heard.
 */
import 'expo-speech-recognition'; // here already, as after the first time
import { beforeEach, expect, test, vi } from 'vitest';
import { listen, type Listener } from './speech';

/** The browser's recogniser: it hears what the test says. */
class Recognition extends EventTarget {
  static latest: Recognition;
  lang = '';
  start() {
    Recognition.latest = this;
    this.tell('start');
  }
  stop() {}
  abort() {
    // Answers later, as an event of its own. By then listen() has taken the first listener away,
    // so 'aborted' reaches nobody, and 'end' lets the waiting second one start.
    setTimeout(() => this.tell('error', { error: 'aborted' }).tell('end'));
  }
  tell(event: string, more = {}) {
    this.dispatchEvent(Object.assign(new Event(event), more));
    return this;
  }
  say(transcript: string) {
    // A result is a list of alternatives that itself carries isFinal; without that flag the text
    // would not be passed on.
    return this.tell('result', { resultIndex: 0, results: [Object.assign([{ transcript }], { isFinal: true })] });
  }
}
const happened: string[] = [];
const person = (name: string): Listener => ({
  began: () => happened.push(`${name} began`),
  heard: text => happened.push(`${name} heard "${text}"`),
  ended: () => happened.push(`${name} ended`),
  failed: why => happened.push(`${name} ${why}`),
});
const begun = (name: string) => vi.waitFor(() => expect(happened).toContain(`${name} began`));

beforeEach(() => {
  happened.length = 0;
  vi.stubGlobal('SpeechRecognition', Recognition);
});

test('the recogniser answers who asked it last, and nobody else', async () => {
  const first = listen('en-US', person('first'));
  await begun('first');
  const second = listen('ar-AE', person('second'));
  await begun('second');
  expect([first.isOn, second.isOn, Recognition.latest.lang]).toEqual([false, true, 'ar-AE']);
  Recognition.latest.say('مرحبا').tell('end');
  expect(happened).toEqual(['first began', 'second began', 'second heard "مرحبا"', 'second ended']);
});

test.each([
  ['refused', () => Recognition.latest.tell('error', { error: 'not-allowed' }).tell('end')],
  ['lost', () => Recognition.latest.tell('error', { error: 'network' }).tell('end')],
  ['heard ""', () => Recognition.latest.tell('end')],
])('a person hears once that they were %s', async (told, happens) => {
  listen('en-US', person('guest'));
  await begun('guest');
  happens();
  // Entry 0 is 'guest began'. An error takes the listener away, so the 'end' after it adds
  // nothing; an end without a result gives heard "" and then ended.
  expect(happened[1]).toBe(`guest ${told}`);
  expect(happened.slice(2)).toEqual(told === 'heard ""' ? ['guest ended'] : []);
});

test('who lets go before it has begun is not listened to', async () => {
  listen('en-US', person('hasty')).stop();
  // Long enough for the steps before start() to pass; a recogniser started by mistake would have
  // written 'hasty began'.
  await new Promise(passed => setTimeout(passed, 20));
  expect(happened).toEqual([]);
});

test('a device without a recogniser says so', async () => {
  vi.stubGlobal('SpeechRecognition', undefined);
  listen('en-US', person('guest'));
  await vi.waitFor(() => expect(happened).toEqual(['guest missing']));
});
