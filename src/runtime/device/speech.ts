import type { ExpoSpeechRecognitionErrorEvent, ExpoSpeechRecognitionModule } from 'expo-speech-recognition';
import { observable, runInAction } from 'mobx';
import { isBrowser, phoneOS } from './platform';
import { mayHear } from './speechPermission';

/** Why a person isn't heard: no recogniser on the device, no permission, it doesn't start or stop, or it gave up. */
export type Deafness = 'missing' | 'refused' | 'unready' | 'lost';

/** After a failure or the end nothing more comes. */
export interface Listener {
  began(): void;
  /** The best text of a result; empty when the words were not understood. */
  heard(text: string): void;
  ended(): void;
  failed(why: Deafness, reason?: unknown): void;
}
export interface Listening {
  /** Whether the person can speak just now. */
  readonly isOn: boolean;
  /** The person has finished: what was said is still recognised. */
  stop(): void;
  /** Nothing more is wanted. */
  cancel(): void;
}

/** Comes when somebody first speaks. */
let recogniser: typeof ExpoSpeechRecognitionModule;
/** The device has one recogniser. It answers who asked it last, and nobody else. */
const work = observable({ for: undefined as Listener | undefined, hasBegun: false, hasResult: false }, {}, { deep: false });
const take = (listener?: Listener) => {
  const before = work.for;
  runInAction(() => Object.assign(work, { for: listener, hasBegun: false, hasResult: false }));
  return before;
};

function begun() {
  runInAction(() => (work.hasBegun = true));
  work.for?.began();
}
function result(text = '') {
  work.hasResult = true;
  work.for?.heard(text.trim());
}
function ended() {
  isFree();
  // Where a phone reports that it understood nothing, a browser just ends.
  if (isBrowser && work.for && !work.hasResult) result();
  take()?.ended();
}
const deafness = ({ error }: ExpoSpeechRecognitionErrorEvent): Deafness => {
  if (error === 'not-allowed') return 'refused';
  if (error !== 'service-not-allowed') return 'lost';
  return phoneOS === 'android' && !isBrowser ? 'refused' : 'missing';
};

let isFollowed = false;
function follow() {
  if (isFollowed) return;
  isFollowed = true;
  recogniser.addListener('start', begun);
  recogniser.addListener('result', ({ isFinal, results }) => isFinal && result(results[0]?.transcript));
  recogniser.addListener('nomatch', () => result());
  recogniser.addListener('error', event => take()?.failed(deafness(event), event));
  recogniser.addListener('end', ended);
}

/** Settled when the recogniser can start: an earlier recognition has to be gone. */
let free = Promise.resolve();
let isFree = () => {};
const patience = 500;

export function listen(locale: 'en-US' | 'ar-AE', listener: Listener): Listening {
  let isWanted = true;
  const begin = async () => {
    recogniser ??= (await import('expo-speech-recognition')).ExpoSpeechRecognitionModule;
    if (!recogniser.isRecognitionAvailable()) return listener.failed('missing');
    if (!(await mayHear())) return listener.failed('refused');
    follow();
    if (take()) recogniser.abort();
    await Promise.race([free, new Promise(passed => setTimeout(passed, patience))]);
    if (!isWanted) return; // let go while the question for permission was up
    take(listener);
    free = new Promise(done => (isFree = done));
    recogniser.start({ lang: locale, maxAlternatives: 1 });
  };
  const fail = (reason: unknown) => {
    if (work.for === listener) take();
    isFree();
    listener.failed('unready', reason);
  };
  begin().catch(fail);
  return {
    get isOn() {
      return work.for === listener && work.hasBegun;
    },
    stop() {
      isWanted = false;
      if (work.for !== listener) return;
      try {
        recogniser.stop();
      } catch (error) {
        fail(error);
      }
    },
    cancel() {
      isWanted = false;
      if (work.for !== listener) return;
      take();
      recogniser.abort();
    },
  };
}
